namespace LateInnings;

/// <summary>One of the players of a match's sounds. It ends with the match; whoever asks later gets one that is silent.</summary>
/// <typeparam name="T">The class itself.</typeparam>
public abstract class MatchSound<T> : Singleton<T> where T : MatchSound<T>, new()
{
    public SoundSource? source;
    public SoundClip[] clip = [];

    public static T Instance => GetInstance ?? new T();

    protected bool IsHeard => Mode.bSoundOn && source != null;

    public void SoundStop() => source?.Stop();

    public void SetVolume2(float volume)
    {
        if (IsHeard)
            source!.Volume = volume;
    }

    /// <summary>One of so many recordings that follow each other.</summary>
    protected static int OneOf(int first, int count) => first + RandomSource.Looks.Range(0, count);

    /// <summary>The recordings that are called like these, in their order. The last stands for none.</summary>
    protected static SoundClip[] ClipsOf<TId>() where TId : struct, Enum =>
        [.. Enum.GetNames<TId>().SkipLast(1).Select(static name => Bundle.Find<SoundClip>(name)!)];

    protected SoundClip? ClipAt(int index) => index >= 0 && index < clip.Length ? clip[index] : null;

    protected void Later(float seconds, Action action)
    {
        if (source != null)
            After(seconds, action);
    }
}
