namespace baseballplay;

// The guided match.
public partial class BallPlayManager
{
    public void SetGuideStep(GuideMathStep step) { }

    public IEnumerator<Wait> controlTuto1() { yield break; }
    public IEnumerator<Wait> pitchingGuide() { yield break; }

    public IEnumerator<Wait> pitchingGuide2() { yield break; }
    public IEnumerator<Wait> baseRunningGuide() { yield break; }
    public IEnumerator<Wait> baseRunningGuide2() { yield break; }
    public void tutoBaseRunningCheck(int baseIndex) { }
}
