/*
 * Shows three ways to change what a figure plays: a cross-fade, an override that puts another clip
 * under a state's name, and events in a clip that call a component. Add makes each figure with a
 * name tag that follows it. Build exchanges the controllers first and then queues the checks; the
 * steps are counted from the moment the third figure starts to run.
 */
using System.Numerics;
using Platform.Animation;
using Platform.Maths;
using Platform.Text;

namespace Gallery.World;

/// <summary>One figure changes its state softly, one plays another clip under the same name, one tells of its steps.</summary>
public sealed class Movements : WorldScene
{
    public override string Title => "动作 · cross-fades, overrides, events";

    protected override void Build()
    {
        base.Build();
        AnimController soft = Add("渐变", -3), other = Add("替换", 0), loud = Add("事件", 3);

        OverrideController own = new(other.Controller);
        // The state is still called "idle" but plays the third clip, "wave", as the check below
        // confirms.
        own["idle"] = other.Controller!.Clips[2];
        other.Controller = own;

        var steps = Text(Root, "", 900, 60, 300, 60, 30);
        var count = 0;
        var counter = loud.Object.Add<StepCounter>();
        counter.Tell = text => steps.Text = $"{text} {++count}";
        var run = Tapping(loud.Controller!.Clips[1]);
        // Only this figure gets the clip with events; the others go on with the shared one.
        loud.Controller = new OverrideController(loud.Controller) { ["run"] = run };
        loud.Play("run");

        var leg = soft.Transform.Find("Hips/LegL")!;
        var between = false;
        Do("fade from standing to running", () =>
        {
            soft.CrossFade("run", 0.6f);
            // Read at once, since the fade of 0.6 seconds may be over when the next step looks.
            between = soft.IsFading;
        });
        Check("it went through a mixture", () => between);
        // The end of the fade alone would not prove it: the leg must also have swung out.
        WaitUntil("it runs", () => !soft.IsFading && float.Abs(leg.LocalRotation.X) > 0.2f);
        Check("the state keeps its name with another clip", () => other.Current is { Name: "idle", Clip.Name: "wave" });
        WaitUntil("four steps were heard", () => count >= 4);
    }

    AnimController Add(string name, float x)
    {
        var figure = Figure(name, new(x, 0, -2), 200, Color.Parse("8FA6A3"));
        var place = Place(Root, name, 0, 0, 90, 30);
        // The pivot in the middle of the lower edge centres the tag above the point where NameTag
        // puts it.
        place.Pivot = new(0.5f, 0);
        Text(place.Object, name, 0, 0, 90, 30, 22, TextAlign.MiddleCenter);
        var tag = place.Object.Add<NameTag>();
        (tag.Owner, tag.Eye) = (figure.Transform, Eye);
        return figure.Get<AnimController>()!;
    }

    // Clips are shared: the events go into a copy.
    static AnimClip Tapping(AnimClip run)
    {
        var copy = run.Copy();
        // The event finds its method by name, so the figure needs a StepCounter, which Build adds.
        // Two events a round mean that four steps take two rounds.
        copy.Events.Add(new(0.1f, nameof(StepCounter.OnStep), "左"));
        copy.Events.Add(new(0.45f, nameof(StepCounter.OnStep), "右"));
        return copy;
    }
}
