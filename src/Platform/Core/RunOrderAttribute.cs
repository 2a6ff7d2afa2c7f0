using System;

namespace Platform.Core;

/// <summary>
/// Scripts with a lower number take each step of the frame earlier, whenever they were enabled; without the mark it is 0.
/// Who moves the camera comes before who follows what it sees.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RunOrderAttribute(int number) : Attribute
{
    public int Number => number;
}
