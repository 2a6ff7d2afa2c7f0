using Gallery.Interface;
using Platform.Core;
using Platform.Graphics;
using Platform.Interface;

namespace Gallery.Stages;

/// <summary>A stage that comes with a scene of its own, behind a canvas with buttons.</summary>
public abstract class BuiltStage : InterfaceScene
{
    /// <summary>As scripts ask for them: hero and form.</summary>
    protected static readonly int[] Heroes = [1001, 1002, 1003, 1004, 1005];

    int buttons;

    protected abstract string Scene { get; }

    protected override void Build()
    {
        base.Build();
        var front = Root.Get<Canvas>()!.Camera!;
        (Root.Layer, front.CullingMask, front.Clear, front.Depth) = (5, 1 << 5, ClearMode.Depth, 20);
        CFG.assetBundleMode = false;
        _ = new SceneObject("Managers", new SceneObject("GameManager").Transform);
        ResManager.Inst.InitResData();
        Engine.AnimDic.Init();
        var load = Scenes.Load(Scene, add: true);
        WaitUntil("the stage is there", () => load.Done);
    }

    protected Button Add(string name, System.Action act)
    {
        var button = Button(Root, name, 16, 16 + 44 * buttons++, 104, 38);
        button.OnClick.Add(act);
        return button;
    }

    protected void Press(string name) => Do(name, () => Hand.Click(Root.Transform.Find(name)!.Object.Get<Button>()!));
}
