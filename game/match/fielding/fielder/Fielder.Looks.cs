/*
 * Dresses the fielder and adjusts how he is seen without moving him in the rules. Dress picks
 * body, size and uniform and then paints; the tool methods reach the same fields for previews. In
 * each Animate the head follows the ball, and an offset is put on origin: sideways room for
 * runners and teammates, and for the catcher a place behind the plate. posX and posY are only read
 * here, so the drawn place may differ from the one the play is decided by.
 */
using System.Numerics;

namespace LateInnings;

// Body and uniform.
public partial class Fielder
{
    private const float CatchersBox = 62, BoxReach = 160, StepUpTime = 0.3f;

    private float inBox = 1, aside;
    private Stride stride;
    private bool isThrowComing;

    public void loadFielder()
    {
        Dress(pFielder, Uniform.Of(Manager, isBatting: false, isFar: true));
        PlayerPortraits.Prepare(pFielder);
    }

    /// <summary>For a preview: any card in any uniform.</summary>
    public void loadFielderbyTool(int card, int style, Color first, Color second) =>
        Dress(Dresser.Model(card), new Uniform(style, first, second, 0));

    /// <summary>
    /// Keeps the logo and only stores the colours; they show once setFielderColor paints them.
    /// </summary>
    public void colorSlotInitbyTool(int style, Color first, Color second) =>
        uniform = new Uniform(style, first, second, uniform.Logo);

    public void setFielderColorbyTool(Color first, Color second)
    {
        colorSlotInitbyTool(uniform.Style, first, second);
        setFielderColor();
    }

    public void setFielderColor() => Dresser.Paint(anim, uniform, skinColor);

    public void makeDust() => field.ball.makeBoundEffect(Node.Position.X, Node.Position.Y, -1);

    public IEnumerator<Wait> setComicsAnim(string name, float x, float y, float z, bool loop) =>
        Util.ShowComics(comicsAnim, name, new Vector3(x, y, z), loop);

    /// <summary>He is drawn where the ball will meet his glove; others make room for him.</summary>
    private bool StandsFirm => HasBall || actState is FielderAction._THROWING_CATCH or FielderAction._CATCHER_LONG_TAG;

    private bool HasGivenUp => IsOutfielder && Ball.bHomeRunCall;

    /// <summary>Whoever stands turns his head to the ball.</summary>
    private void FollowBall()
    {
        // Clearing the glance returns his head to neutral while he runs, throws, has given up on a
        // home run or is out of the field view.
        if (!field.bFieldViewActive || HasGivenUp || actState is not (FielderAction._STANDBY or FielderAction._THROWING_CATCH))
        {
            anim.State.Glance = default;
            return;
        }

        var way = new Vector2(Ball.nBallX - posX, Ball.nBallY - posY);
        // The remainder wraps the difference into −180 to 180, so he turns the shorter way: a ball
        // at 10° seen by someone facing 350° gives 20, not −340.
        var turn = MathF.IEEERemainder(float.RadiansToDegrees(MathF.Atan2(way.X, -way.Y)) - anim.State.Facing, 360);
        // The ground distance counts as at least 60, which tames the angle when the ball is close.
        // A ball overhead at height 120 gives 45°, clamped to 40 on the next line.
        var lift = float.RadiansToDegrees(MathF.Atan2(Ball.nBallZ - 60, MathF.Max(way.Length(), 60)));
        anim.State.Glance = new Vector2(Math.Clamp(turn, -60, 60), Math.Clamp(lift, -12, 40));
    }

    /// <summary>How far he is drawn beside runners and other fielders whom he would hide.</summary>
    private float StandClear()
    {
        var way = 0f;
        foreach (var runner in Runners.runner)
        {
            if (runner is not { Node.IsActive: true })
                continue;
            var room = Elbowroom.From(runner.Node.LocalPosition, screenX, screenY);
            if (StandsFirm)
                Await(runner, room);
            else
                way += room;
        }

        // One who stands firm isn't shifted at all; Await has already moved the runners instead.
        if (StandsFirm)
            return 0;
        anim.State.Contact = null;
        foreach (var other in field.fielder)
        {
            // Of two fielders only the one with the higher posIndex yields, so they don't both
            // jump aside, and he never yields to himself. To one who stands firm he yields
            // whatever the index.
            if (other.StandsFirm || other.posIndex < posIndex)
                way += Elbowroom.From(other.Node.LocalPosition, screenX, screenY);
        }

        return way;
    }

    /// <summary>The runner makes room, and a tag will meet him there.</summary>
    private void Await(Runner runner, float room)
    {
        runner.Aside -= room;
        // Uses the runner's place after the shift just made, measured in body heights, so that the
        // tag aims where he will be drawn.
        var way = new Vector2(runner.screenX - room - screenX, runner.screenY - screenY) / Elbowroom.Height;
        if (way.Length() < 1.4f)
            anim.State.Contact = new Vector2(way.X * 0.55f, 0.2f + (way.Y * 0.5f));
    }

    /// <summary>The rules keep the catcher at the plate. He is seen in his box behind it, until a throw calls him up.</summary>
    protected override void Animate()
    {
        if (pFielder is null)
            return;
        FollowBall();
        var isInView = CameraManager.GetCameraState() == BallPlayManager._FIELDVIEW;
        aside = Elbowroom.Ease(aside, isInView ? StandClear() : 0);
        var beside = new Vector2(aside, IsCatcher ? BehindPlate(isInView) : 0);
        if (isInView)
            beside += stride.Follow(new Vector2(Node.LocalPosition.X, Node.LocalPosition.Y));
        // Dividing by the node's scale cancels it, so the offset keeps its length for big and
        // small bodies alike.
        origin.LocalPosition = new Vector3(beside.X / Node.LocalScale.X, beside.Y / Node.LocalScale.Y, 0);
    }

    /// <summary>
    /// The throw flag latches: once a throw home is seen he keeps stepping up even if the field
    /// stops reporting it, until the view changes. inBox then falls from 1 to 0 in 0.3 seconds. The
    /// shift also fades with distance from his origin: 80 away is half of BoxReach, so a full 62
    /// becomes 31.
    /// </summary>
    private float BehindPlate(bool isInView)
    {
        if (!isInView)
            (inBox, isThrowComing) = (1, false);
        else if (isThrowComing |= field.IsThrowingHome)
            inBox = MathF.Max(inBox - (Clock.Step / StepUpTime), 0);
        var nearness = MathF.Max(1 - (new Vector2(posX - originX, posY - originY).Length() / BoxReach), 0);
        return -CatchersBox * inBox * nearness;
    }

    private void Dress(CPlayer player, Uniform worn)
    {
        // A catcher's gear needs a body to hang on.
        var body = IsCatcher && player.body == PlayerBody.Thin ? PlayerBody.Normal : player.body;
        (sizeRate, uniform, lastStrID) = (Dresser.SizeOf(body), worn, "");
        // Needs uniform set beforehand and yields the skinColor that setFielderColor paints with,
        // so these steps can't be swapped. sizeRate reaches the node only in initSetting.
        skinColor = Dresser.OnField(anim, "fielder", body, player, uniform);
        setFielderColor();
    }
}
