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
    public SceneObject? AddEffect(string effectName, Vector3 pos)
    {
        var effect = Create(effectName, pos, out var life);
        if (effect != null && life > 0) Objects.Destroy(effect, life);
        return effect;
    }

    /// <summary>Stays hidden until <see cref="PlayEff"/>.</summary>
    public SceneObject? AddNewPlayerEffect(string effectName)
    {
        NewPlayerEff = Create(effectName, default, out _);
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

    SceneObject? Create(string effectName, Vector3 pos, out float life)
    {
        sceneEffectNode.Transform.LocalPosition = pos;
        life = 0;
        if (DataListManager.Inst.GetData("SceneEffect", effectName) is not { } row)
        {
            EngineLog.Error($"scene effectName [{effectName}] not find. ");
            return null;
        }
        life = row.GetFloat("life");
        var path = row.GetString("path");
        var effect = OBJ.CreateObject("Effect/" + path, sceneEffectNode.Transform, true);
        if (effect == null) EngineLog.Error("Add Scene effect is null. Effect/" + path);
        return effect;
    }
}
