/*
 * Turns the score, the calls, the minimap and the runner camera on or off over the field, and
 * plays the home run call. FieldUIActive switches all but the camera and the home run call, and
 * starts the panels afresh only when they are shown.
 */
using System.Numerics;
using static mainui.batting_ui_manager;

namespace mainui;

/// <summary>What the third display lays over the field.</summary>
public class field_ui_manager : Singleton<field_ui_manager>
{
    public ui_score scoreui = null!;
    public ui_field_call fieldcallui = null!;
    public ui_field_minimap minimap = null!;
    public Node runnerCamera = null!;
    public Figure homerun_call = null!;

    public ui_field_call GetCall() => fieldcallui;

    public ui_score GetScore() => scoreui;

    public ui_field_minimap GetMiniMap() => minimap;

    public void FieldUIActive(bool bActive)
    {
        scoreui.Node.IsOn = fieldcallui.Node.IsOn = bActive;
        if (bActive)
        {
            scoreui.initField();
            fieldcallui.initField();
        }

        RunnerMinimap(bActive);
    }

    public void RunnerMinimap(bool bActive)
    {
        // Hiding skips init, so the minimap is set up again only when it is next shown.
        if (bActive)
            minimap.init();
        ShowAtFoot(minimap.Node, 0.05f, bActive);
    }

    public void RunnerCamera(bool bActive) => ShowAtFoot(runnerCamera, -0.45f, bActive);

    public void Minimap_OnBaseActive(bool bActive, int baseIndex, bool bDest)
    {
        if (bActive)
            minimap.Active(baseIndex, bDest);
        else
            minimap.DeActive(baseIndex, bDest);
    }

    public void Homerun_Active()
    {
        homerun_call.Perform("homerun_ui_01");
        // The call is taken off after three seconds, though homerun_deactive may also be called
        // sooner.
        After(3, homerun_deactive);
    }

    public void homerun_deactive() => homerun_call.Node.IsOn = false;

    /// <summary>
    /// Placed anew each time from the display's size. At 750 by 1334, a share of 0.05 gives (37.5,
    /// -533.6), and -0.45 gives an X of -337.5.
    /// </summary>
    private static void ShowAtFoot(Node panel, float shareAcross, bool isShown) =>
        (panel.LocalPosition, panel.IsOn) = (new Vector3(shareAcross * sWidth, -0.4f * sHeight, 0), isShown);
}
