namespace LateInnings.SoundWorkshop.Blocks;

/// <summary>Noise by colour and grain.</summary>
public static class Noise
{
    /// <summary>Air, hiss, snap.</summary>
    public static Signal White(double seconds) => Signal.Draw(seconds, _ => Dice.Between(-1, 1));

    /// <summary>Equal strength in every octave: crowds, surf, cloth.</summary>
    public static Signal Pink(double seconds)
    {
        double slow = 0, middle = 0, fast = 0;
        return Signal.Draw(seconds, _ =>
        {
            var white = Dice.Between(-1, 1);
            slow = 0.99765 * slow + white * 0.0990460;
            middle = 0.96300 * middle + white * 0.2965164;
            fast = 0.57000 * fast + white * 1.0526913;
            return (slow + middle + fast + white * 0.1848) * 0.3;
        });
    }

    /// <summary>Deep rolling: thunder, stamping feet.</summary>
    public static Signal Brown(double seconds)
    {
        var place = 0.0;
        return Signal.Draw(seconds, _ => place = 0.996 * place + 0.09 * Dice.Between(-1, 1));
    }

    /// <summary>Single clicks at random moments: gravel, crackle, sparks.</summary>
    public static Signal Grains(Curve perSecond, double seconds) => Signal.Draw(seconds, time =>
        Dice.Chance(perSecond.At(time) / Signal.Rate) ? Dice.Between(0.2, 1) * Dice.Pick(-1, 1) : 0);
}
