/*
 * Plays short generated clips on a sound source and checks when they end, counted in world steps
 * and not in real time. A second is 60 steps, so the short clip lasts 30 and the long one 120 at
 * normal speed. The source's list of playbacks shows how its own clip and sounds played once live
 * side by side. Several tests stop one step before the end and then take that step, which pins
 * down the exact moment.
 */
using LateInnings.SoundWorkshop;
using LateInnings.SoundWorkshop.Blocks;

namespace LateInnings.Tests.Sound;

public class SoundSourceTests
{
    private readonly World _world = new();
    private readonly SoundSource _source = new Node("source").Add<SoundSource>();
    private readonly SoundClip _short = Make(0.5);
    private readonly SoundClip _long = Make(2);

    [Theory]
    [InlineData(1, 30)]
    [InlineData(2, 15)]
    [InlineData(0.5f, 60)]
    public void A_sound_ends_by_steps_and_by_no_clock(float speed, int steps)
    {
        _source.Clip = _short;
        _source.Speed = speed;
        _source.Play();

        // Speed divides the length: half a second at double speed is 15 steps.
        _world.Run(steps - 1);
        Assert.True(_source.IsPlaying);
        _world.Step();
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void A_loop_goes_on_until_it_is_told_to_end_with_the_round()
    {
        (_source.Clip, _source.Loop) = (_short, true);
        _source.Play();
        // Three rounds of 30 and 10 steps of the fourth, so 20 remain once looping is switched
        // off.
        _world.Run(100);
        Assert.True(_source.IsPlaying);

        _source.Loop = false;

        _world.Run(19);
        Assert.True(_source.IsPlaying);
        _world.Step();
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void Sounds_played_once_lie_over_the_clip_outlive_it_and_end_with_stop()
    {
        _source.Clip = _short;
        _source.Play();
        _source.PlayOnce(_long);
        _source.PlayOnce(_long);
        Assert.Equal(3, _source.Playing.Count);

        // Setting another clip ends the playback of the old one but leaves those played once.
        _source.Clip = Make(1);

        Assert.Equal([_long, _long], _source.Playing.Select(static playback => playback.Clip));
        _world.Run(60);
        Assert.True(_source.IsPlaying);
        _source.Stop();
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void A_new_volume_is_heard_at_once_in_all_that_plays()
    {
        _source.Clip = _long;
        _source.Play();
        _source.PlayOnce(_short);

        _source.Volume = 0.25f;
        // Started after the change, so the new volume must hold for later sounds as well as
        // running ones.
        _source.PlayOnce(_short);

        Assert.Equal([0.25f, 0.25f, 0.25f], _source.Playing.Select(static playback => playback.Volume));
    }

    [Fact]
    public void What_fades_out_ends_while_new_sounds_begin_at_once()
    {
        _source.Clip = _long;
        _source.Play();
        _source.PlayOnce(_long);
        _source.FadeOut(0.5f);
        _world.Run(15);
        // Halfway through the fade, Play adds a fresh playback beside the two fading ones instead
        // of reviving them.
        _source.Play();
        Assert.Equal(3, _source.Playing.Count);

        // 31 steps since the fade began, one more than its 30, so the new playback alone is left.
        _world.Run(16);

        Assert.Single(_source.Playing);
        Assert.True(_source.IsClipPlaying);
    }

    [Fact]
    public void Play_goes_on_after_a_pause_and_otherwise_begins_anew()
    {
        _source.Clip = _short;
        _source.Play();
        _world.Run(20);
        _source.Pause();
        _world.Run(100);
        Assert.False(_source.IsPlaying);

        _source.Play();
        // 20 of the 30 steps were played before the pause and waiting used up none, so 10 remain.
        _world.Run(9);
        Assert.True(_source.IsPlaying);
        // Called while playing, Play starts from the beginning, and the full 30 steps count again.
        _source.Play();
        _world.Run(29);
        Assert.True(_source.IsPlaying);
        _world.Step();
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void Without_a_clip_there_is_silence_and_no_length()
    {
        _source.Play();
        _source.PlayOnce(null);

        Assert.False(_source.IsPlaying);
        Assert.Equal(0, _source.Length);
    }

    [Fact]
    public void A_hidden_or_destroyed_source_is_silent()
    {
        _source.Clip = _long;
        _source.Play();
        _source.Node.IsOn = false;
        Assert.False(_source.IsPlaying);
        // Play on a hidden source must leave nothing behind that would sound once the node is on
        // again.
        _source.Play();
        Assert.False(_source.IsPlaying);

        _source.Node.IsOn = true;
        Assert.False(_source.IsPlaying);
        _source.Play();
        _source.Node.Destroy();
        _world.Step();
        Assert.False(_source.IsPlaying);
    }

    private static SoundClip Make(double seconds) =>
        SoundClip.Read(new MemoryStream(SoundFile.Encode(new Mix((Tone.Sine(440, seconds), 0, -20, 0)))), $"{seconds} s");
}
