using Engine;

/// <summary>The looping effects of a model: of the sets that its row names, one runs at a time.</summary>
sealed class LoopEffects(BaseActor owner, Data model)
{
    readonly List<BaseEffect> running = [];
    string key = "";

    /// <param name="column">Of the model row. What runs already goes on.</param>
    public void Play(string column)
    {
        if (column == key) return;
        Stop();
        key = column;
        foreach (var name in DataWrapper.ParseArrayString(model.GetString(column)))
        {
            var effect = EffectFactory.GetEffect(name, owner);
            effect.Start();
            running.Add(effect);
        }
    }

    public void Stop()
    {
        key = "";
        foreach (var effect in running) effect.DestroyEffect();
        running.Clear();
    }
}
