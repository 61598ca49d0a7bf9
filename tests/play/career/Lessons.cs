/*
 * Holds the touches for three lessons as text, one command to a line, in the same commands that
 * Finger gives to the walker. The lines depend on their order: a wait for a prompt comes before
 * the touch that answers it, and each press has its release before the next one starts.
 */
namespace LateInnings.Play;

/// <summary>What the game teaches, done as it is told.</summary>
internal static class Lessons
{
    /// <summary>
    /// Four presses at one place. The second is also moved before its release, and the last is let
    /// go only after both checks on the pitch. It ends in the lobby's scene.
    /// </summary>
    public const string Batting = """
        see @Operation.Guide1 40
        press 540,1320
        see @Operation.Guide2
        release
        see @Tutorial.Feedback1
        see @Operation.Guide1
        press 540,1320
        see @Operation.Guide4
        move +70,-85
        see @Operation.Guide6
        release
        see @PopupBody.Step3
        wait 0.7
        tap 375,1200
        see @Operation.Guide5
        press 540,1320
        see @Operation.Guide2
        release
        see @Tutorial.Step4
        wait 0.7
        tap 375,1200
        see @Operation.Guide7
        press 540,1320
        check PitchOrigin.bRelease = true
        check PitchOrigin.z < -220
        release
        see @PopupBody.Finish
        wait 0.7
        tap 375,1200
        scene LobbyScene
        """;

    /// <summary>From the guide's finger on Play to the first pitch of the first match.</summary>
    public const string Pitching = """
        maybe Ui_SeasonOpenPopup/ExitButton 3
        see @Tutorial_TouchPlayButton
        wait 1
        touch PlayButton
        see @Tutorial_FirstMatch_Body 60
        wait 0.7
        tap 375,1200
        see @PopupBody.PitchingTutorial
        wait 0.7
        tap 375,1200
        see pitch1
        wait 1
        tap pitch1
        see @Operation.Guide9
        wait 1
        press 480,1350
        move +70,-85
        see @Operation.Guide10
        release
        """;

    /// <summary>
    /// The pull of 130 downwards must be released before the second press, which is held until the
    /// tutorial mode is None.
    /// </summary>
    public const string Power = """
        tap powerbattingPopup/try
        see @Tutorial.PullDown
        wait 1
        press 540,1200
        move +0,130
        release
        see @Operation.Guide7
        press 375,1300
        check Mode.instantTutoMode = None
        release
        """;
}
