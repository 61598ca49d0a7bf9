using LateInnings.SoundWorkshop.Blocks;

namespace LateInnings.SoundWorkshop;

/// <summary>Sounds that are heard in one breath share a loudness and a ceiling, both in decibels.</summary>
/// <param name="Rate">Samples a second: half of it is the highest tone that the family has.</param>
public sealed record Family(string Name, double Loudness, double Ceiling, int Rate = Signal.Rate)
{
    public static readonly Family Bat = new("bat", -20, -2);
    public static readonly Family Ball = new("ball", -20, -2);
    public static readonly Family Moves = new("moves", -24, -5);
    public static readonly Family Crowd = new("crowd", -23, -4, 32000);
    public static readonly Family Show = new("show", -19, -2);
    public static readonly Family Jingle = new("jingle", -18, -3, 32000);
    public static readonly Family Taunt = new("taunt", -23, -6);
    public static readonly Family Gauge = new("gauge", -22, -4);
    public static readonly Family Touch = new("touch", -25, -7);
    public static readonly Family Reward = new("reward", -21, -3);
    public static readonly Family Voice = new("voice", -16, -3, 24000);
    public static readonly Family Music = new("music", -26, -8, 32000);
    public static readonly Family Bed = new("bed", -30, -10, 24000);
}

/// <summary>One sound of the game: what it is called, how loud it is, and how it is made.</summary>
public sealed record Recipe(string Name, Family Family, Func<Mix> Make, bool Loops = false)
{
    /// <summary>The bundle and the file in it.</summary>
    public string Place { get; init; } = $"bundles/sounds/{Name}";

    /// <summary>Decibels by which the game turns it down. Its file is so much louder, to be heard like its family.</summary>
    public double TurnedDown { get; init; }

    public Mix Render()
    {
        Dice.Begin(Name);
        return Master.Finish(Make(), Family.Loudness + TurnedDown, Family.Ceiling + TurnedDown, Loops);
    }

    /// <summary>The sound as the game gets it.</summary>
    public byte[] Pack() => SoundFile.Encode(Render(), Family.Rate, Loops);
}
