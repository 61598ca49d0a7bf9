using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>Many small pictures that fly, fade and vanish: sparks, dust, confetti. Ranges are pairs of least and most.</summary>
public sealed class Particles : Visual
{
    private readonly List<Particle> _living = [];
    private float _due;
    private float _playing;
    private bool _bursts;

    public Particles() => TakesTouches = false;

    public Sprite? Sprite { get; set; } = Sprite.Plain;

    /// <summary>Starts by itself whenever the object is switched on.</summary>
    public bool PlaysAtStart { get; set; } = true;

    /// <summary>Begins anew when its time is over.</summary>
    public bool Loops { get; set; }

    /// <summary>Seconds for which new ones come.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>How many come at once at the beginning.</summary>
    public int Burst { get; set; }

    /// <summary>How many come in a second.</summary>
    public float Rate { get; set; } = 10;

    /// <summary>Seconds that each one lives.</summary>
    public Vector2 Lifetime { get; set; } = new(1, 1);

    /// <summary>Units a second at which they set out.</summary>
    public Vector2 Speed { get; set; } = new(100, 100);

    /// <summary>Where they set out to, in degrees: 0 right, 90 up.</summary>
    public Vector2 Heading { get; set; } = new(0, 360);

    /// <summary>Width and height of the area around the object in which they come up.</summary>
    public Vector2 Area { get; set; }

    /// <summary>What pulls at them, in units a second for each second.</summary>
    public Vector2 Pull { get; set; }

    /// <summary>Share of their speed that they lose in a second.</summary>
    public float Drag { get; set; }

    /// <summary>Width in units when they come up.</summary>
    public Vector2 Size { get; set; } = new(20, 20);

    /// <summary>What becomes of their size until they vanish, as a factor.</summary>
    public float Growth { get; set; } = 1;

    /// <summary>Degrees a second that they turn.</summary>
    public Vector2 Spin { get; set; }

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = Color.Clear;

    /// <summary>New ones come, or some are left.</summary>
    public bool IsAlive => IsPlaying || _living.Count > 0;

    public bool IsPlaying { get; private set; }

    protected internal override SKRect Bounds => SKRect.Empty;

    /// <summary>Begins, also when it is under way.</summary>
    public void Play()
    {
        IsPlaying = true;
        (_playing, _due, _bursts) = (0, 0, true);
    }

    /// <summary>Lets no more come; those that fly finish their way.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Stops, and removes those that fly.</summary>
    public void Clear()
    {
        Stop();
        _living.Clear();
    }

    protected internal override void SwitchedOn()
    {
        Clear();
        if (PlaysAtStart)
        {
            Play();
        }
    }

    protected internal override void Animate()
    {
        if (!IsAlive)
        {
            return;
        }

        LooksChanged();
        var step = Clock.Step;
        for (var i = _living.Count - 1; i >= 0; i--)
        {
            var particle = _living[i];
            particle.Age += step;
            particle.Velocity = (particle.Velocity * Math.Max(0, 1 - (Drag * step))) + (Pull * step);
            particle.Place += particle.Velocity * step;
            particle.Turn += particle.Spin * step;
            _living[i] = particle;
            if (particle.Age >= particle.Life)
            {
                _living[i] = _living[^1];
                _living.RemoveAt(_living.Count - 1);
            }
        }

        if (IsPlaying)
        {
            Emit(step);
        }
    }

    protected internal override void Draw(Painter painter)
    {
        if (Sprite is not { } sprite)
        {
            return;
        }

        var (tint, upright) = (painter.Tint, painter.IsUpright);
        painter.IsUpright = false;
        var shape = sprite.Size.Y / sprite.Size.X;
        foreach (var particle in _living)
        {
            var share = particle.Age / particle.Life;
            var half = particle.Size * (1 + ((Growth - 1) * share)) / 2;
            painter.Tint = tint * Color.Lerp(StartColor, EndColor, share);
            painter.Placing.Save();
            painter.Placing.Translate(particle.Place.X, -particle.Place.Y);
            painter.Placing.RotateDegrees(-particle.Turn);
            painter.DrawSprite(sprite, new SKRect(-half, -half * shape, half, half * shape));
            painter.Placing.Restore();
        }

        (painter.Tint, painter.IsUpright) = (tint, upright);
    }

    private static float Draw(Vector2 range) => RandomSource.Looks.Range(range.X, range.Y);

    private void Emit(float step)
    {
        _due += (Rate * step) + (_bursts ? Burst : 0);
        _bursts = false;
        _playing += step;
        for (; _due >= 1; _due--)
        {
            var heading = Draw(Heading) * MathF.PI / 180;
            _living.Add(new Particle
            {
                Life = Math.Max(Draw(Lifetime), Clock.StepLength),
                Place = new Vector2(Draw(new Vector2(-Area.X, Area.X)), Draw(new Vector2(-Area.Y, Area.Y))) / 2,
                Velocity = new Vector2(MathF.Cos(heading), MathF.Sin(heading)) * Draw(Speed),
                Size = Draw(Size),
                Spin = Draw(Spin),
            });
        }

        if (_playing >= Duration)
        {
            IsPlaying = false;
            if (Loops)
            {
                Play();
            }
        }
    }

    private struct Particle
    {
        public float Age;
        public float Life;
        public Vector2 Place;
        public Vector2 Velocity;
        public float Size;
        public float Turn;
        public float Spin;
    }
}
