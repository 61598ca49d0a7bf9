namespace LateInnings;

/// <summary>The scoreboard in centre field.</summary>
public class CenterBoard : Component
{
    public void Init(BallPlayManager manager, bool bStartGame) { }
    public void boardUpdate() { }
    public void nextBatterUpdate() { }
    public void boardEvent(BoardEvent type) { }

    public enum BoardEvent { BASS_ON_BALLS, DOME_02, HOMERUN, STRIKE_OUT, NONE }
}
