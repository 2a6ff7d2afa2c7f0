/*
 * Serves trigger models by id from the table TriggerCreatedBySkill; Init is empty, so lookups do
 * not depend on it.
 */
using ServerModels;

namespace ServerShared;

public static class TriggerCreatedBySkillLibrary
{
    static readonly ModelCache<TriggerModel> triggerList = new("TriggerCreatedBySkill", row => new TriggerModel(row));

    public static void Init() { }

    public static TriggerModel? GetModel(int id) => triggerList.Get(id);
}
