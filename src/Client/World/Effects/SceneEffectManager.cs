/// <summary>Puts the effects of table "SceneEffect" into the world.</summary>
public class SceneEffectManager : Singleton<SceneEffectManager>
{
    [Unbuilt] protected override void InitAwake() { }
    [Unbuilt] public SceneObject? AddEffect(string effectName, Vector3 pos) => null;
    /// <summary>Stays hidden until <see cref="PlayEff"/>.</summary>
    [Unbuilt] public SceneObject? AddNewPlayerEffect(string effectName) => null;
    /// <summary>Shows the prepared effect for so many seconds.</summary>
    [Unbuilt] public void PlayEff(float delay) { }
}
