using ServerModels.Monster;

namespace ZoneServerLib;

/// <summary>One wave when the battle starts, in maps that were asked for so many heroes.</summary>
public class GodHeroCountGen(FieldMap map, MonsterGenModel model) : CommonMonsterGen(map, model);
