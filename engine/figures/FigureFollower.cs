namespace LateInnings.Engine.Figures;

/// <summary>Keeps its object on a bone of a figure. Switched off or without a figure it leaves the place to code.</summary>
public sealed class FigureFollower : Component
{
    /// <summary>Whom it follows; null lets go.</summary>
    public Figure? Figure
    {
        get;
        set
        {
            field?.Followers.Remove(this);
            field = value;
            field?.Followers.Add(this);
        }
    }

    /// <summary>The name of a bone, such as "right-hand".</summary>
    public string Bone { get; set; } = "";

    protected internal override void Destroyed() => Figure = null;

    internal void Follow(Figure figure)
    {
        if (IsRunning && figure.PlaceOf(Bone) is { } place)
        {
            Node.Position = place;
        }
    }
}
