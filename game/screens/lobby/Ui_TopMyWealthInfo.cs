namespace LateInnings;

/// <summary>Trophies, coins and gems at the top.</summary>
public class Ui_TopMyWealthInfo : UIWindow
{
    public void MoveUpDownAnimation(bool up) { }

    public void UpdateWealth() { }

    public void UpdateGem() { }

    public void UpdateCoin() { }

    public void UpdateTrophy() { }
}
