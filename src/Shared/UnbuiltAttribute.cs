using System;
using System.Runtime.CompilerServices;

/// <summary>Marks a member, or a whole type, whose body isn't built yet: it does nothing and returns the default. "./play unbuilt" lists them.</summary>
[AttributeUsage(AttributeTargets.All, Inherited = false)]
sealed class UnbuiltAttribute([CallerFilePath] string file = "", [CallerLineNumber] int line = 0) : Attribute
{
    public string File => file;
    public int Line => line;
}
