using Engine;

/// <summary>The looping effects of a soul: of the sets that its model row names, one runs at a time.</summary>
sealed class SoulLoops(BaseActor soul, Data model)
{
    readonly List<BaseEffect> running = [];
    string key = "";

    /// <param name="column">Of the model row. What runs already goes on.</param>
    public void Play(string column)
    {
        if (column == key) return;
        key = column;
        foreach (var effect in running) effect.DestroyEffect();
        running.Clear();
        foreach (var name in DataWrapper.ParseArrayString(model.GetString(column)))
        {
            var effect = EffectFactory.GetEffect(name, soul);
            effect.Start();
            running.Add(effect);
        }
    }
}
