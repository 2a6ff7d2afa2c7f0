/*
 * Turns a kind of number into an object that can be filled. Take looks up the path of the
 * template, gets an object for it from the pool, hangs it under the interface's node for numbers
 * and switches it on. It gives null when the node, the template or the object is missing, and
 * DamageEffect then shows nothing. Whoever takes an object has to see that it is recycled.
 */
namespace Engine;

/// <summary>Takes the object for a number from its pool and lays it into the interface.</summary>
static class DamageTipsFactory
{
    public static RecycleObjectComponent? Take(DamageEffectType kind)
    {
        var node = UGUIRoot.Inst.OrNull()?.DamageTipsNode;
        var path = TemplateOf(kind);
        if (node == null || path == null) return null;
        var made = GameObjectPoolManager.Inst.DamageTipsPool.GetObject(path);
        if (made == null) return null;
        made.Transform.SetParent(node, false);
        // Comes after the change of parent, because local values count from the new one.
        made.Transform.ResetLocal();
        if (made.Object.Layer != node.Object.Layer) made.Object.SetLayer(node.Object.Layer, true);
        // Comes last, so that the object is already in place when it is switched on.
        made.SetActive(true);
        return made;
    }

    // Whole paths: a number costs no text.
    static string? TemplateOf(DamageEffectType kind) => kind switch
    {
        DamageEffectType.PLAYER_HURT => "UI/Widget/Battle/Damage_Pc",
        DamageEffectType.PLAYER_MISS => "UI/Widget/Battle/Damage_PcMiss",
        DamageEffectType.PLAYER_CRI or DamageEffectType.ENEMY_CRI => "UI/Widget/Battle/Damage_Crit",
        DamageEffectType.PLAYER_IMMUNE => "UI/Widget/Battle/Damage_PcImmune",
        DamageEffectType.PLAYER_ADD_HP or DamageEffectType.ENEMY_ADD_HP => "UI/Widget/Battle/Damage_Heal",
        DamageEffectType.ENEMY_HURT => "UI/Widget/Battle/Damage_Mon",
        DamageEffectType.ENEMY_MISS => "UI/Widget/Battle/Damage_MonMiss",
        DamageEffectType.ENEMY_IMMUNE => "UI/Widget/Battle/Damage_MonImmune",
        >= DamageEffectType.PLAYER_BLEED and <= DamageEffectType.ENEMY_POISON => "UI/Widget/Battle/Damage_BuffHurt",
        DamageEffectType.UPDATENATURE => "UI/Widget/Battle/Damage_UpdateNature",
        DamageEffectType.UPDATEENERGY => "UI/Widget/Battle/Damage_UpdateEnergy",
        DamageEffectType.BUFF => "UI/Widget/Battle/Damage_Buff",
        _ => null,
    };
}
