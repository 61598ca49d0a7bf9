/*
 * Plays matches between pairs of processes, each pair on its own local services, and reports
 * whether both sides saw the same match. Play splits the match numbers into shares and runs them
 * side by side; PlayShare starts the services for a share, logs two players in and has PlaySide
 * start one child per seat. The child is this same program, so its entry point must hand its
 * arguments to Serve, which plays the numbers in order and writes one line of JSON for each. These
 * lines are the only way back to the parent, which pairs them up and compares them.
 */
using System.Diagnostics;
using System.Text;
using System.Text.Json;
using LateInnings.Services;

namespace LateInnings.Season;

/// <summary>What one of the two processes of a pair is to play, and where.</summary>
internal sealed record DuelOrder(MatchPlan Plan, int Seat, int[] Numbers, string Relay, string Folder);

/// <summary>Matches between two processes on the real relay. Every third one has a bad line.</summary>
internal static class Duels
{
    /// <summary>
    /// The first argument of a child process. PlaySide writes it and Serve looks for it, so both
    /// must use the same word.
    /// </summary>
    private const string Role = "duellist";
    private const int MostPairs = 3;

    /// <summary>Plays the matches, tells what came of them, and answers whether all went well.</summary>
    public static bool Play(MatchPlan plan, int count, int first)
    {
        var watch = Stopwatch.StartNew();
        var pairs = Math.Min(count, Math.Clamp(Environment.ProcessorCount / 2, 1, MostPairs));
        // The size of a share is rounded up, so that no match is left over: 10 matches for 3 pairs
        // give (10 + 2) / 3 = 4, thus shares of 4, 4 and 2.
        var shares = Enumerable.Range(first, count).Chunk((count + pairs - 1) / pairs);
        var duels = Task.WhenAll(shares.Select(numbers => PlayShare(plan, numbers)))
            .Result.SelectMany(static share => share).ToList();
        var faults = duels.SelectMany(duel =>
            Faults(duel.One, duel.Two).Select(fault => $"match {duel.One.Number}: {fault}")).ToList();
        // A side that ends early leaves fewer results, and its share is cut to the matches that
        // both sides finished. Without this line such a loss would pass unnoticed, as Faults sees
        // complete pairs only.
        faults.AddRange(duels.Count < count ? [$"{count - duels.Count} matches weren't played"] : []);
        Console.WriteLine($"{duels.Count} matches between two processes in {watch.Elapsed.TotalSeconds:0} s");
        // Both sides of a match are in these groups, hence the halved count of matches; the other
        // sums are over both sides.
        foreach (var line in duels.SelectMany(static duel => new[] { duel.One, duel.Two }).GroupBy(static side => side.IsBadLine))
        {
            Console.WriteLine(
                $"  {line.Count() / 2} on a {(line.Key ? "bad" : "good")} line: " +
                $"{line.Sum(static side => side.Pitches)} pitches compared, " +
                $"{line.Sum(static side => side.Plays)} plays, {line.Sum(static side => side.Corrections)} corrected, " +
                $"{line.Sum(static side => side.Returns)} returns after a cut, " +
                $"{line.Sum(static side => side.Waits)} waits ran out");
        }

        faults.ForEach(Console.WriteLine);
        Console.WriteLine(faults.Count == 0 ? "None stuck, none invalid, none with different results."
            : $"{faults.Count} faults");
        return faults.Count == 0;
    }

    /// <summary>Plays one side when this process was started for it; false otherwise.</summary>
    public static bool Serve(string[] words)
    {
        if (words is not [Role, var text])
            return false;
        var order = JsonSerializer.Deserialize<DuelOrder>(text)!;
        // Each seat gets a data folder of its own, set before the first match, so that the two
        // processes don't write over each other's data.
        DataFolder.Path = Path.Combine(order.Folder, $"player{order.Seat}");
        // The parent parses each line of standard output as a result, so other output there would
        // break its reading.
        foreach (var number in order.Numbers)
            Console.WriteLine(JsonSerializer.Serialize(new Duellist(order, number).Play()));
        return true;
    }

    /// <summary>
    /// The second side sees the score mirrored: 5:3 for one must be 3:5 for two. The message turns
    /// the second score round, so that equal results would read alike.
    /// </summary>
    private static IEnumerable<string> Faults(DuelResult one, DuelResult two) =>
    [
        .. one.Faults, .. two.Faults,
        .. (one.Mine, one.Other) == (two.Other, two.Mine) ? (string[])[]
            : [$"{one.Mine}:{one.Other} here, {two.Other}:{two.Mine} there"],
    ];

    /// <summary>A pair has services of its own, since trials hold for all who play on them.</summary>
    private static async Task<List<(DuelResult One, DuelResult Two)>> PlayShare(MatchPlan plan, int[] numbers)
    {
        var folder = Directory.CreateTempSubdirectory("late-innings-duel-").FullName;
        try
        {
            // Declared inside the try, the services are disposed before the finally block deletes
            // the folder they work in.
            await using var services = await GameServices.Start(new() { Folder = folder, InformationPort = 0, NoticePort = 0 });
            // Both seats must run at the same time, since they play each other. WhenAll keeps the
            // order of the seats, so sides[0] is seat 1.
            var sides = await Task.WhenAll(((int[])[1, 2]).Select(async seat =>
                await PlaySide(new DuelOrder(plan, seat, numbers, await Admit(services.Addresses.Game, seat), folder))));
            return [.. sides[0].Zip(sides[1])];
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>Logs a player in, and answers the relay's address with his token.</summary>
    private static async Task<string> Admit(string server, int seat)
    {
        using var client = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        var login = new AuthLogInRequest { authUserRecord = new DvrnAuthUserRecord { uid = $"duellist{seat}" }, Country = "US" };
        using var body = new StringContent(JsonHelper.SerializeObject(login), Encoding.UTF8);
        var answer = await (await client.PostAsync(server + "/auth/login", body)).Content.ReadAsStringAsync();
        var token = JsonHelper.DeserializeObject<AuthLogInResult>(answer)!.accessToken;
        // The token is escaped, because characters such as + and & have a meaning of their own in
        // a query.
        return $"{server}/relay?access_token={Uri.EscapeDataString(token)}";
    }

    private static async Task<List<DuelResult>> PlaySide(DuelOrder order)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, [Role, JsonSerializer.Serialize(order)])
            { RedirectStandardOutput = true };
        using var side = Process.Start(start)!;
        var results = new List<DuelResult>();
        // The loop ends when the child closes its output, which it does at the latest when it
        // exits.
        while (await side.StandardOutput.ReadLineAsync() is { } line)
        {
            results.Add(JsonSerializer.Deserialize<DuelResult>(line)!);
            if (Trace.IsWanted)
                Console.WriteLine(line);
        }

        return results;
    }
}
