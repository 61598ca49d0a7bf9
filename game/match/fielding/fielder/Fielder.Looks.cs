using System.Numerics;

namespace LateInnings;

// Body and uniform.
public partial class Fielder
{
    private const float CatchersBox = 62, BoxReach = 160, StepUpTime = 0.3f;

    private float inBox = 1;
    private bool isThrowComing;

    public void loadFielder() => Dress(pFielder, Uniform.Of(Manager, isBatting: false, isFar: true));

    /// <summary>For a preview: any card in any uniform.</summary>
    public void loadFielderbyTool(int card, int style, Color first, Color second) =>
        Dress(Dresser.Model(card), new Uniform(style, first, second, 0));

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

    /// <summary>Two people are drawn at least so far apart, in field units.</summary>
    private const float Elbowroom = 64, BodyHeight = 110;

    private Vector2 aside;

    private bool HasGivenUp => IsOutfielder && Ball.bHomeRunCall;

    private void FollowBall()
    {
        if (!field.bFieldViewActive || HasGivenUp || actState is not (FielderAction._STANDBY or FielderAction._THROWING_CATCH))
        {
            anim.State.Glance = default;
            return;
        }

        var way = new Vector2(Ball.nBallX - posX, Ball.nBallY - posY);
        var turn = MathF.IEEERemainder(float.RadiansToDegrees(MathF.Atan2(way.X, -way.Y)) - anim.State.Facing, 360);
        var lift = float.RadiansToDegrees(MathF.Atan2(Ball.nBallZ - 60, MathF.Max(way.Length(), 60)));
        anim.State.Glance = new Vector2(Math.Clamp(turn, -60, 60), Math.Clamp(lift, -12, 40));
    }

    /// <summary>He is drawn where the ball will meet his glove; others make room for him.</summary>
    public bool StandsFirm => HasBall || actState is FielderAction._THROWING_CATCH or FielderAction._CATCHER_LONG_TAG;

    /// <summary>How far he is drawn beside a runner or fielder whom he would hide, on the side where he is already.</summary>
    private Vector2 StandClear()
    {
        var push = Vector2.Zero;
        foreach (var other in Runners.runner)
        {
            if (other is not { Node.IsActive: true })
                continue;
            var away = Away(other.Node.LocalPosition);
            if (StandsFirm)
            {
                other.Aside = -away;
                var way = new Vector2(other.screenX - away.X - screenX, other.screenY - screenY);
                if (way.Length() < 1.4f * BodyHeight)
                    anim.State.Contact = new Vector2((way.X * 0.55f) / BodyHeight, 0.2f + (way.Y * 0.5f / BodyHeight));
            }
            else
                push += away;
        }

        for (var i = 0; i < posIndex; i++)
            push += Away(field.fielder[i].Node.LocalPosition);
        return push;
    }

    private Vector2 Away(Vector3 other)
    {
        var (x, y) = (screenX - other.X, screenY - other.Y);
        var room = Elbowroom * MathF.Sqrt(MathF.Max(0, 1 - (y * y / (BodyHeight * BodyHeight))));
        if (MathF.Abs(x) >= room)
            return default;
        var side = MathF.Abs(x) > 4 ? MathF.Sign(x) : screenX > field.homeX ? -1 : 1;
        return new Vector2((room * side) - x, 0);
    }

    /// <summary>The rules keep the catcher at the plate. He is seen in his box behind it, until a throw calls him up.</summary>
    protected override void Animate()
    {
        if (pFielder is null)
            return;
        FollowBall();
        var inView = CameraManager.GetCameraState() == BallPlayManager._FIELDVIEW;
        aside = Vector2.Lerp(aside, inView ? StandClear() : default, MathF.Min(1, 9 * Clock.Step));
        if (!IsCatcher)
        {
            origin.LocalPosition = new Vector3(aside / Node.LocalScale.X, 0);
            return;
        }

        if (CameraManager.GetCameraState() != BallPlayManager._FIELDVIEW)
            (inBox, isThrowComing) = (1, false);
        else if (isThrowComing |= field.IsThrowingHome)
            inBox = MathF.Max(inBox - (Clock.Step / StepUpTime), 0);
        var nearness = MathF.Max(1 - (new Vector2(posX - originX, posY - originY).Length() / BoxReach), 0);
        origin.LocalPosition = new Vector3(aside.X / Node.LocalScale.X, -CatchersBox * inBox * nearness / Node.LocalScale.Y, 0);
    }

    private void Dress(CPlayer player, Uniform worn)
    {
        // A catcher's gear needs a body to hang on.
        var body = IsCatcher && player.body == PlayerBody.Thin ? PlayerBody.Normal : player.body;
        (sizeRate, uniform, lastStrID) = (Dresser.SizeOf(body), worn, "");
        skinColor = Dresser.OnField(anim, "fielder", body, player, uniform);
        setFielderColor();
    }
}
