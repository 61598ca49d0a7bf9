namespace LateInnings;

public static partial class GameDefine
{
    /// <summary>What a card is.</summary>
    public enum eCardType { HItter, Pitcher, Gear, MAX }

    /// <summary>How rare a card is, from grey to gold.</summary>
    public enum eCardRarity { Common, Rare, Epic, Legendary, MAX }

    /// <summary>The hand a player bats and throws with.</summary>
    public enum eHand { Left, Right }

    /// <summary>Places on the field, as the deck numbers them.</summary>
    public enum ePlayerPosition
    {
        SP = 1, C, B1, B2, B3, Ss, Lf, Cf, Rf, MAX
    }

    /// <summary>Places in the rotation.</summary>
    public enum eStartingPitcherOrder { SP1 = 1, SP2, SP3, SP4, MAX }

    /// <summary>The places a player can field without losing his value.</summary>
    public enum DefenseTypeDefault
    {
        C = 1, IF, OF, IF_C, OF_C, IF_OF, ALL, P, MAX
    }

    /// <summary>Skin and face of a player's figure.</summary>
    public enum PlayerRaceType { White, Black, Hispanic, Asian, MAX }

    /// <summary>Where a piece of gear is worn.</summary>
    public enum eGearPosition { Glove, Spike, Helmet, Protector, Staff, Fitness, Max }

    /// <summary>Abilities that the deck sorts and compares.</summary>
    public enum ePlayerAbility
    {
        Power, Fielding, Contact, Running, Vision, Throwing, Control, Fastball, Curve, Slider, Sinker, Changeup,
        Pickoff, MAX
    }

    /// <summary>The five corners of a team's power.</summary>
    public enum TeamAbility { BASE_RUNNING, HITTING_ACCURACY, HITTING_POWER, PITCHING, DEFENCE, MAX }

    /// <summary>The side of the game a skill belongs to.</summary>
    public enum eSkillType { BATTING = 1, PITCHING, FIELDING, RUNNING, LEGENDARY, MAX }

    /// <summary>How a skill shows and works during a match.</summary>
    public enum InGameSkillType
    {
        None, STAT_INCREASE, BATTING, FIELDING, DEFENSE, THROWING, RUNNING, LEGEND_STAT_INCREASE, LEGEND_BATTING,
        LEGEND_FIELDING, LEGEND_THROWING, LEGEND_RUNNING, BUFF_STAT_INCREASE, BUFF_BATTING, BUFF_FIELDING,
        BUFF_THROWING, BUFF_RUNNING, BATTING_DEBUFF, BUFF_BATTING_DEBUFF, MAX
    }
}
