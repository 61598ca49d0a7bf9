namespace LateInnings;

/// <summary>A button that unrolls a list of the special bats or balls that the player owns.</summary>
public abstract class ItemSelector<TItem> : Component
    where TItem : class
{
    /// <summary>A longer list scrolls, in a rack.</summary>
    private const int LooseEntries = 6;
    private const float EntryHeight = 110;

    /// <summary>Button and list.</summary>
    public Node selector = null!;
    public Node grid = null!, content = null!, tuto_pos = null!;
    public Image arrow = null!, gridBg = null!;
    /// <summary>Calls attention to the button.</summary>
    public Figure effect = null!;
    public Layout entry = null!;

    private ItemButton<TItem>[]? entries;
    private List<TItem>? owned;
    private bool firstUse;

    /// <summary>The button is shown.</summary>
    public bool bActive { get; private set; }

    /// <summary>The list is closed.</summary>
    public bool bToggleOff => !grid.IsOn;

    protected static BallPlayManager Manager => BallPlayManager.GetInstance!;

    /// <summary>What was chosen and is still in use.</summary>
    protected TItem? Selected { get; set; }

    /// <summary>The player has one to offer, and none is in use.</summary>
    protected bool CanChoose => Selected is null && owned is not null && owned.Exists(IsOffered);

    public void CloseList() => ShowList(false);

    protected abstract int CountOf(TItem item);

    /// <summary>He has one, and it would help him now.</summary>
    protected virtual bool IsOffered(TItem item) => CountOf(item) > 0;

    /// <summary>Takes the player's list. The entries are made once, for what he has at the beginning of the match.</summary>
    protected void TakeList(List<TItem>? items)
    {
        owned = items;
        if (items is not null)
            entries ??= [.. items.Where(item => CountOf(item) > 0).Select(_ => entry.Create<ItemButton<TItem>>(content)!)];
    }

    /// <param name="urgency">The speed of the rays behind the button; 0 for none.</param>
    protected void Offer(int urgency)
    {
        if (bActive)
            return;
        effect.Node.IsOn = urgency > 0;
        effect.State.Speed = urgency;
        bActive = true;
        util_alpha.FadeIn(selector, 0, 1);
        ShowList(false);
    }

    protected void Withdraw()
    {
        ShowList(false);
        if (!bActive)
            return;
        bActive = false;
        util_alpha.Leave(selector);
    }

    protected void ToggleList(string firstUseEvent)
    {
        if (!bActive)
            return;
        soundmanager.Instance.PlaySound(soundmanager.SoundID.ClickSound);
        if (!bToggleOff || owned is null)
        {
            ShowList(false);
            return;
        }

        FillList(owned, entries!);
        ShowList(true);
        if (!Mode.tutoMatch || firstUse)
            return;
        firstUse = true;
        MainManager.Platform.FirebaseLogEvent(firstUseEvent);
    }

    protected void Explain(string key, float seconds) => Ui_Talk_ingame.Show(tuto_pos, false, key, 310, 399, -152, seconds);

    private void ShowList(bool open)
    {
        // Bats and balls share the bit: a list that is closed already must not take it from the other.
        if (open && Mode.CheckNormalMode())
            Mode.backeyState |= BallPlayManager.QUIT_BAT_UI;
        else if (!bToggleOff)
            Mode.backeyState &= ~BallPlayManager.QUIT_BAT_UI;
        grid.IsOn = open;
        arrow.Node.LocalScale = arrow.Node.LocalScale with { Y = open ? -1 : 1 };
    }

    /// <summary>The best come first.</summary>
    private void FillList(List<TItem> items, ItemButton<TItem>[] buttons)
    {
        var listed = items.Where(IsOffered).Reverse().Take(buttons.Length).ToArray();
        for (var i = 0; i < buttons.Length; i++)
        {
            buttons[i].Node.IsOn = i < listed.Length;
            if (i < listed.Length)
                buttons[i].Show(listed[i]);
        }

        gridBg.IsVisible = listed.Length > LooseEntries;
        content.Box.Height = EntryHeight * Math.Max(listed.Length, LooseEntries);
        content.Box.Place = default;
    }
}

/// <summary>An entry of that list: the picture of a bat or a ball, and how many there are.</summary>
public abstract class ItemButton<TItem> : Component
    where TItem : class
{
    public Image picture = null!;
    public Label count = null!;

    protected static BallPlayManager Manager => BallPlayManager.GetInstance!;

    protected static ui_manager Hud => BallPlayManager.Hud;

    protected TItem? Item { get; private set; }

    public abstract void Show(TItem item);

    protected void Show(TItem item, Sprite? icon, int owned)
    {
        Item = item;
        picture.Sprite = icon ?? picture.Sprite;
        count.ShowNumber(owned);
    }
}
