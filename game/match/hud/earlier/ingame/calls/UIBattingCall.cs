/*
 * Announces how a pitch was judged. Call sets the call's picture, the pitch's name and speed, and
 * a remark picked by CommentOn from the hitter's swing, then runs Present, which times the showing
 * and puts the banner away by itself.
 */
namespace baseballplay;

/// <summary>The call of a pitch, with its name, its speed and what was wrong with the swing.</summary>
public class UIBattingCall : EarlierPart
{
    private static readonly string[] ballName =
    [
        "포심패스트볼", "투심패스트볼", "라이징패스트볼", "커브", "파워커브", "슬로커브", "폭포수커브", "너클커브", "체인지업", "서클체인지업",
        "벌칸체인지업", "팜볼", "너클볼", "슬라이더", "고속슬라이더", "슬러브", "컷패스트볼", "프리스비", "포크볼", "싱커", "스플리터",
        "하드싱커", "자이로볼", "자이로볼", "자이로볼",
    ];

    public Node _active = null!;
    public NamedPicture callSpr = null!, stateBG = null!;
    public Label ballSpeed = null!, swingComment = null!;

    public void SetActive(bool bActive) => _active.IsOn = bActive;

    public void Call(CALLTYPE _call, PitchingArsenal type, int spd, Batter? hitter)
    {
        callSpr.ShowAtOwnSize("callsign_" + _call switch
        {
            CALLTYPE.CALL_STRIKE => "strike",
            CALLTYPE.CALL_BALL => "ball",
            CALLTYPE.CALL_STRIKEOUT => "strikeout",
            CALLTYPE.CALL_FOURBALL => "baseonball",
            CALLTYPE.CALL_FOUL => "foul",
            _ => "hitbypitch",
        });
        // Names start at type 1, so type 5 takes the fifth; 0 falls back to the first, and a type
        // past the end leaves the name blank.
        ballSpeed.Text = $"[FFEA00]{ballName.ElementAtOrDefault(Math.Max(0, (int)type - 1))}[-]   {spd}km";
        stateBG.ShowAtOwnSize("call_bg");
        (swingComment.Text, swingComment.Node.IsOn) = (CommentOn(hitter), true);
        Run(Present());
    }

    /// <summary>
    /// Early and late are judged only when contact isn't HUT_SWING; a HUT_SWING gets the last
    /// remark whatever its timing.
    /// </summary>
    private static string CommentOn(Batter? hitter) => hitter switch
    {
        null or { bSwing: false } => "스윙을 하지 않았습니다",
        { contact: not BattingContact.HUT_SWING, timing: < BattingTiming.JUST_EARLY } => "스윙이 너무 빨랐습니다.",
        { contact: not BattingContact.HUT_SWING, timing: > BattingTiming.JUST_LATE } => "스윙이 너무 늦었습니다.",
        _ => "배트가 공에 닿지 않았습니다.",
    };

    private IEnumerator<Wait> Present()
    {
        Place(_active, 0, -160);
        SetActive(true);
        Replay("battingCallAnim");
        yield return Wait.Seconds(0.3f);
        // The previous showing ended by dimming this picture, so its alpha has to be restored.
        SetAlpha(stateBG.Node, 1);
        stateBG.Node.IsOn = true;
        yield return Wait.Seconds(1.3f);
        yield return Run(Dim(stateBG.Node, 0.1f));
        stateBG.Node.IsOn = false;
        yield return Wait.Seconds(0.3f);
        SetActive(false);
    }
}
