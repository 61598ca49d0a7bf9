/*
 * Keeps the head of the screen for the three event modes. The methods for score, premium and timer
 * return at once in other modes, while those of the second board, which shows the batter, don't
 * ask for the mode. EventGameScoreActive writes the numbers before it fades the panel in, and
 * bEventGameActve remembers the last state so that only a change starts a fade.
 */
namespace LateInnings;

// The head of the screen in an event game: pitches left, the batter, and the points.
public partial class Ui_InGameControl
{
    public Node EventGameScore = null!, BatterSkillEffect = null!;
    public Label EventGame_RemainText = null!, EventGame_ScoreText = null!, EventGame_Premium = null!,
        EventGame_Premium_num = null!, rarity_name_text = null!;
    public Image BatterImage = null!;

    private bool bEventGameActve;

    /// <summary>
    /// Relies on the event modes lying next to each other in the enum: a mode put between them
    /// would count as an event game too.
    /// </summary>
    private static bool IsEventGame => Mode.gameMode is >= Mode.GameMode.EventGame1 and <= Mode.GameMode.EventGame3;

    public void EventGameScoreActive(bool bActive)
    {
        if (!IsEventGame)
            return;
        if (bActive)
        {
            EventGameScoreUpdate();
            EventGameScore.IsOn = true;
        }

        // A second call with true only renews the numbers; fading again would make a visible panel
        // flicker.
        if (bActive != bEventGameActve)
            util_alpha.SetAlpha2(EventGameScore, 0.2f, bActive ? 1 : 0, 0);
        bEventGameActve = bActive;
    }

    public void EventGameScoreUpdate()
    {
        if (!IsEventGame)
            return;
        // Both labels get the same number, since EventGamePremiumActive hides the first and the
        // premium one has to be right by then. With 10 pitches allowed and 3 thrown they read 7.
        EventGame_RemainText.Text = EventGame_Premium_num.Text = $"{manager.max_eventGame1_num - manager.eventGame1_pitchNum}";
        EventGame_ScoreText.Text = $"{manager.evengGame1_Score}";
    }

    /// <summary>The pitches that are left are extra ones.</summary>
    public void EventGamePremiumActive()
    {
        if (!IsEventGame)
            return;
        var key = Mode.adEventEnter ? "Ingame.BonusChance" : "Ingame.Premium";
        EventGame_Premium.Text = Util.GetStringKey_Ingame(key, EventGame_Premium, true);
        (EventGame_Premium.Node.IsOn, EventGame_RemainText.Node.IsOn) = (true, false);
    }

    /// <summary>The clock comes and goes with this panel.</summary>
    public void EventGameAddTimer()
    {
        if (IsEventGame)
            pitchTimer.Node.SetParent(EventGameScore);
    }

    public void SecondBoardInit(CPlayer pBatter)
    {
        PlayerPortraits.Show(BatterImage, pBatter);
        rarity_name_text.Text = pBatter.m_strName.ToUpperInvariant();
        Util.SetGradColor(rarity_name_text, pBatter.rarity);
    }

    /// <summary>
    /// Returns at once: the glow starts half a second later and lasts two seconds.
    /// </summary>
    public void SecondBoardBatterSkiilFX() => Run(GlowAroundBatter());

    /// <summary>The board stays until the next batter fills it.</summary>
    public void SecondBoardOff() { }

    private void eventUIInit()
    {
        foreach (var side in (Node[])[EventGameScore.Find("left")!, EventGameScore.Find("right")!])
        {
            // Scales the distance from the middle, so left and right move apart evenly: at a
            // spread of 1.2, -400 becomes -465.6. It starts from the present position, so a second
            // run would push them out further.
            if (Resolution.iPad)
                side.LocalPosition = side.LocalPosition with { X = side.LocalPosition.X * ui_manager.PadSpread * 0.97f };
        }
    }

    private IEnumerator<Wait> GlowAroundBatter()
    {
        yield return Wait.Seconds(0.5f);
        BatterSkillEffect.IsOn = true;
        yield return Wait.Seconds(2);
        BatterSkillEffect.IsOn = false;
    }
}
