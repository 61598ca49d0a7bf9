namespace LateInnings;

// Errors are drawn before each batter, so that both players of a real-time match know them.
public partial class Field
{
    public void setFielderError()
    {
        setCatchErrorInit();
        setThrowErrorInit(-1);
        if (!Mode.bFieldError || (manager.bMyTurn ? manager.bNoBotError : manager.bNoPlayerError))
            return;
        var limit = GetErrorLimitValue();
        for (var index = 1; index < fielder.Length; index++)
            fielder[index].setFieldingError(BallPlayManager.Teams.fieldingPower, limit);
        bNoRecoverError = !Mode.bPvpModeOrvane && MyMath.Percent() < 25;
    }

    /// <summary>Only the three worst fielders, the pitcher aside, can err.</summary>
    public int GetErrorLimitValue() => fielder.Skip(1).Select(player => player.fieldingAbil).Order().ElementAt(2);

    public void setCatchErrorInit()
    {
        foreach (var player in fielder)
            player.bCatchErrorFlag = false;
    }

    public void setThrowErrorInit(int noIndex)
    {
        for (var index = 0; index < fielder.Length; index++)
            fielder[index].bThrowErrorFlag &= index == noIndex;
    }
}
