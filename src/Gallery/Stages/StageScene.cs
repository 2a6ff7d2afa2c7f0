using System;
using System.Numerics;
using Gallery.Panels;
using Platform.Core;
using Platform.Interface;

namespace Gallery.Stages;

/// <summary>A stage in a panel before the world, and a column of buttons that ask for what its screen will ask for.</summary>
public abstract class StageScene : PanelScene
{
    const float Step = 72;

    int buttons;

    /// <summary>The panel on whose root the stage sits.</summary>
    protected SceneObject Stage { get; private set; } = null!;

    /// <param name="template">Of the stage, below "UI/Stage"; null for an empty panel.</param>
    protected void Build(string? template)
    {
        base.Build();
        SettingConfig.InitConfig();
        Engine.AnimDic.Init();
        Stage = template == null ? Put("UI/Layer") : Add(template);
    }

    protected static SceneObject Add(string template) => Put("UI/Stage/" + template);

    static SceneObject Put(string path)
    {
        var stage = Copy(path);
        stage.Transform.SetParent(Objects.Find("UI Root/Panel")!.Transform, false);
        return stage;
    }

    protected void Button(string name, Action act)
    {
        var button = Copy("UI/Control/Button");
        button.Name = name;
        button.SetLayer(Stage.Layer, true);
        button.Transform.SetParent(Stage.Transform, false);
        var rect = (RectTransform)button.Transform;
        (rect.AnchorMin, rect.AnchorMax) = (Vector2.UnitY, Vector2.UnitY);
        rect.AnchoredPosition = new(126 + buttons / 13 * 210, -60 - buttons % 13 * Step);
        buttons++;
        button.GetInChildren<Label>()!.Text = name;
        button.Get<Button>()!.OnClick.Add(act);
    }

    /// <summary>A step that clicks it.</summary>
    protected void Press(string name) => Do(name, () => Hand.Click(Stage.Transform.Find(name)!.Object.Get<Button>()!));
}
