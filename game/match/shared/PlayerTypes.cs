namespace baseballplay;

/// <summary>Rarity of a card in a match.</summary>
public enum Rarity { Common = 1, Rare, Epic, Legendary }

/// <summary>Build of a player: it sets his looks and, inside a card, his strengths.</summary>
public enum PlayerBody { None, Normal, Fat, Thin, Small }

/// <summary>Places for gear.</summary>
public enum GearType { Glove, Spike, Helmet, Protector, Fitness, Staff }
