namespace LateInnings;

// From the hand to the glove.
public partial class PitchOrigin
{
    public void setSign(Pitcher pitcher) { }
    public void getCurArrivePos(float maxX, float maxY, float curBallSpeed) { }
    public void setZone(float x, float y, float maxX, float maxY) { }
    public void setMiss(bool bMiss) { }
    public void setPvpZoneInit(bool bMyTurn, float x, float y, float maxX, float maxY, bool wildPitch) { }
    public void setPitcher(Pitcher pitcher) { }
    public void setPitchCursor(bool bActive) { }
    public void setVectorInit() { }
    public void setVector() { }
    public float getArriveZoneX(float maxX) => 0;
    public float getArriveZoneY(float maxY) => 0;
    public float getCurrentZoneX(float maxX) => 0;
    public float getCurrentZoneY(float maxY) => 0;
    public float getHitRate() => 0;
    public bool checkCount() => false;
    public void tutoBallStopGuide() { }
    public void tutoBallStop() { }
    public void tutoBallMove() { }
    public void setFirstPos() { }

    public IEnumerator<Wait> removeBall() { yield break; }
    public IEnumerator<Wait> setTailing() { yield break; }
    public IEnumerator<Wait> correctTimingGuide() { yield break; }
}
