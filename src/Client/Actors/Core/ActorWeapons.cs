/// <summary>The weapons in both hands, which follow the body's animations.</summary>
sealed class ActorWeapons(Actor actor) : ActorSide(actor)
{
    /// <summary>
    /// Each hand has an object and an animator that are replaced together; both are null while the
    /// hand is empty.
    /// </summary>
    SceneObject? mWeaponObject_L, mWeaponObject_R;
    AnimController? mWeaponAnimtor_L, mWeaponAnimtor_R;

    public void BindWeapon()
    {
        // Heroes name their weapons in the client row, monsters and NPCs in the base row; other
        // types carry none.
        var row = Info.type switch
        {
            ActorType.Monster or ActorType.NPC => actor.baseData,
            ActorType.Hero => actor.baseClientData,
            _ => null,
        };
        if (row == null || actor.mObject == null) return;
        int left = row.GetInt("Weapon_L"), right = row.GetInt("Weapon_R");
        // An id of zero or less leaves the hand as it is.
        if (left > 0) BindWeapon(left, ref mWeaponObject_L, ref mWeaponAnimtor_L);
        if (right > 0) BindWeapon(right, ref mWeaponObject_R, ref mWeaponAnimtor_R);
    }

    public void PlayWeaponAnim(string anim)
    {
        HeldWeapon.Play(mWeaponAnimtor_L, anim);
        HeldWeapon.Play(mWeaponAnimtor_R, anim);
    }

    /// <summary>
    /// One method serves both hands through the ref parameters. The old weapon is destroyed and
    /// both references are cleared first, so a missing row or a failed Make leaves an empty hand
    /// instead of a reference to a destroyed object.
    /// </summary>
    void BindWeapon(int weaponId, ref SceneObject? weaponObj, ref AnimController? weaponAnimtor)
    {
        if (weaponObj != null) Objects.DestroyNow(weaponObj);
        (weaponObj, weaponAnimtor) = (null, null);
        if (Rows.Need("Model", weaponId) is not { } row) return;
        weaponObj = HeldWeapon.Make(actor.mObject!, row, $"Model {Info.modelId}", out weaponAnimtor);
        if (weaponObj == null) return;
        actor.Model.Outline(weaponObj, row);
        // The new object doesn't have the player's layer yet, even if the body does.
        if (actor.Model.IsUsePlayActorLayer) actor.Model.SetPlayerActorLayer(weaponObj);
    }
}
