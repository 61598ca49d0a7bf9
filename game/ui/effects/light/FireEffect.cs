using System.Numerics;

namespace LateInnings;

/// <summary>Lets flames rise: each picture draws its own part of the noise, at its own speed.</summary>
public class FireEffect : Component
{
    public float TilingX = 0.5f;
    public float TilingY = 0.5f;
    public float ScrollSpeedMin = -1;
    public float ScrollSpeedMax = -0.5f;
    public Axis ScrollAxis = Axis.Y;
    public float TemperatureCoarse = 1;
    public float TemperatureDetail = 1;
    public float Opacity = 1;
    /// <summary>All pictures on the object and below it, unless the layout names some.</summary>
    public List<Visual> Renderers = [];

    private FireRendererData[] _RendererData = [];

    public enum Axis { X, Y }

    protected override void FirstStep()
    {
        if (Renderers.Count == 0)
            Renderers = Node.FindAll<Visual>();
        _RendererData = [.. Renderers.Select(Prepare).OfType<FireRendererData>()];
    }

    protected override void Animate()
    {
        foreach (var flame in _RendererData)
        {
            var way = flame.ScrollSpeed * Clock.Step;
            flame.ScrollTex_ST += ScrollAxis == Axis.X ? new Vector4(0, 0, way, 0) : new Vector4(0, 0, 0, way);
            flame.Material.SetVector("_ScrollTex_ST", flame.ScrollTex_ST);
        }
    }

    private FireRendererData? Prepare(Visual visual)
    {
        if (visual.GetOwnMaterial() is not { } material)
            return null;
        material.SetNumber("_OpacityCoarse", Opacity);
        material.SetNumber("_OpacityDetail", 1);
        material.SetNumber("_TemperatureCoarse", TemperatureCoarse);
        material.SetNumber("_TemperatureDetail", TemperatureDetail);
        var start = RandomSource.Looks.Value();
        return new FireRendererData
        {
            Material = material,
            ScrollSpeed = RandomSource.Looks.Range(ScrollSpeedMin, ScrollSpeedMax),
            ScrollTex_ST = ScrollAxis == Axis.X
                ? new Vector4(TilingX, TilingY, start, 0.5f - (TilingY / 2))
                : new Vector4(TilingX, TilingY, 0.5f - (TilingX / 2), start),
        };
    }

    /// <summary>One flame: how often its noise fits, where it stands and how fast it goes.</summary>
    private sealed class FireRendererData
    {
        public required Material Material { get; init; }

        public required float ScrollSpeed { get; init; }

        public Vector4 ScrollTex_ST { get; set; }
    }
}
