namespace ZoneServerLib;

/// <summary>How much a fighter hates another one, and for how many seconds nothing was added.</summary>
public class HateInfo(FieldObject target, int hate)
{
    public FieldObject Target { get; } = target;
    public int Hate { get; private set; } = hate;
    public float IdleTime { get; private set; }

    public void AddHate(int value) => Hate += value;

    public void ResetHate() => Hate = 0;

    public void AddIdleTime(float dt) => IdleTime += dt;

    public void ResetIdleTime() => IdleTime = 0;
}
