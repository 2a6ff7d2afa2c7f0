/*
 * Writes a broken picture, a sprite sheet and a panel template into a temporary content folder,
 * then checks that the panel loaded from them works, and so does a copy of a copy. The constructor
 * points the static App.ContentFolder at that folder, and the files have to be written before
 * Resources.Load asks for them. Both panels hang below the canvas of one Stage, which lays them
 * out in a frame and then clicks on one of them.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Interface;

namespace Platform.Tests.Interface;

public sealed class InterfaceTemplateTests : IDisposable
{
    readonly TempFolder folder = new();
    readonly Stage stage = new();

    public InterfaceTemplateTests() => App.ContentFolder = folder.Path;
    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_panel_from_a_template_works_and_so_does_each_copy()
    {
        folder.Write("UI/Icons.png", "no picture");
        folder.Write("UI/Slip.sprite", """
            texture: UI/Icons
            slip: 0 0 2 2
              border: 1 1 0 0
            """);
        folder.Write("Panel.template", """
            object Panel
              RectTransform
                AnchorMin: 0, 0
                AnchorMax: 0, 0
                Pivot: 0, 0
                SizeDelta: 200, 100
              object Bar
                RectTransform
                  AnchorMin: 0, 0
                  AnchorMax: 1, 0
                  Pivot: 0.5, 0
                  SizeDelta: 0, 20
                Image
                  Sprite: UI/Slip
                  Kind: Sliced
                Slider
                  Value: 30
                  Max: 100
                  Fill: @Bar/Fill
                object Fill
                  RectTransform
                    SizeDelta: 0, 0
                  Image
                    Color: #FF0000
              object Button
                RectTransform
                  AnchorMin: 0, 1
                  AnchorMax: 0, 1
                  Pivot: 0, 1
                  SizeDelta: 50, 50
                Image
                Button
                  OnClick: @Bar:Slider.StopAll
            """);
        using Logged log = new();
        // The second copy is made from the first, not from the template, so its references have to
        // survive being copied twice.
        SceneObject template = Resources.Load<SceneObject>("Panel")!, panel = Objects.Copy(template, stage.Root.Transform), copy = Objects.Copy(panel, stage.Root.Transform);
        ((RectTransform)copy.Transform).AnchoredPosition = new Vector2(0, 200);
        // The broken picture, by name; nothing else.
        Assert.True(log.Lines.Count == 1, string.Join('\n', log.Lines));
        Assert.Contains("UI/Icons.png", log.Lines[0]);
        stage.Step();
        foreach (var each in new[] { panel, copy })
        {
            var slider = each.GetInChildren<Slider>()!;
            Assert.Equal(30, slider.Value);
            // The bar spans the panel's 200 units, so 30 of 100 makes the fill 200 * 0.3 = 60
            // wide.
            Assert.Equal(60, slider.Fill!.Size.X, 3);
            // References have to lead into the same copy; one that still pointed to the template
            // or to the other panel would fail here.
            Assert.Same(each.Transform.Find("Bar/Fill"), slider.Fill);
            Assert.Equal("slip", each.GetInChildren<Image>()!.Sprite!.Name);
            Assert.Same(slider, each.GetInChildren<Button>()!.OnClick.Connections.Single().Target);
        }
        // The middle of the copy's bar, which is 20 high and was moved up by 200. At 150 of 200
        // units the click sets 75, while the first panel ends at a height of 100 and keeps its 30.
        float y = 200 + 10;
        stage.Click(150, y);
        Assert.Equal([30, 75], new List<SceneObject> { panel, copy }.ConvertAll(p => p.GetInChildren<Slider>()!.Value));
    }
}
