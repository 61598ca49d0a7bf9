namespace LateInnings;

/// <summary>What is heard in the strike-out game: one sound of a group, by chance.</summary>
public class StrikeOutSounds : Component
{
    public SoundClip[] start = [];
    public SoundClip[] select = [];
    public SoundClip[] hit = [];
    public SoundClip[] mit = [];
    public SoundClip[] strike = [];
    public SoundClip[] strikeout = [];
    public SoundClip[] next = [];
    public SoundClip[] prize = [];
    public SoundClip[] jackpot = [];
    public SoundClip[] ball = [];
    public SoundClip[] homerun = [];
    public SoundClip[] finish = [];

    public void Play(SoundClip[] group)
    {
        if (group.Length > 0)
            MainManager.Sound.PlayOneShotSound(RandomSource.Looks.Pick(group));
    }
}
