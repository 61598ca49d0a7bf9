/*
 * Marks one runner on the minimap by name and blinks on demand. set ties the marker to its runner
 * and clears any blinking, and setOnemore, which the minimap calls for a base, starts or stops the
 * Blink routine. Places come from the static coordinates of ui_field_minimap.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>A runner's mark on the earlier minimaps. It blinks while he goes for an extra base.</summary>
public class miniRunner : Minimap_Marker
{
    private const string Plain = "minimap_team10", Bright = "minimap_team8";
    private const float BlinkTime = 0.05f;

    public NamedPicture mark = null!;
    public Label _name = null!;

    private Routine? blinking;

    protected override RunState LastFollowed => RunState.PICKOFF;

    public override void set(BallPlayManager manager, Runner runner, int team)
    {
        base.set(manager, runner, team);
        _name.Text = runner.pRunner.m_strName;
        setOnemore(false);
    }

    public void setOnemore(bool bActive)
    {
        // Keeps a repeated call from leaving two blink routines at work on one picture.
        blinking?.Stop();
        blinking = bActive ? RunIfShown(Blink()) : null;
        // The routine may have been stopped on the bright picture, so the plain one is put back.
        mark.spriteName = Plain;
    }

    protected override Vector3 PointOf(int onBase) =>
        new(mainui.ui_field_minimap.base_posX[onBase], mainui.ui_field_minimap.base_posY[onBase], 0);

    private IEnumerator<Wait> Blink()
    {
        for (var step = 1; ; step++)
        {
            yield return Wait.Seconds(BlinkTime);
            // Odd steps are bright and even ones plain, beginning with bright after 0.05 seconds.
            mark.spriteName = step % 2 == 0 ? Plain : Bright;
        }
    }
}
