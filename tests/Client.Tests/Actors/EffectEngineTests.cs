/*
 * Checks the life of effects: delay, place, end, and the reuse of their objects. A temporary
 * content folder holds one bare template, and Effect enters a row for it in the tables before the
 * factory builds the effect. Some tests go through the engine, whose clock moves with Process;
 * others call Start themselves and let Frames.Run bring the end. Prefab is the common measure: it
 * holds the object while the effect has one and is null after the end.
 */
using System.Linq;
using Engine;

namespace Client.Tests;

public sealed class EffectEngineTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly TempFolder folder = new();
    readonly Figure caster, target;
    readonly EffectEngine engine = new();

    public EffectEngineTests()
    {
        folder.Write("Effect/spark.template", "object spark");
        App.ContentFolder = folder.Path;
        caster = Figure.At(new(1, 0, 1));
        target = Figure.At(new(9, 0, 1));
        engine.SetCaster(caster);
        _ = GameObjectPoolManager.Inst;
        CharacterManager.Inst.ActorsNode.Position = default;
    }

    public void Dispose()
    {
        world.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void An_effect_starts_after_its_delays_and_ends_after_its_life()
    {
        var effect = Effect(new() { Path = "spark", Delay = 0.5f, Life = 1, Attach = 1 });
        effect.DynamicDelay = 0.25f;
        // The effect is added at 2 and due at 2 + 0.5 + 0.25 = 2.75. At exactly 2.75 its object
        // exists but is inactive; at 2.875 it shows. At 3.75, one life after the due time, it is
        // still there, and at 3.875 it is gone.
        engine.Process(2);
        engine.AddEff(effect);
        engine.Process(0.75f);
        Assert.False(effect.Prefab!.Object.ActiveSelf);
        engine.Process(0.125f);
        Assert.True(effect.Prefab!.Object.ActiveSelf && effect.Prefab.Transform.Parent == caster.Transform);
        engine.Process(0.875f);
        Assert.NotNull(effect.Prefab);
        engine.Process(0.125f);
        Assert.Null(effect.Prefab);
    }

    [Fact]
    public void One_that_is_shorter_than_its_first_frame_ends_in_it()
    {
        var effect = Effect(new() { Path = "spark", Life = 0.18f, Attach = 1 });
        engine.AddEff(effect);
        // A single step of 0.3 spans the whole life of 0.18, so start and end fall into one call
        // and no object may stay behind.
        engine.Process(0.3f);
        Assert.Null(effect.Prefab);
    }

    [Fact]
    public void What_is_asked_of_a_hidden_caster_comes_in_the_first_frame_in_which_it_is_back()
    {
        engine.Process(30);
        engine.OnCasterGone();
        var effect = Effect(new() { Path = "spark", Life = 1, Attach = 1 });
        engine.AddEff(effect);
        // This hidden second is as long as the effect's life. Were it counted, the effect would be
        // over at 1.02 and not show at all.
        engine.Process(1);
        engine.SetCaster(caster);
        engine.Process(0.02f);
        Assert.True(effect.Prefab?.Object.ActiveSelf);
    }

    /// <summary>
    /// The caster stands at x 1 and the target at x 9. Attach 1 and 2 choose the caster, 3 and 4
    /// the target; the odd ones follow, the even ones stay where they began. With ForwardCaster the
    /// even ones stand at x 0, whichever actor they name.
    /// </summary>
    [Theory]
    [InlineData(1, false, 1, true)]
    [InlineData(2, false, 1, false)]
    [InlineData(2, true, 0, false)]
    [InlineData(3, false, 9, true)]
    [InlineData(4, false, 9, false)]
    [InlineData(4, true, 0, false)]
    public void It_stands_where_its_row_says(int attach, bool forward, float x, bool follows)
    {
        caster.Foe = target;
        var effect = Effect(new() { Path = "spark", Life = 1, Attach = attach, ForwardCaster = forward });
        engine.PlayEffectIm(effect);
        Assert.Equal(x, effect.Prefab!.Transform.Position.X, 3);
        caster.Transform.Position += Vector3.UnitZ;
        target.Transform.Position += Vector3.UnitZ;
        // Both actors went from z 1 to z 2, so a follower is at 2 and one that stays is at 1. The
        // rows with x 0 have z 0 as well.
        Assert.Equal(follows ? 2f : x == 0 ? 0 : 1, effect.Prefab.Transform.Position.Z, 3);
    }

    [Fact]
    public void An_object_that_went_back_serves_others_undisturbed_and_the_hit_point_returns_once()
    {
        target.Hit = new SceneObject("DynamicHit_1", target.Transform).Transform;
        caster.Foe = target;
        var first = Effect(new() { Path = "spark", Life = 0.1f, Attach = 3, TargetDummy = "Dynamic" });
        first.Start();
        var shown = first.Prefab!;
        // The engine is not processed here; the frames alone carry the effect past its life of
        // 0.1, which returns both the object and the hit point.
        Frames.Run(0.2f);
        Assert.Equal([target.Hit.Object], target.GivenBack);
        var second = Effect(new() { Path = "spark", Life = 5, Attach = 1 });
        second.Start();
        Assert.Same(shown, second.Prefab);
        // The object now belongs to second. Ending first once more must neither hide it nor hand
        // the hit point back again.
        first.DestroyEffect();
        Assert.True(first.Prefab == null && second.Prefab!.Object.ActiveSelf);
        second.DestroyEffect();
        Assert.Single(target.GivenBack);
    }

    [Fact]
    public void Death_ends_all_but_those_that_outlive_it()
    {
        var actors = new SceneObject("actors").Transform;
        // The caster needs a parent, because an effect that outlives him is moved there.
        caster.Transform.SetParent(actors);
        var mortal = Effect(new() { Path = "spark", Life = 5, Attach = 1 });
        var lasting = Effect(new() { Path = "spark", Life = 5, Attach = 1, DeadExist = true });
        engine.PlayEffectIm(mortal);
        engine.PlayEffectIm(lasting);
        engine.End(BreakType.Dead);
        Assert.Null(mortal.Prefab);
        Assert.Same(actors, lasting.Prefab!.Transform.Parent);
        // DeadExist helps against death only: a stun ends this effect, as its row lacks
        // DissyExist.
        engine.End(BreakType.Dissy);
        Assert.Null(lasting.Prefab);
        // Whoever is stunned keeps what clings to him.
        var clinging = Effect(new() { Path = "spark", Life = 5, Attach = 1, DissyExist = true });
        engine.PlayEffectIm(clinging);
        engine.End(BreakType.Dissy);
        Assert.NotSame(actors, clinging.Prefab!.Transform.Parent);
    }

    [Fact]
    public void One_of_a_name_goes_at_a_time_and_with_the_caster_all_that_wait_or_never_end()
    {
        // ToArray is needed: Select is lazy, and without it each later pass would build new
        // effects and new rows.
        var effects = new[] { 1f, 1, 99999 }.Select(life => Effect(new() { Path = "spark", Name = "same", Life = life, Attach = 1 })).ToArray();
        foreach (var effect in effects) engine.PlayEffectIm(effect);
        var waiting = Effect(new() { Path = "spark", Delay = 1, Life = 1 });
        engine.AddEff(waiting);
        engine.Remove("same");
        Assert.Equal([false, true, true], effects.Select(effect => effect.Prefab != null));
        engine.OnCasterGone();
        // The one with a life of 1 may run out by itself. The one with 99999 has to go with the
        // caster, since nothing else would end it in time.
        Assert.Equal([false, true, false], effects.Select(effect => effect.Prefab != null));
        Assert.Null(waiting.Prefab);
    }

    [Fact]
    public void A_projectile_needs_a_target_and_flies_anew_with_a_used_object()
    {
        var row = new EffectInfo { Path = "spark", Life = 2, Force = true };
        engine.PlayEffectIm(Effect(row));
        Assert.Null(Objects.FindComponent<BulletTween>());
        caster.Foe = target;
        for (var i = 0; i < 2; i++)
        {
            var shot = Effect(row);
            shot.Start();
            var flying = shot.Prefab!.Transform;
            flying.Object.Get<BulletTween>()!.Play(BulletType.PARABOLA);
            // Half of the life of 2 has passed, so the shot is midway between x 1 and x 9 and at
            // the top of its arc. The second round repeats this with an object that has already
            // flown.
            Frames.Run(1, 0.125f);
            Assert.Equal((5, BulletTween.MaxY), (flying.Position.X, flying.Position.Y));
            Frames.Run(1, 0.125f);
            Assert.Null(shot.Prefab);
        }
    }

    BaseEffect Effect(EffectInfo row)
    {
        // The next number stays free as long as rows are only added here, counting up from an
        // empty table; Add would throw on a duplicate.
        var id = EffectDic.Dic.Count + 1;
        EffectDic.Dic.Add(id, row);
        EffectDic.name2Id["effect" + id] = id;
        return EffectFactory.GetEffect("effect" + id, caster);
    }
}
