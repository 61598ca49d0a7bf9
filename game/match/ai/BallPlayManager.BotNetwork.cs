namespace baseballplay;

// A bot's connection, and when it gives up.
public partial class BallPlayManager
{
    public void addKarmaPoint(int point) { }

    public bool botGiveupCheck() => false;
    public void botGaraGiveup() { }
    public IEnumerator<Wait> botGaraGiveupProcess() { yield break; }
    public void botGaraInternetDisconnect() { }
    public IEnumerator<Wait> botGaraInternetDisconnectProcess() { yield break; }
    public IEnumerator<Wait> botgame_coverFocus(double seconds) { yield break; }
    public void karamInit() { }

    public void karmaBatterInit() { }
    public void checkKarmaState() { }
}
