/*
 * Checks how objects are copied, searched, read from templates and placed below a parent. Holder
 * gathers the kinds of members that a copy has to treat differently: references into and out of
 * the copied tree, lists of plain objects, a private stored field, and members to be left alone.
 * Template tests write a small text file to a temporary folder, point App.ContentFolder at it
 * while loading, and then work on the template and its copies.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Platform.Core;
using Platform.Devices;
using Platform.Files;

namespace Platform.Tests.Core;

public sealed class CopyTests
{
    public CopyTests() => FrameLoop.Reset();

    [Serializable]
    public sealed class Row
    {
        public string Text = "";
        public Transform? Place;
    }

    public sealed class Holder : Script
    {
        public Transform? Inside, Outside;
        public Holder[] Array = [];
        public List<Row> Rows = [];
        /// <summary>
        /// The attribute makes this private field part of the copy; Hidden gives the test access to
        /// it.
        /// </summary>
        [Stored] int hidden;
        /// <summary>
        /// Has no stored form, so a copy keeps the instance made by its own initializer.
        /// </summary>
        public object Runtime = new();
        public string Awake = "";

        public int Hidden { get => hidden; set => hidden = value; }
        /// <summary>
        /// Throws on reading and writing, so a copy that went through properties instead of fields
        /// would fail the test.
        /// </summary>
        public int Work { get => throw new InvalidOperationException(); set => throw new InvalidOperationException(); }
        /// <summary>
        /// Records what is visible at creation, which shows whether members and parent were set
        /// before this hook ran.
        /// </summary>
        protected override void OnCreate() => Awake = $"{Hidden} {Inside?.Name} {Object.Path}";
    }

    [Fact]
    public void A_copy_carries_stored_members_and_points_into_itself()
    {
        Transform outside = new SceneObject("outside").Transform, parent = new SceneObject("parent").Transform;
        parent.Position = new(5, 0, 0);
        SceneObject source = new("node");
        source.Transform.LocalPosition = new(1, 2, 3);
        SceneObject child = new("child", source.Transform);
        child.SetActive(false);
        var holder = source.Add<Holder>();
        (holder.Inside, holder.Outside, holder.Hidden) = (child.Transform, outside, 7);
        holder.Array = [holder];
        holder.Rows.Add(new() { Text = "a", Place = child.Transform });

        // Copying a component copies its whole object with the children and returns the matching
        // component of the copy.
        var copy = Objects.Copy(holder, parent);

        Assert.Equal("7 child parent/node", copy.Awake);
        // The local position is kept, not the world position: the parent at x = 5 does not change
        // it.
        Assert.Equal(new Vector3(1, 2, 3), copy.Transform.LocalPosition);
        // References to something inside the source are redirected to its counterpart in the copy;
        // those to outside objects stay as they are.
        Assert.True(copy.Inside == copy.Transform.Child(0) && copy.Inside != child.Transform && !copy.Inside!.Object.ActiveSelf);
        Assert.True(copy.Outside == outside && copy.Array[0] == copy);
        Assert.NotSame(holder.Rows[0], copy.Rows[0]);
        Assert.True(copy.Rows[0].Text == "a" && copy.Rows[0].Place == copy.Inside);
        Assert.NotSame(holder.Runtime, copy.Runtime);
    }

    [Fact]
    public void Searches_skip_what_is_inactive_also_in_templates()
    {
        using TempFolder folder = new();
        var before = App.ContentFolder;
        App.ContentFolder = folder.Path;
        // Two spaces of indentation make one level, so Off and On are children of Root, each with
        // a Holder.
        folder.Write("T.template", "object Root\n  object Off\n    active: false\n    Holder\n  object On\n    Holder\n");
        var template = Resources.Load<SceneObject>("T")!;
        App.ContentFolder = before;
        foreach (var o in new[] { template, Objects.Copy(template) })
        {
            Assert.Equal("On", o.GetInChildren<Holder>()!.Name);
            Assert.Equal(["Off", "On"], o.AllInChildren<Holder>(inactive: true).ConvertAll(h => h.Name));
            // An inactive object finds nothing even when the search starts at itself.
            Assert.Empty(o.Transform.Find("Off")!.Object.AllInChildren<Holder>());
        }
    }

    /// <summary>
    /// Found by reflection, so a new public component is tested without being listed. Transform is
    /// left out, and names are passed as text.
    /// </summary>
    public static IEnumerable<object[]> EngineComponents => typeof(Component).Assembly.GetTypes()
        .Where(t => t.IsSubclassOf(typeof(Component)) && t != typeof(Transform) && t is { IsAbstract: false, IsPublic: true }).Select(t => new object[] { t.FullName! });

    [Theory]
    [MemberData(nameof(EngineComponents))]
    public void Every_component_of_the_engine_can_be_written_in_a_template_and_copied(string type)
    {
        using TempFolder folder = new();
        var before = App.ContentFolder;
        App.ContentFolder = folder.Path;
        folder.Write("T.template", $"object Root\n  RectTransform\n  {type}\n");
        using Logged log = new();
        var template = Resources.Load<SceneObject>("T")!;
        App.ContentFolder = before;
        // The second copy is made from a live object, not a template, so both sources are covered.
        var live = Objects.Copy(Objects.Copy(template));
        FrameLoop.Step(0.02f);
        Objects.DestroyNow(live);
        // Failures in hooks go to the log and do not reach the test as exceptions, so an empty log
        // is the real check here.
        Assert.Empty(log.Lines);
        Assert.Contains(template.Components, c => c.GetType().FullName == type);
    }

    [Fact]
    public void What_is_made_below_a_destroyed_parent_stands_at_the_root_of_the_scene()
    {
        var gone = new SceneObject("gone").Transform;
        SceneObject source = new("source");
        // The variable still holds a reference to the destroyed transform; the constructor and
        // both forms of Copy must treat it like no parent.
        Objects.DestroyNow(gone.Object);
        var made = new[] { new SceneObject("made", gone), Objects.Copy(source, gone), Objects.Copy(source, Vector3.One, Quaternion.Identity, gone) };
        Assert.All(made, o => Assert.True(o.ActiveInHierarchy && o.Transform.Parent is null && o.Scene == Scenes.Active));
    }
}
