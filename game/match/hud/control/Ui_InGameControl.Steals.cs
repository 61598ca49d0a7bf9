/*
 * Lets the player send a runner or throw to a base with three buttons. initStealPickoffControl
 * notes the side, reads the taken bases from Runners and brings the panel in. A click goes through
 * PressBase to push, which gives the order, and then to SetStealButtonPressed, which locks the
 * button. bOffense and bPressPossible are set up at the start and decide what later clicks do, so
 * the panel has to be initialised before it is used.
 */
namespace LateInnings;

// The three bases beside the zone: a runner's base sends him stealing, or has the pitcher throw there.
public partial class Ui_InGameControl
{
    private const float StealFadeTime = 0.2f, StealAside = 257;

    private static readonly Color orderedColor = Util.convertColor(0x20FF00);

    public Group StealPickInfoObject = null!;
    public Node[] Steal_On = [], Steal_Press = [], Steal_Badge = [];
    public Image[] Steal_Portrait = [];
    public Label[] Steal_Rating = [];
    public Label PickOffCountText = null!;
    public int pickoffCount;

    /// <summary>
    /// True for a base that was taken when the panel was set up and hasn't been pressed since; this
    /// is what stops a second order for the same runner.
    /// </summary>
    private readonly bool[] bPressPossible = new bool[3];
    private StatsColors? runningColors;
    private bool bOffense;

    public Node StealpickInfo => StealPickInfoObject.Node;

    private runnerManager Runners => manager.field.run;

    public void initStealPickoffControl()
    {
        bOffense = manager.bMyTurn;
        // Leaves the panel untouched in a tutorial match whose steal is already ordered, and in
        // the field when no throws are left.
        if ((Mode.tutoMatch && manager.batter.bStealReservation) || (!bOffense && manager.currentPickoffNum < 1))
            return;
        if (bOffense)
            PickOffCountText.Text = Util.GetStringKey_Ingame("Ingame.Steal", PickOffCountText, false);
        else
            SetPickOffCount(manager.currentPickoffNum);

        var panel = StealPickInfoObject.Node;
        // The panel changes sides with the batter: -257 when bLeft is set, 257 otherwise. Height
        // and depth stay.
        panel.LocalPosition = panel.LocalPosition with { X = manager.batter.bLeft ? -StealAside : StealAside };
        for (var onBase = 0; onBase < bPressPossible.Length; onBase++)
        {
            // One value goes to the button, to the lock and to the badge, so the three can't
            // disagree at the start.
            var isTaken = Steal_On[onBase].IsOn = bPressPossible[onBase] = Runners.bOnBase[onBase];
            Steal_Press[onBase].IsOn = false;
            setPlayerInfo(isTaken, onBase, isTaken ? Runners.getRunner(onBase) : null);
        }

        // With nobody on base this fades the panel out instead of in.
        steal_pickoff_active(bPressPossible.Contains(true));
    }

    public void steal_pickoff_active(bool bActive)
    {
        // The check can only prevent showing; a call to hide goes through in any case.
        if (bActive && manager.NoMore_StealPickoffUICheck())
            return;
        if (bActive)
            util_alpha.Come(StealpickInfo, StealFadeTime);
        else
            util_alpha.Leave(StealpickInfo, StealFadeTime);
    }

    public void deactiveStealObj() => StealpickInfo.IsOn = false;

    public void NewBatterStealPickoffControl()
    {
        pickoffCount = 0;
        // Goes off at once, without the fade of steal_pickoff_active.
        deactiveStealObj();
    }

    public void OnClick1BStealButton() => PressBase(0);

    public void OnClick2BStealButton() => PressBase(1);

    public void OnClick3BStealButton() => PressBase(2);

    /// <summary>
    /// A finger on a base button mustn't also work the bat, so batting is shut off until the
    /// release or until push turns it on again.
    /// </summary>
    public void setStealUIPressState() => battingControl.setControlActive(false);

    public void setStealUIReleaseState() => battingControl.setControlActive(true);

    public void push(int baseIndex)
    {
        soundmanager.Instance.PlaySound(soundmanager.SoundID.ClickSound);
        battingControl.setControlActive(true);
        if (bOffense)
        {
            // Sets the mark in a tutorial match and otherwise leaves it as it is. Once set, it
            // keeps initStealPickoffControl from bringing the panel back.
            manager.batter.bStealReservation |= Mode.tutoMatch;
            Runners.myControlSteal(baseIndex);
        }
        else if (manager.currentPickoffNum > 0)
        {
            // The throw takes the place of the pitch, so aiming and the clock are stopped. With 3
            // throws left and none made, the counts then stand at 2 and 1.
            Runners.myControlPickOff(baseIndex);
            pitchControlCancel();
            StopTimer();
            manager.currentPickoffNum--;
            pickoffCount++;
        }
    }

    /// <summary>
    /// Only marks and locks the button; the order to the runner is given in push.
    /// </summary>
    public void SetStealButtonPressed(int baseIndex)
    {
        (bPressPossible[baseIndex], Steal_On[baseIndex].IsOn, Steal_Press[baseIndex].IsOn) = (false, false, true);
        Steal_Rating[baseIndex].Color = orderedColor;
    }

    public void SetPickOffCount(int count) => PickOffCountText.Text =
        $"{Util.GetStringKey_Ingame("Ingame.PickOff", PickOffCountText, false)} <color=#FFFF00>({count})</color>";

    public void SetStealTuto(float delay) =>
        Ui_Talk_ingame.Show(StealPickInfoObject.Node.Child("tuto_pos")!, true, "Tutorial_Steal", -164, -405, 100, delay);

    private void setPlayerInfo(bool bActive, int index, Runner? runner)
    {
        Steal_Badge[index].IsOn = bActive;
        // An empty base keeps its old face and number, out of sight because its badge is off.
        if (runner == null)
            return;
        PlayerPortraits.Show(Steal_Portrait[index], runner.pRunner);
        var rating = (int)runner.getRunnerSpeed() / 10;
        // Made at the first runner and kept, as each use sets the rating anew before reading the
        // colour.
        runningColors ??= new StatsColors(StatsColors.Types.Running);
        runningColors.SetColor(rating);
        (Steal_Rating[index].Text, Steal_Rating[index].Color) = ($"{rating}", runningColors.Color);
    }

    /// <summary>A stealing runner pushes those right ahead of him.</summary>
    private void PressBase(int onBase)
    {
        if (!bPressPossible[onBase])
            return;
        push(onBase);
        // The pressed base is marked in any case, then the taken ones that follow without a gap.
        // With first and second taken, a steal from first marks both and stops at the empty third.
        // In the field only the pressed base is marked. The order itself went out once, for the
        // base that was pressed.
        do
            SetStealButtonPressed(onBase++);
        while (bOffense && onBase < bPressPossible.Length && Runners.bOnBase[onBase]);
    }
}
