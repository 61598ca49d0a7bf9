using System.Numerics;

namespace LateInnings;

/// <summary>Tells from the upper edge how far something is. Each opening shows one entry, and the next one another.</summary>
public class Ui_TopAlarmPopup : UIPopup
{
    private const float Stoptime = 1.5f;
    private const float SlideTime = 0.25f;

    private static readonly Vector2 StartYPos = new(0, 100);
    private static readonly Vector2 EndYPos = new(0, -150);

    public Label AramTitleText = null!;
    public ProgressBar ValueSlider = null!;
    public Node rectTrs = null!;

    private readonly List<AlarmStruct> AlarmList = [];
    private int AlarmIndex;
    private bool StartMove;
    private bool UpDownComplete;
    /// <summary>How far the banner's present way is, from 0 to 1.</summary>
    private float StartTime;
    private float UpTime;

    public override bool ComesByItself => true;

    /// <summary>Adds an entry, or brings the one of the same title up to date: also on the banner, if it is there now.</summary>
    public void SetAlarm(string titleKey, int current, int max)
    {
        var alarm = new AlarmStruct(titleKey, current, max);
        var known = AlarmList.FindIndex(other => other.AlarmTitle == titleKey);
        if (known >= 0 && known < AlarmIndex)
        {
            // It has been shown, and has something new to tell.
            AlarmList.RemoveAt(known);
            AlarmIndex--;
            known = -1;
        }
        if (known < 0)
            AlarmList.Add(alarm);
        else
            AlarmList[known] = alarm;
        if (UpDownComplete && known == AlarmIndex)
            SetAlarmPrefab(titleKey, current, max);
    }

    /// <summary>Drops what still waits to be told under this title, since it isn't true any more.</summary>
    public void DropAlarm(string titleKey)
    {
        var known = AlarmList.FindIndex(other => other.AlarmTitle == titleKey);
        if (known > AlarmIndex || (known == AlarmIndex && !Node.IsOn))
            AlarmList.RemoveAt(known);
    }

    /// <summary>A banner that is on screen stays for its time, and the next opening shows what comes after it.</summary>
    public void StartTopAlarm() => StartMove = !UpDownComplete;

    public void SetAlarmPrefab(string titleKey, int current, int max)
    {
        AramTitleText.Text = MainManager.Localization.GetUILocalizedValue(titleKey, AramTitleText);
        ValueSlider.Max = max;
        ValueSlider.Value = current;
    }

    public override void Update()
    {
        base.Update();
        if (StartMove && AlarmIndex >= AlarmList.Count)
        {
            AlarmIndex = 0;
            StartMove = false;
            AlarmList.Clear();
        }
        else if (StartMove)
        {
            var (title, current, max) = AlarmList[AlarmIndex];
            SetAlarmPrefab(title, current, max);
            if (Slide(StartYPos, EndYPos))
                (StartMove, UpDownComplete) = (false, true);
        }
        else if (UpDownComplete)
        {
            UpTime += Clock.Step;
            if (UpTime >= Stoptime && Slide(EndYPos, StartYPos))
                EndEntry();
        }
    }

    private void EndEntry()
    {
        (StartMove, UpDownComplete) = (true, false);
        UpTime = 0;
        AlarmIndex++;
        MainManager.Popup.ClosePopup<Ui_TopAlarmPopup>();
    }

    /// <summary>Moves the banner on; true when it has arrived.</summary>
    private bool Slide(Vector2 from, Vector2 to)
    {
        StartTime += Clock.Step / SlideTime;
        rectTrs.Box.Place = Vector2.Lerp(from, to, Math.Min(StartTime, 1));
        if (StartTime < 1)
            return false;
        StartTime = 0;
        return true;
    }

    /// <summary>An entry: the key of its title, how far it is and how far it goes.</summary>
    private record struct AlarmStruct(string AlarmTitle, int CurrentValue, int MaxValue);
}
