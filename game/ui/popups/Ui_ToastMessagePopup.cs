using System.Numerics;

namespace LateInnings;

/// <summary>A line that comes and goes by itself.</summary>
public class Ui_ToastMessagePopup : UIPopup
{
    private const float ViewStartTime = 0.25f;
    private const float CloseTime = 1.5f;

    public Node Toast = null!;
    public Label MessageText = null!;
    public Image Icon = null!;
    public Sprite? noteIcon;
    public Sprite? doneIcon;

    private bool ViewStart;
    private bool CloseStart;
    /// <summary>How far the present fade is, from 0 to 1.</summary>
    private float CalcTime;
    private float CloseDelayTime;
    private Vector3 usualPlace;

    public override bool ComesByItself => true;

    public void SetTextMessage(string key) => Show(MainManager.Localization.GetUILocalizedValue(key, MessageText));

    public override void Initialize()
    {
        base.Initialize();
        usualPlace = Toast.LocalPosition;
    }

    /// <summary>Tells that something went well: only such a line has a tick.</summary>
    /// <param name="lift">How far above its usual place it stands, so as not to hide what it tells of.</param>
    public void Confirm(string key, float lift = 0)
    {
        SetTextMessage(key);
        Icon.Sprite = doneIcon;
        Toast.LocalPosition = usualPlace + new Vector3(0, lift, 0);
    }

    public void SetTextMessageNoTable(string text) => Show(text);

    public override void Update()
    {
        base.Update();
        if (ViewStart)
        {
            if (Fade(from: 0, to: 1))
                (ViewStart, CloseStart) = (false, true);
        }
        else if (CloseStart)
        {
            CloseDelayTime += Clock.Step;
            if (CloseDelayTime > CloseTime && Fade(from: 1, to: 0))
            {
                CloseStart = false;
                CloseDelayTime = 0;
                MainManager.Popup.ClosePopup<Ui_ToastMessagePopup>();
            }
        }
    }

    /// <summary>Another text while one is shown fades in anew, and stays for what is left of the time.</summary>
    private void Show(string text)
    {
        canvasGroup!.Enabled = true;
        canvasGroup.Alpha = 0;
        (MessageText.Text, Icon.Sprite) = (text, noteIcon);
        Toast.LocalPosition = usualPlace;
        (ViewStart, CloseStart) = (true, false);
    }

    /// <summary>Goes on with a fade; true when it is done.</summary>
    private bool Fade(float from, float to)
    {
        CalcTime += Clock.Step / ViewStartTime;
        canvasGroup!.Alpha = from + ((to - from) * Math.Min(CalcTime, 1));
        if (CalcTime < 1)
            return false;
        CalcTime = 0;
        return true;
    }
}
