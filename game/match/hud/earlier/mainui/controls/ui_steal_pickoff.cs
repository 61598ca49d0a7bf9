/*
 * Offers the taken bases as buttons, for steals while the player bats and for pickoffs while he
 * pitches. init reads the runners and shows the panel; a tap reaches push, which uses up that
 * base's flag and acts on the runner.
 */
using System.Globalization;

namespace mainui;

/// <summary>
/// Three buttons called "1" to "3". Each sends its runner stealing, or has the pitcher throw there, once for a pitch.
/// </summary>
public class ui_steal_pickoff : MainPart
{
    public Node active = null!;
    public Label stateLabel = null!;
    public Node[] baseObj = [];
    public bool[] bActive = new bool[3];
    public bool bOffense;
    public int pickoffCount;

    public void init()
    {
        bOffense = manager.bMyTurn;
        if (!bOffense && manager.currentPickoffNum < 1)
            return;
        stateLabel.Text = bOffense ? "STEAL" : $"PICKOFF[ff0000] [{manager.currentPickoffNum}]";
        foreach (var (onBase, button) in baseObj.Index())
        {
            var isTaken = bActive[onBase] = button.Child("on")!.IsOn = Runners.bOnBase[onBase];
            button.Child("Label")!.Get<Label>()!.Color = isTaken ? new Color(1, 0, 0) : Color.White;
        }

        // With no runner on base the whole panel stays hidden.
        active.IsOn = bActive.Contains(true);
    }

    public void SetNewBatter() => (pickoffCount, active.IsOn) = (0, false);

    public void push(Node button)
    {
        // The button's name must be a number: "1" gives index 0, and other text makes Parse throw.
        var onBase = int.Parse(button.Name, CultureInfo.InvariantCulture) - 1;
        if (!bActive[onBase])
            return;
        // Cleared before acting, so a second tap does nothing until init runs again.
        bActive[onBase] = false;
        if (bOffense)
            Runners.myControlSteal(onBase);
        else if (manager.currentPickoffNum > 0)
            PickOff(onBase);
    }

    private void TapBase(Pointer finger) => push(finger.Target!);

    /// <summary>
    /// A pickoff takes the place of the pitch: the aim is cancelled and the clock stopped, so
    /// neither can throw as well. Hiding the panel ends the other bases' offers too, which a steal
    /// doesn't do.
    /// </summary>
    private void PickOff(int onBase)
    {
        Runners.myControlPickOff(onBase);
        Controls.pitchControlCancel();
        Root.pitchTimer.stopTimer();
        active.IsOn = false;
        manager.currentPickoffNum--;
        pickoffCount++;
    }
}
