/*
 * Speaks the calls and announcements of a match and times the crowd's reaction to them. PlaySound
 * turns an event into a line through LineOf, plays it, and schedules the cheer or groan, which
 * soundmanager plays. ruleAnnounce names the half inning and leaves a coroutine to tell of the
 * runners once that line has had its time. As in soundmanager, a SoundID is an index into clip, so
 * lines are often found by adding to the first of a group.
 */
namespace LateInnings;

/// <summary>Umpires and the announcer, and the crowd's answer to them.</summary>
public class voiceManager : MatchSound<voiceManager>
{
    /// <summary>How long each early call of a home run speaks before its point.</summary>
    private static readonly float[] guessLeads = [0.6f, 0.8f, 0.8f, 0.7f, 1.5f, 2.5f];

    /// <summary>How long the four announcements of the ninth inning take.</summary>
    private static readonly float[] ninthLengths = [2.05f, 2.25f, 2.45f, 2.4f];

    /// <summary>
    /// Good for one out only: outCrowdSound reads it when the crowd reacts, not at the call, and
    /// then clears it.
    /// </summary>
    public bool bOutWawa; // the crowd likes the next out

    /// <summary>
    /// Needs no check of its own, because play tests IsHeard.
    /// </summary>
    public void PlaySound(SoundID id) => play((int)id);

    /// <param name="arg">Runners on base at a home run; not 0 for the safe call of a steal.</param>
    public void PlaySound(SoundType type, int arg)
    {
        if (!IsHeard)
            return;
        var isOut = type is SoundType.OutCall or SoundType.OutCallStrong;

        // "Double play" tells of the out as well, and the umpire has one mouth.
        if (!isOut || !IsCallingDoublePlay)
            play(LineOf(type, arg));
        // The crowd reacts even if the call itself was held back for a double play. The strong
        // call gets 0.4 seconds more before the reaction.
        if (isOut)
        {
            After(type == SoundType.OutCall ? 0.4f : 0.8f, outCrowdSound);
        }
        else if (type == SoundType.SafeCall && arg != 0)
        {
            After(0.5f, CrowdSound);
        }
        else if (type == SoundType.HomerunCall)
        {
            After(1.6f, CrowdSound);
            // The argument counts runners only, so the batter is added: with three on base it is
            // 3, and four runs score.
            CheckWalkOff(arg + 1);
        }
    }

    public void play(int index)
    {
        if (IsHeard)
            source!.PlayOnce(ClipAt(index), IsCall(index) ? RandomSource.Looks.Range(0.97f, 1.03f) : 1);
    }

    /// <summary>Names the half inning, and then who is on base.</summary>
    public void ruleAnnounce(BallPlayManager manager)
    {
        if (!IsHeard)
            return;
        // Extra innings count on from the tenth: the bottom of the 11th is Bot_10 + 11 - 10, which
        // is Bot_11. Innings before the 7th and after the 12th have no line.
        var (inning, isTop) = (manager.nInningCount, manager.bTopInning);
        var line = inning switch
        {
            7 => (int)(isTop ? SoundID.Top7_1 : SoundID.Bot7_1),
            8 => OneOf((int)(isTop ? SoundID.Top8_1 : SoundID.Bot8_1), 2),
            9 => OneOf((int)(isTop ? SoundID.Top9_1 : SoundID.Bot9_1), 2),
            >= 10 and <= 12 => (int)(isTop ? SoundID.Top_10 : SoundID.Bot_10) + inning - 10,
            _ => (int)SoundID.None,
        };
        play(line);
        if (inning == 9)
        {
            // The line's distance from Top9_1 picks its length, so Bot9_1 gives 2 and waits 2.45
            // seconds. The bases are read now, with 0 outs, so runners on first and third, or on
            // second and third, get no rule line here.
            Run(playRuleCustomRule(RuleOf(manager.field.run.bOnBase, 0), ninthLengths[line - (int)SoundID.Top9_1]));
            return;
        }

        // He lets himself finish.
        var pause = inning < 7 ? 0.3f : inning == 12 && !isTop ? 2 : 1.5f;
        // The longer of the pause and the recording counts: a line of 1.8 seconds in the 8th
        // inning outlasts the pause of 1.5, while the 5th has no line and waits 0.3.
        Run(playRuleProcess(manager, MathF.Max(pause, ClipAt(line)?.Length ?? 0)));
    }

    /// <summary>Waits for the umpire's sign.</summary>
    public void CallDoublePlay(float delay)
    {
        if (!IsHeard)
            return;
        var line = LineOf(SoundType.DoublePlayCall, 0);
        Later(delay, () => play(line));
    }

    public void HomerunGuess(float firstBoundTime)
    {
        var guess = OneOf(0, guessLeads.Length);
        // The call starts early enough to make its point as the ball lands: with a bounce at 4
        // seconds and the fifth guess, whose lead is 1.5, it begins at 2.5. If the lead is longer
        // than the flight it starts at once, and it never waits more than 5 seconds.
        Later(Math.Clamp(firstBoundTime - guessLeads[guess], 0, 5), () => PlaySound(SoundID.HR_GUESS_1 + guess));
    }

    public void PlayEventResult(int score)
    {
        if (score <= 0)
        {
            play(OneOf((int)SoundID.Event_Fail_1, 3));
            return;
        }

        soundmanager.Instance.PlaySound(soundmanager.SoundID.FieldBonus);
        // Scores from 1 to 19 take one of two Step1 lines, 20 to 29 one of two Step2 lines, and 30
        // or more one of three Step3 lines.
        var (first, count) =
            score > 29 ? (SoundID.Event_Step3_1, 3) : (score > 19 ? SoundID.Event_Step2_1 : SoundID.Event_Step1_1, 2);
        Later(0.5f, () => play(OneOf((int)first, count)));
    }

    public void SetOutWawa() => bOutWawa = true;

    public void outCrowdSound()
    {
        soundmanager.Instance.PlaySound(bOutWawa ? soundmanager.SoundID.WAWA : soundmanager.SoundID.EE);
        bOutWawa = false;
    }

    public void CrowdSound() => soundmanager.Instance.CrowdSound();

    /// <summary>An out that is called a moment late, and the groan after it.</summary>
    public IEnumerator<Wait> outSound()
    {
        yield return Wait.Seconds(0.5f);
        play(OneOf((int)SoundID.OutCall1, 2));
        yield return Wait.Seconds(0.4f);
        // This goes straight to soundmanager, so the groan comes whatever bOutWawa says, and the
        // flag stays as it is.
        soundmanager.Instance.outCrowdSound();
    }

    protected override void Created() => clip = ClipsOf<SoundID>();

    /// <summary>The umpire's short calls come often, so no two of them are alike.</summary>
    private static bool IsCall(int index) =>
        (SoundID)index is <= SoundID.OutOfHere2 or SoundID.FoulCall1 or SoundID.FoulCall2;

    /// <summary>
    /// Compares the clips now playing with the three from Double_1 on. The source must exist, which
    /// PlaySound has made sure of through IsHeard before it asks.
    /// </summary>
    private bool IsCallingDoublePlay =>
        source!.Playing.Any(call => clip.Skip((int)SoundID.Double_1).Take(3).Contains(call.Clip));

    /// <summary>
    /// Variants are drawn anew at each call, so asking twice may give two different lines. Only the
    /// home run looks at the argument: more than two runners make it a grand slam.
    /// </summary>
    private static int LineOf(SoundType type, int arg) => type switch
    {
        SoundType.BallCall => OneOf((int)SoundID.BallCall1, 2),
        SoundType.StrikeCall => OneOf((int)SoundID.Strike1, 2),
        SoundType.StrikeOutCall => OneOf((int)SoundID.StrikeOut1, 2),
        SoundType.PlayBallCall => OneOf((int)SoundID.PlayBall1, 2),
        SoundType.FoulCall => OneOf((int)SoundID.FoulCall1, 2),
        SoundType.DoublePlayCall => OneOf((int)SoundID.Double_1, 3),
        SoundType.OutCall => OneOf((int)SoundID.OutCall1, 2),
        SoundType.OutCallStrong => OneOf((int)SoundID.OutOfHere1, 2),
        SoundType.SafeCall => OneOf((int)SoundID.SafeCall1, 2),
        SoundType.HomerunCall => arg > 2 ? OneOf((int)SoundID.GrandSlam1, 3) : OneOf((int)SoundID.HomerunCall1, 2),
        _ => (int)SoundID.None,
    };

    /// <summary>
    /// Two of the cases hold for one count of outs only: first and third with one out, second and
    /// third with two. With other counts, as with empty bases, the answer is None.
    /// </summary>
    private static SoundID RuleOf(bool[] onBase, int outs) => (onBase[0], onBase[1], onBase[2]) switch
    {
        (true, false, true) when outs == 1 => SoundID.Rule,
        (false, true, true) when outs == 2 => SoundID.SurvivalRule,
        (true, false, false) => SoundID.Rule1,
        (false, true, false) => SoundID.Rule2,
        (false, false, true) => SoundID.Rule3,
        (true, true, false) => SoundID.Rule12,
        (true, true, true) => SoundID.Rule123,
        _ => SoundID.None,
    };

    /// <summary>Asked at the call, before any run has counted: the first to cross the plate would make it a plain hit.</summary>
    private static void CheckWalkOff(int runs)
    {
        // Does nothing without a match or while the other side bats. The runs are added here
        // because the score doesn't hold them yet.
        if (BallPlayManager.GetInstance is { bMyTurn: true } match)
            match.checkWalkOffSound(match.nGameScore[0] + runs, match.nGameScore[1], true, false);
    }

    private IEnumerator<Wait> playRuleProcess(BallPlayManager manager, float delay)
    {
        yield return Wait.Seconds(delay);
        // Bases and outs are read after the wait, so the line fits the moment when it is spoken.
        PlaySound(RuleOf(manager.field.run.bOnBase, manager.nOutCount));
    }

    private IEnumerator<Wait> playRuleCustomRule(SoundID line, float delay)
    {
        // Leaving before SoundStop lets the inning's announcement ring out when no rule follows.
        // Otherwise what is left of it is cut, and the rule starts one step later.
        if (line == SoundID.None)
            yield break;
        yield return Wait.Seconds(delay);
        SoundStop();
        yield return Wait.Step;
        PlaySound(line);
    }

    /// <summary>
    /// Order carries meaning here: IsCall takes everything up to OutOfHere2 as a short call, the
    /// four ninth-inning lines match ninthLengths, and the six guesses match guessLeads. A new
    /// member must not split a numbered group, and None has to stay last because ClipsOf skips it.
    /// </summary>
    public enum SoundID
    {
        BallCall1, BallCall2, Strike1, Strike2, StrikeOut1, StrikeOut2, PlayBall1, PlayBall2, SafeCall1, SafeCall2,
        OutCall1, OutCall2, OutOfHere1, OutOfHere2, HomerunCall1, HomerunCall2, GrandSlam1, GrandSlam2, GrandSlam3,
        FoulCall1, FoulCall2, Top9_1, Top9_2, Bot9_1, Bot9_2, Rule, Top_10, Top_11, Top_12, Bot_10, Bot_11, Bot_12,
        HR_GUESS_1, HR_GUESS_2, HR_GUESS_3, HR_GUESS_4, HR_GUESS_5, HR_GUESS_6, Double_1, Double_2, Double_3,
        Event_Fail_1, Event_Fail_2, Event_Fail_3, Event_Step1_1, Event_Step1_2, Event_Step2_1, Event_Step2_2,
        Event_Step3_1, Event_Step3_2, Event_Step3_3, Top8_1, Top8_2, Bot8_1, Bot8_2, SurvivalRule, Rule1, Rule2, Rule3,
        Rule12, Rule123, Top7_1, Bot7_1,
        None = 1000
    }
}
