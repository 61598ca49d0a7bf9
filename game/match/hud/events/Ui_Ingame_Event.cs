/*
 * Puts up the timed notices of a match: the half-inning banner, guide lines, player cards, runner
 * view, bat notice and network error. The banners, guide lines and bat notice run through the
 * routine ShowFor, while cards go through ShowPlayerInfo. A method that returns seconds has only
 * started its notice, so the caller has to do the waiting. View changes are passed on to the hud's
 * cross fade and skill notices to battingSkill. LoadEvent4UI has to run before Event4UI is asked
 * for the guide.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Banners, cards and changes of view. Operations with a result answer how many seconds to wait.</summary>
public class Ui_Ingame_Event : Component
{
    private const float FadeTime = 0.25f, BannerTime = 2, CardTime = 2.5f, WarningTime = 3;
    /// <summary>
    /// BatNoticeWait is the longest delay before the bat notice, not the time it stays up.
    /// </summary>
    private const float CardWait = 2, NoGuideWait = 1.5f, BatNoticeWait = 3, BatNoticeFade = 0.3f;

    /// <summary>The player has chosen a pitch.</summary>
    public static bool OppBatSelect;

    public UI_IngameBatterAndPitcher playerInfo = null!;
    public Ui_IngameRunnerCase runnerInfo = null!;
    public Ui_battingSkill battingSkill = null!;
    public Node inningBanner = null!, offenseBand = null!, defenseBand = null!, guide = null!, ui_network_error = null!;
    public Node ChangeBat = null!, openingSpr = null!;
    /// <summary>Which half it is, and whether the player bats in it.</summary>
    public Label[] inningText = [];
    public Label GuideText = null!;
    public Color offenseColor, defenseColor;
    /// <summary>
    /// Changes together with the switch of ui_network_error, and keeps a second error from starting
    /// while one is up.
    /// </summary>
    public bool bErrorShow;

    private Ui_Event4Guide? ui_event4_guide;
    private Routine? batNotice;

    private static ui_etc CrossFade => BallPlayManager.Hud.crossFade;

    public void PlayReady(BallPlayManager manager)
    {
        var half = manager.bTopInning ? "Ingame.InningTop" : "Ingame.InningBottom";
        inningText[0].Text = Util.GetStringKey_Ingame(half, inningText[0], false).Filled(manager.nInningCount);
        inningText[1].ShowText(manager.bMyTurn ? "Ingame.YourOffense" : "Ingame.YourDefense");
        inningText[1].Color = manager.bMyTurn ? offenseColor : defenseColor;
        (offenseBand.IsOn, defenseBand.IsOn) = (manager.bMyTurn, !manager.bMyTurn);
        Run(ShowFor(inningBanner, BannerTime, startAlpha: 0.5f));
    }

    public float GameGuideText(BallPlayManager manager, bool leadOff, int posY)
    {
        // Places the line even for a lead-off batter, who gets no text and only the 1.5 second
        // wait.
        guide.LocalPosition = new Vector3(0, posY, 0);
        if (leadOff)
            return NoGuideWait;
        var key = manager.bMyTurn ? "Ingame.YourOffense" : Mode.tutoMatch ? "Tutorial.TutorialMatch" : "Ingame.YourDefense";
        return ShowGuide(key, hold: 2.5f, upper: true);
    }

    /// <summary>
    /// Only events 0 and 3 have a line; any other number gives a null key, so nothing shows and the
    /// answer is 1.5 seconds.
    /// </summary>
    public float GameGuideText_EventGame(BallPlayManager manager, int event_num) =>
        ShowGuide(event_num switch { 0 => "EventInfo.GoalInfo", 3 => "EventInfo.VariousPitch", _ => null });

    /// <summary>
    /// The comparison must stay the first arm, or an unchanged movement would be announced again:
    /// Stop to Move tells of the new location, Move to Move stays silent.
    /// </summary>
    public float GameGuideText_EventGame2(Event2_MoveType cur, Event2_MoveType last) => ShowGuide(cur switch
    {
        _ when cur == last => null,
        Event2_MoveType.Stop => "EventInfo.PitchToTarget",
        Event2_MoveType.ScaleUpDown => "EventInfo.SizeChange",
        Event2_MoveType.Move => "EventInfo.LocationChange",
        Event2_MoveType.ScaleUpDown_Move => "EventInfo.SizeAndLocation",
        _ => null,
    });

    public float GameGuideText_EventGame3(BallPlayManager manager, int event_num) =>
        ShowGuide(event_num == 0 ? "EventInfo.GoalInfo" : null);

    /// <summary>The next guide line covers a thing of the park whole, where it would cut through it.</summary>
    public void LayGuideOver(Node thing)
    {
        // Goes from the main camera's screen to the interface's world, since the thing and the
        // guide are seen by different means. Only the height is taken over. GameGuideText sets the
        // guide's place itself, so calling it afterwards undoes this.
        var seen = CameraManager.GetMainCamera().ToScreen(thing.Position).AsVector2();
        guide.Position = guide.Position with { Y = Phone.ToWorld(seen).Y };
    }

    public float SetPlayerInfo(bool leadOff, CPlayer pitcher, CPlayer batter)
    {
        ShowPlayerInfo();
        soundmanager.Instance.PlaySound(SoundType.UiNewBatter, 0);
        playerInfo.SetHitterAndPitcher(pitcher.curCard, batter.curCard, pitcher, batter);
        BallPlayManager.Hud.Control.NewBatter();
        // The card is given 2.5 seconds but the caller waits 2, so play goes on half a second
        // before the card's time is up.
        return CardWait;
    }

    public float SetOnlyPitcherInfo(CPlayer pitcher)
    {
        ShowPlayerInfo();
        playerInfo.SetOnlyPitcher(pitcher.curCard);
        return CardWait;
    }

    public float SetOnlyHitterInfo(CPlayer batter)
    {
        ShowPlayerInfo();
        playerInfo.SetOnlyHitter(batter.curCard);
        return CardWait;
    }

    public void deactivePlayerInfo() => playerInfo.Node.IsOn = false;

    public void SetRunnerStateView(bool[] bOnBase, int outCount)
    {
        Run(ShowFor(runnerInfo.Node, BannerTime, startAlpha: 0));
        runnerInfo.SetRunnerCase(bOnBase, outCount);
    }

    public void ShowNetworkError()
    {
        // A repeated error neither restarts the animation nor adds a timer, so the three seconds
        // count from the first one.
        if (bErrorShow)
            return;
        ui_network_error.IsOn = bErrorShow = true;
        ui_network_error.Child("anim")?.Get<Figure>()?.Perform("Ui_Error_Message");
        After(WarningTime, errorInit);
    }

    public void errorInit() => ui_network_error.IsOn = bErrorShow = false;

    public void SePositiontNetworkUI(float pos_x, float pos_y, float pos_z)
    {
        // Moving the message also ends it, and a later ShowNetworkError brings it up at the new
        // place.
        errorInit();
        ui_network_error.LocalPosition = new Vector3(pos_x, pos_y, pos_z);
    }

    public void SetChangeView(int cameraState) => CrossFade.SetChangeView(cameraState);

    public void SetChangeViewNormalGame(BallPlayManager manager) => CrossFade.SetChangeViewNormalGame(manager);

    public void SetViewCapture(int cameraState, bool bActive) => CrossFade.SetViewCapture(cameraState, bActive);

    public void SetChangeViewTutoScene() => CrossFade.SetChangeViewTutoScene();

    public void BattingSkillInfo(bool bPitcher, int skill, int[] value, int level) =>
        battingSkill.InitSkillInfo(bPitcher, skill, value, level);

    public void AddSkillInfo(bool bPitcher, int skill, int[] value, int level) =>
        battingSkill.AddSkillInfo(bPitcher, skill, value, level);

    public void BattingSkillEnd() => battingSkill.EndSkillInfo();

    /// <summary>Tells of the opponent's new bat, but lets the player choose his pitch first.</summary>
    public void SetChangeTheBat()
    {
        // Stops a notice still under way, so that two routines don't work on ChangeBat at once.
        batNotice?.Stop();
        batNotice = Run(TellOfBat());
    }

    public void deactiveOpening() => openingSpr.IsOn = false;

    /// <summary>None: the banner of the half inning has said it all.</summary>
    public string? leadOffGuideText() => null;

    /// <summary>None: the guide line has no advice for a situation.</summary>
    public string? generalGuideText() => null;

    /// <summary>Does nothing: the fielders are read from the park's score board.</summary>
    public void SetDefenseView() { }

    /// <summary>Does nothing: so is the batting order.</summary>
    public void SetBatterOrderView(int curLineup) { }

    /// <summary>Does nothing: no line-up was shown.</summary>
    public void deactiveLineupInfo() { }

    public void LoadEvent4UI()
    {
        // The layout is looked up by the class's name, so renaming the class means renaming the
        // layout too. If none is found, the field stays null and the placing is skipped.
        ui_event4_guide = Bundle.Find<Layout>(nameof(Ui_Event4Guide))?.Create<Ui_Event4Guide>(Node);
        ui_event4_guide?.Node.LocalPosition = new Vector3(0, 200, 0);
    }

    public Ui_Event4Guide Event4UI() => ui_event4_guide!;

    /// <summary>
    /// The seconds include the fade in but not the fade out: with 2 and a fade of 0.25, the banner
    /// starts to leave at 2 and is gone at about 2.25.
    /// </summary>
    private static IEnumerator<Wait> ShowFor(Node banner, float seconds, float startAlpha, float fadeTime = FadeTime)
    {
        banner.IsOn = false;
        util_alpha.FadeIn(banner, fadeTime, startAlpha);
        yield return Wait.Seconds(seconds);
        util_alpha.FadeOut(banner, fadeTime);
    }

    private IEnumerator<Wait> TellOfBat()
    {
        var latest = Clock.Now + BatNoticeWait;
        // Ends at the pitch choice or after three seconds, whichever comes first; if OppBatSelect
        // is already true there is nothing to wait for.
        yield return Wait.Until(() => OppBatSelect || Clock.Now >= latest);
        // The fade in is added to the hold, 0.3 + 2 = 2.3 seconds, so the notice stands in full
        // for two.
        yield return Run(ShowFor(ChangeBat, BatNoticeFade + BannerTime, startAlpha: 0, BatNoticeFade));
    }

    private float ShowGuide(string? key, float hold = 2, bool upper = false)
    {
        if (key is null)
            return NoGuideWait;
        GuideText.Text = Util.GetStringKey_Ingame(key, GuideText, upper);
        soundmanager.Instance.PlaySound(SoundType.UiSound2, 0);
        Run(ShowFor(guide, hold, startAlpha: 0.5f));
        // The extra second covers the fade out and a short pause: a hold of 2 answers 3, and
        // GameGuideText's 2.5 answers 3.5.
        return hold + 1;
    }

    /// <summary>Each card gets its full time, however soon it follows the last.</summary>
    private void ShowPlayerInfo()
    {
        playerInfo.Node.ShowAnew();
        util_alpha.ShowFor(playerInfo.Node, CardTime);
        // The emoticons give way for the card's time less its leaving time.
        BallPlayManager.Hud.Emoji.MakeWay(CardTime - util_alpha.LeaveTime);
    }
}
