namespace LateInnings;

/// <summary>Opens a package and shows what was in it, one thing after another.</summary>
public class Ui_PackageOpenDirection : UIWindow
{
    public void SetPackageContents(List<DirectionInfo> contents, bool shopUpdate) { }

    public void SetCloseCallBackFunc(Action? func) { }

    /// <summary>One thing to show, or a chest to open in its turn.</summary>
    public class DirectionInfo
    {
        public GameDefine.PurchasedItemType ItemType;
        public int ProductIndex;
        public int ProductCount;
        public string ProductImage = "";
        public GachaRewardResult[]? BagRewardData;
    }
}
