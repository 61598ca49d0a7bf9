using System.Numerics;

namespace LateInnings;

// An umpire pops up over the field with his call.
public partial class Ui_InGame_Emoji
{
    private const int SecondBase = 1, HomePlate = 3;

    private static readonly string[] s_calls = ["C_Referee_Out", "C_Referee_Safe", "Referee_Out", "Referee_Safe"];
    private static readonly Vector3 s_usualPlace = new(50, -375, 0), s_minimapPlace = new(130, -450, 0);

    /// <summary>Out and safe at the plate, out and safe at a base.</summary>
    public Figure[] refree = [];

    /// <summary>The next call makes way for what happens in the middle of the screen, and takes the minimap's place.</summary>
    private bool bSkillCall;
    private bool bMinimapOnAgain;
    private int lastIndex = -1;
    private Routine? refreeProcess;

    public void SetSkillOut() => bSkillCall = true;

    public void SetRefreeOnFlyOut(int type, bool bOut)
    {
        SetSkillOut();
        SetRefreeOn(type, bOut);
    }

    /// <param name="type">The umpire's base, from 0 for first to 3 for the plate.</param>
    /// <param name="bOut">Otherwise safe.</param>
    public void SetRefreeOn(int type, bool bOut)
    {
        if (!Node.IsActive)
            return;
        var index = (type == HomePlate ? 0 : 2) + (bOut ? 0 : 1);
        bSkillCall |= type is SecondBase or HomePlate;
        if (index == lastIndex && refree[index].Node.IsOn)
        {
            minimapOn();
            refreeProcess?.Stop();
        }

        lastIndex = index;
        refreeProcess = Run(SetRefreeProcess(index));
    }

    private IEnumerator<Wait> SetRefreeProcess(int index)
    {
        var hud = BallPlayManager.Hud;
        var hidesMinimap = bSkillCall && !hud.MiniMap.ControlButtonOn();
        bSkillCall = false;
        bMinimapOnAgain |= hidesMinimap;
        if (hidesMinimap)
            hud.Field.RunnerMinimap(false);
        refree[index].Node.LocalPosition = hidesMinimap ? s_minimapPlace : s_usualPlace;
        refree[index].Perform(s_calls[index]);
        yield return Wait.Seconds(1.8f);
        refree[index].Node.IsOn = false;
        if (index == lastIndex)
            minimapOn();
    }

    private void minimapOn()
    {
        if (bMinimapOnAgain && Manager.playState == PlayState.PLAY_FIELDING_VIEW)
            BallPlayManager.Hud.Field.RunnerMinimap(true);
        bMinimapOnAgain = false;
    }
}
