/*
 * Shows one layout at a time under its own node, beginning with the first step: the end of each
 * clip starts the next, and the after-callback follows the last. The start callback has to be set
 * before that step. Pausing, seeking and times concern only the current clip.
 */
namespace LateInnings;

/// <summary>Plays clips in their order. A clip is a layout that moves; what can't be played counts as over.</summary>
public class GameVideoPlayer : Component
{
    public List<Layout> videoClips = [];

    private Action? StartVideoCallBackFunc;
    private Action? AfterVideoCallBackFunc;
    private AnimationPlayer? clip;
    private int VideoClipIndex;

    public void SetStartCallback(Action callback) => StartVideoCallBackFunc = callback;

    public void SetAfterCallback(Action callback) => AfterVideoCallBackFunc = callback;

    public int GetClipCount() => videoClips.Count;

    public float GetLength() => clip?.Length ?? 0;

    public float GetTime() => GetLength() * (clip?.NormalizedTime ?? 0);

    public void Play() => clip?.Speed = 1;

    public void Pause() => clip?.Speed = 0;

    public void Stop()
    {
        clip?.Node.Destroy();
        clip = null;
    }

    /// <summary>
    /// Play takes a fraction of the length: second 3 of a 12-second clip is 0.25.
    /// </summary>
    public void Seek(float seconds) => clip?.Play(clip.Current, seconds / clip.Length);

    protected override void FirstStep()
    {
        StartVideoCallBackFunc?.Invoke();
        PlayClip(0);
    }

    private void PlayClip(int index)
    {
        Stop();
        VideoClipIndex = index;
        // Holds at once for an empty list, so the after-callback comes even when nothing was
        // played.
        if (index >= videoClips.Count)
        {
            AfterVideoCallBackFunc?.Invoke();
            return;
        }
        clip = videoClips[index].Create(Node).Get<AnimationPlayer>();
        if (clip is { Length: > 0 })
            clip.Ended.Add(_ => PlayClip(VideoClipIndex + 1), owner: this);
        else
            PlayClip(index + 1);
    }
}
