namespace CustomTween;

/// <summary>A shake: quickly away from the rest pose, then back.</summary>
public class CameraShakeData(Data row)
{
    public int id = row.ID;
    /// <summary>From the rest position.</summary>
    public Vector3 destPos = new(row.GetFloat("PosX"), row.GetFloat("PosY"), row.GetFloat("PosZ"));
    public float fieldOfView = row.GetFloat("OffsetFOV");
    public float moveTime1 = row.GetFloat("DurationGo");
    public int easeType1 = row.GetInt("EaseTypeGo");
    public float moveTime2 = row.GetFloat("DurationBack");
    public int easeType2 = row.GetInt("EaseTypeBack");
    public float stopTime;
}
