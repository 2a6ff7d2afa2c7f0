/// <summary>Lets a tester type the address of a login server, after five quick taps.</summary>
[Unbuilt]
public class ChangeServerCtr : Script
{
    /// <summary>The last panel made.</summary>
    public static ChangeServerCtr? instance;

    /// <summary>Seconds within which the taps must come.</summary>
    public float timeCD = 1;

    public void ChangeIpClick() { }

    public void ShowIp(string ip, string port) { }

    public void SetInputText() { }
}
