using System;
using System.Collections.Generic;
using DataProperty;
using Platform.Core;

namespace Gallery;

/// <summary>
/// Something to look at, with steps that use it. In a window one watches them and then plays on by hand; the tests run
/// the same steps without one. Every derived class appears in the list by itself.
/// </summary>
public abstract class GalleryScene
{
    internal readonly List<GalleryStep> Steps = [];

    /// <summary>As in "gallery Controls".</summary>
    public string Name => GetType().Name;
    /// <summary>What the list says about it.</summary>
    public abstract string Title { get; }
    /// <summary>Uses mouse, fingers and keys in place of the player.</summary>
    protected Hand Hand { get; private set; } = null!;

    /// <summary>Makes the objects and names the steps.</summary>
    protected abstract void Build();

    /// <summary>The next step begins when the hand is at rest again.</summary>
    protected void Do(string name, Action act) => Steps.Add(new(name, act, null, 0));
    /// <summary>Must hold now.</summary>
    protected void Check(string name, Func<bool> holds) => Steps.Add(new(name, null, holds, 0));
    /// <summary>Must hold before so many seconds have passed.</summary>
    protected void WaitUntil(string name, Func<bool> holds, float seconds = 5) => Steps.Add(new(name, null, holds, seconds));

    /// <summary>The same for a file, a thread or the network, in as many frames as that takes.</summary>
    protected void WaitForOutside(string name, Func<bool> holds, float seconds = 60) => Steps.Add(new(name, null, holds, seconds, true));

    /// <summary>Of two touches at once the second would not count.</summary>
    protected void Pause(float seconds = .3f)
    {
        var end = 0f;
        Do("look at the clock", () => end = Time.RealNow + seconds);
        WaitUntil("some time has passed", () => Time.RealNow > end);
    }

    /// <summary>Until a panel that has just come takes an answer.</summary>
    protected void TakeIn() => Pause(.8f);

    protected static bool IsOpen(string panel) => UIManager.Inst.IsShowPanel(panel);

    /// <summary>The game's managers, and its tables as the content folder has them.</summary>
    protected static void ReadTables()
    {
        CFG.assetBundleMode = false;
        // Those of the last scene may be in another language.
        DataListManager.Inst.Clear();
        _ = new SceneObject("Managers", new SceneObject("GameManager").Transform);
        ResManager.Inst.InitResData();
    }

    /// <summary>What the script returns.</summary>
    protected static object?[] Run(string script) => LuaManager.GetMainState()!.DoText(script, "gallery");

    internal void Begin(Hand hand)
    {
        Hand = hand;
        Build();
    }
}
