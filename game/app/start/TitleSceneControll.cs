/*
 * Sets frame rate and options before the title window opens, then starts ads and push
 * notifications; from the first step on, low memory is reported as LowMemory_02.
 */
namespace LateInnings;

/// <summary>Begins the title.</summary>
public class TitleSceneControll : Component
{
    protected override void Created()
    {
        Display.FrameRate = Display.RefreshRate;
        Mode.bIngamePlaying = false;
        GameConfig.InitOption();
        MainManager.UI.OpenWindow<UITitle>();
        MainManager.AD.InitAds();
        MainManager.PushNotification.InitPushNotification();
    }

    protected override void FirstStep() =>
        Device.LowMemory.Add(static () => MainManager.Platform.FirebaseLogEvent("LowMemory_02"), this);
}
