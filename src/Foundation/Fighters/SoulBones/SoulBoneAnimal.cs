using CommonUtility;

namespace ServerModels;

/// <summary>A beast that soul bones come from.</summary>
public class SoulBoneAnimal
{
    public int Id { get; set; }
    public string Name { get; set; } = "";
    public JobType Job { get; set; }
}
