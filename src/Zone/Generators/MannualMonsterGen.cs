using ServerModels.Monster;

namespace ZoneServerLib;

/// <summary>Waves come only when a trigger orders them.</summary>
public class MannualMonsterGen(FieldMap map, MonsterGenModel model) : BaseMonsterGen(map, model);
