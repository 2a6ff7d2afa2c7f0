using System.Globalization;

namespace ZoneServerLib;

/// <summary>Integers among the notes of a trigger and the payloads of events, whatever type they travel as.</summary>
static class Boxed
{
    public static bool TryInt(object? value, out int number)
    {
        if (value is not int whole)
            return Parse.TryInt(Convert.ToString(value, CultureInfo.InvariantCulture), out number);
        number = whole;
        return true;
    }

    public static int ToInt(object? value) => TryInt(value, out var number) ? number : 0;
}
