/// <summary>A thing that lies in the world, shown to a player who is near.</summary>
public class GoodsActor : Actor
{
    public GoodsInfo? mGoodsInfo => (GoodsInfo?)mInfo;

    [Unbuilt] public void CheckVisible() { }

    [Unbuilt] protected override void InitModelData() => base.InitModelData();

    [Unbuilt] protected override void CreateActorModel() => base.CreateActorModel();

    [Unbuilt] public override void BuildActor() => base.BuildActor();

    [Unbuilt] public override void Process(float deltaTime) => base.Process(deltaTime);
}
