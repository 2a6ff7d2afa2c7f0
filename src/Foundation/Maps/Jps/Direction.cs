/*
 * Gives each way a bit of its own, in the order JpsExpansionPolicy tries them.
 */
using System;

namespace CommonUtility.Jps;

/// <summary>North is the row above.</summary>
[Flags]
public enum Direction
{
    NONE = 0,
    NORTH = 1,
    SOUTH = 2,
    EAST = 4,
    WEST = 8,
    NORTHEAST = 16,
    NORTHWEST = 32,
    SOUTHEAST = 64,
    SOUTHWEST = 128,
}
