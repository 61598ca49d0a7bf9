namespace baseballplay;

// Balls steered towards a wanted outcome.
public partial class BallPlayManager
{
    public void checkJJState() { }
    public void checkJJPitchControl() { }

    /// <summary>The direction in which a fielder stands.</summary>
    public int defenseDefaultAngle(int posIndex) => posIndex switch
    {
        CPlayer._FIRSTBASEMAN => -35,
        CPlayer._SECONDBASEMAN => -15,
        CPlayer._THIRDBASEMAN => 35,
        CPlayer._SHORTSTOP => 15,
        CPlayer._LEFTFIELDER => 26,
        CPlayer._RIGHTFIELDER => -26,
        _ => 1,
    };

    public void jujackRunner(bool bActive) { }

    /// <summary>What holds unless the server says otherwise.</summary>
    public void initJJSetting(int stadium)
    {
        JJ_Stadium1SpecialRule = false;
        JJ_consectiveHitLimit = 500;
        JJ_SO_AvoidPer = 50;
        JJ_Perfect_Pitch_Nerf = 90;
        JJ_Pitcher_Nerf = 100;
        JJ_Rarity_Nerf = JJ_Rarity_Buff = 0;
        (shortFlyAddValue, longFlyAddValue) = stadium switch
        {
            2 => (0.5f, 1.5f),
            3 => (-1, -2.2f),
            _ => (0, 0),
        };
    }

    public void jujack_reversejujack_setting() { }
    public void gameJJTableSetting(AIGameData data) { }
    public void setNoMoreJujack() { }
    public void makeJJAiScore() { }
    public void checkRarityGab(CPlayer batter, CPlayer pitcher) { }
    public void checkVariousJujack() { }
    public void checkNoStrikeOutFlag() { }
    public void setJJState() { }
    public bool pitcherCase() => false;
    public void setHomeState() { }
    public void setAwayState() { }
    public void checkRarityNerf() { }
    public void checkRarityBerf() { }
    public void makeFreeTypeHit() { }
    public void makeSingle_RunnerOnebase() { }
    public void makeNoRunnerMove() { }
    public void checkMissControl() { }
    public void checkPerfectPithCase() { }
    public void grounderFlyChage(float angleZ) { }
    public void noJujack() { }
    public float makeJJBabicPower(float power) => power;
    public float makeJJBabibAngleZ(float angleZ) => angleZ;
    public float makeJJBabibAngleX(float angle) => angle;
    public float grounderBabibOn(float angle) => angle;
    public float flyBabibOn(float angle) => angle;
    public float shortFlyBabibOn(float angle) => angle;
    public float grounderDivingAngle(float angle) => angle;
    public float JumpingCatchAngle(float angle) => angle;
}
