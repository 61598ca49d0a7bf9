namespace LateInnings.Services;

/// <summary>What prices are paid in, as the tables write it.</summary>
public enum Currency { None, Gems, Coins }
