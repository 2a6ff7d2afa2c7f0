using DataProperty;

namespace ServerModels;

/// <summary>What a hero gains every few steps.</summary>
public class HeroStepSpecialModel(Data data) : SpecModel(data);
