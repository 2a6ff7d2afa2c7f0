/// <summary>Formats texts for scripts.</summary>
public static class LuaStringUtil
{
    /// <summary>Without arguments the text comes back as it is, braces included.</summary>
    public static string StringFormat(string str, params object?[] args) => args.Length == 0 ? str : LuaUtil.StringFormat(str, args);
}
