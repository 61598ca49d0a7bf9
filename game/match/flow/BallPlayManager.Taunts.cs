/*
 * Plays the intentional walk and the bat flip as timed routines, and keeps the state that lets a
 * pitcher answer a flip. A flip takes beanBallMode from None to Ready, updateBeanballState then
 * takes it to Active and back to None, and checkBeanBall turns an Active state into Expired. None
 * of these methods leads out of Expired.
 */
namespace baseballplay;

// What the two sides do to each other beside pitching and batting.
public partial class BallPlayManager
{
    private const float BeanBallCourse = -280;

    public void Event_IntentionalWalk()
    {
        pitcher.checkCountDone = true;
        Run(intentionalWalkProcess());
        if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendIBBInfo();
    }

    public IEnumerator<Wait> intentionalWalkProcess()
    {
        Hud.Control.StopTimer();
        yield return Wait.Seconds(bMyTurn ? 1 : 1.5f);
        setFourballCount(false);
        countEvnetShow(COUNT_TYPE.BaseOnBall);
        yield return Wait.Seconds(2);
        field.setFourBallCall();
    }

    public void Event_BatterFlip()
    {
        if (bBatFlipSet)
            return;
        bBatFlipSet = true;
        if (Mode.bPvpModeOrvane && bMyTurn)
            pvpmanager.Instance.SendBatFlipInfo();
        Run(batterFlipEvent());
    }

    public IEnumerator<Wait> batterFlipEvent()
    {
        // Leaving here keeps beanBallMode as it was, though bBatFlipSet is already true.
        if (!batter.Node.IsActive)
            yield break;
        yield return Wait.Until(() => batter.bBatFlipEventPossible, 3);
        Hud.Emoji.batFlipEmojiOn(bMyTurn, 2);
        batter.batFlip();
        // A flip while Active or Expired changes nothing, so it can't renew the answer.
        if (beanBallMode == BeanBallMode.None)
            beanBallMode = BeanBallMode.Ready;
    }

    public void StrikeOutEvent() => Hud.Emoji.strikeOutEmojiOn(!bMyTurn);

    /// <summary>A flipped bat may be answered in the next at-bat, and only then.</summary>
    public void updateBeanballState() => beanBallMode = beanBallMode switch
    {
        BeanBallMode.Ready => BeanBallMode.Active,
        BeanBallMode.Active => BeanBallMode.None,
        _ => beanBallMode,
    };

    public void checkBeanBall()
    {
        // The product must lie strictly below -280: with sign 1, a courseX of -300 passes, while
        // -280 and 300 do not.
        if (beanBallMode != BeanBallMode.Active || pitcher.courseX * batter.sign >= BeanBallCourse)
            return;
        pitcher.beanballSelect2();
        beanBallMode = BeanBallMode.Expired;
    }

    public bool NoMore_StealPickoffUICheck()
    {
        if (Mode.gameMode != Mode.GameMode.NormalGame || Mode.tutoMode == Mode.Tutorial.ControlGuide)
            return true;
        // On the other side's turn this is false, whatever the pitcher and the runners do.
        return bMyTurn && (pitcher.bStartPitch || field.run.getHowManyRunners2() == 0);
    }
}
