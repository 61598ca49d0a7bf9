using System.Numerics;

namespace LateInnings;

/// <summary>A drifting pattern of which one tile after another lights up.</summary>
public class TwinkleBackground : DriftingTexture
{
    private const int Sparkles = 8;

    /// <summary>Other colours in every step.</summary>
    public bool colorful;
    public float brightness = 5;
    /// <summary>Textures in a second.</summary>
    public float speed = 1;
    /// <summary>Below 1 the pattern is larger, and has fewer tiles.</summary>
    public float tileScale = 1;
    /// <summary>Seconds for which each sparkle stays on a tile.</summary>
    public float[] units = [1, 2, 3, 4, 5, 6, 6, 6];

    private readonly TwinkleUnit[] twinkles = new TwinkleUnit[Sparkles];
    /// <summary>Tiles that have not lit up in this round.</summary>
    private readonly List<(int X, int Y)> positions = [];
    private Material? material;

    public void SetTileScale(float scale)
    {
        tileScale = scale;
        SetTileSize();
    }

    public void SetTileSize() => Tile(tileScale);

    public void SetColor(Color color) => material?.SetColor("_Color", color);

    /// <summary>Takes over other times for the sparkles.</summary>
    public void UpdateUnits()
    {
        for (var i = 0; i < Sparkles; i++)
            twinkles[i].Duraiton = units[i] > 0 ? units[i] : 0.1f;
    }

    protected override void Created()
    {
        base.Created();
        material = rawImage?.GetOwnMaterial();
        material?.SetTexture("_Pattern", rawImage!.Texture);
        for (var i = 0; i < Sparkles; i++)
            twinkles[i] = new TwinkleUnit(i + 1);
        UpdateUnits();
    }

    protected override void SwitchedOn() => SetTileSize();

    protected override void Animate()
    {
        if (rawImage is null || material is null)
            return;
        var place = OriginAfter((float)(Clock.Now * speed));
        rawImage.Origin = place;
        material.SetNumber("_Brightness", brightness);
        foreach (var twinkle in twinkles)
            Follow(twinkle, place);
        if (colorful)
            SetColor(new Color(RandomSource.Looks.Value(), RandomSource.Looks.Value(), RandomSource.Looks.Value()));
    }

    private void Follow(TwinkleUnit twinkle, Vector2 place)
    {
        var now = (float)Clock.Now;
        if (now > twinkle.Time)
        {
            if (positions.Count == 0)
                CollectTiles();
            twinkle.Time = MathF.Floor(now) + twinkle.Duraiton;
            twinkle.Tile = positions.Count > 0 ? TakeTile() + Vector2.Truncate(place) : null;
            return;
        }
        material!.SetNumber(twinkle.TagAlpha, twinkle.Tile is null
            ? 0
            : MathF.Abs(MathF.Sin(MathF.PI * (now - twinkle.Time) / twinkle.Duraiton)));
        if (twinkle.Tile is { } tile)
        {
            material.SetNumber(twinkle.TagU, tile.X);
            material.SetNumber(twinkle.TagV, tile.Y);
        }
    }

    private Vector2 TakeTile()
    {
        var index = RandomSource.Looks.Range(0, positions.Count);
        var (x, y) = positions[index];
        positions.RemoveAt(index);
        return new Vector2(x, y);
    }

    /// <summary>An object smaller than one tile has none.</summary>
    private void CollectTiles()
    {
        for (var x = 0; x < (int)rawImage!.Tiles.X; x++)
        {
            for (var y = 0; y < (int)rawImage.Tiles.Y; y++)
                positions.Add((x - 1, y - 1));
        }
    }

    /// <summary>One sparkle, and what the material calls it.</summary>
    private sealed class TwinkleUnit(int number)
    {
        public string TagAlpha { get; } = $"_Alpha{number}";

        public string TagU { get; } = $"_TwinkleX{number}";

        public string TagV { get; } = $"_TwinkleY{number}";

        public float Duraiton { get; set; }

        /// <summary>When it goes on to another tile.</summary>
        public float Time { get; set; }

        /// <summary>None while there are no tiles.</summary>
        public Vector2? Tile { get; set; }
    }
}
