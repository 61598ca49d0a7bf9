namespace LateInnings;

/// <summary>A chest opens.</summary>
public class Ui_BagOpenDirection : UIWindow
{
    public void SetChestReward(int chestDataId, GachaRewardEntry[]? entries, bool is10Bonus) { }

    public void SetChestReward(int chestDataId, GachaRewardEntry[]? entries, Action? close, bool is10Bonus) { }

    public static FigureData? GetSkeletonDataAsset(string? tag) => ChestSkins.OfTag(tag);

    public void OnClickNext() { }

    public void OnClickCloseButton() { }
}
