namespace mainui;

/// <summary>A light for each field bonus, and the name of the last.</summary>
public class fieldbonus_ui : ingame_ui
{
    public Image[] spr = [];
    public Label label = null!;

    /// <summary>The light that comes next.</summary>
    public int curNum;

    public void SetFieldBonus(int num, FieldBonus type)
    {
        spr.ElementAtOrDefault(curNum)?.ColorTo(Color.White, 0.2f);
        (label.Text, curNum) = (type.ToString(), num);
        SetAlpha(label.Node, 1);
        Fade(label.Node, 0, 0.4f).Delay(2);
    }

    protected override void Created()
    {
        Array.ForEach(spr, static light => light.Color = Color.Black);
        Place(Node, -batting_ui_manager.sWidth / 2, batting_ui_manager.Top - 154);
        SetAlpha(label.Node, 0);
        bCurActive = true;
        Active(false);
    }
}
