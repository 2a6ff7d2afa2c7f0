using DataProperty;

namespace ServerModels;

/// <summary>What steps and awakenings add to the growth value.</summary>
public class GroValFactorModel(Data data)
{
    public int Id { get; set; } = data.ID;
    public int StepsC { get; set; } = data.GetInt("StepsC");
    public float AwakenC { get; set; } = data.GetFloat("AwakenC");
    public float PlayerAwakenC { get; set; } = data.GetFloat("PlayerAwakenC");
}
