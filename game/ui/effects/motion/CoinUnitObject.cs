/*
 * Flies one coin along a Bezier curve between two nodes, then reports its arrival and destroys
 * itself. Emit adds it to a copied node and calls Play, which fixes the two middle points; Animate
 * reads the end nodes anew in each frame.
 */
using System.Numerics;

namespace LateInnings;

public partial class CoinDirectionObject
{
    /// <summary>One coin on its way. It first swings out, and follows both ends when they move.</summary>
    public class CoinUnitObject : Component
    {
        private Node start = null!;
        private Node finish = null!;
        private Vector3 p1;
        private Vector3 p2;
        private float duration;
        private Curve moving = Curve.Linear;
        private Curve alpha = Curve.Linear;
        private List<Image> images = [];
        private Action? callback;
        private double? time;

        public void Play(
            Node start, Node finish, float horizontal, float vertical, float wide, float duration, Curve moving, Curve alpha,
            Action callback)
        {
            (this.start, this.finish, this.duration) = (start, finish, duration);
            (this.moving, this.alpha, this.callback) = (moving, alpha, callback);
            var (from, to) = (start.Position, finish.Position);
            var side = RandomSource.Looks.Range(-horizontal, horizontal);
            var swing = Phone.Height / Phone.Width >= 2 ? wide : vertical;
            // The swing leads away from the target: from Y 100 to Y 300 with a swing of 1, this
            // point lies at 100 + (100 - 300) = -100.
            p1 = new Vector3(from.X + side, from.Y + (swing * (from.Y - to.Y)), 0);
            // Stays on the side that was drawn for p1, but always half of horizontal out, level
            // with the target.
            p2 = new Vector3(from.X + ((side < 0 ? -1 : 1) * horizontal / 2), to.Y, 0);
            images = Node.FindAll<Image>();
            images.ForEach(static image => image.Color = Color.Clear);
        }

        protected override void Animate()
        {
            // The flight is timed from the first animated frame, not from Play.
            time ??= Clock.Now;
            var share = (float)(Clock.Now - time.Value) / duration;
            if (share > 1)
            {
                callback?.Invoke();
                Node.Destroy();
                return;
            }
            foreach (var image in images)
                image.Alpha = alpha.At(share);
            Node.Position = UIBezierCurve.GetPointOnBezierCurve(start.Position, p1, p2, finish.Position, moving.At(share));
        }
    }
}
