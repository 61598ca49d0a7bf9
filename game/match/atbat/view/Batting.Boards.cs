/*
 * Passes scoreboard calls on to the two boards behind the pitcher, either of which may be absent,
 * and to the park's own. centerView holds the first two, so loadCenter has to come before.
 */
namespace LateInnings;

// The scoreboards behind the pitcher and the one of the field.
public partial class Batting
{
    public void setBoardInit(bool bStart)
    {
        centerView.centerBoard?.Init(manager, bStart);
        centerView.centerBoard2?.Init(manager, bStart);
        BallPlayManager.Park.BoardInit(manager, bStart);
    }

    public void updateBoard()
    {
        centerView.centerBoard?.boardUpdate();
        centerView.centerBoard2?.boardUpdate();
        BallPlayManager.Park.BoardUpdate();
    }

    public void batterUpdate()
    {
        centerView.centerBoard?.nextBatterUpdate();
        centerView.centerBoard2?.nextBatterUpdate();
        BallPlayManager.Park.BoardNextBatterUpdate();
    }

    /// <summary>
    /// Goes only to the boards behind the pitcher, not to the park's.
    /// </summary>
    public void boardEvent(CenterBoard.BoardEvent type)
    {
        centerView.centerBoard?.boardEvent(type);
        centerView.centerBoard2?.boardEvent(type);
    }
}
