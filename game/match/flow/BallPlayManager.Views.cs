/*
 * Switches the match between the plate and the field, and moves the camera up to a new batter.
 * changeFieldView hides the batting view and starts the field view. On the way back,
 * checkBattingViewReturn tells whether batting goes on, and returnBattingView restores the plate
 * through ShowPlate and readies the batter. The zoom is separate: cameraZoomCheck starts it and
 * camerazoomInit ends it, with isNearingPlate true in between.
 */
namespace baseballplay;

// From the plate to the field and back.
public partial class BallPlayManager
{
    private const float FieldZoom = 1.2f;

    /// <summary>
    /// True only from cameraZoomCheck until camerazoomInit, 0.2 seconds later.
    /// </summary>
    private bool isNearingPlate;

    /// <summary>The zone shows as soon as the camera has come close to a new batter.</summary>
    public bool IsZoneComing => isNearingPlate && AwaitsWindUp;

    private bool AwaitsWindUp => bMyTurn && !pitcher.bStartPitch && !pitcher.bRelease;

    /// <summary>Follows a ball to the field, unless somebody has left while it was hit.</summary>
    public void changeFieldView(float view)
    {
        // This comes before any change, so an ending match keeps the view and the state it has.
        if (IsEnding)
            return;
        eventProcess = EventProcessType.Field;
        Hud.RemoveBatUI();
        Hud.RemoveBallUI();
        ShowFieldHud();
        pitcher.setPitchSystemDraw(false);
        // The camera starts from where the ball is at this moment, in the field's local
        // coordinates.
        CameraManager.ChangeCamera(_FIELDVIEW, field.ball.Node.LocalPosition.X, field.ball.Node.LocalPosition.Y);
        HitEffect.SetHitEffectOff();
        battingview.Node.IsOn = false;
        field.bFieldViewActive = true;
        playState = PlayState.PLAY_FIELDING_VIEW;
        field.initFieldView();
    }

    /// <summary>Whether the match goes on at the plate. If not, this has started what comes instead.</summary>
    public bool checkBattingViewReturn()
    {
        // Both calls belong to the play that has ended, so they are cleared whichever way the
        // method returns.
        field.ball.bHomeRunCall = field.ball.bFoulCall = false;
        battingview.updateBoard();
        // A winning hit is looked at before the third out, so no inning change is started once the
        // game is won.
        if (bGoodByeHitCall)
        {
            // When NoticeDrop returns true, Event_GameOver is not called from here, but the caller
            // still gets false and must not go on batting.
            if (!NoticeDrop(Stop.WalkOff))
                Event_GameOver();
            return false;
        }

        if (!bThreeOutChange)
            return true;
        field.initPitcher(false);
        // Cleared before the inning changes, so that the next return to the plate doesn't change
        // it again.
        bThreeOutChange = false;
        Event_ChangeInning();
        return false;
    }

    public void returnBattingView()
    {
        // The plate must be showing first, because both branches below begin with the batter.
        ShowPlate();
        initFieldBonusParmWhenUpdateScene();
        battingview.setBVRunnerState(false);
        field.setTimeScale(PlaySpeed, false);
        if (bBatterForceLoad)
        {
            // The request counts once; the next return goes through Event_BattingReady again.
            bBatterForceLoad = false;
            firstBatterLoading();
        }
        else
        {
            Event_BattingReady();
        }
    }

    public void setBattingviewBack()
    {
        playState = PlayState.PLAY_BATTING_VIEW_PRE;
        centerviewInit();
        // Zoom and angle are put back before the camera is changed, so nothing from the last play
        // carries over into the batting view.
        CameraManager.SetZoomFactor(1);
        CameraManager.AngleChangeDeactive();
        battingview.setCameraOffset();
        CameraManager.ChangeCamera(_BATTINGVIEW, BATTINGVIEW_CAMERA_INITX, BATTINGVIEW_CAMERA_INITY);
        Hud.Field.SetRunnerCameraFrameOffALL();
        Hud.Control.fieldInfo.SetActive(false);
        batter.waitAnim();
        pitcher.setReadyAnim();
        batter.bNewBatterInfo = pitcher.bNewPitcher = false;
        ResetField();
    }

    public void setBasicBattingViewCamera(bool bCameraInit)
    {
        battingview.setInitPosition();
        pitcher.initPosition();
        // With false only the positions are reset, and the camera stays where it is.
        if (bCameraInit)
            CameraManager.ChangeCamera(_BATTINGVIEW, BATTINGVIEW_CAMERA_INITX, BATTINGVIEW_CAMERA_INITY);
    }

    /// <summary>The camera stood back for a new batter; now that the pitch comes it moves up.</summary>
    public void cameraZoomCheck()
    {
        // Several endings of the power drag call this, and the flag lets only the first of them
        // start the zoom.
        if (!bCameraZoomoutState)
            return;
        bCameraZoomoutState = false;
        isNearingPlate = true;
        CameraManager.SetZoomTo(1, 0.2f);
        // The delay equals the zoom time, so the zoom factor is set to exactly 1 as the movement
        // ends.
        After(0.2f, camerazoomInit);
    }

    public void camerazoomInit()
    {
        isNearingPlate = false;
        CameraManager.SetZoomFactor(1);
        CameraManager.SetCameraBackColor(0, 0, 0);
        Hud.Event.BattingSkillEnd();
        // The pitcher may have begun during those 0.2 seconds, so the state is read anew and the
        // zone is then not switched on here.
        if (AwaitsWindUp)
            battingview.zoneUI.setZoneActive(true);
    }

    public void centerviewInit()
    {
        battingview.centerView.Node.IsOn = true;
        battingview.centerView.initPosition();
        pitcher.Node.IsOn = true;
        pitcher.initPosition();
    }

    public void centerviewNormalHit()
    {
        CameraManager.CameraShake(0.15f, 15);
        battingview.centerView.NormalHitView();
    }

    public void centerviewGoodHit(bool bLowAngle) => battingview.centerView.GoodHitView(bLowAngle);

    /// <summary>
    /// Clears away the controls of both batting and pitching, since either side may have been the
    /// player's.
    /// </summary>
    private void ShowFieldHud()
    {
        var control = Hud.Control;
        control.SecondBoardOff();
        control.zoneImageActive(false);
        control.hideBattingControl();
        control.hidePitchingControl();
        control.JoyStickActive(false);
        control.TimingBarDisable();
        control.QuitButtonDeactive();
        control.SetHeadInPlay(true);
        control.InitSkillSlot();
        control.SetScoreboardActive(true, false);
        control.EventGameScoreActive(true);
        Hud.Field.FieldUIActive(true);
    }

    /// <summary>
    /// The counterpart of changeFieldView: what that switched off for the plate comes on again, and
    /// the field's display goes. A switch added to one of them usually needs its opposite in the
    /// other.
    /// </summary>
    private void ShowPlate()
    {
        Hud.Field.FieldUIActive(false);
        CameraManager.CameraDistanceDeactive();
        field.returnCheckInit();
        field.bFieldViewActive = false;
        battingview.Node.IsOn = true;
        battingview.setCenterView();
        battingview.updateBoard();
        pitcher.initAnim();
        pitcher.setPitchSystemDraw(true);
        pitcher.bPitchOut = false;
        pitch.battingSystem.setSystemDraw(false);
        battingview.setInitPosition();
        pitcher.initPosition();
        batter.initPosition();
    }

    /// <summary>Behind the batting view everybody is back where the next play begins.</summary>
    private void ResetField()
    {
        // The ball goes first, so that it isn't seen while runners and fielders are put back.
        field.ball.setActive(false);
        field.bReturnBattingView = field.bReturnCheck = false;
        Park.SetInfieldRenderOrderSetting(true);
        field.setTimeScale(PlaySpeed, false);
        field.setZoom(FieldZoom);
        field.setFieldShift(true, 0);
        field.run.setRunnerInitPos();
        field.judge.InitPosition();
        field.setFielderDeactive();
        field.setZoomStop();
    }
}
