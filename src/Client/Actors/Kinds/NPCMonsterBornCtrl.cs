using CustomEventSystem;

/// <summary>Keeps a figure out of sight until a script calls it into the world.</summary>
public class NPCMonsterBornCtrl : Script
{
    public NPCActor? owner;

    public void Init(NPCActor actor)
    {
        owner = actor;
        actor.UpdatePositionY(1000);
        actor.SetActorObjectActive(true);
        EventManager.AddListener(EventConst.NPC_MONSTER_BORN, OnMonsterBorn);
    }

    /// <param name="param">The id of the figure, as a number or text.</param>
    public void OnMonsterBorn(object? param)
    {
        if (param != null && owner != null && IMCUtil.ToInt(param.ToString()) == owner.GetId())
            owner.FsmManager.SetNextFsmStateType(FsmStateType.NPC_MONSTER_BORN, false, null);
    }

    protected override void OnDestroy() => EventManager.RemoveListener(EventConst.NPC_MONSTER_BORN, OnMonsterBorn);
}
