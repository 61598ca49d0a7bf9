using System.Globalization;
using System.Numerics;

namespace LateInnings;

/// <summary>Coins that fly from one number to another: that one counts down as they leave, this one up as they come.</summary>
public partial class CoinDirectionObject : Component
{
    private const float SecondsBetweenCoins = 0.05f;
    private const float PopTime = 0.1f;
    private const float PopSize = 0.1f;

    /// <summary>How far a coin is on its way, over its flight.</summary>
    public Curve moving = Curve.Linear;
    /// <summary>How well it is seen, over its flight.</summary>
    public Curve alpha = Curve.Parse("0:0 0.1:1 0.9:1 1:0");
    public float duration = 1;
    public float horizontal = 1;
    public float vertical = 1;
    /// <summary>In place of "vertical" on tall screens.</summary>
    public float wide = 1;
    /// <summary>What is copied for each coin.</summary>
    public Node coin = null!;
    /// <summary>Switched on when the first coin arrives.</summary>
    public Node? effect;

    private readonly List<Shoot> shoots = [];
    private readonly List<Target> targets = [];

    /// <summary>
    /// Sends coins. Between the same two numbers they join those that fly already, and the first decide about the plus sign.
    /// </summary>
    public void Play(Label start, Label finish, long startValue, long count, bool plus, long finishValue)
    {
        var shoot = Join(shoots, start, startValue, count);
        var target = Join(targets, finish, startValue, count);
        if (target.Total == count)
            target.Plus = plus;
        Run(Emit(shoot, target, count, finishValue));
    }

    /// <summary>Lets no more coins leave, and forgets the numbers.</summary>
    public void Clear()
    {
        StopRoutines();
        shoots.Clear();
        targets.Clear();
    }

    protected override void Animate()
    {
        foreach (var target in targets)
        {
            if (target.Update)
                Pop(target);
        }
    }

    private static T Join<T>(List<T> numbers, Label text, long value, long count)
        where T : Number, new()
    {
        if (numbers.Find(number => number.Text == text) is not { } found)
            numbers.Add(found = new T { Text = text });
        found.Value += value;
        found.Total += count;
        found.Count += count;
        return found;
    }

    /// <summary>The frame of the number grows a little and shrinks back.</summary>
    private static void Pop(Target target)
    {
        var age = (float)(Clock.Now - target.Start) / PopTime;
        target.Update = age <= 2;
        var share = Math.Clamp(age <= 1 ? age : 2 - age, 0, 1);
        target.Text.Node.Parent!.LocalScale = new Vector3(1 + (PopSize * share));
    }

    private IEnumerator<Wait> Emit(Shoot shoot, Target target, long count, long finishValue)
    {
        for (var i = 0L; i < count; i++)
        {
            var copy = coin.Copy(Node);
            copy.Add<CoinUnitObject>().Play(
                shoot.Text.Node.Parent!, target.Text.Node.Parent!, horizontal, vertical, wide, duration, moving, alpha,
                () => Arrive(target, finishValue));
            copy.IsOn = true;
            shoot.Count--;
            shoot.Text.Text = Write(shoot.ShareOf(shoot.Count));
            yield return Wait.Seconds(SecondsBetweenCoins);
        }
    }

    private void Arrive(Target target, long finishValue)
    {
        effect?.IsOn = true;
        target.Count--;
        target.Text.Text = $"{(target.Plus ? "+" : "")} {Write(finishValue + target.ShareOf(target.Total - target.Count))}";
        (target.Start, target.Update) = (Clock.Now, true);
    }

    private static string Write(long value) => value.ToString("n0", CultureInfo.InvariantCulture);

    /// <summary>A number on screen, and the coins between it and the other.</summary>
    private abstract class Number
    {
        public Label Text { get; init; } = null!;

        public long Value { get; set; }

        public long Total { get; set; }

        /// <summary>Coins that have not left yet, or not arrived.</summary>
        public long Count { get; set; }

        /// <summary>What so many of all coins are worth.</summary>
        public long ShareOf(long coins) => (long)((Int128)Value * coins / Total);
    }

    private sealed class Shoot : Number;

    private sealed class Target : Number
    {
        /// <summary>Shows that it is a gain.</summary>
        public bool Plus { get; set; }

        /// <summary>When the last coin arrived.</summary>
        public double Start { get; set; }

        public bool Update { get; set; }
    }
}
