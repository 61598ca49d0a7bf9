/*
 * ShowTier puts the frame, name and colours of one tier on the badge at once, while ChangeTier
 * plays the passage from one tier to the next as a routine. The blocking node is on during that
 * routine, and SetMyProfile then leaves the tier alone. EndTierChange brings the badge to its
 * final state and opens what had to wait for it.
 */
using System.Numerics;

namespace LateInnings;

// The player's badge, and how it changes with his tier.
public partial class Ui_Lobby
{
    private const float TierChangeDelay = 0.5f;

    private Routine? tierChange;
    /// <summary>
    /// The tier that EndTierChange leaves on the badge, whatever the last frame of the animation
    /// showed.
    /// </summary>
    private GameDefine.Tier comingTier;

    public void OnClickProfile() => MainManager.Popup.OpenPopup<Ui_ProfilePopup>()?.SetMyProfileContent();

    public void SetPortraitTexture()
    {
        if (Player.GetUserPortraitType() > ProfilePortraitData.Count)
            DrawPortrait();
        portrait.SetPortraitTexture();
        ShowTier(Player.Tier);
    }

    public void SetNationalFlag() => portrait.SetNationalFlag(Player.GetUserNationalFlag());

    public void ChangeTier(GameDefine.Tier before, GameDefine.Tier current)
    {
        if (before == current)
            return;
        comingTier = current;
        tierChange?.Stop();
        // A visible badge keeps the old tier until the animation swaps it. A hidden lobby plays
        // nothing and takes the new tier straight away.
        ShowTier(Node.IsActive ? before : current);
        if (Node.IsActive)
            tierChange = Run(TierChangeDirectionEx(before, current));
    }

    private static void DrawPortrait() =>
        MainManager.Network.REQ_UserPortraitUpdate(RandomSource.Looks.Range(1, ProfilePortraitData.Count + 1));

    private void SetMyProfile()
    {
        userInformation.Initialize(OwnProfile.Describe(), OwnProfile.DescribeClan());
        SetNationalFlag();
        // During a tier change the routine draws the badge frame by frame, and showing the new
        // tier here would give it away early.
        if (!blocking.IsOn)
            ShowTier(Player.Tier);
    }

    private void ShowTier(GameDefine.Tier tier)
    {
        portrait.SetProfileTier(tier);
        tierColor.Node.IsOn = tier != GameDefine.Tier.None;
        tierName.Text = tier.ToString().Replace("Tier_", "");
        // Blending a tier with itself gives its plain colours.
        BlendTierColor(tier, tier, 1);
    }

    private void BlendTierColor(GameDefine.Tier before, GameDefine.Tier after, float share)
    {
        var (from, to) = (Ui_SurvivalObject.GetGradientColor(before), Ui_SurvivalObject.GetGradientColor(after));
        (tierColor.m_color1, tierColor.m_color2) = (Color.Lerp(from.start, to.start, share), Color.Lerp(from.end, to.end, share));
    }

    private IEnumerator<Wait> TierChangeDirectionEx(GameDefine.Tier before, GameDefine.Tier tier)
    {
        blocking.IsOn = true;
        yield return Wait.Seconds(TierChangeDelay);
        MainManager.AssetBundle.ResourcesLoad<Layout>("Effect", nameof(PortraitEffect))?.Create<PortraitEffect>(portraitObject)
            ?.Show(tier, Ui_SurvivalObject.GetFontColor(tier).color);
        for (var time = 0f; time < Duration; time += Clock.Step)
        {
            // ShowTier also resets the colours to those of a single tier, so the blend has to come
            // after it. Name and frame switch at ChangeTime, while the colours glide over the
            // whole Duration.
            ShowTier(time > ChangeTime ? tier : before);
            BlendTierColor(before, tier, colorCurve.At(time / Duration));
            // The curve adds to the normal size: a value of 0.2 draws the portrait at 1.2.
            portraitObject.LocalScale = new Vector3(1 + flashAlpha.At(time / Duration));
            yield return Wait.Step;
        }

        EndTierChange();
    }

    private void EndTierChange()
    {
        blocking.IsOn = false;
        portraitObject.LocalScale = Vector3.One;
        portraitObject.FindAll<PortraitEffect>().ForEach(static effect => effect.Node.Destroy());
        ShowTier(comingTier);
        // The condition popup was put off because of the animation. Clearing the flag afterwards
        // keeps the next tier change from opening it again.
        if (tierChangeConditionPopup)
            CheckConditionPopup();
        tierChangeConditionPopup = false;
    }
}
