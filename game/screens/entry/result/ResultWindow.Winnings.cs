/*
 * Shows what a match brought: trophy changes, clan tokens, a chest and the gift for the first
 * victory. Steps that take time get a next action and call it when they are done, so a caller can
 * chain them; with no tokens or no gift it runs at once. EndCelebration has to come before
 * OfferGift, because it reads the due flag that OfferGift clears.
 */
namespace LateInnings;

// Trophies, tokens, the chest and the gift for the day's first victory.
public abstract partial class ResultWindow
{
    private const int MostFlyingTokens = 20;
    private const float CelebrationTime = 1.8f;

    public Node MyTrophyBlock = null!, OpponentTrophyBlock = null!;
    public Label MyTrophyCount = null!, OpponentTrophyCount = null!;
    public Node MyRewardTokenObject = null!, OpponentRewardTokenObject = null!, RewardTokenObject = null!;
    public Label MyRewardTokenText = null!, OpponentRewardTokenText = null!, RewardTokenText = null!;
    public CoinDirectionObject TokenDirectionObject = null!;
    public Node MyRewardChestObject = null!, MyRewardEmptyChest = null!;
    public ChestFigure MyRewardChest = null!;
    public Label MyRewardChestName = null!;
    public Color gainColor = Color.Parse("#9CF278"), lossColor = Color.Parse("#FFAE9E");

    private static bool IsGiftDue => MainManager.MyInfo.IsVictoryGiftDue && GameConfig.ToDayFirstVictoryEnable;

    /// <summary>
    /// The sign is written apart from the absolute value, with a space, and zero has none. The cast
    /// to long matters for the lowest int, whose absolute value does not fit an int and would
    /// throw.
    /// </summary>
    public static string GetPlusMinusNumber(int number) =>
        (number > 0 ? "+ " : number < 0 ? "- " : "") + GameConfig.ChangeNumbertoKNumber(Math.Abs((long)number));

    /// <summary>Opens the gift when one is due, and goes on when that is closed; otherwise at once.</summary>
    protected static void OfferGift(Action next)
    {
        // IsGiftDue has to be read before the flag is cleared on the next line. It is cleared even
        // when no popup opens, so the gift is offered once.
        var gift = IsGiftDue ? MainManager.Popup.OpenPopup<Ui_AdsVictoryGiftPopup>() : null;
        MainManager.MyInfo.IsVictoryGiftDue = false;
        // If the popup could not be opened, next still runs and the chain does not stop.
        if (gift != null)
            gift.Initialize(next);
        else
            next();
    }

    /// <summary>Crown and chest are seen before a gift covers them.</summary>
    protected void EndCelebration(Action next)
    {
        // With a gift due, the caller's next step waits 1.8 seconds.
        if (IsGiftDue)
            After(CelebrationTime, next);
        else
            next();
    }

    protected void ShowTrophies(int mine, int opponents)
    {
        ShowChange(MyTrophyCount, mine);
        ShowChange(OpponentTrophyCount, opponents);
    }

    protected void HideTrophies() => MyTrophyBlock.IsOn = OpponentTrophyBlock.IsOn = false;

    protected void ShowOpponentTokens(int tokens)
    {
        OpponentRewardTokenObject.IsOn = tokens > 0;
        OpponentRewardTokenText.Text = GetPlusMinusNumber(tokens);
    }

    /// <summary>Lets the clan tokens fly to the player's banner, and goes on when they are there.</summary>
    protected void PlayRewardDirection(int tokens, Action next)
    {
        MyRewardTokenObject.IsOn = tokens > 0;
        if (tokens > 0)
            Run(PlayTokenRewardDirectionEx(tokens, next));
        else
            next();
    }

    protected void ShowChest(BagInfo? chest, bool areSlotsFull)
    {
        // The empty chest shows when full slots kept a chest away. With free slots and no chest,
        // neither picture is on.
        MyRewardEmptyChest.IsOn = chest == null && areSlotsFull;
        MyRewardChestObject.IsOn = chest != null;
        if (chest == null)
            return;
        MyRewardChestName.Text = TextOf(chest.GetChestNameId(), MyRewardChestName);
        // Hidden until Arrive calls back, so that the name does not stand there before its chest.
        MyRewardChestName.Node.IsOn = false;
        MyRewardChest.Arrive(chest.GetChestTag(), ChestFigure.Falls, () => MyRewardChestName.Node.IsOn = true);
    }

    private void ShowChange(Label label, int change) =>
        (label.Text, label.Color) = (GetPlusMinusNumber(change), change > 0 ? gainColor : change < 0 ? lossColor : Color.White);

    /// <summary>
    /// Takes about four seconds before next runs: one to read the amount, one until the source
    /// counter goes, and two more until the flying tokens are switched off.
    /// </summary>
    private IEnumerator<Wait> PlayTokenRewardDirectionEx(int tokens, Action next)
    {
        RewardTokenObject.IsOn = TokenDirectionObject.Node.IsOn = true;
        (RewardTokenText.Text, MyRewardTokenText.Text) = (GameConfig.ChangeNumbertoKNumber(tokens), "0");
        yield return Wait.Seconds(1);
        // The number of flying pieces is capped while the counted amount is not: 7 tokens fly as
        // 7, 35 as 20.
        TokenDirectionObject.Play(RewardTokenText, MyRewardTokenText, tokens, Math.Min(tokens, MostFlyingTokens), true, 0);
        MainManager.Sound.PlayOneShotSound("Coins Absorb Sound");
        yield return Wait.Seconds(1);
        RewardTokenObject.IsOn = false;
        yield return Wait.Seconds(2);
        TokenDirectionObject.Node.IsOn = false;
        next();
    }
}
