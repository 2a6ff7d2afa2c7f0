/// <summary>A weapon in a hand; it follows the animations of whoever holds it.</summary>
sealed class HeldWeapon
{
    // Of the new clip.
    const float FadeShare = 0.03f;

    /// <summary>Of "Model".</summary>
    public Data Row { get; }
    public SceneObject Object { get; }
    public AnimController? Animator { get; }

    HeldWeapon(Data row, SceneObject made, string path)
    {
        (Row, Object, Animator) = (row, made, made.Get<AnimController>());
        if (Animator == null) return;
        Animator.RootMotion = false;
        var controller = ActorMotion.Override("WeaponBaseAnimatorController");
        if (ActorMotion.AddClips(path + "_AnimationList", controller) != null) Animator.Controller = controller;
    }

    /// <param name="id">Row of "Model".</param>
    /// <param name="holder">As the log names him who is left without a weapon.</param>
    public static HeldWeapon? Make(SceneObject body, int id, string holder)
    {
        if (Rows.Need("Model", id) is not { } row) return null;
        var hand = TransformUtil.FindTransform(body.Transform, row.GetString("dummy"));
        var path = ActorModel.PathOf(row);
        var made = hand == null ? null : OBJ.CreateObject(path, null, true);
        if (made == null)
        {
            EngineLog.Error($"{holder} can't hold weapon {id}: {(hand == null ? row.GetString("dummy") : path)} is missing");
            return null;
        }
        // Its own scale: a stage may just be growing with its panel.
        made.Transform.SetParent(hand, false);
        (made.Transform.LocalPosition, made.Transform.LocalRotation) = (default, Quaternion.Identity);
        return new(row, made, path);
    }

    public void Play(string animID)
    {
        if (Animator != null && Animator.Object.ActiveInHierarchy) Animator.CrossFade(animID, FadeShare);
    }
}
