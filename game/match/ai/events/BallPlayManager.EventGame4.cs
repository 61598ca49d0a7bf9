namespace baseballplay;

// Batting into a part of the field.
public partial class BallPlayManager
{
    public int Event4_GetScore(int type) => 0;
    public AreaType Event4_GetAreaType() => default;
    public AreaEffectZone Event4_GetExpansion() => AreaEffectZone.None;

    public void SetEvent4Rule() { }
    public void ai_RandomPitch_EventGame4(int pitchCount) { }
    public IEnumerator<Wait> guideEventShow() { yield break; }

    public IEnumerator<Wait> initInningBatter_EventGame4() { yield break; }
}
