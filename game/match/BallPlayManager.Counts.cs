/*
 * Leaves counts, outs and runs as they are: the setters have empty bodies, the score getters and
 * potentialScoreLoss give 0, and setHitCount gives false whatever base it is asked about.
 */
namespace baseballplay;

// Counts, outs and runs.
public partial class BallPlayManager
{
    public void foulCall() { }
    public void setOutFlag(int flag) { }
    public void setOutFlagInit() { }
    public void addOutCount() { }
    public void setNotOutSituation(bool bNotOut) { }
    public bool setHitCount(int curBase, bool bFielderChoiceCheck) => false;
    public void setFourballCount(bool bHitByPitch) { }
    public void setErrorCount(bool bOneHitOneError) { }
    public void setStealCount(int index) { }
    public void hitterConsecutiveInit() { }
    public void resetCount() { }
    public int getOffeseScore() => 0;
    public int potentialScoreLoss() => 0;
    public void checkWinLoseIndex() { }

    public void resetBallCount() { }
    public int getDefenseScore() => 0;
}
