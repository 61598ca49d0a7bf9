namespace LateInnings;

/// <summary>Requests that are sent until they are answered, in this run of the game or a later one.</summary>
public partial class NetworkManager
{
    private const string MissionPath = "/mission/update", RecordPath = "/user/saveKeyValue", LinkPath = "/auth/link";

    /// <param name="failed">Tells the player, who waits for it. Nobody hears of the others.</param>
    private void Report(string path, object request, Action<long, string>? failed = null)
    {
        // Only progress adds up. Everything else is told whole: what still waits is out of date.
        if (path != MissionPath)
            KeptReports.Remove(other => other.Path == path);
        var report = new KeptReport(DVRNPacket.NewId(), path, JsonHelper.SerializeObject(request));
        KeptReports.Add(report);
        Queue(report, failed ?? ReleaseQuietly).isLoading = failed != null;
    }

    /// <summary>Sends whatever has no answer yet and isn't on its way.</summary>
    private void ReportAgain()
    {
        foreach (var report in KeptReports.All.Where(report => !IsOnItsWay(report)))
            Queue(report, ReleaseQuietly).isLoading = false;
    }

    private bool IsOnItsWay(KeptReport report) =>
        SendPacket?.requestId == report.Id || packetQueue.Any(packet => packet.requestId == report.Id);

    private DVRNPacket Queue(KeptReport report, Action<long, string> failed)
    {
        var packet = Queue(
            report.Path switch
            {
                MissionPath => RES_MissionUpate,
                LinkPath => RES_LinkAuthToGameServer,
                _ => RES_UserRecordSave,
            },
            (answered, refused) => DVRNNetworkServices.Report(
                report,
                text =>
                {
                    Forget(report);
                    answered(text);
                },
                refused),
            (status, text) =>
            {
                if (IsRefusal(status))
                    Forget(report);
                else
                    isInDoubt = true;
                failed(status, text);
            });
        packet.requestId = report.Id;
        return packet;
    }

    private void Forget(KeptReport report)
    {
        KeptReports.Remove(other => other.Id == report.Id);
        if (!isInGamePlaying)
            App.Memory.Flush();
    }
}
