/*
 * Checks that the sound bundle holds a clip longer than 0.1 for each name in the two SoundID enums
 * except None, and for Idle1.
 */
namespace LateInnings.Tests.Match;

public class SoundSetTests
{
    [Fact]
    public void Every_sound_that_a_match_asks_for_is_there()
    {
        var bundle = Bundle.Open(Path.Combine(GameContent.HostFolder, "BaseAssetBundle", "sounds.dvrn"))!;
        string[] wanted = [.. Enum.GetNames<soundmanager.SoundID>(), .. Enum.GetNames<voiceManager.SoundID>(), "Idle1"];

        // Nothing is loaded here yet: the query runs inside Assert.Empty, so the bundle is closed
        // only after that.
        var missing = wanted.Except(["None"]).Where(name => bundle.Load<SoundClip>(name) is not { Length: > 0.1f });

        Assert.Empty(missing);
        bundle.Close(withAssets: true);
    }
}
