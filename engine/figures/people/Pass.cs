namespace LateInnings.Engine.Figures;

/// <summary>How a motion passes a key.</summary>
internal enum Pass
{
    /// <summary>Flows through without slowing down more than its neighbours ask for.</summary>
    Flow,

    /// <summary>Comes to rest and starts again.</summary>
    Rest,

    /// <summary>Arrives at full speed and stops dead: a foot plant, a stomp.</summary>
    Stop,
}
