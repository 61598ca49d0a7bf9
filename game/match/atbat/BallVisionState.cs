namespace LateInnings;

/// <summary>Moments of a pitch at which a batter starts to see something.</summary>
public enum BallVisionState { StartPitch, Release, Break, Zone, Finish, Count }
