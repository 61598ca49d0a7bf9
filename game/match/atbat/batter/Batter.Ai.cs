namespace baseballplay;

// Batting without a player.
public partial class Batter
{
    public void botBatterSkill_BatSetting() { }
    public void botBatterPowerProgress() { }

    public void aiBatting() { }
    public bool aiDecideSwing() => false;
    public float getAiTiming() => 0;
    public void botBuntInit() { }
    public void botBuntSetting() { }
    public IEnumerator<Wait> botBatterpower(float delay) { yield break; }
}
