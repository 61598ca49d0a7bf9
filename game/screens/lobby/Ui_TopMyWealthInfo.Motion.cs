using System.Numerics;

namespace LateInnings;

// Counters run up and flash when something arrives; the bar leaves and returns.
public partial class Ui_TopMyWealthInfo
{
    private const float ShownPlace = -15;
    private const float HiddenPlace = 385;
    private const float MoveTime = 0.25f;
    private const float FlashTime = 0.1f;
    private const float FlashAlpha = 100 / 255f;

    private bool isPosState = true;

    /// <summary>A screen without counters is open.</summary>
    public bool IsAway => !isPosState;

    public void MoveUpDownAnimation(bool isUp)
    {
        if (isUp == isPosState)
            return;
        isPosState = isUp;
        if (IsAway)
            Ui_RewardAcquisitionDirection.Finish();
        var start = RectTrs.Box.Place;
        var end = start with { Y = isUp ? ShownPlace : HiddenPlace };
        this.Change("move", MoveTime, share => RectTrs.Box.Place = Vector2.Lerp(start, end, share)).With(Ease.Out);
    }

    /// <summary>
    /// Runs from the amount before a gain to the whole, which may change meanwhile. Many coins arrive, and each asks for it: one that
    /// runs goes on.
    /// </summary>
    private void CountUp(string name, Func<long> amount, long gain, Action<long> show)
    {
        const float CountTime = 1;
        var kind = "count " + name;
        if (this.FindTween(kind) == null)
            this.Change(kind, CountTime, share => show(Math.Max(0, amount() - (long)Math.Floor(gain * (1.0 - share)))));
    }

    private void Flash(Image effect)
    {
        var kind = "flash " + effect.Name;
        if (this.FindTween(kind) == null)
            this.Change(kind, FlashTime, share => effect.Alpha = share * FlashAlpha).Repeat(2, pingPong: true);
    }
}
