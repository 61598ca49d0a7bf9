/*
 * Plays the effects of a match by clip or by event, and drives the vibration that goes with
 * contacts. An event passes through PlaySound, which may schedule a vibration, fades what is
 * playing, and then hands over either to Roar for the crowd or to ClipOf and play for one clip.
 * The numeric value of a SoundID is the index into clip, so the enum, the loaded array and the
 * random picks by OneOf depend on one order. Delayed sounds come back through PlaySound, so the
 * sound option is read again when they are due.
 */
namespace LateInnings;

/// <summary>Contacts, gloves and crowds of a match, and what the hand feels of them.</summary>
public class soundmanager : MatchSound<soundmanager>
{
    public const float Master_Volule = 1;
    public bool bWawaSoundOn;
    public SoundClip? wallClip;

    /// <summary>
    /// Index and clock time of the latest clip that play let through, kept to drop a repeat in the
    /// same moment.
    /// </summary>
    private (int Index, double Time) last;

    public enum HapticTypes { Success, Failure, LightImpact }

    public void PlaySound(SoundID id)
    {
        if (IsHeard)
            play((int)id);
    }

    /// <param name="arg">The kind of a pitch; for contacts and the mitt 1 when the player should feel them.</param>
    public void PlaySound(SoundType type, int arg)
    {
        // This stands before the sound check, so contacts are felt with the sound switched off
        // too, though Later still needs a source. A pitch whose kind happens to be 1 causes no
        // vibration, because FeelOf has none for Pitching.
        if (arg == 1 && FeelOf(type) is { } feel)
            Later(0.05f, feel);
        if (!IsHeard)
            return;
        // The fade has to come before the new clip starts, or it would take that clip along.
        if (type is (>= SoundType.HomerunHit and <= SoundType.Mitt) or SoundType.EE)
            volumeOut(0.7f); // a slide is still heard to its end, and no crowd falls silent at once
        if (type is SoundType.BigWawa or SoundType.BigWawa_Long or SoundType.WawaOut)
            Roar(type);
        else
            PlaySound(ClipOf(type, arg));
        // The crowd follows the sign: a score gets WAWA_RESULT after one second, while an error
        // has played WAWA already and gets EE two seconds later.
        if (type == SoundType.ScoreSound)
            After(1, CrowdSound_result);
        else if (type == SoundType.Error)
            After(2, outCrowdSound);
    }

    public void play(int index)
    {
        // Hand and batter both tell of a new bat.
        if (last == (index, Clock.Now))
            return;
        last = (index, Clock.Now);
        // The source has one volume for all its clips, so a new clip also ends a reduction made by
        // VolumeFadeOut.
        source?.Volume = Master_Volule;
        // A pitch is sped up or slowed down to fit its flight: a fastball clip is loudest at 1.18
        // seconds, so with a perfect time of 0.59 it plays at speed 2. Without a pitcher or a
        // positive time the speed is 1.
        source?.PlayOnce(ClipAt(index), SpeedOf((SoundID)index));
    }

    /// <summary>
    /// The flag outranks the angle. Without it, a ball hit downwards sounds at its first bounce and
    /// one above 20 as a fly ball, while angles from 0 to 20 add no sound.
    /// </summary>
    public void HitBallSound(bool bHitGoodSoundField, float angleZ, float firstBoundTime)
    {
        if (bHitGoodSoundField)
            PlayLater(0.3f, SoundID.LineDrive);
        else if (angleZ < 0)
            PlayLater(firstBoundTime, SoundID.GroundBall);
        else if (angleZ > 20)
            PlayLater(0.3f, SoundID.FlyBall);
    }

    public void WallSound()
    {
        if (IsHeard)
            source!.PlayOnce(wallClip);
    }

    public void HitbypitchSound()
    {
        // The three delays all count from this call, not from one another.
        PlayLater(0.2f, SoundID.CatchSound);
        PlayLater(0.5f, (SoundID)OneOf((int)SoundID.HitByPitch1, 2));
        PlayLater(1.3f, SoundID.EE);
    }

    /// <summary>Makes room for another sound for a while.</summary>
    public void VolumeFadeOut(float volule, float delay)
    {
        SetVolume2(volule);
        Later(delay, MaxVolue);
    }

    /// <summary>Fades out all that plays.</summary>
    public void volumeOut(float delay) => source?.FadeOut(delay);

    public void MaxVolue() => source?.Volume = Master_Volule;

    /// <summary>
    /// Only the volume changes. The clips run on silently, unlike after SoundStop.
    /// </summary>
    public void SoundMute(bool bMute) => source?.Volume = bMute ? 0 : Master_Volule;

    public bool isPlaying(SoundID id) => source?.Playing.Any(playback => playback.Clip == ClipAt((int)id)) ?? false;

    /// <summary>Ends all that plays if this is among it, and tells whether it was.</summary>
    public bool CheckStop(SoundID id)
    {
        if (!isPlaying(id))
            return false;
        SoundStop();
        return true;
    }

    public void playTutoCheckSound() => voiceManager.Instance.play(OneOf((int)voiceManager.SoundID.Event_Step3_1, 3));

    public void CrowdSound() => PlaySound(SoundID.WAWA);

    public void CrowdSound_result() => PlaySound(SoundID.WAWA_RESULT);

    public void outCrowdSound() => PlaySound(SoundID.EE);

    public void vibBig() => Vibrate(400);

    public void vibMiddle() => Vibrate(100);

    public void vibSmall() => Vibrate(50);

    public void vibSelect() => vibHaptic(HapticTypes.LightImpact);

    public void vibHaptic(HapticTypes type)
    {
        if (!Mode.bVibOn)
            return;
        if (type == HapticTypes.Success)
            Haptics.Success();
        else if (type == HapticTypes.Failure)
            Haptics.Failure();
        else
            Haptics.Light();
    }

    protected override void Created()
    {
        // Recordings are found by the names of the enum's members, so renaming a member without
        // its recording loses the sound.
        clip = ClipsOf<SoundID>();

        // The whole match follows the volume of the options, or it would be louder than the rest of the game.
        foreach (var player in Node.Parent?.FindAll<SoundSource>() ?? [])
            player.Gain = PlayerOptions.Volume;
    }

    private static void Vibrate(int milliseconds)
    {
        if (Mode.bVibOn)
            Haptics.Vibrate(milliseconds);
    }

    /// <summary>
    /// No two contacts, throws or cheers are alike. Signs keep their pitch, and the organist greets batters in three keys.
    /// </summary>
    private static float SpeedOf(SoundID id) => id switch
    {
        SoundID.UiNewbatter or SoundID.ScoreSound => RandomSource.Looks.Pick([0.8909f, 1, 1.1225f]),
        SoundID.UiSound or SoundID.UiSound2 or SoundID.ClickSound or SoundID.FieldBonus or SoundID.MissSound
            or SoundID.ConfirmSound or SoundID.HomerunLaser1 or SoundID.HomerunLaser2 or SoundID.HitByPitch1
            or SoundID.HitByPitch2 => 1,
        <= SoundID.Fastball3 and >= SoundID.Fastball1 => PassingSpeed(1.18f),
        SoundID.Slideball1 or SoundID.Slideball2 => PassingSpeed(1.36f),
        SoundID.Slowball1 or SoundID.Slowball2 => PassingSpeed(1.38f),
        _ => RandomSource.Looks.Range(0.96f, 1.04f),
    };

    /// <summary>However fast a pitch flies, it is loudest as it reaches the plate.</summary>
    /// <param name="loudestAt">Seconds into the recording.</param>
    private static float PassingSpeed(float loudestAt) =>
        BallPlayManager.GetInstance?.pitcher?.getPerfectTime() is > 0 and var seconds ? loudestAt / seconds : 1;

    /// <summary>
    /// The argument matters for Pitching only. Types without a clip here, such as the umpire's
    /// calls, give None, whose index lies outside the array, so ClipAt answers null.
    /// </summary>
    private static SoundID ClipOf(SoundType type, int arg) => type switch
    {
        SoundType.Pitching => WhooshOf((PitchingArsenal)arg),
        SoundType.HomerunHit => SoundID.BigHit1,
        SoundType.BigHit => SoundID.BigHit2,
        SoundType.MidleHit => SoundID.GoodHit,
        SoundType.SmalHit => SoundID.SmallHit,
        SoundType.Mitt => (SoundID)OneOf((int)SoundID.Mitt_New1, 3),
        SoundType.Throwing => SoundID.Throwing,
        SoundType.HomerunLaser => SoundID.HomerunLaser2,
        SoundType.HomerunLaserField => SoundID.LineDrive,
        SoundType.ThrowBallCatch => SoundID.CatchSound,
        SoundType.UiSound => SoundID.UiSound,
        SoundType.UiNewBatter => SoundID.UiNewbatter,
        SoundType.UiSound2 => SoundID.UiSound2,
        SoundType.EE => SoundID.EE,
        SoundType.ScoreSound => SoundID.ScoreSound,
        SoundType.Error => SoundID.WAWA,
        _ => SoundID.None,
    };

    private static SoundID WhooshOf(PitchingArsenal pitch)
    {
        // These three pitches are given the fastball's whoosh without asking getBallType. Whatever
        // is neither fastball, slider nor sinker ends up with a slow one.
        var family = pitch is PitchingArsenal.TWOSEAM or PitchingArsenal.RISING or PitchingArsenal.CUT_FAST
            ? PitchType.FASTBALL
            : PitchingMechanism.getBallType((int)pitch);
        return (SoundID)(family switch
        {
            PitchType.FASTBALL => OneOf((int)SoundID.Fastball1, 3),
            PitchType.SLIDER or PitchType.SINKER => OneOf((int)SoundID.Slideball1, 2),
            _ => OneOf((int)SoundID.Slowball1, 2),
        });
    }

    /// <summary>
    /// Null means that nothing is to be felt, and the caller then schedules nothing.
    /// </summary>
    private Action? FeelOf(SoundType type) => type switch
    {
        SoundType.HomerunHit or SoundType.BigHit => vibBig,
        SoundType.MidleHit => vibMiddle,
        SoundType.SmalHit or SoundType.Mitt => vibSmall,
        _ => null,
    };

    private void PlayLater(float seconds, SoundID id) => Later(seconds, () => PlaySound(id));

    private void Roar(SoundType type)
    {
        if (type == SoundType.WawaOut)
        {
            // Only a cheer that Roar itself has marked is faded, so WawaOut leaves other sounds
            // alone when no cheer was started. Cheers start in the normal game only.
            if (bWawaSoundOn)
                volumeOut(1);
            bWawaSoundOn = false;
        }
        else if (Mode.gameMode == Mode.GameMode.NormalGame)
        {
            PlaySound(type == SoundType.BigWawa ? SoundID.WAWA : SoundID.WAWA_LONG);
            bWawaSoundOn = true;
        }
    }

    /// <summary>
    /// Members must stay without gaps from 0, with None last, since ClipsOf leaves out the last
    /// name and play uses the value as an index. Numbered variants must stay side by side: OneOf
    /// adds 0, 1 or 2 to Mitt_New1, and SpeedOf tests Fastball1 to Fastball3 as a range.
    /// </summary>
    public enum SoundID
    {
        Mitt_New1, Mitt_New2, Mitt_New3, Fastball1, Fastball2, Fastball3, Slideball1, Slideball2, Slowball1, Slowball2,
        Throwing, BigHit1, BigHit2, GoodHit, SmallHit, HomerunLaser1, HomerunLaser2, WAWA, WAWA_LONG, EE, ScoreSound,
        CatchSound, UiSound, UiSound2, ClickSound, UiNewbatter, BatMount, FieldBonus, PowerSwing, WAWA_RESULT,
        HitByPitch1, HitByPitch2, SlidingSound, LineDrive, FlyBall, GroundBall, MissSound, ConfirmSound, SwingSound,
        None = 1000
    }
}
