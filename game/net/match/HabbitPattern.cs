namespace LateInnings;

/// <summary>Habits of a player that bots copy.</summary>
public enum HabbitPattern
{
    Good_Emoji, Bad_Emoji, Emoji_Respond, Emoji_Duplicate, OverRun, Steal, PickOff, BatUse, BallUse
}
