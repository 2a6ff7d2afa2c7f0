/*
 * Holds what the battle says of one fighter and turns it into position, facing and clips. Move,
 * Act, Die and the like only store goals, queued clips and flags; OnUpdate reads them each frame,
 * moves the body and picks one clip for Show. The queue of acts has precedence over running and
 * standing, and death over all of them. Enter should come before the first update, as it sets the
 * starting place without a walk.
 */
using System.Linq;
using ServerModels;

namespace Today;

/// <summary>One fighter as the records tell of it. It is led by them and decides nothing.</summary>
sealed class Fighter : Script
{
    // The run clips fit this speed.
    const float RunSpeed = 3.6f, TurnSpeed = 12;

    public int BaseId;
    public bool IsFoe, IsSteered;
    public long Hp, MaxHp;
    /// <summary>Of the ground that the body covers.</summary>
    public float Radius = 0.6f;
    /// <summary>How far it is shown beside the place where the rules have it.</summary>
    public Vector2 Aside;
    /// <summary>In the party, from 1.</summary>
    public int Place;
    /// <summary>Years of the soul rings.</summary>
    public int[] Rings = [];
    /// <summary>Its sounds are called "Model_clip".</summary>
    public string Model = "";
    public Voices Voices = null!;
    /// <summary>Only heroes have them.</summary>
    public SkillSet? Skills;

    /// <summary>
    /// The front clip is shown until its time has passed; the times are points on Time.Now, not
    /// durations.
    /// </summary>
    readonly Queue<(string Clip, float Until)> acts = new();
    AnimController body = null!;
    AnimController[] weapons = [];
    HashSet<string> clips = [];
    /// <summary>
    /// The ground position the rules give, where it is heading, and the error still shown on top,
    /// which fades away.
    /// </summary>
    Vector2 at, goal, lag;
    float speed, turn;
    /// <summary>
    /// The clip that was asked for, not the substitute Show may have played for it.
    /// </summary>
    string shown = "";

    public Aura Aura { get; private set; } = null!;
    public bool IsDead { get; private set; }
    /// <summary>What is left of it, 0 to 1.</summary>
    public float Life => MaxHp > 0 ? Math.Clamp((float)Hp / MaxHp, 0, 1) : 0;
    public List<int> Buffs { get; } = [];
    /// <summary>Grows with each buff that comes or goes.</summary>
    public int BuffChanges { get; private set; }
    /// <summary>From the feet to above the head.</summary>
    public float Height { get; private set; } = 2.1f;
    public Vector3 Head => Transform.Position + new Vector3(0, Height, 0);
    public Vector3 Chest => Transform.Position + new Vector3(0, Height * 0.6f, 0);

    protected override void OnCreate()
    {
        Aura = Object.Add<Aura>();
        var all = Object.AllInChildren<AnimController>(true);
        body = all[0];
        weapons = [.. all.Skip(1)];
        // Without a controller the set stays empty, and Show falls back to its substitute clips.
        clips = body.Controller.OrNull() is { } c ? [.. c.Clips.Select(static clip => clip.Name)] : [];
        if (Object.AllInChildren<Transform>(true).FirstOrDefault(static t => t.Name == "Dummy_Head") is { } head)
            Height = head.Position.Y - Transform.Position.Y + 0.45f;
    }

    public void Enter(Vector2 place, Vector2 look)
    {
        at = goal = place;
        turn = Angle(look);
        Transform.Position = new(at.X, 0, at.Y);
        Transform.EulerAngles = new(0, turn, 0);
    }

    /// <summary>
    /// If the body is at x 3 and the record starts at 2.5, lag grows by 0.5, so the picture stays
    /// at 3 for now. OnUpdate then shrinks lag to about 37% in 0.1 seconds.
    /// </summary>
    public void Move(Vector2 from, Vector2 to, float perSecond)
    {
        // What was shown a little wrong glides into place.
        lag += at - from;
        (at, goal, speed) = (from, to, perSecond);
        // A tiny step has no reliable direction. Stop passes the same point twice, so it keeps the
        // old facing.
        if (Vector2.Distance(from, to) > 0.05f) turn = Angle(to - from);
    }

    public void Stop(Vector2 place) => Move(place, place, 0);

    public void Look(Vector2 way)
    {
        if (way.LengthSquared() > 1e-4f) turn = Angle(way);
    }

    /// <summary>
    /// With a loop, a skill of 2 seconds, a start clip of 0.5 and an end clip of 0.4 gives ends at
    /// 0.5, 1.6 and 2 seconds from now. A missing end clip has length 0, so the loop fills the
    /// rest.
    /// </summary>
    public void Act(SkillModel skill)
    {
        acts.Clear();
        float now = Time.Now, end = now + skill.DuringTime;
        if (skill.LoopAnim is { } loop)
        {
            var last = skill.EndAnim is { } final ? LengthOf(final) : 0;
            acts.Enqueue((skill.StartAnim!, now + LengthOf(skill.StartAnim!)));
            acts.Enqueue((loop, end - last));
            if (last > 0) acts.Enqueue((skill.EndAnim!, end));
        }
        else acts.Enqueue((skill.StartAnim ?? "attack1", end));
        // Forgetting the shown clip makes Show start it afresh when the same attack comes twice
        // running.
        shown = "";
    }

    public void ChangeBuff(int buff, bool comes)
    {
        BuffChanges++;
        if (comes) Buffs.Add(buff);
        else Buffs.Remove(buff);
    }

    public void Arrive(float seconds) => acts.Enqueue(("born", Time.Now + seconds));

    /// <summary>
    /// It waits behind a running act and then does not run out; only Act or Die clears it.
    /// </summary>
    public void Win() => acts.Enqueue(("win", float.MaxValue));

    /// <summary>
    /// Zero life and leaving can both call this, so the second call changes nothing.
    /// </summary>
    public void Die()
    {
        if (IsDead) return;
        IsDead = true;
        goal = at;
        acts.Clear();
    }

    public void Rise() => IsDead = false;

    protected override void OnUpdate()
    {
        var way = goal - at;
        float left = way.Length(), step = speed * Time.Delta;
        // Taking the goal when the step reaches it prevents overshooting, and also avoids dividing
        // by zero when standing there already.
        at = left <= step ? goal : at + way / left * step;
        lag *= MathF.Exp(-10 * Time.Delta);
        Transform.Position = new(at.X + lag.X + Aside.X, 0, at.Y + lag.Y + Aside.Y);
        // The remainder lies between -180 and 180, so a turn from 350 to 10 degrees goes 20
        // forward and not 340 back.
        var rest = MathF.IEEERemainder(turn - Transform.EulerAngles.Y, 360);
        Transform.EulerAngles = new(0, Transform.EulerAngles.Y + rest * (1 - MathF.Exp(-TurnSpeed * Time.Delta)), 0);
        while (acts.TryPeek(out var act) && act.Until <= Time.Now) acts.Dequeue();
        var runs = left > step && speed > 0;
        Show(IsDead ? "died" : acts.TryPeek(out var now) ? now.Clip : runs ? "arun" : "astd");
        // The clip keeps pace with the ground: at speed 5.4 it plays 1.5 times as fast.
        body.Speed = runs && shown == "arun" ? speed / RunSpeed : 1;
    }

    void Show(string clip)
    {
        if (clip == shown) return;
        shown = clip;
        var known = clips.Contains(clip) ? clip : clip switch { "arun" => "run", "astd" or "died" => "idle", _ => "wave" };
        if (clip is not ("arun" or "astd")) Voices.Play($"{Model}_{clip}");
        // The fade is passed as a share of the clip: 0.08 seconds on a 0.8 second clip gives 0.1.
        // The floor keeps a missing clip of length 0 from dividing by zero.
        float fade = clip is "arun" or "astd" ? 0.18f : 0.08f, length = MathF.Max(0.1f, LengthOf(known));
        body.CrossFade(known, fade / length);
        foreach (var weapon in weapons) weapon.Play(known);
    }

    float LengthOf(string clip) => body.Controller.OrNull()?.Clips.FirstOrDefault(c => c.Name == clip)?.Length ?? 0;

    /// <summary>
    /// Measured from the second axis, in degrees: (0, 1) gives 0 and (1, 0) gives 90, as a turn
    /// about the upright axis needs.
    /// </summary>
    static float Angle(Vector2 way) => MathF.Atan2(way.X, way.Y) * 180 / MathF.PI;
}
