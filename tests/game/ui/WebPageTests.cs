/*
 * Checks that a web page popup answers true on confirm, and false when back is pressed or another
 * page takes its place, just once each time.
 */
namespace LateInnings.Tests.Ui;

public sealed class WebPageTests : IDisposable
{
    private readonly ScreenStand stand = new();
    private readonly List<bool> answers = [];

    public void Dispose() => stand.Dispose();

    [Fact]
    public void Whoever_asks_is_answered_once()
    {
        Ui_WebViewPopup.OpenTermsOfService(answers.Add);
        var page = MainManager.Popup.GetPopup<Ui_WebViewPopup>()!;
        Assert.True(page.confirmButton.IsOn);
        page.OnClickConfirmButton();
        // The list keeps growing through the test, so a second answer to an earlier question would
        // show in a later comparison.
        Assert.Equal([true], answers);

        Ui_WebViewPopup.OpenPushDesc(answers.Add);
        ScreenStand.PressBack();
        Assert.Equal([true, false], answers);

        Ui_WebViewPopup.OpenPrivacyPolicy(answers.Add);
        Ui_WebViewPopup.OpenProbabilityNotice();
        Assert.Equal([true, false, false], answers);
        Assert.False(page.confirmButton.IsOn);
    }

    [Fact]
    public void An_answer_may_open_the_next_page()
    {
        Ui_WebViewPopup.OpenTermsOfService(_ => Ui_WebViewPopup.OpenPrivacyPolicy(answers.Add));
        var page = MainManager.Popup.GetPopup<Ui_WebViewPopup>()!;
        page.OnClickConfirmButton();
        // The click must not close the page that its own callback has just opened.
        Assert.True(page.Node.IsOn);
        Assert.Empty(answers);
    }
}
