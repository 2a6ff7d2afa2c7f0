/// <summary>Asks the player for a date on behalf of a script.</summary>
public class PickDateHelper : Singleton<PickDateHelper>
{
    const string managerObjPath = "GameManager/Managers";

    Action<string>? pickDateCallback;

    public void PickDate(LuaFunction? function)
    {
        pickDateCallback = Once.Call(function);
        DatePickDialog.Current.ShowDatePickDialog(managerObjPath, nameof(PickDateCallback));
    }

    public void PickDateCallback(string text)
    {
        EngineLog.Info("输出事件 " + text);
        pickDateCallback?.Invoke(text);
    }
}
