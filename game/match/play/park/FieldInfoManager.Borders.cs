namespace LateInnings;

// On which side of a border a point lies.
public partial class FieldInfoManager
{
    public bool fenceEquation(float x, float y, bool bFairBallGuess, bool bHomerunCheck) => false;
    public bool poleEquation(float x, float y) => false;
    public bool foulEquation(float xPoint, float yPoint, bool bLeft) => false;
    public bool eventBoarderEquation1(float x, float y) => false;
    public bool eventBoarderEquation2(float x, float y) => false;
    public bool Get_Event4_Area(AreaType areaType, float xPoint, float yPoint) => false;
}
