/// <summary>The weapons in both hands.</summary>
sealed class ActorWeapons(Actor actor) : ActorSide(actor)
{
    HeldWeapon? left, right;

    public void BindWeapon()
    {
        var row = Info.type switch
        {
            ActorType.Monster or ActorType.NPC => actor.baseData,
            ActorType.Hero => actor.baseClientData,
            _ => null,
        };
        if (row == null || actor.mObject == null) return;
        Bind(row.GetInt("Weapon_L"), ref left);
        Bind(row.GetInt("Weapon_R"), ref right);
    }

    public void PlayWeaponAnim(string anim)
    {
        left?.Play(anim);
        right?.Play(anim);
    }

    void Bind(int id, ref HeldWeapon? weapon)
    {
        if (id <= 0) return;
        if (weapon != null) Objects.DestroyNow(weapon.Object);
        weapon = HeldWeapon.Make(actor.mObject!, id, $"Model {Info.modelId}");
        if (weapon == null) return;
        actor.Model.Outline(weapon.Object, weapon.Row);
        if (actor.Model.IsUsePlayActorLayer) actor.Model.SetPlayerActorLayer(weapon.Object);
    }
}
