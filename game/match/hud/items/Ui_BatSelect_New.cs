namespace LateInnings;

/// <summary>The choice of a special bat.</summary>
public class Ui_BatSelect_New : Component
{
    public void CheckBatUse(List<BatInfo> BatInfoList) { }
    public void SetBat(BatInfo? batItem) { }
    public void InitBatUI() { }
    public void RemoveBatUI() { }
    public void PushBatChageButton() { }
    public void batSelect(int index) { }
    public void SetBatUseTuto(float delay) { }
}
