namespace LateInnings;

/// <summary>Gives textures to materials, then goes.</summary>
public class MaterialInit : Component
{
    public Texture[] temp = [];
    public Material[] Mat = [];

    protected override void Created()
    {
        TextureInit.Pair(Mat, temp);
        Node.Destroy();
    }
}
