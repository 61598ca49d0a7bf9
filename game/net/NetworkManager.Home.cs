namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_HomeUpdate() { }

    public void RES_HomeUpdate(object[] parameter) { }

    public void CheckNoticeEvent() { }

    private IEnumerator<Wait> homeUpdateProcess(UpdateHomeResponse reply)
    {
        yield break;
    }

    private IEnumerator<Wait> homeUpdateProcessStep1(UpdateHomeResponse reply)
    {
        yield break;
    }

    private void applyServerSetting(ServerSettingsEntry entry) { }

    private void arenaInformationDone() { }

    private void weeklyLeagueDone() { }

    private IEnumerator<Wait> homeUpdateProcessStep3()
    {
        yield break;
    }

    private IEnumerator<Wait> SendShopUpdate()
    {
        yield break;
    }

    private IEnumerator<Wait> CheckNoticeEventEx()
    {
        yield break;
    }
}
