/// <summary>The weapons in both hands, which follow the body's animations.</summary>
sealed class ActorWeapons(Actor actor) : ActorSide(actor)
{
    // Of the new clip.
    const float FadeShare = 0.03f;

    SceneObject? mWeaponObject_L, mWeaponObject_R;
    AnimController? mWeaponAnimtor_L, mWeaponAnimtor_R;

    public void BindWeapon()
    {
        var row = Info.type switch
        {
            ActorType.Monster or ActorType.NPC => actor.baseData,
            ActorType.Hero => actor.baseClientData,
            _ => null,
        };
        if (row == null || actor.mObject == null) return;
        int left = row.GetInt("Weapon_L"), right = row.GetInt("Weapon_R");
        if (left > 0) BindWeapon(left, ref mWeaponObject_L, ref mWeaponAnimtor_L);
        if (right > 0) BindWeapon(right, ref mWeaponObject_R, ref mWeaponAnimtor_R);
    }

    public void PlayWeaponAnim(string anim)
    {
        Play(mWeaponAnimtor_L, anim);
        Play(mWeaponAnimtor_R, anim);
    }

    void BindWeapon(int weaponId, ref SceneObject? weaponObj, ref AnimController? weaponAnimtor)
    {
        if (weaponObj != null) Objects.DestroyNow(weaponObj);
        (weaponObj, weaponAnimtor) = (null, null);
        if (Rows.Need("Model", weaponId) is not { } row) return;
        var hand = TransformUtil.FindTransform(actor.mObject!.Transform, row.GetString("dummy"));
        var path = ActorModel.PathOf(row);
        var made = hand == null ? null : OBJ.CreateObject(path, null, true);
        if (made == null)
        {
            EngineLog.Error($"Model {Info.modelId} can't hold weapon {weaponId}: {(hand == null ? row.GetString("dummy") : path)} is missing");
            return;
        }
        weaponObj = made;
        made.Transform.SetParent(hand, false);
        (made.Transform.LocalPosition, made.Transform.LocalRotation) = (default, Quaternion.Identity);
        actor.Model.Outline(made, row);
        if (actor.Model.IsUsePlayActorLayer) actor.Model.SetPlayerActorLayer(made);
        weaponAnimtor = made.Get<AnimController>();
        if (weaponAnimtor == null) return;
        weaponAnimtor.RootMotion = false;
        var controller = ActorMotion.Override("WeaponBaseAnimatorController");
        if (ActorMotion.AddClips(path + "_AnimationList", controller) != null) weaponAnimtor.Controller = controller;
    }

    static void Play(AnimController? weapon, string anim)
    {
        if (weapon != null && weapon.Object.ActiveInHierarchy) weapon.CrossFade(anim, FadeShare);
    }
}
