namespace LateInnings;

/// <summary>The curves of a match: what each hundred points of an ability are worth on the field.</summary>
public class StatusValueData
{
    public StatusValueAutoPitching[] statusValueAutoPitching = [];
    public StatusValueContact[] statusValueContact = [];
    public StatusValueControl[] statusValueControl = [];
    public StatusValueFielding[] statusValueFielding = [];
    public StatusValueLaunchAngle[] statusValueLaunchAngle = [];
    public StatusValueMaxPower[] statusValueMaxPower = [];
    public StatusValueNoErrorSystem[] statusValueNoErrorSystem = [];
    public StatusValuePower[] statusValuePower = [];
    public StatusValueRunning[] statusValueRunning = [];
    public StatusValueThrowing[] statusValueThrowing = [];
    public StatusValueVision[] statusValueVision = [];
}
