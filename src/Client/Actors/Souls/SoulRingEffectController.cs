using Engine;

/// <summary>The coloured rings around a fighter: shown by skills in battle, and on request in the world.</summary>
public class SoulRingEffectController : Script
{
    /// <summary>Effect names for 1 to 10 rings.</summary>
    public string[] soulRingEffArr = new string[10];

    /// <summary>Sound cues for 1 to 10 rings.</summary>
    public string[] soulRingEffSoundArr = new string[10];

    [Unbuilt] public void InitSoulRingEffect(Actor actor, int[]? colors) { }

    [Unbuilt] public void PlayEffectSkill1(bool isStart) { }

    [Unbuilt] public void PlayEffectSoulActor(bool isStart) { }

    [Unbuilt] public void InitWorldSoulRingEffect(Actor actor, int[]? colors) { }

    [Unbuilt] public void PlayWorldEffectSoulActor(bool isStart) { }

    [Unbuilt] public Transform? GetNode(SceneObject obj, string effName) => null;

    [Unbuilt]
    public BaseEffect AddSoulRingEffect(string soulRingColor, string nodeName, SceneObject baseEffectObj) =>
        EffectFactory.GetEffect("Eff_Hero_SoulRing_Preview_" + soulRingColor);
}
