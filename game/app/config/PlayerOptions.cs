namespace LateInnings;

/// <summary>What the player chooses in the options, in the lobby's popup or the match's. It is kept on this machine.</summary>
public static class PlayerOptions
{
    /// <summary>Each option adds itself, so that this has to stand before them.</summary>
    private static readonly List<Option> all = [];

    public static readonly Option Music = new("MusicOnOff", isOnAtFirst: true);
    /// <summary>All that is heard in a match, and every effect outside of one.</summary>
    public static readonly Option Sounds = new("SoundFXOnOff", isOnAtFirst: true);
    public static readonly Option Vibration = new("VibrationOnOff", isOnAtFirst: true);
    public static readonly Option Emoticons = new("OpponentEmoticonOnOff", isOnAtFirst: true);
    public static readonly Option CatcherMode = new("CatcherModeOnOff", isOnAtFirst: false);
    /// <summary>He pitches with the bar, otherwise with the circle.</summary>
    public static readonly Option PitchingBar = new("PitchingOperation", isOnAtFirst: false);

    private const string VolumeKey = "MasterVolumeValue";

    public static float Volume
    {
        get => Preferences.GetFloat(VolumeKey, 1);
        set => Preferences.Set(VolumeKey, value);
    }

    /// <summary>Gives a value to all that have none yet. Until then they read as off.</summary>
    public static void SetFirst()
    {
        all.ForEach(static option => option.SetFirst());
        Volume = Volume;
    }

    /// <summary>A choice between on and off.</summary>
    public sealed class Option
    {
        private readonly string key;
        private readonly bool isOnAtFirst;

        internal Option(string key, bool isOnAtFirst)
        {
            (this.key, this.isOnAtFirst) = (key, isOnAtFirst);
            all.Add(this);
        }

        public bool IsOn
        {
            get => Preferences.GetInt(key) != 0;
            set => Preferences.Set(key, value ? 1 : 0);
        }

        public void Flip() => IsOn = !IsOn;

        internal void SetFirst()
        {
            if (!Preferences.Has(key))
                IsOn = isOnAtFirst;
        }
    }
}
