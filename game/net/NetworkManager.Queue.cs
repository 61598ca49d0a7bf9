namespace LateInnings;

public partial class NetworkManager
{
    /// <summary>Seconds between the sendings of a match's report, which the player waits for.</summary>
    private const float ReportInterval = 5;
    private const float LeastAdsInterval = 1;

    /// <summary>Asks the server, and hands these two to the call.</summary>
    private delegate void Question(Action<string> answered, Action<long, string> failed);

    /// <summary>Seconds until the present packet is sent again; it has one of the three kinds of patience.</summary>
    private float ResendInterval =>
        isWaitBattleResultResponse ? ReportInterval
        : isWaitForAdsResponse ? Math.Max(LeastAdsInterval, GameConfig.Code307RetryMs / 1000f)
        : waitforResponse;

    public void AddPacket(DVRNPacket packet) => packetQueue.Enqueue(packet);

    /// <summary>Ends the wait for an answer. Whoever calls it lets go of <see cref="SendPacket"/> as well.</summary>
    public void ResponseComplete()
    {
        SendPacket?.RequestFuncDelete();
        isWaitBattleResultResponse = isWaitForResponse = isWaitForAdsResponse = false;
        MainManager.Popup.Block(false);
        if (MainManager.Popup.GetOpenPopup<Ui_NetworkLoadingPopup>() is { } popup)
            popup.ClosePopup();
    }

    public void StopProcess() => StopRoutines();

    /// <summary>Whether a request is under way, or waits for its turn, whose answer goes to this handler.</summary>
    public bool IsAsking(DVRNPacket.ResponseDVRNPacket response) =>
        SendPacket?.ResponseFunc == response || packetQueue.Any(packet => packet.ResponseFunc == response);

    /// <summary>Sends a waiting packet before all others, also the present one. False when no such packet waits.</summary>
    public bool LetPass(DVRNPacket.ResponseDVRNPacket response)
    {
        var first = packetQueue.FirstOrDefault(packet => packet.ResponseFunc == response);
        if (first == null)
            return false;
        PutFirst(first, SendPacket);
        return true;
    }

    /// <summary>Drops the packet whose turn is next.</summary>
    public void ManagerSendPacket() => packetQueue.TryDequeue(out _);

    protected override void Step()
    {
        UpdateSendPacket();
        UpdateCheckPacket();
        UpdateDoubt();
        UpdateDay();
    }

    /// <summary>The record in an answer, none when it holds no such thing.</summary>
    private static T? Read<T>(object[] parameter)
        where T : class => JsonHelper.ReadObject<T>((string)parameter[0], typeof(T).Name);

    /// <summary>
    /// Puts a question in the queue. Its packet is let go before the answer is read, so that no handler can hold up the next
    /// one.
    /// </summary>
    /// <param name="response">Takes the answer's text, and behind it the context.</param>
    /// <param name="ask">Runs at each sending.</param>
    /// <param name="failed">
    /// Hears of a refusal, in place of the player, and lets go of the packet; if it doesn't, the packet is sent again.
    /// </param>
    /// <param name="context">What the handler needs to know of the request.</param>
    private DVRNPacket Queue(
        DVRNPacket.ResponseDVRNPacket response, Question ask, Action<long, string>? failed = null, params object[] context)
    {
        failed ??= OpenNetworkErrorPopup;
        var packet = new DVRNPacket
        {
            ResponseFunc = response,
            RequestFunc = () => ask(text => Answer(response, text, context), failed),
        };
        AddPacket(packet);
        return packet;
    }

    private void Answer(DVRNPacket.ResponseDVRNPacket response, string text, object[] context)
    {
        Release();
        response([text, .. context]);
    }

    /// <param name="first">The packet that goes next.</param>
    /// <param name="second">The one behind it, if any.</param>
    private void PutFirst(DVRNPacket first, DVRNPacket? second)
    {
        DVRNPacket[] present = second == null ? [] : [second];
        packetQueue = new([first, .. present, .. packetQueue.Where(packet => packet != first)]);
        SendPacket = null;
    }

    /// <summary>
    /// What the player asks for doesn't wait behind a question that he doesn't see: he would tap again. That question is asked
    /// anew, since its answer would tell what was before. A search goes first, and leaves the screen free for cancelling.
    /// </summary>
    private void PassUnseen()
    {
        if (SendPacket is not { isLoading: true } && !Mode.bIngamePlaying && RunningSearch == null
            && packetQueue.FirstOrDefault(static packet => packet.isLoading) is { } asked)
            PutFirst(asked, SendPacket?.Renew());
    }

    /// <summary>Ends the present packet: the next one may go.</summary>
    private void Release()
    {
        ResponseComplete();
        SendPacket = null;
    }

    private void UpdateSendPacket()
    {
        PassUnseen();
        if (SendPacket != null || !packetQueue.TryDequeue(out var packet))
            return;
        SendPacket = packet;
        SetPatience();
        if (packet.isLoading && !Mode.bIngamePlaying)
            MainManager.Popup.OpenPopup<Ui_NetworkLoadingPopup>();
        DVRNNetworkServices.Send(packet);
    }

    private void UpdateCheckPacket()
    {
        if (SendPacket is not { } packet || (waitSeconds += Clock.StepLength) < ResendInterval)
            return;
        waitSeconds = 0;
        DVRNNetworkServices.Send(packet);
    }

    /// <summary>Counts anew towards the next sending: as usual, as for an ad's reward, or as for a match's report.</summary>
    private void SetPatience(bool ads = false, bool report = false)
    {
        (isWaitForResponse, isWaitForAdsResponse, isWaitBattleResultResponse) = (!ads && !report, ads, report);
        waitSeconds = 0;
    }

    /// <summary>One request: how to send it, and who takes the answer.</summary>
    public class DVRNPacket
    {
        public ResponseDVRNPacket? ResponseFunc;
        public Action? RequestFunc;
        /// <summary>Whether the player sees that something loads.</summary>
        public bool isLoading = true;
        /// <summary>The same each time it is sent, so that the server grants nothing twice.</summary>
        public string requestId = NewId();
        public int sendings;

        public delegate void ResponseDVRNPacket(object[] parameter);

        /// <summary>The same request, to which no earlier answer belongs.</summary>
        public DVRNPacket Renew() => (DVRNPacket)MemberwiseClone();

        public static string NewId() => Guid.NewGuid().ToString("N");

        public void ActiveAction() => RequestFunc?.Invoke();

        public void RequestFuncDelete() => RequestFunc = null;

        public void SetResponseFunc(ResponseDVRNPacket func) => ResponseFunc = func;

        public void AddRequestAction(Action action) => RequestFunc = action;
    }
}
