/*
 * Shows effects in the town and waits for each to reach a state that can be read: a dissolve
 * threshold, an opacity, a colour, a light's range or whether an object is active. Build loads the
 * town and queues the steps; Enter then sets up the player by hand, without a server, and
 * PlaceEffects puts the effects around him. Later steps share hero, spirit, seal and death, which
 * are null until their step has run. Each change is undone before the next part begins, so the
 * order matters.
 */
using System;
using System.Linq;
using System.Numerics;
using Platform.Core;
using Platform.Files;
using Platform.Graphics;
using Platform.Maths;
using Platform.Particles;
using Platform.World;

namespace Gallery.World;

/// <summary>Effects that stand in the world, light that goes and comes, a body that dissolves.</summary>
public sealed class WorldEffects : GalleryScene
{
    const int Town = 1001;
    /// <summary>
    /// Where the hero stands, and the point from which the places of the effects are counted.
    /// </summary>
    static readonly Vector3 middle = new(15, 0, 17);

    Body hero = null!;
    SceneObject spirit = null!, seal = null!, death = null!;

    public override string Title => "世界特效 · effects of the world and its light";

    static MapMaterials Materials => Objects.FindComponent<MapMaterials>()!;
    /// <summary>
    /// Looked up at each use, also while the petals are switched off, so the search has to find
    /// inactive objects too.
    /// </summary>
    static ParticleSystem Petals => Objects.FindComponents<SceneEffectController>()[0].Object.AllInChildren<ParticleSystem>(true)[0];

    protected override void Build()
    {
        ReadTables();
        SettingConfig.InitConfig();
        Objects.Copy(Resources.Load<SceneObject>("Scene/Common/Cameras")!);
        var town = Scenes.Load("Zone/town", add: true);
        WaitUntil("the town is there", () => town.Done);
        Do("enter it", Enter);
        Do("place effects", PlaceEffects);
        WaitUntil("the crane has gathered", () => Threshold(spirit.GetInChildren<SkinnedRenderer>()!) == 0, 3);
        Do("fade the seal", () => seal.Get<EffectFade>()!.FadeTo(.3f, .5f, 0));
        WaitUntil("it can't be seen", () => Value(seal.GetInChildren<MeshRenderer>()!, "_EffectOpacity") == 0);
        Do("show it at once", () => seal.Get<EffectFade>()!.FadeTo(0, 1));

        Color before = default;
        Do("darken the town", () =>
        {
            // Must be read before the town darkens. The first material speaks for all: the later
            // wait compares each of them with this one colour.
            before = Materials.mats[0].Color;
            SceneLightController.Inst.SceneToDark();
        });
        WaitUntil("it is dark", () => Materials.mats.All(static m => m.Color == Color.Black));
        Do("lamp on", () => hero.Object.GetInChildren<RoleLight>()!.ChangeLight(4, 7));
        // 7 is the second number given to ChangeLight; the wait ends only when the range is
        // exactly there.
        WaitUntil("he shines", () => hero.Object.GetInChildren<Light>()!.Range == 7);
        Do("lamp off", () => hero.Object.GetInChildren<RoleLight>()!.ChangeToNormal());
        Do("light the town", () => SceneLightController.Inst.SceneToLight());
        WaitUntil("it has its colours", () => Materials.mats.All(m => m.Color == before));

        // About 260 away from middle, measured along both axes together. Only Position is written
        // here; the next wait shows whether the petals react.
        Do("go far away", () => (hero.Position.x, hero.Position.y) = (200, 200));
        WaitUntil("the petals rest", () => !Petals.Object.ActiveSelf);
        Do("come back", () => (hero.Position.x, hero.Position.y) = (middle.X, middle.Z));
        WaitUntil("they fall again", () => Petals.Object.ActiveSelf);

        Do("fall", () => death = Objects.Copy(Resources.Load<SceneObject>("Effect/death")!, hero.Transform));
        // Asks the model and not the hero, whose own object carries the effect and the lamp.
        WaitUntil("the body has gone with the smoke", () => !hero.model.ActiveSelf);
        Do("rise", () =>
        {
            // The effect goes before the body is shown again, so that it doesn't go on working on
            // it.
            Objects.Destroy(death);
            hero.model.SetActive(true);
        });
        Check("in one piece", () => Threshold(hero.GetBodyRenderer()!) == 0);
    }

    void Enter()
    {
        MapManager.Inst.LoadMap(Town);
        MapManager.Inst.OnEnterZone();
        CameraController.Inst.UsePVECamera();
        hero = new SceneObject("hero").Add<Body>();
        // InitPlayer takes this info, so it has to be set first; the key 1 in ActorList below is
        // the same id.
        hero.Info = new ActorInfo { id = 1, uid = 1 };
        PLAYER.InitPlayer(hero.Info);
        CharacterManager.Inst.ActorList[1] = hero;
        (hero.Position.x, hero.Position.y) = (middle.X, middle.Z);
        hero.Transform.Position = middle;
        hero.Transform.EulerAngles = new(0, -20, 0);
        // Until this line model is null, and both overrides of Body would throw.
        hero.model = Objects.Copy(Resources.Load<SceneObject>("Character/Hero/Lancer/Lancer")!, hero.Transform);
        // Hangs under the hero, where the lamp steps in Build look for it. The light is added
        // before the RoleLight that is to change it.
        var lamp = new SceneObject("Lamp", hero.Transform);
        lamp.Add<Light>().Kind = LightKind.Point;
        lamp.Add<RoleLight>().InitLight(2, .3f, 3, Color.Parse("EDAA22"));
        CameraController.Inst.zoneCamera.Init(hero.Transform);
    }

    void PlaceEffects()
    {
        // Offsets from middle: the spirit ends up at (12.4, 0, 16). Only spirit and seal are kept,
        // because later steps ask for them.
        spirit = Add("Spirit", new(-2.6f, 0, -1));
        seal = Add("Seal", new(2.4f, 1, -.5f));
        Add("Stream", new(-1.5f, 0, 2.5f));
        Add("Dust", default);

        // Each new one moves the node of all others, so they leave it.
        SceneObject Add(string name, Vector3 place)
        {
            var effect = SceneEffectManager.Inst.AddEffect(name, middle + place)!;
            effect.Transform.SetParent(null, true);
            return effect;
        }
    }

    static float Threshold(Renderer renderer) => Value(renderer, "_DissolveThreshold");

    static float Value(Renderer renderer, string name)
    {
        // Reads the values set for this one renderer, not those of its material, which others may
        // share.
        PropertyBlock block = new();
        renderer.GetBlock(block);
        return block.GetFloat(name);
    }

    sealed class Body : PCActor
    {
        public SceneObject model = null!;

        public override SkinnedRenderer? GetBodyRenderer() => model.GetInChildren<SkinnedRenderer>(true);
        /// <summary>
        /// Switches only the model, so the hero's object and what else hangs under it stay active.
        /// </summary>
        public override void SetActorObjectActive(bool active) => model.SetActive(active);
    }
}
