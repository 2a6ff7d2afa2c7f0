/*
 * Stands in for an actor in tests of the engines. Tests set Foe and Hit to decide what the engines
 * find, and read Asked and GivenBack to see what they requested.
 */
using System.Collections.Generic;

namespace Client.Tests;

/// <summary>An actor with nothing but its engines: it notes what it is asked to play.</summary>
sealed class Figure : BaseActor
{
    public readonly List<string> Asked = [];
    public readonly List<SceneObject?> GivenBack = [];
    public BaseActor? Foe;
    public Transform? Hit;

    public static Figure At(Vector3 place)
    {
        var figure = new SceneObject("figure").Add<Figure>();
        figure.Transform.Position = place;
        return figure;
    }

    public override BaseActor? GetBaseTarget() => Foe;
    public override Transform? GetNearestDummyHit(BaseActor? attacker) => Hit;
    public override void RecycleDynamicHit(SceneObject? obj) => GivenBack.Add(obj);
    public override void StopAnim() => Asked.Add("stop");

    /// <summary>
    /// Nothing is played: the name is noted and the length returned is 0, so times must come from
    /// the animation's row.
    /// </summary>
    public override float PlayAnim(string animID, bool isForced, bool isFromEngine)
    {
        Asked.Add(animID);
        return 0;
    }
}
