using System.Numerics;
using baseballplay;

namespace LateInnings.Earlier;

public sealed class WindowTests : DriverStand
{
    private readonly WindowDriver driver = new();

    private BallPlayManager Match => driver.Match;

    private Ui_InGameControllWindow Window => driver.Window;

    [Fact]
    public void Score_count_clock_and_cards_follow_a_half_inning()
    {
        driver.Watch(match => driver.IsPitchAsked && match.nOutCount == 0 && match.bTopInning);
        var (half, counts, batters) = (Match.bTopInning, new HashSet<string?>(), new HashSet<int>());
        while (Match.bTopInning == half && !driver.Live.IsOver)
        {
            driver.Wait(0.5f);
            if (!driver.IsPitchAsked)
                continue;
            Assert.Equal($"03_{Match.nStrikeCount}_{Match.nBallCount}_{Match.nOutCount}", Motion(Window.BallCountSpineAni));
            Assert.Equal($"{Match.nGameScore[0]}:{Match.nGameScore[1]}", $"{Window.MyScoreText.Text}:{Window.OpponentScoreText.Text}");
            Assert.Equal($"{Match.nInningCount}TH", Window.InningText.Text);
            Assert.Matches("^Timer : [4-8]$", Window.TimerText.Text);
            Assert.Equal(Ui_IngamePlayerCard.InfoOf(Match.batter.pBatter.curCard)!.playerData, Window.HitterCard.PlayerCardInfo!.playerData);
            counts.Add(Motion(Window.BallCountSpineAni));
            batters.Add(Match.batter.pBatter.curCard!.cardDataIndex);
        }

        Assert.True(counts.Count > 2 && batters.Count > 1, $"{counts.Count} counts, {batters.Count} batters");
    }

    [Fact]
    public void A_drag_moves_the_bat_and_letting_go_hits_the_pitch()
    {
        driver.TakeOver(static match => match.bMyTurn);
        driver.Press(Driver.Free);
        driver.MoveBy(new Vector2(400, -40));
        var zone = BallPlayManager.Hud.Control.zone;
        Assert.Equal((93, -40), (zone.batterCursorX, zone.batterCursorY));

        driver.MoveBy(new Vector2(-400, 40));
        driver.SwingAtPitch(1);
        driver.Until(() => Match.batter.bHitted, 2);
    }

    [Fact]
    public void The_pad_leads_into_a_bunt_beyond_its_upper_end()
    {
        driver.TakeOver(static match => match.bMyTurn);
        driver.Press(driver.Root.Find("adjustButton")!);
        driver.MoveBy(new Vector2(0, 544));
        Assert.False(Match.batter.bBunt);
        driver.MoveBy(new Vector2(0, 2));
        Assert.True(Match.batter.bBunt);

        driver.Lift();
        Assert.True(driver.Batting.toggle.IsOn);
        driver.Press(Driver.Free + new Vector2(200, 200));
        driver.Until(() => Match.batter.bBuntHit);
    }

    [Fact]
    public void The_window_copes_with_no_hitter_and_counts_emoticons_from_one()
    {
        driver.TakeOver(static _ => true);
        Window.SetPlayerIveInfo(Match.pitcher.pPitcher.curCard, null);
        Assert.False(Window.PitcherAndHitterObj.IsOn || Window.OnlyHitterObj.IsOn);

        Assert.Equal([1, 2, 3, 4, 5], Window.EmoticonObjects.Select(Window.GetEmoticonNumber));
        driver.Tap("emoticonButton");
        Assert.True(Window.EmoticonSelectLayout.IsOn);
        driver.Tap(Window.EmoticonObjects[2]);
        Assert.False(Window.EmoticonSelectLayout.IsOn);
    }

    [Fact]
    public void Of_equal_fielders_the_first_is_the_worst_and_none_the_best()
    {
        driver.TakeOver(static _ => true);
        for (var position = 1; position < 9; position++)
            BallPlayManager.Teams.GetFielder_Position(position)!.defenseRating = 50;
        var lineUp = driver.Find<Ui_LineupInfo>();
        lineUp.SetDefenseView();

        var marked = Assert.Single(lineUp.DefenseViewCardFrame, static card => card.bBestOrWorst);
        Assert.Equal((1, "WORST"), (marked.position, marked.bestOrWorstText!.Text));
    }

    [Fact]
    public void It_can_be_destroyed_in_mid_motion()
    {
        driver.TakeOver(static match => match.bMyTurn);
        driver.Find<Ui_LineupInfo>().SetBatterOrderView(8);
        driver.Find<Ui_BatTimingBar>().Init(Match.batter, immediate: false, addVision: 1);
        driver.Tap("adjustButton");
        driver.Root.Destroy();
        driver.Until(() => Driver.Call >= 0);
    }
}
