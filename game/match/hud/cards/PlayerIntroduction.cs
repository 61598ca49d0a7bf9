namespace LateInnings;

/// <summary>One player alone: his card, his name and his first skill, on a plate in his side's colour.</summary>
public class PlayerIntroduction : Component
{
    public Ui_IngamePlayerCard card = null!;
    public Node myPlate = null!, rivalPlate = null!, skill = null!;
    public Label playerName = null!, order = null!, skillName = null!, skillDesc = null!;
    /// <summary>In the card's foot: the place in the batting order, or the name while the controls are taught.</summary>
    public Label LineupCount = null!, tuto_name = null!;
    public UI_IngameSkillIconItem skillIcon = null!;
    public Color normalColor = Color.White, legendColor = Color.White;

    public static string Numbered(int placeInOrder, Label label) =>
        Util.GetStringKey_Ingame("Ingame.OrderNumber", label, false).Filled(placeInOrder);

    /// <param name="item">Without a card only the plate changes.</param>
    /// <param name="isMine">He plays for the player.</param>
    /// <param name="placeInOrder">None for a pitcher.</param>
    public void Show(BattleCardItemDto? item, bool isMine, int? placeInOrder)
    {
        (myPlate.IsOn, rivalPlate.IsOn) = (isMine, !isMine);
        if (Ui_IngamePlayerCard.InfoOf(item) is not { playerData: { } player } info)
            return;
        card.SetIngamePlayerCardAndSkill(info);
        playerName.ShowText(player.NameId);
        ShowOrder(placeInOrder);
        var level = MainManager.Database.LoadCardLevelBalance(player.Idx, info.Level);
        ShowSkill(level is null ? null : MainManager.Database.LoadSkillBaseData(level.Skill1Id), level?.Skill1Lv ?? 1);
    }

    private void ShowOrder(int? placeInOrder)
    {
        var isLesson = Mode.tutoMode == Mode.Tutorial.ControlGuide;
        order.Node.IsOn = placeInOrder.HasValue;
        LineupCount.Node.IsOn = placeInOrder.HasValue && !isLesson;
        tuto_name.Node.IsOn = placeInOrder.HasValue && isLesson;
        tuto_name.Text = playerName.Text;
        if (placeInOrder is not { } place)
            return;
        order.Text = Numbered(place, order);
        LineupCount.ShowNumber(place);
    }

    private void ShowSkill(SkillBaseData? row, int level)
    {
        skill.IsOn = row is not null;
        if (row is null)
            return;
        skillName.ShowText(row.NameId);
        skillName.Color = row.IsLegendSkill ? legendColor : normalColor;
        skillDesc.Text = SkillText.Describe(row, level);
        skillIcon.SetSkillIcon(row, bPassive: false);
    }
}
