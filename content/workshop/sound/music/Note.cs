namespace LateInnings.SoundWorkshop.Music;

/// <summary>One note as it is played, in seconds; a force of 1 is a firm one.</summary>
public readonly record struct Note(double Start, double Length, double Hz, double Force)
{
    public double End => Start + Length;
}

/// <summary>Plays a line of single notes, one after the other.</summary>
public delegate Blocks.Signal Player(IReadOnlyList<Note> line);
