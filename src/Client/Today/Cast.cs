/*
 * Leads from the id of a hero or monster to a row of "Model", loads the figure named there and
 * returns a copy. A missing row counts as model 0. Where nothing can be loaded, Hero and Monster
 * return a plain figure, but Soul returns null.
 */
namespace Today;

/// <summary>Finds the figure of a hero or monster, with its weapons in hand.</summary>
static class Cast
{
    public static SceneObject Hero(int id)
    {
        var figure = Make(ModelId("HeroCard", id));
        var looks = Row("HeroCardClient", id);
        Arm(figure, looks?.GetInt("Weapon_L") ?? 0);
        Arm(figure, looks?.GetInt("Weapon_R") ?? 0);
        return figure;
    }

    public static SceneObject Monster(int id) => Make(ModelId("Monster", id));

    /// <summary>The name of the model, such as "InkWolf".</summary>
    public static string ModelOf(string table, int id) => Row("Model", ModelId(table, id))?.GetString("base_model") ?? "";

    public static string NameOf(string table, int id) => Row(table, id)?.Name ?? "";

    /// <summary>The beast that stands behind a hero in his soul form.</summary>
    public static SceneObject? Soul(int heroId) => Load(Row("HeroCardClient", heroId)?.GetInt("SoulModel") ?? 0) is { } soul ? Objects.Copy(soul) : null;

    /// <summary>
    /// The table "Monster" spells this column differently from the others.
    /// </summary>
    static int ModelId(string table, int id) => Row(table, id)?.GetInt(table == "Monster" ? "ModelID" : "ModelId") ?? 0;

    static SceneObject Make(int model) => Load(model) is { } found ? Objects.Copy(found) : PlainFigure.Create("Figure");

    static void Arm(SceneObject figure, int model)
    {
        // A loaded weapon proves that its row exists, so the next step needs no check.
        if (Load(model) is not { } weapon) return;
        var dummy = Row("Model", model)!.GetString("dummy");
        // Without a part named like the weapon's dummy the figure stays unarmed on that side.
        if (figure.AllInChildren<Transform>(true).Find(t => t.Name == dummy) is { } hand) Objects.Copy(weapon, hand).Transform.ResetLocal();
    }

    /// <summary>
    /// A model_path "Beasts" and a base_model "InkWolf" give "Character/Beasts/InkWolf/InkWolf".
    /// </summary>
    static SceneObject? Load(int model) =>
        Row("Model", model) is { } row && row.GetString("base_model") is var name ? Resources.Load<SceneObject>($"Character/{row.GetString("model_path")}/{name}/{name}") : null;

    static Data? Row(string table, int id) => DataListManager.Inst.GetData(table, id);
}
