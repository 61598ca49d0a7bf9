/*
 * Shows one ranking entry, both as a row of a list and as the copy that travels in the ranking
 * popup. Initialize keeps the entry and derives the tier from its rank, which colours the texts,
 * background and badge. SetRank changes the number alone, so the tier's colours stay while the
 * popup counts.
 */
namespace LateInnings;

/// <summary>A player in the arena's ranking, in the colours of his rank's tier. A tap shows his profile.</summary>
public class Ui_SurvivalUserItem : Ui_SurvivalObject, IRankedPlayer<UltimateArenaRankingEntry>
{
    public Label rank = null!, point = null!;
    public UIGradient background = null!;
    public Ui_UserInformation userInformation = null!;
    public Ui_SurvivalTierMark tierMark = null!;
    public Node outline = null!;

    public UltimateArenaRankingEntry? Data { get; private set; }

    public int Number => Data?.rank ?? 0;

    public bool IsOwn => Data != null && MainManager.MyInfo.IsUserID(Data.userId);

    public void Initialize(UltimateArenaRankingEntry data)
    {
        var tier = GameConfig.GetRealTimeTier(data.rank, none: false);
        Data = data;
        userInformation.Initialize(data.userProfileBaseDto, data.ClanBadge);
        userInformation.SetNoFlag();
        userInformation.SetTextColor(rank.Color = point.Color = GetFontColor(tier).color);
        point.Text = GameConfig.ChangeNumbertoKNumber(data.score);
        outline.IsOn = IsOwn;
        SetRank(data.rank);
        Paint(background, tier);
        tierMark.Initialize(tier, glow: false);
    }

    public void SetRank(int number) => rank.Text = $"{number}";

    /// <summary>
    /// Writes the player's present profile and clan into the entry itself, so other holders of that
    /// object see them too. It doesn't check whose row this is: call it for his own only.
    /// </summary>
    public void UpdateMyProfile()
    {
        if (Data == null)
            return;
        (Data.userProfileBaseDto, Data.ClanBadge) = (OwnProfile.Describe(), OwnProfile.DescribeClan());
        Initialize(Data);
    }

    public void OnClickButton()
    {
        if (Data != null)
            MainManager.Network.REQ_GetUserProfile(Data.userId);
    }
}
