/*
 * Fills one row of the clan list from a ClanDto and, on a tap, asks the server for that clan's
 * profile. Null data only empties Data, which makes the tap do nothing.
 */
using System.Globalization;

namespace LateInnings;

/// <summary>A clan to look at. The list doesn't tell its emblem, so it gets a pennant with its first letter.</summary>
public class Ui_ClanButton : UIItem
{
    public Label clanName = null!;
    public Label member = null!;
    public Image pennant = null!;
    public Label letter = null!;
    public Image seats = null!;
    public Color roomyColor;
    public Color fullColor;

    public ClanDto? Data { get; set; }

    public void Initialize(ClanDto? data)
    {
        Data = data;
        if (data == null)
            return;
        ClanInfo.SetClanName(clanName, data.ClanName);
        member.Text = ClanInfo.GetMemberText(data.MemberCount, data.MemberMaxCount);
        Ui_UserInformation.ShowName(letter, StringInfo.GetNextTextElement(data.ClanName));
        // The id picks the colour, so a clan keeps it from list to list: id 17 with 5 colours
        // takes index 2.
        if (MainManager.Database.LoadClanEmblemColorDatas() is { Length: > 0 } colors)
            pennant.Color = Ui_ClanEmblemColor.GetColor(colors.ElementAtOrDefault(data.ClanId % colors.Length));
        // Math.Max avoids a division by zero. With 30 of 40 members the share is 0.75 and the
        // colour roomy; 40 of 40 gives 1 and the full colour.
        seats.Fill = (float)data.MemberCount / Math.Max(1, data.MemberMaxCount);
        seats.Color = seats.Fill < 1 ? roomyColor : fullColor;
    }

    public void OnClickButton()
    {
        if (Data != null)
            MainManager.Network.REQ_ClanProfile(Data.ClanId);
    }
}
