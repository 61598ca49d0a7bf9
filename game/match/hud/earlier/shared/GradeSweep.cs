namespace LateInnings;

/// <summary>The marker of the earlier pitching bars. It crosses from left to right, ever faster, and begins again.</summary>
public sealed class GradeSweep
{
    public const float InitPos = -117, FinalPos = 117;
    private const float badX = -48, normalX = 49, goodX = 64, perfectX = 74;

    private float curDX, initDX;

    public float curPosX { get; set; } = InitPos;

    public UserControlValue Grade => curPosX switch
    {
        < badX => UserControlValue.Bad,
        < normalX => UserControlValue.Normal,
        < goodX => UserControlValue.Good,
        < perfectX => UserControlValue.Perfect,
        _ => UserControlValue.Miss,
    };

    /// <summary>The more control a pitcher has, the slower it starts.</summary>
    public void Start(float control)
    {
        curDX = initDX = 800 / MathF.Max(1, control) * PitchingMechanism.USER_CONTROL_SPEED * FinalPos;
        curPosX = InitPos;
    }

    /// <param name="gain">What the speed grows by in this step.</param>
    public void Step(float gain)
    {
        if (curPosX is < InitPos or > FinalPos)
            (curPosX, curDX) = (InitPos, initDX);
        curPosX += curDX * Clock.Step;
        curDX += gain;
    }
}
