namespace LateInnings;

// The four places to watch from.
public partial class Batting
{
    public IEnumerator<Wait> loadCenter() { yield break; }
    public IEnumerator<Wait> loadLeft() { yield break; }
    public IEnumerator<Wait> loadRight() { yield break; }
    public void initInstance(BallPlayManager manager) { }
    public void setInitPosition() { }
    public void settingView(CameraView view, bool bDontDestroyBatter) { }
    public void resetView() { }
    public void setCameraOffset() { }
    public void setInitAngle() { }
    public void setCenterView() { }
    public void setLeftView() { }
    public void setRightView() { }
    public void setBVRunnerState(bool bSecondLead) { }
    public void setJustMeet(bool bActive, string clip, float scale, float alpha) { }

    public void setJustMeet2(
        bool bActive, string clip, float scaleX, float scaleY, float scaleZ, float posX, float posY, float posZ, float r,
        float g, float b, float a)
    {
    }

    public IEnumerator<Wait> justMeetHomerunEffect2() { yield break; }

    public void setActiveView(string viewName) { }
    public IEnumerator<Wait> setSideTimeChange() { yield break; }
}
