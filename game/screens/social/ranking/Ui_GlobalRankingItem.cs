/*
 * Fills one row of the global ranking from an entry and keeps that entry for later. Initialize()
 * sets the whole row, while UpdateMyProfile() replaces just profile and clan badge in the kept
 * entry and draws the player again, leaving rank and points alone. A tap sends a request for the
 * profile of the player in the entry.
 */
namespace LateInnings;

/// <summary>A player in the global ranking. A tap shows his profile.</summary>
public class Ui_GlobalRankingItem : Ui_SurvivalObject, IRankedPlayer<GlobalRankingEntry>
{
    public RankMedal rank = null!;
    public Label point = null!;
    /// <summary>The word behind the number.</summary>
    public Label wins = null!;
    public UIGradient background = null!;
    public Ui_UserInformation userInformation = null!;
    public Node outline = null!;
    public Node shine = null!;
    /// <summary>The colours of the background, from left to right: of the first, of the player, of all others.</summary>
    public Color[] topBackground = [];
    public Color[] userBackground = [];
    public Color[] otherBackground = [];

    /// <summary>
    /// 0 until the row has got an entry.
    /// </summary>
    public int Number => Data?.rank ?? 0;

    public GlobalRankingEntry? Data { get; private set; }

    public bool IsOwn => Data?.userProfileBaseDto is { } profile && MainManager.MyInfo.IsUserID(profile.UserId);

    public void Initialize(GlobalRankingEntry data)
    {
        Data = data;
        ShowPlayer(data);
        rank.Show(Number);
        point.Text = GameConfig.ChangeNumbertoKNumber(data.totalWinCount);
        // Just a count of exactly 1 takes the singular, so 0 wins reads as a plural.
        wins.Text = MainManager.Localization.GetUILocalizedValue(data.totalWinCount == 1 ? "Ranking.Win" : "Ranking.Wins", wins);
        (outline.IsOn, shine.IsOn) = (IsOwn, Number == 1);
        // First place goes before being oneself: the player at rank 1 gets the top colours, but
        // keeps his outline. Whichever array is chosen needs at least two colours.
        var colors = Number == 1 ? topBackground : IsOwn ? userBackground : otherBackground;
        (background.m_color1, background.m_color2) = (colors[0], colors[1]);
    }

    public void UpdateMyProfile()
    {
        // There is no test for IsOwn here, so the caller has to pick the player's own row. The
        // entry itself is changed.
        if (Data == null)
            return;
        (Data.userProfileBaseDto, Data.clanBadge) = (OwnProfile.Describe(), OwnProfile.DescribeClan());
        ShowPlayer(Data);
    }

    public void OnClickButton()
    {
        if (Data?.userProfileBaseDto is { } profile)
            MainManager.Network.REQ_GetUserProfile(profile.UserId);
    }

    private void ShowPlayer(GlobalRankingEntry data)
    {
        userInformation.Initialize(data.userProfileBaseDto, data.clanBadge);
        userInformation.SetNoFlag();
    }
}
