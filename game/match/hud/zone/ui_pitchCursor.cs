/*
 * Keeps a ball model at the aim and turns it at each step by a spin rate chosen from the pitch.
 * init centres the ball and fades it in, then InitRotate sets its starting tilt and the rate
 * together; SetMove and ChangeBall touch neither.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The ball at the aim, spinning as the chosen pitch will.</summary>
public class ui_pitchCursor : Component
{
    public BallView meshRenderer = null!;

    private Vector3 spin; // degrees a second

    public void init(PitchingArsenal pitch, int sign)
    {
        SetMove(0, 0);
        util_alpha.FadeIn(Node, 0, 1);
        InitRotate(pitch, sign);
    }

    public void InitRotate(PitchingArsenal pitch, int sign) =>
        InitRotate(BaseballUtil.GetMoveType((int)pitch), pitch, sign);

    /// <summary>
    /// The knuckle arm goes by the pitch, so it has to stand first to win over whatever movement
    /// type was found. A sign of -1 mirrors the tilt: a curve starts at 45 instead of -45.
    /// </summary>
    public void InitRotate(BallMoveType movement, PitchingArsenal pitch, int sign) =>
        (meshRenderer.Angles, spin) = movement switch
        {
            _ when pitch == PitchingArsenal.KNUCKLE => (new Vector3(0, 90, 0), Vector3.Zero),
            BallMoveType.Straight => (Vector3.Zero, new Vector3(700, 0, 0)),
            BallMoveType.Curve => (new Vector3(0, 0, -45 * sign), new Vector3(-400, 0, 0)),
            BallMoveType.Slide => (new Vector3(0, 0, -80 * sign), new Vector3(0, 400 * sign, 0)),
            _ => (Vector3.Zero, new Vector3(200, 0, 0)),
        };

    public void ChangeBall(string tag) =>
        meshRenderer.Texture = MainManager.AssetBundle.ResourcesLoad<Texture>("MainGame/texture", tag);

    public void disable() => util_alpha.Leave(Node);

    public void SetMove(float x, float y) => Node.LocalPosition = new Vector3(x, y, 0);

    protected override void Animate() => meshRenderer.Angles += spin * Clock.Step;
}
