/*
 * Sets "_Pattern" on each material at creation, pairing by index; Zip ends with the shorter array,
 * so surplus entries are passed over.
 */
namespace LateInnings;

/// <summary>Gives textures to materials.</summary>
public class TextureInit : Component
{
    public Material[] materials = [];
    public Texture[] textures = [];

    internal static void Pair(Material[] materials, Texture[] textures)
    {
        foreach (var (material, texture) in materials.Zip(textures))
            material.SetTexture("_Pattern", texture);
    }

    protected override void Created() => Pair(materials, textures);
}
