/*
 * Shows a player's name plate on one side and lets it flash. SetFielder fills a plate and
 * SetFielderEffect flashes one that is already on; SetRunnerEffect does both and takes the plate
 * down afterwards. Two fields carry state between calls: curPlayer spares a refill for the same
 * player, and bRunnerSkillOn holds off further runners until ShowRunner has ended.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>A name plate at each side of the screen, for a player who has just done something.</summary>
public class Ui_FielderInfo : Component
{
    private const float FlashTime = 2;

    /// <summary>Left and right.</summary>
    public Node[] fielderObj = [], fielderEffect = [];
    public Image[] fielderImg = [];
    public Label[] fielderName = [];

    private CPlayer? curPlayer;
    private bool bRunnerSkillOn;

    /// <summary>
    /// Forgets the player as well, or SetFielder would return early for him and leave his plate
    /// unfilled.
    /// </summary>
    public void SetActive(bool bActive)
    {
        (bRunnerSkillOn, curPlayer) = (false, null);
        fielderObj[0].IsOn = fielderObj[1].IsOn = bActive;
    }

    public void SetPosition(float posX)
    {
        // The left plate's height serves for both: a posX of 300 puts them at -300 and 300 on one
        // line.
        var y = fielderObj[0].LocalPosition.Y;
        fielderObj[0].LocalPosition = new Vector3(-posX, y, 0);
        fielderObj[1].LocalPosition = new Vector3(posX, y, 0);
    }

    public void SetFielder(bool bMyTurn, CPlayer player)
    {
        if (player == curPlayer)
            return;
        curPlayer = player;
        var plate = PlateOf(bMyTurn);
        fielderObj[plate].IsOn = true;
        fielderEffect[plate].IsOn = false;
        PlayerPortraits.Show(fielderImg[plate], player);
        fielderName[plate].Text = player.m_strName.ToUpperInvariant();
        Util.SetGradColor(fielderName[plate], player.rarity);
    }

    public void SetFielderEffect(bool bMyTurn)
    {
        if (fielderObj[PlateOf(bMyTurn)].IsOn)
            Run(Flash(PlateOf(bMyTurn), isSeen: true));
    }

    /// <summary>Shows a runner for a moment, unless another one is being shown.</summary>
    public void SetRunnerEffect(Node? transform, bool bMyTurn, bool bEffectOn)
    {
        if (bRunnerSkillOn || transform == null || transform.Get<Runner>() is not { } runner)
            return;
        bRunnerSkillOn = true;
        // The flag is turned round because the runner belongs to the other side than the fielder:
        // with bMyTurn true he gets plate 0.
        SetFielder(!bMyTurn, runner.pRunner);
        Run(ShowRunner(PlateOf(!bMyTurn), bEffectOn));
    }

    private static int PlateOf(bool bMyTurn) => bMyTurn ? 1 : 0;

    /// <summary>
    /// With isSeen false the glow stays off but the same two seconds pass, which is how long
    /// ShowRunner keeps a plate without an effect.
    /// </summary>
    private IEnumerator<Wait> Flash(int plate, bool isSeen)
    {
        yield return Wait.Step;
        fielderEffect[plate].IsOn = isSeen;
        yield return Wait.Seconds(FlashTime);
        fielderEffect[plate].IsOn = false;
    }

    private IEnumerator<Wait> ShowRunner(int plate, bool flashes)
    {
        yield return Run(Flash(plate, flashes));
        yield return Wait.Step;
        fielderObj[plate].IsOn = bRunnerSkillOn = false;
        // Lets the same player bring up his plate again at his next deed.
        curPlayer = null;
    }
}
