namespace LateInnings;

// The two players who matter now: batter and pitcher on their plates, or during a play runner and fielder on tabs.
public partial class Ui_InGameControl
{
    public Ui_PlayerPlate myPlate = null!, opponentPlate = null!;
    public Ui_PlayTab myTab = null!, opponentTab = null!;
    public Node topBar = null!, countPanel = null!, playPanel = null!, countRows = null!, outRow = null!;
    public Node outsAtBat = null!, outsInPlay = null!;

    private CPlayer? pLastFielder, pLastRunner;
    private bool isHeadInPlay;

    public void InitTopUICharacter(bool isMyTeam, CPlayer pCharacter, bool bSlotInit)
    {
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
            return;
        if (bSlotInit)
            InitSkillSlot();
        (isMyTeam ? myPlate : opponentPlate).Show(pCharacter, isBatting: isMyTeam == manager.bMyTurn);
    }

    public void SetTopUIBattingView(bool isMyTeam, bool isMyTurn, CPlayer pCharacter)
    {
        SetHeadInPlay(false);
        InitTopUICharacter(isMyTeam, pCharacter, true);
    }

    /// <summary>Nobody of this team matters at the moment.</summary>
    public void SetTopUICharacterEmpty(bool isMyTeam) => (isMyTeam ? myTab : opponentTab).Show(null, false);

    /// <summary>While the ball is in play, the head of the screen is score, half and outs; at bat it is also the count.</summary>
    public void SetHeadInPlay(bool isInPlay)
    {
        if (isHeadInPlay == isInPlay)
            return;
        isHeadInPlay = isInPlay;
        if (isInPlay)
        {
            topBar.IsOn = countPanel.IsOn = countRows.IsOn = false;
            playPanel.IsOn = true;
        }
        else
        {
            // The larger panel comes over the smaller one.
            foreach (var part in new[] { topBar, countPanel, countRows, outRow })
                util_alpha.FadeIn(part, BoardFadeTime, 0);
            After(BoardFadeTime, () => playPanel.IsOn = isHeadInPlay);
        }

        outRow.LocalPosition = (isInPlay ? outsInPlay : outsAtBat).LocalPosition;
        SetTopUICharacterEmpty(true);
        SetTopUICharacterEmpty(false);
    }

    public void initTopUIState() => pLastFielder = pLastRunner = null;

    public void SetTopoUIFielderView(bool isMyTeam, bool bMyTurn, CPlayer pFielder, SkillIndex passiveFieldingSkill)
    {
        if (pFielder != pLastFielder)
            ShowInPlay(isMyTeam, pLastFielder = pFielder, passiveFieldingSkill, false);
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
            ShowInPlay(isMyTeam, pLastRunner = runner.pRunner, runner.pRunner.passiveRunningSkill, true);
        }
    }

    private void ShowInPlay(bool isMyTeam, CPlayer player, SkillIndex passiveSkill, bool runs)
    {
        InitSkillTeamSlot(isMyTeam);
        if (passiveSkill != 0)
            PassiveSkillIcon(isMyTeam, player, passiveSkill);
        (isMyTeam ? myTab : opponentTab).Show(player, runs);
        TooltipOff();
    }
}
