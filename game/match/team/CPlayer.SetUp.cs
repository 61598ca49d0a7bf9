namespace baseballplay;

// From his card to his abilities.
public partial class CPlayer
{
    public void setIdentity(BattleCardItemDto card, bool bPitcherType, int orderCount) { }
    public void setIdentity(string name, int pos, int throwHand, int hitHand, PlayerBody type, int orderCount) { }
    public void setBatterAbility(BattleCardItemDto card, int teamIndex) { }
    public void setBatterAbility(int contact, int power, int vision, int fielding, int speed, int throwing, Rarity rarity) { }
    public void setPitcherAbility(BattleCardItemDto card, int teamIndex) { }

    public void setPitcherAbility(
        int conValue, int fastball, int slider, int curve, int changeup, int sinker, int pickoff, int team, int index)
    {
    }

    public void setPitcherValueSetting() { }
    public void setGujongSkill() { }
    public void eventGameSetting(bool bPitcher) { }

    public void makePowerValue() { }
    public void setTempTutorialBatter(BattleCardItemDto card) { }
}
