namespace LateInnings;

/// <summary>One of the things to choose in the profile's editor: a colour or a logo.</summary>
public class ChoiceCell : Component
{
    public Image picture = null!;
    public Node focus = null!;
}
