/*
 * Draws the rounds as a rail and slides it to put the current one in focus. SlideTo refills the
 * rows for a round counted from 0, and each row works out its look from its own index and the
 * current one. RoundsToJackpot is the one rule for jackpots, shared by the rail, its counter and
 * the popup. SlideTo also stores the count that Step reads to make the label pulse.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The rail of rounds, and how far the next jackpot is.</summary>
public class StrikeOutRounds : Component
{
    public const int FinalRound = 30;
    public const int JackPotRound = 5;

    public Node roundRoot = null!;
    public Node jackpotObject = null!;
    public Node nextJackpotObject = null!;
    public Label nextJackpotCount = null!;
    public float MoveRoundTime = 0.5f;

    private int roundsToJackpot;

    private RowList<Ui_AdStrikeOutRound> Rounds => field ??= new(roundRoot);

    /// <param name="roundIndex">Counted from 0.</param>
    public static int RoundsToJackpot(int roundIndex) => JackPotRound - 1 - (roundIndex % JackPotRound);

    public Tween SlideTo(int roundIndex)
    {
        roundsToJackpot = RoundsToJackpot(roundIndex);
        nextJackpotCount.Text = $"{roundsToJackpot}";
        (nextJackpotObject.IsOn, jackpotObject.IsOn) = (roundsToJackpot > 0, roundsToJackpot == 0);
        Rounds.Fill(Enumerable.Range(0, FinalRound).ToArray(), (round, index, _) => round.Show(index, roundIndex));
        var width = Rounds.FirstOrDefault()?.Node.Box.Width ?? 0;
        // Starts one round behind: for index 3 and a width of 100 the rail jumps to -200, then
        // slides to -300.
        roundRoot.Box.Place = new Vector2((1 - roundIndex) * width, 0);
        return roundRoot.MovePlaceTo(new Vector2(-roundIndex * width, 0), MoveRoundTime).With(Ease.InOut);
    }

    /// <summary>
    /// One round before a jackpot the alpha follows half a sine, from 0 up to 1 and back with each
    /// whole unit of Clock.Now.
    /// </summary>
    protected override void Step() =>
        nextJackpotCount.Alpha = roundsToJackpot == 1 ? MathF.Sin(MathF.PI * (float)(Clock.Now % 1)) : 1;
}

/// <summary>A round on the rail.</summary>
public class Ui_AdStrikeOutRound : UIItem
{
    private const float PlayedAlpha = 0.4f;

    public Node normal = null!;
    public Node jackpot = null!;
    public Node glow = null!;
    public Label numberText = null!;
    public float focusScale = 1.75f;

    public void Show(int index, int current)
    {
        // True for index 4, 9, 14 and so on: 5 - 1 - (4 % 5) is 0.
        jackpot.IsOn = StrikeOutRounds.RoundsToJackpot(index) == 0;
        normal.IsOn = !jackpot.IsOn;
        glow.IsOn = index == current;
        numberText.Text = $"{index + 1}";
        Node.GetOrAdd<Group>().Alpha = index < current ? PlayedAlpha : 1;
        Node.Box.Place = new Vector2(index * Node.Box.Width, 0);
        Node.ScaleTo(index == current ? focusScale : 1, 0.4f).With(Ease.BackOut);
    }
}
