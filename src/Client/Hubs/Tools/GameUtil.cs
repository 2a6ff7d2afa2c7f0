/*
 * Gathers helpers without state of their own: distances and hit tests, conversions of numbers and
 * text, and calls passed on to the device. The shorter distance overloads all lead to the DisPower
 * of four floats, and Dis is the root of it; the polygon tests likewise end in one loop over
 * Vector2. A missing point or an unreadable vector yields zero rather than an exception.
 */
using System.Globalization;

/// <summary>Small helps for everybody, scripts included.</summary>
public static class GameUtil
{
    /// <summary>The squared distance on the ground; 0 if either point is missing.</summary>
    public static float DisPower(Vec2? from, Vec2? to) => from is null || to is null ? 0 : DisPower(from.x, from.y, to.x, to.y);
    public static float DisPower(float fromX, float fromY, Vec2 to) => DisPower(fromX, fromY, to.x, to.y);
    /// <summary>
    /// Spares the root where lengths are only compared, if the limit is squared too: (0,0) to (3,4)
    /// gives 25 here and 5 from Dis.
    /// </summary>
    public static float DisPower(float fromX, float fromY, float toX, float toY) => (toX - fromX) * (toX - fromX) + (toY - fromY) * (toY - fromY);

    public static float Dis(Vec2? from, Vec2? to) => MathF.Sqrt(DisPower(from, to));
    public static float Dis(float fromX, float fromY, Vec2 to) => MathF.Sqrt(DisPower(fromX, fromY, to));
    public static float Dis(float fromX, float fromY, float toX, float toY) => MathF.Sqrt(DisPower(fromX, fromY, toX, toY));

    /// <summary>The range is in tenths.</summary>
    public static bool IsInRange(Vector3 myPos, Vector3 targetPos, float range)
    {
        // A range of 25 means 2.5 units, so squared distances below 6.25 pass. The comparison is
        // strict, so a range of 0 takes in nothing, and all three coordinates count, unlike in
        // DisPower.
        var r = range * 0.1f;
        return (targetPos - myPos).LengthSquared() < r * r;
    }

    public static bool IsPointInPolygon(Vec2 point, Vector2[] polygon) => IsPointInPolygon(new Vector2(point.x, point.y), polygon);

    public static bool IsPointInPolygon(Vec2 point, Vec2[] polygon) =>
        IsPointInPolygon(new Vector2(point.x, point.y), Array.ConvertAll(polygon, corner => new Vector2(corner.x, corner.y)));

    public static bool IsPointInPolygon(Vector2 point, Vector2[] polygon)
    {
        // Counts the edges crossed by a ray from the point towards greater X; an odd count means
        // inside. In the square (0,0), (4,0), (4,4), (0,4) the point (2,1) meets only the edge at
        // X 4, so it is inside. Without corners the answer is false.
        var inside = false;
        for (int i = 0, j = polygon.Length - 1; i < polygon.Length; j = i++)
        {
            Vector2 a = polygon[i], b = polygon[j];
            // The first test passes only edges whose ends lie on different sides of the point's
            // height, so level edges drop out before the division by their height of zero.
            if (point.Y < a.Y != point.Y < b.Y && point.X - a.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y)) inside = !inside;
        }
        return inside;
    }

    /// <summary>Folds degrees into -180 to 180, once.</summary>
    public static float CheckAngle(float value)
    {
        // 270 gives 90 here and so -90; 180 gives 0, which isn't above 0, and stays 180.
        var a = value - 180;
        if (a > 0) return a - 180;
        return value == 0 ? 0 : a + 180;
    }

    public static float FPSIntToFloat(int num) => num / 1000f;
    /// <summary>
    /// The cast cuts toward zero: 1.2345 becomes 1234, and FPSIntToFloat gives back 1.234.
    /// </summary>
    public static int FloatToInt1000(float num) => (int)(num * 1000);

    /// <summary>Three numbers between commas; anything else is zero.</summary>
    public static Vector3 ParseVector3(string? str)
    {
        // Empty text yields zero without a word in the log; "1,2" has too few parts and is logged
        // first.
        if (string.IsNullOrEmpty(str)) return default;
        var parts = str.Split(',');
        if (parts.Length == 3 && Number(parts[0], out var x) && Number(parts[1], out var y) && Number(parts[2], out var z)) return new(x, y, z);
        EngineLog.Error("位置字段配置错误:" + str);
        return default;
    }

    /// <summary>Removes the entries that are none; a destroyed object stays.</summary>
    public static void RemoveNull<T>(List<T> list) where T : class? => list.RemoveAll(static entry => entry is null);

    public static bool DataNullCheck(object? data, string chkString, bool stop) => true;

    public static string GetCachePath() => Platform.Devices.App.CacheFolder;

    /// <summary>The length of a text in which a Chinese character counts two.</summary>
    public static int GetRealLen(string? str)
    {
        // Goes by UTF-16 units: "a中" gives 3, and a character made of a surrogate pair counts 4.
        var length = 0;
        foreach (var c in str ?? "") length += c < 256 ? 1 : 2;
        return length;
    }

    public static int GetDeviceOrientation() => PhoneNativeUtil.GetDeviceOrientation();
    public static void RequestPermission() => PhoneActivity.Current.requestPermission();
    public static void ApplicationQuit() => AndroidTools.Current.exitGame();
    public static void Restart() => AndroidTools.Current.restartGame();
    public static void SetScreenBrightness(float value) => AndroidTools.Current.setLight(value);
    public static void RecoveryBrightness() => AndroidTools.Current.recoveryLight();
    public static bool IsOpenNotification() => AndroidTools.Current.isNotificationEnabled();
    public static bool JoinGroup(string groupId, string androidKey, string iosKey) => AndroidTools.Current.joinQQGroup(androidKey);
    /// <summary>How many files are open.</summary>
    public static int GetFDCount() => AndroidTools.Current.getFdCount();

    static bool Number(string text, out float value) => float.TryParse(text, CultureInfo.InvariantCulture, out value);
}
