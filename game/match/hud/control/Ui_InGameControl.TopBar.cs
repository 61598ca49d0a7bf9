namespace LateInnings;

// The plates of the two players who matter now: batter and pitcher, or during a play runner and fielder.
public partial class Ui_InGameControl
{
    public Ui_PlayerPlate myPlate = null!, opponentPlate = null!;

    private CPlayer? pLastFielder, pLastRunner;

    public void InitTopUICharacter(bool isMyTeam, CPlayer pCharacter, bool bSlotInit)
    {
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
            return;
        if (bSlotInit)
            InitSkillSlot();
        (isMyTeam ? myPlate : opponentPlate).Show(pCharacter);
    }

    public void SetTopUIBattingView(bool isMyTeam, bool isMyTurn, CPlayer pCharacter) =>
        InitTopUICharacter(isMyTeam, pCharacter, true);

    public void SetTopUICharacterEmpty(bool isMyTeam) => (isMyTeam ? myPlate : opponentPlate).Show(null);

    public void initTopUIState() => pLastFielder = pLastRunner = null;

    public void SetTopoUIFielderView(bool isMyTeam, bool bMyTurn, CPlayer pFielder, SkillIndex passiveFieldingSkill)
    {
        if (pFielder != pLastFielder)
            ShowInPlay(isMyTeam, pLastFielder = pFielder, passiveFieldingSkill);
    }

    /// <summary>Shows who stands on a base or runs to it.</summary>
    public void SetTopoUIRunnerView(bool isMyTeam, bool bMyTurn, int baseIndex)
    {
        if (baseIndex is < 0 or > 3)
            return;
        var runner = Runners.bOnBase[baseIndex] ? Runners.getRunner(baseIndex) : Runners.getDestRunner(baseIndex);
        if (runner == null)
        {
            pLastRunner = null;
            SetTopUICharacterEmpty(isMyTeam);
            InitSkillTeamSlot(isMyTeam);
            TooltipOff();
        }
        else if (runner.pRunner != pLastRunner)
        {
            ShowInPlay(isMyTeam, pLastRunner = runner.pRunner, runner.pRunner.passiveRunningSkill);
        }
    }

    private void ShowInPlay(bool isMyTeam, CPlayer player, SkillIndex passiveSkill)
    {
        InitSkillTeamSlot(isMyTeam);
        if (passiveSkill != 0)
            PassiveSkillIcon(isMyTeam, player, passiveSkill);
        InitTopUICharacter(isMyTeam, player, false);
        TooltipOff();
    }
}
