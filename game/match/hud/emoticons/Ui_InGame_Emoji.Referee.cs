using System.Numerics;

namespace LateInnings;

// An umpire pops up over the field with his call.
public partial class Ui_InGame_Emoji
{
    private const int SecondBase = 1, HomePlate = 3;
    private const float CallTime = 1.8f;

    /// <summary>In each step he goes so much of what is left of his way.</summary>
    private const float StepAside = 0.2f;

    private static readonly string[] calls = ["C_Referee_Out", "C_Referee_Safe", "Referee_Out", "Referee_Safe"];
    private static readonly Vector3 usualPlace = new(50, -325, 0), minimapPlace = new(130, -560, 0);

    /// <summary>Out and safe at the plate, out and safe at a base.</summary>
    public Figure[] refree = [];

    /// <summary>The next call makes way for what happens in the middle of the screen, and takes the minimap's place.</summary>
    private bool bSkillCall;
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
        if (refreeProcess is { IsOver: false })
        {
            // The newer call takes the place of the older one.
            refreeProcess.Stop();
            if (lastIndex != index)
                util_alpha.Leave(refree[lastIndex].Node);
            BallPlayManager.Hud.Field.CoverMinimap(false);
        }

        lastIndex = index;
        refreeProcess = Run(SetRefreeProcess(index));
    }

    /// <summary>When the score comes the minimap goes, and leaves its place to him.</summary>
    private static Vector3 PlaceOfCall(bool coversMinimap) =>
        coversMinimap || BallPlayManager.Hud.scoreUI.Node.IsOn ? minimapPlace : usualPlace;

    private IEnumerator<Wait> SetRefreeProcess(int index)
    {
        var (field, umpire) = (BallPlayManager.Hud.Field, refree[index]);
        var coversMinimap = bSkillCall && !field.minimap.ControlButtonOn();
        bSkillCall = false;
        if (coversMinimap)
            field.CoverMinimap(true);

        // His last call is still to be seen.
        if (umpire.Node.IsOn)
        {
            util_alpha.Leave(umpire.Node);
            yield return Wait.Seconds(util_alpha.LeaveTime);
        }

        umpire.Node.LocalPosition = PlaceOfCall(coversMinimap);
        umpire.Perform(calls[index]);
        var end = Clock.Now + CallTime;
        while (Clock.Now < end)
        {
            yield return Wait.Step;

            // What the minimap offers may last for a second only.
            if (coversMinimap && field.minimap.ControlButtonOn())
            {
                coversMinimap = false;
                field.CoverMinimap(false);
            }

            umpire.Node.LocalPosition = Vector3.Lerp(umpire.Node.LocalPosition, PlaceOfCall(coversMinimap), StepAside);
        }

        umpire.Node.IsOn = false;

        // With the call the play often ends, and the minimap would come back for a few pictures only.
        if (coversMinimap)
            yield return Wait.Seconds(0.2f);
        field.CoverMinimap(false);
    }
}
