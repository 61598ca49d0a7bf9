/*
 * Shows skill banners one after another and closes the panel when they stop coming. The first call
 * to setActive fills the parts at index 0 and starts CloseDown; later ones fill index 1 and play
 * the animation that brings it in. quietLooks links the two: each banner sets it to zero, and
 * CloseDown counts it up until it may close. skillCount is 1 while the panel is open to further
 * banners.
 */
namespace baseballplay;

/// <summary>
/// A skill's banner, which the next one pushes out. Of each pair of parts the first is in view, the second comes in.
/// </summary>
public class UISkillShow : EarlierPart
{
    private const int Looks = 10;

    public Node _active = null!;
    public NamedPicture[] teamText = [], teamBG = [], logo = [], skillIcon = [];
    public Label[] playerName = [], skillName = [];
    public int step, skillCount;

    private int quietLooks;

    public static UISkillShow? Instance_ { get; private set; }

    public static void SetActive(int skillID, string _name, bool bMySkill) => Instance_?.setActive(skillID, _name, bMySkill);

    public void setActive(int skillID, string _name, bool bMySkill)
    {
        (_active.IsOn, quietLooks) = (true, 0);
        if (skillCount == 0)
        {
            // CloseDown may still be in its last half second, and would switch the panel off under
            // the new banner.
            StopRoutines();
            setBg(0, skillID, "name", _name, bMySkill);
            Replay("skilldirectionAnim");
            (step, skillCount) = (0, 1);
            Run(CloseDown());
            return;
        }

        // The second banner finds step at 0 and goes straight to index 1. From the third on, index
        // 1 still holds the banner in view, so it is first copied to index 0.
        if (step++ >= 1)
            change();
        setBg(1, skillID, "name", _name, bMySkill);
        Replay("skilldirectionAnim2");
    }

    public void setBg(int index, int skillID, string _skillName, string _name, bool bMySkill)
    {
        skillIcon[index].spriteName = $"{RandomSource.Looks.Range(101, 112)}";
        teamText[index].ShowAtOwnSize(bMySkill ? "skillmyteam" : "skillenemyteam");
        teamBG[index].spriteName = bMySkill ? "skilmyteambg" : "skillenemyteambg";
        logo[index].ShowAtOwnSize("logo_1");
        (playerName[index].Text, skillName[index].Text) = (_name, _skillName);
    }

    public void change()
    {
        (skillIcon[0].spriteName, teamBG[0].spriteName) = (skillIcon[1].spriteName, teamBG[1].spriteName);
        teamText[0].ShowAtOwnSize(teamText[1].spriteName);
        logo[0].ShowAtOwnSize(logo[1].spriteName);
        (playerName[0].Text, skillName[0].Text) = (playerName[1].Text, skillName[1].Text);
    }

    protected override void Created() => Instance_ = this;

    protected override void Destroyed() => Instance_ = ReferenceEquals(Instance_, this) ? null : Instance_;

    /// <summary>The banners stay until none has come for two seconds.</summary>
    private IEnumerator<Wait> CloseDown()
    {
        // Ten looks 0.2 seconds apart make the two seconds.
        while (quietLooks++ < Looks)
            yield return Wait.Seconds(0.2f);
        Replay("skilldirectionAnim3");
        // Cleared before the closing wait, so a banner that comes during it opens the panel
        // afresh.
        skillCount = 0;
        yield return Wait.Seconds(0.5f);
        _active.IsOn = false;
    }
}
