using System.Numerics;

namespace LateInnings;

/// <summary>A card of the strike-out game, on the table or among the prizes: it turns and flies.</summary>
public abstract class StrikeOutPiece : UIItem
{
    public const float MoveDuration = 0.35f;
    public const float FlipDuration = 0.1f;

    public Image back = null!;
    public Node front = null!;
    public RewardView view = null!;

    public void ShowSide(bool faceUp)
    {
        (front.IsOn, back.Node.IsOn) = (faceUp, !faceUp);
        front.LocalScale = back.Node.LocalScale = Vector3.One;
    }

    /// <summary>Takes twice the flip's duration.</summary>
    public Tween Turn(bool faceUp, float delay = 0) => this.Change("turn", 2 * FlipDuration, share =>
    {
        ShowSide(share < 0.5f ? !faceUp : faceUp);
        front.LocalScale = back.Node.LocalScale = new Vector3(Math.Abs(1 - (2 * share)), 1, 1);
    }).Delay(delay);

    /// <summary>Takes the place, size and angle of a mark at once.</summary>
    public void Park(Node mark)
    {
        this.StopTweens();
        (Node.Position, Node.LocalScale, Node.LocalRotation) = (mark.Position, mark.LocalScale, mark.LocalRotation);
    }

    /// <summary>Goes to the place, size and angle of a mark, which may move meanwhile.</summary>
    public Tween Travel(Node mark, float delay)
    {
        var (place, scale, angle) = (Node.Position, Node.LocalScale, Node.LocalRotation);
        return this.Change("travel", MoveDuration, share =>
        {
            Node.Position = Vector3.Lerp(place, mark.Position, share);
            Node.LocalScale = Vector3.Lerp(scale, mark.LocalScale, share);
            Node.LocalRotation = Quaternion.Lerp(angle, mark.LocalRotation, share);
        }).With(Ease.Out).Delay(delay);
    }
}

/// <summary>One of the cards to pick from.</summary>
public class Ui_AdStrikeOutCard : StrikeOutPiece
{
    private const float ShakeAngle = 15;
    private const float LiftTime = 0.12f, LiftHeight = 22, LiftScale = 1.07f, LiftAngle = 3;

    public Node frameObject = null!;
    public Node strikeOutObject = null!;
    /// <summary>What is seen of the card. It lifts under the mouse, while what takes the press stays where it is.</summary>
    public Node body = null!;
    public Image hoverGlow = null!;

    private float lifted;

    /// <summary>None is a strike.</summary>
    public Reward? Data { get; private set; }

    public void SetData(Reward? data)
    {
        Data = data is { Kind: GameDefine.PurchasedItemType.MAX } ? null : data;
        (frameObject.IsOn, strikeOutObject.IsOn) = (Data != null, Data == null);
        if (Data is { } prize)
            view.Show(prize);
    }

    /// <summary>Leans over while the table darkens, and swings back.</summary>
    public void Shake(Image effect) => this.Change("shake", MoveDuration, share =>
    {
        Node.LocalAngles = new Vector3(0, 0, ShakeAngle * share);
        effect.Alpha = share / 2;
    }).With(Ease.InOut).Repeat(2, pingPong: true);

    public override void Update()
    {
        var mouse = TouchInput.Current.MousePosition;
        var isUnderMouse =
            back.Node.IsOn && Node.Box.Contains(Node.PixelToLocal(mouse)) && Pointers.Current.ElementAt(mouse) == Node;
        var share = Math.Clamp(lifted + ((isUnderMouse ? 1 : -1) * Clock.Step / LiftTime), 0, 1);
        if (share == lifted)
            return;
        hoverGlow.Alpha = lifted = share;
        (hoverGlow.Node.Position, hoverGlow.Node.LocalScale) = (Node.Position, Node.LocalScale);
        body.Box.Place = new Vector2(0, LiftHeight * share);
        body.LocalScale = new Vector3(float.Lerp(1, LiftScale, share));
        body.LocalAngles = new Vector3(0, 0, LiftAngle * share);
    }

    private void OnClick() => Node.FindAbove<Ui_AdStrikeOutPopup>()?.SendSelectCard(this);
}

/// <summary>All that was won of one thing.</summary>
public class Ui_AdStrikeOutPrize : StrikeOutPiece
{
    public Reward Prize { get; private set; }

    public void Add(Reward prize)
    {
        Prize = prize with { Amount = Prize.Amount + prize.Amount };
        view.Show(Prize);
        ShowSide(faceUp: true);
    }

    public GachaRewardEntry GetGachaRewardEntry() =>
        new() { ItemType = (int)Prize.Kind, BaseDataId = Prize.Index, QuantityOrAmount = (int)Prize.Amount };
}
