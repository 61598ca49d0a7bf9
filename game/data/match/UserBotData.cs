namespace LateInnings;

/// <summary>How often a player could do something, and how often he did.</summary>
public class UserBotHabbitData
{
    public int count;
    public int use;
}

/// <summary>What a batter did with the pitches to one part of the zone.</summary>
public class UserBotBatterVision
{
    public int count;
    public int ball;
    public int swing_miss;
    public int ball_look;
}

/// <summary>How a batter met the pitches to one part of the zone, in five classes of timing and of contact.</summary>
public class UserBotBattingValue
{
    public int count;
    public int[] timing = new int[5];
    public int[] contact = new int[5];
}

/// <summary>A pitch that a player chose, and where he aimed it.</summary>
public class UserBotPitchType
{
    public int xPos;
    public int yPos;
    public int selected;
}

/// <summary>How well a player controlled his pitches to one part of the zone.</summary>
public class UserBotPitchValue
{
    public int count;
    public int perfect;
    public int good;
    public int normal;
    public int miss;
}
