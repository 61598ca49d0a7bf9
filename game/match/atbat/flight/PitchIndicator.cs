using System.Numerics;

namespace LateInnings;

/// <summary>The line of the aim mark. It widens toward the plate, where its colour tells how strong the pitch is.</summary>
public class PitchIndicator : Component
{
    public const int MAX_LINE = 25;
    private const int FirstDrawn = 3; // nothing is drawn near the hand

    public LineView line = null!;
    public Vector3[] curPosition = new Vector3[MAX_LINE];
    public int lineNum;
    public bool bEnable;
    public float widthRate = 1;

    private StatsColors? statsColor;
    private Vector3[] drawn = [], spare = []; // by turns, so that the line sees each change

    public void SetPower(int power)
    {
        statsColor ??= new StatsColors(StatsColors.Types.Throwing);
        statsColor.SetColor(power);
        UpdatePower(0);
    }

    public void UpdatePower(float ratio) =>
        (line.StartColor, line.EndColor) = (Color.White, statsColor?.GetColor(ratio) ?? Color.White);

    /// <summary>Shows the first n points, if there is anything to see of them.</summary>
    public void makeLine(Vector3[] positions, int n)
    {
        (curPosition, lineNum) = (positions, n);
        active(n > FirstDrawn);
        bEnable = n > FirstDrawn;
        var count = Math.Max(n - FirstDrawn, 0);
        (drawn, spare) = (new Vector3[count], new Vector3[count]);
        updateLine(0, 0);
    }

    /// <summary>Moves the end of the line; the hand stays where it is.</summary>
    public void updateLine(float aX, float aY)
    {
        if (!bEnable)
            return;
        (drawn, spare) = (spare, drawn);
        for (var i = FirstDrawn; i < lineNum; i++)
            drawn[i - FirstDrawn] = curPosition[i] + (new Vector3(aX, aY, 0) * ((i + 1f) / lineNum));
        line.Points = drawn;
    }

    public void active(bool bActive)
    {
        line.StopTweens();
        line.IsVisible = bActive;
        bEnable = false;
    }

    /// <summary>The pitch is on its way, and the line fades.</summary>
    public void Leave()
    {
        if (!bEnable)
            return;
        bEnable = false;
        var (start, end) = (line.StartColor, line.EndColor);
        line.Change("alpha", util_alpha.LeaveTime, Fade).Then(() => line.IsVisible = false);

        void Fade(float share) => (line.StartColor, line.EndColor) =
            (start with { A = start.A * (1 - share) }, end with { A = end.A * (1 - share) });
    }

    protected override void Created()
    {
        line ??= Node.GetOrAdd<LineView>();
        (line.StartWidth, line.EndWidth) = (1.5f * widthRate, 7.8f * widthRate);
        (line.StartColor, line.EndColor) = (new Color(1, 1, 1, 0.3f), new Color(1, 1, 1, 0.9f));
        active(false);
    }
}
