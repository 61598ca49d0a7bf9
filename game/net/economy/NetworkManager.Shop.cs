namespace LateInnings;

public partial class NetworkManager
{
    public void ShopUpdate() { }

    public ShopPackageBannerDto? FindConditionOpenBanner(int refid) => null;

    public bool CheckTimeoutCreateProduct(int index) => false;

    public void REQ_ShopSetConditionBanners(int refid) { }

    public void RES_ShopSetConditionBanners(object[] parameter) { }

    public void REQ_ShopGetConditionBanners() { }

    public void RES_ShopGetConditionBanners(object[] parameter) { }

    public void REQ_ShopUpdate() { }

    public void RES_ShopUpdate(object[] parameter) { }

    private IEnumerator<Wait> RES_ShopUpdate_Completed(UpdateShopResult reply, bool newProduct)
    {
        yield break;
    }

    private bool IsTimeExpired(UserTimeoutPackageDto? package) => false;
}
