/*
 * Sets up moments of a match for pictures, each a named scene that drives the game through a
 * MainDriver. A scene plays on until the match meets a condition, then presses, taps or calls the
 * interface directly, and as a rule lets a little time pass so that what it started can show.
 * Controls are touched only after play has stopped, because the condition is what brings the match
 * into the wanted state.
 */
using System.Numerics;
using baseballplay;
using LateInnings.Earlier;
using mainui;

namespace LateInnings.Pictures;

internal sealed class MainMoments() : EarlierMoments<MainDriver>("earlier_main")
{
    protected override Dictionary<string, Action<MainDriver>> Scenes => new()
    {
        ["adjust"] = static driver =>
        {
            // All three conditions must hold at once, so play can pass over several of the
            // player's own pitches before it stops.
            driver.PlayToPitch(static match => match.bMyTurn && match.reservedNewBatter && match.field.run.bOnBase[0]);
            var bat = driver.Controls.battingControl_any;
            driver.Press(bat.adjuster);
            driver.MoveBy(new Vector2(50, -110));
            // What showAdjustState returns has to be handed to Run, and the wait below gives it
            // 0.4 seconds to play.
            bat.Run(bat.showAdjustState());
            driver.Wait(0.4f);
        },
        ["choice"] = static driver =>
        {
            driver.PlayToPitch(static match => !match.bMyTurn && match.field.run.bOnBase[0]);
            driver.Special.GetFieldBonus().SetFieldBonus(1, FieldBonus.Double_play);
            driver.Wait(1);
        },
        ["aim"] = static driver =>
        {
            driver.PlayToPitch(static match => !match.bMyTurn);
            driver.ChooseAndAim(new Vector2(60, -80));
            driver.Wait(0.3f);
        },
        ["call"] = static driver =>
        {
            driver.PlayToPitch(static match => match.bMyTurn);
            driver.Controls.hideBattingControl();
            driver.Find<ui_batting>().Node.IsOn = true;
            driver.Press(Driver.Free + new Vector2(200, -100));
            // Zero already counts as a call, so this goes on only while Driver.Call is negative.
            driver.Until(static () => Driver.Call >= 0);
            driver.Wait(0.3f);
        },
        ["field"] = static driver =>
        {
            driver.PlayUntil(_ => driver.Field.GetCall().callLabel[1].Text != "");
            driver.Field.RunnerCamera(true);
            driver.Special.SetFieldSkill(0, 0, false);
            driver.Wait(0.3f);
        },
        ["score"] = static driver =>
        {
            // Alpha is compared with exactly 1, so a board that is still fading in does not end
            // the play.
            driver.PlayUntil(_ => driver.Field.scoreui.IsRunning && driver.Field.scoreui.Get<Group>()!.Alpha == 1);
            driver.Field.Homerun_Active();
            driver.Special.SetBatFlipButtonOn();
            driver.Special.SetBatFlipMessage();
            driver.Wait(0.8f);
        },
        ["opening"] = static driver =>
        {
            // The condition accepts whatever match it is given, so play stops the first time it is
            // asked.
            driver.PlayUntil(static _ => true);
            driver.Wait(0.3f);
        },
        ["events"] = ShowEvents,
        ["bats"] = static driver =>
        {
            driver.PlayToPitch(static match => match.bMyTurn);
            driver.Tap(driver.Bats.bat_button);
            driver.Tap(driver.Bats.bat_pop.myTurn[1]);
            // The search comes after both taps, so cards that the taps bring in are found too.
            driver.Root.FindAll<bat_card>().ForEach(card => card.init(0, driver.Bats.batSelect));
            driver.Wait(2);
        },
        ["end"] = static driver => driver.PlayUntil(static match => match.bGameOver),
    };

    private static void ShowEvents(MainDriver driver)
    {
        driver.PlayUntil(_ => driver.IsPitchAsked);
        var (events, special) = (driver.Events, driver.Special);
        events.PlayReady(null);
        events.PlayerInfo();
        events.LineupShow();
        events.NextBatterShow();
        special.SetNetwork(true);
        special.SetSkillPanel(true);
        special.SetMySkill(true, "Frozen Rope");
        special.SetOtherSkill(true, "Wrong-Way Street");
        driver.Tap(special.uichat.chat_button);
        // The emoji is looked up by its name on the board, after the chat button has been tapped;
        // without a child "3" the tap would have no target.
        driver.Tap(special.uichat.emojiBoard.Child("3")!);
        driver.Wait(0.5f);
    }
}
