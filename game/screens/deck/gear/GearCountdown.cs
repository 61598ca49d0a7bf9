namespace LateInnings;

/// <summary>Lets the label on its object tell how long gear can still be kept.</summary>
public class GearCountdown : Component
{
    private long shownMinutes;

    protected override void SwitchedOn()
    {
        shownMinutes = -1;
        Step();
    }

    protected override void Step()
    {
        var left = GearRefund.TimeLeft;
        if ((long)left.TotalMinutes == shownMinutes)
            return;
        shownMinutes = (long)left.TotalMinutes;
        DeckTexts.Show(Get<Label>()!, "GearSystemEnd_RemainTime", left.Days, left.Hours, left.Minutes);
    }
}
