namespace LateInnings;

/// <summary>Where an at-bat is watched from.</summary>
public enum CameraView { BatterLow, BatterClassic, PitcherCenter, None }

/// <summary>What a line of sight of the field camera may meet.</summary>
public enum CameraRayCastType { Boarder, Crowd, None }
