/*
 * Prunes the ways out of a cell to those a jump point search has to follow. ComputeSuccessors
 * unites the ways that simply go on with those forced by a blocked cell; both are read from one
 * neighbourhood word, a byte a row from the north. The result is a set of flags, and the caller
 * still has to jump along each to learn whether it leads anywhere.
 */
namespace CommonUtility.Jps;

/// <summary>Where to go on from a cell, given the direction of travel into it. Diagonal steps never cut a corner.</summary>
public static class JumpPointSearch
{
    // Bits of a neighbourhood word.
    const uint NW = 1, N = 1 << 1, NE = 1 << 2, W = 1 << 8, E = 1 << 10, SW = 1 << 16, S = 1 << 17, SE = 1 << 18;

    public static Direction ComputeSuccessors(Direction d, uint tiles) => ComputeForced(d, tiles) | ComputeNatural(d, tiles);

    /// <summary>Ways that open behind a blocked cell; only straight travel has them.</summary>
    public static Direction ComputeForced(Direction d, uint tiles) => d switch
    {
        Direction.NORTH => Behind(tiles, W, SW, Direction.WEST | Direction.NORTHWEST)
                           | Behind(tiles, E, SE, Direction.EAST | Direction.NORTHEAST),
        Direction.SOUTH => Behind(tiles, W, NW, Direction.WEST | Direction.SOUTHWEST)
                           | Behind(tiles, E, NE, Direction.EAST | Direction.SOUTHEAST),
        Direction.EAST => Behind(tiles, N, NW, Direction.NORTH | Direction.NORTHEAST)
                          | Behind(tiles, S, SW, Direction.SOUTH | Direction.SOUTHEAST),
        Direction.WEST => Behind(tiles, N, NE, Direction.NORTH | Direction.NORTHWEST)
                          | Behind(tiles, S, SE, Direction.SOUTH | Direction.SOUTHWEST),
        _ => Direction.NONE,
    };

    /// <summary>
    /// Straight travel only goes straight on, while diagonal travel also splits into its two
    /// straight parts.
    /// </summary>
    public static Direction ComputeNatural(Direction d, uint tiles)
    {
        // A diagonal needs both cells beside it free as well as its own: with N blocked, NORTHEAST
        // drops out even if NE and E are free.
        Direction north = If(tiles, N, Direction.NORTH), south = If(tiles, S, Direction.SOUTH),
            east = If(tiles, E, Direction.EAST), west = If(tiles, W, Direction.WEST),
            northEast = If(tiles, N | NE | E, Direction.NORTHEAST), northWest = If(tiles, N | NW | W, Direction.NORTHWEST),
            southEast = If(tiles, S | SE | E, Direction.SOUTHEAST), southWest = If(tiles, S | SW | W, Direction.SOUTHWEST);
        return d switch
        {
            Direction.NORTH => north,
            Direction.SOUTH => south,
            Direction.EAST => east,
            Direction.WEST => west,
            Direction.NORTHEAST => north | east | northEast,
            Direction.NORTHWEST => north | west | northWest,
            Direction.SOUTHEAST => south | east | southEast,
            Direction.SOUTHWEST => south | west | southWest,
            _ => north | south | east | west | northEast | northWest | southEast | southWest,
        };
    }

    static Direction If(uint tiles, uint free, Direction way) => (tiles & free) == free ? way : Direction.NONE;

    /// <summary>
    /// Travelling east with N free and NW blocked gives NORTH and NORTHEAST. The diagonal is
    /// offered untested; JumpDiagonal checks its cells before moving.
    /// </summary>
    static Direction Behind(uint tiles, uint free, uint blocked, Direction ways) =>
        (tiles & (free | blocked)) == free ? ways : Direction.NONE;
}
