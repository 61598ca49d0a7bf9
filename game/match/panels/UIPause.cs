/*
 * Handles the buttons of the pause panel and the countdown shown while waiting. Continuing clears
 * the shared pause flag, resumes the pitcher and closes the panel, while pressChange only closes
 * it. Close stops pauseTimer, and SetChangeWait alone looks after timer.
 */
using System.Globalization;

namespace baseballplay;

/// <summary>The pause of a match.</summary>
public class UIPause : Component
{
    private const int PauseTime = 10;

    public Node active = null!, waitActive = null!;
    public Label waitTimeLabel = null!;
    public BallPlayManager manager = null!;
    public int num = 3, curRemainTime;
    public Routine? pauseTimer, timer;

    public bool SetPause(BallPlayManager manager) => true; // never refused, and nothing stops for it

    public void pressChange() => Close();

    public void pressExit()
    {
        waitActive.IsOn = true;
        if (Mode.bPvpModeOrvane)
            MainManager.Photon.PhotonDisconnect();
    }

    public void pressContinue()
    {
        Mode.bPauseGame = false;
        manager.pitcher.setResume();
        Close();
    }

    public void SetChangeWait(bool bWait)
    {
        // The running countdown is stopped first, or two of them would write to the same label.
        timer?.Stop();
        waitActive.IsOn = bWait;
        timer = bWait ? Run(waitTimerProcess()) : null;
    }

    public IEnumerator<Wait> waitTimerProcess()
    {
        for (var left = PauseTime; left >= 0; left--)
        {
            waitTimeLabel.Text = string.Create(CultureInfo.InvariantCulture, $"Waiting {left} s");
            yield return Wait.Seconds(1);
        }
    }

    public IEnumerator<Wait> pauseTimerProcess()
    {
        // Zero is counted too, so a PauseTime of 10 makes eleven waits of a second before the
        // match goes on by itself.
        for (curRemainTime = PauseTime; curRemainTime >= 0; curRemainTime--)
            yield return Wait.Seconds(1);
        pressContinue();
    }

    private void Close()
    {
        active.IsOn = false;
        pauseTimer?.Stop();
    }
}
