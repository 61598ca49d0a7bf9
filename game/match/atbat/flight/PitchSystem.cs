using System.Numerics;

namespace LateInnings;

/// <summary>The cameras of a pitch, and what flies between them.</summary>
public class PitchSystem : Component
{
    public const float _PHONE_CAMERA_Y = -0.8f;
    public const string PitchLayer = "PITCH_LAYER";

    public Camera _camera = null!, cutSceneCamera = null!;
    public Node origin = null!;
    public PitchOrigin pitchOrigin = null!;
    public BattingSystem battingSystem = null!;
    public PitchOriginPv? pitchOriginPv; // both for a view that no scene has
    public BattingSystemPv? battingSystemPv;

    /// <summary>Keeps the view in the shape it was made for, with bars above and below on taller screens.</summary>
    public void PitchingCameraSetting()
    {
        var height = (float)BallPlayManager.m_lcdH * Phone.Width / (Phone.Height * BallPlayManager.m_lcdW);
        var below = (1 - height) / 2;
        (_camera.ViewCorner, _camera.ViewSize) = (new Vector2(0, below), new Vector2(1, height));
        (cutSceneCamera.ViewCorner, cutSceneCamera.ViewSize) =
            (new Vector2(0.15f, 0.15f + (0.7f * below)), new Vector2(0.7f, 0.7f * height));
    }

    public void setInit(bool bActive)
    {
        camearaInit();
        origin.IsOn = bActive;
    }

    /// <summary>Puts the camera beside the batter, so that he doesn't hide the ball.</summary>
    public void camearaInit()
    {
        Node.LocalScale = Vector3.One;
        Node.Position = new Vector3(0, 50, -1000);
        origin.LocalPosition = new Vector3(0, 0, -50);
        var isLeft = BallPlayManager.GetInstance!.batter.sign < 0;
        foreach (var camera in new[] { _camera, cutSceneCamera })
        {
            camera.Node.LocalPosition = new Vector3(isLeft ? 1.16f : -1.16f, _PHONE_CAMERA_Y, -330);
            camera.Node.LocalAngles = new Vector3(11, 0, 0);
        }
    }

    public void startPitch()
    {
        setInit(true);
        pitchOrigin.setVector();
    }

    /// <summary>Shows or hides the whole view of the pitch.</summary>
    public void SetDraw(bool bDraw)
    {
        if (bDraw)
        {
            origin.IsOn = true;
            pitchOrigin.setVectorInit();
        }

        _camera.Sees = bDraw ? Layer.MaskOf(PitchLayer) : 0;
    }

    protected override void FirstStep()
    {
        PitchingCameraSetting();
        setInit(false);
    }
}

/// <summary>The flight of a pitch in a view of its own.</summary>
public class PitchOriginPv : Component;

/// <summary>A hit in a view of its own.</summary>
public class BattingSystemPv : Component;
