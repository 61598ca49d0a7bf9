using System.Numerics;

namespace LateInnings;

/// <summary>Hangs below a skill's icon and tells what the skill does. Any touch closes it.</summary>
public class Ui_InGameSkillTooltip : Component
{
    /// <summary>How far the pointer reaches into the box.</summary>
    private const float Overlap = 5;

    public Node boxRect = null!;
    public Label title = null!, desc = null!;
    /// <summary>Points at the icon.</summary>
    public Image image = null!;

    private Node? anchor;
    private bool left;
    /// <summary>Its own icon, when the press that closed it lies there: the click that follows must not open it again.</summary>
    private Node? touched;

    public void Show(Node rectTransform, bool left, SkillBaseData skill_data, int level = 1)
    {
        var isClosing = touched == rectTransform;
        touched = null;
        if (isClosing)
            return;

        (anchor, this.left) = (rectTransform, left);
        title.ShowText(skill_data.NameId);
        desc.Text = SkillText.Describe(skill_data, level);
        Node.ShowAnew();
        UpdateRect();
    }

    public void Hide()
    {
        anchor = touched = null;
        Node.IsOn = false;
    }

    public void TurnOff()
    {
        var icon = anchor;
        Hide();
        if (icon != null && icon.Box.Contains(icon.PixelToLocal(TouchInput.Current.MousePosition)))
            touched = icon;
    }

    /// <summary>Lines the box's outer edge up with the icon's.</summary>
    public void UpdateRect()
    {
        if (anchor == null)
            return;
        boxRect.ArrangeNow();
        var (icon, box) = (anchor.Box.Size, boxRect.Box.Size);
        var below = Node.ToLocal(anchor.Position) - new Vector3(0, icon.Y / 2, 0);
        var pointer = image.Node.Box.Height;
        image.Node.LocalPosition = below - new Vector3(0, pointer / 2, 0);
        boxRect.LocalPosition = below + new Vector3((left ? 1 : -1) * (box.X - icon.X) / 2, Overlap - pointer - (box.Y / 2), 0);
    }

    protected override void Step()
    {
        if (TouchInput.Current.Touches.Count > 0)
            TurnOff();
    }
}
