using System.Numerics;

namespace baseballplay;

// Which pitch, where to, and how well.
public partial class Pitcher
{
    public void pitchSelectFinish(PitchingArsenal ball) { }
    public void setBallSelect(PitchingArsenal ball) { }
    public void pitchControlFinish(UserControlValue value, float x, float y) { }
    public void setUserControlValue2(UserControlValue value) { }
    public void aiBallSelect() { }
    public void aiCourseSelect() { }
    public void timeOutCourseSelect(float x, float y) { }
    public void pitchOutBallSelect() { }
    public void pitchOutCourseSelect() { }
    public void beanballSelect2() { }
    public PitchingArsenal aiMyBallSelect() => default;
    public Vector2 aiMyCourseSelect(int ball, int strike) => default;
    public void aiPracticeBallSelect(BallPlayManager.PracticePitchType type) { }
    public void practiceCourseSelect() { }
    public void aiBallSelect_EventGame1(int pitchNum) { }
    public void aiBallSelect_AddPitch() { }
    public void aiCourseSelect_EventGame1(int pitchNum, bool bAddPitch) { }
    public void setBotCourseBalance(InGameBalanceBaseData data) { }
    public Vector2 getBallControl() => default;

    public void setBallAndGuwee(PitchingArsenal ball) { }
    public void setMoveTypeAndGuwee(PitchingArsenal ball) { }
    public void setMissControl() { }
    public void setHenkaRatio(CPlayer player) { }
    public void userPatternCourseSelect() { }
    public void botPitcherCourseSelect() { }
    public void tutorialCourseSelect() { }
    public void tutoChoboMode() { }
    public void pitchingValueRound() { }
    public Vector2 hardCourse() => default;
    public Vector2 veryHardCourse() => default;
    public Vector2 easyCourse() => default;
    public UserControlValue getNormalValue() => default;
    public void scenarioCourseSelect() { }
}
