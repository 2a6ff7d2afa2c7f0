/*
 * Turns ids from the data tables into figures for the scene. A hero's or monster's row gives a
 * model id, the Model row gives a resource path, and the loaded object is copied so that arming a
 * figure leaves the loaded one unchanged. Missing data never stops a battle from being staged: a
 * figure falls back to a plain one, and a weapon or soul is left out.
 */
namespace Gallery.Battles;

using System.Linq;
using DataProperty;
using Platform.Animation;
using Platform.Files;
using Platform.Objects;
using Platform.World;

/// <summary>Finds the figure of a hero or monster, with its weapons in hand.</summary>
static class Cast
{
    public static SceneObject Hero(int id)
    {
        SceneObject figure = Make(ModelId("HeroCard", id));
        Data? looks = Row("HeroCardClient", id);
        // Left and right are treated alike; the weapon's own model row decides which hand holds
        // it.
        Arm(figure, looks?.GetInt("Weapon_L") ?? 0);
        Arm(figure, looks?.GetInt("Weapon_R") ?? 0);
        return figure;
    }

    public static SceneObject Monster(int id) => Make(ModelId("Monster", id));

    /// <summary>The name of the model, such as "InkWolf".</summary>
    public static string ModelOf(string table, int id) => Row("Model", ModelId(table, id))?.GetString("base_model") ?? "";

    public static string NameOf(string table, int id) => Row(table, id)?.Name ?? "";

    /// <summary>The beast that stands behind a hero in his soul form.</summary>
    public static SceneObject? Soul(int heroId) =>
        Row("HeroCardClient", heroId)?.GetInt("SoulModel") is > 0 and var model && Row("Model", model) is { } row && Load(row) is { } soul ? Objects.Copy(soul) : null;

    /// <summary>
    /// The two tables spell this column differently. A missing row gives 0.
    /// </summary>
    static int ModelId(string table, int id) => Row(table, id)?.GetInt(table == "Monster" ? "ModelID" : "ModelId") ?? 0;

    static SceneObject Make(int model) => Row("Model", model) is { } row && Load(row) is { } found ? Objects.Copy(found) : PlainFigure.Create("Figure");

    static void Arm(SceneObject figure, int model)
    {
        if (model <= 0 || Row("Model", model) is not { } row || Load(row) is not { } weapon) return;
        string dummy = row.GetString("dummy");
        // The row's dummy names the part of the figure that holds the weapon; without such a part
        // the figure stays unarmed.
        Transform? hand = figure.AllInChildren<Transform>(true).FirstOrDefault(t => t.Name == dummy);
        if (hand is null) return;
        SceneObject held = Objects.Copy(weapon, hand);
        held.Transform.ResetLocal();
    }

    /// <summary>
    /// The base model names both the folder and the object in it, so InkWolf ends in
    /// InkWolf/InkWolf.
    /// </summary>
    static SceneObject? Load(Data row) => Resources.Load<SceneObject>($"Character/{row.GetString("model_path")}/{row.GetString("base_model")}/{row.GetString("base_model")}");

    static Data? Row(string table, int id) => DataListManager.Inst.GetData(table, id);
}
