using System.Globalization;

namespace ZoneServerLib;

/// <summary>Integers among the notes of a trigger and the payloads of events, whatever type they travel as.</summary>
static class Boxed
{
    public static bool TryInt(object? value, out int number)
    {
        switch (value)
        {
            case int whole:
                number = whole;
                return true;
            case long wide:
                number = (int)wide;
                return number == wide;
            default:
                return Parse.TryInt(Convert.ToString(value, CultureInfo.InvariantCulture), out number);
        }
    }

    public static int ToInt(object? value) => TryInt(value, out var number) ? number : 0;
}
