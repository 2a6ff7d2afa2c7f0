/*
 * Carries a fighter's values in writable fields; DistancePower stays 0 until a caller sets it.
 */
namespace CommonUtility;

public class PositionParam(JobType job_type, Vec2 pos, float hp_percent, int attack)
{
    public JobType Job = job_type;
    public Vec2 Pos = pos;
    public float HpPercent = hp_percent;
    public int Attack = attack;
    public double DistancePower;
    public bool Valid = true;
}
