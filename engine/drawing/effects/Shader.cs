using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>
/// The program behind a material, in Skia's shading language. Its <c>main(float2 place)</c> gives the colour of each
/// place, counted in the visual's units from its upper left corner; <c>_MainTex.eval(place)</c> is what the visual draws
/// itself. Uniforms are the material's properties, and may have a first value: <c>uniform float _Multiply = 1;</c>.
/// The engine knows <c>_Size</c>, the visual's width and height; <c>_Time</c>, game seconds; <c>_Tiling</c>, how often a
/// texture fits into the visual and at which place of the texture it begins; and <c>_Blur</c>, which softens
/// <c>_MainTex</c> by so many units. Other pictures are asked for shares of them, 0 to 1, and repeat.
/// <c>noise(place)</c> gives soft random hills from 0 to 1, one for each unit. Without a graphics card only what
/// <see cref="ShaderReader"/> knows is quick.
/// </summary>
internal sealed partial class Shader
{
    private const string Prelude = """
        uniform shader _MainTex;
        uniform float2 _Size;
        uniform float _Time;

        float grain(float2 cell)
        {
            return fract(sin(dot(cell, float2(127.1, 311.7))) * 43758.55);
        }

        float noise(float2 place)
        {
            float2 cell = floor(place);
            float2 way = smoothstep(float2(0), float2(1), fract(place));
            float above = mix(grain(cell), grain(cell + float2(1, 0)), way.x);
            float below = mix(grain(cell + float2(0, 1)), grain(cell + 1), way.x);
            return mix(above, below, way.y);
        }

        """;

    private readonly List<(string Name, int Parts)> _uniforms = [];
    private readonly List<string> _pictures = [];
    private readonly SKRuntimeEffect _program;
    private readonly Lazy<ShaderSteps?> _steps;

    public Shader(string name, string source)
    {
        Name = name;
        ReadsVisual = source.Contains("_MainTex");
        IsMoving = source.Contains("_Time");
        var code = Prelude + UniformPattern().Replace(source, Declare);
        _program = SKRuntimeEffect.CreateShader(code, out var errors);
        if (_program is null)
        {
            throw new InvalidDataException($"the shader {name}: {errors}");
        }

        _steps = new Lazy<ShaderSteps?>(() => ShaderReader.Read(code));
    }

    public string Name { get; }

    /// <summary>It changes what the visual draws; one that doesn't draws everything itself.</summary>
    public bool ReadsVisual { get; }

    /// <summary>Looks different from moment to moment by itself.</summary>
    public bool IsMoving { get; }

    /// <summary>First values of the properties.</summary>
    public Dictionary<string, Vector4> Defaults { get; } = [];

    private static float Time => (float)(Clock.Now % 3600);

    /// <summary>The program with a material's values. The drawn picture begins at the place given.</summary>
    public SKShader Apply(Material material, Visual visual, SKShader drawn, SKRect area)
    {
        using var uniforms = new SKRuntimeEffectUniforms(_program)
        {
            ["_Size"] = new[] { area.Width, area.Height },
            ["_Time"] = Time,
        };
        foreach (var (name, parts) in _uniforms)
        {
            var value = ValueOf(name, material, visual);
            uniforms[name] = parts == 1 ? value.X : new[] { value.X, value.Y, value.Z, value.W }[..parts];
        }

        using var pictures = new SKRuntimeEffectChildren(_program) { ["_MainTex"] = drawn };
        foreach (var name in _pictures)
        {
            pictures[name] = material.GetTexture(name)?.AsShader();
        }

        return _program.ToShader(uniforms, pictures, SKMatrix.CreateTranslation(area.Left, area.Top));
    }

    /// <summary>The same for the processor, in the shading given if that is this shader's. Null if it can't run there.</summary>
    public Shading? Apply(Material material, Visual visual, in PlacedPicture drawn, SKRect area, Shading? shading)
    {
        if (_steps.Value is not { } steps)
        {
            return null;
        }

        shading = shading?.Steps == steps ? shading : new Shading(steps);
        shading.Origin = new Vector2(area.Left, area.Top);
        shading.Set("_Size", new Vector4(area.Width, area.Height, 0, 0), 2);
        shading.Set("_Time", new Vector4(Time), 1);
        foreach (var (name, parts) in _uniforms)
        {
            shading.Set(name, ValueOf(name, material, visual), parts);
        }

        shading.Pictures[0] = drawn;
        for (var i = 0; i < _pictures.Count; i++)
        {
            shading.Pictures[i + 1] = material.GetTexture(_pictures[i])?.AsPattern() ?? default;
        }

        return shading;
    }

    private static Vector4 ValueOf(string name, Material material, Visual visual) =>
        name == "_Tiling" ? visual.Tiling : material.GetVector(name);

    [GeneratedRegex(@"uniform\s+(?<type>\w+)\s+(?<name>\w+)\s*(=\s*(?<value>[^;]+))?;")]
    private static partial Regex UniformPattern();

    private string Declare(Match uniform)
    {
        var (type, name) = (uniform.Groups["type"].Value, uniform.Groups["name"].Value);
        if (type == "shader")
        {
            _pictures.Add(name);
        }
        else
        {
            _uniforms.Add((name, char.IsDigit(type[^1]) ? type[^1] - '0' : 1));
            if (uniform.Groups["value"].Success)
            {
                var parts = uniform.Groups["value"].Value.Split(',')
                    .Select(static part => float.Parse(part, CultureInfo.InvariantCulture));
                float[] all = [.. parts, 0, 0, 0];
                Defaults[name] = new Vector4(all[0], all[1], all[2], all[3]);
            }
        }

        return $"uniform {type} {name};";
    }
}
