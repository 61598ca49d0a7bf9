using System.Globalization;

namespace LateInnings.Engine;

/// <summary>Shows a value between two ends: progress, an ability, time that runs out.</summary>
public class ProgressBar : Component
{
    private const string FillMove = "fill";

    private float _value;
    private float _shown;
    private float _target;

    /// <summary>The ends come before the value: what is set is kept between them at once.</summary>
    public float Min
    {
        get;
        set
        {
            field = value;
            KeepInside();
        }
    }

    public float Max
    {
        get;
        set
        {
            field = value;
            KeepInside();
        }
    } = 1;

    public float Value
    {
        get => _value;
        set
        {
            if (SetValue(value))
            {
                Changed.Send(_value);
            }
        }
    }

    public bool WholeNumbers { get; set; }

    /// <summary>The filled part. Its parent is the room that it can fill.</summary>
    public Node? Fill
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>The filled part is never shorter than this, unless it is gone.</summary>
    public float ShortestFill
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Says the value in words.</summary>
    public Label? Text
    {
        get;
        set => Set(ref field, value);
    }

    public BarWords Words
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Seconds that the picture takes to follow the value.</summary>
    public float FillTime { get; set; }

    /// <summary>The value as a share of the way from one end to the other; 0 when they are the same.</summary>
    public float Share => Max == Min ? 0 : (_value - Min) / (Max - Min);

    /// <summary>The new value, also when code set it.</summary>
    public Signal<float> Changed { get; } = new();

    public void SetSilently(float value) => SetValue(value);

    protected internal override void Created()
    {
        KeepInside();
        Show(_target = Share);
    }

    private protected void Set<T>(ref T field, T value)
    {
        field = value;
        if (IsPlaced)
        {
            Show(_shown);
        }
    }

    /// <summary>Shows a share of the way.</summary>
    protected virtual void Show(float share)
    {
        _shown = share;
        if (Words != BarWords.None)
        {
            Text?.Text = Words == BarWords.Share
                ? string.Create(CultureInfo.InvariantCulture, $"{share * 100:0}%")
                : string.Create(CultureInfo.InvariantCulture, $"{_value:#,0} / {Max:#,0}");
        }

        if (Fill is not { } fill)
        {
            return;
        }

        fill.IsOn = share > 0;
        fill.Box.Span(Direction.Across, 0, share, pivot: 0);
        fill.Box.ExtraSize = fill.Box.ExtraSize with { X = ShortestFill * (1 - share) };
    }

    private void KeepInside()
    {
        if (IsPlaced)
        {
            SetValue(_value);
        }
    }

    /// <summary>False when that changes nothing. While a layout fills the fields in any order, it only takes note.</summary>
    private bool SetValue(float value)
    {
        if (!IsPlaced)
        {
            _value = value;
            return false;
        }

        value = WholeNumbers ? MathF.Round(value) : value;
        value = MathF.Min(MathF.Max(value, Min), MathF.Max(Min, Max));
        var changed = value != _value;
        _value = value;
        if (Share != _target)
        {
            MoveFill();
        }

        return changed;
    }

    private void MoveFill()
    {
        var (from, to) = (_shown, _target = Share);
        var last = this.FindTween(FillMove);
        if (FillTime > 0 && IsRunning)
        {
            var move = this.Change(FillMove, FillTime, share => Show(from + ((to - from) * share))).With(Ease.Out).InRealTime();
            if (last is not null)
            {
                // A value that runs begins a move in every step: none would ever get on by itself.
                move.Advance(Clock.StepLength, Clock.StepLength);
            }
        }
        else
        {
            last?.Stop();
            Show(to);
        }
    }
}

/// <summary>What a bar says about its value.</summary>
public enum BarWords
{
    /// <summary>Nothing: its text is somebody else's.</summary>
    None,

    /// <summary>"68%"</summary>
    Share,

    /// <summary>"9 / 12"</summary>
    Value,
}
