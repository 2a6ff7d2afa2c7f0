/// <summary>Tells scripts how fast the server answers.</summary>
public class UILuaInterface
{
    static UILuaInterface? mInst;

    static UILuaInterface() => Statics.Reset(typeof(UILuaInterface));

    public static UILuaInterface Inst => mInst ??= new();

    /// <summary>Milliseconds; negative before the first answer.</summary>
    public int GetPing() => GameManager.Inst.GetPing();
}
