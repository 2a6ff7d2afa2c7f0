/// <summary>A manager that only a scene can bring: it is never searched for nor made.</summary>
public abstract class SingletonCustom<T> : Script where T : SingletonCustom<T>
{
    static T? _inst;

    /// <summary>None until the scene's own has woken.</summary>
    public static T Inst => _inst!;

    protected override void OnCreate()
    {
        if (_inst != null) return;
        _inst = Objects.FindComponent<T>();
        InitAwake();
    }

    protected virtual void InitAwake() { }
}
