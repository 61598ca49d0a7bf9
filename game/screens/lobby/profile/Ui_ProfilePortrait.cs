/*
 * Draws a portrait as either a sprite or a photo, with a frame, background and flag around it. The
 * SetPortraitTexture overloads share two nodes and switch one on and the other off, so the last
 * call decides which is seen. Tier and flag are set by separate calls and don't touch the
 * portrait.
 */
namespace LateInnings;

/// <summary>A portrait in the frame of its owner's tier, with his flag.</summary>
public class Ui_ProfilePortrait : Ui_SurvivalObject
{
    public Image portrait = null!;
    /// <summary>Shows a photo in the portrait's place.</summary>
    public TexturePicture facebook = null!;
    public Image frame = null!;
    public Image profileBG = null!;
    public Node flagObject = null!;
    public Image flagBG = null!;
    public Image flag = null!;
    public Image flagFrame = null!;

    /// <summary>The player's own.</summary>
    public void SetPortraitTexture()
    {
        var player = MainManager.MyInfo;
        // Type 0 with an address shows the photo. Type 0 with an empty address falls through to
        // sprite 0, as any other type does to its own index.
        if (player.GetUserPortraitType() == 0 && player.GetUserPortraitURL() is not "" and var address)
            SetPortraitTexture(address);
        else
            SetPortraitTexture(player.GetUserPortraitType());
    }

    public void SetPortraitTexture(int index)
    {
        portrait.Sprite = MainManager.AssetBundle.LoadBotProfileSprite(index);
        (portrait.Node.IsOn, facebook.Node.IsOn) = (true, false);
    }

    public void SetPortraitTexture(string url)
    {
        (portrait.Node.IsOn, facebook.Node.IsOn) = (false, true);
        MainManager.UI.Run(GameConfig.LoadPortraitNormalSize(url, facebook));
    }

    /// <summary>Without a tier the frame is the plain one, whoever was shown here before.</summary>
    public void SetProfileTier(GameDefine.Tier tier)
    {
        var (ui, band) = (MainManager.UI, PortraitEffect.BandOf(tier));
        frame.Sprite = MainManager.Database.LoadUltimateArenaTierDataByIdx((int)tier) is { } row
            ? ui.GetAtlas("Tier", row.ProfileName)
            : ui.GetAtlas("Lobby", "badge_frame_1");
        // The band is padded to two digits, so band 3 asks the atlas for TierProfileBG_03.
        profileBG.Sprite = ui.GetAtlas("Tier", $"TierProfileBG_{band:D2}");
        flagBG.Sprite = ui.GetAtlas("Tier", $"TierFLAG_{band:D2}");
    }

    public void SetNationalFlag(string? countryCode)
    {
        flagObject.IsOn = true;
        // A null code keeps the flag object on but without its frame, and leaves the flag image as
        // it was. SetNoFlag turns off the object itself.
        flagFrame.Node.IsOn = countryCode != null;
        if (countryCode != null)
            MainManager.UI.SetNationalFlagTexture(flag, countryCode);
    }

    public void SetNoFlag() => flagObject.IsOn = false;
}
