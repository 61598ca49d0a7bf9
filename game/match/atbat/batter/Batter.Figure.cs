/*
 * Places the batter's figure at the plate and plays its motions, faces and contact effects.
 * initInstance ties him to the match objects, and initPosition works out the place that later
 * moves start from. Requests for body motions and faces end in batterAnim2, which remembers the
 * last name in strID so that a repeated request is dropped. Stance turns the swing's charge into a
 * power level, which lookingAnim then uses for the wind-up. getBatPosition has to come before a
 * contact, as it stores the height, course and effect place that the swing and setHitEffect read.
 */
using System.Numerics;
using static baseballplay.BallPlayManager;

namespace baseballplay;

// His figure at the plate.
public partial class Batter
{
    private const int OuterPart = 35; // from here on a pitch is high, low, near or far

    /// <summary>Cards with a face of their own, and those whose face doesn't move.</summary>
    private static readonly int[] facedCards = [.. Enumerable.Range(3, 28), 35, 53, 55, 56, 58, .. Enumerable.Range(63, 15), 79],
        stillCards = [32, 33, 50];

    public void initInstance(BallPlayManager manager)
    {
        this.manager = manager;
        (pitcher, field, battingview) = (manager.pitcher, manager.field, manager.battingview);
        // Read from the field, so the field has to be taken over first.
        run = field.run;
        ballImage.Node.IsOn = effectAnim1.Node.IsOn = false;
        faceList.Clear();
        (faceList[1], faceList[2]) = (1, 0);
        // Enumerable.Range takes a count, so these are 3 to 30, 35, 53, 55, 56, 58, 63 to 77 and
        // 79, each standing for itself.
        foreach (var card in facedCards)
            faceList[card] = card;
        foreach (var card in stillCards)
            faceList[card] = StillFace;
    }

    /// <summary>
    /// sign mirrors both place and figure: a thin batter stands at x -290 with sign 1 and at 290
    /// with sign -1. The node jumps there at once, while the anim node takes StepBackTime to reach
    /// figurePlace.
    /// </summary>
    public void initPosition()
    {
        var (x, y) = bodyType switch
        {
            PlayerBody.Thin => (290, -577),
            PlayerBody.Fat => (310, -577),
            PlayerBody.Small => (290, -555),
            _ => (300, -555),
        };
        (initPosX, initPosY, initZDepth) = (-sign * x, y, -100);
        Node.LocalScale = new Vector3(sign, 1, 1);
        Node.LocalPosition = new Vector3(initPosX, initPosY, initZDepth);
        anim.Node.MoveLocalTo(figurePlace, StepBackTime);
    }

    /// <summary>Slides him aside while the camera follows a hit.</summary>
    public void changePosition(float posX, float remainTime)
    {
        // Starting again from the plate keeps the offsets of repeated calls from adding up.
        Node.LocalPosition = new Vector3(initPosX, initPosY, initZDepth);
        Node.MoveLocalTo(new Vector3(initPosX + posX, initPosY, initZDepth), remainTime);
    }

    public void setCameraSetting(bool bDontDestroyBatter)
    {
        if (!bDontDestroyBatter)
            anim.Data = null;
        effectAnim1.Node.LocalPosition = new Vector3(0, 0, -0.01f);
        effectAnim1.Node.LocalScale = new Vector3(180, 180, 1);
        effectAnim1.Node.Layer = "BATTER_LAYER";
        initPosition();
    }

    /// <summary>Follows the wind-up, as far back as he means to swing.</summary>
    public void lookingAnim(bool bBuntControl, bool bAnimInit)
    {
        // A swing is not interrupted. bBuntControl lets buntCancel and ShowBuntPose in, even when
        // he is no longer waiting.
        if (bSwing || (bState != BatterState._WAITING && !bBuntControl))
            return;
        if (!IsSquaredOverThere)
        {
            // batterAnim2 leaves the pose alone, so he goes over from his stance. Level 0 still
            // has two motions: a powerProgress of 0.15 gives _takeback2, 0.05 gives _takeback.
            batterAnim2(0, currentPowerLevel switch
            {
                1 => _takeback_half,
                2 => _takeback_power,
                _ => powerProgress >= 0.1f ? _takeback2 : _takeback,
            }, false, 0.3f);
        }

        // Also reached when the motion was skipped for a squared batter, so his state moves on
        // with the pitch all the same.
        bBunt = false;
        bState = BatterState._LOOKING;
    }

    /// <summary>He looks up; false when his face doesn't move.</summary>
    public bool strikeLooking() => MakeFace("looking1");

    public void strikeOutLooking(bool bLookingK) => MakeFace(bLookingK ? "deadball" : "looking2");

    public void strikeOutLooking_afterSwing() => MakeFace("deadball");

    public IEnumerator<Wait> hitByPitchAnim()
    {
        soundmanager.Instance.HitbypitchSound();
        batterAnim(0, bFaceAnim ? "deadball" : "deadball2", false, 1);
        yield return Wait.Seconds(0.7f);
        // Without comic effects it ends here, and effectAnim1 isn't switched on.
        if (!Mode.bComicEffectOn)
            yield break;
        // The place depends on the body and on which of the two motions was played. The arms with
        // a body must stay above the general ones, which would otherwise take their cases.
        var (x, y) = (bodyType, bFaceAnim) switch
        {
            (PlayerBody.Fat, true) => (116, 778),
            (PlayerBody.Fat, false) => (130, 725),
            (PlayerBody.Thin, _) => (136, 748),
            (PlayerBody.Small, true) => (91, 674),
            (PlayerBody.Small, false) => (63, 695),
            (_, true) => (91, 730),
            _ => (63, 730),
        };
        effectAnim1.Node.LocalPosition = new Vector3(x, y, -1);
        effectAnim1.Node.LocalScale = Vector3.One;
        effectAnim1.Node.IsOn = true;
        effectAnim1.State.Speed = 2;
        effectAnim1.State.Play(0, "DeadBall");
        After(2, effectAnimEnd);
    }

    public void effectAnimEnd() => effectAnim1.Node.IsOn = false;

    /// <summary>The motion of a swing at the cursor.</summary>
    public string garaSwingAnim()
    {
        var (x, y) = (Hud.Control.zone.batterCursorX, Hud.Control.zone.batterCursorY);
        // Builds the motion's name from three parts: a cursor at x 40, y 0 gives _hitAnim followed
        // by "_cf".
        return _hitAnim + Height(y) + Course(x);
    }

    /// <summary>Prepares for a contact where the pitch will arrive: motion, ball on the bat and flash.</summary>
    public void getBatPosition()
    {
        // The flash is kept within 100 of the centre sideways and sits 40 below the ball: a pitch
        // at (130, 20) flashes at (100, -20).
        var (x, y) = (pitcher.preArriveX, pitcher.preArriveY);
        batPos = Height(y);
        // Mirrored by sign, so that far and near are seen from the batter: x -50 is near with sign
        // 1 and far with sign -1.
        batCourse = Course(sign * x);
        (ballImageX, ballImageY) = (x, y);
        (effectX, effectY) = (Math.Clamp(x, -100, 100), y - 40);
        // Only placed here; setHitEffect shows it, and only for a clean, good hit.
        ballImage.Node.LocalPosition = new Vector3(ballImageX, ballImageY, 1);
    }

    public void setHitEffect(bool bActive, bool bBroken, bool earlyTiming)
    {
        if (!bActive)
        {
            // Clears bHitHomeRun too, so whoever needs it must read it before the effect is ended.
            ballImage.Node.IsOn = bHitHomeRun = false;
            return;
        }

        var isClean = !bBroken && !earlyTiming;
        if (isClean && bHitGood)
            ballImage.Node.IsOn = true;
        // Weakness counts only for a contact that isn't clean: a clean hit with power 20 still
        // gets MIDDLE_HIT, an early one SMALL_HIT.
        var isWeak = field.ballPower < 30 || field.ball.firstAngleZ < -30;
        if (!isClean && isWeak)
            HitEffect.SetHitEffect("SMALL_HIT", effectX, effectY, 200, 1);
        else if (isClean && bHitHomeRun)
            HitEffect.SetHitEffect("HOMERUN_HIT", effectX, effectY, 130, 1);
        else
            HitEffect.SetHitEffect("MIDDLE_HIT", effectX, effectY, 90, 1);
    }

    public void SetBatterSkillEffect(SkillIndex skill_index) =>
        SkillEffectDirection.Show(NormalSkillFx, LegendSkillFx, anim, pBatter, skill_index);

    /// <summary>His stance, unless he has just taken it.</summary>
    public void waitAnim()
    {
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide && manager.bTutoSwing)
            return;
        // After readyAnim the first call only uses up the flag; the next one plays the stance.
        if (!bReadyAnim)
        {
            initPosition();
            batterAnim(0, Stance(), true, 1);
        }

        bReadyAnim = false;
    }

    public void readyAnim()
    {
        initPosition();
        batterAnim3(0, Stance(), true, 1);
        bReadyAnim = true;
    }

    public void animInit()
    {
        bReadyAnim = false;
        // With the last name forgotten, Can lets the same motion begin anew.
        strID = "";
    }

    public void setAlpha(float alpha) => anim.Alpha = alpha;

    public void AuraAnim() { } // a batter wears no aura

    public void AuraEffectOn(Vector3 pos, Vector3 scale) { } // nor one at a place

    public void batFlip() { } // the flip is a taunt of the HUD's

    public void jujackBatterBody() { } // a steered match doesn't show on him

    /// <summary>Begins a motion from his plain stance, unless he is in it already.</summary>
    public void batterAnim(int track, string name, bool loop, float timeScale)
    {
        // Asked before ClearPose, or a motion that batterAnim2 then refuses would leave him with
        // his pose wiped.
        if (!Can(name))
            return;
        ClearPose();
        batterAnim2(track, name, loop, timeScale);
    }

    /// <summary>Goes over into a motion, unless he is in it already.</summary>
    public void batterAnim2(int track, string name, bool loop, float timeScale)
    {
        if (!Can(name))
            return;
        anim.State.Play(track, name, loop);
        anim.State.Speed = timeScale;
        // One name serves all tracks, so a face on track 4 replaces the body's motion here, and
        // the body's may then be asked for again.
        strID = name;
    }

    /// <summary>The same, ending all other motions.</summary>
    public void batterAnim3(int track, string name, bool loop, float timeScale)
    {
        if (!Can(name))
            return;
        anim.State.Clear();
        batterAnim2(track, name, loop, timeScale);
    }

    private void ClearPose()
    {
        anim.State.Clear();
        anim.State.Reset();
        setBatterColor();
    }

    /// <summary>The other player holds his batter in the bunt.</summary>
    private bool IsSquaredOverThere => Mode.bPvpModeOrvane && !manager.bMyTurn && manager.Pvp_bBuntPose;

    /// <summary>
    /// The limit itself is still the centre: 35 gives "_c", 36 "_u", -36 "_d". The underscore is in
    /// this part only, so Height has to come before Course in a name.
    /// </summary>
    private static string Height(float y) => y > OuterPart ? "_u" : y < -OuterPart ? "_d" : "_c";

    private static string Course(float x) => x > OuterPart ? "f" : x < -OuterPart ? "n" : "c";

    /// <summary>
    /// Unknown motions are dropped silently, as is the one started last.
    /// </summary>
    private bool Can(string name) => name != strID && anim.State.Data.Motions.ContainsKey(name);

    private string Stance()
    {
        // Also stores the level for lookingAnim. A thin batter gets to full power sooner: at 0.6
        // he is at level 2, the others at 1.
        currentPowerLevel = powerProgress >= (bodyType == PlayerBody.Thin ? 0.563f : 0.66f) ? 2 : powerProgress >= 0.2f ? 1 : 0;
        return (currentPowerLevel, bLittle) switch
        {
            (2, true) => _waitAnim_power_little,
            (2, _) => _waitAnim_power,
            (1, true) => _waitAnim_half_little,
            (1, _) => _waitAnim_half,
            (_, true) => _waitAnim_little,
            _ => _waitAnim,
        };
    }

    /// <summary>
    /// The result tells only whether his face can move, not whether the motion was started. Track 0
    /// is emptied before the face plays on track 4.
    /// </summary>
    private bool MakeFace(string name)
    {
        if (!bFaceAnim)
            return false;
        anim.State.Clear(0);
        batterAnim2(4, name, false, 1);
        return true;
    }
}
