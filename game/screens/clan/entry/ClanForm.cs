namespace LateInnings;

/// <summary>What a clan says of itself, as its founder and later its president fill it in.</summary>
public class ClanForm : Component
{
    public const int MaxDescription = 30;

    /// <summary>Players of every weekly league may join.</summary>
    private const int LowestLeague = 1;

    public InputField clanName = null!;
    public ClanBanner banner = null!;
    public Image locationIcon = null!;
    public InputField description = null!;
    public Label descriptionLength = null!;
    public Stepper state = null!;

    private FlagBaseData? locationData;

    /// <summary>Hands a filled form to the server.</summary>
    public delegate void Request(int icon, int color, string location, string description, int openType, int league);

    public static void StripBlanks(InputField name)
    {
        if (name.Text.Contains(' '))
            name.Text = name.Text.Replace(" ", "");
    }

    public void Show(ClanEmblemBaseData? icon, ClanEmblemColorData? color, FlagBaseData? location, ClanInfo.States joining)
    {
        banner.Show(icon, color);
        UpdateLocation(location);
        UpdateDescription();
        state.SetRange(
            (int)ClanInfo.States.Open, (int)ClanInfo.States.Close, static value =>
                ClanInfo.GetStateText(ClanInfo.GetState(value)));
        state.Show((int)joining);
    }

    /// <summary>Sends the form, unless its description holds a banned word.</summary>
    public void Send(Request request)
    {
        if (banner.emblem is { IconData: { } icon, ColorData: { } color } && locationData != null
            && Ui_Clan.CheckDescText(description.Text))
            request(icon.Idx, color.Idx, locationData.Code2, description.Text, state.Value, LowestLeague);
    }

    public void UpdateDescription()
    {
        descriptionLength.Text = ClanInfo.GetMemberText(description.Text.Length, MaxDescription);
        Util.SetLoadFont_Ingame2(description.Label!, description.Text);
    }

    public void OnClickEmblemButton()
    {
        var picker = MainManager.Popup.OpenPopup<Ui_ClanEmblemPopup>();
        picker?.Setting(banner.emblem.IconData, banner.emblem.ColorData);
        picker?.Show(banner.Show);
    }

    public void OnClickLocationButton()
    {
        var picker = MainManager.Popup.OpenPopup<Ui_ClanLocationPopup>();
        picker?.Setting(locationData);
        picker?.Show(UpdateLocation);
    }

    /// <summary>A picker that was confirmed without a choice leaves the place as it is.</summary>
    private void UpdateLocation(FlagBaseData? flagData)
    {
        locationData = flagData ?? locationData;
        MainManager.UI.SetNationalFlagTexture(locationIcon, locationData?.Code2);
    }
}
