namespace baseballplay;

/// <summary>How well a bot plays.</summary>
public enum BotLevel { Random = -1, Easy, Level1, Level2, Hard = 100, VeryHard, UserPattern = 200 }

/// <summary>Which pitches a bot likes.</summary>
public enum BotPitch
{
    Random = -1, Normal, OnlyBreak, OnlyStrong, TutorPitcher, TutorPitcher2, TutorHenkaPitcher, TutorPitcherHuddle,
    TutorPitcherHuddleLose, OnlyStrong_Break,
    UserPattern = 100
}

/// <summary>How fast a bot throws one pitch after the other.</summary>
public enum BotPitchSpeed { Random, Fast, Slow_Gesei }

/// <summary>How many of a bot's pitches miss the zone on purpose, in per cent.</summary>
public enum BallThrow { Random = -1, Ball_50, Ball_30, Ball_10, Ball_0, UserPattern = 100 }

/// <summary>What a bot trades for power at the bat.</summary>
public enum BotBattingType { Random = -1, OnlyPower, Balance, ContactType, UserPattern = 100 }

/// <summary>When a bot begins to swing.</summary>
public enum BotBattingAproch { Random = -1, FirstBallHitter, OneStrikeTaker, NoSwingBall, UserPattern = 100 }

/// <summary>How often a bot steals.</summary>
public enum BotRunner { Random = -1, LoveSteal, Soso, Never, UserPattern = 100 }

/// <summary>How often a bot risks an extra base.</summary>
public enum BotOneMoreBase
{
    Random = -1, Never, OneMoreBase_20, OneMoreBase_40, OneMoreBase_60, OneMoreBase_80,
    UserPattern = 100
}

/// <summary>How often a bot throws to a base.</summary>
public enum BotPickoff { Random = -1, Never, Often, Always, UserPattern = 100 }

/// <summary>How often a bot spends a special bat.</summary>
public enum BotBatUse { Random = -1, Never, Often, Always, UserPattern = 100 }

/// <summary>Whether a bot bunts.</summary>
public enum BotBunt { Random = -1, Never, BuntTry }

/// <summary>How much a bot talks.</summary>
public enum BotEmoji { Random = -1, Mute, Barely1, Barely2, Normal1, Normal2, Crazy, VeryCrazy, UserPattern = 100 }

/// <summary>How bad a bot's connection seems.</summary>
public enum BotFakeNetwork { None, Soso, NotGood, VeryBad }

/// <summary>How readily a bot gives up a lost match, in per cent.</summary>
public enum BotGiveUp { Random = -1, None, GiveUp_25, GiveUp_50, GiveUp_80 }
