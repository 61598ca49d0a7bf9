/*
 * Keeps one item in the tray for each different prize and adds repeated wins to it. A win takes
 * two steps: MakeRoom finds or creates the item, and its caller adds the amount when the card has
 * landed. PayOut takes the items out of the tray but leaves them in the list, so Entries can still
 * be read afterwards, until Clear.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The tray of what has been won so far.</summary>
public class StrikeOutPrizes : Component
{
    private const float TurnGap = 0.1f;

    public ScrollView prizeListScrollRect = null!;
    public Node collectPosition = null!;
    /// <summary>Of a prize in the tray.</summary>
    public float prizeScale = 1;
    public float slotWidth;

    private readonly List<Ui_AdStrikeOutPrize> prizeList = [];

    public bool IsEmpty => prizeList.Count == 0;

    public GachaRewardEntry[] Entries => [.. prizeList.Select(static prize => prize.GetGachaRewardEntry())];

    private Node Tray => prizeListScrollRect.Content!;

    public void Clear()
    {
        prizeList.ForEach(static prize => prize.Node.Destroy());
        prizeList.Clear();
        Tray.Box.Width = prizeListScrollRect.Node.Box.Width;
        Tray.Box.Place = Vector2.Zero;
    }

    /// <summary>The item that a prize will be added to, brought into sight. A new one is unseen until then.</summary>
    public Ui_AdStrikeOutPrize? MakeRoom(Reward prize)
    {
        // Compared with both amounts set to 0, so 50 of a thing joins the item that holds 100 of
        // it.
        var item = prizeList.Find(item => item.Prize with { Amount = 0 } == prize with { Amount = 0 }) ?? AddItem(prize);
        if (item != null)
            prizeListScrollRect.ShowItem(item.Node);
        return item;
    }

    /// <summary>The prizes turn over, and fly together.</summary>
    public IEnumerator<Wait> PayOut()
    {
        foreach (var (i, prize) in prizeList.Index())
            prize.Turn(faceUp: false, i * TurnGap);
        // With 3 prizes the last turn starts at 0.2 s and ends at 0.4 s; the wait is 0.5 s.
        yield return Wait.Seconds((prizeList.Count * TurnGap) + (2 * StrikeOutPiece.FlipDuration));
        foreach (var prize in prizeList)
        {
            prize.Node.SetParent(collectPosition.Parent);
            prize.Travel(collectPosition, 0);
        }

        yield return Wait.Seconds(StrikeOutPiece.MoveDuration + TurnGap);
    }

    private Ui_AdStrikeOutPrize? AddItem(Reward prize)
    {
        if (MainManager.UI.NewUIItem<Ui_AdStrikeOutPrize>(Tray) is not { } item)
            return null;
        // An amount of 0 tells MakeRoom what the item is for, without counting the prize twice.
        item.Add(prize with { Amount = 0 });
        item.front.IsOn = false;
        item.Node.LocalScale = new Vector3(prizeScale);
        item.Node.Box.Place = new Vector2((prizeList.Count + 0.5f) * slotWidth, 0);
        prizeList.Add(item);
        // This only widens the tray, which is why Clear sets it back to the width of the view.
        Tray.Box.Width = Math.Max(Tray.Box.Width, prizeList.Count * slotWidth);
        return item;
    }
}
