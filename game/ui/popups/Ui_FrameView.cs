/*
 * Shows a smoothed frame time in milliseconds and the rate that follows from it, renewed with each
 * update.
 */
using System.Globalization;

namespace LateInnings;

/// <summary>How long pictures take, for those who build the game.</summary>
public class Ui_FrameView : UIWindow
{
    public Label frameRateText = null!;

    private float deltaTime;
    private double lastTime = Clock.Real;

    public override bool KeepsPlace => true;

    public override void Update()
    {
        base.Update();
        // Moves a tenth of the way to the newest frame time: from 16 ms, a frame of 36 ms gives 18
        // ms.
        deltaTime += ((float)(Clock.Real - lastTime) - deltaTime) * 0.1f;
        lastTime = Clock.Real;
        if (deltaTime > 0)
        {
            frameRateText.Text = string.Format(
                CultureInfo.InvariantCulture, "{0:-.0} ms ({1:0.} fps)", deltaTime * 1000, 1 / deltaTime);
        }
    }
}
