/*
 * Gives battle tests a temporary data folder of their own, and shorthands for running Lua,
 * stepping a battle and reaching into visible panels. The constructor points App at the test
 * content and the new folder. Dispose resets the client while that folder is still in place, then
 * restores the old path and deletes it.
 */
using System.IO;
using System.Runtime.CompilerServices;
using Helpers;
using Runner;

namespace Client.Tests;

/// <summary>Battles through the whole client, with a data folder of their own.</summary>
public abstract class BattleTest : IDisposable
{
    private protected readonly string folder = Directory.CreateTempSubdirectory().FullName;
    readonly string before = App.DataFolder;

    protected BattleTest() => (App.ContentFolder, App.DataFolder) = (EmptyWorld.Content, folder);

    public virtual void Dispose()
    {
        ClientRun.Reset();
        App.DataFolder = before;
        Directory.Delete(folder, true);
        GC.SuppressFinalize(this);
    }

    protected static object?[] Run(string script) => LuaManager.GetMainState()!.DoText(script, "test");

    protected static void Until(ClientBattle battle, Func<bool> holds, [CallerArgumentExpression(nameof(holds))] string wish = "") =>
        Patience.Until(holds, battle.Step, BareBattles.Longest, wish: wish);

    protected static SceneObject? Find(string panel) => Objects.FindComponents<Panel_Lua>(false).Find(found => found.Name == panel && found.IsVisible()).OrNull()?.Object;

    protected static void Click(string panel, string path)
    {
        var listener = Part<UIEventListener>(panel, path);
        listener.onClick!(listener.Object);
    }

    /// <summary>
    /// A hidden panel, a wrong path or a missing component isn't reported kindly here: it ends in a
    /// null reference.
    /// </summary>
    protected static T Part<T>(string panel, string path) where T : Component => Find(panel)!.Transform.Find(path)!.Object.Get<T>()!;
}
