namespace LateInnings;

/// <summary>The shell of the first bat change: a count-down, and the way from one of its popups to the list.</summary>
public class Ui_BatSelect : EarlierPart
{
    private const int HurryTime = 3;

    public Ui_InGameBatSelectPopup batList = null!;
    public Ui_InGameBatSelectPopup2 selectPopup = null!;
    public Ui_IngameBasicBatPopup basicPopup = null!;
    public Label TimeRemainText = null!;
    public Node backImg_opp = null!, backImg_my = null!;
    public SoundSource timeLimitSound = null!;
    public BatSeletPhase selectPhase;
    public bool bActive, bTimeLimitCheck;

    public enum BatSeletPhase { Basic, List, Selected }

    public void SwapSelect()
    {
        soundmanager.Instance.PlaySound(soundmanager.SoundID.ClickSound);
        if (selectPhase == BatSeletPhase.Selected)
            selectPopup.Node.IsOn = false;
        else if (selectPhase == BatSeletPhase.Basic)
            basicPopup.Node.IsOn = false;
        (selectPhase, batList.Node.IsOn) = (BatSeletPhase.List, true);
        batList.SetBatSelectPopup(batSelect);
    }

    public void oppBatSelect(BatInfo? bat)
    {
        if (bat is not null)
            batter.LoadBat(bat.GetBatIndex());
    }

    /// <summary>Does nothing: whoever holds the shell shows its parts.</summary>
    public void Init(Action? callback) { }

    /// <summary>Does nothing: each popup has its own way out.</summary>
    public void Quit() { }

    /// <summary>Does nothing: the shell stays until its holder hides it.</summary>
    public void Close() { }

    /// <summary>Does nothing: the list offers no bat to take.</summary>
    public void batSelect(BatInfo bat) { }

    protected override void Step()
    {
        if (!bActive || !manager.bMyTurn)
            return;
        var left = (int)MathF.Max(0, manager.batTimeRemain -= Clock.Step);
        TimeRemainText.Text = $"REMAIN TIME : {left}";
        if (left > HurryTime || bTimeLimitCheck)
            return;
        bTimeLimitCheck = true;
        if (Mode.bSoundOn)
            timeLimitSound.Play();
    }
}
