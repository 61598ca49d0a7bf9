/*
 * Checks what is remembered on the device and for whom: values under a player's prefix, kept
 * reports, unsent battle results, client marks and the screen's shape. Memory.Initialize chooses
 * whose values are read, so tests switch the player first and then compare what GameConfig,
 * KeptReports and RestoreBattleEnd return. The prefix is static, which is why Dispose clears it.
 */
using LateInnings.App;

namespace LateInnings.Tests;

public sealed class MemoryTests : IDisposable
{
    private readonly PlayerStand stand = new();

    public void Dispose()
    {
        Memories.SetPrefix("");
        stand.Dispose();
    }

    [Fact]
    public void Each_player_has_his_own_values_and_the_last_ones_are_there_before_a_login()
    {
        Memory.Initialize();
        GameConfig.SetLatestTier(4);
        // Without a login the prefix is 0, and it stands in front of the key.
        Assert.Equal("4", Preferences.GetText("0ArenaTier"));

        Memories.SetPrefix("77");
        Assert.Equal(-1, GameConfig.GetLatestTier());
        // Goes back from prefix 77 to the one of the last Initialize, where the 4 was stored.
        Memory.InitializeByLastUser();
        Assert.Equal(4, GameConfig.GetLatestTier());
    }

    [Fact]
    public void Clubs_of_two_servers_that_have_the_same_number_share_nothing()
    {
        // What an earlier version kept is found by the first.
        Preferences.Set("1001ArenaTier", "4");
        Preferences.Set("LastUserId", "1001");
        var report = new KeptReport("1", "/user/saveKeyValue", "{}");
        // Both clubs have the id 1001, and only the token tells them apart. In round one "home"
        // takes over the old tier 4, in round two the friend's club sees neither tier nor reports,
        // and in rounds three and four each finds the one report it left itself. Initialize
        // returns false only in the first round, where the club hasn't changed.
        foreach (var (token, isOther, tier, reports) in ((string, bool, int, int)[])
            [("home", false, 4, 0), ("friend's", true, -1, 0), ("home", true, 4, 1), ("friend's", true, -1, 1)])
        {
            MainManager.MyInfo.SetMyInfo(new UserMyInfoResponse { userId = 1001 });
            MainManager.MyInfo.SetMyToken(token);
            Assert.Equal(isOther, Memory.Initialize());
            Assert.Equal((tier, reports), (GameConfig.GetLatestTier(), KeptReports.All.Count));
            Assert.Equal(reports, RestoreBattleEnd.Load("1001").Count);
            // Clearing before adding keeps the count at one for each club, however often it comes
            // back.
            KeptReports.Remove(static _ => true);
            KeptReports.Add(report);
            RestoreBattleEnd.Save(new BattleEndRequest { RoomName = "1" }, "1001");
        }
    }

    [Fact]
    public void A_text_that_is_no_number_counts_as_none()
    {
        Memories.EncodeFloat("share", 0.5f);
        Memories.EncodeString("count", "many");
        Assert.Equal(0.5f, Memories.DecodeFloat("share"));
        // A stored text that is no number gives 0, not the 7 passed along; that default is for
        // missing keys only.
        Assert.Equal((0, 7), (Memories.DecodeInt("count", 7), Memories.DecodeInt("other", 7)));
    }

    /// <summary>
    /// The first text makes the parser fail, while "null" is valid JSON that yields no object, so
    /// each takes its own way to the fresh start.
    /// </summary>
    [Theory]
    [InlineData("{")]
    [InlineData("null")]
    public void Marks_of_this_device_that_cant_be_read_begin_anew(string stored)
    {
        Preferences.Set("ClientCheckValues", stored);
        ClientCheckValues.Read();
        Assert.True(ClientCheckValues.Instance.isFirstAutoPitchingMode);
        Assert.NotEqual(stored, Preferences.GetText("ClientCheckValues"));
    }

    [Fact]
    public void Every_result_waits_for_its_own_player()
    {
        var request = new BattleEndRequest
        {
            RoomName = "12",
            BattleResultType = 1,
            BattleProfile = new() { Hit = 3 },
            Data = "old",
        };
        RestoreBattleEnd.Save(new BattleEndRequest { RoomName = "11" }, "5");
        RestoreBattleEnd.Save(new BattleEndRequest { RoomName = "12" }, "6");
        RestoreBattleEnd.Save(new BattleEndRequest { RoomName = "12" }, "5");
        // The same room and player again: the later result replaces the earlier one in its place,
        // so the list stays 11, 12.
        RestoreBattleEnd.Save(request, "5");

        Assert.Equal(["11", "12"], RestoreBattleEnd.Load("5").Select(static report => report.RoomName));
        var kept = RestoreBattleEnd.Load("5")[1];
        Assert.Equal((1, 3), (kept.BattleResultType, kept.BattleProfile!.Hit));
        // The kept Data is the whole request as JSON, encrypted with the player's id as key, and
        // not the "old" that the request came with.
        Assert.Equal(JsonHelper.SerializeObject(request), CipherHelper.AESDecrypt128(kept.Data, "5"));

        RestoreBattleEnd.Delete("12", "5");
        RestoreBattleEnd.Delete("11", "5");
        // Deleting a result that is already gone must do no harm.
        RestoreBattleEnd.Delete("11", "5");
        Assert.Empty(RestoreBattleEnd.Load("5"));
        Assert.Single(RestoreBattleEnd.Load("6"));
    }

    [Fact]
    public void A_result_that_the_disk_refuses_is_saved_when_there_is_room()
    {
        LoggedErrors.Expect("todaypopupmaker");
        // A folder with the name of the file to be written makes the save fail. The result then
        // waits in memory until SaveRefused can write it, and that returns true once it has.
        var obstacle = Directory.CreateDirectory(DataFolder.File("todaypopupmaker.dat.new"));
        RestoreBattleEnd.Save(new BattleEndRequest { RoomName = "11" }, "5");
        Assert.False(RestoreBattleEnd.SaveRefused());

        obstacle.Delete();
        Assert.True(RestoreBattleEnd.SaveRefused());
        Assert.Single(RestoreBattleEnd.Load("5"));
    }

    [Fact]
    public void Screens_are_told_apart_by_their_shape()
    {
        // Height to width is 1.78, 1.6, 1.33 and 2.17 here; the shape decides, not the number of
        // pixels.
        foreach (var (width, height, kind) in ((int, int, (bool Old, bool Pad, bool Tablet))[])
        [
            (1080, 1920, (true, false, false)), (1200, 1920, (true, true, true)), (1536, 2048, (true, true, false)),
            (1080, 2340, (false, false, false)),
        ])
        {
            Phone.Set(width, height);
            Resolution.CheckPad();
            Assert.Equal(kind, (Resolution.Old_HD, Resolution.iPad, Resolution.Tablet));
        }
        // The flags are static, so they are computed again for the usual screen.
        Phone.Set();
        Resolution.CheckPad();
    }
}
