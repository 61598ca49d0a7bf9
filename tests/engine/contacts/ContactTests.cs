/*
 * Checks what contact boxes report when they meet, stay, part, jump or turn, and what a ray hits.
 * The constructor makes a fielder that looks for the tag BALL and a ball that carries it; the
 * fielder's events write +, = and - to a diary that most tests compare after some steps. xUnit
 * makes a new instance for each test, so the diary starts empty.
 */
using System.Numerics;

namespace LateInnings.Tests.Contacts;

public sealed class ContactTests
{
    private readonly World _world = new();
    private readonly List<string> _diary = [];
    private readonly ContactBox _fielder;
    private readonly ContactBox _ball;

    public ContactTests()
    {
        new Node("round").Add<ContactRound>();
        _fielder = Make("fielder", new Vector2(100), "BALL");
        _ball = Make("ball", new Vector2(10));
        _ball.Node.Tag = "BALL";
        _fielder.Entered.Add(box => _diary.Add($"+{box.Name}"));
        _fielder.Stayed.Add(box => _diary.Add($"={box.Name}"));
        _fielder.Left.Add(box => _diary.Add($"-{box.Name}"));
    }

    [Fact]
    public void A_resting_ball_reports_in_every_step_until_the_box_shrinks_to_nothing()
    {
        // At scale 0.3 the half widths are 15 and 1.5, so centres 16 apart still touch. The depth
        // of -30 does not part them.
        _ball.Node.Position = new Vector3(16, 0, -30);
        _world.Run(3);
        _fielder.Size = Vector2.Zero;
        _world.Run(2);
        Assert.Equal(["+ball", "=ball", "=ball", "-ball"], _diary);
    }

    [Fact]
    public void A_box_without_size_meets_nobody_from_that_line_on()
    {
        _ball.LooksFor = ["BALL"];
        _ball.Node.Tag = _fielder.Node.Tag = "BALL";
        _ball.Stayed.Add(_ => _diary.Add("too late"));
        // Added after the diary's own listener, so =ball is written before the ball shrinks.
        _fielder.Stayed.Add(_ => _ball.Size = Vector2.Zero);
        _world.Run(2);
        Assert.Equal(["+ball", "=ball"], _diary);
        Assert.False(_fielder.IsTouching(_ball));
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 2)]
    public void Only_a_swept_ball_meets_what_it_jumps_over(bool swept, int notices)
    {
        _ball.IsSwept = swept;
        // The steps here give the later jump a place to start from.
        _ball.Node.Position = new Vector3(-300, 0, 0);
        _world.Run(2);
        _ball.Node.Position = new Vector3(300, 0, 0);
        _world.Run(2);
        Assert.Equal(notices, _diary.Count);
    }

    [Fact]
    public void Turned_boxes_and_rays_are_exact()
    {
        _fielder.Node.LocalAngles = new Vector3(35, 0, 45);
        // Upright, the boxes would touch, as 14 is below 16.5. Along the diagonal the centre is
        // 19.8 away, beyond the reach of about 15 + 2.1.
        _ball.Node.Position = new Vector3(14, 14, 0);
        _world.Step();
        Assert.Empty(_diary);
        Assert.Null(ContactRound.Cast(new Ray(new Vector3(14, 24, -5), Vector3.UnitZ), "BALL"));
        Assert.Same(_ball, ContactRound.Cast(new Ray(new Vector3(14, 15, -5), Vector3.UnitZ), "BALL"));
    }

    private static ContactBox Make(string name, Vector2 size, params string[] looksFor)
    {
        var box = new Node(name) { LocalScale = new Vector3(0.3f) }.Add<ContactBox>();
        (box.Size, box.LooksFor) = (size, [.. looksFor]);
        return box;
    }
}
