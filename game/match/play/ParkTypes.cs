namespace LateInnings;

/// <summary>Where the wind comes from; north lies behind centre field.</summary>
public enum ParkFactorWindDirection { North, NorthEast, East, SouthEast, South, SouthWest, West, NorthWest }

/// <summary>Density of the air.</summary>
public enum ParkFactorDensity { Very_Low, Low, Normal, High }

/// <summary>The part of the field that earns points in the batting game.</summary>
public enum AreaType
{
    Normal_Center, Normal_Left, Normal_Right, Normal_Random, Hard_Center, Hard_Left, Hard_Right, Hard_Random
}

/// <summary>Parts of that area with an extra.</summary>
public enum AreaEffectZone { None = -1, Random, Zone_1, Zone_2, Zone_3, Zone_All }
