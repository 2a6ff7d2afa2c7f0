/// <summary>A thing that lies in the world for a task.</summary>
public class GoodsInfo : ActorInfo
{
    /// <summary>The task system has switched it on.</summary>
    public bool isVisibleByTask;

    /// <summary>Shown to a player who is near.</summary>
    public bool isComplete;

    public GoodsInfo() { }

    public GoodsInfo(int id, int goodsId) => (type, this.id, baseId) = (ActorType.Goods, id, goodsId);

    public void UpdateGoodsState(bool goodsState) => isComplete = goodsState;
}
