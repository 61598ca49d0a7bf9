namespace LateInnings;

/// <summary>Banners that lead to what is new.</summary>
public class BannerController : UIItem
{
    public void OpenPlayByBannerClick(int eventId) { }

    public void OpenFreeRewardByBannerClick(int typeValue) { }
}
