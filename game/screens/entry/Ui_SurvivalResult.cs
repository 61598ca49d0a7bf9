namespace LateInnings;

/// <summary>The result of a match in the survival arena.</summary>
public class Ui_SurvivalResult : ResultWindow
{
    public override void ShowOutcome(EndBattleResult reply, BattleResultIngameInfo match) { }
}
