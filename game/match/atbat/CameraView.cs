namespace LateInnings;

/// <summary>Where an at-bat is watched from.</summary>
public enum CameraView { BatterLow, BatterClassic, PitcherCenter, None }
