/*
 * Shows the tutorial overlay over a live match, and the start guide over the lobby. Teach waits
 * for a batting turn, clears the HUD around the overlay and turns the overlay on before the
 * entry's own action fills it. The lobby entry does not go through Teach, as it needs no match.
 */
using baseballplay;

namespace LateInnings.Pictures;

/// <summary>The coach's overlay in a match, and the guide in the lobby.</summary>
internal sealed class LessonMoments : IMoments
{
    public Dictionary<string, Action> Moments => new()
    {
        ["lesson_aim"] = static () => Teach(static overlay =>
        {
            overlay.SetStep("Tutorial.Step", 2, "Tutorial.Step2");
            overlay.SetGuideText("Operation.Guide4");
            overlay.SetBallCursorPos();
            overlay.SetSpine("13_Bat_Drag", true);
        }),
        ["lesson_hold"] = static () => Teach(static overlay =>
        {
            overlay.SetGuideText("Operation.Guide7");
            overlay.SetSpine("01_tutorial_Idle", true);
        }),
        ["lesson_praise"] = static () => Teach(static overlay => overlay.SetGoodJobText("Tutorial.Feedback3", false)),
        ["lesson_board"] = static () => Teach(static overlay =>
        {
            // This panel is given finished texts, so the keys are looked up here; the steps and
            // guide texts above are passed as keys.
            var texts = MainManager.Localization;
            overlay.SetHitBallPopup(
                texts.GetUILocalizedValue("PopupTitle.PitchingTutorial"),
                texts.GetUILocalizedValue("PopupBody.PitchingTutorial"), true);
        }),
        ["lesson_offer"] = static () => Teach(static overlay => overlay.SetPowerBattingPopup()),
        ["lesson_first_match"] = static () =>
        {
            // The home screen is opened first, so the guide window comes up over it.
            LobbyMoments.OpenHome(1);
            MainManager.UI.OpenWindow<Ui_StartGuide>()!.FirstStart();
        },
    };

    private static void Teach(Action<Ui_Tutorial_new> show)
    {
        // Stops where the player bats and the pitch is yet to come. The timer is halted straight
        // after, before the overlay's 0.7 seconds are played.
        StagedMatch.Until(static match => match.bMyTurn && StagedMatch.IsReady(match));
        var hud = BallPlayManager.Hud;
        hud.Control.StopTimer();
        hud.Control.SetScoreboardActive(false, false);
        hud.Control.steal_pickoff_active(false);
        hud.Emoji.emojiUIActive(false);
        hud.TutorialActive(true);
        show(hud.Tutorial);
        StagedMatch.Play(0.7f);
    }
}
