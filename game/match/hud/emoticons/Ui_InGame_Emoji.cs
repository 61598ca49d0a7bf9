namespace LateInnings;

/// <summary>Emoticons and taunts of both sides, and the umpire's call. In each pair the player's comes first.</summary>
public partial class Ui_InGame_Emoji : Component
{
    private const float EmoticonTime = 1.5f, TauntTime = 3.5f, TauntOffer = 2.5f;

    private static readonly string[] tempName = ["03_Emoji", "06_Emoji", "01_Emoji", "04_Emoji", "05_Emoji"];

    public SoundSource source = null!;
    /// <summary>Two for each emoticon.</summary>
    public SoundClip[] clip = [];
    public SoundClip[] batflipclip = [], strikeoutButtonSoudnClip = [];
    /// <summary>The figures of emoticons 1 to 5.</summary>
    public FigureData[] emoticons = [];
    public Node EmoticonButton = null!, EmoticonSelectLayout = null!;
    /// <summary>Carries button and list, and makes way for the pitches while the player fields.</summary>
    public Node tray = null!;
    public float pitchingLift;
    public Node BatFipEmoticonButton = null!, StrikeOutEmoticonButton = null!;
    public Figure[] EmojiOn = [], BatFipEmojiOn = [], StrikeOutEmojiOn = [];

    private bool isOffered;

    /// <summary>Moments at which a bot may answer.</summary>
    public enum EmojiState
    {
        Score, StrikeOut, BallCount, Pitch, GameResult, WaitBatting, NewBatter, HitState, HomerunEvent, DoblePlay,
        FieldOutState
    }

    private static BallPlayManager Manager => BallPlayManager.GetInstance!;

    private static RandomSource Chance => RandomSource.Looks;

    /// <summary>At the plate the button stands above the pitches, on the side without the batter.</summary>
    private static bool IsLifted => !Manager.bMyTurn && Manager.eventProcess != EventProcessType.Field &&
        !BallPlayManager.Hud.Field.IsCloseUpShown;

    private static bool IsOnRight => IsLifted && !Manager.batter.bLeft;

    private float Lift => IsLifted ? pitchingLift : 0;

    /// <summary>The button comes softly: where a player's card comes as well, it makes way before it is seen.</summary>
    public void emojiUIActive(bool active)
    {
        if (active && !isOffered)
            util_alpha.FadeIn(tray, util_alpha.LeaveTime, 0);
        isOffered = active;
        if (active)
            PlaceTray();
        deactiveEmoji();
    }

    /// <summary>The button doesn't leap while it is seen, but makes way at once for a close-up.</summary>
    public void PlaceTray()
    {
        if (!EmoticonButton.IsActive || BallPlayManager.Hud.Field.IsCloseUpShown)
        {
            PutTray();
        }
        else if (tray.Box.Place.Y != Lift || EmoticonButton.LocalPosition.X > 0 != IsOnRight)
        {
            // It vanishes where it is, and appears where it belongs.
            util_alpha.SetAlpha2(EmoticonButton, util_alpha.LeaveTime, 0, 0);
            After(util_alpha.LeaveTime, PutTray);
        }
    }

    /// <summary>A player's card comes for so long. Above the pitches the button would look out from behind it.</summary>
    public void MakeWay(float seconds)
    {
        if (!IsLifted)
            return;
        util_alpha.SetAlpha2(tray, util_alpha.LeaveTime, 0, 0);
        CancelCalls(ReturnTray);
        After(seconds, ReturnTray);
    }

    public void OnClickOpenEmoticon()
    {
        Mode.backeyState |= BallPlayManager.QUIT_EMOJI_UI;
        (EmoticonButton.IsOn, EmoticonSelectLayout.IsOn) = (false, true);
    }

    public void deactiveEmoji()
    {
        Mode.backeyState &= ~BallPlayManager.QUIT_EMOJI_UI;
        (EmoticonButton.IsOn, EmoticonSelectLayout.IsOn) = (isOffered, false);
    }

    public void setEmojiUIPressState() => BallPlayManager.Hud.Control.battingControl.setControlActive(false);

    public void setEmojiUIReleaseState() => BallPlayManager.Hud.Control.battingControl.setControlActive(true);

    /// <summary>Does nothing: the panel stays where it is, below the result.</summary>
    public void ResultSetting(Node par) { }

    public void OnClickEmoticon(int number)
    {
        if (EmojiOn[0].Node.IsOn)
            return;
        emojiOn(true, number);
        if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendEmojiInfo(number);
        else
            BotEmojiReply();
        Manager.CollectEmojiUse();
        After(0.1f, deactiveEmoji);
    }

    /// <summary>Shows emoticon 1 to 5 at one side. Any other number is ignored.</summary>
    public void emojiOn(bool bMy, int index)
    {
        if (index < 1 || index > emoticons.Length)
            return;
        if (!bMy)
            Manager.ConvertEmojiState(BallPlayManager.EmojiUseType.Respond);
        Play(clip[(2 * (index - 1)) + Chance.Range(0, 2)]);
        var figure = EmojiOn[bMy ? 0 : 1];
        figure.Data = emoticons[index - 1];
        figure.Perform($"{(bMy ? "" : "Right")}{tempName[index - 1]}_Side_In");
        Action end = bMy ? emojiMyEnd : emojiOppEnd;
        CancelCalls(end);
        After(EmoticonTime, end);
    }

    public void batFlipButtonOn()
    {
        if (!Mode.CheckNormalMode())
            return;
        Manager.collectUserHabbit.batflip.count++;
        Run(OfferTaunt(BatFipEmoticonButton));
    }

    public void OnClickBatFlip()
    {
        Manager.collectUserHabbit.batflip.use++;
        batFlipEmojiOn(true, 2);
        if (Mode.bPvpModeOrvane && Manager.bMyTurn)
            pvpmanager.Instance.SendBatFlipInfo();
        BatFipEmoticonButton.IsOn = false;
    }

    public void batFlipEmojiOn(bool bMy, int index) =>
        Taunt(BatFipEmojiOn[bMy ? 0 : 1], bMy ? "01_Batflip_L" : "01_Batflip_R", batflipclip);

    public void strikeOutButtonOn()
    {
        if (Mode.CheckNormalMode())
            Run(OfferTaunt(StrikeOutEmoticonButton));
    }

    public void OnClickStrikeOut()
    {
        strikeOutEmojiOn(true);
        if (Mode.bPvpModeOrvane && !Manager.bMyTurn)
            pvpmanager.Instance.SendStrikeOutInfo();
        StrikeOutEmoticonButton.IsOn = false;
    }

    public void strikeOutEmojiOn(bool bMy)
    {
        Run(Manager.pitcher.pitcherCeremonyFocus());
        ShowStrikeOutTaunt(bMy);
    }

    public void ShowStrikeOutTaunt(bool bMy) =>
        Taunt(StrikeOutEmojiOn[bMy ? 0 : 1], bMy ? "01_StrileOut_L" : "01_StrileOut_R", strikeoutButtonSoudnClip);

    private static IEnumerator<Wait> OfferTaunt(Node button)
    {
        yield return Wait.Seconds(1);
        util_alpha.ShowFor(button, TauntOffer);
    }

    private void PutTray()
    {
        CancelCalls(PutTray);
        tray.Box.Place = tray.Box.Place with { Y = Lift };
        EmoticonButton.PutAside(IsOnRight);
        util_alpha.SetAlpha2(EmoticonButton, util_alpha.LeaveTime, 1, 0);
    }

    private void ReturnTray() => util_alpha.SetAlpha2(tray, util_alpha.LeaveTime, 1, 0);

    private void Taunt(Figure figure, string motion, SoundClip[] sounds)
    {
        figure.Perform(motion);
        After(TauntTime, () => figure.Node.IsOn = false);
        if (sounds.Length == 0)
            return;
        soundmanager.Instance.VolumeFadeOut(0.25f, 1.5f);
        Play(Chance.Pick(sounds));
    }

    private void Play(SoundClip sound)
    {
        if (Mode.bSoundOn)
            source.PlayOnce(sound);
    }

    private void emojiMyEnd() => EmojiOn[0].Node.IsOn = false;

    private void emojiOppEnd() => EmojiOn[1].Node.IsOn = bBotEmojiOn = bBotEmojiCheck = false;
}
