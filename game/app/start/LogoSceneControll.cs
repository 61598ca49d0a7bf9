/*
 * Runs the logo video and the way to the servers side by side. Created hooks the video's
 * callbacks, FirstStep starts the connection, and the end of the video loads the title without
 * waiting for an answer. LoginManager holds back what it has to tell until the title is ready.
 */
namespace LateInnings;

/// <summary>The first scene of a start: while the logo plays, the way to the servers begins.</summary>
public class LogoSceneControll : Component
{
    public GameVideoPlayer logoVideoPlayer = null!;
    public SoundSource logoSource = null!;
    public SoundClip? logoClip;

    protected override void Created()
    {
        Mode.bIngamePlaying = false;

        // The first canvas asks for the kind of screen.
        Resolution.CheckPad();
        TouchInput.Current.MultiTouch = false;
        logoVideoPlayer.SetStartCallback(PlayLogoSound);
        logoVideoPlayer.SetAfterCallback(OpenTitle);
        MainManager.Platform.StartAdJust();
        GameConfig.InitCalendarCrashFix();
    }

    protected override void FirstStep()
    {
        Device.LowMemory.Add(static () => MainManager.Platform.FirebaseLogEvent("LowMemory_01"), this);
        GameConfig.SetUpExceptionHandling();
        AskForCountry();
        if (!MainManager.Platform.SignedInFirebase())
            LoginManager.LogStep("Login_01");
        // The value is dropped: what counts is that the getter has run before ConnectServer.
        _ = MainManager.Network;
        MainManager.Login.ConnectServer();
        MainManager.Localization.InitFont();
        World.Current.Find("pvpmanager")?.Destroy();
    }

    /// <summary>Without an answer the country follows the language.</summary>
    private static void AskForCountry()
    {
        // The start doesn't depend on the country: a failure is only logged, so FirstStep still
        // reaches ConnectServer.
        try
        {
            MainManager.Plugin.InitPlugInManager();
            MainManager.Plugin.GetAndroidCourntryCode();
        }
        catch (Exception error)
        {
            Log.Error("the platform doesn't tell the country", error);
        }
    }

    private static void OpenTitle()
    {
        LoadingSceneManager.nextScene = SceneNames.Title;
        World.Current.Scenes.Load(SceneNames.Title);
        if (!MainManager.Platform.SignedInFirebase())
            LoginManager.LogStep("SplashEnd");
    }

    private void PlayLogoSound()
    {
        // Comes first because the volume and the music switch are read right after it.
        GameConfig.InitOption();
        logoSource.Volume = PlayerOptions.Volume;
        if (logoClip != null && PlayerOptions.Music.IsOn)
            logoSource.PlayOnce(logoClip);
    }
}
