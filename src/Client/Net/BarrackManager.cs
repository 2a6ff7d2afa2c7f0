/// <summary>Shows the chosen character in the scene where the player picks one.</summary>
[Unbuilt]
public class BarrackManager : Script
{
    /// <summary>The look of the character shown last.</summary>
    public static int curHeroId = 1;

    /// <summary>Instance id of the character on display.</summary>
    public int roleInstanceId = 1;

    public void OnBarrackSelectRole(object? param) { }

    public void ShowSelfActor(int uid, int heroId, int sex, int awakenLevel) { }

    public void OnClickSoulBall(object? param) { }
}
