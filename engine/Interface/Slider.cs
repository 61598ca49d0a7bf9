namespace LateInnings.Engine;

/// <summary>A value between two ends, to be dragged where there is a knob, else only shown: progress, abilities.</summary>
public class Slider : Control
{
    private float _value;

    public float Min { get; set; }

    public float Max { get; set; } = 1;

    /// <summary>Kept between the ends.</summary>
    public float Value
    {
        get => _value;
        set => _value = value;
    }

    public bool WholeNumbers { get; set; }

    /// <summary>The filled part; its parent is what it can fill.</summary>
    public Node? Fill { get; set; }

    /// <summary>The filled part is never shorter than this unless it is gone.</summary>
    public float ShortestFill { get; set; }

    /// <summary>What the player drags; its parent is the way it can go.</summary>
    public Node? Knob { get; set; }

    /// <summary>Seconds that the picture takes to follow the value.</summary>
    public float FillTime { get; set; }

    public Signal<float> Changed { get; } = new();

    public void SetSilently(float value) => _value = value;
}
