/*
 * Keeps a diary of the hooks that run on one disc and compares it with the expected order. The
 * Diary component reports each event through its Write callback, which adds to the shared list and
 * redraws the page from it. Four buttons activate, deactivate, count and destroy, and the steps
 * press them as a user would, each check relying on the lines left by the steps before it.
 */
using System.Collections.Generic;
using Gallery.Interface;
using Looks;
using Platform.Core;
using Platform.Interface;
using Platform.Text;

namespace Gallery.Basics;

/// <summary>What happens to a component from its making to its end, in order.</summary>
public sealed class LifeCycle : InterfaceScene
{
    readonly List<string> lines = [];

    public override string Title => "对象的一生 · hooks, routines, destruction";

    protected override void Build()
    {
        base.Build();
        SceneObject left = Picture(Root, "Left", 190, 60, 400, 600, Skin.Sheet()).Object, right = Picture(Root, "Right", 640, 60, 450, 600, Skin.Sheet()).Object;
        var page = Text(right, "", 40, 30, 370, 540, 20, TextAlign.UpperLeft);
        var body = Picture(left, "Body", 125, 60, 150, 150, Skin.Disc(), Palette.Jade);
        // Switched off before the diary is added, so that no hook runs until Write is set.
        body.Object.SetActive(false);
        var diary = body.Object.Add<Diary>();
        diary.Write = line =>
        {
            lines.Add(line);
            page.Text = string.Join('\n', lines);
        };
        Button show = Button(left, "激活", 60, 300), hide = Button(left, "停用", 220, 300), count = Button(left, "协程", 60, 370), end = Button(left, "销毁", 220, 370);
        show.OnClick.Add(() => body.Object.SetActive(true));
        hide.OnClick.Add(() => body.Object.SetActive(false));
        count.OnClick.Add(() => diary.Run(diary.Count()));
        end.OnClick.Add(() =>
        {
            Objects.Destroy(body.Object);
            // Destruction waits for the frame's end, so the body still counts as existing here.
            // The line goes to the list alone; the page shows it with the next hook's report.
            lines.Add(body ? "doomed, still there" : "gone too early");
        });

        Check("an inactive object sleeps", () => lines.Count == 0);
        Do("activate it", () => Hand.Click(show));
        Check("it wakes in order", () => string.Join(' ', lines) == "OnCreate OnEnable OnStart OnUpdate …");
        Do("start a routine", () => Hand.Click(count));
        WaitUntil("it counts to three and waits for the frame's end", () => lines[^1] == "end of the frame");
        Do("deactivate it", () => Hand.Click(hide));
        Do("activate it again", () => Hand.Click(show));
        // OnEnable as the last line also shows that OnStart did not run a second time.
        Check("it was created only once", () => lines.FindAll(l => l == "OnCreate").Count == 1 && lines[^1] == "OnEnable");
        Do("destroy it", () => Hand.Click(end));
        Check("it was there until the frame's end, now it is none", () => string.Join(' ', lines).EndsWith("doomed, still there OnDisable OnDestroy") && body == null);
    }
}
