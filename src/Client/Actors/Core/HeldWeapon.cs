/// <summary>What weapons have in common, in the fight as on a stage.</summary>
static class HeldWeapon
{
    /// <param name="row">Of "Model".</param>
    /// <param name="holder">As the log names him who is left without a weapon.</param>
    public static SceneObject? Make(SceneObject body, Data row, string holder, out AnimController? animator)
    {
        animator = null;
        var hand = TransformUtil.FindTransform(body.Transform, row.GetString("dummy"));
        var path = ActorModel.PathOf(row);
        var made = hand == null ? null : OBJ.CreateObject(path, null, true);
        if (made == null)
        {
            EngineLog.Error($"{holder} can't hold weapon {row.ID}: {(hand == null ? row.GetString("dummy") : path)} is missing");
            return null;
        }
        // Its own scale: a stage may just be growing with its panel.
        made.Transform.SetParent(hand, false);
        (made.Transform.LocalPosition, made.Transform.LocalRotation) = (default, Quaternion.Identity);
        animator = made.Get<AnimController>();
        if (animator == null) return made;
        animator.RootMotion = false;
        var controller = ActorMotion.Override("WeaponBaseAnimatorController");
        if (ActorMotion.AddClips(path + "_AnimationList", controller) != null) animator.Controller = controller;
        return made;
    }

    public static void Play(AnimController? weapon, string anim)
    {
        if (weapon != null && weapon.Object.ActiveInHierarchy) weapon.CrossFade(anim, ActorClips.FadeShare);
    }
}
