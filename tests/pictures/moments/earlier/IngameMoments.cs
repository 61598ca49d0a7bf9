/*
 * Plays an earlier match display up to a chosen situation and holds it there for a picture. The
 * base class makes a new driver for each scene, runs the scene's action on it and passes on its
 * live display, with earlier_ingame_ before the name. A scene first plays until a condition on the
 * match or the screen holds, then switches on or taps what it wants to show. The waits that follow
 * decide how far the animations have got, so changing one changes the picture.
 */
using System.Numerics;
using baseballplay;
using LateInnings.Earlier;

namespace LateInnings.Pictures;

internal sealed class IngameMoments() : EarlierMoments<IngameDriver>("earlier_ingame")
{
    protected override Dictionary<string, Action<IngameDriver>> Scenes => new()
    {
        ["batting"] = static driver =>
        {
            // Waits for the player's side at bat with a strike counted and a runner on first base,
            // since that runner is tapped below.
            driver.PlayToPitch(static match => match.bMyTurn && match.nStrikeCount > 0 && match.field.run.bOnBase[0]);
            var board = driver.UI.scoreBoard;
            board.batterTimer.Node.IsOn = board.consectiveGame.IsOn = true;
            board.Run(board.batterTimerStart());
            driver.Wait(1.1f);
            driver.Tap(driver.UI.runnerControl.OnBase(0));
            IngameUI.LoadDynamicUI("closingRing", 1, 1, new Vector3(0, -192, 0));
            // The timer is found in the ring just loaded, so the order matters. Coming last, the
            // ring gets only the 0.3 wait, while the batter's timer gets both, 1.4 together.
            driver.Find<perfectTimer>().init(1);
            driver.Wait(0.3f);
        },
        ["choice"] = static driver =>
        {
            // Here the other side bats, so the choice of pitch is the player's.
            driver.PlayToPitch(static match => !match.bMyTurn && match.field.run.bOnBase[0]);
            driver.Wait(0.8f);
            driver.UI.pitchZoneUI.timerObj.Node.IsOn = true;
            driver.UI.pitchZoneUI.timerObj.init();
            driver.Wait(0.2f);
        },
        ["aim"] = static driver =>
        {
            driver.PlayToPitch(static match => !match.bMyTurn);
            driver.ChooseAndAim(new Vector2(50, -60));
            driver.Wait(0.3f);
        },
        ["call"] = static driver =>
        {
            driver.PlayUntil(static match => !match.bMyTurn && Driver.Call == (int)COUNT_TYPE.StrikeOut);
            driver.Wait(0.7f);
        },
        ["field"] = static driver =>
        {
            // The call must be showing and its double play part be on; the first alone would also
            // stop at other calls.
            driver.PlayUntil(_ => driver.UI.fieldCall._active.IsOn && driver.UI.fieldCall.doublePlay[0].Node.IsOn);
            driver.Wait(0.3f);
        },
        ["home_run"] = static driver =>
        {
            driver.PlayUntil(_ => driver.UI.fieldCall.homeRunAnim.Node.IsOn);
            driver.UI.fieldUI.SetLineEffect(true);
            driver.UI.fieldUI.SetChangeView(1);
            driver.Wait(0.8f);
        },
        ["score"] = static driver =>
        {
            driver.PlayUntil(_ => driver.UI.scoreShow._active.IsOn);
            driver.Wait(1.6f);
        },
        ["skills"] = ShowSkills,
        ["emoticons"] = static driver =>
        {
            driver.PlayUntil(_ => driver.IsPitchAsked);
            var chat = driver.UI.emoticonChatting;
            driver.Tap(chat.toggleButton);
            // The chat gets time to unfold before one of its buttons is tapped.
            driver.Wait(0.3f);
            driver.Tap(chat.button[1].Node);
            chat.OnEmoji("5");
            IngameUI.SetWalkOffActive(true);
            driver.UI.walkOff.SetRound(driver.Match.nInningCount);
            driver.Find<CardSmall>().Node.IsOn = true;
            driver.Find<overallNumber>().Set(driver.Match.batter.pBatter.offenseRating);
            driver.Wait(0.5f);
        },
        ["opening"] = static driver =>
        {
            // The condition holds at once, so play stops at the first check, with a match ready
            // for the opening.
            driver.PlayUntil(static _ => true);
            IngameUI.OpeningInit(driver.Match);
            driver.Until(() => driver.UI.opening.light[0].IsOn);
        },
        ["pause"] = static driver =>
        {
            driver.PlayUntil(_ => driver.IsPitchAsked);
            driver.UI.pauseObj.active.IsOn = true;
            driver.UI.pauseObj.SetChangeWait(true);
            driver.Wait(0.5f);
        },
    };

    private static void ShowSkills(IngameDriver driver)
    {
        driver.PlayUntil(_ => driver.IsPitchAsked);
        var (ui, match) = (driver.UI, driver.Match);
        ui.scoreBoard.SetActive(false, false);
        // Zip pairs the two cards with the two skills in order and would leave out a card beyond
        // the second.
        foreach (var (card, skill) in ui.vsSetter.skillUI.Zip([20108, 10011]))
        {
            card._active.IsOn = true;
            card.bgSetting(card.getSkillID(skill));
        }

        ui.vsSetter.init(0, match.bMyTurn, 20108, 1, 10011, 1, bOffenseWin: match.bMyTurn);
        driver.Wait(1);
        // Skill 20108 belongs to the batter and 10011 to the pitcher, so the last argument is
        // reversed for the second: exactly one of them is on the player's side.
        UISkillShow.SetActive(20108, match.batter.pBatter.m_strName, match.bMyTurn);
        UISkillShow.SetActive(10011, match.pitcher.pPitcher.m_strName, !match.bMyTurn);
        driver.Wait(0.85f);
    }
}
