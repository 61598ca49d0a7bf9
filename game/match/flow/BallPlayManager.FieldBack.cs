/*
 * Points the field camera at a resting view between plays: a bench side, the mound, or the runners
 * on base. Both setters end in ShowField, which switches to the field view; the runner variant
 * then starts a routine that moves the camera back through the remaining runners.
 */
namespace baseballplay;

// Where the camera stands between plays.
public partial class BallPlayManager
{
    private const float WideZoom = 0.6f, BenchGap = 200, BaseGap = 150;

    public void setFieldBack(FieldBackPosition pos)
    {
        var (x, y) = pos switch
        {
            FieldBackPosition.HomeBench => (Park.first_benchX - BenchGap, (Park.secondY + Park.first_benchY) / 2f),
            FieldBackPosition.AwayBench => (Park.third_benchX + BenchGap, (Park.secondY + Park.third_benchY) / 2f),
            _ => (Park.moundX, (float)Park.moundY),
        };
        ShowField(x, y);
    }

    /// <summary>Shows the lead runner, then those behind him one by one.</summary>
    public void setRunnerFieldBack(bool[] bOnbase)
    {
        // The search goes down from index 2 over three entries, so the array needs at least three:
        // [true, false, true] gives 2, and empty bases give -1, which becomes 0.
        var lead = Array.LastIndexOf(bOnbase, true, 2, 3);
        if (lead < 0)
            lead = 0;
        ShowField(Park.getBasePosX(lead), Park.getBasePosY(lead) + BaseGap);
        if (lead > 0)
            Run(runnerFieldBackPan(bOnbase));
    }

    public IEnumerator<Wait> runnerFieldBackPan(bool[] bOnbase)
    {
        // Full bases mean two more stops, so they go by faster.
        var delay = bOnbase is [true, true, true, ..] ? 1 : 1.5f;
        for (var following = Array.LastIndexOf(bOnbase, true, 2, 3) - 1; following >= 0; following--)
        {
            if (!bOnbase[following])
                continue;
            yield return Wait.Seconds(delay);
            Hud.Event.SetChangeView(_FIELDVIEW);
            CameraManager.FieldCameraPos(Park.getBasePosX(following), Park.getBasePosY(following) + BaseGap);
        }
    }

    private void ShowField(float x, float y)
    {
        field.setZoom(WideZoom);
        CameraManager.ChangeCamera(_FIELDVIEW, x, y);
        CameraManager.SetActiveCameraInitAngle(-15, false);
        Park.SetActive(true);
        CameraManager.InitCameraOffset();
    }
}
