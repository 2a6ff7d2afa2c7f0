/// <summary>The weapons in both hands, which follow the body's animations.</summary>
[Unbuilt]
sealed class ActorWeapons(Actor actor) : ActorSide(actor)
{
    public void BindWeapon() { }
    public void BindWeapon(int weaponId, ref SceneObject? weaponObj, ref AnimController? weaponAnimtor) { }
    public void PlayWeaponAnim(string anim) { }
}
