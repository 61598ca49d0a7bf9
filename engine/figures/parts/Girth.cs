namespace LateInnings.Engine.Figures;

/// <summary>The thickness of a limb at a point of its bone, and how far the flesh lies in front of the bone there.</summary>
internal readonly record struct Girth(float Along, float Front, float Radius)
{
    public Disc On(in Bone bone, in View view, float scale) => view.Ball(bone.At(Along, Front * scale), Radius * scale);
}
