namespace ZoneServerLib;

/// <summary>Reads the parameter of a condition or a handler field by field.</summary>
/// <remarks>
/// With another number of fields than expected all are 0. A field that is no number leaves itself and those after it
/// at 0; a strict reader throws instead, and the whole trigger stays empty.
/// </remarks>
public ref struct ParamReader
{
    readonly string param;
    readonly string[] fields;
    readonly bool strict;
    int next;

    public bool Failed { get; private set; }

    /// <param name="orMore">Takes more fields than it reads, too.</param>
    public ParamReader(string param, int count, char separator = ':', bool strict = false, bool orMore = false)
    {
        this.param = param;
        this.strict = strict;
        fields = param.Split(separator);
        Failed = orMore ? fields.Length < count : fields.Length != count;
    }

    public int Int()
    {
        if (Failed) return 0;
        var field = fields[next++];
        if (strict) return Parse.Int(field);
        Failed = !Parse.TryInt(field, out var value);
        return value;
    }

    public float Float()
    {
        if (Failed) return 0;
        var field = fields[next++];
        if (strict) return Parse.Float(field);
        Failed = !Parse.TryFloat(field, out var value);
        return value;
    }

    /// <summary>Call it after the last field.</summary>
    /// <returns>Whether all fields were read.</returns>
    public readonly bool Finish(string warning)
    {
        if (Failed) Log.Warn(warning, param);
        return !Failed;
    }
}
