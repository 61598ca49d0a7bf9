/*
 * Sets up match moments for the interface that a WindowDriver controls. Each scene plays until a
 * condition on the match or on a panel holds, then taps buttons or fills panels with sample
 * values, and waits for the result. The bat scenes share ShowBats, which brings the match to the
 * player's turn and opens the selection before a scene adds its own popup. Panels are looked up
 * only once play has stopped.
 */
using System.Numerics;
using baseballplay;
using LateInnings.Earlier;

namespace LateInnings.Pictures;

internal sealed class WindowMoments() : EarlierMoments<WindowDriver>("earlier_window")
{
    protected override Dictionary<string, Action<WindowDriver>> Scenes => new()
    {
        ["batting"] = static driver =>
        {
            // A strike and a runner are asked for besides the turn, so the picture has a count and
            // an occupied base to show.
            driver.PlayToPitch(static match => match.bMyTurn && match.nStrikeCount > 0 && match.field.run.bOnBase[0]);
            driver.Press(driver.Root.Find("adjustButton")!);
            driver.MoveBy(new Vector2(160, -260));
            driver.Wait(0.5f);
        },
        ["pitching"] = static driver =>
        {
            driver.PlayToPitch(static match => !match.bMyTurn && match.nBallCount > 0);
            driver.Find<pitchTimer>().init();
            driver.Window.PlusFieldBonus();
            // The timer was started anew just above, so this long wait shows it 5.5 seconds into
            // its run.
            driver.Wait(5.5f);
        },
        ["call"] = static driver =>
        {
            // Here a call of exactly 0 is wanted, and only together with a swing; any other call
            // lets play go on.
            driver.PlayUntil(static match => match.bMyTurn && match.batter.bSwing && Driver.Call == 0);
            driver.Tap("emoticonButton");
            driver.Wait(0.3f);
        },
        ["players"] = static driver =>
        {
            driver.PlayUntil(_ => driver.Find<Ui_PlayerInfo>().PitcherAndHitterObj.IsOn);
            driver.Find<Ui_LineupInfo>().SetBatterOrderView(BallPlayManager.Teams.GetLineupCount());
            driver.Find<Ui_PlayerInfo>().SetOnlyBatterInfo(BallPlayManager.Teams.GetBatter());
            driver.Wait(0.6f);
        },
        ["defence"] = static driver =>
        {
            driver.PlayUntil(_ => driver.Find<Ui_LineupInfo>().DefenseLineUpView.IsOn);
            driver.Wait(0.6f);
        },
        ["widgets"] = ShowWidgets,
        ["bat_list"] = static driver =>
        {
            ShowBats(driver).basicPopup.Node.IsOn = true;
            driver.Tap("listButton");
            driver.Wait(0.5f);
        },
        ["bat_chosen"] = static driver =>
        {
            var popup = ShowBats(driver).selectPopup;
            // The popup is switched on and opened before it is given its bat, of which the player
            // is said to have three.
            popup.Node.IsOn = true;
            popup.Open();
            popup.SetConsumAbleProductPopupByDeck(new BatInfo(20) { BatHaveCount = 3 });
            popup.SetButtonActive(false);
            driver.Wait(0.5f);
        },
        ["rivals_bat"] = static driver =>
        {
            driver.PlayToPitch(static match => !match.bMyTurn);
            var bats = driver.Find<Ui_BatSelect>();
            // One assignment switches on both the rival's panel and the runner arrow, which the
            // last step of this scene depends on.
            bats.backImg_opp.IsOn = driver.Find<runner_ui_arrow>().Node.IsOn = true;
            bats.oppBatSelect(new BatInfo(20));
            driver.Window.SetPlayerIveInfo(null, driver.Match.batter.pBatter.curCard);
            // Waits for the arrow's third part instead of a fixed time, so the picture falls on
            // that phase of its movement.
            driver.Until(() => driver.Find<runner_ui_arrow>().arrow[2].IsOn);
        },
        ["end"] = static driver =>
        {
            driver.PlayUntil(static match => match.bGameOver);
            driver.Wait(0.4f);
        },
    };

    private static Ui_BatSelect ShowBats(WindowDriver driver)
    {
        driver.PlayToPitch(static match => match.bMyTurn);
        var bats = driver.Find<Ui_BatSelect>();
        // Both the active flag and the panel's own image are set by hand, as no button is tapped
        // to open the selection. The caller gets the same panel to work on.
        bats.bActive = bats.backImg_my.IsOn = true;
        return bats;
    }

    private static void ShowWidgets(WindowDriver driver)
    {
        driver.PlayToPitch(static match => match.bMyTurn);
        // The cast gives the list a type, without which the loop could not infer one. The buttons
        // are tapped in this order.
        foreach (var button in (string[])["cheatButton", "cheat_main_button", "playersButton"])
        {
            driver.Tap(button);
        }

        var (skill, bats) = (driver.Find<Ui_SkillBar>(), driver.Find<Ui_BatSelect>());
        skill.initSkillBar(SkillIndex.LineDrive);
        skill.Node.LocalPosition = new Vector3(0, -200, 0);
        // The bar is filled and moved before it is switched on, so it does not appear with old
        // contents or in its old place.
        skill.Node.IsOn = driver.Find<Ui_Network>().Node.IsOn = true;
        bats.bActive = bats.backImg_my.IsOn = bats.basicPopup.Node.IsOn = true;
        driver.Wait(1.2f);
    }
}
