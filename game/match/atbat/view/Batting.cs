/*
 * Switches the batting view between its scenes and lays out the figures for a camera.
 * setActiveView does the switching for the center and side views, while settingView places batter,
 * pitcher, zone and ball image and remembers the camera in lastView. initInstance returns to the
 * center view and forgets that camera, so the next settingView does its work again.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The view from behind the batter: the stadium in three views, the lines of a good contact, the scoreboards.</summary>
public partial class Batting : Component
{
    public BallPlayManager manager = null!;
    public Pitcher pitcher = null!;
    public Batter batter = null!;
    public Field field = null!;
    public runnerManager run = null!;
    public Zone zoneUI = null!;

    // The views, and what of the stadium stands in them
    public Node center = null!, left = null!, right = null!, pitcherview = null!;
    public Node? centerObj, leftObj, rightObj;
    public CenterView centerView = null!;
    public Node battingViewObj = null!, ballImageObj = null!;

    public SpriteView justmeet = null!;
    public bool bFlip;
    public Figure? tutoAnim;
    public CameraView lastView = CameraView.None;

    public void initInstance(BallPlayManager manager)
    {
        GroundSoundManager.Instance.IdleSound();
        setInitPosition();
        lastView = CameraView.None;
        if (tutoAnim == null)
            return;
        tutoAnim.Node.IsOn = false;
        if (Mode.tutoMode != Mode.Tutorial.ControlGuide)
            tutoAnim.Node.Destroy();
    }

    public void setInitPosition()
    {
        Node.Position = new Vector3(0, 0, 8);
        setActiveView("CENTER");
        battingViewObj.LocalPosition = Vector3.Zero;
        justmeet.Node.Parent!.LocalPosition = Vector3.Zero;
        if (Resolution.iPad)
            justmeet.Node.Parent!.LocalScale = new Vector3(1.5f, 0.7f, 1);
        setJustMeet(false, "hitfocus", 1, 1);
    }

    public void setActiveView(string viewName)
    {
        // Exactly one scene stays on for a known name; any other name turns all four off.
        pitcherview.IsOn = viewName == "PITCHER";
        center.IsOn = viewName == "CENTER";
        left.IsOn = viewName == "LEFT";
        right.IsOn = viewName == "RIGHT";
    }

    /// <summary>Lays everything out for a camera, unless it is so already.</summary>
    public void settingView(CameraView view, bool bDontDestroyBatter)
    {
        if (view == lastView)
            return;
        // Written before the figures are laid out, so whatever they call already sees the new
        // camera.
        Mode.cameraView = lastView = view;
        batter.setCameraSetting(bDontDestroyBatter);
        pitcher.setCameraSetting();
        zoneUI.initPosition();
        // Copies the zone's place, so the zone has to be put in position first.
        ballImageObj.LocalPosition = zoneUI.Node.LocalPosition;
    }

    public void resetView()
    {
        // None differs from BatterLow, so the early return in settingView can't skip the layout.
        lastView = CameraView.None;
        settingView(CameraView.BatterLow, false);
    }

    public void setCameraOffset()
    {
        Node.LocalScale = Vector3.One;
        CameraManager.SetCameraInitPos(0, 0, -200);
        batter.Node.IsOn = true;
    }

    public void setInitAngle() => pitcher.initPosition();

    public void setCenterView()
    {
        setActiveView("CENTER");
        // Brings back the figure that ShowSide hid.
        pitcher.Node.IsOn = pitcher.anim.IsVisible = true;
    }

    public void setLeftView() => ShowSide("LEFT");

    public void setRightView() => ShowSide("RIGHT");

    public void setBVRunnerState(bool bSecondLead) => run.setRunnerCamera(true);

    /// <summary>Turns after a ball hit to a side. The pitcher is behind the camera then.</summary>
    private void ShowSide(string view)
    {
        // Raises the camera before the side scene comes on. Only the pitcher's figure is hidden;
        // his node stays on.
        CameraManager.BattingCameraPos(0, BattingSystem.HighAngle_PosY);
        centerView.goodHitPosition();
        setActiveView(view);
        pitcher.anim.IsVisible = false;
    }
}
