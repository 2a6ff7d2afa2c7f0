using Engine;
using ServerShared;

namespace Today;

/// <summary>Shows the effects that the tables name. Their objects serve again and again.</summary>
sealed class Spells : Script
{
    /// <summary>Size of what a plain attack and a skill show.</summary>
    public const float Small = 0.62f, Large = 0.85f;

    /// <summary>Life of an effect that somebody must end.</summary>
    const float Endless = 99999;
    // Seconds.
    const float Flight = 0.18f, Boon = 1.4f, BetweenBursts = 0.22f;
    /// <summary>How far a stroke reaches by itself.</summary>
    const float Stroke = 1.3f;
    const float Largest = 1.5f;

    /// <summary>One effect on its way: on whom, towards whom, when.</summary>
    sealed class Shown
    {
        public required EffectInfo Info;
        public required Fighter On;
        public Fighter? Goal;
        public SceneObject? Object;
        public float Begin, End, Size = 1;
        /// <summary>From the middle of the body to the side that was struck.</summary>
        public Vector3 Side;
        /// <summary>From who strikes to where the blow lands.</summary>
        public Vector3 Ahead;
        public int Buff;
    }

    public Voices Voices = null!;

    readonly Dictionary<string, EffectInfo?> known = [];
    readonly Dictionary<string, Stack<SceneObject>> resting = [];
    readonly List<Shown> shown = [];

    /// <param name="seconds">From now until it strikes.</param>
    public void Play(string[]? names, Fighter caster, Fighter? target, float seconds = 0, float size = 1)
    {
        foreach (var name in names ?? [])
        {
            if (Find(name) is not { } info) continue;
            if (info.Force && target is null) continue;
            var begin = Time.Now + seconds - (info.Force ? Flight : 0);
            var on = info.Attach == (int)EffectAtachType.Target && target is not null ? target : caster;
            var life = info.Force ? Flight : info.Life >= Endless ? Boon : info.Life;
            var ahead = info.ForwardCaster && !info.Force && on == caster ? Reach(caster, target) : default;
            shown.Add(new() { Info = info, On = on, Goal = info.Force ? target : null, Begin = begin, End = begin + life, Size = size, Ahead = ahead });
        }
    }

    /// <summary>On the side of the target that its enemy faces; one at a time, or nobody would see the target.</summary>
    public void Burst(string[]? names, Fighter caster, Fighter target)
    {
        if (shown.Exists(s => s.On == target && s.Side != default && s.Begin > Time.Now - BetweenBursts)) return;
        var before = shown.Count;
        Play(names, caster, target, 0, Small);
        var way = caster.Transform.Position - target.Transform.Position;
        for (var i = before; i < shown.Count; i++) shown[i].Side = Vector3.Normalize(way + new Vector3(0, 0, 0.01f)) * target.Radius * 0.8f;
    }

    /// <summary>What harms shows as long as the buff lasts, a boon when it comes.</summary>
    public void Keep(int buff, Fighter owner)
    {
        var end = BuffLibrary.GetBuffModel(buff)?.Debuff == true ? float.MaxValue : Time.Now + Boon;
        foreach (var name in DataListManager.Inst.GetData("BattleBuffEffect", buff)?.Get("Effect")?.Split("||") ?? [])
            if (Find(name) is { } info && !shown.Exists(s => s.Info == info && s.On == owner && s.Buff != 0 && s.End < float.MaxValue))
                shown.Add(new() { Info = info, On = owner, Begin = Time.Now, End = end, Buff = buff });
    }

    public void Stop(int buff, Fighter owner)
    {
        foreach (var s in shown)
        {
            if (s.Buff != buff || s.On != owner || s.End < float.MaxValue) continue;
            s.End = Time.Now;
            break;
        }
    }

    protected override void OnLateUpdate()
    {
        for (var i = shown.Count - 1; i >= 0; i--)
        {
            var s = shown[i];
            if (s.Begin > Time.Now) continue;
            if (s.End <= Time.Now || !s.On.Exists() || s.End == float.MaxValue && s.On.IsDead)
            {
                if (s.Object.OrNull() is { } over) Rest(s.Info.Path, over);
                shown.RemoveAt(i);
                continue;
            }
            // Several buffs that look the same show once.
            if (s.Buff != 0 && s.Object == null && IsDoubled(s)) continue;
            if (s.Object == null && s.Info.PlayAudio) Voices.Play(s.Info.Name);
            s.Object = s.Object.OrNull() ?? Take(s.Info.Path);
            Put(s, s.Object.Transform);
            s.Object.SetActive(true);
        }
    }

    bool IsDoubled(Shown s)
    {
        foreach (var other in shown)
            if (other.Object != null && other.Buff != 0 && other.On == s.On && other.Info == s.Info) return true;
        return false;
    }

    static Vector3 Reach(Fighter caster, Fighter? target)
    {
        if (target is null) return default;
        var way = target.Transform.Position - caster.Transform.Position;
        float length = way.Length(), free = length - target.Radius - Stroke;
        return free > 0 ? way * (free / length) : default;
    }

    static void Put(Shown s, Transform place)
    {
        if (s.Goal.Exists())
        {
            Vector3 from = s.On.Chest + s.On.Transform.Forward * 0.5f, to = s.Goal.Chest;
            place.Position = Vector3.Lerp(from, to, (Time.Now - s.Begin) / Flight);
            place.LookAt(to);
            return;
        }
        // What bursts does so on the body, what glows round somebody stands with him.
        place.Position = (s.Info.TargetDummy.Length > 0 ? s.On.Chest : s.On.Transform.Position) + s.Side + s.Ahead;
        // The back of what does not turn with him is away from the player.
        place.Rotation = s.Info.ForwardCaster ? s.On.Transform.Rotation : Quaternion.Identity;
        place.LocalScale = new(MathF.Min(s.On.Height / 2.3f, Largest) * s.Size);
    }

    EffectInfo? Find(string name)
    {
        if (known.TryGetValue(name, out var info)) return info;
        return known[name] = DataListManager.Inst.GetData("BattleEffect", name) is { } row ? DataWrapper.ParseBattleEffect(row) : null;
    }

    SceneObject Take(string path)
    {
        if (resting.TryGetValue(path, out var idle) && idle.TryPop(out var used)) return used;
        var made = Resources.Load<SceneObject>("Effect/" + path) is { } template ? Objects.Copy(template, Transform) : new SceneObject(path, Transform);
        made.SetActive(false);
        return made;
    }

    void Rest(string path, SceneObject used)
    {
        used.SetActive(false);
        if (!resting.TryGetValue(path, out var idle)) resting[path] = idle = new();
        idle.Push(used);
    }
}
