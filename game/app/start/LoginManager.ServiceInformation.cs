namespace LateInnings;

public partial class LoginManager
{
    public void CheckServer() { }

    private IEnumerator<Wait> ConnectQSV()
    {
        yield break;
    }

    private IEnumerator<Wait> CheckQSV()
    {
        yield break;
    }

    private IEnumerator<Wait> RequestQSV(Action<GameDefine.eQSVCode, GameConfig.QSVData?, string?> callback)
    {
        yield break;
    }

    private void ProcessQSV(GameDefine.eQSVCode code, GameConfig.QSVData? data) { }

    private void CheckQSVError(GameDefine.eQSVCode code) { }
}
