namespace LateInnings;

/// <summary>A player's card in a match, with one ability or his level in its foot.</summary>
public class Ui_IngamePlayerCard : UIItem
{
    public Ui_PlayerCard playerCard = null!;
    public Node AbilityObject = null!;
    public Label AbilityName = null!, AbilityValue = null!;
    public ProgressBar AbilitySlider = null!;
    public Label? LevelText, PlayerName;
    /// <summary>Gleams on a legend.</summary>
    public Node? ShineDirection;

    public static CardInfo? InfoOf(BattleCardItemDto? card) => card is null ? null : new(0, card.cardDataIndex, card.level, 0);

    /// <param name="card_info">Without a card nothing changes.</param>
    /// <param name="ability_name">The key of its name.</param>
    /// <param name="ability_value">150 fills the bar.</param>
    /// <param name="color">Of name and bar.</param>
    public void SetIngamePlayerCard(CardInfo? card_info, string ability_name, int ability_value, Color color)
    {
        if (card_info?.playerData is not { } player)
            return;
        playerCard.SetPlayerCard_Ingame(card_info);
        AbilityName.ShowText(ability_name);
        AbilityName.Color = AbilitySlider.Fill!.Get<Image>()!.Color = color;
        AbilityValue.ShowNumber(ability_value);
        AbilitySlider.Value = ability_value;
        PlayerName?.ShowText(player.NameId);
        ShowShine(player);
    }

    public void SetIngamePlayerCardAndSkill(CardInfo? card_info)
    {
        if (card_info?.playerData is not { } player)
            return;
        playerCard.SetPlayerCard_Ingame(card_info);
        AbilityObject.IsOn = false;
        ShowShine(player);
        if (LevelText == null)
            return;
        // It lies on a shield that would stay empty.
        LevelText.Node.Parent!.IsOn = Mode.tutoMode != Mode.Tutorial.ControlGuide && Mode.gameMode == Mode.GameMode.NormalGame;
        LevelText.ShowNumber(card_info.Level);
        Util.SetGradColor(LevelText, Rarity.Common + (int)player.GetPlayerRarity());
    }

    private void ShowShine(CardBaseData player) =>
        ShineDirection?.IsOn = player.GetPlayerRarity() == GameDefine.eCardRarity.Legendary;
}
