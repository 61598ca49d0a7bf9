namespace LateInnings;

/// <summary>Umpires and the announcer, and the crowd's answer to them.</summary>
public class voiceManager : RunSingleton<voiceManager>
{
    public bool bOutWawa;

    public void PlaySound(SoundID id) { }
    public void PlaySound(SoundType type, int arg) { }
    public void play(int index) { }
    public void ruleAnnounce(BallPlayManager manager) { }
    public void HomerunGuess(float firstBoundTime) { }
    public void PlayEventResult(int score) { }
    public void SetOutWawa() { }
    public void SoundStop() { }

    public IEnumerator<Wait> homerunGuessSound(float firstBoundTime) { yield break; }
    public IEnumerator<Wait> playEventResult(int score) { yield break; }
    public void outCrowdSound() { }
    public void CrowdSound() { }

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
