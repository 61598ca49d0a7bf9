/*
 * Runs timed panels that hand over to a follow-up step. A subclass's init stores the follow-up
 * through base.init, fills in its content and calls Stay, whose countdown ends in an action,
 * mostly close. close fades the node through Leave, switches it off and then calls the follow-up.
 * bSkipActive marks that closing has begun, and init clears it for the next showing.
 */
namespace mainui;

/// <summary>A panel that shows for a while, fades, and then lets the next thing happen.</summary>
public abstract class ui_event : MainPart
{
    public float delayTime = 5;
    public bool bSkipByTouch, bSkipActive;

    private Action? nextStep;

    public virtual void init(Action? next) => (bSkipActive, nextStep) = (false, next);

    public virtual void close()
    {
        // A touch and the countdown can both ask to close. The second request stops here, so the
        // follow-up is not called twice.
        if (bSkipActive)
            return;
        bSkipActive = true;
        Run(Leave());
    }

    protected void Stay(float seconds, Action end)
    {
        // Ends an earlier countdown first, so that only the newest end runs. Stay also turns
        // skipping by touch off, so bSkipByTouch has to be set after init to have effect.
        StopRoutines();
        (bSkipByTouch, delayTime) = (false, seconds);
        Run(EndLater(end));
    }

    protected override void Step()
    {
        if (!bSkipByTouch || bSkipActive || !TouchInput.Current.IsMouseReleased)
            return;
        // Must come before close: the other way round it would stop the fade-out routine that
        // close has just started.
        StopRoutines();
        close();
    }

    private IEnumerator<Wait> EndLater(Action end)
    {
        yield return Wait.Seconds(delayTime);
        end();
    }

    private IEnumerator<Wait> Leave()
    {
        Fade(Node, 0, 0.25f);
        // Slightly longer than the fade of 0.25 seconds, so the node goes off only when it can no
        // longer be seen.
        yield return Wait.Seconds(0.3f);
        (var next, nextStep, Node.IsOn) = (nextStep, null, false);
        // nextStep is already empty here, so a follow-up that calls init on this same panel can
        // store a new one without losing it.
        next?.Invoke();
    }
}

/// <summary>The curtain before a match.</summary>
public class ui_opening : ui_event
{
    public Node back = null!;

    public override void init(Action? next)
    {
        base.init(next);
        SetAlpha(back, 1);
        Fade(back, 0, 1);
        Stay(1, close);
    }
}

/// <summary>Says whether the player bats or pitches.</summary>
public class ui_playready : ui_event
{
    public Node[] spr = [];

    public override void init(Action? next)
    {
        base.init(next);
        spr.ShowOnly(manager.bMyTurn ? 0 : 1);
        Stay(1.5f, close);
    }
}

/// <summary>The names of batter and pitcher.</summary>
public class ui_playerinfo : ui_event
{
    public Label batterInfo = null!, pitcherInfo = null!;

    public override void init(Action? next)
    {
        base.init(next);
        Place(Node, 0, batting_ui_manager.Top - 236);
        // Without a batter or a name the label keeps the text it had.
        batterInfo.Text = BallPlayManager.Teams.GetBatter()?.m_strName ?? batterInfo.Text;
        pitcherInfo.Text = BallPlayManager.Teams.GetPitcher()?.m_strName ?? pitcherInfo.Text;
        Stay(1.5f, close);
    }
}

public class ui_lineup : ui_event
{
    public override void init(Action? next)
    {
        base.init(next);
        // An earlier close left the alpha at 0, and switching the node on would not bring it back.
        SetAlpha(Node, 1);
        Stay(1.5f, close);
    }
}

/// <summary>Goes at once, and nothing follows it.</summary>
public class ui_nextBatter : ui_event
{
    public override void init(Action? next)
    {
        base.init(next);
        SetAlpha(Node, 1);
        // Bypasses close, so the countdown neither fades the panel nor calls the stored follow-up.
        Stay(1.5f, () => Node.IsOn = false);
    }
}
