namespace baseballplay;

// A bot's connection and the player's, and when a bot gives up.
public partial class BallPlayManager
{
    private const int CountDownTime = 12, LongAbsence = 15, UnnoticedAbsence = 4;

    private bool isOpponentLeaving;

    /// <summary>Whether the bot, far behind, leaves now. Each refusal makes it more patient.</summary>
    public bool botGiveupCheck()
    {
        if (Mode.bPvpModeOrvane || botGiveupType == BotGiveUp.None || !checkNormalMode() || !bMyTurn || !bTopInning)
            return false;
        if (getScoreGab(0) <= giveupPointGab)
            return false;
        giveupPointGab++;
        return MyMath.Percent() < botGiveupType switch { BotGiveUp.GiveUp_25 => 25, BotGiveUp.GiveUp_50 => 50, _ => 80 };
    }

    public void botGaraGiveup()
    {
        isOpponentLeaving = true;
        Run(botGaraGiveupProcess());
    }

    public IEnumerator<Wait> botGaraGiveupProcess() =>
        CountDown("Ingame.TitleWaitReconnect", "Ingame.TextWaitReconnect", Hud.NetwokrPopup.UpdatePopupTimer, 1, 0);

    public void botGaraInternetDisconnect() => Run(botGaraInternetDisconnectProcess());

    public IEnumerator<Wait> botGaraInternetDisconnectProcess() =>
        CountDown("Ingame.TitleReconnect", "Ingame.TextReconnect", Hud.NetwokrPopup.UpdateReconnecting, 0, 1);

    /// <summary>
    /// The player was away: for a while it looks like a weak connection, then an open match is lost. A countdown that runs
    /// already tells him enough.
    /// </summary>
    public IEnumerator<Wait> botgame_coverFocus(double seconds)
    {
        if (!IsDecided && (seconds >= LongAbsence || totalOffTime >= TotalOffTime))
        {
            ForceGameOver(0, 1);
            yield break;
        }

        bGameFocusOn = false;
        if (seconds <= UnnoticedAbsence || IsDecided || Hud.NetwokrPopup.bPopupActive)
        {
            yield return Wait.Step;
        }
        else
        {
            ShowCountDown("Ingame.TitleReconnect", "Ingame.TextReconnect");
            for (var left = RandomSource.Looks.Range(2, 6); left > 0; left--)
            {
                Hud.NetwokrPopup.UpdateReconnecting(left);
                yield return Wait.Seconds(0.5f);
            }

            Hud.NetwokrPopup.PopupDeActive();
        }

        bGameFocusOn = !isAway;
    }

    public void karamInit()
    {
        Mode.bKarma = bKarmaJujackOn = false;
        karmaPoint = 50;
        karmaScore = pvpStartInning switch { 9 => 6, < 9 => 4, _ => 3 };
    }

    public void addKarmaPoint(int point)
    {
        if (Mode.bKarma)
            karmaPoint = Math.Clamp(karmaPoint + point, 30, 90);
    }

    public void karmaBatterInit()
    {
        var isSteered = Mode.pnr_botType is Mode.PNR_BotType.PNR_JUJACK_BOT or Mode.PNR_BotType.PNR_USER_BOT;
        if (!Mode.bPvpModeOrvane && !(isSteered && IsBeyondStadium(2)))
            return;
        Mode.bKarma |= RunsOfThisHalf >= karmaScore;
        bKarmaJujackOn = Mode.bKarma && MyMath.Percent() < karmaPoint;
    }

    public void checkKarmaState()
    {
        if (bKarmaJujackOn && !IsMissedPitch && !foulballCheck(field.ball.angle))
            Rewrite(BattedBall);
    }

    /// <summary>Another notice may still be open when it begins: its own follows as soon as that one has closed.</summary>
    private IEnumerator<Wait> CountDown(string title, string text, Action<int> show, int myScore, int oppScore)
    {
        for (var left = CountDownTime; left > 0 && !IsEnding; left--)
        {
            ShowCountDown(title, text);
            show(left);
            yield return Wait.Seconds(1);
        }

        ForceGameOver(myScore, oppScore);
    }

    private static void ShowCountDown(string title, string text) => Hud.NetwokrPopup.PopupTimerActive(
        Util.GetStringKey_Ingame(title, null, false), Util.GetStringKey_Ingame(text, null, false));
}
