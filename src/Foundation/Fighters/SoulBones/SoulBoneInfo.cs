using System.Collections.Generic;

namespace ServerModels;

/// <summary>A worn soul bone with its attributes.</summary>
public class SoulBoneInfo
{
    public int PartType;
    public int AnimalType;
    public int PrefixId;
    public SoulBoneNature MainNature = new();
    public Dictionary<int, SoulBoneNature> Natures = [];
}
