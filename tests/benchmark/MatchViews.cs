using System.Numerics;
using LateInnings.Engine.Figures;

namespace LateInnings.Benchmark;

/// <summary>The two views of a match at their busiest.</summary>
internal static class MatchViews
{
    private static readonly (string Figure, string Motion)[] s_players =
    [
        .. Enumerable.Repeat(("fielder", "ready crouch"), 7), ("pitcher", "pitch overhand"), ("fielder", "catcher crouch"),
        .. Enumerable.Repeat(("umpire", "umpire out"), 4), .. Enumerable.Repeat(("runner", "run"), 5),
    ];

    /// <summary>The whole field from above: 18 small figures, the ball with its trail, the ground and a crowd.</summary>
    public static void FillField()
    {
        var camera = new Node("camera") { LocalAngles = new Vector3(-35, 0, 0) }.Add<Camera>();
        camera.Node.LocalPosition = Vector3.Transform(new Vector3(0, 0, -900), camera.Node.Rotation);
        (camera.IsFlat, camera.Background) = (false, Color.Parse("#123A6B"));
        PutGround(1400);
        for (var i = 0; i < s_players.Length; i++)
        {
            var (figure, motion) = s_players[i];
            Play(figure, motion, new Vector3(((i % 6) * 90) - 225, ((i / 6) * 140) - 150, 0), 45, i * 45);
        }

        AddCrowd(60, 420, 24);
        var ball = Put("ball", new Vector3(-300, -200, -3), 12);
        (ball.Add<TrailView>().StartWidth, ball.Get<TrailView>()!.Lifetime) = (10, 0.1f);
        ball.MoveLocalTo(new Vector3(300, 250, -3), 1.5f).Repeat(pingPong: true);
    }

    /// <summary>Behind the plate: two large figures, the stand and its crowd.</summary>
    public static void FillAtBat()
    {
        var camera = new Node("camera") { LocalPosition = new Vector3(0, 0, -200) }.Add<Camera>();
        camera.Background = Color.Parse("#123A6B");
        PutGround(1625);
        AddCrowd(80, 150, 34);
        Play("pitcher", "pitch overhand", new Vector3(0, -45, -2), 260, 0);
        Play("batter", "stance", new Vector3(-150, -560, -100), 620, 132);
    }

    private static void Play(string name, string motion, Vector3 place, float size, float facing)
    {
        var figure = new Node(name) { LocalPosition = place }.Add<Figure>();
        figure.Data = Bundle.Find<FigureData>(name);
        figure.Node.LocalScale = new Vector3(size / figure.Data!.Height);
        figure.State.Facing = facing;
        figure.State.Play(0, motion, loops: true);
    }

    private static void AddCrowd(int people, float height, float size)
    {
        for (var i = 0; i < people; i++)
        {
            var place = new Vector3(((i % 20) * 36) - 342, height + (i / 20 * 30), 2);
            var jump = Put("icon_friends", place, size).MoveLocalTo(place + new Vector3(0, 8, 0), 0.3f + (i % 7 * 0.05f));
            jump.Repeat(pingPong: true);
        }
    }

    private static void PutGround(float height) => Put("title_ballpark", Vector3.Zero, height).Get<SpriteView>()!.Order = -1;

    private static Node Put(string name, Vector3 place, float height)
    {
        var view = new Node(name) { LocalPosition = place }.Add<SpriteView>();
        view.Sprite = Bundle.Find<Sprite>(name)!;
        view.Size = view.Sprite.Size * (height / view.Sprite.Size.Y);
        return view.Node;
    }
}
