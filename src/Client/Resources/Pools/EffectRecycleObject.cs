/// <summary>Marks the objects of the effect pool.</summary>
public class EffectRecycleObject : RecycleObjectComponent;
