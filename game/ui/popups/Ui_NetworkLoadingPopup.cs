namespace LateInnings;

/// <summary>Keeps the player from touching anything while a request is under way, and shows it when that takes long.</summary>
public class Ui_NetworkLoadingPopup : UIPopup
{
    private const float PatienceTime = 1.5f;

    public Node spineAni = null!;

    public override bool ComesByItself => true;

    /// <summary>Ends the wait, if there is one.</summary>
    public static void EndWait() => MainManager.Popup.GetPopup<Ui_NetworkLoadingPopup>()?.ClosePopup();

    public override void Open()
    {
        base.Open();
        HideSpinner();
        if (World.Current.Scene.Name != SceneNames.Match)
            After(PatienceTime, ShowSpinner);
    }

    /// <summary>Ends the waiting picture only: the request is still under way.</summary>
    public override void CloseUI() => HideSpinner();

    public void ClosePopup()
    {
        HideSpinner();
        base.CloseUI();
    }

    private void HideSpinner()
    {
        CancelCalls(ShowSpinner);
        spineAni.IsOn = false;
    }

    private void ShowSpinner() => spineAni.IsOn = true;
}
