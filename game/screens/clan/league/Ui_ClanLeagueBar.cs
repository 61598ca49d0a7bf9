/*
 * Shows one clan's row in a league ranking and requests its profile on a tap. Initialize stores
 * the entry first, because IsOwn, which decides the marking, reads Data. Score, rank and
 * visibility have setters of their own, so they can change later without filling the row again.
 */
namespace LateInnings;

/// <summary>A clan in a league's table. A tap shows its profile.</summary>
public class Ui_ClanLeagueBar : Ui_ClanObject
{
    public RankMedal rank = null!;
    public Label token = null!;
    public Label clanName = null!;
    public Image flagImage = null!;
    public Ui_ClanEmblemIcon clanEmblem = null!;
    public Image flashImage = null!;
    public Group canvasGroup = null!;

    public int Number { get; private set; }

    public ClanEntryDto? Data { get; private set; }

    /// <summary>
    /// For a player without a clan the right side is null, which equals no id, so no row counts as
    /// his.
    /// </summary>
    public bool IsOwn => Data != null && Data.ClanId == MainManager.MyInfo.ClanInfo?.ClanID;

    public void Initialize(int number, ClanEntryDto data)
    {
        Data = data;
        Ui_UserInformation.ShowName(clanName, data.ClanName);
        MainManager.UI.SetNationalFlagTexture(flagImage, MainManager.Database.LoadFlagBaseData(data.Location ?? "")?.Code2);
        clanEmblem.Show(data.EmblemIcon, data.EmblemColor);
        MarkOwn(IsOwn);
        SetToken(data.Score);
        SetRank(number);
    }

    public void SetToken(long score) => token.Text = GameConfig.ChangeNumbertoKNumber(score);

    public void SetRank(int number) => rank.Show(Number = number);

    /// <summary>
    /// Works through the alpha alone; the node stays on.
    /// </summary>
    public void SetVisible(bool visible) => canvasGroup.Alpha = visible ? 1 : 0;

    public void OnClickButton()
    {
        if (Data != null)
            MainManager.Network.REQ_ClanProfile(Data.ClanId);
    }
}
