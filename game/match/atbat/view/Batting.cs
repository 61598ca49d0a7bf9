namespace LateInnings;

/// <summary>The scene of the batting view and its scoreboards.</summary>
public partial class Batting : Component
{
    public BallPlayManager manager = null!;
    public Pitcher pitcher = null!;
    public Batter batter = null!;
    public Field field = null!;
    public runnerManager run = null!;
    public Zone zoneUI = null!;
    public Node center = null!, left = null!, right = null!, pitcherview = null!, centerObj = null!, leftObj = null!,
        rightObj = null!, battingViewObj = null!, ballImageObj = null!, btmFont = null!;
    public Font btmFontData = null!;
    public CenterView centerView = null!;
    public AnimationPlayer justmeet = null!;
    public Figure tutoAnim = null!;
    public bool bFlip;
    public CameraView lastView = CameraView.None;
}
