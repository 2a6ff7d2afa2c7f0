public abstract partial class Actor
{
    public ActorShaderManager? sm;
    protected internal BoxCollider? actorCollider;

    internal ActorModel Model => field ??= new(this);
    /// <summary>
    /// Private, unlike its neighbours: other classes reach it through InitMotion.
    /// </summary>
    ActorMotion Motion => field ??= new(this);
    internal ActorWeapons Weapons => field ??= new(this);
    internal ActorPick Pick => field ??= new(this);

    /// <summary>
    /// SetActorInfo calls this after the hero's client data is read and before the state machine
    /// and engines are set up, so an override can't count on those yet.
    /// </summary>
    protected virtual void InitModelData() => Model.InitModelData();
    protected void InitModelType() => Model.InitModelType();
    protected internal virtual void InitSoundModelName() => Model.InitSoundModelName();
    protected virtual void CreateActorModel() => Model.CreateActorModel();
    protected void AddModelLoopEffect() => Model.AddModelLoopEffect();
    protected void InitShaderManager() => Model.InitShaderManager();
    public virtual void InitMotion() => Motion.InitMotion();
    protected virtual void InitAudio() => Model.InitAudio();
    protected void BindWeapon() => Weapons.BindWeapon();

    /// <summary>
    /// Process turns the collider through Pick directly and doesn't pass here.
    /// </summary>
    public virtual void UpdateCollider() => Pick.UpdateCollider();
    public Vector3 GetActorCenterWorldPos() => Pick.GetActorCenterWorldPos();
}
