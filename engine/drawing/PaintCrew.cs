namespace LateInnings.Engine;

/// <summary>Lets visuals that paint themselves pixel by pixel do so all at once, on every core.</summary>
internal sealed class PaintCrew
{
    private readonly List<(Visual Visual, int Piece)> _jobs = [];
    private readonly Crew _crew = new();
    private readonly Action<int> _paint;

    public PaintCrew() => _paint = job => _jobs[job].Visual.PaintPiece(_jobs[job].Piece);

    public void Add(Visual visual, in Plane plane)
    {
        try
        {
            for (var piece = visual.BeginPicture(plane.Matrix, plane.PixelsPerUnit) - 1; piece >= 0; piece--)
            {
                _jobs.Add((visual, piece));
            }
        }
        catch (Exception error)
        {
            Log.Error($"painting {visual}", error);
        }
    }

    /// <summary>Lets other threads begin.</summary>
    public void Start() => _crew.Start(_paint, _jobs.Count);

    /// <summary>Lends a hand, and returns when everything is painted.</summary>
    public void Finish()
    {
        _crew.Finish();
        _jobs.Clear();
    }
}
