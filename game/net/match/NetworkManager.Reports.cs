namespace LateInnings;

/// <summary>Requests that are sent until they are answered, in this run of the game or a later one.</summary>
public partial class NetworkManager
{
    private const string MissionPath = "/mission/update", RecordPath = "/user/saveKeyValue", LinkPath = "/auth/link";

    /// <param name="failed">Tells the player, who waits for it. Nobody hears of the others.</param>
    private void Report(string path, object request, Action<long, string>? failed = null)
    {
        var report = new KeptReport(DVRNPacket.NewId(), path, JsonHelper.SerializeObject(request));
        KeptReports.Add(report);
        Queue(report, failed ?? ReleaseQuietly).isLoading = failed != null;
    }

    /// <summary>Sends whatever has no answer yet.</summary>
    private void ReportAgain() => KeptReports.All.ForEach(report => Queue(report, ReleaseQuietly).isLoading = false);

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
