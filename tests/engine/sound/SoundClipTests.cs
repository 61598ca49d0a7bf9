/*
 * Checks the path of a sound from the workshop's encoder to the game's reader. Signals are made in
 * memory, encoded, read back and compared sample by sample with what went in. Further tests cover
 * files that must be refused and the clearing of a sound folder after rendering.
 */
using LateInnings.SoundWorkshop;
using LateInnings.SoundWorkshop.Blocks;

namespace LateInnings.Tests.Sound;

public class SoundClipTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_the_workshop_writes_sounds_the_same_in_the_game(bool stereo)
    {
        // Neither the last frame nor its last slice is full.
        var left = Tone.Reed(330, 0.6, 0.4567).Gain(-12);
        // With the same signal on both sides the clip is expected to have one side, not two.
        var right = stereo ? Tone.Reed(495, 0.3, 0.4567).Gain(-12) : left;

        var clip = Read(SoundFile.Encode(new Mix(left, right)));

        Assert.Equal(0.4567f, clip.Length, 4);
        Assert.Equal(stereo ? 2 : 1, clip.Sides);
        var heard = new List<short>();
        var frame = new short[SoundClip.LongestFrame];
        for (var i = 0; i < clip.FrameCount; i++)
        {
            // The buffer is reused, so the decoded samples are copied out before the next frame
            // overwrites them. Decode returns how many of them count.
            heard.AddRange(frame.AsSpan(0, clip.Decode(i, frame)));
        }

        // Lays the made samples out interleaved as the decoder does: in stereo, index 5 is sample
        // 2 of the right side.
        var made = heard.Select((_, i) => (i % clip.Sides == 0 ? left : right).Samples[i / clip.Sides]).ToList();
        // Checked before the comparison, because Zip would silently stop at the shorter list.
        Assert.Equal(left.Samples.Length * clip.Sides, heard.Count);
        var noise = made.Zip(heard, static (sample, copy) => Math.Pow(sample - (copy / 32767f), 2)).Sum();
        var loudness = made.Sum(static sample => sample * sample);
        // A ten-thousandth of the energy means that the noise lies at least 40 dB below the sound.
        Assert.True(noise < loudness / 10_000, $"the copy is only {10 * Math.Log10(loudness / noise):f0} dB clean");
    }

    /// <summary>
    /// At 24,000 samples a second nothing above 12,000 Hz can be held, so the 15,000 Hz tone must
    /// come back as near silence. Both tones fit a whole number of waves into half a second and so
    /// loop without a seam.
    /// </summary>
    [Theory]
    [InlineData(900, 1)]
    [InlineData(15_000, 0)]
    public void Half_the_samples_keep_a_loop_as_it_was_but_for_tones_beyond_them(double hz, double kept)
    {
        var tone = Tone.Sine(hz, 0.5).Gain(-12);

        var packed = SoundFile.Decode(SoundFile.Encode(new Mix(tone, tone), rate: 24_000, loops: true), loops: true);

        var differences = tone.Samples.Zip(packed.Left.Samples, (made, heard) => Math.Abs((made * kept) - heard));
        Assert.InRange(differences.Max(), 0, 0.01);
    }

    [Fact]
    public void A_damaged_file_is_refused_before_it_plays()
    {
        var whole = SoundFile.Encode(new Mix((Noise.White(0.3), 0, 0, 0)));
        // In turn: empty, cut early, one byte short, another opening mark, and one byte changed at
        // unchanged length.
        byte[][] damaged = [[], whole[..200], whole[..^1], [.. "RIFF"u8, .. whole[4..]], [.. whole[..8], 9, .. whole[9..]]];

        Assert.All(damaged, static file => Assert.Throws<InvalidDataException>(() => Read(file)));
    }

    [Fact]
    public void Only_sounds_that_are_no_longer_made_go_however_the_system_spells_a_path()
    {
        var folder = Directory.CreateTempSubdirectory("sounds").FullName;
        File.WriteAllText(Path.Combine(folder, "old" + SoundFile.Extension), "");

        var recipe = new Recipe("click", Family.Touch, static () => new Mix((Tone.Sine(900, 0.1), 0, 0, 0)));

        SoundWorkshop.Renderer.Write([recipe with { Place = "./click" }], folder);

        // The old file is gone, while click survives although its place was written with a leading
        // dot and slash.
        Assert.Equal(Path.Combine(folder, "click" + SoundFile.Extension), Assert.Single(Directory.GetFiles(folder)));
        Directory.Delete(folder, recursive: true);
    }

    private static SoundClip Read(byte[] file) => SoundClip.Read(new MemoryStream(file), "test");
}
