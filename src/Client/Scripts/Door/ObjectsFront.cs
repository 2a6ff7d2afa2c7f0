/// <summary>What <see cref="Objects"/> offers for any type, in a form that scripts can call.</summary>
static class ObjectsFront
{
    public static EngineObject Copy(EngineObject template, Transform? parent = null) => Objects.Copy(template, parent);
}
