namespace LateInnings;

/// <summary>Coins, gems and trophies fly to the top bar.</summary>
public class Ui_RewardAcquisitionDirection : UIWindow
{
}
