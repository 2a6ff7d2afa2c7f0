using System.Collections;

/// <summary>Spreads the building of models over frames: at most one of each kind begins in a frame.</summary>
sealed class ActorQueues(CharacterManager manager)
{
    public readonly CharacterManager manager = manager;
    public readonly Queue<int> queuePC = [];
    public readonly Queue<int> queueMon = [];
    public readonly Queue<int> queueHero = [];
    public readonly Queue<int> queueNPC = [];
    public readonly Queue<int> queueGoods = [];

    public void ClearQueue()
    {
        queuePC.Clear();
        queueMon.Clear();
        queueHero.Clear();
        queueNPC.Clear();
        queueGoods.Clear();
    }

    [Unbuilt] public void Enqueue(Queue<int> queue, ActorInfo info) { }
    /// <summary>The frame's step.</summary>
    [Unbuilt] public void Build() { }
    [Unbuilt] public IEnumerator CreateBasePrefabAsync(Actor actor) { yield break; }
}
