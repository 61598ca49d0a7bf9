namespace LateInnings;

// The scoreboards behind the pitcher.
public partial class Batting
{
    public void setBoardInit(bool bStart) { }
    public void updateBoard() { }
    public void batterUpdate() { }
    public void boardEvent(CenterBoard.BoardEvent type) { }
}
