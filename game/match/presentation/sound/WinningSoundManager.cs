namespace LateInnings;

/// <summary>The jingle at the end of a match.</summary>
public class WinningSoundManager : RunSingleton<WinningSoundManager>
{
    public void WinningSoundCheck(
        bool bMyTurn, int myScore, int oppScore, bool bGoodBye, bool bHomerun, bool bError, int stadium, bool bSurvival)
    {
    }

    public void PlaySound() { }
}
