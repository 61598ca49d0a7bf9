namespace LateInnings;

/// <summary>Lets a canvas show more on tablets.</summary>
public class IPadUISetting : Component
{
    /// <summary>Nobody has looked at the screen's kind before this one.</summary>
    public bool bCheckInit;
    public float widthHeight = 0.7f;

    protected override void Created()
    {
        if (bCheckInit)
            Resolution.CheckPad();
        if (Resolution.iPad)
            Get<Canvas>()?.HeightWeight = widthHeight;
    }
}
