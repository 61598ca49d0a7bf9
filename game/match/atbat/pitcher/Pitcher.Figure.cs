/*
 * Readies the pitcher's figure and plays his motions up to the throw. initInstance has to run
 * before the rest: it fetches the batter, field and view from the manager and fills faceList,
 * which SetFace searches when initPitcher brings on a player. SetFace chooses the suffix
 * faceNumber, and the motion names here are built with it. Motions start through pitcherAnim or
 * pitcherAnim2, which share strID, the name last started, so that repeated calls don't begin a
 * motion again.
 */
using System.Numerics;

namespace baseballplay;

// His figure, and what he does before he throws.
public partial class Pitcher
{
    /// <summary>Cards with motions of their own, by kind of face.</summary>
    private static readonly int[][] faces =
    [
        [31, 32, 33, 35, 36, 41, 78, 79, 80, 81, 82, 83, 86],
        [34, 37, 38, 39, 40, 42, 43, 44, 45, 46, 47, 48, 49, 50],
    ];

    /// <summary>
    /// Card 31 gives "pitching_31", an empty suffix the shared "pitching". animProtect looks for
    /// this name to tell whether a loaded figure has the card's own motions.
    /// </summary>
    private string WindUp => "pitching" + faceNumber;

    private string Reaction => "reaction" + faceNumber;

    public void initInstance(BallPlayManager manager)
    {
        // Set before anything else, as the next lines read their references from it, and run in
        // turn comes from the field just fetched.
        this.manager = manager;
        (batter, field, battingview) = (manager.batter, manager.field, manager.battingview);
        (run, pitch, pitchPv) = (field.run, manager.pitch, manager.pitchPv);
        effectAnim1.Node.IsOn = effectAnim2.Node.IsOn = false;
        PlaceDust();
        munjiAnim.Node.IsOn = false;
        initStateStep();
        pitch.battingSystem.initInstance(manager);
        pitchPv.Node.IsOn = bPitchOut = false;
        parmInit();
        faceNumber = "";
        faceList.Clear();
        // The type is the row plus one: card 31 gets 1, card 34 gets 2.
        for (var kind = 0; kind < faces.Length; kind++)
        {
            foreach (var card in faces[kind])
                faceList[card] = kind + 1;
        }
    }

    /// <summary>Takes the mound.</summary>
    public void initPitcher(CPlayer player, int team, bool bNewInning)
    {
        bNewPitcher = true;
        if (bNewInning)
            pLastPitcher = null;
        pPitcher = player;
        // bMyTurn means that the local player bats, so only pitchers of his own side are counted
        // here.
        if (!manager.bMyTurn)
            manager.CountRareCard(player);

        setHenkaRatio(player);
        strName = player.m_strName;
        pitchHand = player.tHand;
        nSign = pitchHand == CPlayer._LEFTHAND ? -1 : 1;
        // Must come before loadPitcher, which reads the suffix, type and body flag set here. A
        // player without a card counts as card 0, which has no row in faces and so gets the plain
        // motions.
        SetFace(player.curCard?.cardDataIndex ?? 0);
        loadPitcher(player);
        condition = fastballCon = conHit = conHR = conRun = 0;
        bEventAnim = false;
        manager.SendGameLog(manager.bMyTurn ? BaseballPlayLog.OppPitcher : BaseballPlayLog.MyPitcher, "");
    }

    public void initPosition()
    {
        effectAnim1.Node.IsOn = effectAnim2.Node.IsOn = false;
        (_initPosX, _initPosY, _initZOrder) = (0, -45, -2);
        anim.IsVisible = true;
        Node.SetParent(battingview.Node, KeepPlace.Local);
        // Overwrites the local place and scale after the change of parent, so nothing of the old
        // placing remains.
        changePosition(_initPosY, 1);
    }

    /// <summary>A left-handed pitcher is a mirrored right-handed one.</summary>
    public void changePosition(float y, float scale)
    {
        Node.LocalPosition = new Vector3(_initPosX, y, _initZOrder);
        // Only x takes the sign: a left-hander at scale 1.5 gets (-1.5, 1.5, 1). A new nSign
        // doesn't show until this runs.
        Node.LocalScale = new Vector3(nSign * scale, scale, 1);
    }

    public void setCameraSetting()
    {
        pitch.Node.IsOn = true;
        pitch.Node.LocalScale = Vector3.One;
        anim.IsVisible = true;
        PlaceDust();
        icon.Node.LocalPosition = new Vector3(55, 350, -0.1f);
        initPosition();
    }

    /// <summary>
    /// The sign loop starts once and is not asked for again until pitchingPossible clears
    /// bReadyAnim. bSetPosReady is cleared on each call, so that forcedSetPosition will act again.
    /// </summary>
    public void setReadyAnim()
    {
        bSetPosReady = false;
        if (!bReadyAnim)
            pitcherAnim(0, "sign1" + faceNumber, true);
        bReadyAnim = true;
    }

    /// <summary>Comes set: he won't throw before he stands.</summary>
    public void setPitchPosition()
    {
        bPitchingPossible = false;
        setPitchPosition_only();
        // Drops a call still pending from an earlier set, which would otherwise allow the throw
        // before this delay is over.
        CancelCalls(pitchingPossible);
        After(2, pitchingPossible);
    }

    /// <summary>
    /// Plays the set motion and marks it done, but leaves bPitchingPossible alone, so it neither
    /// blocks nor allows a throw.
    /// </summary>
    public void setPitchPosition_only()
    {
        bSetPosReady = true;
        pitcherAnim2(0, "set_postion" + faceNumber, false);
    }

    /// <summary>
    /// Does nothing once he is set, and so doesn't start the delay over.
    /// </summary>
    public void forcedSetPosition()
    {
        if (!bSetPosReady)
            setPitchPosition();
    }

    public void pitchingPossible()
    {
        bPitchingPossible = true;
        bReadyAnim = false;
    }

    public void pitcherReaction_EventGame2() => pitcherAnim2(0, Reaction, false);

    public void AuraEffectOn(Vector3 pos, Vector3 scale)
    {
        (effectAnim1.Node.LocalPosition, effectAnim1.Node.LocalScale) = (pos, scale);
        effectAnim(effectAnim1, 0, "etc1", false);
        After(2, AuraEffectOff);
    }

    public void AuraEffectOff() => effectAnim1.Node.IsOn = false;

    /// <summary>Puts another ball into his hand.</summary>
    public void BallChange(bool bLeft)
    {
        (ballFollower.Figure, ballFollower.Bone) = (anim, "ik_hand7_r");
        // Both hands use the same bone, since a left-hander is the mirrored figure; only the
        // offset differs, 24 against 12.
        ballAnim.Node.LocalPosition = new Vector3(bLeft ? 24 : 12, 4, 0);
        ballFollower.Node.IsOn = true;
    }

    public void initAnim() => bEventAnim = false;

    /// <summary>A sign over his head that this pitch went astray.</summary>
    public IEnumerator<Wait> setIcon(bool bActive, string name)
    {
        icon.Node.IsOn = true;
        // Takes the sign of the figure's own scale, so under a mirrored parent the two flips
        // cancel: -1 times -1 is 1.
        icon.Node.LocalScale = new Vector3(nSign * 1.2f, 1.2f, 1);
        icon.Node.LocalPosition = new Vector3(90, 350, -0.1f);
        icon.Node.FindTween("position")?.Restart();
        yield return Wait.Seconds(0.5f);
        icon.Node.IsOn = false;
    }

    public void SetPitcherSkillEffect(SkillIndex index) =>
        SkillEffectDirection.Show(NormalSkillFx, LegendSkillFx, anim, pPitcher, index);

    public void LoadBall(int index) { } // all balls look alike in his hand

    public void signDisagreeAnim() { } // he never shakes off a sign

    /// <summary>Begins a motion from his plain stance, unless he is in it already.</summary>
    public void pitcherAnim(int track, string name, bool loop)
    {
        if (name == strID || !anim.State.Data.Motions.ContainsKey(name))
            return;
        anim.State.Clear();
        anim.State.Reset();
        setPitcherColor();
        // The same test passes again there, as strID hasn't changed yet.
        pitcherAnim2(track, name, loop);
    }

    /// <summary>Goes over into a motion, unless he is in it already.</summary>
    public void pitcherAnim2(int track, string name, bool loop)
    {
        if (name == strID || !anim.State.Data.Motions.ContainsKey(name))
            return;
        anim.State.Speed = 1;
        anim.State.Play(track, name, loop);
        // Keeps the name even after a motion that doesn't loop has ended. To play the same one
        // again, strID must be emptied first, as Load and pitchWaitChecker do.
        strID = name;
    }

    public void parmInit() => allowRun = new int[2];

    /// <summary>
    /// Hooked up at creation and not in initInstance, so setting him up again doesn't add a second
    /// handler.
    /// </summary>
    protected override void Created() => anim.State.Events.Add(HandleEvent);

    private static void effectAnim(Figure effect, int track, string name, bool loop)
    {
        effect.Node.IsOn = true;
        if (!effect.State.Data.Motions.ContainsKey(name))
            return;
        effect.State.Clear();
        effect.State.Reset();
        effect.State.Speed = 1;
        effect.State.Play(track, name, loop);
    }

    private void PlaceDust()
    {
        munjiAnim.Node.LocalPosition = new Vector3(-70, 250, -0.01f);
        munjiAnim.Node.LocalScale = new Vector3(35, 35, 1);
    }

    /// <summary>Well-known pitchers have motions of their own; all others share the plain figure.</summary>
    private void SetFace(int card)
    {
        (faceNumber, animType, bForcedOrvaneMan, bOrvaneMan) = ("", 1, true, false);
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
            return;
        // Card 34 becomes "_34" with type 2 and keeps the player's own body. Cards not listed keep
        // the defaults above, among them 59 to 62, which only set bOrvaneMan.
        if (faceList.TryGetValue(card, out var kind))
            (faceNumber, animType, bForcedOrvaneMan) = ($"_{card}", kind, false);
        bOrvaneMan = card is >= 59 and <= 62;
    }
}
