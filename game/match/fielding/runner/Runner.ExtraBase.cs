namespace LateInnings;

// One base more.
public partial class Runner
{
    public bool checkOneMoreBaseAfterError(int fielder, float ballX, float ballY) => false;
    public void setShobuRunnerSpeed(bool bOut, float timeLeft, float limit, float minRate, bool bMustOutCase) { }

    public bool oneMoreBasePreCheckRange(float x, float baseX) => false;
    public bool checkOneMoreBase(bool afterSliding) => false;
    public bool checkClosePlay() => false;
    public float preCheckOneMoreBaseValue2() => -1;
    public int oneMoreBaseException(int nextBase) => 0;
    public float getNextDstTime(bool fromBase, int curBase) => 0;
    public void oneMoreBaseByUserUI_Cancle() { }
}
