using ServerModels.Monster;

namespace ZoneServerLib;

public static class MonsterGenFactory
{
    public static BaseMonsterGen CreateMonsterGen(FieldMap map, MonsterGenModel model) => throw new NotImplementedException();
}
