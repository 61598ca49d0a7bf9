namespace LateInnings;

// Covering bases, backing up and relaying.
public partial class Fielder
{
    public void setBaseCover(int baseIndex) { }
    public void setBackupPosition(float x, float y, bool bInitPos) { }
    public void setRelayPosition(int dstBase, float _xPos, float _yPos) { }
    public void getBackupPos() { }
    public void setSecondMove() { }

    public void setBackupPosition(int baseIndex) { }
    public void pitcherCover(int outCount, int runner) { }
    public void firstCover(int outCount, int runner) { }
    public void secondCover(int outCount, int runner) { }
    public void thirdCover(int outCount, int runner) { }
    public void shortCover(int outCount, int runner) { }
    public void baseCoverStandby() { }
    public void relayStandby() { }
    public void setThrowingCatchReady(ActionStep step) { }
    public void setRounding() { }
}
