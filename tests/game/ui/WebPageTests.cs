namespace LateInnings.Tests.Ui;

public sealed class WebPageTests : IDisposable
{
    private readonly ScreenStand _stand = new();
    private readonly List<bool> _answers = [];

    public void Dispose() => _stand.Dispose();

    [Fact]
    public void Whoever_asks_is_answered_once()
    {
        Ui_WebViewPopup.OpenTermsOfService(_answers.Add);
        var page = MainManager.Popup.GetPopup<Ui_WebViewPopup>()!;
        Assert.True(page.confirmButton.IsOn);
        page.OnClickConfirmButton();
        Assert.Equal([true], _answers);

        Ui_WebViewPopup.OpenPushDesc(_answers.Add);
        ScreenStand.PressBack();
        Assert.Equal([true, false], _answers);

        Ui_WebViewPopup.OpenPrivacyPolicy(_answers.Add);
        Ui_WebViewPopup.OpenProbabilityNotice();
        Assert.Equal([true, false, false], _answers);
        Assert.False(page.confirmButton.IsOn);
    }

    [Fact]
    public void An_answer_may_open_the_next_page()
    {
        Ui_WebViewPopup.OpenTermsOfService(_ => Ui_WebViewPopup.OpenPrivacyPolicy(_answers.Add));
        var page = MainManager.Popup.GetPopup<Ui_WebViewPopup>()!;
        page.OnClickConfirmButton();
        Assert.True(page.Node.IsOn);
        Assert.Empty(_answers);
    }
}
