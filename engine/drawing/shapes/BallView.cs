using System.Numerics;

namespace LateInnings.Engine;

/// <summary>A ball as wide as its box, with a picture wrapped around it, that can be turned any way.</summary>
public sealed class BallView : Visual
{
    private const string Program = """
        uniform shader _Cover;
        uniform float3 _Right;
        uniform float3 _Up;
        uniform float3 _Away;

        half4 main(float2 place)
        {
            float radius = min(_Size.x, _Size.y) / 2;
            float2 at = (place - _Size / 2) / radius;
            float rim = length(at);
            float3 seen = float3(at.x, -at.y, -sqrt(max(1 - rim * rim, 0)));
            float3 skin = float3(dot(seen, _Right), dot(seen, _Up), dot(seen, _Away));
            half3 color = _Cover.eval(
                float2(atan(skin.x, -skin.z) / 6.2831853 + 0.5, acos(clamp(skin.y, -1, 1)) / 3.1415927)).rgb;

            // Light comes from the upper left; the outline is a tenth of the radius.
            float lit = dot(seen, float3(-0.45, 0.6, -0.66)) - 0.2;
            color *= mix(half3(0.79, 0.83, 0.92), half3(1), half(smoothstep(-0.02, 0.02, lit)));
            color = mix(color, half3(0.08, 0.1, 0.18), half(clamp((rim - 0.9) * radius + 0.5, 0, 1)));
            return half4(color, 1) * half(clamp((1 - rim) * radius, 0, 1));
        }
        """;

    private static readonly Material s_wrapping = new("ball", Program);

    public BallView()
    {
        Material = s_wrapping;
        Texture = null;
        Angles = Vector3.Zero;
    }

    /// <summary>
    /// What is wrapped around it: its middle lies in front, its upper and lower edges come together at the poles. White without
    /// one.
    /// </summary>
    public Texture? Texture
    {
        get;
        set
        {
            field = value;
            GetOwnMaterial()!.SetTexture("_Cover", value ?? Sprite.Plain.Texture);
        }
    }

    /// <summary>How it is turned, in degrees, around z, then x, then y.</summary>
    public Vector3 Angles
    {
        get;
        set
        {
            field = value;
            var (material, turn) = (GetOwnMaterial()!, Angle.ToRotation(value));
            material.SetVector("_Right", new Vector4(Vector3.Transform(Vector3.UnitX, turn), 0));
            material.SetVector("_Up", new Vector4(Vector3.Transform(Vector3.UnitY, turn), 0));
            material.SetVector("_Away", new Vector4(Vector3.Transform(Vector3.UnitZ, turn), 0));
        }
    }

    /// <summary>Its material draws all of it.</summary>
    protected internal override void Draw(Painter painter)
    {
    }
}
