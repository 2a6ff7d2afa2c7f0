/*
 * Holds plain movement values without any logic; AutoTime starts at 10000.
 */
namespace ZoneServerLib;

public class MonsterMoveModel
{
    public int InstanceId { get; set; }
    public double WriteTime { get; set; }
    public bool IsArrive { get; set; }
    public double AutoTime { get; set; } = 10000;
    public bool CanChange { get; set; }
}
