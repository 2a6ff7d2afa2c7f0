/// <summary>Gives a previewed hero his shadow as soon as he has a body: on bare paper it is all that holds the feet to the ground.</summary>
public sealed class FootShadow : Script
{
    protected override void OnLateUpdate()
    {
        var hero = Object.Get<ActorPreview>();
        if (hero == null || hero.mObject == null) return;
        hero.BindShadow();
        Enabled = false;
    }
}
