namespace LateInnings;

/// <summary>The plainer marker: a dot in the team's colour with a name. It blinks while he goes for an extra base.</summary>
public class Minimap_Runner : Minimap_Marker
{
    private const float BlinkTime = 0.05f;
    private const int GreyUniform = 2;

    /// <summary>The dot, and its bright look.</summary>
    public Image[] _team = [];
    public Label _name = null!;

    private Routine? blinking;

    protected override RunState LastFollowed => RunState.PICKOFF;

    public override void set(BallPlayManager manager, Runner runner, int team)
    {
        base.set(manager, runner, team);
        var (color, uniform) = manager.bMyTurn ? (manager.myColor1, manager.myUniform) : (manager.oppColor1, manager.oppUniform);
        _team[0].Color = uniform == GreyUniform ? Util.convertColor(0x3F3F3F) : color;
        _name.Text = runner.pRunner.m_strName;
    }

    public override void initPosition()
    {
        base.initPosition();
        setOnemore(false);
    }

    public void setSprite(int index) => (_team[0].Node.IsOn, _team[1].Node.IsOn) = (index == 0, index == 1);

    public void setOnemore(bool bActive)
    {
        blinking?.Stop();
        setSprite(0);
        blinking = bActive ? RunIfShown(Blink()) : null;
    }

    private IEnumerator<Wait> Blink()
    {
        for (var look = 1; ; look = 1 - look)
        {
            yield return Wait.Seconds(BlinkTime);
            setSprite(look);
        }
    }
}
