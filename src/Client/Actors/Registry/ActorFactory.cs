/// <summary>Gives a record its actor, without a model yet.</summary>
sealed class ActorFactory(CharacterManager manager)
{
    const string Template = "Character/BasePrefab/Character";

    public void CreateActor(ActorInfo info)
    {
        var kind = info.type switch
        {
            ActorType.PC => typeof(PCActor),
            ActorType.Monster => typeof(MonsterActor),
            ActorType.Hero => typeof(HeroActor),
            ActorType.NPC => typeof(NPCActor),
            ActorType.Goods => typeof(GoodsActor),
            _ => null,
        };
        // None and Pet, for example, get neither object nor actor.
        if (kind == null) return;
        // Set before SetActorInfo hands the record over, so that the actor finds the mode in it
        // from the start.
        info.isBattleMode = MapManager.Inst.IsDungeonMap();
        var actor = (Actor)MakeObject().Add(kind);
        actor.SetActorInfo(info);
        UpdateActorList(actor, info);
    }

    public void UpdateActorList(Actor? actor, ActorInfo info)
    {
        if (actor == null) return;
        var actors = manager.Maps.ActorsOf(info);
        var known = actors.GetValueOrDefault(info.id);
        // An actor already under this id keeps its place, so whoever wants to replace one has to
        // take the old one out of the map first.
        if (known == null) actors[info.id] = actor;
        // Players that aren't to be shown are switched off but stay in the map, where they are
        // still found by id. The local player is exempt.
        if (info.IsPC && info.id != PLAYER.CurrentActorInfo?.id && !manager.Shown.Shows(info)) actor.SetActorActiveByLimit(false);
        if (info.IsHero && ShownPlayers.IsUnwanted(info)) actor.SetActorActiveByLimit(false);
        // A record with speed 0 has no movement set up, whatever its destination says.
        if (info.speed > 0) actor.SetupMovement(info.cPos.x, info.cPos.y, info.dPos.x, info.dPos.y);
    }

    // Without the template there is neither shadow nor touch, but messages still find their actor.
    SceneObject MakeObject()
    {
        var template = ResManager.Inst.ResLoad<SceneObject>(Template);
        if (template != null) return Objects.Copy(template, manager.ActorsNode);
        EngineLog.Error($"There is no template {Template}");
        return new("Character", manager.ActorsNode);
    }
}
