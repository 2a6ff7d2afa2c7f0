namespace Battle;

/// <summary>A cast that the player asks for. Direction and place lie on the ground.</summary>
public struct SendCastSkillData
{
    /// <summary>0 without a target.</summary>
    public int targetId;
    public int skillId;
    public float angleX, angleY;
    public float targetPosX, targetPosY;
}
