/*
 * Shows one league as a card in the pager: name, pictures, bonuses and, at times, the clan's
 * emblem. Initialize fills it from a table row and hides the emblem, which the league popup turns
 * on for a single card with ShowEmblem. ShowLeague is static so that the clan profile can use it
 * without a card.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>A league's card with what it adds to a win. It is largest where the pager rests.</summary>
public class Ui_ClanLeagueBox : Component
{
    private const float RestingHeight = 1;
    private const float Shrinking = 0.4f;

    public LeagueResultDirection direction = null!;
    public Node emblemPosition = null!;
    public Ui_ClanEmblemIcon clanEmblem = null!;
    public Image leagueBody = null!;
    public Image leagueDeco = null!;
    public Image leagueIcon = null!;
    public Label leagueName = null!;
    public Label BenefitGold = null!;
    public Label BenefitTrophy = null!;

    public ClanLeagueBaseData? Data { get; private set; }

    /// <summary>A league's name, emblem and picture, on any screen. Without a league they stay as they are.</summary>
    public static void ShowLeague(ClanLeagueBaseData? league, Label name, Image icon, Image? picture = null)
    {
        if (league == null)
            return;
        name.Text = MainManager.Localization.GetUILocalizedValue(league.NameId, name);
        icon.Sprite = MainManager.UI.GetAtlas("Clan", league.LeagueEmblemTag);
        picture?.Sprite = MainManager.AssetBundle.ResourcesLoad<Sprite>("Clan", league.PopupTag);
    }

    public void Initialize(ClanLeagueBaseData data)
    {
        Data = data;
        ShowLeague(data, leagueName, leagueIcon, leagueBody);
        leagueDeco.Sprite = MainManager.UI.GetAtlas("Clan", data.PopupLineTag);
        BenefitGold.Text = $"+ {data.CoinBonus}%";
        BenefitTrophy.Text = $"+ {data.TrophyBonus}";
        HideEmblem();
    }

    public void ShowEmblem(ClanEmblemBaseData? shape, ClanEmblemColorData? colour)
    {
        clanEmblem.Show(shape, colour);
        clanEmblem.Node.IsOn = true;
    }

    public void HideEmblem() => clanEmblem.Node.IsOn = false;

    /// <summary>
    /// Full size at height 1, shrinking with the distance from it to no less than 0.6. At Y 0.5 the
    /// scale is 1 - 0.4 * 0.5 = 0.8; at Y 3 the distance of 2 is capped at 1, which gives 0.6.
    /// </summary>
    protected override void Animate() =>
        Node.LocalScale = new Vector3(1 - (Shrinking * Math.Min(1, Math.Abs(Node.Position.Y - RestingHeight))));
}
