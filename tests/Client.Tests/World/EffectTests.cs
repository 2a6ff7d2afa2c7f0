/*
 * Checks the scripts that animate, fade, turn and dissolve parts of a model, the darkening of a
 * town, the table of scene effects, a shadow matrix and the search for shaders. Each test gets an
 * empty world with the resource data loaded. Part builds most of the subjects on an inactive
 * object and switches it on once the fields are set; Steps then runs frames of a tenth of a
 * second. Results are read from the renderer, its property block or the shared material, which
 * keeps apart what is changed on one renderer and what is changed for all its users.
 */
using QarnEffect;
using Dissolution = DissolutionEffect.DissolutionType;

namespace Client.Tests.World;

public sealed class EffectTests : IDisposable
{
    readonly EmptyWorld world = new();

    public EffectTests() => ResManager.Inst.InitResData();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_animated_part_hides_while_it_waits_and_after_its_end_unless_it_loops(bool loop)
    {
        var part = Part<QarnTransformAnimation>(p =>
        {
            (p.delayTime, p.duration, p.loop) = (.5f, 1, loop);
            (p.positionAnimEnable, p.positionAxis, p.relativeLocalPos) = (true, TransformAnimAxis.Y | TransformAnimAxis.Z, new(4, 4, 4));
        });
        var shown = part.Object.Get<MeshRenderer>()!;
        // Written after the part was switched on, and on the one axis that is not animated, so the
        // animation must leave the 7 alone.
        part.Transform.LocalPosition = new(7, 0, 0);
        Assert.False(shown.Enabled);
        Steps(12);
        Assert.True(shown.Enabled);
        Assert.Equal(7, part.Transform.LocalPosition.X);
        Assert.True(part.Transform.LocalPosition is { Y: > 1 and < 4, Z: > 1 and < 4 });
        // 2.2 s have now run, past the end at .5 + 1 s, so only a looping part is still seen.
        Steps(10);
        Assert.Equal(loop, shown.Enabled);
        part.Object.SetActive(false);
        // Switching off puts back the place the part had when it was switched on. That takes the 7
        // away as well.
        Assert.Equal(default, part.Transform.LocalPosition);
        part.Object.SetActive(true);
        // Switched on again, the part begins with its wait anew.
        Assert.False(shown.Enabled);
    }

    [Fact]
    public void A_material_is_animated_on_its_renderer_alone()
    {
        var part = Part<QarnMaterialAnimation>(p =>
        {
            (p.duration, p.gradientColor) = (1, Gradient.Parse("#FF0000 0; #0000FF 1"));
            (p.uvSpeedEnable, p.speedX, p.DissolutionMaterial) = (true, 1, true);
        });
        var shown = part.Object.Get<MeshRenderer>()!;
        PropertyBlock block = new();
        // A value of somebody else in the same block: the animation has to add to the block and
        // not replace it.
        block.Set("_Other", 3);
        shown.SetBlock(block);
        Steps(15);
        shown.GetBlock(block);
        // The shared material stays white; the blue of the gradient's end stands in the block
        // alone.
        Assert.Equal((Color.White, 3f), (shown.SharedMaterial!.Color, block.GetFloat("_Other")));
        Assert.True(block.GetColor("_Color") is { R: < .1f, B: > .9f });
        Assert.True(block.GetFloat("_DissolveThreshold") >= 1);
        // The texture goes on after the end.
        Assert.Equal(1.5f, block.GetVector("_MainTex_ST").Z, .11f);
    }

    [Theory]
    [InlineData(QarnBillboard.AXIS_TYPE.AXIS_FORWARD, 0, 0, 1)]
    [InlineData(QarnBillboard.AXIS_TYPE.AXIS_BACK, 0, 0, -1)]
    [InlineData(QarnBillboard.AXIS_TYPE.AXIS_RIGHT, 1, 0, 0)]
    [InlineData(QarnBillboard.AXIS_TYPE.AXIS_LEFT, -1, 0, 0)]
    [InlineData(QarnBillboard.AXIS_TYPE.AXIS_UP, 0, 1, 0)]
    [InlineData(QarnBillboard.AXIS_TYPE.AXIS_DOWN, 0, -1, 0)]
    public void A_billboard_turns_the_chosen_side_to_the_camera(QarnBillboard.AXIS_TYPE front, float x, float y, float z)
    {
        var eye = new SceneObject("eye") { Tag = "MainCamera" }.Add<Camera>().Transform;
        // The board stays at the origin, so the eye's normalized position is also the direction
        // from board to eye, and a dot product of 1 means the chosen side points straight at it.
        eye.Position = new(3, 4, -5);
        eye.LookAt(default);
        var board = new SceneObject("board").Add<QarnBillboard>();
        (board.frontAxis, board.cameraLookAt) = (front, true);
        Steps(1);
        Assert.Equal(1, Vector3.Dot(Vector3.Normalize(eye.Position), Vector3.Transform(new(x, y, z), board.Transform.Rotation)), .001f);
        board.fixedStand = true;
        Steps(1);
        // The remainder brings an angle to the nearest side of zero: 359.995 becomes -.005 and
        // passes as upright.
        Assert.Equal(0, MathF.IEEERemainder(board.Transform.EulerAngles.X, 360), .01f);
    }

    [Fact]
    public void A_fade_waits_then_runs_and_a_new_one_does_not_wait_for_the_old()
    {
        var fade = Part<EffectFade>();
        Steps(1);
        fade.FadeTo(.7f, .2f, 0);
        Steps(5);
        Assert.Equal(0, Opacity());
        // An unset value also reads as 0, so the opacity is raised to 1 during the wait. Only then
        // does the 0 after six more frames prove that the fade has run.
        fade.SetEffectOpacity(1);
        Steps(6);
        Assert.Equal(0, Opacity());
        fade.FadeTo(.7f, .2f, .5f);
        // This call takes the place of the one just made: the 1 is there two frames later and the
        // .5 never shows.
        fade.FadeTo(0, 1);
        Steps(2);
        Assert.Equal(1, Opacity());

        // Nobody has written it at first.
        float Opacity()
        {
            PropertyBlock block = new();
            fade.Object.Get<MeshRenderer>()!.GetBlock(block);
            return block.GetFloat("_EffectOpacity");
        }
    }

    [Theory]
    [InlineData(Dissolution.DEAD, 8)]
    [InlineData(Dissolution.DEAD, 40)]
    [InlineData(Dissolution.KEEP_MODEL, 40)]
    public void A_body_gets_its_material_back_and_its_actor_hears_of_the_end_once(Dissolution type, int steps)
    {
        var actor = new SceneObject("actor").Add<Body>();
        var own = actor.Shown.SharedMaterial = new Material(Shader.Find("CharacterShader")!) { Color = Color.Black };
        var effect = new SceneObject("effect", actor.Transform);
        // Inactive while it is set up, because the fields must be there before the effect is
        // switched on.
        effect.SetActive(false);
        var dissolution = effect.Add<DissolutionEffect>();
        (dissolution.dissolutionType, dissolution.duration, dissolution.delay) = (type, 1, .3f);
        dissolution.mat = new Material(Shader.Find("CharacterShader")!);
        effect.SetActive(true);
        // During the delay the body still wears its own material.
        Assert.Equal(own, actor.Shown.SharedMaterial);
        Steps(8);
        Assert.Equal(dissolution.mat, actor.Shown.SharedMaterial);
        Steps(steps - 8);
        effect.SetActive(false);
        PropertyBlock block = new();
        actor.Shown.GetBlock(block);
        Assert.Equal((Color.Black, 0f), (actor.Shown.SharedMaterial!.Color, block.GetFloat("_DissolveThreshold")));
        // The count would be 2 if both the end of the run and the switching off told the actor. A
        // body that keeps its model is not told.
        Assert.Equal(type == Dissolution.DEAD ? 1 : 0, actor.Hidden);
    }

    [Fact]
    public void Of_the_dead_only_heroes_stay()
    {
        var death = Platform.Files.Resources.Load<SceneObject>("Effect/death")!;
        foreach (var actor in (BaseActor[])[new SceneObject("hero").Add<HeroActor>(), new SceneObject("wolf").Add<MonsterActor>()])
        {
            Objects.Copy(death, actor.Transform);
            // The same prefab is copied onto both, so the difference comes from the kind of actor.
            Assert.Equal(actor is MonsterActor, actor.IsInDeadDissolution());
        }
    }

    [Fact]
    public void A_town_that_was_left_in_the_dark_has_its_colours_the_next_time()
    {
        // There are neither cameras nor a model to fly.
        using Logged log = new();
        var material = new Material(Shader.Find("Unlit")!) { Color = new(.2f, .4f, .6f) };
        var town = new SceneObject("town");
        town.SetActive(false);
        var map = town.Add<MapMaterials>();
        map.mats.Add(material);
        town.SetActive(true);
        var light = SceneLightController.Inst;
        light.InitMapMaterials(town);
        TakeOff();
        Steps(1);
        // A take-off in a town that was never darkened leaves the colour as it is.
        Assert.Equal(new(.2f, .4f, .6f), material.Color);
        light.SceneToDark();
        Steps(5);
        light.SceneToDark();
        Steps(1);
        // Anew from its own colour.
        Assert.Equal(.18f, material.Color.R, .001f);
        Steps(11);
        Assert.Equal(Color.Black, material.Color);
        TakeOff();
        Steps(5);
        // The take-off brings the light back over a second, so after half of it .2 has come to .1.
        Assert.Equal(.1f, material.Color.R, .001f);
        light.SceneToDark();
        Steps(12);
        // The town is black here, and the material outlives the town that used it. Its colour must
        // therefore be restored before the next visit.
        light.Clear();
        Objects.DestroyNow(town);
        Assert.Equal(new(.2f, .4f, .6f), material.Color);
    }

    static void TakeOff()
    {
        var actor = new SceneObject("actor").Add<Body>();
        actor.Info = new() { id = 1 };
        new BattleClientLib.FSMRise(actor).Start(BattleClientLib.FsmStateType.IDLE);
    }

    [Fact]
    public void Effects_of_the_table_live_as_long_as_it_says()
    {
        using Logged log = new();
        // A life of 0 sets no limit, and the third row names a path where nothing is found.
        DataListManager.Inst.Parse(null, """<idspace id="SceneEffect"><row id="1" name="Short" path="dust" life="0.5"/><row id="2" name="Long" path="dust" life="0"/><row id="3" name="Lost" path="nowhere"/></idspace>""");
        var effects = SceneEffectManager.Inst;
        var (brief, lasting) = (effects.AddEffect("Short", default), effects.AddEffect("Long", new(3, 0, 0)));
        // The short effect was asked for at the origin, yet adding the second one at (3, 0, 0) has
        // moved it there too.
        Assert.Equal(new(3, 0, 0), brief!.Transform.Position);
        Assert.Null(effects.AddEffect("None", default));
        Assert.Null(effects.AddNewPlayerEffect("Lost"));
        Assert.Equal("scene effectName [None] not find. ", log.Lines[0]);
        Steps(10);
        // The variable still holds its reference; the comparison with null is true because the
        // object has been destroyed. Assert.Null would look at the reference itself.
        Assert.True(brief == null && lasting != null);
        var prepared = effects.AddNewPlayerEffect("Long")!;
        Assert.False(prepared.ActiveSelf);
        // The time given here goes before the table, where this effect has no end: it is gone
        // within the next second.
        effects.PlayEff(.5f);
        Assert.True(prepared.ActiveSelf);
        Steps(10);
        Assert.True(prepared == null);
    }

    [Fact]
    public void A_box_of_shadows_becomes_the_cube_of_the_device()
    {
        var shadows = new SceneObject("shadows") { }.Add<ShadowManager>();
        shadows.CreateOrthogonalProjectMatrix(out var m, new(1, 1, 1), new(-1, -1, 0));
        Assert.Equal(Matrix4x4.Identity, m);
        shadows.CreateOrthogonalProjectMatrix(out m, new(4, 2, 6), new(0, 0, 2));
        // The box from (0, 0, 2) to (4, 2, 6) maps x and y to -1..1 and z to 0..1. For x the scale
        // is 2 / 4 = .5 and the shift -1, for z 1 / 4 = .25 and -2 / 4 = -.5. The shifts stand in
        // the last column, so the corner (4, 2, 6) comes to (1, 1, 1).
        Assert.Equal(new(.5f, 0, 0, -1, 0, 1, 0, -1, 0, 0, .25f, -.5f, 0, 0, 0, 1), m);
    }

    [Fact]
    public void Shaders_are_found_without_their_bundle_as_well()
    {
        CFG.assetBundleMode = true;
        ShaderHelper.SetShaderBundle(new("shader/shader.ab", null));
        ShaderHelper.WarmUp();
        Assert.Equal("CharacterShader", ShaderHelper.Find("CharacterShader")!.Name);
        Assert.Null(ShaderHelper.FindInResources("Nobody"));
        // The mode is static and would reach into the tests that follow.
        CFG.assetBundleMode = false;
    }

    /// <summary>
    /// Switched off before anything is added and on again at the end, so that the script's start
    /// sees the renderer, the material and the fields that set has written.
    /// </summary>
    static T Part<T>(Action<T>? set = null) where T : Script
    {
        var part = new SceneObject("part");
        part.SetActive(false);
        part.Add<MeshRenderer>().SharedMaterials = [new Material(Shader.Find("Effect")!)];
        var script = part.Add<T>();
        set?.Invoke(script);
        part.SetActive(true);
        return script;
    }

    static void Steps(int count)
    {
        for (var i = 0; i < count; i++) FrameLoop.Step(.1f);
    }

    /// <summary>
    /// An actor with just a body renderer, made at its first use. The empty update keeps the base
    /// class from doing its own work each frame, and Hidden counts the calls of
    /// SetActorObjectActive, whichever way they switch.
    /// </summary>
    sealed class Body : PCActor
    {
        public int Hidden;
        public SkinnedRenderer Shown => field ??= Object.Add<SkinnedRenderer>();

        public override SkinnedRenderer GetBodyRenderer() => Shown;
        protected override void OnUpdate() { }

        public override void SetActorObjectActive(bool active)
        {
            Hidden++;
            Object.SetActive(active);
        }
    }
}
