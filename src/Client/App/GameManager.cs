using CustomEventSystem;

/// <summary>Starts the systems in their order, and answers what the system tells the program.</summary>
public class GameManager : Singleton<GameManager>
{
    int lastPingValue = -1000;

    /// <summary>Measures from now on the way to the server that is selected now.</summary>
    [Unbuilt] public void StartPingServer() { }

    /// <summary>In milliseconds; negative before the first answer.</summary>
    public int GetPing() => lastPingValue;

    /// <param name="stateStr">"true" or anything else.</param>
    public void OnGetBattleStateChange(string stateStr) => EventManager.Dispatch("ON_BATTERY_STATE_CHANGE", stateStr == "true");

    [Unbuilt] public void OnChangeDeviceOrientation(string orientation) { }

    [Unbuilt] protected override void InitAwake() => lastPingValue = -1000;
}
