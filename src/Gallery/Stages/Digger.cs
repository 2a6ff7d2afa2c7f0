using System.Linq;
using CustomEventSystem;
using Platform.Collisions;
using Platform.Core;

namespace Gallery.Stages;

/// <summary>Plays the digging game like somebody who looks at the next thing on the way and jumps in time.</summary>
public sealed class Digger(SceneObject game)
{
    /// <summary>Seconds from the first press to the second, where one jump is too low.</summary>
    const float SecondPress = 0.3f;
    /// <summary>What one jump clears, in units above the ground; seconds ahead at which to press for more, and for less.</summary>
    const float OneJump = 150, Early = 0.46f, Late = 0.24f;

    readonly Transform runner = game.Transform.Find("Runner")!;
    readonly float ground = game.Transform.Find("Runner")!.LocalPosition.Y;
    float pressed = float.NegativeInfinity, last;
    bool isHigh;

    /// <summary>Call it before each frame.</summary>
    public void Look()
    {
        // Units a second, as they pass by.
        var strip = game.Transform.Child(0).LocalPosition.X;
        var speed = Time.Delta > 0 ? (last - strip) / Time.Delta : 0;
        last = strip;
        if (runner.LocalPosition.Y > ground)
        {
            if (isHigh && Time.Now - pressed > SecondPress) Press(false);
            return;
        }
        foreach (var thing in game.AllInChildren<SGTriggerCollider>().Where(thing => thing.triggerType == TriggerType.Barrier))
        {
            var area = thing.Object.Get<BoxCollider2D>()!;
            var way = game.Transform.ToLocal(area.Transform.Position).X - area.Size.X / 2 - runner.LocalPosition.X - runner.Object.Get<BoxCollider2D>()!.Size.X / 2;
            var mustFly = area.Offset.Y + area.Size.Y / 2 > OneJump;
            if (way > 0 && way < speed * (mustFly ? Early : Late)) Press(mustFly);
        }
    }

    void Press(bool isHigh)
    {
        (this.isHigh, pressed) = (isHigh, Time.Now);
        EventManager.Dispatch(EventConst.SHOVELGAME_JUMP);
    }
}
