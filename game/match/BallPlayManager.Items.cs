namespace baseballplay;

// Bats and balls with abilities.
public partial class BallPlayManager
{
    public void pitcherBallInit() { }
    public void pitcherBallSetting(BallInfo ballInfo) { }
    public void batInit() { }
    public void batSetting(BatInfo batInfo) { }
    public CBat CurrentBat() => null!;
    public void updateBatState() { }
    public void batBotInit() { }
    public int checkBatFunction(BatFunction f) => 0;
    public float addLaunchAngle(float angleZ) => 0;
    public float addExitVelocity() => 0;
    public float addPullHit(float angle) => 0;
    public float addOppositeHit(float angle) => 0;
    public float botBatContactValue() => 0;
    public float sweetSpotValue() => 1;
    public int addContactUpValue_byBat() => 0;
    public int addPowerUpValue_byBat() => 0;
    public int addVisionUpValue_byBat() => 0;
    public int GetAddPower_byBat() => 0;
    public int GetAddContact_byBat() => 0;
    public int GetAddVision_byBat() => 0;

    public void SetBallItemAbility(BallAbilityBaseData ability, BallAbilityLevelData level) { }
    public void applayBatFunction() { }
    public void batRelease() { }
    public void eventGame1_BatSet() { }
    public int checkJJNegativeCase() => 0;
    public void batBotSetting(int count) { }
    public void batBotSettingComplete() { }

    public int ItemPitchValue(PitchingArsenal type) => 0;
    public void setTutoBatEffect() { }
    public int GetMyBatTotalLevel() => 0;
}
