/*
 * Leaves the throwing motion unchanged and answers false to checkStrongThrow.
 */
namespace LateInnings;

// How he throws.
public partial class Fielder
{
    public void setThrowMotion(bool bDelay, bool bToss, int target, int lastDir) { }
    public bool checkStrongThrow() => false;
}
