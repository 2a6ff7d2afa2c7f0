/*
 * Checks the looks of an actor: hit glow, the particles of its states, and its shadow. The
 * constructor gives a bare actor one renderer, and Value reads shader values back from that
 * renderer, so a test sees what would be drawn and not what the manager remembers. The shadow
 * tests hang a small model under the actor and let frames pass until size and place have settled.
 */
using System.Linq;

namespace Client.Tests;

public sealed class LookTests : IDisposable
{
    /// <summary>
    /// Field initializers run in the order of the text, so the world exists before the first object
    /// is made.
    /// </summary>
    readonly EmptyWorld world = new();
    readonly GoodsActor actor = new SceneObject("actor").Add<GoodsActor>();
    readonly MeshRenderer body;
    readonly PropertyBlock block = new();

    public LookTests()
    {
        actor.Info = new ActorInfo { type = ActorType.Monster, id = 3 };
        body = new SceneObject("body", actor.Transform).Add<MeshRenderer>();
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_glow_lasts_a_moment_leaves_other_values_alone_and_ends_with_its_object()
    {
        var looks = actor.Object.Add<ActorShaderManager>();
        // The outline's width lies in the same property block as the glow. It must still be 2
        // whenever the glow is written.
        looks.UpdateOutline(body.Object, 2, Color.Black);
        looks.SetHitGlowColor(Color.White);
        looks.StartHitGlow();
        Frames.Run(0.1f);
        looks.StartHitGlow();
        Assert.Equal((2.5f, 2), (Value("_HitGlow"), Value("_OutLineWidth")));
        Frames.Run(0.15f);
        Assert.Equal(1, Value("_HitGlow"));
        looks.StartHitGlow();
        actor.Object.SetActive(false);
        Assert.Equal(1, Value("_HitGlow"));
        // This request comes while the object is inactive. It must not keep the next one, after
        // the return, from glowing.
        looks.StartHitGlow();
        actor.Object.SetActive(true);
        looks.StartHitGlow();
        Assert.Equal((2.5f, 2), (Value("_HitGlow"), Value("_OutLineWidth")));
    }

    [Fact]
    public void Of_two_states_the_stronger_shows_in_full_until_it_goes()
    {
        var fire = Objects.Copy(Resources.Load<SceneObject>("Effect/burn")!, actor.Transform);
        var strength = Objects.Copy(Resources.Load<SceneObject>("Effect/strong")!, actor.Transform).GetInChildren<ParticleSystem>()!;
        var dimmed = strength.Rate;
        // The fresh template serves as the measure: fire runs at its full rate while strength is
        // held at a fifth, as the last check shows.
        Assert.Equal(fire.GetInChildren<ParticleSystem>()!.Rate, Resources.Load<SceneObject>("Effect/burn")!.GetInChildren<ParticleSystem>(true)!.Rate);
        fire.SetActive(false);
        Assert.Equal(5 * dimmed, strength.Rate, 3);
    }

    [Fact]
    public void A_shadow_is_as_large_as_the_model_and_gives_its_bounds_back()
    {
        actor.mObject = new("Wolf", actor.Transform);
        actor.baseModelName = "Wolf";
        var hips = new SceneObject("Wolf", actor.mObject.Transform).Transform;
        var skin = new SceneObject("skin", actor.mObject.Transform).Add<SkinnedRenderer>();
        skin.LocalBounds = new(default, new(1, 1, 1));
        var shadow = Objects.Copy(Resources.Load<SceneObject>("DecalShadow/DecalShadow")!, actor.Transform).Get<ActorShadow>()!;
        shadow.SetWorkInfo(actor, WorkMode.Dungeon);
        // Repeated on purpose: the extents go from 1 to 2 once, and a second widening would make
        // them 4.
        shadow.SetWorkInfo(actor, WorkMode.Dungeon);
        Assert.Equal(2, skin.LocalBounds.Extents.X);
        Frames.Run(3);
        var standing = shadow.Transform.LocalScale.X;
        // √(2² + 1 + 2²) · 0.8
        Assert.Equal(2.4f, standing, 2);
        // The shadow follows the hips sideways to x 3, and at this height it has half its standing
        // size.
        hips.Position = new(3, 5.8f, 0);
        Frames.Run(3);
        Assert.Equal((3, standing / 2), (shadow.Transform.Position.X, shadow.Transform.LocalScale.X), new Near());
        // High above the ground there is none.
        hips.Position = new(3, 20, 0);
        Frames.Run(3);
        Assert.Equal(0, shadow.Transform.LocalScale.X, 2);
        // The shadow widened the skin's bounds, so its end has to restore the extent of 1.
        Objects.DestroyNow(shadow.Object);
        Assert.Equal(1, skin.LocalBounds.Extents.X);
    }

    [Fact]
    public void The_shadow_of_a_figure_on_the_interface_goes_with_it()
    {
        actor.Object.Layer = CameraLayer.UI_LAYER;
        actor.mObject = new("Wolf", actor.Transform);
        var looks = actor.Object.Add<ActorShaderManager>();
        looks.Init(actor.mObject);
        var shadow = looks.GetShadowObj();
        // Without a parent the shadow is not destroyed along with the actor's children, so
        // something has to remove it in a later frame.
        Assert.True(shadow != null && shadow.Transform.Parent == null);
        Objects.DestroyNow(actor.Object);
        Frames.Run(0.1f);
        // The local still holds its reference; a destroyed object compares equal to null.
        Assert.True(shadow == null);
    }

    float Value(string name)
    {
        body.GetBlock(block);
        return block.GetFloat(name);
    }

    sealed class Near : System.Collections.Generic.IEqualityComparer<(float, float)>
    {
        public bool Equals((float, float) a, (float, float) b) => MathF.Abs(a.Item1 - b.Item1) < 0.01f && MathF.Abs(a.Item2 - b.Item2) < 0.01f;
        /// <summary>
        /// Values that count as equal must share a hash code, and with a tolerance only a constant
        /// ensures that.
        /// </summary>
        public int GetHashCode((float, float) value) => 0;
    }
}
