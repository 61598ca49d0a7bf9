namespace LateInnings;

/// <summary>A picture of which only the part outside the mask is seen.</summary>
public class InvertMask : Image
{
    public InvertMask() => MaskRule = MaskRule.Outside;
}
