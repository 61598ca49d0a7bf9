using System.Numerics;

namespace LateInnings;

/// <summary>Rains stars or confetti over its object, without end once it has begun.</summary>
public class FallenUIDirection : Component
{
    /// <summary>How far above the upper edge they set out, and below the lower one they vanish.</summary>
    private const float Above = 200;
    private const float Below = 50;

    public Sprite? FallenImageSprite;
    public int CreateCount;
    /// <summary>Units a second.</summary>
    public float DownSpeed = 200;
    /// <summary>Degrees a second.</summary>
    public float RoatationSpeed = 90;
    public Color SpriteColor = Color.White;
    /// <summary>How far in from the sides they fall.</summary>
    public float XPos;
    public float MinDelay;
    public float MaxDelay = 1;
    public float minAlpha = 0.3f;
    public float maxAlpha = 1;
    public float StarMinSize = 1;
    public float StarMaxSize = 1;
    /// <summary>Their turn until they begin anew.</summary>
    public Vector3 Rotate = new(0, 0, -360);

    private readonly List<Image> FallenObjectList = [];
    private float nextDelay;
    private float FallenCalcTime;
    private int FallenIndex;

    protected override void FirstStep()
    {
        for (var i = 0; i < CreateCount; i++)
            FallenObjectList.Add(MakePiece(i));
    }

    protected override void Animate()
    {
        if (FallenIndex >= FallenObjectList.Count)
            return;
        FallenCalcTime += Clock.Step;
        if (FallenCalcTime < nextDelay)
            return;
        FallenCalcTime = 0;
        nextDelay = RandomSource.Looks.Range(MinDelay, MaxDelay);
        Drop(FallenObjectList[FallenIndex++]);
    }

    /// <summary>They come from both sides in turn.</summary>
    private Image MakePiece(int index)
    {
        var piece = new Node($"Fallen_{index}", Node).Add<Image>();
        piece.TakesTouches = false;
        piece.Sprite = FallenImageSprite;
        piece.SetNativeSize();
        piece.Color = SpriteColor.WithAlpha(RandomSource.Looks.Range(0.3f, 1));
        var fromSide = RandomSource.Looks.Range(0, XPos) - (Node.Box.Width / 2);
        var box = piece.Node.Box;
        box.AnchorMin = box.AnchorMax = box.Pivot = new Vector2(0.5f, 1);
        box.Place = new Vector2(index % 2 == 1 ? fromSide : -fromSide, Above);
        box.Pivot = new Vector2(0.5f);
        piece.Node.LocalScale = new Vector3(RandomSource.Looks.Range(StarMinSize, StarMaxSize));
        return piece;
    }

    private void Drop(Image piece)
    {
        piece.Color = SpriteColor.WithAlpha(RandomSource.Looks.Range(minAlpha, maxAlpha));
        piece.Node.MoveLocalYAt(Node.Box.LocalMin.Y - Below, DownSpeed).Repeat();
        var turn = Rotate.Z;
        piece.Node.TurnBy(turn, MathF.Abs(turn) / MathF.Max(RoatationSpeed, 1)).Repeat();
    }
}
