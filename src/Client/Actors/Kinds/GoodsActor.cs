/// <summary>A thing that lies in the world, shown to a player who is near.</summary>
public class GoodsActor : Actor
{
    // Seconds between two looks, and the squared distance up to which it shows.
    const float Interval = 1, SightPower = 35 * 35;

    float timer;

    public GoodsInfo? mGoodsInfo => (GoodsInfo?)mInfo;

    public void CheckVisible()
    {
        var player = PLAYER.CurrentActor;
        if (player == null) return;
        var place = player.Transform.Position;
        SetActorActive(GameUtil.DisPower(place.X, place.Z, mInfo.cPos) <= SightPower && mGoodsInfo!.isComplete);
    }

    protected override void InitModelData()
    {
        baseData = Rows.Need("Goods", mInfo.baseId);
        if (baseData != null) mInfo.modelId = baseData.GetInt("model");
        base.InitModelData();
    }

    // No outline, weapons or clips.
    protected override void CreateActorModel()
    {
        if (!Model.LoadModel()) return;
        AddModelLoopEffect();
        UpdateCollider();
        InitShaderManager();
    }

    public override void BuildActor()
    {
        base.BuildActor();
        CreateActorModel();
        InitMotion();
        SetActorActive(mGoodsInfo!.isVisibleByTask);
        OnBuildActorFinish();
    }

    public override void Process(float deltaTime)
    {
        base.Process(deltaTime);
        timer += Time.Delta;
        if (timer <= Interval) return;
        CheckVisible();
        timer = 0;
    }
}
