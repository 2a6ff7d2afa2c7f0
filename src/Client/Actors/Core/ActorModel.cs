/// <summary>Makes the visible model from its rows: body, looping effects, shadow, outline, clips.</summary>
[Unbuilt]
sealed class ActorModel(Actor actor) : ActorSide(actor)
{
    /// <summary>The local player's own actor and all NPCs are drawn on a layer of their own.</summary>
    public bool IsUsePlayActorLayer => false;

    public void InitHeroClientData() { }
    public void InitModelData() { }
    public void InitModelType() { }
    public void InitSoundModelName() { }
    public void CreateActorModel() { }
    public void AddModelLoopEffect() { }
    public void InitShaderManager() { }
    public void SetArenaAngle() { }
    public void SetPlayerActorLayer(SceneObject obj) { }
    public void InitMotion() { }
    public void InitAnimator() { }
    public void CreateActorAnimList() { }
    public void InitAudio() { }
}
