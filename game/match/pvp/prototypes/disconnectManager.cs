namespace LateInnings;

/// <summary>Leaves a broken match at the first touch, and starts the game anew.</summary>
public class disconnectManager : Component
{
    private static readonly string[] remains =
        ["simulator", "Managers", "pvpmanager", "PhotonManager", "SoundManager", "GroundSoundManager", "voiceManager"];

    public bool bInit;

    protected override void Step()
    {
        if (bInit || !TouchInput.Current.IsMousePressed)
            return;
        bInit = true;
        GroundSoundManager.Instance.StopMusic();
        foreach (var name in remains)
            World.Current.Find(name)?.Destroy();
        After(1, MainManager.RestartGame);
    }
}
