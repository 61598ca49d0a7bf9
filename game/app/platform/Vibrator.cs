namespace LateInnings;

/// <summary>A vibration of several parts.</summary>
/// <param name="timings">Milliseconds of each part.</param>
/// <param name="amplitudes">How hard each part shakes, up to 255; without them rests and plain shakes follow each other.</param>
/// <param name="repeat">The part from which it goes on at the end, or -1 to stop there.</param>
public sealed record VibrationEffect(long[] timings, int[]? amplitudes = null, int repeat = -1)
{
    public const int DEFAULT_AMPLITUDE = -1;
}

/// <summary>Lets what the player holds in his hands shake. A new vibration takes the place of the one under way.</summary>
public static class Vibrator
{
    private const float Strongest = 255;
    private const int Plain = 180;

    private static Routine? effect;

    public static bool hasVibrator => Haptics.Motor != null;

    public static bool hasAmplitudeControl => hasVibrator;

    public static void Vibrate(long milliseconds, int amplitude = VibrationEffect.DEFAULT_AMPLITUDE) =>
        Vibrate(new VibrationEffect([milliseconds], [amplitude]));

    public static void Vibrate(long[] pattern, int repeat) => Vibrate(new VibrationEffect(pattern, repeat: repeat));

    public static void Vibrate(VibrationEffect effect)
    {
        Cancel();
        Vibrator.effect = MainManager.Sound.Run(Play(effect));
    }

    public static void Cancel()
    {
        effect?.Stop();
        effect = null;
        Shake(0, 0);
    }

    private static IEnumerator<Wait> Play(VibrationEffect effect)
    {
        for (var part = 0; part < effect.timings.Length; part++)
        {
            Shake(effect.amplitudes?[part] ?? part % 2 * Plain, effect.timings[part]);
            yield return Wait.RealSeconds(effect.timings[part] / 1000f);
            if (part == effect.timings.Length - 1 && effect.repeat >= 0)
                part = effect.repeat - 1;
        }
    }

    private static void Shake(int amplitude, long milliseconds)
    {
        var strength = (amplitude == VibrationEffect.DEFAULT_AMPLITUDE ? Plain : amplitude) / Strongest;
        Haptics.Motor?.Invoke(new(strength, strength, (int)milliseconds));
    }
}
