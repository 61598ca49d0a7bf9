/*
 * Offers the fielder's calls for collisions with runners, fielders and the fence. They change
 * nothing, and the routine setBaseLeave ends without a wait.
 */
namespace LateInnings;

// Bumping into each other, the fence and runners.
public partial class Fielder
{
    public void collideWithRunner() { }
    public void setCatcherCollision(bool bSuccess) { }

    public void collisionFrame() { }
    public void collideWithFielder(ContactBox other) { }
    public void collideWithInfieldFence(ContactBox other) { }
    public IEnumerator<Wait> setBaseLeave(int baseIndex) { yield break; }
    public void checkFence2(bool bBoundBall) { }
    public void setCollisionFielders(int dir) { }
}
