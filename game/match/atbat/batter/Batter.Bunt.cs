namespace baseballplay;

// Bunts.
public partial class Batter
{
    public SpecificBuntType getBuntDynamicResult() => default;
    public void squeezeFoulSetting() { }
    public void buntMotionCheck() { }
    public bool buntCancel() => false;
    public float adjust_Bunt_Angle(float rX) => 0;
    public bool checkCurrentBuntTryOn() => false;

    public bool checkSqueezeBuntCase(int outCount, bool[] bOnBase) => false;
    public bool checkSacBuntCase(int outCount, bool[] bOnBase) => false;
    public void setBunt() { }
    public void buntFieldState() { }
    public void buntFieldState_practice() { }
}
