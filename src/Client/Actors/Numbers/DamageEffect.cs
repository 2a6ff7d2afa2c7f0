/*
 * Collects the numbers that one fighter should show and lets them out over time. The Add methods
 * only store records; Process, given the frame's time, hands those that are due to the Start
 * methods. Each of these takes a DamageTips from the pool through Take, fills it and passes it to
 * Play, which either animates it or sends it straight back. Hits wait in a list for their own
 * StartTime, while the queues release one record per tick of a timer. The clock mTimeline grows
 * only in Process, so without those calls nothing comes due.
 */
namespace Engine;

/// <summary>Shows the numbers over one actor, one after the other where many come at once. Its actor drives it.</summary>
public class DamageEffect : Script
{
    // Seconds between two numbers of one stream.
    const float BuffHurtInterval = 0.2f, Interval = 0.3f;

    /// <summary>
    /// A list and not a queue, since a hit added later with a shorter delay can be due first.
    /// </summary>
    readonly List<DamageEffectInfo> damageList = [];
    readonly Queue<DamageEffectInfo> buffHurtQueue = [], addHpQueue = [];
    readonly Queue<BuffEffectInfo> buffQueue = [];
    readonly Queue<NatureEffectInfo> natureQueue = [];
    readonly Queue<EnergyEffectInfo> energyQueue = [];
    /// <summary>
    /// The side that each kind took last, true for left. A kind not yet listed gives false, so its
    /// first number goes right, the second left, the third right.
    /// </summary>
    readonly Dictionary<DamageEffectType, bool> locationDic = [];
    // The first heal comes a little sooner than the next ones.
    float mTimeline, time, addHpTime = 0.1f, buffHurtTimer;

    public void AddDamaageEffect(Actor target, long damage, DamageEffectType damageEffectType, float delay = 0, int damageType = 0, bool isLoud = true) =>
        damageList.Add(Hit(target, damage, damageEffectType, delay, damageType, isLoud));

    /// <summary>Damage over time.</summary>
    public void AddDamaageBuffHurtEffect(Actor target, long damage, DamageEffectType damageEffectType, float delay = 0, int damageType = 0) =>
        buffHurtQueue.Enqueue(Hit(target, damage, damageEffectType, delay, damageType));

    public void AddHpEffect(Actor target, long damage, DamageEffectType damageEffectType, float delay = 0, int damageType = 0) =>
        addHpQueue.Enqueue(Hit(target, damage, damageEffectType, delay, damageType));

    public void AddNatureEffect(Actor target, long nature, DamageEffectType damageEffectType, int natureType) =>
        natureQueue.Enqueue(new() { target = target, nature = nature, damageEffectType = damageEffectType, natureType = natureType });

    public void AddEnergyEffect(Actor target, long energy, DamageEffectType damageEffectType) =>
        energyQueue.Enqueue(new() { target = target, energy = energy, damageEffectType = damageEffectType });

    public void AddBuffEffect(Actor target, int buffId, DamageEffectType damageEffectType, float delay = 0, int damageType = 0) =>
        buffQueue.Enqueue(new() { target = target, buffId = buffId, damageEffectType = damageEffectType });

    public void RemoveDamaageEffect(DamageEffectInfo info) => damageList.Remove(info);

    public void Process(float delta)
    {
        mTimeline += delta;
        for (var i = 0; i < damageList.Count;)
        {
            // StartDamage removes the record, so the next one slides into index i and i must stay.
            // If it no longer removed the record, this loop would not end.
            if (damageList[i].StartTime <= mTimeline) StartDamage(damageList[i]);
            else i++;
        }
        // IsDue stands first so that the timer runs on while the queue is empty. BitIncrement
        // gives the next float above 0.2, so a timer at exactly 0.2f is not due yet.
        if (IsDue(ref buffHurtTimer, delta, MathF.BitIncrement(BuffHurtInterval)) && buffHurtQueue.TryDequeue(out var hurt)) StartBuffHurt(hurt);
        if (IsDue(ref time, delta, Interval))
        {
            // One tick serves these three queues, with at most one record from each.
            StartBuffQueue();
            StartNatureQueue();
            StartEnergyQueue();
        }
        if (IsDue(ref addHpTime, delta, Interval)) StartAddHpQueue();
    }

    public void StartDamage(DamageEffectInfo info)
    {
        RemoveDamaageEffect(info);
        Show(info, false);
    }

    public void StartBuffHurt(DamageEffectInfo info) => Show(info, true);

    /// <summary>
    /// A heal carries negative damage, which DamageTips turns round: -50 reads +50.
    /// </summary>
    public void StartAddHp(DamageEffectInfo info) => Show(info, false);

    public void StartNature(Actor target, long nature, DamageEffectType damageEffectType, int natureType)
    {
        // A change of 0 takes nothing from the pool, except for the miss kinds, which have no
        // value to write.
        var tips = nature == 0 && !IsMiss(damageEffectType) ? null : Take(target, damageEffectType);
        // Only UPDATENATURE writes a value here; when SetNature finds no row, Play recycles the
        // number.
        if (tips != null) Play(tips, damageEffectType, damageEffectType != DamageEffectType.UPDATENATURE || tips.SetNature(nature, natureType));
    }

    /// <summary>
    /// Despite its name it shows one number at once; the overload without parameters takes a record
    /// from the queue and calls this one.
    /// </summary>
    public void StartEnergyQueue(Actor target, long energy, DamageEffectType damageEffectType)
    {
        var tips = energy == 0 && !IsMiss(damageEffectType) ? null : Take(target, damageEffectType);
        if (tips != null) Play(tips, damageEffectType, damageEffectType != DamageEffectType.UPDATEENERGY || tips.SetEnergy(energy));
    }

    public void StartBuff(Actor target, DamageEffectType damageEffectType, int buffType)
    {
        var tips = damageEffectType == DamageEffectType.BUFF ? Take(target, damageEffectType) : null;
        if (tips != null) Play(tips, damageEffectType, tips.SetBuff(buffType));
    }

    public void StartBuffQueue()
    {
        if (buffQueue.TryDequeue(out var next)) StartBuff(next.target, next.damageEffectType, next.buffId);
    }

    public void StartNatureQueue()
    {
        if (natureQueue.TryDequeue(out var next)) StartNature(next.target, next.nature, next.damageEffectType, next.natureType);
    }

    public void StartEnergyQueue()
    {
        if (energyQueue.TryDequeue(out var next)) StartEnergyQueue(next.target, next.energy, next.damageEffectType);
    }

    public void StartAddHpQueue()
    {
        if (addHpQueue.TryDequeue(out var next)) StartAddHp(next);
    }

    static bool IsMiss(DamageEffectType kind) => kind is DamageEffectType.PLAYER_MISS or DamageEffectType.ENEMY_MISS;

    static bool IsDue(ref float timer, float delta, float interval)
    {
        timer += delta;
        if (timer < interval) return false;
        // What ran over the interval is dropped, so a frame of 1 second still releases one number,
        // not three.
        timer = 0;
        return true;
    }

    DamageEffectInfo Hit(Actor target, long damage, DamageEffectType kind, float delay, int damageType, bool isLoud = false) =>
        new() { target = target, damage = damage, damageEffectType = kind, StartTime = mTimeline + delay, damageType = damageType, IsLoud = isLoud };

    void Show(DamageEffectInfo info, bool isOverTime)
    {
        var kind = info.damageEffectType;
        var tips = Take(info.target, kind);
        if (tips == null) return;
        tips.Object.Get<NumberRoom>().OrNull()?.SetLoud(info.IsLoud);
        if (isOverTime) tips.SetBuffHurt(kind, info.damage);
        else if (!IsMiss(kind)) tips.SetDamage(info.damage);
        Play(tips, kind, true);
    }

    static DamageTips? Take(Actor target, DamageEffectType kind)
    {
        var made = DamageTipsFactory.Take(kind);
        var tips = made.OrNull()?.Object.Get<DamageTips>();
        if (tips != null) tips.Init(target, 0, 0, made!);
        return tips;
    }

    void Play(DamageTips tips, DamageEffectType kind, bool hasContent)
    {
        // The side is asked for only here, so a number with nothing to show does not use up a
        // turn.
        if (hasContent) tips.DoAnimation(kind, GetIsLeftByType(kind));
        else tips.Recycle();
    }

    // Numbers of one kind drift right and left in turn.
    bool GetIsLeftByType(DamageEffectType kind) => locationDic[kind] = locationDic.TryGetValue(kind, out var isLeft) && !isLeft;
}
