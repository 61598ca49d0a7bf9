namespace LateInnings;

/// <summary>
/// A player's badge: name, portrait, flag and clan. A screen leaves out what it doesn't show, but for the emblem.
/// </summary>
public class Ui_UserInformation : Component
{
    public Ui_ProfilePortrait? portrait;
    /// <summary>Its parent's picture is the emblem's background, as in the template ClanMark.</summary>
    public Ui_ClanEmblemIcon clanMark = null!;
    public Image? flagImage;
    public Label? userName;
    public Label? clanName;

    /// <summary>Gives a portrait the picture, the tier's frame and the flag of a profile.</summary>
    public static void ShowPortrait(Ui_ProfilePortrait portrait, UserProfileBaseDto profile)
    {
        if (profile.PortraitType != 0 || string.IsNullOrEmpty(profile.PhotoUrl))
            portrait.SetPortraitTexture(profile.PortraitType);
        else
            portrait.SetPortraitTexture(profile.PhotoUrl);
        portrait.SetProfileTier(GameConfig.GetTier(profile.Tier));
        if (FlagOf(profile) is { } flag)
            portrait.SetNationalFlag(flag.Code2);
        else
            portrait.SetNoFlag();
    }

    /// <summary>Writes a name that a player chose: in capitals, in a face for its script, and as nothing but text.</summary>
    public static void ShowName(Label? label, string? name)
    {
        if (label == null)
            return;
        label.ReadsTags = false;
        ClanInfo.SetClanName(label, (name ?? "").ToUpperInvariant());
    }

    public void Initialize(UserProfileBaseDto? profile, ClanBadgeDto? clanBadge)
    {
        if (profile != null)
        {
            ShowName(userName, profile.Nickname);
            SetPortrait(profile);
            if (FlagOf(profile) is { } flag)
                MainManager.UI.SetNationalFlagTexture(flagImage, flag.Code2);
        }
        ShowClan(clanBadge);
    }

    public void SetPortrait(UserProfileBaseDto profile)
    {
        if (portrait != null)
            ShowPortrait(portrait, profile);
    }

    public void SetTextColor(Color color)
    {
        clanName?.Color = color;
        userName?.Color = color;
    }

    public void SetNoFlag() => portrait?.SetNoFlag();

    private static FlagBaseData? FlagOf(UserProfileBaseDto profile) =>
        MainManager.Database.LoadFlagBaseData(profile.NationalFlag ?? "");

    private void ShowClan(ClanBadgeDto? clan)
    {
        clanMark.Node.IsOn = clan != null;
        clanMark.Node.Parent!.Get<Image>()?.Sprite =
            MainManager.UI.GetAtlas("Clan", clan != null ? "ui_clan_emblem" : "ui_clan_emblem3");
        if (clan != null)
        {
            ShowName(clanName, clan.clanName);
            clanName?.Node.IsOn = true;
            clanMark.Show(clan.emblemIconType, clan.emblemColorType);
        }
        else if (clanName != null)
        {
            ClanInfo.SetClanName(clanName, MainManager.Localization.GetUILocalizedValue("Club.Info.NoClub"));
        }
    }
}
