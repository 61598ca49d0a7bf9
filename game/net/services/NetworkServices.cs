using System.Text;

namespace LateInnings;

/// <summary>
/// The calls of the game server: how each is sent, and who learns how it ended. An answer to a packet that was let go
/// meanwhile reaches nobody, and so does its failure.
/// </summary>
public partial class NetworkServices : Component
{
    /// <summary>Seconds without a connection before the player is told.</summary>
    private const float PatienceTime = 5;
    /// <summary>Seconds in which the player sees that something ended, before a start anew.</summary>
    private const float ExpiryTime = 3.5f;

    public float NetworkErrorPopupCalcTime;
    public bool ViewNetworkErrorPopup;
    /// <summary>The message that there is no connection is on screen; it goes when the line is back.</summary>
    private bool isTroubleShown;
    public bool isNetworkError;
    public StringBuilder strPathBuilder = new();

    /// <summary>The packet that is being sent just now; none while a call goes out beside the queue.</summary>
    private NetworkManager.DVRNPacket? packetInHand;

    private static LocalizationManager Texts => MainManager.Localization;

    /// <summary>Lets a packet ask its question, the first time or once more.</summary>
    public void Send(NetworkManager.DVRNPacket packet)
    {
        packetInHand = packet;
        packet.sendings++;
        try
        {
            packet.ActiveAction();
        }
        finally
        {
            packetInHand = null;
        }
    }

    protected override void Step()
    {
        if (!isNetworkError || !ViewNetworkErrorPopup || (NetworkErrorPopupCalcTime += Clock.StepLength) < PatienceTime)
            return;
        NetworkErrorPopupCalcTime = 0;
        ViewNetworkErrorPopup = false;
        isTroubleShown = true;
        MainManager.Platform.FirebaseLogEvent("Network_Disconnect_Popup_01");
        MainManager.Popup.OpenPopup<Ui_MessagePopup>(system: true)?.SetMessagePopupNonBuddleNoExitButton(
            Texts.GetLocalizationIncludeBuild("Popup.Title.ConnectionError"),
            Texts.GetLocalizationIncludeBuild("Info.DisconnectServer"),
            [new(Texts.GetLocalizationIncludeBuild("ButtonTxt.Retry"), Ui_MessagePopup.ButtonSelection.Red, WaitOn)]);
    }

    /// <summary>The queue sends again by itself. If that doesn't help either, the message comes back.</summary>
    private void WaitOn()
    {
        ViewNetworkErrorPopup = isNetworkError;
        NetworkErrorPopupCalcTime = 0;
        isTroubleShown = false;
        MainManager.Popup.ClosePopup<Ui_MessagePopup>(system: true);
    }

    private void Get(string path, Action<string> successCallback, Action<long, string>? errorCallback)
    {
        if (MakeHeaders(withToken: true) is { } headers)
            Run(GetRequest(MakeAddress(path), headers, successCallback, errorCallback));
    }

    private void Post(
        string path, object? request, Action<string> successCallback, Action<long, string>? errorCallback,
        bool withToken = true) => PostText(
        path, request == null ? "" : JsonHelper.SerializeObject(request), successCallback, errorCallback, withToken);

    private void PostText(
        string path, string body, Action<string> successCallback, Action<long, string>? errorCallback, bool withToken = true)
    {
        if (MakeHeaders(withToken) is { } headers)
            Run(PostRequest(MakeAddress(path), body, headers, successCallback, errorCallback));
    }

    private string MakeAddress(string path) => strPathBuilder.Clear().Append(GameConfig.GameServerURL).Append(path).ToString();

    /// <summary>None while nobody is logged in: then nothing is sent, and the queue tries again later.</summary>
    private Dictionary<string, string>? MakeHeaders(bool withToken)
    {
        var headers = new Dictionary<string, string>
        {
            ["X-Request-Id"] = packetInHand?.requestId ?? NetworkManager.DVRNPacket.NewId(),
        };
        if (!withToken)
            return headers;
        var token = MainManager.MyInfo.MyToken;
        headers["Authorization"] = $"Bearer {token}";
        return token == "" ? null : headers;
    }

    private IEnumerator<Wait> PostRequest(
        string url, string body, Dictionary<string, string> headers, Action<string> successCallback,
        Action<long, string>? errorCallback) =>
        Exchange(WebCall.Post(url, body), headers, successCallback, errorCallback);

    private IEnumerator<Wait> GetRequest(
        string url, Dictionary<string, string> headers, Action<string> successCallback, Action<long, string>? errorCallback) =>
        Exchange(WebCall.Get(url), headers, successCallback, errorCallback);

    private IEnumerator<Wait> Exchange(
        WebCall call, Dictionary<string, string> headers, Action<string> successCallback, Action<long, string>? errorCallback)
    {
        var packet = packetInHand;
        foreach (var (name, value) in headers)
            call.Header(name, value);
        yield return Wait.For(call.Send());
        if (packet != null && packet != Get<NetworkManager>()?.SendPacket)
            yield break;

        // A server that refuses is there as well.
        if (call.Outcome != WebOutcome.NoAnswer)
            TakeConnection(call);
        if (call.Outcome == WebOutcome.Success)
        {
            successCallback(call.Text);
        }
        else if (packet == null)
        {
            errorCallback?.Invoke(call.Status, call.Text);
        }
        else
        {
            if (call.Method == HttpMethod.Post)
                MainManager.Popup.Block(false);
            if (call.Outcome == WebOutcome.ErrorStatus)
                Get<NetworkManager>()?.NoteFailure(packet);
            NetworkErrorProcess(call.Status, call.Text, errorCallback);
        }
    }

    private void TakeConnection(WebCall call)
    {
        if (ViewNetworkErrorPopup && call.Method == HttpMethod.Get)
            MainManager.Platform.FirebaseLogEvent("Network_Disconnect_Popup_02");
        ViewNetworkErrorPopup = isNetworkError = false;
        NetworkErrorPopupCalcTime = 0;
        if (isTroubleShown)
            WaitOn();
    }
}
