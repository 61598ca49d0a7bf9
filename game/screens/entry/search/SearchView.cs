using System.Globalization;

namespace LateInnings;

/// <summary>What the player sees and hears of a search, on whichever screen.</summary>
public class SearchView : Component
{
    public Node findingFx = null!;
    public Node foundFx = null!;
    public Button BackButtonObj = null!;
    public SoundSource matchingSound = null!;
    public SoundSource matchedSound = null!;

    private bool isHushing; // the lobby's music, for that of the search

    /// <summary>Tells the match's log that the player has left the game, or is back.</summary>
    public static void RecordFocus(bool focused)
    {
        var time = Clock.Utc.ToString("yyyy-MM-dd-HH-mm-ss", CultureInfo.InvariantCulture);
        MainManager.Network.REQ_BattleRecord((focused ? "back to the GAME " : "goes to the HOME SCREEN ") + time + "(utc)");
    }

    /// <summary>Counts a player's first searches that he left by the button or that failed.</summary>
    public static void NoteGivingUp() => MainManager.Network.PushFirstUnsetSwitch(Switches.SearchesLeft);

    public void ShowLooking()
    {
        (findingFx.IsOn, foundFx.IsOn, BackButtonObj.Node.IsOn) = (true, false, true);
        if (Play(matchingSound))
            MainManager.Sound.HushMusic(isHushing = true);
    }

    public void ShowFound()
    {
        (findingFx.IsOn, foundFx.IsOn, BackButtonObj.Node.IsOn) = (false, true, false);
        matchingSound.Stop();
        Play(matchedSound);
    }

    protected override void SwitchedOff()
    {
        if (isHushing)
            MainManager.Sound.HushMusic(isHushing = false);
    }

    private static bool Play(SoundSource sound)
    {
        if (!PlayerOptions.Sounds.IsOn)
            return false;
        sound.Volume = PlayerOptions.Volume;
        sound.Play();
        return true;
    }
}
