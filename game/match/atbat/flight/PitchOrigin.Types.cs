namespace LateInnings;

// How each kind of pitch moves.
public partial class PitchOrigin
{
    public void setKnuckleMovement(Pitcher pitcher) { }
    public void setMoveTypeAndGuwee(BallMoveType type) { }

    public void setMoveMent(Pitcher pitcher) { }
    public void setBallDetail(BallMoveType type) { }
    public void setCurvatureAcc(BallMoveType type, float T) { }
}
