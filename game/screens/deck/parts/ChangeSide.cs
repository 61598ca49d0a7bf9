/*
 * Shows one card of a comparison, or a vacant place when there is none. SetChangeCardInfo has to
 * run first, since it stores the card that SetChangeUpDownArrow later measures against the other
 * side's.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>One of two cards that are compared: its abilities, or at a tap its skill.</summary>
public class ChangeSide : Component
{
    public UI_DeckItem DeckItem = null!;
    public Node Filled = null!;
    public Node Vacant = null!;
    public Label CardName = null!;
    public SkillView Skill = null!;
    public Node BasicInfoObject = null!;
    public Node SkillInfoObject = null!;
    public AbilityRow[] Abilities = [];

    private CardInfo? card;

    public void SetChangeCardInfo(CardInfo? shown)
    {
        card = shown;
        (Filled.IsOn, Vacant.IsOn) = (shown != null, shown == null);
        // A vacant side keeps its old rows and texts, which Filled hides.
        if (shown is null)
            return;
        (DeckItem.Node.IsOn, DeckItem.Node.LocalPosition) = (true, Vector3.Zero);
        DeckItem.SetPlayerCard(shown);
        DeckItem.DisableCardButton();
        DeckTexts.Show(CardName, shown.playerData!.NameId);
        var level = CardAbility.RowOf(shown);
        Skill.Show(level?.Skill1Id ?? 0, level?.Skill1Lv ?? 1);
        ShowSkill(false);
        // Rows and abilities are paired by place, and rows beyond the last ability stay untouched.
        foreach (var (row, ability) in Abilities.Zip(CardAbility.Of(shown)))
        {
            row.Show(ability, ability.In(level));
            // A pitcher's row is hidden when its value is below 1, a hitter's stays even then;
            // without a level row none is shown.
            row.Node.IsOn = level != null && (ability.In(level) >= 1 || !CardAbility.IsPitcher(shown));
        }
    }

    /// <summary>Nothing is compared with a pitch that the other hasn't, or with a card that has no values.</summary>
    public void SetChangeUpDownArrow(CardInfo? other)
    {
        if (card is null)
            return;
        var (own, others) = (CardAbility.RowOf(card), other is null ? null : CardAbility.RowOf(other));
        // The sign sets the arrow: 70 against 65 gives a positive number, 65 against 70 a negative
        // one, equal values 0.
        foreach (var (row, ability) in Abilities.Zip(CardAbility.Of(card)))
            row.ShowArrow(own is null || ability.In(others) < 1 ? 0 : ability.In(own).CompareTo(ability.In(others)));
    }

    public void ShowSkill(bool view) => (SkillInfoObject.IsOn, BasicInfoObject.IsOn) = (view, !view);

    private void OnClickSkill() => ShowSkill(!SkillInfoObject.IsOn);
}
