/// <summary>Gives the model its states and the clips that it brings along.</summary>
sealed class ActorMotion(Actor actor) : ActorSide(actor)
{
    const string Controllers = "Character/BaseAnimator/";

    bool IsBarrackMode => Info is PlayerInfo { isBarrackMode: true };

    /// <summary>
    /// The model must be loaded before this, since the animator is looked up on it. The position is
    /// bound even if no animator is found.
    /// </summary>
    public void InitMotion()
    {
        InitAnimator();
        actor.BindPosition(true, true);
    }

    /// <summary>Maps every clip of the list under its own name.</summary>
    /// <returns>The list.</returns>
    public static AnimClipPath? AddClips(string path, OverrideController controller)
    {
        // Gives null if the resource is missing or carries no AnimClipPath; the controller is then
        // unchanged.
        var list = ResManager.Inst.ResLoad<SceneObject>(path).OrNull()?.Get<AnimClipPath>();
        if (list == null) return null;
        foreach (var clip in list.anims)
            if (clip != null) controller[clip.Name] = clip;
        return list;
    }

    /// <summary>
    /// Makes a new controller at each call, so clips mapped for one actor do not show up in
    /// another.
    /// </summary>
    public static OverrideController Override(string controller) => new(ResManager.Inst.ResLoad<ControllerAsset>(Controllers + controller));

    void InitAnimator()
    {
        // Goods and actors without a model get no controller here; as long as there is none,
        // ActorClips.PlayAnim plays nothing on a shown actor and returns 0.
        if (Info.IsGoods || actor.mObject == null) return;
        actor.mAnimator = actor.mObject.Get<AnimController>();
        if (actor.mAnimator == null) return;
        actor.mAnimator.RootMotion = true;
        actor.mOverrideController = Override(BaseController());
        actor.mAnimator.Controller = actor.mOverrideController;
        // Comes after the controller is made, because the clips are written into it.
        CreateActorAnimList();
    }

    void CreateActorAnimList()
    {
        // A hero in battle mode whose base_model is "X", in the folder "Hero", gets
        // "Character/Hero/X/X_AnimationList_Battle".
        var path = $"{ActorModel.PathOf(actor.modelData!)}_AnimationList{ListSuffix()}";
        actor.animClips = AddClips(path, actor.mOverrideController!);
        if (actor.animClips == null) EngineLog.Error($"Model {actor.modelData!.ID} has no clips {path}");
    }

    /// <summary>
    /// The first arm that fits wins. A monster with a hero's model moves like a hero, one with a
    /// player's model falls through to the PC controller, and the rest use the boss controller.
    /// </summary>
    string BaseController() => Info.type switch
    {
        ActorType.PC when IsBarrackMode => "Barrack_PcBaseAnimatorController",
        ActorType.Hero => "HeroBaseAnimatorController",
        ActorType.Monster when actor.IsHeroModel() => "HeroBaseAnimatorController",
        ActorType.Monster when !actor.IsPlayerModel() => "BossBaseAnimatorController",
        ActorType.NPC => "NPCBaseAnimatorController",
        _ => "PcBaseAnimatorController",
    };

    /// <summary>
    /// Barrack mode comes before battle mode, so a PC with both gets the preview list. Monsters
    /// that borrow a player, hero or soul model use its battle clips whatever isBattleMode says.
    /// </summary>
    string ListSuffix() => Info.type switch
    {
        ActorType.PC when IsBarrackMode => "_Preview",
        ActorType.NPC when !actor.IsNPCModel() => "_Base",
        ActorType.PC or ActorType.Hero when Info.isBattleMode => "_Battle",
        ActorType.Monster when actor.IsPlayerModel() || actor.IsHeroModel() || actor.IsSoulModel() => "_Battle",
        _ => "",
    };
}
