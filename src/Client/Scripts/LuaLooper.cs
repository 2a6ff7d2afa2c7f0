/// <summary>Gives scripts their part of every frame.</summary>
sealed class LuaLooper : Script
{
    public FramePump? Frames;

    protected override void OnUpdate() => Frames?.Update(Time.Delta, Time.UnscaledDelta);
    protected override void OnLateUpdate() => Frames?.LateUpdate();
    protected override void OnFixedStep() => Frames?.FixedUpdate(Time.FixedDelta);
}
