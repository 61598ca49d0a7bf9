using System.Numerics;

namespace LateInnings;

// Ground, fences, foul lines and poles.
public partial class FBall
{
    public void setBound() { }
    public Vector2 getFencePosition() => default;
    public void setWildPitch(bool bBlock) { }
    public void setSideFenceCol(float angle) { }
    public void setFenceCol() { }

    public void wildPitchFlight() { }
    public void setBound_EventGame() { }
    public void checkFence() { }
    public bool checkOutFenceCol() => false;
    public void recheckFoulHomerun() { }
    public void homeruncallSound() { }
    public void makeBoundEffect(float x, float y, float z) { }
    public bool pvp_fieldCancelCheck(bool bFair) => false;
}
