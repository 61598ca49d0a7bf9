/*
 * Holds the set-up steps of a match, none of which changes any state: the lookups answer null,
 * false or -1, and the coroutines end at once.
 */
namespace baseballplay;

// Line-ups, stadium and HUD before the first inning.
public partial class BallPlayManager
{
    public void initGame(Node loadObj) { }
    public void setLoadingGuage(UILoading loading, float progress) { }
    public void destroyLoadingObj() { }
    public bool destroyLoadingObj2() => false;
    public void SetIngameValue(StatusValueData value) { }
    public CPlayer GetPitcherData() => null!;
    public CPlayer GetBatterData() => null!;
    public void syncLineupCount(int count) { }
    public void NoCrowdOption() { }
    public void backColorSetting() { }

    /// <summary>
    /// The caller still receives an enumerator, not null; it finishes on its first step, so waiting
    /// for it costs nothing.
    /// </summary>
    public IEnumerator<Wait> loadObject() { yield break; }
    public void initGameSetting() { }
    public void initFriendGameSetting() { }
    public void botTypeSetting() { }
    public void survivalStateSetting() { }
    public IEnumerator<Wait> initLineup(bool bHome) { yield break; }
    public void setTeamColorInfo() { }
    public void teamColorBotInfo() { }
    public void runnerSettingByRule() { }
    public int GetMostPowerfulOrder() => -1;

    public int checkHeroJujack() => -1;
}
