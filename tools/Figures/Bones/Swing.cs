namespace Figures.Bones;

/// <summary>A strand in motion: every tip is a weight on a spring that pulls it to where the strand would be at rest.</summary>
sealed class Swing(Strand strand)
{
    const int Steps = 4;
    // The rest of a movement takes the strand with it, or each step would throw it over the head.
    const float Inertia = .5f;
    // Nor may a picture leave more of its length behind than this, or short locks fold over.
    const float MostBehind = .2f;

    readonly Vector3[] tips = new Vector3[strand.Bones.Length], speeds = new Vector3[strand.Bones.Length];
    Vector3 before;
    bool started;

    /// <param name="wave">Angle of the wind's waves.</param>
    public void Step(Stance s, float seconds, float wave, ReadOnlySpan<Capsule> body)
    {
        var root = s.Carry(strand.Anchor, strand.Line[0]);
        var behind = (root - before) * Inertia;
        float whole = 0;
        for (var i = 0; i < tips.Length; i++) whole += (strand.Line[i + 1] - strand.Line[i]).Length();
        if (behind.Length() > whole * MostBehind) behind = Unit(behind) * whole * MostBehind;
        for (var i = 0; i < tips.Length && started; i++) tips[i] += root - before - behind;
        before = root;
        for (var step = 0; step < (started ? Steps : 1); step++) Step(s, seconds / Steps, wave, body, whole, !started);
        started = true;
    }

    void Step(Stance s, float dt, float wave, ReadOnlySpan<Capsule> body, float whole, bool place)
    {
        var joint = s.Carry(strand.Anchor, strand.Line[0]);
        var turn = s.Turns[strand.Anchor];
        // What belongs to someone who lies falls to the ground.
        var lying = Smooth(.45f, .1f, Rotate(turn, Vector3.UnitY).Y);
        for (var i = 0; i < tips.Length; i++)
        {
            var rest = strand.Line[i + 1] - strand.Line[i];
            float length = rest.Length(), place01 = (i + 1f) / tips.Length;
            Vector3 way = Unit(Mix(Rotate(turn, rest), rest, strand.Free)), side = Across(V(.6f, .8f, .1f), way), other = Cross(way, side);
            var angle = wave + strand.Phase - i * 1.1f;
            way = Unit(way with { Y = Mix(way.Y, -.6f, lying) });
            way = Unit(way + (side * Sin(angle) + other * (.7f * Cos(angle))) * ((1 - .8f * lying) * strand.Flutter * (.4f + place01) * whole / length / tips.Length * 1.6f));
            var goal = joint + way * length;
            var pull = strand.Spring * Circle * (1 - .35f * place01);
            if (place) tips[i] = goal;
            else
            {
                speeds[i] += ((goal - tips[i]) * pull * pull - speeds[i] * pull * 1.15f) * dt;
                tips[i] += speeds[i] * dt;
            }
            var tip = joint + Unit(tips[i] - joint) * length;
            if (i > 0)
            {
                tip = joint + Soft(Rotate(turn, rest), tip - joint);
                if (!strand.Through) foreach (var c in body) tip = c.PushOut(tip);
            }
            if (tip.Y < .03f) tip.Y = .03f;
            tips[i] = tip;
            turn = Quaternion.Normalize(Arc(Rotate(turn, rest), tip - joint) * turn);
            s.Set(strand.Bones[i], joint, turn);
            joint += Unit(tip - joint) * length;
        }
    }

    // Cloth curves, it does not fold: no joint bends further than this.
    static Vector3 Soft(Vector3 before, Vector3 way)
    {
        const float most = .66f;
        var bend = Acos(Math.Clamp(Dot(Unit(before), Unit(way)), -1, 1));
        return bend <= most ? way : Rotate(Quaternion.Slerp(Quaternion.Identity, Arc(before, way), most / bend), Unit(before)) * way.Length();
    }
}
