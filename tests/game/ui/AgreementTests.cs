/*
 * Walks once through the agreement popup and checks that the start goes on when both terms and
 * policy are ticked and the last question is agreed to.
 */
namespace LateInnings.Tests.Ui;

public sealed class AgreementTests : IDisposable
{
    private readonly ScreenStand stand = new();

    public void Dispose() => stand.Dispose();

    [Fact]
    public void The_start_waits_until_terms_and_policy_are_accepted()
    {
        // Set beforehand to show at the end that declining the day's reminders leaves the night's
        // choice as it was.
        Ui_AgreementPopup.SetNightPush(true);
        Ui_AgreementPopup.Show();
        var popup = MainManager.Popup.GetPopup<Ui_AgreementPopup>()!;
        ScreenStand.PressBack();
        Assert.True(popup.Node.IsOn);

        popup.OnClickAllButton();
        var lit = popup.startButtonImage.Sprite;
        popup.OnClickPolicyButton();
        Assert.Equal((false, true, false), (popup.toggleAll.IsOn, popup.toggleMenu1.IsOn, popup.toggleMenu2.IsOn));
        Assert.NotSame(lit, popup.startButtonImage.Sprite);
        popup.OnClickStartButton();
        // With the policy unticked, start brings a message in place of the agreement box, and the
        // answer closes it.
        Assert.False(popup.agreementMessageBox.IsOn);
        ScreenStand.Answer(0);

        popup.OnClickPolicyButton();
        Assert.True(popup.toggleAll.IsOn);
        popup.OnClickPushButton();
        popup.OnClickStartButton();
        Assert.Equal((true, false), (popup.agreementMessageBox.IsOn, popup.pushMessage.IsOn));
        // Start alone stores no consent. That happens with the agree button.
        Assert.False(Ui_AgreementPopup.Agreemented());
        popup.OnClickAgreeButton();
        Assert.Equal(
            (true, false, true),
            (Ui_AgreementPopup.Agreemented(), Ui_AgreementPopup.IsDayPush(), Ui_AgreementPopup.IsNightPush()));
        Assert.Null(MainManager.Popup.GetPopup<Ui_AgreementPopup>());
    }
}
