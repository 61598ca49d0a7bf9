namespace LateInnings;

public partial class NetworkManager
{
    public void AddPacket(DVRNPacket packet) { }

    /// <summary>Ends the wait for an answer. Whoever calls it lets go of <see cref="SendPacket"/> as well.</summary>
    public void ResponseComplete() { }

    public void StopProcess() => StopRoutines();

    public void ManagerSendPacket() { }

    /// <summary>One request: how to send it, and who takes the answer.</summary>
    public class DVRNPacket
    {
        public ResponseDVRNPacket? ResponseFunc;
        public Action? RequestFunc;
        /// <summary>Whether the player sees that something loads.</summary>
        public bool isLoading = true;
        /// <summary>The same each time it is sent, so that the server grants nothing twice.</summary>
        public string requestId = Guid.NewGuid().ToString("N");

        public delegate void ResponseDVRNPacket(object[] parameter);

        public void ActiveAction() => RequestFunc?.Invoke();

        public void RequestFuncDelete() => RequestFunc = null;

        public void SetResponseFunc(ResponseDVRNPacket func) => ResponseFunc = func;

        public void AddRequestAction(Action action) => RequestFunc = action;
    }
}
