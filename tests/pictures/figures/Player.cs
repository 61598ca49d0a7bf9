using System.Numerics;
using LateInnings.Engine.Figures;

namespace LateInnings.Pictures;

/// <summary>Invented players in the colours of invented teams.</summary>
internal static class Player
{
    private static readonly (string First, string Second)[] s_teams =
    [
        ("#C8313A", "#1F3F8F"), ("#1B3A80", "#F0A21E"), ("#14806F", "#F26B2A"),
        ("#5A2E9C", "#35B0D8"), ("#22262F", "#D8352F"), ("#8A1F3D", "#E8B64A"),
    ];

    private static readonly string[] s_beards = ["none", "full", "none", "goatee", "none", "moustache", "stubble"];
    private static readonly string[] s_cuts = ["short", "short", "long", "curls", "shaved", "tail"];

    /// <summary>Puts a player on the ground of a sheet, in a moment of a motion.</summary>
    /// <param name="who">The name of his figure.</param>
    /// <param name="index">Player after player with other skins, hair, numbers and uniforms.</param>
    /// <param name="motion">What he does.</param>
    /// <param name="time">Seconds into it.</param>
    /// <param name="ground">The place on the sheet, from its upper left.</param>
    /// <param name="size">Pixels that his body is tall.</param>
    /// <param name="facing">Where he looks.</param>
    /// <param name="pitch">How steeply he is looked down at.</param>
    public static Figure Place(
        string who, int index, string motion, float time, Vector2 ground, float size, float facing, float pitch = 20)
    {
        var data = Bundle.Find<FigureData>(who) ?? throw new ArgumentException($"there is no figure \"{who}\"");
        var figure = Place(data, motion, time, ground, size / data.Height);
        figure.Pitch = pitch;
        figure.State.Facing = facing;
        Dress(figure.State, index);
        return figure;
    }

    /// <summary>Puts any figure on a sheet, in a moment of a motion.</summary>
    public static Figure Place(FigureData data, string motion, float time, Vector2 ground, float scale)
    {
        var node = new Node(data.Name) { LocalPosition = new Vector3(ground.X, -ground.Y, 0), LocalScale = new Vector3(scale) };
        var figure = node.Add<Figure>();
        figure.Data = data;
        figure.State.Speed = 0;
        if (figure.State.Play(0, motion) is { } entry)
        {
            entry.Time = time;
        }

        return figure;
    }

    private static void Dress(FigureState state, int index)
    {
        state.Slot("face")!.Piece =
            $"skin {index * 3 % 10} hair {index * 7 % 10} beard {s_beards[index % 7]} cut {s_cuts[index % 6]}";
        if (state.Data.Name.EndsWith("umpire", StringComparison.Ordinal))
        {
            return;
        }

        const string White = "#FFFFFF";
        const string Grey = "#3F3F3F";
        var (first, second) = s_teams[index % 6];
        var (cap, jersey, sleeves, trousers, piping) = (index % 3) switch
        {
            0 => (first, White, White, White, second),
            1 => (first, second, second, White, first),
            _ => (Grey, second, first, second, first),
        };
        foreach (var (slot, color) in new[]
        {
            ("cap", cap), ("undershirt", cap), ("socks", cap), ("number", index % 3 == 2 ? first : cap),
            ("jersey", jersey), ("sleeves", sleeves), ("trousers", trousers), ("piping", piping),
        })
        {
            state.Slot(slot)!.Color = Color.Parse(color);
        }

        state.Slot("bat")!.Piece = index == 0 ? "ash" : $"{(index * 2) + 1}";
        state.Slot("emblem")!.Piece = $"{(index % 26) + 1}";
        state.Slot("number")!.Piece = $"{((index * 17) + 7) % 99}";
        state.Slot("undershirt")!.Piece = index % 2 == 1 ? "long" : "short";
    }
}
