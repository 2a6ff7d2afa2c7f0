/// <summary>Tells the player that the scripts, and so all screens, have failed. It needs none of them itself.</summary>
public class ScriptFailure : Script
{
    public static void Show()
    {
        var template = ResManager.Inst.ResLoad<SceneObject>("UI/ScriptFailure");
        if (template != null && Objects.FindComponent<ScriptFailure>() == null) Objects.KeepOverScenes(Objects.Copy(template));
    }

    public void Quit() => App.Quit();
}
