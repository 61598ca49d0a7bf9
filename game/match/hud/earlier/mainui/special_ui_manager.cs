/*
 * Gives the match one place to switch its special displays on and off. Most methods set a node or
 * label directly; the bat flip button and message also time their own end, and the skill label
 * runs as a routine that can wait for the ball. Being a singleton, it borrows the fading and
 * sliding helpers statically from EarlierPart.
 */
using System.Numerics;
using static LateInnings.EarlierPart;

namespace mainui;

/// <summary>All the rest of the third display: emoticons, bonuses, skills, the bat flip and the network's mark.</summary>
public class special_ui_manager : Singleton<special_ui_manager>
{
    /// <summary>
    /// Seconds to wait for a catch before the skill label is given up.
    /// </summary>
    private const float LongestFlight = 5;

    public chat_ui uichat = null!;
    public fieldbonus_ui uifieldbonus = null!;
    public Node uiNetwork = null!, skillPanel = null!, mySkill = null!, otherSkill = null!, batFlipButton = null!,
        batFlipLabel = null!, dynamicUI = null!;
    public Label mySkillLabel = null!, otherSkillLabel = null!;

    public chat_ui GetChat() => uichat;

    public fieldbonus_ui GetFieldBonus() => uifieldbonus;

    public void SetNetwork(bool bActive) => uiNetwork.IsOn = bActive;

    public void SetSkillPanel(bool bActive) => Fade(skillPanel, bActive ? 1 : 0, 0.2f);

    public void SetMySkill(bool bActive, string detailInfo) => (mySkill.IsOn, mySkillLabel.Text) = (bActive, detailInfo);

    public void SetOtherSkill(bool bActive, string detailInfo) =>
        (otherSkill.IsOn, otherSkillLabel.Text) = (bActive, detailInfo);

    public void SetBatFlipButtonOn()
    {
        (batFlipButton.IsOn, batFlipLabel.IsOn) = (true, false);
        // The offer ends by itself. After an earlier press this only switches off a button that is
        // already off.
        After(1.8f, SetBatFlipButtonOff);
    }

    public void SetBatFlipButtonOff() => batFlipButton.IsOn = false;

    public void pressBatFip()
    {
        SetBatFlipButtonOff();
        BallPlayManager.GetInstance!.Event_BatterFlip();
    }

    public void SetBatFlipMessage()
    {
        batFlipLabel.IsOn = true;
        // Fade reads its starting alpha when it is called, not after the delay, so the alpha has
        // to be back at 1 before the next line.
        SetAlpha(batFlipLabel, 1);
        Fade(batFlipLabel, 0, 1).Delay(1);
    }

    public void SetFieldSkill(float x, float y, bool bCatch) => Run(fieldSkill(bCatch));

    private IEnumerator<Wait> fieldSkill(bool bCatch)
    {
        var ball = BallPlayManager.GetInstance!.field.ball;
        // For a catching skill this waits until the ball is caught or five seconds are over,
        // otherwise for a single step.
        yield return bCatch ? Wait.Until(() => ball.bBallCatched, LongestFlight) : Wait.Step;
        // The wait ran out without a catch, so no label appears.
        if (bCatch && !ball.bBallCatched)
            yield break;
        var label = Util.Load2("MainGame/prefabs/gameUI/fieldskillLabelPrefab", dynamicUI, new Vector3(0, 100, 0));
        Slide(label, 0, 200, 1);
        // Half a second longer than the slide, so the label rests at its upper place before it
        // goes.
        label.Destroy(1.5f);
    }
}
