using Looks;
using Engine;
using MapType = ServerModels.Map.MapType;

/// <summary>Makes the visible model from its rows: body, looping effects, shadow, outline.</summary>
sealed class ActorModel(Actor actor) : ActorSide(actor)
{
    /// <summary>The local player's own actor and all NPCs are drawn on a layer of their own.</summary>
    public bool IsUsePlayActorLayer => Info.IsNPC || actor.IsMyActor;

    public void InitHeroClientData()
    {
        if (!Info.IsPC && !Info.IsHero) return;
        var id = Info.godId > 0 ? Rows.Need("HeroGodDetailClient", Info.godId)?.GetInt("HeroCardClientId") ?? 0 : Info.baseId;
        actor.baseClientData = DataListManager.Inst.GetData("HeroCardClient", id);
    }

    /// <summary>What player characters and heroes take from their card, or from their god form.</summary>
    /// <returns>The row that names the model.</returns>
    public Data? ReadHeroCard()
    {
        actor.baseData = Rows.Need("HeroCard", Info.baseId);
        if (actor.baseData != null) Info.job = (JobType)actor.baseData.GetInt("Job");
        var looks = Info.godId > 0 ? DataListManager.Inst.GetData("HeroGodDetailClient", Info.godId) : actor.baseData;
        if (looks == null) return null;
        var battle = Info.isBattleMode ? looks.GetInt("BattleModelId") : 0;
        Info.modelId = battle > 0 ? battle : looks.GetInt("ModelId");
        return looks;
    }

    public void InitModelData()
    {
        actor.modelData = Rows.Need("Model", Info.modelId);
        InitModelType();
        actor.InitSoundModelName();
    }

    public void InitModelType() => actor.actorModelType = actor.modelData?.GetString("model_path") switch
    {
        "Player" => RecordActor.ActorModelType.PLAYER,
        "Hero" => RecordActor.ActorModelType.HERO,
        "Monster" => RecordActor.ActorModelType.MONSTER,
        "NPC" => RecordActor.ActorModelType.NPC,
        "Goods" => RecordActor.ActorModelType.GOODS,
        "Soul" => RecordActor.ActorModelType.SOUL,
        _ => actor.actorModelType,
    };

    /// <summary>A god form without a voice of its own speaks like the hero that it is.</summary>
    public void InitSoundModelName()
    {
        if (!Info.IsPC && !Info.IsHero || Info.godId < 1) return;
        if (DataListManager.Inst.GetData("HeroGodDetailClient", Info.godId)?.GetBoolean("GodSound") != false) return;
        var card = Rows.Need("HeroCard", Info.baseId);
        if (card != null && Rows.Need("Model", card.GetInt("ModelId")) is { } model) actor.soundModelName = model.GetString("base_model");
    }

    /// <summary>The bare model, as large as its row says. None if there is no such resource.</summary>
    public bool LoadModel()
    {
        if (actor.modelData is not { } row) return false;
        var path = PathOf(row);
        var made = Copy(row, path, actor.Transform);
        if (made == null) return false;
        actor.mObject = made;
        FarShape.Add(actor.mObject, ResManager.Inst.ResLoad<SceneObject>(path)!, ResManager.Inst.ResLoad<SceneObject>(path + "_Far"));
        // The names are to be found in the new model from now on.
        actor.mDummy?.Clear();
        return true;
    }

    public void CreateActorModel()
    {
        if (!LoadModel()) return;
        var (root, row) = (actor.mObject!, actor.modelData!);
        actor.bodyRenderer = root.GetInChildren<SkinnedRenderer>();
        AddModelLoopEffect();
        actor.UpdateCollider();
        InitShaderManager();
        Outline(root, row);
        if (actor.sm != null && row.GetString("tint") is { Length: > 0 } tint) actor.sm.Tint(root, actor.ParseColor(tint), row.GetFloat("pigment"));
        if (root.Get<FarShape>() is { } shape) (shape.IsAlwaysNear, shape.Shade) = (actor.IsMyActor, actor.sm.OrNull()?.GetShadowObj().OrNull()?.Get<MeshRenderer>());
        SetArenaAngle();
        if (!IsUsePlayActorLayer) return;
        SetPlayerActorLayer(root);
        if (actor.sm != null && actor.sm.GetShadowObj() is { } shadow && shadow) SetPlayerActorLayer(shadow);
    }

    public void AddModelLoopEffect()
    {
        foreach (var name in DataWrapper.ParseArrayString(actor.modelData!.GetString("model_loop_effect")))
        {
            var effect = EffectFactory.GetEffect(name, actor);
            effect.Start();
            if (effect.Prefab != null && IsUsePlayActorLayer) SetPlayerActorLayer(effect.Prefab.Object);
        }
    }

    public void InitShaderManager()
    {
        if (actor.sm == null) actor.sm = actor.Object.Get<ActorShaderManager>();
        if (actor.sm == null) return;
        actor.sm.Init(actor.mObject!);
        actor.sm.SetShadowEnable(!actor.modelData!.GetBoolean("no_shadow"));
    }

    public void Outline(SceneObject obj, Data row)
    {
        if (actor.sm != null) actor.sm.UpdateOutline(obj, row.GetFloat("outlineSize"), actor.ParseColor(row.GetString("outlineColor")));
    }

    public void SetPlayerActorLayer(SceneObject obj)
    {
        if (obj.Layer != CameraLayer.PLAYER_ACTOR) obj.SetLayer(CameraLayer.PLAYER_ACTOR, true);
    }

    public void InitAudio()
    {
        if (actor.mAudio == null) actor.mAudio = actor.Object.Get<AudioSource>();
    }

    /// <summary>As large as its row says. None if there is no such resource.</summary>
    public static SceneObject? Copy(Data row, string path, Transform parent)
    {
        var template = ResManager.Inst.ResLoad<SceneObject>(path);
        if (template == null)
        {
            EngineLog.Error($"Model {row.ID} has no resource {path}");
            return null;
        }
        var made = Objects.Copy(template, parent);
        made.Transform.ResetLocal();
        made.Transform.LocalScale = new(row.GetFloat("scale"));
        return made;
    }

    /// <summary>In the world many looks share one body.</summary>
    public static string PathOf(Data row) => PathOf(row.GetString("model_path"), row.GetString("base_model"));

    /// <summary>On a stage and in stone each look can have a body and poses of its own.</summary>
    public static string OwnPathOf(Data row) => PathOf(row.GetString("model_path"), row.Name);

    public static string PathOf(string folder, string name) => $"Character/{folder}/{name}/{name}";

    void SetArenaAngle()
    {
        if (!Info.IsPC && !Info.IsHero || !MapManager.Inst.IsMapType(MapType.Arena) && !MapManager.Inst.IsMapType(MapType.Fight)) return;
        var isOurs = actor.IsMyActor || CharacterManager.Inst.GetIsMyHeroByHeroId(Info.id);
        if (Rows.Need("ArenaConfig", 1) is { } arena) Info.lookAngle = arena.GetInt(isOurs ? "PlayerAngle" : "EnemyAngle");
    }
}
