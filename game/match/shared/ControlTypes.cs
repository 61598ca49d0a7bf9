namespace baseballplay;

/// <summary>Whether the swing comes with the touch or with its release.</summary>
public enum BatControlType { PushType, ReleaseType }
