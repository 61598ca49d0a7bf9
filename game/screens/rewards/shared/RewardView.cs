using System.Numerics;

namespace LateInnings;

/// <summary>Shows a reward in its own rectangle: a picture, or the card of a player or of gear, as large as fits.</summary>
public class RewardView : Component
{
    private static readonly Color dim = new(0.44f, 0.44f, 0.44f);

    public Image picture = null!;
    public Label? amount;
    public Label? title;

    /// <summary>Stands before the amount of coins and gems.</summary>
    public string moneyPrefix = "X";
    public string prefix = "X";

    private Ui_PlayerCard? playerCard;
    private Ui_GearCard? gearCard;

    public Reward Reward { get; private set; }

    /// <summary>Makes a card of the deck fill the height of a holder. Touches go through to what lies around it.</summary>
    public static T? MakeCard<T>(Node holder)
        where T : UIItem
    {
        var frame = new Node(typeof(T).Name, holder);
        frame.Box.AnchorMin = frame.Box.AnchorMax = new Vector2(0.5f);
        frame.Add<Group>().TakesTouches = false;
        if (MainManager.UI.NewUIItem<T>(frame) is not { } card)
            return null;
        var box = card.Node.Box;
        box.Pivot = new Vector2(0.5f);
        card.Node.LocalPosition = Vector3.Zero;
        frame.LocalScale = new Vector3(holder.Box.Height / Math.Max(1, box.Height));
        return card;
    }

    /// <param name="pictureName">Takes the place of the kind's usual picture.</param>
    public void Show(Reward reward, string? pictureName = null)
    {
        Reward = reward;
        picture.Sprite = reward.IsCard ? null : reward.FindPicture(pictureName);
        picture.Node.IsOn = picture.Sprite != null;
        ShowCard(reward.NewCard());
        ShowGear(reward.NewGear());
        var isCounted = reward.Amount > 0 && !(reward.IsChest && reward.Amount == 1);
        amount?.Text = isCounted ? (reward.IsMoney ? moneyPrefix : prefix) + GameConfig.ChangeNumbertoKNumber(reward.Amount) : "";
        title?.Text = reward.Name;
        title?.Color = reward.NameColor;
    }

    /// <summary>The look of what has been taken.</summary>
    public void Dim(bool dim)
    {
        picture.Color = dim ? RewardView.dim : Color.White;
        amount?.Color = dim ? RewardView.dim : Color.White;
        if (playerCard is { Node.IsOn: true })
            playerCard.SetDarkCard(dim);
        gearCard?.Node.Parent!.Get<Group>()!.Alpha = dim ? 0.5f : 1;
    }

    private void ShowCard(CardInfo? card)
    {
        if (card != null)
            playerCard ??= MakeCard<Ui_PlayerCard>(Node);
        playerCard?.Node.IsOn = card != null;
        if (card == null)
            return;
        playerCard?.SetPlayerCard_Ingame(card);
        playerCard?.SetGameOff(0);
        playerCard?.PositionPlate.Node.IsOn = false;
    }

    private void ShowGear(GearInfo? gear)
    {
        if (gear != null)
            gearCard ??= MakeCard<Ui_GearCard>(Node);
        gearCard?.Node.IsOn = gear != null;
        if (gear != null)
            gearCard?.SetGearCard(gear);
    }
}
