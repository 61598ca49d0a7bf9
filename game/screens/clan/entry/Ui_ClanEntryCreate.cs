/*
 * Runs the form for founding a clan. Show fills it from the emblem and place pickers and then runs
 * the name check, which sets the button and its hint. A tap on the button checks coins and name
 * once more before ClanForm.Send applies its own conditions and calls back with the values for the
 * request.
 */
namespace LateInnings;

/// <summary>Founds a clan. What was typed stays while the player looks at the other tab.</summary>
public class Ui_ClanEntryCreate : Component
{
    public const int MinClanNameLength = 3;

    public ClanForm form = null!;
    public Label costText = null!;
    public Button createButton = null!;
    /// <summary>Says why the button can't be used.</summary>
    public Label hint = null!;

    /// <summary>
    /// Null when there is no config data. Comparing with null gives false, so canPay is then false
    /// and the button stays locked.
    /// </summary>
    private static int? Cost => MainManager.Database.LoadClanConfigData()?.CreateCostAmount;

    /// <summary>Emblem and place are those that the pickers were left at.</summary>
    public void Show()
    {
        Node.IsOn = true;
        if (Cost is { } cost)
            costText.Text = GameConfig.ChangeNumbertoKNumber(cost);
        Fill(MainManager.Popup.GetPopup<Ui_ClanEmblemPopup>(), MainManager.Popup.GetPopup<Ui_ClanLocationPopup>());
        OnValueChangedClanName();
    }

    public void Close() => Node.IsOn = false;

    public void Clear()
    {
        form.clanName.Text = form.description.Text = "";
        Fill(null, null);
    }

    public void OnValueChangedClanName()
    {
        // Blanks go before the length is measured, so they don't count: "a b" leaves 2 characters
        // and is too short.
        ClanForm.StripBlanks(form.clanName);
        Util.SetLoadFont_Ingame2(form.clanName.Label!, form.clanName.Text);
        var (isNamed, canPay) = (form.clanName.Text.Length >= MinClanNameLength, MainManager.MyInfo.GetUserGameMoney() >= Cost);
        createButton.Interactable = isNamed && canPay;
        hint.Node.IsOn = !createButton.Interactable;
        // Missing coins come before a short name: if both apply, the hint speaks of the coins.
        hint.Text = MainManager.Localization.GetUILocalizedValue(canPay ? "Clan.NameRule" : "PopupBody.NotEnoughCoins", hint);
    }

    public void OnClickCreateButton()
    {
        var name = form.clanName.Text;
        if (Cost is { } cost && Shortage.CanPayCoins(cost) && Ui_Clan.CheckNameText(name))
        {
            form.Send((icon, color, location, description, openType, league) =>
                MainManager.Network.REQ_ClanCreate(name, icon, color, location, description, openType, league));
        }
    }

    /// <summary>
    /// Shape, colour and place each fall back to the database's default on their own, as when Clear
    /// passes null for both pickers.
    /// </summary>
    private void Fill(Ui_ClanEmblemPopup? emblems, Ui_ClanLocationPopup? places) => form.Show(
        emblems?.EmblemIcon ?? MainManager.Database.LoadClanEmblemBaseData(),
        emblems?.EmblemColor ?? MainManager.Database.LoadClanEmblemColorData(),
        places?.Data ?? MainManager.Database.LoadFlagBaseData(),
        ClanInfo.States.Open);
}
