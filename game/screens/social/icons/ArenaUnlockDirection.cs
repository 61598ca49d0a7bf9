/*
 * Plays the unlocking of the arena's icon in steps that the base class times. Continue draws a
 * moment within a step, and Finish sets its exact end and starts what follows. Play resets the
 * lock, the fire and the screen, as the base class may begin anew in the middle of a step. The
 * trembling moves the whole safe area, so each way out of it must put the offset back to zero.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The arena's icon rises to the middle, bursts its lock while the screen trembles, and goes back on fire.</summary>
public class ArenaUnlockDirection : UnlockDirection<ArenaUnlockDirection.States>
{
    private const float Trembling = 3;

    public Curve movement = Curve.Linear;
    public Ui_IconArena arena = null!;
    public Node startPosition = null!;

    public enum States { Begin, Delay, Lighting, Waiting, Moving, Finish, Click }

    public override void Play()
    {
        base.Play();
        arena.Locked();
        arena.Fire(false);
        ShiftScreen(Vector2.Zero);
    }

    public void Shake() =>
        ShiftScreen(new Vector2(RandomSource.Looks.Range(-Trembling, Trembling),
            RandomSource.Looks.Range(-Trembling, Trembling)));

    protected override void Continue(States state, float share)
    {
        switch (state)
        {
            case States.Begin:
                // At a share of 0.25 the icon is a quarter of the way to the middle, in place and
                // in size.
                Place(share, Vector3.Lerp(finishPosition.LocalScale, startPosition.LocalScale, share));
                break;
            case States.Delay or States.Lighting:
                Shake();
                break;
            case States.Moving:
                // The lift runs backwards, from 1 to 0. It is clamped because Lerp would carry the
                // icon past its ends if the curve overshoots.
                Place(1 - Math.Clamp(movement.At(share), 0, 1), startPosition.LocalScale + new Vector3(scaling.At(share)));
                break;
        }
    }

    protected override void Finish(States state)
    {
        switch (state)
        {
            case States.Begin:
                Light();
                // Continue only gets shares below 1, so the last bit of the way is set here.
                Place(1, startPosition.LocalScale);
                break;
            case States.Lighting:
                ShiftScreen(Vector2.Zero);
                arena.Unlock();
                break;
            case States.Moving:
                Place(0, finishPosition.LocalScale);
                arena.Playing();
                arena.Fire(true);
                break;
        }
    }

    protected override void SwitchedOff()
    {
        // Once switched off, no later step would bring the screen back.
        if (GetDirectionState() is States.Delay or States.Lighting)
            ShiftScreen(Vector2.Zero);
    }

    private static void ShiftScreen(Vector2 offset)
    {
        if (MainManager.UI.SafeArea is { IsDestroyed: false } screen)
            screen.Box.Place = offset;
    }

    /// <summary>Puts the icon between its place on the page, 0, and the middle, 1.</summary>
    private void Place(float lift, Vector3 scale)
    {
        arena.Node.Position = Vector3.Lerp(finishPosition.Position, startPosition.Position, lift);
        arena.Node.LocalScale = scale;
    }
}
