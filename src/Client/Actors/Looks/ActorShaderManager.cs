/// <summary>The looks of an actor beyond its model: outline, rim, hit glow and ground shadow.</summary>
public class ActorShaderManager : Script
{
    /// <summary>None until a shadow is bound.</summary>
    public ActorShadow? work;

    [Unbuilt] public void Init(SceneObject rootObj) { }

    [Unbuilt] public void BindRenderer() { }

    [Unbuilt] public void BindShadow() { }

    [Unbuilt] public void SetShadowEnable(bool enable) { }

    [Unbuilt] public void SetShadowActive(bool active) { }

    [Unbuilt] public SceneObject? GetShadowObj() => null;

    [Unbuilt] public void UpdateOutline(SceneObject obj, float outlineSize, Color outlineColor) { }

    [Unbuilt] public void SetRimColorActorShader(SceneObject obj, Color rimColor, float opacity) { }

    [Unbuilt] public void SetHitGlowColor(Color c) { }

    /// <summary>Does nothing while a glow runs.</summary>
    [Unbuilt] public void StartHitGlow() { }
}
