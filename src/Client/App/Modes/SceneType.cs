/// <summary>
/// Names the scenes; modes return these as their ID, and FrameworkManager compares and switches by
/// them.
/// </summary>
public static class SceneType
{
    public const string SCENE_TITLE = "Title";
    public const string SCENE_ZONE = "Zone";
    public const string SCENE_SELECT_CHARACTER = "SelectCharacter";
    public const string SCENE_LOGIN = "Login";
    public const string SCENE_BATTLE = "Battle";
    public const string SCENE_BATTLE_VIDEO = "BattleVideo";
}
