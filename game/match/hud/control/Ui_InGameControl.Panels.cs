/*
 * Offers the calls a match makes for steals and pick-offs, field bonuses, event games and the
 * plates of the top bar. The bodies here are empty: a call returns at once, reads none of its
 * arguments and keeps no state, so no order among the calls matters. As they return nothing, the
 * caller can't tell whether anything was shown.
 */
namespace LateInnings;

// Steals, field bonus, event games and the top bar.
public partial class Ui_InGameControl
{
    public void initStealPickoffControl() { }
    public void steal_pickoff_active(bool bActive) { }
    public void NewBatterStealPickoffControl() { }
    public void push(int baseIndex) { }
    public void SetPickOffCount(int count) { }
    public void SetStealTuto(float delay) { }

    public void GetFieldBonus(FieldBonus type) { }

    public void EventGameScoreActive(bool bActive) { }
    public void EventGameScoreUpdate() { }
    public void EventGamePremiumActive() { }
    public void EventGameAddTimer() { }

    public void SecondBoardInit(CPlayer pBatter) { }
    public void SecondBoardBatterSkiilFX() { }
    public void SecondBoardOff() { }

    public void InitTopUICharacter(bool isMyTeam, CPlayer pCharacter, bool bSlotInit) { }
    public void SetTopUICharacterEmpty(bool isMyTeam) { }
    public void SetTopUIBattingView(bool isMyTeam, bool isMyTurn, CPlayer pCharacter) { }
    public void initTopUIState() { }
    public void SetTopoUIFielderView(bool isMyTeam, bool bMyTurn, CPlayer pFielder, SkillIndex passiveFieldingSkill) { }
    public void SetTopoUIRunnerView(bool isMyTeam, bool bMyTurn, int baseIndex) { }
}
