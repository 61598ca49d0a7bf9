using System.Numerics;

namespace LateInnings;

/// <summary>Sweeps a band of light, which is a texture, across its object from time to time.</summary>
public class ShineDirection : DriftingTexture
{
    private static readonly Vector2 rest = new(0.5f);

    /// <summary>Seconds between two sweeps.</summary>
    public float delay = 1;
    public float duration = 1;
    /// <summary>How bright it is on its way, from 0 to 1.</summary>
    public Curve alpha = Curve.Parse("0:0 0.2:1 0.8:1 1:0");
    public Curve curve = Curve.Linear;

    protected override void Created()
    {
        base.Created();
        rawImage?.Origin = rest;
    }

    protected override void Animate()
    {
        if (rawImage is null)
            return;
        var phase = (float)(Clock.Now % (duration + delay)) / duration;
        if (phase >= 1)
        {
            rawImage.Origin = rest;
            return;
        }
        rawImage.Color = Color.White.WithAlpha(alpha.At(phase));
        rawImage.Origin = OriginAfter(curve.At(phase) + 0.5f);
    }
}

/// <summary>The same on pictures of cards.</summary>
public class ShineImageDirection : ShineDirection;
