using System.Numerics;
using System.Runtime.InteropServices;

namespace LateInnings.Engine.Figures;

/// <summary>Writes what a motion file says into poses: "hips 0 0.47 0  left-fingers fist  gaze by 0 10 0".</summary>
internal static class PoseText
{
    private static readonly string[] s_armour = ["off", "on"];
    private static readonly string[] s_fingers = [.. Enum.GetNames<Fingers>().Select(static name => name.ToLowerInvariant())];

    /// <summary>Changes all the poses by the settings up to the end of the line, or to a word that is none.</summary>
    public static void Read(ScriptLine line, params ReadOnlySpan<float[]> poses)
    {
        while (PersonChannels.All.TryGetValue(line.Peek(), out var channel))
        {
            var name = line.Word("a part of the body");
            var adds = line.Takes("by");
            for (var i = channel.Start; i < channel.Start + channel.Count; i++)
            {
                var value = i < PersonChannels.Choices ? line.Number(name) : Choice(line, name);
                foreach (var pose in poses)
                {
                    pose[i] = adds ? pose[i] + value : value;
                }
            }
        }
    }

    /// <summary>The same pose with left and right limbs exchanged. Glove and bat stay in their hands.</summary>
    public static float[] Mirror(float[] pose)
    {
        var mirrored = pose.ToArray();
        var from = new PersonPose(pose);
        var to = MemoryMarshal.Cast<float, Vector3>(mirrored.AsSpan(0, PersonChannels.Choices));
        var exchange = new Vector3(-1, 1, 1);
        var turn = new Vector3(1, -1, -1);
        to[0] = from.Hips * exchange;
        (to[1], to[2], to[3]) = (from.HipsLean * turn, from.ChestLean * turn, from.Gaze * turn);
        (to[4], to[5]) = (from.RightFoot * exchange, from.LeftFoot * exchange);
        (to[6], to[7]) = (from.RightFootTurn * turn, from.LeftFootTurn * turn);
        (to[8], to[9]) = (from.RightHand * exchange, from.LeftHand * exchange);
        (to[10], to[11]) = (from.RightElbow * exchange, from.LeftElbow * exchange);
        return mirrored;
    }

    private static int Choice(ScriptLine line, string name)
    {
        var choices = name == "armour" ? s_armour : s_fingers;
        var word = line.Word(name);
        var choice = Array.IndexOf(choices, word);
        return choice >= 0 ? choice : throw line.Error($"{name} can be {string.Join(", ", choices)}, not \"{word}\"");
    }
}
