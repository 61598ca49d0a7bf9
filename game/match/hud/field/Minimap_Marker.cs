using System.Numerics;

namespace LateInnings;

/// <summary>Follows a runner round the minimap, and goes when he does.</summary>
public abstract class Minimap_Marker : HudPart
{
    private const int Home = 3;
    private const float OffTheMap = 100_000_000;

    public Label Ability = null!;

    public Runner? runner { get; private set; }

    /// <summary>The last of the runner's states, counted from standing by, in which the marker follows him.</summary>
    protected abstract RunState LastFollowed { get; }

    public virtual void set(BallPlayManager manager, Runner runner, int team)
    {
        this.runner = runner;
        Ability.Text = $"{(int)runner.getRunnerSpeed() / 10}";
        initPosition();
    }

    public virtual void initPosition() => Node.LocalPosition = BasePoint(runner!.currentPos);

    protected override void LateStep()
    {
        if (manager.playState == PlayState.PLAY_FIELDING_VIEW)
            move();
    }

    /// <summary>He stands on a base. Only a marker that glows has something to do then.</summary>
    protected virtual void Rest() { }

    /// <summary>Where a base lies on its map.</summary>
    protected virtual Vector3 PointOf(int onBase) => Hud.MiniMap.basePos[onBase].LocalPosition;

    private Vector3 BasePoint(int index) => PointOf(index & Home);

    private void move()
    {
        if (runner == null)
        {
            Node.Destroy();
            return;
        }

        if (runner.state < RunState.STANDBY || runner.state > LastFollowed)
            return;
        if (runner.state is RunState.STANDBY or RunState.FIRSTBASE_SAFE or RunState.SECOND_THIRD_SAFE)
        {
            Node.LocalPosition = runner.currentPos == Home ? new Vector3(OffTheMap, 0, 0) : BasePoint(runner.currentPos);
            Rest();
            return;
        }

        // Of two neighbouring bases, how far he has come is told by the distance across the field alone.
        var to = runner.destPos & Home;
        var from = (to + (runner.bMoveForward ? Home : 1)) & Home;
        var park = FieldInfoManager.GetInstance!;
        var share = (runner.posX - park.getBasePosX(from)) / (park.getBasePosX(to) - park.getBasePosX(from));
        Node.LocalPosition = Vector3.Lerp(BasePoint(from), BasePoint(to), share);
    }
}
