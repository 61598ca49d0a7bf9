using System.Numerics;

namespace LateInnings;

/// <summary>The zone's edges and corners light up as the aim comes near them.</summary>
public class Ui_ZoneEffect : Component
{
    public const float ContactRange = 40;

    /// <summary>Each has the place of its corner or edge.</summary>
    public Group[] corner = [], vertial = [], horizontal = [];

    private bool isActive;

    /// <summary>How far the aim is from the middle, in diagonals of the zone.</summary>
    public float Distance { get; private set; }

    public void SetActive(bool active)
    {
        isActive = active;
        if (!active)
            Node.IsOn = false;
    }

    /// <summary>Everything lit, or hidden.</summary>
    public void Show(bool show)
    {
        LightAll(show ? 1 : 0);
        Node.IsOn = show;
    }

    public bool Show()
    {
        if (!isActive)
            return false;
        LightAll(0);
        (Distance, Node.IsOn) = (0, true);
        return true;
    }

    public void Move(float x, float y)
    {
        if (!isActive)
            return;
        var aim = new Vector3(x, y, 0);
        Light(corner, aim, Vector3.One);
        Light(vertial, aim, Vector3.UnitX);
        Light(horizontal, aim, Vector3.UnitY);
        Distance = aim.Length() / Node.Box.Size.Length();
    }

    public void Hide()
    {
        if (isActive)
            Node.IsOn = false;
    }

    public float GetDistance(Vector2 position) => (position + new Vector2(0, 140)).Length() / Node.Box.Size.Length();

    private static void Light(Group[] glows, Vector3 aim, Vector3 axes)
    {
        var pulse = 0.8f + (0.2f * MathF.Sin((float)(Clock.Now % 1) * MathF.PI));
        foreach (var glow in glows)
            glow.Alpha = pulse * MathF.Max(0, 1 - (((glow.Node.LocalPosition - aim) * axes).Length() / ContactRange));
    }

    private void LightAll(float alpha)
    {
        foreach (var glow in corner.Concat(vertial).Concat(horizontal))
            glow.Alpha = alpha;
    }
}
