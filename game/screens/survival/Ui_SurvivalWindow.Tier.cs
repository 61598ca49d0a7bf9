/*
 * Compares the rank and tier last seen, which GameConfig keeps, with the arena's present rank, and
 * plays the difference. UpdateTierMark() stores the rank and shows the ranking popup if it moved;
 * then ChangeTier() stores the tier and runs Promote() or Demote(). Both keep blocking on, which
 * makes Update() rest, and end in Finish(), which settles the display and then lets the lobby's
 * offers through. If the window is switched off midway, SwitchedOff() settles it instead.
 */
namespace LateInnings;

// What has changed since the player last looked: first his rank, then his tier.
public partial class Ui_SurvivalWindow
{
    /// <summary>Seconds from the new tier's appearing to the end of a promotion.</summary>
    private const float WaveTime = 1.5f;

    public Ui_SurvivalTierMark tierMark = null!;
    public Ui_SurvivalRankingInformation information = null!;
    public Image tierFlashImage = null!;
    public Node focusFx = null!, waveFx = null!, tierAshFx = null!;
    public Material? burnMaterial;
    public Curve flashAlpha = Curve.Linear, fadeOut = Curve.Linear;
    public float PromotionFocueTime = 0.75f, PromotionDuration = 1, PromotinoChangeTime = 0.5f;
    public float DemotionFadeOutTime = 1, DemotionFadeInTime = 1;

    /// <summary>The lobby's offers wait for the end of what is shown here.</summary>
    private bool conditionPopup;

    private static int TierOf(int rank) => (int)GameConfig.GetRealTimeTier(rank, none: true);

    public void SetConditionPopup() => conditionPopup = true;

    /// <summary>
    /// Looks without storing, so it can be asked before UpdateTierMark() uses up the difference.
    /// </summary>
    public bool IsUpdateTierOrRanking() => Arena?.ultimateArenaRankInfo is { rank: var rank }
        && (HasMoved(rank) || (GameConfig.GetLatestTier() is >= 0 and var tier && tier != TierOf(rank)));

    public void UpdateTierMark()
    {
        if (Arena?.ultimateArenaRankInfo is not { rank: var rank })
            return;
        // Both values have to be read before the next line overwrites the rank last seen.
        var (before, hasMoved) = (GameConfig.GetLatestRanking(), HasMoved(rank));
        GameConfig.SetLatestRanking(rank);
        if (hasMoved && MainManager.Popup.OpenPopup<Ui_SurvivalRankingPopup>() is { } popup)
        {
            // Stays on through the popup and the change of tier, until Settle() lifts it.
            blocking.IsOn = true;
            popup.Show(before, rank, () => ChangeTier(TierOf(rank)));
        }
        else
        {
            ChangeTier(TierOf(rank));
        }
    }

    /// <summary>What was under way has stopped with the window.</summary>
    protected override void SwitchedOff()
    {
        base.SwitchedOff();
        if (blocking.IsOn)
            Settle();
    }

    /// <summary>
    /// A rank below 1 is no rank, and a stored -1 means nothing was seen, so neither counts as a
    /// move. From a stored 0 to rank 5 does.
    /// </summary>
    private static bool HasMoved(int rank) => rank >= 1 && GameConfig.GetLatestRanking() is >= 0 and var seen && seen != rank;

    private void UpdateTierMark(int tier)
    {
        tierMark.Initialize(GameConfig.GetTier(tier), glow: true);
        information.Refresh();
    }

    private void ChangeTier(int tier)
    {
        var before = GameConfig.GetLatestTier();
        // Stored before anything is played, so an interrupted change isn't played again and
        // Settle() knows which tier to show.
        GameConfig.SetLatestTier(tier);
        App.Memory.Flush();
        if (IsDestroyed)
            return;
        // Smaller numbers are better tiers, except that 0 lies below them all. So 5 to 4 and 0 to
        // 5 are promotions, while 4 to 5 and 3 to 0 are demotions. With nothing seen before, the
        // same tier or a hidden window, nothing is played.
        if (before < 0 || before == tier || !Node.IsActive)
            Finish();
        else
            Run(before == 0 || (tier != 0 && tier < before) ? Promote(tier) : Demote(tier));
    }

    private IEnumerator<Wait> Promote(int tier)
    {
        blocking.IsOn = focusFx.IsOn = true;
        yield return Wait.Seconds(PromotionFocueTime);
        tierFlashImage.Node.IsOn = true;
        for (var time = 0f; time < PromotionDuration; time += Clock.Step)
        {
            // focusFx also marks that the new tier is still to come, so this runs once.
            // PromotinoChangeTime has to be below PromotionDuration for it to happen during the
            // flash.
            if (time > PromotinoChangeTime && focusFx.IsOn)
            {
                UpdateTierMark(tier);
                (focusFx.IsOn, waveFx.IsOn) = (false, true);
                MainManager.Sound.PlayOneShotSound("promotion");
            }
            tierFlashImage.Alpha = flashAlpha.At(time / PromotionDuration);
            yield return Wait.Step;
        }
        tierFlashImage.Node.IsOn = false;
        // With the preset times the tier changes at 0.5 seconds, the flash ends at 1, and this
        // waits 1 more, which makes the 1.5 of WaveTime.
        yield return Wait.Seconds(WaveTime - PromotinoChangeTime);
        Finish();
    }

    private IEnumerator<Wait> Demote(int tier)
    {
        blocking.IsOn = tierAshFx.IsOn = true;
        tierMark.SetMaterial(burnMaterial);
        MainManager.Sound.PlayOneShotSound("demotion");
        // share runs from 0 to 1 in DemotionFadeOutTime seconds, burning the old mark away while
        // its glow follows the curve.
        for (var share = 0f; share < 1; share += Clock.Step / DemotionFadeOutTime)
        {
            tierMark.SetVisible("_FadeAmount", share);
            tierMark.SetVisible("_HitEffectBlend", share);
            tierMark.SetGlowCanvasGroup(1 - fadeOut.At(share));
            yield return Wait.Step;
        }
        // The burning material has to go before the new tier is drawn, which then fades in by its
        // alpha alone.
        tierMark.SetMaterial(null);
        UpdateTierMark(tier);
        for (var share = 0f; share < 1; share += Clock.Step / DemotionFadeInTime)
        {
            tierMark.SetAlpha(share);
            yield return Wait.Step;
        }
        Finish();
    }

    private void Finish()
    {
        // The display is settled before the offers are checked, and the flag is cleared so that
        // one request leads to one check.
        Settle();
        (var isDue, conditionPopup) = (conditionPopup, false);
        if (isDue)
            Ui_Lobby.CheckConditionPopup();
    }

    /// <summary>The state in which every change ends.</summary>
    private void Settle()
    {
        blocking.IsOn = focusFx.IsOn = waveFx.IsOn = tierAshFx.IsOn = tierFlashImage.Node.IsOn = false;
        if (IsDestroyed)
            return;
        tierMark.SetMaterial(null);
        tierMark.SetAlpha(1);
        // If the mark already shows the stored tier, the plate alone is refreshed. After an
        // interruption the mark is brought up to date here.
        if (tierMark.Tier == GameConfig.GetTier(GameConfig.GetLatestTier()))
            information.Refresh();
        else
            UpdateTierMark(GameConfig.GetLatestTier());
    }
}
