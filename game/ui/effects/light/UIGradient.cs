namespace LateInnings;

/// <summary>Tints a picture from one colour to another.</summary>
public class UIGradient : Gradient
{
    public Color m_color1
    {
        get => From;
        set => From = value;
    }

    public Color m_color2
    {
        get => To;
        set => To = value;
    }

    /// <summary>Direction in degrees: 0 from top to bottom, 90 from left to right.</summary>
    public float m_angle
    {
        get => Turn;
        set => Turn = value;
    }

    /// <summary>The direction stretches with the picture: 45 always runs from corner to corner.</summary>
    public bool m_ignoreRatio
    {
        get => Stretches;
        set => Stretches = value;
    }
}

/// <summary>Tints a text from one colour to another.</summary>
public class UITextGradient : UIGradient;
