/*
 * Shows and hides the tutorial's texts, markers, popups and offers as its Set and Remove methods
 * are called. Input goes the other way: Step reports a tap on an explanation, and the answers to
 * the two offers go to the match's manager, which is told to move on through tutoNextStep or
 * powerTutoSetting. The field isExplaining ties SetHitBallPopup, Step and RemoveHitBallPopup
 * together: only between the first and the last does a tap count.
 */
using System.Numerics;
using static baseballplay.BallPlayManager;

namespace LateInnings;

/// <summary>What the lessons write and point at. Everything stays until a lesson takes it away.</summary>
public class Ui_Tutorial_new : HudPart
{
    private const float FadeTime = 0.15f;

    /// <summary>
    /// Offset from the zone's own place, added in SetBallCursorPos, so the marker follows wherever
    /// the zone is put.
    /// </summary>
    private static readonly Vector3 upperRight = new(65, 85, 0);

    public Label tutoGuideText = null!, goodJobText = null!, keepText = null!, popupTitle = null!, popupText = null!,
        stepNumber = null!, stepTitle = null!, swingNowText = null!;
    public Node praise = null!, keepTouched = null!, hitballPopup = null!, swingNowObject = null!, position = null!,
        circleGauge = null!, optionPopup = null!, powerbattingPopup = null!, quit_button = null!, tuto_zone = null!;
    public Ui_Tutorial_step stepObject = null!;
    public Ui_TutorialDragMove dragMove = null!;
    public Figure spineAnim = null!;

    /// <summary>An explanation waits for a tap. One that fades away no longer does.</summary>
    private bool isExplaining;

    public void SetGuideText(string key)
    {
        tutoGuideText.ShowText(key);
        tutoGuideText.Node.ShowAnew();
    }

    public void SetGoodJobText(string key, bool bSoundOn)
    {
        if (bSoundOn)
            voiceManager.Instance.PlaySound(voiceManager.SoundID.Event_Step3_1);
        goodJobText.ShowText(key);
        praise.ShowAnew();
    }

    public void SetKeepTouched(string? key = null)
    {
        // Without a key the standard hint is shown.
        keepText.ShowText(key ?? "Operation.Guide3");
        keepTouched.IsOn = true;
    }

    /// <summary>Takes texts, not keys.</summary>
    public void SetHitBallPopup(string title, string text, bool center)
    {
        (popupTitle.Text, popupText.Text) = (title, text);
        // Left-aligned text is also moved 55 to the right; centred text sits at 0.
        popupText.Node.LocalPosition = new Vector3(center ? 0 : 55, 39, 0);
        popupText.Align = center ? TextAlign.Center : TextAlign.Left;
        util_alpha.FadeIn(hitballPopup, 0, 1);
        isExplaining = true;
    }

    public void SetStep(string stepKey, int stepNo, string titleKey)
    {
        // The guide text is the one thing a new step clears by itself; other texts and markers
        // need their own Remove call.
        RemoveGuideText();
        // The translated text is a template into which the step's number is filled.
        stepNumber.Text = Util.GetStringKey_Ingame(stepKey, stepNumber, false).Filled(stepNo);
        stepTitle.ShowText(titleKey);
        stepObject.Node.IsOn = true;
        stepObject.Play();
    }

    public void RemoveStep()
    {
        stepObject.Stop();
        stepObject.Node.IsOn = false;
    }

    public void SetSwingNow()
    {
        swingNowText.ShowText("Operation.Guide2");
        swingNowObject.IsOn = true;
    }

    public void SetSpine(string anim, bool loop)
    {
        // Each animation starts from the default place and size, so a caller who wants another
        // pose must call SetSpinePosition after SetSpine, not before.
        SetSpinePosition(0, 0, 0, 1, 1, 1);
        spineAnim.Perform(anim, loop);
    }

    public void SetSpinePosition(float x, float y, float z, float sx, float sy, float sz) =>
        (spineAnim.Node.LocalPosition, spineAnim.Node.LocalScale) = (new Vector3(x, y, z), new Vector3(sx, sy, sz));

    /// <summary>Marks where the ball will be. The park around it darkens, so it comes and goes softly.</summary>
    public void SetBallCursorPos()
    {
        position.LocalPosition = Control.zone.Node.LocalPosition + upperRight;
        util_alpha.Come(position, FadeTime);
    }

    /// <summary>The real bat goes to the ball's marker and back, before the player is asked to do the same.</summary>
    public void DemonstrateDrag(bool isShown)
    {
        if (isShown)
            SetBallCursorPos();
        else
            RemoveBallCursorPos();
        // While this node is on, its Step copies the animated marker's place to the bat each
        // frame; switching it off leaves the bat where it was last put.
        dragMove.Node.IsOn = isShown;
        Control.zone.battingcursorActive(true);
        // Runs at the start and at the end, so the bat is visible and back at 0, 0 when the player
        // takes over.
        Control.zone.updateBatterCursor(0, 0);
    }

    /// <summary>
    /// The place counts only when switching on; x and y are ignored otherwise.
    /// </summary>
    public void set_tuto_zone(bool bActive, int x, int y)
    {
        if (bActive)
            Put(tuto_zone, new Vector3(x, y, 0));
        else
            tuto_zone.IsOn = false;
    }

    public void SetPowerBattingPopup() => powerbattingPopup.IsOn = true;
    public void SetAskPopup() => optionPopup.IsOn = true;
    public void SetCircleGauge() => circleGauge.IsOn = true;
    public void RemoveCircleGauge() => circleGauge.IsOn = false;
    public void RemoveGuideText() => tutoGuideText.Node.IsOn = false;
    public void RemoveGoodJobText() => util_alpha.Leave(praise, FadeTime);
    public void RemoveKeepTouched() => keepTouched.IsOn = false;
    public void RemoveSwingNow() => swingNowObject.IsOn = false;
    public void RemoveSpine() => spineAnim.Node.IsOn = false;
    public void RemoveBallCursorPos() => util_alpha.Leave(position, FadeTime);

    public void RemoveHitBallPopup()
    {
        isExplaining = false;
        util_alpha.Leave(hitballPopup, FadeTime);
    }

    public void TryPowerBatting()
    {
        // Closes the offer before the manager is told, so it is already gone when the next step
        // begins.
        Answer(optionPopup, tries: true);
        manager.tutoNextStep((int)TutorialStep.Option, 0);
    }

    public void GotoMainLobby()
    {
        Answer(optionPopup, tries: false);
        quit_tuto();
    }

    public void TryPowerBattingTutorial()
    {
        Answer(powerbattingPopup, tries: true);
        // Yes is passed on as 0, and the refusal in DontTryPowerbatting as -1.
        manager.powerTutoSetting(0);
    }

    public void DontTryPowerbatting()
    {
        Answer(powerbattingPopup, tries: false);
        manager.powerTutoSetting(-1);
    }

    public void quit_tuto() => manager.SetFinishTutorial();

    /// <summary>A tap anywhere passes an explanation.</summary>
    protected override void Step()
    {
        // The whole list of steps belongs to the one "is", so a release counts only if an
        // explanation is up and the current step is among these five. The flag isn't cleared here;
        // RemoveHitBallPopup does that.
        if (TouchInput.Current.IsMouseReleased && isExplaining && manager.tutoStep is TutorialStep.HittingGuide or
            TutorialStep.HittingFree or TutorialStep.Finish or TutorialStep.PowerGuide or TutorialStep.PitchingGuide)
            manager.tutoNextStep((int)manager.tutoStep, 0);
    }

    /// <summary>
    /// The place is assigned first, so the marker doesn't appear at its old spot.
    /// </summary>
    private static void Put(Node marker, Vector3 place) => (marker.LocalPosition, marker.IsOn) = (place, true);

    private static void Answer(Node offer, bool tries)
    {
        // Answers are logged only until the player's tutorial is complete, so repeating it later
        // adds no events.
        if (!MainManager.MyInfo.GetMyTutorialComplete())
            MainManager.Platform.FirebaseLogEvent(tries ? "POWER_TUTO_TRY_01" : "POWER_TUTO_SKIP_01");
        offer.IsOn = false;
    }
}
