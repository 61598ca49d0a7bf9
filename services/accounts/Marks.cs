namespace LateInnings.Services;

/// <summary>What the game leaves here to find again: switches that stay on once they are pushed, and texts of its own.</summary>
internal static class Marks
{
    public static void Map(Routes routes)
    {
        routes.Get("/user/switches", GetSwitches);
        routes.Post<PushSwitchRequest>("/switch/push", PushSwitch);
        routes.Post<RecordKey>("/user/GetKeyValue", GetText);
        routes.Post<RecordPacket>("/user/saveKeyValue", SaveText);
    }

    private static GetUserSwitchesResponse GetSwitches(Visit visit) => new()
    {
        Result = new GetSwitchesResult { Switches = [.. visit.Account.Switches.Select(Describe)] },
    };

    private static SwitchEntryDto Describe(int number) => new() { SwitchId = number, IsPushed = true };

    private static PushSwitchResponse PushSwitch(Visit visit, PushSwitchRequest request) => new()
    {
        Result = new PushSwitchResult
        {
            IsAlreadyPushed = !visit.Account.Switches.Add(request.SwitchId),
            SiwtchEntry = Describe(request.SwitchId),
        },
    };

    private static RecordPacket GetText(Visit visit, RecordKey request) => new()
    {
        Key = request.Key,
        Value = visit.Records.Texts.Find(KeptText.KeyOf(visit.Account, request.Key))?.Text!,
    };

    private static object SaveText(Visit visit, RecordPacket request)
    {
        // Never refused, because a match would wait for it: what is too long is simply not kept.
        if (request.Value.Length <= KeptText.Longest)
        {
            visit.Records.Texts.Put(KeptText.KeyOf(visit.Account, request.Key), new KeptText(request.Value));
        }

        return new SavedReply();
    }

    private sealed class SavedReply : CamelReply;
}
