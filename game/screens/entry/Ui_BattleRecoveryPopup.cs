namespace LateInnings;

/// <summary>A result that the server got only now.</summary>
public class Ui_BattleRecoveryPopup : UIPopup
{
    /// <summary>Sends a result that was kept, then goes on; goes on at once when there is none.</summary>
    public static void RunProcess(Action next) => next();

    public static void NextProcess() { }

    public void Show(int resultType, EndBattleRecoveryResult result) { }
}
