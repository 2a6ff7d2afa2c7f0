/// <summary>
/// Forwards text lengths to GameUtil and answers true to each null check.
/// </summary>
public static class KibUtil
{
    public static int GetRealLen(string? str) => GameUtil.GetRealLen(str);

    public static bool DataNullCheck(object? data, string chkString, bool stop) => true;
}
