/*
 * Pairs a needed count with a finished flag; callers set both.
 */
namespace ZoneServerLib;

public class KillMonsterModel
{
    public bool IsFinish { get; set; }
    public int NeedCount { get; set; }
}
