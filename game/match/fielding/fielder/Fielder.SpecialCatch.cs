/*
 * Gives the dive and leap calls empty bodies, so calling one leaves the fielder's state unchanged.
 */
namespace LateInnings;

// Dives and leaps.
public partial class Fielder
{
    public void grounderSpecialFrame() { }
    public void flyballSpecialFrame() { }
    public void setSlidingSkillOn() { }
    public void setSpecialMoveEnd(float setTime) { }
    public void setFlyMoveOffsetX(int dir) { }
    public void setFlyDivingOffsetX(int dir) { }
}
