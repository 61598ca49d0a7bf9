using System.Numerics;

namespace LateInnings.Play;

/// <summary>The ways in which a monkey draws lots.</summary>
internal static class Luck
{
    public static bool OneIn(this Random luck, int times) => luck.Next(times) == 0;

    public static double Between(this Random luck, double least, double most) => least + (luck.NextDouble() * (most - least));

    /// <summary>Each order of magnitude is as likely as the next.</summary>
    public static double Spread(this Random luck, double least, double most) => least * Math.Pow(most / least, luck.NextDouble());

    public static T Pick<T>(this Random luck, IReadOnlyList<T> choices) => choices[luck.Next(choices.Count)];

    public static Vector2 Pixel(this Random luck) => new(luck.NextSingle() * Phone.Width, luck.NextSingle() * Phone.Height);
}
