using System.Numerics;

namespace LateInnings;

// Scrolling to a stall. Offsets count from the top of the list downwards.
public partial class Ui_Shop
{
    private const float JumpsPerSecond = 4;

    private float Offset
    {
        get => ScrollContent.Box.Place.Y;
        set
        {
            ShopScroll.Velocity = Vector2.Zero;
            ScrollContent.Box.Place = ScrollContent.Box.Place with { Y = value };
        }
    }

    /// <summary>Glides until a stall stands at the top.</summary>
    public void SetAutoMoveForTargetProduct(ShopProductPosition position)
    {
        if (position == CurrentProductPosition)
            return;
        ScrollContent.ArrangeNow();
        var stall = position == ShopProductPosition.FreeDailyCardProduct ? null : StallAt(position);
        (AutoMoveStartPosition, AutoMoveDestinationPos) = (Offset, WithinEnds(TopOf(stall)));
        (CurrentProductPosition, AutoMoveStart, AutoMoveTime) = (position, true, 0);
    }

    /// <summary>Whoever scrolls has left the stall of the last jump.</summary>
    public void SetChangeScroll(Vector2 place)
    {
        if (!AutoMoveStart)
            CurrentProductPosition = ShopProductPosition.MAX;
    }

    /// <summary>A stall that is closed has no place: then the top of the page will do.</summary>
    private static float TopOf(Node? stall) =>
        stall is { IsOn: true } ? -(stall.LocalPosition.Y + stall.Box.LocalMin.Y + stall.Box.Height) : 0;

    private void SetPassProductPosition()
    {
        if (!IsShown && (FocusedProductPosition != ShopProductPosition.MAX || MainManager.Network.IsFreeDailyCard))
            SetTargetProduct(FocusedProductPosition);
    }

    /// <summary>The stall to which the player was led may have moved between the new ones.</summary>
    private void StayAtStall()
    {
        var stall = CurrentProductPosition;
        CurrentProductPosition = ShopProductPosition.MAX;
        SetAutoMoveForTargetProduct(stall);
    }

    /// <summary>Puts a stall in the middle at once; the daily cards, while a free one waits there.</summary>
    private void SetTargetProduct(ShopProductPosition position)
    {
        if (MainManager.Network.IsFreeDailyCard)
            position = ShopProductPosition.FreeDailyCardProduct;
        if (position == CurrentProductPosition)
            return;
        ScrollContent.ArrangeNow();
        var stall = StallAt(position);
        var height = (stall?.Box.Height ?? 0) * (position == ShopProductPosition.DailyCardProduct ? 1.5f : 1);
        Offset = WithinEnds(TopOf(stall) - ((ShopScroll.Node.Box.Height - height) / 2));
    }

    private void GoOnJumping()
    {
        AutoMoveTime += JumpsPerSecond * Clock.Step;
        Offset = float.Lerp(AutoMoveStartPosition, AutoMoveDestinationPos, Math.Min(AutoMoveTime, 1));
        AutoMoveStart = AutoMoveTime < 1;
    }

    private float WithinEnds(float offset) =>
        Math.Clamp(offset, 0, Math.Max(0, ScrollContent.Box.Height - ShopScroll.Node.Box.Height));

    private Node? StallAt(ShopProductPosition position) => position switch
    {
        ShopProductPosition.FreeDailyCardProduct or ShopProductPosition.DailyCardProduct => DailyCardProduct.Node,
        ShopProductPosition.PassAndSpecialProduct => PassAndSpecilProduct.Node,
        ShopProductPosition.BannerProduct => SpecialProduct.Node,
        ShopProductPosition.ChestProduct => ChestProduct.Node,
        ShopProductPosition.BatProduct => BatProduct.Node,
        ShopProductPosition.BallProduct => BallProduct.Node,
        ShopProductPosition.GemProduct => GemProduct.Node,
        ShopProductPosition.CoinProduct => CoinProduct.Node,
        _ => null,
    };
}
