using System;

namespace Scripting;

/// <summary>A script handed over something that does not fit.</summary>
public sealed class ScriptArgumentException(string message) : ArgumentException(message);
