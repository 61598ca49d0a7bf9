using System.Numerics;

namespace LateInnings.Engine;

/// <summary>
/// A way of drawing with properties that can be set by name: grey-scale, a shine that sweeps across, burning away. An
/// asset: change the copy that <see cref="Visual.GetOwnMaterial"/> gives.
/// </summary>
public sealed class Material : IAsset<Material>
{
    private readonly Dictionary<string, Vector4> _values;
    private readonly Dictionary<string, Texture> _textures;

    /// <summary>A way of drawing written in Skia's shading language, as the files of materials are.</summary>
    public Material(string name, string program)
        : this(new Shader(name, program), [], [])
    {
    }

    private Material(Shader shader, Dictionary<string, Vector4> values, Dictionary<string, Texture> textures)
    {
        Shader = shader;
        _values = values;
        _textures = textures;
    }

    public static IReadOnlyList<string> Extensions { get; } = [".sksl"];

    public string Name => Shader.Name;

    /// <summary>Whose own copy this is.</summary>
    internal Visual? Owner { get; private init; }

    internal Shader Shader { get; }

    internal int Version { get; private set; }

    public static Material Read(AssetFile file) => new(file.Name, file.Text);

    public float GetNumber(string property) => Get(property).X;

    public void SetNumber(string property, float value) => Set(property, new Vector4(value, 0, 0, 0));

    public Vector4 GetVector(string property) => Get(property);

    public void SetVector(string property, Vector4 value) => Set(property, value);

    public void SetColor(string property, Color value) => Set(property, new Vector4(value.R, value.G, value.B, value.A));

    public Texture? GetTexture(string property) => _textures.GetValueOrDefault(property);

    /// <summary>Another picture for the shader; null returns to what the visual itself draws.</summary>
    public void SetTexture(string property, Texture? value)
    {
        if (value is null)
        {
            _textures.Remove(property);
        }
        else
        {
            _textures[property] = value;
        }

        Version++;
    }

    internal Material Copy(Visual owner) => new(Shader, new(_values), new(_textures)) { Owner = owner };

    private Vector4 Get(string property) =>
        _values.TryGetValue(property, out var value) ? value : Shader.Defaults.GetValueOrDefault(property);

    private void Set(string property, Vector4 value)
    {
        if (!_values.TryGetValue(property, out var old) || old != value)
        {
            _values[property] = value;
            Version++;
        }
    }
}
