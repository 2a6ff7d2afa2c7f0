/// <summary>A leader's hero in stone.</summary>
public class CampLeaderStatue : Script
{
    /// <summary>
    /// Size for a model of scale 1. UpdateCollider multiplies it by the row's scale, so a scale of
    /// 1.5 gives a box of 1.5 by 3.18 by 0.75.
    /// </summary>
    static readonly Vector3 colliderSize = new(1, 2.12f, .5f);

    protected int uid;
    protected WorshipShowData? worshipData;
    protected Data? modelData;
    protected SceneObject? mObject;
    protected AnimController? mAnimator;
    protected OverrideController? mOverrideController;
    protected AnimClipPath? animClips;
    protected BoxCollider? actorCollider;
    protected CampLeaderTitle? title;

    public int GetUid() => uid;
    public WorshipShowData? GetWorshipShowData() => worshipData;
    public SceneObject? GetModelRoot() => mObject;

    /// <summary>What is missing costs a line; the rest is shown.</summary>
    public void InitHeroActor(WorshipShowData entry)
    {
        (worshipData, uid) = (entry, entry.PcUid);
        var tables = DataListManager.Inst;
        // From 1 on, GodId alone picks the row and HeroId is not looked at. Both tables lead on to
        // "Model" through their ModelId.
        var hero = entry.GodId >= 1 ? tables.GetData("HeroGodDetailClient", entry.GodId) : tables.GetData("HeroCard", entry.HeroId);
        modelData = hero == null ? null : tables.GetData("Model", hero.GetInt("ModelId"));
        if (modelData == null)
        {
            EngineLog.Error($"CampLeaderStatue: no model for hero {entry.HeroId}, form {entry.GodId}");
            return;
        }
        // BuildModel and UpdateCollider read modelData without asking, so they have to come after
        // the check above.
        BuildModel();
        UpdateCollider();
        title = OBJ.CreateUIObject("UI/Widget/PlayerHud/CampLeaderTitle", TitleManager.ActorTitleNode, true).OrNull()?.Get<CampLeaderTitle>();
        if (title == null) return;
        // The 3 lifts the plate well above the model's own title height; CampLeaderTitle takes 2.9
        // of it back for what is read. A title_offset_y of 0.5 puts the plate at 3.5 and the
        // writing at about 0.6 above the statue's position.
        title.Init(this, modelData.GetFloat("title_offset_x"), modelData.GetFloat("title_offset_y") + 3, entry);
        // The position is taken once, so a statue that moves later has to bind its plate again.
        title.BindPosition(Transform.Position);
    }

    /// <summary>
    /// Works only once InitHeroActor has found a model row. The size follows the scale, while the
    /// centre stays one unit up.
    /// </summary>
    public virtual void UpdateCollider()
    {
        actorCollider = Transform.Find("collider")!.Object.Get<BoxCollider>()!;
        (actorCollider.Size, actorCollider.Center) = (colliderSize * modelData!.GetFloat("scale"), Vector3.UnitY);
    }

    void BuildModel()
    {
        var path = ActorModel.OwnPathOf(modelData!);
        mObject = OBJ.CreateObject(path, Transform, true);
        // Without a model the collider and the plate are still made, but the plate stays hidden,
        // as it asks GetModelRoot.
        if (mObject == null) return;
        mObject.Transform.LocalScale = new(modelData!.GetFloat("scale"));
        TurnToStone(mObject);
        mAnimator = mObject.Get<AnimController>();
        if (mAnimator == null) return;
        mOverrideController = ActorMotion.Override("PcStatueBaseAnimatorController");
        animClips = ActorMotion.AddClips(path + "_AnimationList_Base", mOverrideController);
        mAnimator.Controller = mOverrideController;
        // The first pose, for good.
        (mAnimator.RootMotion, mAnimator.Speed) = (false, 0);
    }

    // Each with a material of its own, or all would wear the last one's picture.
    static void TurnToStone(SceneObject model)
    {
        var stone = ResManager.Inst.ResLoad<Material>("Effect/CampStatue/camp_statue_mat");
        if (stone == null) return;
        foreach (var body in model.AllInChildren<SkinnedRenderer>(true))
        {
            // Parts with another shader, or with no material, keep what they wear.
            if (body.SharedMaterial is not { } worn || worn.Shader.OrNull()?.Name != "CharacterShader") continue;
            var picture = worn.MainTexture;
            // One material takes the place of the whole list, so a body that wore several ends up
            // with stone alone.
            body.SharedMaterials = [stone];
            body.Materials[0]!.MainTexture = picture;
        }
    }
}
