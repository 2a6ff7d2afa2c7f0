/*
 * Writes templates and scenes as indented text into a temporary content folder, loads them through
 * Resources or Scenes and compares the resulting objects with the text. EveryKind is the component
 * that the texts fill; it has a field for each kind of value under test. The log is checked as
 * closely as the objects: a good text must log nothing, and a faulty one must name its faults and
 * still yield an object. The folder has to be set as content folder before anything is loaded.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Animation;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Interface;
using Platform.Maths;

namespace Platform.Tests.Templates;

public sealed class TemplateTests : IDisposable
{
    readonly TempFolder folder = new();

    public TemplateTests()
    {
        FrameLoop.Reset();
        App.ContentFolder = folder.Path;
    }

    public void Dispose() => folder.Dispose();

    [Flags]
    public enum Sides { None = 0, Left = 1, Right = 2 }

    [Serializable]
    public sealed class Step
    {
        public float Time;
        public Vector2[] Points = [];
    }

    /// <summary>
    /// Filled by field name from the template text. Got is not set there: it shows whether the
    /// signal of another instance has reached Take.
    /// </summary>
    public sealed class EveryKind : Script
    {
        public int Whole;
        public float Broken;
        public bool Flag;
        public string Text = "", Quoted = "";
        public Sides Sides;
        public Vector3 Vector;
        public Quaternion Turn;
        public int[] Numbers = [];
        public List<string> Words = [];
        public List<Step> Steps = [];
        public Step Nested = new();
        public SceneObject? Node, Template;
        public Curve? Curve;
        public Gradient? Gradient;
        public Color Tint;
        public Color32[] Bytes = [];
        public EveryKind? Other;
        public TextAsset? Asset;
        public readonly Signal<int> Changed = new();
        /// <summary>
        /// Private, yet filled from the text because it is marked as stored; the start value 1
        /// tells an unread field from the 4 in the template.
        /// </summary>
        [Stored] int secret = 1;
        public int Got;

        public int Secret => secret;
        public void Take(int value) => Got = value;
    }

    [Fact]
    public void A_template_holds_every_kind_of_field()
    {
        folder.Write("Texts/Hello.txt", "你好");
        folder.Write("Item.template", "object Item\n");
        // Covers spellings that are easy to break: a field name in another case (flag), a value
        // with commas, quotes and a number sign but no quoting, a quoted value whose escapes and
        // last space count, and list items whose first field stands beside the dash or below it.
        folder.Write("Panel.template", """
            # A panel with everything
            object Panel
              layer: UI
              tag: Field
              EveryKind
                Whole: -5
                Broken: 0.25
                flag: true
                Text: says, "hello": #1
                Quoted: "a\n\"b\" "
                Sides: Left, Right
                Vector: 1, 2.5, -3
                Turn: 0, 90, 0
                Numbers: 1, 2, 3
                Words: "a, b", c
                Steps:
                  - Time: 1
                    Points:
                      - 1, 2
                      - 3, 4
                  -
                    Time: 2
                Nested:
                  Time: 9
                Node: @Main Child/Deep
                Template: Item
                Other: @/Panel/Main Child
                Asset: Texts/Hello
                Changed: @Main Child:EveryKind.Take
                Curve: 0 0; 1 4; loop
                Gradient: #000000 0; #FFFFFF 1
                Tint: 1, 0.5, 0
                Bytes: #01020304, #FFFFFF
                secret: 4
              object Main Child
                active: false
                EveryKind
                  Enabled: false
                  Node: @
                  Other: @.
                object Deep
                  Transform
                    LocalPosition: 0, 1, 0
            """);
        using Logged log = new();
        var template = Resources.Load<SceneObject>("Panel");
        Assert.Empty(log.Lines);
        // The text does not switch Panel off, yet the loaded template is not active; the values
        // are therefore read from a copy.
        Assert.False(template!.ActiveInHierarchy);

        var k = Objects.Copy(template).Get<EveryKind>()!;
        Assert.Equal((-5, 0.25f, true, "says, \"hello\": #1", "a\n\"b\" "), (k.Whole, k.Broken, k.Flag, k.Text, k.Quoted));
        Assert.Equal((Sides.Left | Sides.Right, new Vector3(1, 2.5f, -3), 4), (k.Sides, k.Vector, k.Secret));
        // The three numbers of Turn are angles in degrees: 90 about Y turns the Z axis onto the X
        // axis.
        Assert.True(Vector3.Distance(Vector3.UnitX, Vector3.Transform(Vector3.UnitZ, k.Turn)) < 1e-5f);
        Assert.Equal([1, 2, 3], k.Numbers);
        Assert.Equal(["a, b", "c"], k.Words);
        Assert.Equal((1f, new Vector2(3, 4), 2f, 9f), (k.Steps[0].Time, k.Steps[0].Points[1], k.Steps[1].Time, k.Nested.Time));
        // References must lead into the copy. The path without a slash starts at Panel, the one
        // with a slash names Panel itself first.
        Assert.Equal("Panel/Main Child/Deep", k.Node!.Path);
        Assert.Equal(new Vector3(0, 1, 0), k.Node.Transform.LocalPosition);
        // An object from another template is not copied along: the field holds the same Item that
        // Resources returns.
        Assert.True(k.Template == Resources.Load<SceneObject>("Item") && k.Asset!.Text == "你好");
        Assert.True(k.Object.Layer == Layers.Number("UI") && k.Object.Tag == "Field");
        var child = k.Other!;
        // In Main Child a bare @ leads to Panel, and @. to the object that holds the component.
        Assert.True(child.Node == k.Object && child.Other == child && !child.Enabled && !child.Object.ActiveSelf);
        // The curve loops over one second, so 2.25 is read at 0.25, a quarter of the way from 0 to
        // 4, which is 1.
        Assert.Equal((1f, 0.5f, new Color(1, 0.5f, 0)), (k.Curve!.Evaluate(2.25f), k.Gradient!.Evaluate(0.5f).R, k.Tint));
        Assert.Equal([new(1, 2, 3, 4), Color32.White], k.Bytes);
        // The text tied this signal to Take on Main Child, so raising it here must set Got there.
        k.Changed.Raise(12);
        Assert.Equal(12, child.Got);
    }

    [Fact]
    public void A_broken_template_names_file_object_and_field_in_one_line_and_keeps_the_rest()
    {
        folder.Write("Bad.template", """
            object Root
              Nonsense
              EveryKind
                Whole: many
                Missing: 1
                Node: @Nowhere
                Broken: 2
            """);
        using Logged log = new();
        var root = Resources.Load<SceneObject>("Bad")!;
        var line = Assert.Single(log.Lines);
        // All four faults share one log line, each with its line in the file, counted from 1. The
        // good field after them must still be read.
        Assert.Equal("Bad.template(2): Root: Nonsense: there is no component Nonsense; "
            + "Bad.template(4): Root: EveryKind.Whole: \"many\" is no number; "
            + "Bad.template(5): Root: EveryKind.Missing: EveryKind has no such field; "
            + "Bad.template(6): Root: EveryKind.Node: there is no object @Nowhere", line);
        Assert.Equal(2, root.Get<EveryKind>()!.Broken);

        // This text yields no object X: the result bears the name of the file, and one more line
        // is logged.
        folder.Write("Empty.template", "\tobject X");
        Assert.Equal("Empty", Resources.Load<SceneObject>("Empty")!.Name);
        Assert.Equal(2, log.Lines.Count);
    }

    [Fact]
    public void A_template_can_begin_as_a_copy_of_another_and_change_it()
    {
        folder.Write("Base.template", """
            object Base
              EveryKind
                Whole: 1
                Text: base
              object Leaf
                EveryKind
                  Other: @
                  Whole: 2
            """);
        // Lines below the template line change the copy. Leaf names a child that Base already has
        // and alters it, while New names none and is added, which makes two children.
        folder.Write("Street.scene", """
            object Left
              template: Base
              layer: 7
              EveryKind
                Whole: 10
              object Leaf
                active: false
              object New
            object Right
              template: Base
            """);
        using Logged log = new();
        Scenes.Load("Street");
        Frames.Run(0.04f);
        Assert.Empty(log.Lines);
        SceneObject left = Objects.Find("Left")!, right = Objects.Find("Right")!;
        EveryKind k = left.Get<EveryKind>()!, leaf = left.Transform.Find("Leaf")!.Object.Get<EveryKind>()!;
        Assert.Equal((10, "base", 2, 2), (k.Whole, k.Text, leaf.Whole, left.Transform.ChildCount));
        // Leaf's reference leads to Left and not to Base. The layer set on Left reaches Leaf too,
        // and Right, a second copy of Base, keeps layer 0 and its own Whole.
        Assert.True(leaf.Other == k && !leaf.Object.ActiveSelf && leaf.Object.Layer == 7 && right.Layer == 0);
        Assert.Equal(1, right.Get<EveryKind>()!.Whole);

        // B asks for the template that is still being loaded. The load must end rather than
        // recurse: A comes back, and the log tells of the circle and then of the B left without a
        // template.
        folder.Write("Endless.template", "object A\n  object B\n    template: Endless\n");
        Assert.Equal("A", Resources.Load<SceneObject>("Endless")!.Name);
        Assert.Equal(["Endless.template needs itself", "Endless.template(3): B: there is no template Endless"], log.Lines);
    }
}
