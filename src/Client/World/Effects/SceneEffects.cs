/// <summary>Makes the effects of table "SceneEffect".</summary>
static class SceneEffects
{
    /// <summary>
    /// An unknown name is logged and gives null, so callers check the row before they pass it on.
    /// </summary>
    public static Data? Find(string effectName)
    {
        var row = DataListManager.Inst.GetData("SceneEffect", effectName);
        if (row == null) EngineLog.Error($"scene effectName [{effectName}] not find. ");
        return row;
    }

    public static SceneObject? Create(Data row, Transform? parent)
    {
        // The table holds the path below "Effect/": "fire" loads "Effect/fire". A failed load is
        // logged and returned as null.
        var path = row.GetString("path");
        var effect = OBJ.CreateObject("Effect/" + path, parent, true);
        if (effect == null) EngineLog.Error("Add Scene effect is null. Effect/" + path);
        return effect;
    }

    /// <summary>Ends after the seconds that the table gives it, if any.</summary>
    public static SceneObject? Play(Data row, Transform? parent)
    {
        var effect = Create(row, parent);
        var life = row.GetFloat("life");
        // With a life of 0 or less no end is scheduled, and the effect stays until something else
        // removes it.
        if (effect != null && life > 0) Objects.Destroy(effect, life);
        return effect;
    }
}
