namespace Engine;

/// <summary>Keys of a <see cref="ParamData"/>.</summary>
public static class ParamId
{
    public const int Level = 1;
    public const int PosX = 2;
    public const int PosY = 3;
    public const int PosZ = 4;
}
