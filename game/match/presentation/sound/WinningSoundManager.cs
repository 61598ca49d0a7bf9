namespace LateInnings;

/// <summary>The jingle at the end of a match. The first choice of a match holds.</summary>
public class WinningSoundManager : Singleton<WinningSoundManager>
{
    public void WinningSoundCheck(
        bool bMyTurn, int myScore, int oppScore, bool bGoodBye, bool bHomerun, bool bError, int stadium, bool bSurvival)
    {
    }

    public void PlaySound() { }
}
