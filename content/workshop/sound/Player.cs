/*
 * Renders the sounds one after the other and plays each to its end before the next begins. Without
 * a device each becomes a WAV file in the temporary folder.
 */
using LateInnings.SoundWorkshop.Blocks;
using SDL;
using static SDL.SDL3;

namespace LateInnings.SoundWorkshop;

/// <summary>Lets the maker of a sound hear it: loops twice, and without a sound card by way of a file.</summary>
public static unsafe class Player
{
    public static void Play(IReadOnlyList<Recipe> recipes)
    {
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Signal.Rate };
        // Null if either SDL or the device fails to start; the loop then writes files.
        var speakers = SDL_Init(SDL_InitFlags.SDL_INIT_AUDIO)
            ? SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null, 0) : null;
        foreach (var recipe in recipes)
        {
            var mix = recipe.Render();
            if (speakers == null)
            {
                var file = Path.Combine(Path.GetTempPath(), recipe.Name + ".wav");
                WaveFile.Write(file, mix);
                Console.WriteLine($"there is no sound card: {recipe.Name} is in {file}");
                continue;
            }

            Console.WriteLine($"{recipe.Name}, {mix.Seconds:F1} s");
            Hear(speakers, mix, recipe.Loops ? 2 : 1);
        }

        SDL_Quit();
    }

    private static void Hear(SDL_AudioStream* speakers, Mix mix, int times)
    {
        // SDL wants the two sides interleaved: left 0, right 0, left 1, right 1.
        float[] samples = [.. mix.Left.Samples.Zip(mix.Right.Samples).SelectMany(pair => new[] { pair.First, pair.Second })];
        fixed (float* first = samples)
        {
            for (var i = 0; i < times; i++)
            {
                // SDL copies the samples, so they need to stay pinned only for this call. The
                // length is in bytes.
                SDL_PutAudioStreamData(speakers, (nint)first, samples.Length * sizeof(float));
            }
        }

        // A device opened this way starts paused.
        SDL_ResumeAudioStreamDevice(speakers);
        // Returning early would let SDL_Quit cut the sound off. A loop of 1.5 s waits 3.2 s.
        Thread.Sleep(TimeSpan.FromSeconds(times * mix.Seconds + 0.2));
    }
}
