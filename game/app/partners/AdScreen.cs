namespace LateInnings;

/// <summary>An ad over the whole screen. It can be left at any time, but only its end earns the reward.</summary>
public class AdScreen : UIPopup
{
    private const int Length = 8;

    /// <summary>The ads that there are; one of them is shown.</summary>
    public List<Node> spots = [];
    public Label time = null!;

    private Action<bool>? answer;
    private int secondsLeft;

    /// <summary>Plays one of the ads. Hears, when it is left, whether it was watched to its end.</summary>
    public void Play(Action<bool> answer)
    {
        this.answer = answer;
        var shown = RandomSource.Looks.Range(0, spots.Count);
        for (var i = 0; i < spots.Count; i++)
            spots[i].IsOn = i == shown;
        secondsLeft = Length;
        CountDown();
    }

    public override void CloseUI()
    {
        base.CloseUI();
        CancelCalls(CountDown);
        answer?.Invoke(secondsLeft == 0);
    }

    private void CountDown()
    {
        var texts = MainManager.Localization;
        time.Text = secondsLeft > 0
            ? GameConfig.StringFormat(texts.GetUILocalizedValue("Ad.Wait", time), secondsLeft)
            : texts.GetUILocalizedValue("Ad.Done", time);
        if (secondsLeft == 0)
            return;
        secondsLeft--;
        After(1, CountDown);
    }
}
