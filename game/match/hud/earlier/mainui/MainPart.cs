namespace mainui;

/// <summary>A widget of the third display of a match, with short ways to its neighbours.</summary>
public abstract class MainPart : EarlierPart
{
    protected static batting_ui_manager Root => batting_ui_manager.GetInstance!;

    protected static controlUI Controls => Root.controlui;

    /// <summary>Of the live display as well.</summary>
    protected static void HideSteals() => Controls.OfferAllSteals(false);
}

/// <summary>A panel that fades in and out.</summary>
public abstract class ingame_ui : MainPart
{
    public bool bCurActive;

    public virtual void Active(bool bActive)
    {
        if (bActive == bCurActive)
            return;
        if (bActive)
            activeState();
        else
            deactiveState();
        Fade(Node, bActive ? 1 : 0, 0.2f);
        bCurActive = bActive;
    }

    /// <summary>Does nothing, unless a panel has something to fill before it comes.</summary>
    protected virtual void activeState() { }

    /// <summary>Does nothing, unless a panel has something to put away.</summary>
    protected virtual void deactiveState() { }
}
