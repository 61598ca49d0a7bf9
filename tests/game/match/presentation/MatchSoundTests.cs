/*
 * Checks which clips sound during a match by reading their names from the sound sources of the
 * current world. Playing is a snapshot of one moment; Listen advances the world and adds each
 * snapshot to heard, so clips that have ended meanwhile are still known. Sound is switched on
 * through the static Mode.bSoundOn once the match or table has been built. Tests of a single
 * moment use Playing, those of a stretch of time use heard.
 */
using static LateInnings.WinningSoundManager.WinningCheck;

namespace LateInnings.Tests.Match;

public sealed class MatchSoundTests
{
    /// <summary>
    /// Only grows, across as many calls of Listen as a test makes; xUnit builds a new instance for
    /// each case, so it starts empty.
    /// </summary>
    private readonly HashSet<string> heard = [];

    private static IEnumerable<string> Playing =>
        World.Current.FindAll<SoundSource>().SelectMany(static source => source.Playing).Select(static sound => sound.Clip.Name);

    /// <summary>
    /// The first pitch is left alone and called a strike, the second is hit. With sound off the
    /// same course must leave heard empty, and the list of wanted names is then empty too.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_strike_and_a_hit_are_heard_only_with_the_sound_on(bool isOn)
    {
        var mound = new Mound(myTurn: true);
        Mode.bSoundOn = isOn;
        // Whatever started while the match was being set up is silenced, so only the two pitches
        // are judged.
        World.Current.FindAll<SoundSource>().ForEach(static source => source.Stop());

        mound.Throw(0, 0);
        Listen(() => mound.Pitcher.checkCountDone);
        Listen(() => mound.Manager.eventProcess == EventProcessType.PitchTimer);
        mound.Throw(0, 0);
        // The swing has to wait until the ball is close enough to be hit well.
        Listen(() => mound.Pitcher.getHitRate() >= 0.925f);
        mound.Batter.SwingAction2();
        Listen(() => mound.Manager.playState == PlayState.PLAY_FIELDING_VIEW);
        Listen(() => mound.Manager.eventProcess == EventProcessType.PitchTimer);

        if (!isOn)
            Assert.Empty(heard);
        // The digit after Strike matters: without it the pattern would also accept the call of a
        // strikeout.
        foreach (var wanted in isOn ? (string[])["^Fastball", "^Mitt_New", @"^Strike\d", "Hit", "^WAWA|^EE"] : [])
            Assert.Contains(heard, name => System.Text.RegularExpressions.Regex.IsMatch(name, wanted));
    }

    [Fact]
    public void A_pitch_rushes_by_until_it_is_in_the_mitt()
    {
        var mound = new Mound(myTurn: true);
        Mode.bSoundOn = true;

        mound.Throw(0, 0);
        // The wait ends on the very poll at which the mitt is first heard. The pitch must be
        // sounding at that moment, so the snapshot is asked and not heard.
        Listen(static () => Playing.Any(static name => name.StartsWith("Mitt_New", StringComparison.Ordinal)));

        Assert.Contains(Playing, static name => name.StartsWith("Fastball", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(0, "Strike")]
    [InlineData(2, "StrikeOut")]
    public void A_strike_is_called_although_a_steal_turns_the_view_away(int strikes, string call)
    {
        var mound = new Mound(myTurn: true);
        Mode.bSoundOn = true;
        mound.Manager.nStrikeCount = strikes;

        mound.Throw(0, 0);
        mound.AwaitCall();
        // The steal comes right after the call is due, when the view turns to the field and could
        // cut the voice off.
        mound.Manager.field.setStealState();
        var until = Clock.Now + 1;
        Listen(() => Clock.Now > until);

        // Clips come in numbered variants, so the digits 1 and 2 are cut off and the rest compared
        // in full; "Strike" and "StrikeOut" are thus kept apart.
        Assert.Contains(heard, name => name.TrimEnd('1', '2') == call);
    }

    /// <summary>
    /// The plain out call that follows the double play call must be dropped, leaving one voice. The
    /// crowd's "EE" comes later, so it is waited for.
    /// </summary>
    [Fact]
    public void The_umpire_calls_a_double_play_once_and_the_crowd_answers()
    {
        _ = new Mound(myTurn: true);
        Mode.bSoundOn = true;

        voiceManager.Instance.PlaySound(SoundType.DoublePlayCall, 0);
        voiceManager.Instance.PlaySound(SoundType.OutCall, 0);

        Assert.Single(voiceManager.Instance.source!.Playing);
        Listen(static () => Playing.Contains("EE"));
    }

    [Fact]
    public void A_match_is_as_loud_as_the_options_say()
    {
        // Stored before the match is built, so that it is there when the sound sources are set up.
        // The umpire's voice then plays at 0.5 and the ground's music at 0.2.
        Preferences.Set("MasterVolumeValue", 0.5f);
        _ = new Mound(myTurn: true);
        Mode.bSoundOn = true;
        voiceManager.Instance.PlaySound(SoundType.BallCall, 0);
        GroundSoundManager.Instance.PlayMusic(0, true);

        Assert.Equal(0.5f, voiceManager.Instance.source!.Playing[^1].Volume);
        Assert.Equal(0.2f, GroundSoundManager.Instance.source!.Playing[^1].Volume);
    }

    [Fact]
    public void Taking_the_match_apart_ends_its_sounds_and_those_that_were_to_come()
    {
        var match = new Mound(myTurn: true).Manager;
        Mode.bSoundOn = true;
        GroundSoundManager.Instance.PlayMusic(0, true);
        soundmanager.Instance.PlaySound(SoundType.BigWawa_Long, 0);
        voiceManager.Instance.PlaySound(SoundType.HomerunCall, 3);
        // Proves that there is something to silence. It reads the snapshot, so heard is still
        // empty when the match is taken apart.
        Assert.Contains(Playing, static name => name.StartsWith("GrandSlam", StringComparison.Ordinal));

        match.unloadGameResources(true, null);
        // Some time passes before listening starts, and then two seconds are watched, so that a
        // delayed sound which survived would show up.
        World.Current.Run(60);
        var until = Clock.Now + 2;
        Listen(() => Clock.Now > until);

        Assert.Empty(heard);
    }

    /// <summary>
    /// The kind depends on more than the result. A lead of 6 to 1 and one of 1 to 0 differ although
    /// both are won in the field, and a defeat by one run gets another jingle depending on who was
    /// batting. A draw gives None, and then nothing may be played.
    /// </summary>
    [Theory]
    [InlineData(false, 6, 1, false, 3, WIN_ScoreGab)]
    [InlineData(false, 1, 0, false, 3, WIN_PitcherWin)]
    [InlineData(true, 1, 0, true, 3, WIN_HomeRunWin)]
    [InlineData(true, 10, 0, false, 3, WIN_Random)]
    [InlineData(true, 0, 1, false, 1, DEFEAT_CloseLose)]
    [InlineData(false, 0, 1, false, 1, DEFEAT_EasyStadium)]
    [InlineData(false, 0, 3, false, 3, DEFEAT_Random)]
    [InlineData(false, 2, 2, false, 3, None)]
    public void The_jingle_fits_the_end(
        bool batting, int mine, int other, bool byHomeRun, int stadium, WinningSoundManager.WinningCheck kind)
    {
        _ = new MatchTable();
        var jingles = WinningSoundManager.GetInstance!;
        Mode.bSoundOn = true;

        jingles.WinningSoundCheck(batting, mine, other, byHomeRun, byHomeRun, false, stadium, false);
        jingles.PlaySound();

        Assert.Equal(kind, jingles.winCheck);
        Assert.Equal(kind != None, Playing.Any(static name => name.StartsWith("Jingle_", StringComparison.Ordinal)));
    }

    /// <summary>
    /// The bundles are removed before the table is opened, since that is when the park is built.
    /// Stadium 5 then shows "stand_1", and the jingle falls back to Jingle_026 instead of staying
    /// silent.
    /// </summary>
    [Fact]
    public void Without_their_bundles_the_first_stadium_and_the_plain_jingle_stand_in()
    {
        var table = new MatchTable();
        MainManager.AssetBundle.RemoveAssetBundle("stadium05_stadiumdata");
        MainManager.AssetBundle.RemoveAssetBundle("extrasound03");
        Mode.CurrentStadium = 5;
        Preferences.Set("SoundFXOnOff", 1);
        table.Open();
        Mode.bSoundOn = true;

        WinningSoundManager.GetInstance!.WinningSoundCheck(true, 4, 2, false, false, false, 5, false);
        WinningSoundManager.GetInstance.PlaySound();

        Assert.Contains(table.Manager.battingview.center.FindAll<ParkPicture>(), static piece => piece.Picture == "stand_1");
        Assert.Contains("Jingle_026", Playing);
    }

    /// <summary>
    /// The names are noted before the condition is asked, so the poll that ends the wait is
    /// included. The limit of 60 keeps a condition that never comes true from waiting for ever.
    /// </summary>
    private void Listen(Func<bool> until) => MatchTable.RunUntil(() =>
    {
        heard.UnionWith(Playing);
        return until();
    }, 60);
}
