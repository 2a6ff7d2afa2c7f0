/*
 * Schedules effects, moves them and pools their objects. Play and Keep only add entries to shown;
 * OnLateUpdate takes an object when an entry's time has come, places it through Put and returns it
 * through Rest when the entry ends. Stop doesn't remove anything itself but sets an end, which the
 * next late update acts on. Objects rest by path, so effects with the same path share them.
 */
namespace Gallery.Battles;

using System.Collections.Generic;
using System.Numerics;
using DataProperty;
using Engine;
using Platform.Files;
using Platform.Objects;

/// <summary>Shows the effects that the tables name. Their objects serve again and again.</summary>
sealed class Spells : Script
{
    const float Flight = 0.18f;

    /// <summary>One effect on its way: on whom, towards whom, when.</summary>
    sealed class Shown
    {
        public required EffectInfo Info;
        public required Fighter On;
        public Fighter? Goal;
        /// <summary>
        /// Null until the effect begins, so an entry that is dropped earlier has nothing to give
        /// back.
        /// </summary>
        public SceneObject? Object;
        public float Begin, End;
        public int Buff;
    }

    readonly Dictionary<string, EffectInfo?> known = [];
    /// <summary>
    /// Each object in here is inactive and in no entry of shown.
    /// </summary>
    readonly Dictionary<string, Stack<SceneObject>> resting = [];
    readonly List<Shown> shown = [];

    /// <param name="seconds">From now until it strikes.</param>
    public void Play(string[]? names, Fighter caster, Fighter? target, float seconds = 0)
    {
        foreach (string name in names ?? [])
        {
            if (Find(name) is not { } info) continue;
            if (info.Force && target is null) continue;
            // What flies starts early so as to arrive at the strike: half a second ahead, it
            // leaves after 0.32 seconds and lands at 0.5. Other effects begin with the strike.
            float begin = Time.Now + seconds - (info.Force ? Flight : 0);
            // Without a target, even an effect meant for one falls back to the caster.
            Fighter on = info.Attach == (int)EffectAtachType.Target && target is not null ? target : caster;
            shown.Add(new() { Info = info, On = on, Goal = info.Force ? target : null, Begin = begin, End = begin + (info.Force ? Flight : info.Life) });
        }
    }

    /// <summary>As long as the buff lasts.</summary>
    public void Keep(int buff, Fighter owner)
    {
        foreach (string name in DataListManager.Inst.GetData("BattleBuffEffect", buff)?.Get("Effect")?.Split("||") ?? [])
            if (Find(name) is { } info) shown.Add(new() { Info = info, On = owner, Begin = Time.Now, End = float.MaxValue, Buff = buff });
    }

    public void Stop(int buff, Fighter owner)
    {
        foreach (Shown s in shown)
        {
            // Effects from Play have a finite end, and so do those already stopped; both are
            // passed over.
            if (s.Buff != buff || s.On != owner || s.End < float.MaxValue) continue;
            s.End = Time.Now;
            break;
        }
    }

    protected override void OnLateUpdate()
    {
        // Runs backwards, so that RemoveAt doesn't shift entries still to be visited.
        for (int i = shown.Count - 1; i >= 0; i--)
        {
            Shown s = shown[i];
            if (s.Begin > Time.Now) continue;
            // Only kept effects end with their owner's death; the others play out on the body as
            // long as it exists.
            if (s.End <= Time.Now || !s.On.Exists() || s.End == float.MaxValue && s.On.IsDead)
            {
                if (s.Object is { } over) Rest(s.Info.Path, over);
                shown.RemoveAt(i);
                continue;
            }
            s.Object ??= Take(s.Info.Path);
            // Placed before it is switched on, or a reused object would flash up where it was
            // last.
            Put(s, s.Object.Transform);
            s.Object.SetActive(true);
        }
    }

    static void Put(Shown s, Transform place)
    {
        if (s.Goal.Exists())
        {
            // Both ends are taken anew each frame, so the flight follows a moving goal; after 0.09
            // of 0.18 seconds it is halfway.
            Vector3 from = s.On.Chest + s.On.Transform.Forward * 0.5f, to = s.Goal.Chest;
            place.Position = Vector3.Lerp(from, to, (Time.Now - s.Begin) / Flight);
            place.LookAt(to);
            return;
        }
        // What bursts does so on the body, what glows round somebody stands with him.
        place.Position = s.Info.TargetDummy.Length > 0 ? s.On.Chest : s.On.Transform.Position;
        place.Rotation = s.On.Transform.Rotation;
        // A fighter 2.3 high gets the effect at its own size, one of 4.6 at double.
        place.LocalScale = new(s.On.Height / 2.3f);
    }

    EffectInfo? Find(string name)
    {
        if (known.TryGetValue(name, out EffectInfo? info)) return info;
        // A missing row is remembered as null, so an unknown name is searched for only once.
        return known[name] = DataListManager.Inst.GetData("BattleEffect", name) is { } row ? DataWrapper.ParseBattleEffect(row) : null;
    }

    SceneObject Take(string path)
    {
        if (resting.TryGetValue(path, out Stack<SceneObject>? idle) && idle.TryPop(out SceneObject? used)) return used;
        // Without a template an empty object stands in, and the callers needn't treat that case
        // apart.
        SceneObject made = Resources.Load<SceneObject>("Effect/" + path) is { } template ? Objects.Copy(template, Transform) : new SceneObject(path, Transform);
        made.SetActive(false);
        return made;
    }

    void Rest(string path, SceneObject used)
    {
        used.SetActive(false);
        if (!resting.TryGetValue(path, out Stack<SceneObject>? idle)) resting[path] = idle = new();
        idle.Push(used);
    }
}
