/// <summary>A barrier, a reward or the end on the strip; it counts once.</summary>
public class SGTriggerCollider : Script, ITriggerListener
{
    public TriggerType triggerType;
    /// <summary>Steps above the item's own canvas.</summary>
    public int order = 10;

    [NotStored] public SGDungeonController? DungeonCol { get; set; }

    /// <param name="id">Row of "ShovelRewards"; below 1 the item keeps its looks.</param>
    [Unbuilt] public void Init(int id) { }

    [Unbuilt] public void OnTriggerEnter(Collider2D other) { }
}
