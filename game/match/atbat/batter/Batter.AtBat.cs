namespace baseballplay;

// His turn at bat.
public partial class Batter
{
    public void initInstance(BallPlayManager manager) { }
    public void initPosition() { }
    public void changePosition(float posX, float remainTime) { }
    public void setCameraSetting(bool bDontDestroyBatter) { }
    public CPlayer initBatter() => null!;
    public CPlayer initBatter_EventGame1() => null!;
    public void nextBatter() { }
    public void setBatter() { }
    public void batterFrame() { }
    public IEnumerator<Wait> nextBatterAfterStrikeOut(float delay) { yield break; }
    public IEnumerator<Wait> nextBatterAtGameStart(float delay) { yield break; }
    public IEnumerator<Wait> nextBatterEventGame(float delay) { yield break; }
    public IEnumerator<Wait> nextBatterMissOrder(float delay) { yield break; }
    public bool SwingAction2() => false;
    public bool SwingAction() => false;
    public IEnumerator<Wait> startSwingAnim() { yield break; }
    public void buntAnim() { }
    public void lookingAnim(bool bBuntControl, bool bAnimInit) { }
    public IEnumerator<Wait> tryToSwing() { yield break; }
    public bool strikeLooking() => false;
    public void strikeOutLooking(bool bLookingK) { }
    public void strikeOutLooking_afterSwing() { }
    public IEnumerator<Wait> garaSwing() { yield break; }
    public IEnumerator<Wait> garaSwing2() { yield break; }
    public void checkPvpGaraSwing() { }
    public void getBatPosition() { }
    public void SetBatterSkillEffect(SkillIndex skill_index) { }
    public void addRecord(int type, int num) { }
    public void waitAnim() { }
    public void readyAnim() { }
    public void animInit() { }
    public void hutSwingAnim() { }
    public void setAlpha(float alpha) { }
    public void StopCoroutine() { }
    public void AuraAnim() { }
    public void AuraEffectOn() { }
    public void batFlip() { }
    public void jujackBatterBody() { }

    public void lookingFrame() { }
    public void checkBuntHit() { }
    public IEnumerator<Wait> buntCheckDelay() { yield break; }
    public void buntSetting() { }
    public void checkSwingAnim() { }
    public void effectAnimEnd() { }
    public string garaSwingAnim() => "";
    public IEnumerator<Wait> hitByPitchAnim() { yield break; }
    public void setHitEffect(bool bActive, bool bBroken, bool earlyTiming) { }
    public void batterAnim(int track, string name, bool loop, float timeScale) { }
    public void batterAnim2(int track, string name, bool loop, float timeScale) { }
    public void batterAnim3(int track, string name, bool loop, float timeScale) { }
}
