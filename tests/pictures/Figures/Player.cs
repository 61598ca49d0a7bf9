/*
 * Dresses a figure as a made-up player and draws him at a chosen time of a motion. The constructor
 * turns index, team and style into pieces and colours through Wear, without chance, so the same
 * numbers give the same player. Draw then poses the one _state that is kept between calls, so he
 * can be drawn repeatedly and at times in any order.
 */
using LateInnings.Engine.Figures;
using SkiaSharp;

namespace LateInnings.Pictures;

/// <summary>An invented player who can be drawn in any moment of any motion.</summary>
internal sealed class Player
{
    private static readonly (string First, string Second)[] s_teams =
        [("#C8313A", "#1F3F8F"), ("#1B3A80", "#F0A21E"), ("#14806F", "#F26B2A"), ("#5A2E9C", "#35B0D8"), ("#22262F", "#D8352F"), ("#8A1F3D", "#E8B64A")];

    private static readonly string[] s_builds = ["", "_fat", "_thin", "_small"];

    private readonly FigureState _state;
    private readonly FigureArtist _artist;

    /// <param name="role">The name of a figure.</param>
    /// <param name="index">Player after player with other builds, skins, hair and numbers.</param>
    /// <param name="team">Which of the teams he plays for.</param>
    /// <param name="style">0 classic, 1 standard, 2 two-tone.</param>
    public Player(string role, int index, int team, int style)
    {
        // A build that the bundles lack falls back to the plain figure, and only a role without
        // that fails.
        var data = Bundle.Find<FigureData>(role + s_builds[index % 4]) ?? Bundle.Find<FigureData>(role)
            ?? throw new ArgumentException($"there is no figure \"{role}\"");
        _state = new FigureState(data);
        _artist = data.NewArtist();
        // 3 and 7 share no factor with 10, so ten players in a row have ten different skins and
        // hairs. Index 4 gets skin 2, hair 8 and a full beard.
        Wear("face", piece: $"skin {index * 3 % 10} hair {index * 7 % 10} beard {(index % 3 == 1 ? "full" : "none")}");
        if (role == "umpire")
        {
            // An umpire keeps the figure's own colours; team and style go unused.
            return;
        }

        var (first, second) = s_teams[team];
        const string Grey = "#3F3F3F";
        var (cap, jersey, sleeves, trousers, piping) = style switch
        {
            0 => (first, "#FFFFFF", "#FFFFFF", "#FFFFFF", second),
            2 => (Grey, second, first, second, first),
            _ => (first, second, second, "#FFFFFF", first),
        };
        Wear("cap", cap);
        Wear("undershirt", cap, index % 2 == 1 ? "long" : "short");
        Wear("socks", cap);
        Wear("jersey", jersey);
        Wear("sleeves", sleeves);
        Wear("trousers", trousers);
        Wear("piping", piping);
        // Numbers run from 0 to 98: index 0 wears 7, index 1 wears 24, index 6 wears 10.
        Wear("number", style == 2 ? first : cap, $"{((index * 17) + 7) % 99}");
    }

    /// <summary>Draws him in a moment of a motion.</summary>
    public void Draw(SKCanvas canvas, string motion, float time, SKPoint ground, float size, float facing, float pitch = 20, bool leftHanded = false)
    {
        Move(motion, time);
        _state.Facing = facing;
        canvas.Save();
        canvas.Translate(ground.X, ground.Y);
        _artist.Draw(canvas, _state, new FigureSpot(size, pitch, leftHanded), null);
        canvas.Restore();
    }

    public FigureMotion Motion(string name) => _state.Data.Motions[name];

    private void Move(string motion, float time)
    {
        if (_state.Playing(0)?.Motion.Name != motion)
        {
            _state.Play(0, motion);
            _state.Jump();
        }

        // Must follow Play, since the time belongs to the motion now playing. Advance(0) then
        // updates the state without adding time.
        _state.Playing(0)!.Time = time;
        _state.Advance(0);
    }

    private void Wear(string slot, string? color = null, string? piece = null)
    {
        // Null leaves the slot's colour or piece as it is; the slot itself must exist.
        var found = _state.Slot(slot)!;
        found.Color = color is null ? found.Color : Color.Parse(color);
        found.Piece = piece ?? found.Piece;
    }
}
