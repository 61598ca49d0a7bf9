/*
 * Passes on the ratings of the CPlayer it holds, so setFielder has to run before a rating is read.
 */
namespace LateInnings;

/// <summary>A man of the fielding team.</summary>
public class SimulFielder : Component
{
    public CPlayer fielder = null!;

    public int getFielding() => fielder.fieldValue;

    public int getThrowing() => fielder.getThrowing();

    public int getSpeed() => fielder.getSpeed();

    /// <summary>
    /// Weighs fielding 70 to 30 against throwing and drops the fraction: 81 and 60 give 7470 / 100
    /// = 74.
    /// </summary>
    public int getFieldingAbil() => ((getFielding() * 70) + (getThrowing() * 30)) / 100;

    public int addFieldingAbil(int value) => 0; // skills add nothing here

    public bool isCatchError() => Util.GetPercent(2);

    public bool isThrowError() => Util.GetPercent(2);

    public void setFielder(CPlayer player) => fielder = player;

    public CPlayer getFielder() => fielder;
}
