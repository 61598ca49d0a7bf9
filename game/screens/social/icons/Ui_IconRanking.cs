/*
 * Draws the way to the rankings as locked or open. UpdateState decides by the stadium, while
 * UnlockRankingDirection calls Lock and UnLock itself; both end in Show, which changes padlock,
 * flag and colours together.
 */
namespace LateInnings;

/// <summary>The lobby's way to the rankings, dull until the player has come far enough.</summary>
public class Ui_IconRanking : Component
{
    public Color lockColor1;
    public Color lockColor2;
    public Color unlockColor1;
    public Color unlockColor2;
    public UIGradient image = null!;
    public Node padlock = null!;

    public bool locked { get; private set; }

    public bool IsLocked() => locked;

    public void Lock() => Show(true, lockColor1, lockColor2);

    public void UnLock() => Show(false, unlockColor1, unlockColor2);

    public void UpdateState()
    {
        var stadium = App.Memory.ReadInt(App.Memory.Keys.RankingStadium, MainManager.MyInfo.GetMyFinalOpenStadium());
        // Reaching exactly RankingOpenStadium is enough to open it.
        if (stadium < GameConfig.RankingOpenStadium)
            Lock();
        else
            UnLock();
    }

    private void Show(bool isLocked, Color first, Color second)
    {
        padlock.IsOn = locked = isLocked;
        (image.m_color1, image.m_color2) = (first, second);
    }
}
