namespace LateInnings;

// Orders of the player.
public partial class runnerManager
{
    public void runnerGrounderDelayGoingCheck(int posIndex) { }
}
