/// <summary>Puts the effects of the table "UIEffect" on the interface.</summary>
[Unbuilt]
static class UiEffects
{
    public static SceneObject? Add(Transform t, string effectName) => null;
    public static SceneObject? Add(Transform t, string effectName, Vector3 position) => null;
    public static SceneObject? Add(Transform t, string effectName, bool isOpen) => null;
    public static SceneObject? AddUnscaled(Transform t, string effectName) => null;
    public static SceneObject? AddToCharacter(Transform t, string effectName) => null;
}
