/// <summary>A manager of which there is one: the scene's own, or else made on the managers' host when first asked for.</summary>
public abstract class Singleton<T> : Script where T : Singleton<T>
{
    static T? _inst;

    /// <summary>None while the game quits, and in scenes without the managers' host.</summary>
    public static T Inst
    {
        get
        {
            if (_inst != null || CFG.IsApplicationQuit) return _inst!;
            _inst = Objects.FindComponent<T>();
            if (_inst != null) return _inst;
            var host = Objects.Find("GameManager/Managers");
            if (host != null) _inst = host.Add<T>();
            return _inst!;
        }
    }

    protected override void OnCreate()
    {
        if (_inst != null) return;
        _inst = Object.Get<T>();
        InitAwake();
    }

    /// <summary>Runs once, for the instance that counts.</summary>
    protected virtual void InitAwake() { }
}
