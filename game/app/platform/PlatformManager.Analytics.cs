namespace LateInnings;

public partial class PlatformManager
{
    public void FirebaseLogEvent(string eventName) { }

    public void FirebaseLogEventParameter(string eventName, List<string> names, List<string> values) { }

    public void FirebaseLogEventBySwitch(int switchId, bool checker) { }

    public void SendAdJustTrackEvent(string token) { }

    public void SendAdJustIAPTrackEvent(double amount, string currency, string transactionId) { }

    public void SendAdjustIAPTrackerbyiOS14(double amount) { }

    public void FacebookIAPTrackEvent(decimal amount, string currency, string productName) { }
}
