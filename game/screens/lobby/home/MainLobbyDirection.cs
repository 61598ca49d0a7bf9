/*
 * Created copies the template image into a fixed pool of lights and hides the template. Animate
 * then starts at most one light a frame, when nextTime has passed, and redraws the pool from each
 * light's age. A light whose age reaches 1 is hidden, and being hidden is what marks it as free
 * for Emit to take again.
 */
namespace LateInnings;

/// <summary>Lights that swell and fade at random places across an area.</summary>
public class MainLobbyDirection : Component
{
    /// <summary>What each light is a copy of.</summary>
    public Image image = null!;
    public Color startColor = Color.White, endColor = Color.White;
    /// <summary>How well a light is seen, over its life.</summary>
    public Curve curve = Curve.Linear;
    public float widthRangeRatio = 1, emissionMin = 0.5f, emissionMax = 1, durationMin = 2, durationMax = 4;
    public float scaleMin = 0.8f, scaleMax = 1.2f;
    public int maxParticles = 10;

    private Unit[] units = [];
    private double nextTime;

    protected override void Created()
    {
        image.IsVisible = false;
        units = [.. Enumerable.Range(0, maxParticles).Select(_ => new Unit(image.Node.Copy().Get<Image>()!))];
    }

    protected override void Animate()
    {
        if (Clock.Now > nextTime)
            Emit();
        foreach (var unit in units)
        {
            // Age runs from 0 to 1 over the light's life. A unit that was never lit starts at
            // negative infinity, so its age is infinite and it stays hidden.
            var age = (float)(Clock.Now - unit.start) / unit.duration;
            unit.image.IsVisible = age < 1;
            if (age < 1)
                unit.image.Color = Color.Lerp(startColor, endColor, age) * Color.White.WithAlpha(curve.At(age));
        }
    }

    private void Emit()
    {
        var random = RandomSource.Looks;
        // Set before the search for a free light: when all are lit, this turn is skipped rather
        // than tried again on every frame.
        nextTime = Clock.Now + random.Range(emissionMin, emissionMax);
        if (Array.Find(units, static unit => !unit.image.IsVisible) is not { } free)
            return;
        var (light, reach) = (free.image.Node, Node.Box.Width * widthRangeRatio);
        (free.start, free.duration) = (Clock.Now, random.Range(durationMin, durationMax));
        light.LocalScale = light.LocalScale with { X = random.Range(scaleMin, scaleMax) };
        // Reach counts to either side, so a width of 400 with a ratio of 1 gives places from -400
        // to 400. The height stays that of the template.
        light.Box.Place = light.Box.Place with { X = random.Range(-reach, reach) };
    }

    private sealed record Unit(Image image)
    {
        public double start = double.NegativeInfinity;
        public float duration = 1;
    }
}
