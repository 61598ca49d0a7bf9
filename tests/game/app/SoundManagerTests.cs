/*
 * Checks music and effects by the list of playbacks on the sound manager's audio source. Options
 * are written to Preferences first, because they decide whether a sound starts and how loud it is.
 */
namespace LateInnings.Tests;

public sealed class SoundManagerTests : IDisposable
{
    private readonly PlayerStand stand = new();

    private static IReadOnlyList<Playback> Playing => MainManager.Sound.GetAudioSource().Playing;

    public void Dispose() => stand.Dispose();

    [Fact]
    public void Music_goes_on_when_asked_for_again_and_dies_away_when_stopped()
    {
        Preferences.Set("MusicOnOff", 1);
        MainManager.Sound.PlayBGMSound("TitleBGM");
        var music = Assert.Single(Playing);

        MainManager.Sound.PlayBGMSound("TitleBGM");
        // The same playback object proves that the track wasn't started over.
        Assert.Same(music, Assert.Single(Playing));

        MainManager.Sound.StopSound();
        // Shortly after the stop the music is still fading, so it has to be in the list.
        World.Current.Run(6);
        Assert.Single(Playing);
        World.Current.Run(60);
        Assert.Empty(Playing);
    }

    [Fact]
    public void Effects_keep_to_the_volume_of_the_options_also_without_music()
    {
        Preferences.Set("MusicOnOff", 0);
        Preferences.Set("SoundFXOnOff", 1);
        Preferences.Set("MasterVolumeValue", 0.25f);

        MainManager.Sound.PlayBGMSound("TitleBGM");
        Assert.Empty(Playing);
        MainManager.Sound.PlayOneShotSound("count_up");

        Assert.Equal(0.25f, Assert.Single(Playing).Volume);
    }
}
