namespace LateInnings.Engine;

/// <summary>Tells cameras apart in what they see. Layers are made by naming them; there are at most 32.</summary>
public readonly record struct Layer
{
    private static readonly List<string> s_names = ["Default"];

    private Layer(int index) => Index = index;

    public int Index { get; }

    public string Name => s_names[Index];

    /// <summary>Its bit in a camera's mask.</summary>
    public uint Mask => 1u << Index;

    public static implicit operator Layer(string name) => Named(name);

    public static Layer Named(string name)
    {
        lock (s_names)
        {
            var index = s_names.IndexOf(name);
            if (index < 0)
            {
                if (s_names.Count == 32)
                {
                    throw new InvalidOperationException($"no room for the layer \"{name}\": there are 32 already");
                }

                index = s_names.Count;
                s_names.Add(name);
            }

            return new Layer(index);
        }
    }

    /// <summary>The layers that a mask sees.</summary>
    public static IEnumerable<string> NamesIn(uint mask) => s_names.Where((_, index) => (mask >> index & 1) != 0);

    /// <summary>The mask that sees these layers.</summary>
    public static uint MaskOf(params ReadOnlySpan<string> names)
    {
        var mask = 0u;
        foreach (var name in names)
        {
            mask |= Named(name).Mask;
        }

        return mask;
    }
}
