using System.Linq;
using HotFix;

/// <summary>Opens a script state with everything that the client offers to scripts, and nothing else.</summary>
public static class ScriptDoor
{
    // Stands in the scripts' hands for every object that was destroyed.
    static readonly EngineObject destroyed = Destroyed();

    public static LuaState Open(ScriptLoader loader)
    {
        var state = new LuaState(loader)
        {
            Print = EngineLog.Info,
            IsGone = o => o is EngineObject { IsDestroyed: true },
            GoneObject = destroyed,
        };
        state.Frames.ReportError = e => RepeatedError.Report(e.ToString());

        // They take the name of a method, private ones included.
        state.Hide(typeof(Script), nameof(Script.Run), nameof(Script.Stop), nameof(Script.CallLater));
        state.Hide(typeof(Objects), nameof(Objects.Send));
        state.Hide(typeof(AssetsUtil), nameof(AssetsUtil.textSignKey));
        // It reads any picture of this machine, also those that the home server keeps.
        state.Hide(typeof(PictureCutter), nameof(PictureCutter.Choose));
        Register(state);
        return state;
    }

    /// <summary>Each class under its whole name, and under the bare one if no other class has that.</summary>
    static void Register(LuaState state)
    {
        var fronts = new Dictionary<Type, Type>
        {
            [typeof(AssetsUtil)] = typeof(AssetsUtilFront),
            [typeof(CFG)] = typeof(CFGFront),
            [typeof(CustomDropdownItem)] = typeof(CustomDropdownItemFront),
            [typeof(DataListManager)] = typeof(DataListManagerFront),
            [typeof(Objects)] = typeof(ObjectsFront),
            [typeof(PhotoPickManager)] = typeof(PhotoPickManagerFront),
            [typeof(PictureCutter)] = typeof(PictureCutterFront),
            [typeof(SDKUtil)] = typeof(SDKUtilFront),
        };
        foreach (var (name, types) in ScriptClasses.All.GroupBy(BareName).Select(g => (g.Key, g.ToList())))
            foreach (var type in types)
            {
                var whole = WholeName(type);
                state.Register(type, whole, fronts.GetValueOrDefault(type));
                if (types.Count == 1 && name != whole) state.Register(type, name);
            }
    }

    static string BareName(Type type) => type.Name.Replace("`1", "Of");

    static string WholeName(Type type)
    {
        var name = type.DeclaringType == null ? BareName(type) : $"{BareName(type.DeclaringType)}.{type.Name}";
        return string.IsNullOrEmpty(type.Namespace) || type.Namespace.StartsWith("System") ? name : $"{type.Namespace}.{name}";
    }

    static EngineObject Destroyed()
    {
        var o = new TextAsset([]);
        Objects.DestroyNow(o);
        return o;
    }
}
