namespace LateInnings;

/// <summary>A dialog over the windows.</summary>
public abstract class UIPopup : UIBase, IScreen
{
    public Image? DownLoadImage;
    public AnimationPlayer? animator;
    public Group? canvasGroup;

    /// <summary>The player has a popup before him that doesn't go by itself.</summary>
    public static bool IsAnyOpen => OpenOnes.Any();

    /// <summary>A popup is open that has to be answered before the first match or chest can go on.</summary>
    public static bool IsInGuidesWay => OpenOnes.Any(static popup => popup.InterruptsFirstSteps);

    /// <summary>It comes and goes by itself: the back key never means it, and the guide of the first steps goes on.</summary>
    public virtual bool ComesByItself => false;

    /// <summary>It has to be answered before the first match or chest can go on.</summary>
    protected virtual bool InterruptsFirstSteps => !ComesByItself;

    /// <summary>The guide to the deck stays while it opens.</summary>
    protected virtual bool OpensBesideGuide => ComesByItself;

    /// <summary>The guide to the deck doesn't begin anew when it closes.</summary>
    protected virtual bool ClosesBesideGuide => ComesByItself;

    /// <summary>While it does, no click reaches what lies behind.</summary>
    protected override bool FadesAway => !ComesByItself;

    private static IEnumerable<UIPopup> OpenOnes =>
        MainManager.UI.StackUI.OfType<UIPopup>().Where(static popup => popup is { IsDestroyed: false, Node.IsActive: true });

    /// <summary>The lobby's guide leads the player to his cards.</summary>
    private static bool IsGuided => Switches.IsLearningDeck && MainManager.UI.GetUIWindow<Ui_StartGuide>() != null;

    /// <summary>Nothing moves before the popup is opened.</summary>
    public override void Initialize()
    {
        base.Initialize();
        animator?.Enabled = false;
        canvasGroup = Get<Group>();
        canvasGroup?.Enabled = false;
    }

    public virtual void Open()
    {
        Node.IsOn = true;
        if (animator != null)
        {
            if (animator.IsReady)
                BeginAnew(animator);
            animator.Enabled = true;
            canvasGroup?.Enabled = true;
            Run(PlayOpening(animator));
        }
        if (Ui_StartGuide.AreFirstStepsDue ? InterruptsFirstSteps : IsGuided && !OpensBesideGuide)
            MainManager.UI.CloseWindow<Ui_StartGuide>();
    }

    public virtual void Close() => Hide();

    public override void CloseUI()
    {
        base.CloseUI();
        Close();
        if (Ui_StartGuide.AreFirstStepsDue && InterruptsFirstSteps)
            MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI()?.SetStartGuide();
        if (IsGuided && !ClosesBesideGuide)
            GoOnWithGuide();
    }

    /// <summary>Shows a picture that was fetched before.</summary>
    public void SetDownloadImage(string textureName) =>
        DownLoadImage?.Sprite = MainManager.Download.GetDownloadSprite(textureName);

    protected virtual void GoOnWithGuide() => MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI()?.SetStartGuide();

    /// <summary>It is open already: what it showed fades in front, and the new doesn't stand there before it opens.</summary>
    private void BeginAnew(AnimationPlayer animator)
    {
        if (FadesAway)
            ClosingPicture.Leave(animator.Node);
        animator.Rebind();
    }

    private static IEnumerator<Wait> PlayOpening(AnimationPlayer animator)
    {
        yield return Wait.Until(() => animator.IsReady);
        animator.Rebind();
        animator.Trigger("Open");
    }
}
