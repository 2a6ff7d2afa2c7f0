/// <summary>Puts the effects of the table "UIEffect" on the interface.</summary>
static class UiEffects
{
    /// <summary>Effects are made for the world; a unit there is so many here.</summary>
    static readonly Vector3 uiEffDefaultScale = new(108);

    /// <summary>
    /// The other overloads and AddUnscaled build on this one, so its scale and layer hold for them
    /// too.
    /// </summary>
    public static SceneObject? Add(Transform t, string effectName) => Create(t, effectName, uiEffDefaultScale, CameraLayer.UI_LAYER);

    public static SceneObject? Add(Transform t, string effectName, Vector3 position)
    {
        var effect = Add(t, effectName);
        if (effect != null) effect.Transform.LocalPosition = position;
        return effect;
    }

    public static SceneObject? Add(Transform t, string effectName, bool isOpen)
    {
        // The type is spelled out because a bare default would fit both the Vector3 and the bool
        // overload.
        var effect = Add(t, effectName, default(Vector3));
        if (effect != null) effect.SetActive(isOpen);
        return effect;
    }

    public static SceneObject? AddUnscaled(Transform t, string effectName)
    {
        var effect = Add(t, effectName);
        if (effect != null) effect.GetOrAdd<EffectUnscaleTimeUtil>().SetUnscaleTime(true);
        return effect;
    }

    public static SceneObject? AddToCharacter(Transform t, string effectName)
    {
        // Here the effect belongs to a model, so it keeps scale 1 and goes to the actors' effect
        // layer instead of the interface's.
        var effect = Create(t, effectName, Vector3.One, CameraLayer.ACTOR_EFFECT_LAYER);
        if (effect != null) effect.Transform.LocalPosition = default;
        return effect;
    }

    static SceneObject? Create(Transform t, string effectName, Vector3 scale, int layer)
    {
        // The name is a key of the table, not a path; the path comes from the row and may be
        // changed by the localization.
        var row = DataListManager.Inst.GetData("UIEffect", effectName);
        if (row == null)
        {
            EngineLog.Error($"ui effectName [{effectName}] not find. ");
            return null;
        }
        var path = "Effect/" + LocalizationUtil.GetUIEffectLocalization(row.GetString("path"));
        var effect = OBJ.CreateObject(path, t, true);
        if (effect == null)
        {
            EngineLog.Error($"Add UI effect is null. {path}");
            return null;
        }
        // Set after the effect hangs under t, so it is relative to the parent.
        effect.Transform.LocalScale = scale;
        if (effect.Layer != layer) SetLayer(effect, layer);
        var life = row.GetFloat("life");
        // With a life of 2.5 the effect goes after 2.5 seconds; with 0 or less it stays until
        // something else removes it.
        if (life > 0) Objects.Destroy(effect, life);
        return effect;
    }

    // What is inactive keeps its layer.
    static void SetLayer(SceneObject effect, int layer)
    {
        effect.Layer = layer;
        // An inactive child is skipped with all that lies below it, even active objects.
        foreach (var child in effect.Transform)
            if (child.Object.ActiveSelf) SetLayer(child.Object, layer);
    }
}
