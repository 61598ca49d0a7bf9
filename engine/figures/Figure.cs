using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>A figure in a match world or in the interface: a player, a chest that opens, an emblem that flashes.</summary>
public sealed class Figure : Visual, IKnowsProblems
{
    private FigureArtist? _artist;
    private int _seenVersion;
    private long _seenPicture = -1;

    /// <summary>The motion that it begins with when it gets its data; empty for none.</summary>
    public string StartMotion { get; set; } = "";

    public bool StartLoops { get; set; } = true;

    /// <summary>The skin that it begins with; empty for its data's first.</summary>
    public string Skin { get; set; } = "";

    /// <summary>Where it looks at first, in degrees; null for where its data does.</summary>
    public float? Facing { get; set; }

    /// <summary>
    /// Pixels for each unit of a cut-out, whatever its size on the screen: a large one isn't drawn anew as it grows.
    /// </summary>
    public float? Sharpness { get; set; }

    /// <summary>What kind of figure it is. A new one takes the place of the old one at once and begins afresh.</summary>
    public FigureData? Data
    {
        get;
        set
        {
            field = value;
            Restart();
        }
    }

    /// <summary>Tracks, skin, slots and all else that happens to the figure. Without data it knows no names.</summary>
    public FigureState State { get; private set; } = new(FigureData.None);

    /// <summary>Left and right are exchanged, but for numbers and light: a left-handed player.</summary>
    public bool IsMirrored { get; set; }

    /// <summary>How steeply it is looked down at, in degrees; null for the measure of its data.</summary>
    public float? Pitch { get; set; }

    /// <summary>Stands still while nobody can see it. For crowds and decoration only: what a play waits for must go on.</summary>
    public bool PausesOffScreen { get; set; }

    internal List<FigureFollower> Followers { get; } = [];

    /// <summary>
    /// A person with a box stands on its lower edge and is as tall as it. Cut-outs keep the size of their pictures.
    /// </summary>
    internal override Matrix4x4 ToWorld => State.Data is PersonData person && Node.HasBox
        ? Matrix4x4.CreateScale(Node.Box.Height / person.Height)
            * Matrix4x4.CreateTranslation(Node.Box.LocalMin.X + (Node.Box.Width / 2), Node.Box.LocalMin.Y, 0) * Node.ToWorld
        : Node.ToWorld;

    protected internal override SKRect Bounds => State.Data.Bounds;

    protected internal override bool PaintsAhead => true;

    private FigureArtist Artist => _artist ??= State.Data.NewArtist();

    private FigureView View => new(Pitch ?? State.Data.Pitch, IsMirrored);

    /// <summary>Begins afresh with the start motion, in the data's own skin and colours. Who listens goes on to do so.</summary>
    public void Restart()
    {
        _artist?.Dispose();
        _artist = null;
        State = new FigureState(Data ?? FigureData.None, State);
        if (Skin.Length > 0 && Data is not null)
        {
            State.Skin = Skin;
        }

        State.Facing = Facing ?? State.Facing;
        if (StartMotion.Length > 0 && Data is not null)
        {
            State.Play(0, StartMotion, StartLoops);
        }

        LooksChanged();
    }

    /// <summary>Where a bone is in the world; null when the figure has none of that name.</summary>
    public Vector3? PlaceOf(string bone) =>
        State.Data.PlaceOf(bone, State, View) is { } place ? Vector3.Transform(new Vector3(place, 0), ToWorld) : null;

    IEnumerable<string> IKnowsProblems.FindProblems()
    {
        if (Data is not null && StartMotion.Length > 0 && !Data.Motions.ContainsKey(StartMotion))
        {
            yield return $"{Data.Name} has no motion \"{StartMotion}\"";
        }

        if (Data is not null && Skin.Length > 0 && !Data.Skins.ContainsKey(Skin))
        {
            yield return $"{Data.Name} has no skin \"{Skin}\"";
        }
    }

    protected internal override void SwitchedOn()
    {
        State.Jump();
        State.Advance(0);
    }

    protected internal override void Animate()
    {
        if (PausesOffScreen && !IsOnScreen)
        {
            return;
        }

        State.Advance(Clock.Step);
        foreach (var follower in Followers)
        {
            follower.Follow(this);
        }

        if (_seenVersion != State.Version)
        {
            _seenVersion = State.Version;
            LooksChanged();
        }
    }

    protected internal override void Destroyed() => _artist?.Dispose();

    protected internal override int BeginPicture(in SKMatrix place, float pixelsPerUnit) =>
        Artist.BeginPicture(place, pixelsPerUnit, State, View);

    protected internal override void PaintPiece(int piece) => Artist.PaintPiece(piece, State);

    protected internal override void Draw(Painter painter)
    {
        if (Sharpness is { } sharpness)
        {
            painter.PixelsPerUnit = sharpness * PictureStore.Density;
        }

        Artist.Draw(painter, State, View);

        // Another camera may have shown it in this picture.
        LastPicture = Artist.IsInSight ? _seenPicture = LastPicture : _seenPicture;
    }
}
