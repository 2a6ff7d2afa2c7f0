/// <summary>Puts the effects of table "SceneEffect" into the world.</summary>
public class SceneEffectManager : Singleton<SceneEffectManager>
{
    SceneObject sceneEffectNode = null!;
    SceneObject? NewPlayerEff;

    protected override void InitAwake()
    {
        sceneEffectNode = new("SceneEffectNode");
        Objects.KeepOverScenes(sceneEffectNode);
    }

    /// <summary>Takes along all others that still live.</summary>
    public SceneObject? AddEffect(string effectName, Vector3 pos) =>
        Find(effectName, pos) is { } row ? SceneEffects.Play(row, sceneEffectNode.Transform) : null;

    /// <summary>Stays hidden until <see cref="PlayEff"/>.</summary>
    public SceneObject? AddNewPlayerEffect(string effectName)
    {
        NewPlayerEff = Find(effectName, default) is { } row ? SceneEffects.Create(row, sceneEffectNode.Transform) : null;
        if (NewPlayerEff != null) NewPlayerEff.SetActive(false);
        return NewPlayerEff;
    }

    /// <summary>Shows the prepared effect for so many seconds.</summary>
    public void PlayEff(float delay)
    {
        if (NewPlayerEff == null) return;
        NewPlayerEff.SetActive(true);
        Objects.Destroy(NewPlayerEff, delay);
    }

    Data? Find(string effectName, Vector3 pos)
    {
        sceneEffectNode.Transform.LocalPosition = pos;
        return SceneEffects.Find(effectName);
    }
}
