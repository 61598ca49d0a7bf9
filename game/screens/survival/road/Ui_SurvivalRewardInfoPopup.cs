using System.Numerics;

namespace LateInnings;

/// <summary>A bubble over a chest that tells what is in it.</summary>
public class Ui_SurvivalRewardInfoPopup : UIPopup
{
    private const float Margin = 16, ArrowHeight = 14;

    public Node body = null!, arrow = null!, coins = null!;
    public Label chestName = null!, coinAmount = null!;
    public ChestContentsView contents = null!;
    /// <summary>The body's height without the line of the coins, and with it.</summary>
    public float minSize, maxSize;

    public void Initialize(string name, GachaBagRewardData chest)
    {
        chestName.Text = name;
        coins.IsOn = chest.CoinMin > 0 || chest.CoinMax > 0;
        coinAmount.Text = GameConfig.WriteRange(chest.CoinMin, chest.CoinMax);
        body.Box.Height = coins.IsOn ? maxSize : minSize;
        contents.Show(ChestContents.Of(chest) with { Bats = 0, Balls = 0 });
    }

    /// <summary>The arrow points at the cell; the body stays on the screen.</summary>
    public void SetPosition(Node target)
    {
        var tip = Node.ToLocal(new Vector3((target.minX() + target.maxX()) / 2, target.maxY(), 0));
        var room = ((Node.Box.Width - body.Box.Width) / 2) - Margin;
        body.LocalPosition = new Vector3(Math.Clamp(tip.X, -room, room), tip.Y + ArrowHeight, 0);
        arrow.LocalPosition = arrow.LocalPosition with { X = tip.X - body.LocalPosition.X };
    }
}
