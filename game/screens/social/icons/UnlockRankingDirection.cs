/*
 * Unlocks the ranking's icon in steps that the base class times: light, then open colours, then a
 * jump. Play locks it again, so a restart begins from the same look.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The ranking's icon lights up where it stands, and jumps.</summary>
public class UnlockRankingDirection : UnlockDirection<UnlockRankingDirection.States>
{
    public Ui_IconRanking ranking = null!;

    public enum States { Begin, Lighting, Waiting, Moving, Finish, Click }

    public override void Play()
    {
        base.Play();
        ranking.Lock();
    }

    protected override void Continue(States state, float share)
    {
        // A curve value of 0.2 draws the icon at 1.2 times its size.
        if (state == States.Moving)
            ranking.Node.LocalScale = new Vector3(1 + scaling.At(share));
    }

    protected override void Finish(States state)
    {
        if (state == States.Begin)
            Light();
        else if (state == States.Lighting)
            ranking.UnLock();
        else if (state == States.Moving)
            ranking.Node.LocalScale = finishPosition.LocalScale;
    }
}
