/// <summary>Asks the player for a date on behalf of a script.</summary>
[Unbuilt]
public class PickDateHelper : Singleton<PickDateHelper>
{
    public void PickDate(LuaFunction? function) { }
    public void PickDateCallback(string text) { }
}
