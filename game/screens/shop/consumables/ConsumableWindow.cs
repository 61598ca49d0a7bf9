/*
 * Draws an item's picture, count and abilities, and keeps the item in shown so that a tap can find
 * the text of an ability. An ability's place in Consumable.Abilities is also its index in
 * SkillObject, SkillIcons and SkillTexts, so these need three entries in the same order.
 */
namespace LateInnings;

/// <summary>A bat or ball in a lit window, beside its three abilities. A tap on one of them explains it.</summary>
public class ConsumableWindow : Component
{
    public Image ItemImage = null!;
    public Label CountText = null!;
    public AnimationPlayer CountTag = null!;
    public Node[] SkillObject = [];
    public Image[] SkillIcons = [];
    public Label[] SkillTexts = [];
    public Ui_TalkBox Talkbox = null!;

    private Consumable? shown;

    public void Show(Consumable item, int count)
    {
        shown = item;
        // A box left open would go on explaining an ability of the item shown before.
        Talkbox.Node.IsOn = false;
        ItemImage.Sprite = item.Picture;
        SetCount(count);
        foreach (var (i, (ability, level)) in item.Abilities.Index())
        {
            SkillObject[i].IsOn = ability != null;
            if (ability == null)
                continue;
            SkillIcons[i].Sprite = MainManager.UI.GetAtlas("Skill", ability.IconTag);
            MainManager.Localization.SetFont(SkillTexts[i]);
            SkillTexts[i].Text = $"{DeckTexts.Of(ability.NameId)} LV.{level}";
        }
    }

    public void SetCount(int count) => CountText.Text = Consumable.WriteCount(count);

    /// <param name="number">From 1.</param>
    public void OnPressSkill(int number)
    {
        // Number 1 reads Abilities[0]. Before the first Show, or for an ability the item lacks,
        // nothing opens.
        if (shown?.Abilities[number - 1].Row is { } ability)
            Talkbox.OpenTalkbox(SkillIcons[number - 1].Node, ability.DescId, Ui_TalkBox.TalkBoxPivot.Center);
    }
}
