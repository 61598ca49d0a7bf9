namespace LateInnings;

/// <summary>For developers: put into a scene, it tells the frame rate, and shows a round and three lamps when asked.</summary>
public class Debug_UI : Singleton<Debug_UI>
{
    public Label fpsLabel = null!, Round = null!, Notice = null!;
    public Node Loading = null!, Network = null!;
    public float deltaTime, curTime;

    public static void SetRound(bool bActive, int round)
    {
        GetInstance?.Round.Node.IsOn = bActive;
        if (bActive)
            GetInstance?.Round.Text = $"ROUND {round}";
    }

    public static void SetLoading(bool bActive) => GetInstance?.Loading.IsOn = bActive;

    public static void SetNetwork(bool bActive) => GetInstance?.Network.IsOn = bActive;

    public static void SetNotice(bool bActive) => GetInstance?.Notice.Node.IsOn = bActive;

    public static void SetPitcher(CPlayer player) { } // it has no lines for his values

    public static void SetBatter(CPlayer player) { } // nor for his

    protected override void Step()
    {
        deltaTime += (Clock.Step - deltaTime) * 0.1f;
        curTime += Clock.Step;
        if (curTime > 1)
            (fpsLabel.Text, curTime) = ($"FPS: {(int)(1 / deltaTime)}", 0);
    }
}
