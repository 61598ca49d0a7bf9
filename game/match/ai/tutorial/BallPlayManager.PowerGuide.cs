namespace baseballplay;

// Lessons in batting with power.
public partial class BallPlayManager
{
    public void powerTutoSetting(int value) { }

    public bool check_and_powerbatting_tutorialSetting() => false;
    public IEnumerator<Wait> controlTuto2() { yield break; }
    public IEnumerator<Wait> powerGuidePorcess() { yield break; }
    public IEnumerator<Wait> powerGuidePorcess2() { yield break; }

    public IEnumerator<Wait> powerBattingGuide() { yield break; }
}
