/*
 * Sets up a match table with a stadium taken from the game's own data and launches balls in it.
 * The constructor supplies the stadium rows, loads the park and prepares fielders, ball and wind;
 * after that Hit starts a ball and Until runs time until a condition holds.
 */
using LateInnings.Workshop;

namespace LateInnings.Tests.Match.Play;

/// <summary>A real stadium in which the ball flies and nobody goes after it.</summary>
internal sealed class Ballpark
{
    /// <summary>
    /// Static, so the file is read once and its text serves every park.
    /// </summary>
    private static readonly string rows = File.ReadAllText(
        Path.Combine(Folders.FindContent(), "bundles", "gamedatabase", "StadiumBaseData.json"));

    public Ballpark(int stadium = 1, bool calm = true)
    {
        Table["StadiumBaseData"] = rows;
        Mode.CurrentStadium = stadium;
        Manager.battingview.Run(Manager.battingview.loadCenter());
        Field.initInstance(Manager);
        foreach (var fielder in Field.fielder)
            fielder.initParameter(new CPlayer(), fielder.posIndex);
        Ball.initInstance(Manager);
        if (calm)
            Park.SetParkFactor(0, ParkFactorWindDirection.North, ParkFactorDensity.Normal);
        else
            Park.InitParkFactor();
    }

    public MatchTable Table { get; } = new();

    public BallPlayManager Manager => Table.Manager;

    public Field Field => Manager.field;

    public FBall Ball => Field.ball;

    /// <summary>
    /// Static on the manager, unlike the field and the ball, so the constructor sets wind and
    /// density in both of its branches.
    /// </summary>
    public FieldInfoManager Park => BallPlayManager.Park;

    /// <summary>Hits a ball, which has left the bat when this returns.</summary>
    public void Hit(float power, float angleZ, float angle)
    {
        Field.initPitcher(true);
        Field.setFieldFlagInit();
        (Field.ballPower, Ball.angleZ, Ball.angle) = (power, angleZ, angle);
        // Power and angles must be set by now, and after the two resets, because the launch works
        // from them.
        Field.Launch();
        Ball.step = BallStep.BALL_HIT;
        Ball.bBallActive = Field.bFieldViewActive = true;
        Manager.playState = PlayState.PLAY_FIELDING_VIEW;
    }

    public void Until(Func<bool> happened, int seconds = 20) => MatchTable.RunUntil(happened, seconds);
}
