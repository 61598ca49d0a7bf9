/*
 * Draws the ball from the state of its flight and switches its trail and skill effects. drawBall
 * puts Node at the ball's place on the ground and raises only ballObj by the height. Skill effects
 * take two stages: flags say which are chosen, and ShowSkillEffects turns the flags into
 * particles. Choose the skill before setActive(true), which shows the chosen effects, or the plain
 * particle when there is none.
 */
using System.Numerics;

namespace LateInnings;

// How the ball, its shadow, its trail and the gleam of a skill are shown.
public partial class FBall
{
    private const int ShadowDepth = -1;
    private const float TrueHeight = 500, SqueezedHeight = 330; // above the first it is drawn at most so much higher
    private const float OverWall = 50;
    private const float TrailLength = 2.2f, TrailWidth = 17;

    /// <summary>
    /// Extra height for the home run of this play, worked out at the first need; setBallInit
    /// empties it, as the next ball lands elsewhere.
    /// </summary>
    private float? wallLift;

    private bool HasSkillEffect => skillBallEffect_Hit_OnOff || skillBallEffect_Throw_Normal_OnOff ||
        skillBallEffect_Throw_Legend_OnOff || skillBallEffect_Hitting_Normal_OnOff || skillBallEffect_Hitting_Legend_OnOff;

    public void drawBall()
    {
        Node.LocalPosition = new Vector3(screenX, screenY, ShadowDepth);
        var isHit = step is BallStep.BALL_HIT or BallStep.BALL_HIT_EVENT_GAME && !bBound;
        var isLeaving = isHit && bHomeRunGuess;
        // Up to 500 the height is drawn as it is; 830 becomes 500 + 330 × tanh(1), about 751, and
        // no height is drawn above 830.
        var height = Squeezed(nScreenBallZ) + (isLeaving ? LiftOverWall() : 0);
        ballObj.LocalPosition = new Vector3(0, height + 3.5f, !isHit ? 0 : isLeaving ? -150 : -30);
        spr.Alpha = isLeaving && fenceEquation(screenX, screenY, false) ? 0 : 1;
        // Size follows the true height, not the squeezed one: 8 on the ground, 18 at 1000, and 28
        // from 2000 up.
        nBallDepth = Math.Clamp(nBallZ * 0.01f, 0, 20) + 8;
        ballTrail.StartWidth = MathF.Max(nBallDepth, TrailWidth);
        ballObj.LocalScale = new Vector3(nBallDepth);
    }

    public void setActive(bool bActive)
    {
        Node.IsOn = ballObj3.IsOn = bActive;
        if (!bActive)
            return;
        ShowSkillEffects(true);
        particle.IsOn = field.bBallTail = !HasSkillEffect;
    }

    public void setDraw(bool bActive)
    {
        spr.IsVisible = bActive;
        foreach (var part in ballObj3.GetAll<Visual>())
            part.IsVisible = bActive;
        if (bActive)
            return;
        // The particles go off, but the throw flags stay set, so a later setActive(true) shows
        // those again; the hitting flags are dropped.
        ShowSkillEffects(false);
        skillBallEffect_Hitting_Normal_OnOff = skillBallEffect_Hitting_Legend_OnOff = false;
    }

    public void setParticleDraw(bool bActive, float delay)
    {
        ballTrail.IsVisible = bActive;
        if (!bActive)
            return;
        ballTrail.Lifetime = delay * TrailLength;
        // Drops the points of the earlier path, which would otherwise be joined to the new one.
        ballTrail.Clear();
    }

    public void setSkillBallParticleDraw(SkillIndex index)
    {
        ClearSkillEffects();
        // An unknown skill gives null and matches no case, so like a skill of another type it
        // leaves all flags off.
        switch (MainManager.Database.LoadSkillBaseData(InGameValue.changeSkillIndex(index))?.eInGameSkillType)
        {
            case GameDefine.InGameSkillType.BATTING or GameDefine.InGameSkillType.LEGEND_BATTING or
                GameDefine.InGameSkillType.BATTING_DEBUFF or GameDefine.InGameSkillType.BUFF_BATTING_DEBUFF:
                skillBallEffect_Hit_OnOff = true;
                break;
            case GameDefine.InGameSkillType.THROWING:
                skillBallEffect_Throw_Normal_OnOff = true;
                break;
            case GameDefine.InGameSkillType.LEGEND_THROWING:
                skillBallEffect_Throw_Legend_OnOff = true;
                break;
        }
    }

    public void setHittingNormalFx() => skillBallEffect_Hitting_Normal_OnOff = true;

    public void setHittingLegendFx() => skillBallEffect_Hitting_Legend_OnOff = true;

    /// <summary>Even the highest fly shares the screen with its shadow.</summary>
    private static float Squeezed(float height) =>
        height < TrueHeight ? height : TrueHeight + (SqueezedHeight * MathF.Tanh((height - TrueHeight) / SqueezedHeight));

    /// <summary>The wall is painted onto the ground behind it: a home run that lands there must be seen to clear it.</summary>
    private float LiftOverWall()
    {
        var landing = FieldParm.ScreenY(nFirstBoundY);
        // With the fence at 950, a wall of 60 and a landing at 1000, the lift is 950 + 60 + 50 −
        // 1000 = 60. A landing far enough behind the wall needs none.
        wallLift ??= MathF.Max(FieldParm.ScreenY(getFencePosition().Y) + Park.wallHeight + OverWall - landing, 0);
        // Squaring the share of the way flown keeps the lift small near the bat: halfway, a lift
        // of 60 adds 15, and all of it only at the landing.
        var flown = Math.Clamp(screenY / MathF.Max(landing, 1), 0, 1);
        return wallLift.Value * flown * flown;
    }

    private void ClearSkillEffects() => skillBallEffect_Hit_OnOff = skillBallEffect_Throw_Normal_OnOff =
        skillBallEffect_Throw_Legend_OnOff = skillBallEffect_Hitting_Normal_OnOff = skillBallEffect_Hitting_Legend_OnOff = false;

    private void ShowSkillEffects(bool isShown)
    {
        skillBallParticle_Throw_Normal.IsOn = isShown && skillBallEffect_Throw_Normal_OnOff;
        skillBallParticle_Throw_Legend.IsOn = isShown && skillBallEffect_Throw_Legend_OnOff;
        skillBallParticle_Hitting_Normal.IsOn = isShown && skillBallEffect_Hitting_Normal_OnOff;
        skillBallParticle_Hitting_Legend.IsOn = isShown && skillBallEffect_Hitting_Legend_OnOff;
    }
}
