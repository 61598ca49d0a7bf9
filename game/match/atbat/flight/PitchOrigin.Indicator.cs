using System.Numerics;

namespace LateInnings;

// The line that shows the pitch while it is aimed.
public partial class PitchOrigin
{
    public void setIndicator(Pitcher pitcher) { }
    public void setIndicatorColor(float power) { }
    public void indicatorUpdate(float x, float y) { }
    public void releaseIndicator() { }

    public void makeIndicatorPosition(float limitTime, Vector3 start, Vector3 end) { }
}
