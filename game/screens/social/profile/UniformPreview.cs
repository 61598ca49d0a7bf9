namespace LateInnings;

/// <summary>A uniform in its locker, which is lit while it is chosen.</summary>
public class UniformPreview : Component
{
    public Image firstPart = null!;
    public Image secondPart = null!;
    public List<Image> logo = [];
    public List<Node> chosen = [];

    public void Paint(Color first, Color second) => (firstPart.Color, secondPart.Color) = (first, second);

    public void Show(Sprite? teamLogo, bool isChosen)
    {
        logo.ForEach(picture => picture.Sprite = teamLogo);
        chosen.ForEach(mark => mark.IsOn = isChosen);
    }
}
