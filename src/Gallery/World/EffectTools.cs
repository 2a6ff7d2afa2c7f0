/*
 * Tries out the tools for effects in a town: measuring costs, finding parts that never start,
 * casting shadows by a camera and a projector, and saving pictures. Build queues the steps; Enter
 * loads the map and creates the figures and tools once the town is there, and Watch and Capture
 * follow as steps of their own. The fields for shadows, analysis and the watched effect are filled
 * by these steps, so only later ones may read them. What is written goes to the folder Pictures,
 * where the checks look for it.
 */
using System.IO;
using System.Linq;
using System.Numerics;
using EffectProfiler;
using Gallery.Interface;
using Looks;
using Platform.Core;
using Platform.Devices;
using Platform.Effects;
using Platform.Files;
using Platform.Graphics;
using Platform.Interface;
using Platform.Maths;

namespace Gallery.World;

/// <summary>
/// For the makers of effects: what they cost, what of them never shows, shadows from a camera of their own, and pictures of
/// the view and of the map. A lists all materials and, while it is held, saves the picture of the shadows.
/// </summary>
public sealed class EffectTools : InterfaceScene
{
    const int Town = 1001;
    /// <summary>
    /// Figures, eye, shadow camera and watched effect are all placed around this point.
    /// </summary>
    static readonly Vector3 middle = new(15, 0, 15);

    Camera eye = null!;
    Projector shadows = null!;
    EffAnalyze analysis = null!;
    SceneObject watched = null!;

    public override string Title => "特效工具 · tools for effects, shadows and pictures";

    /// <summary>
    /// CameraCapture is given a bare file name and finds its folder by itself, so this path has to
    /// name the same one.
    /// </summary>
    static string Pictures => Path.Combine(App.DataFolder, "StreamingAssets");

    protected override void Build()
    {
        base.Build();
        ReadTables();
        eye = AddEye();
        eye.Transform.Position = middle + new Vector3(0, 4, 9);
        eye.Transform.LookAt(middle + Vector3.UnitY);
        eye.Object.Add<InkCamera>();
        eye.Object.Add<Bloom>().intensity = 0;
        var town = Scenes.Load("Zone/town", add: true);
        WaitUntil("the town is there", () => town.Done);
        Do("bring the tools", Enter);
        // AddShadows leaves this camera switched on, so the check shows that the ShadowManager has
        // taken charge of it.
        Check("the shadow camera rests between its pictures", () => !Objects.Find("ShadowCamera")!.Get<Camera>()!.Enabled);
        // The pattern fails on null as well, so this waits for a texture to be there and to have
        // the right width.
        WaitUntil("the ground has its picture", () => shadows.Material!.GetTexture("_ShadowTex") is { Width: 2048 });

        var save = Button(Root, "存图", 1130, 650);
        save.OnClick.Add(Capture);
        Do("save pictures of the view and the map", () => Hand.Click(save));
        Check("both are there", () => File.Exists(Path.Combine(Pictures, "view.png")) && File.Exists(Path.Combine(Pictures, "map.png")));

        Do("watch an effect", Watch);
        WaitUntil("what never showed is gone", () => watched.Transform.Find("Never") == null);
        Check("the rest is there", () => watched.Transform.Find("Puff") != null);
        // An empty list or a first report with a time of 0 keeps this waiting.
        WaitUntil("an effect was measured", () => analysis.mReports is [{ topNFramesAvgRenderTime: > 0 }, ..]);
        Do("play all effects one after another", static () => new SceneObject("All effects").Add<CheckAllEffStart>().waitTime = .2f);
        WaitUntil("one has shown all its parts", static () => Objects.FindComponents<CheckEffIsStart>().Any(static c => c.IsAllStart), 30);
        Do("write the report", () => analysis.WriteExcel(Pictures));
        // One line more than there are reports, for the heading: 12 reports make 13 lines.
        Check("it has a line for each effect", () => File.ReadAllLines(Path.Combine(Pictures, "EffectPerformance.csv")).Length == analysis.mReports.Count + 1);
    }

    void Enter()
    {
        MapManager.Inst.LoadMap(Town);
        MapManager.Inst.OnEnterZone();
        eye.Object.Add<EffectOverdrawTool>();
        for (var i = 0; i < 3; i++)
        {
            var figure = Objects.Copy(Resources.Load<SceneObject>("Character/Hero/Archer/Archer")!);
            // i * 2 - 2 gives -2, 0 and 2, so they stand at x 13, 15 and 17.
            figure.Transform.Position = middle + new Vector3(i * 2 - 2, 0, 0);
            // The shadow camera sees this layer alone and the projector leaves it out: the figures
            // cast shadows on the ground but get none on themselves.
            figure.SetLayer(CameraLayer.ACTOR_LAYER, true);
        }
        AddShadows();
        new SceneObject("Materials").Add<CheckMaterial>();
        analysis = new SceneObject("Analysis").Add<EffAnalyze>();
        (analysis.mTestDuration, analysis.mCopyCount) = (1, 10);
    }

    // The names are those that the component looks for.
    void AddShadows()
    {
        // The nested calls make the path Camera/Main Camera/Character Camera. This camera is
        // switched off and only lends its near, far and field of view to the shadow camera.
        var model = new SceneObject("Character Camera", new SceneObject("Main Camera", new SceneObject("Camera").Transform).Transform).Add<Camera>();
        var seen = new SceneObject("ShadowCamera").Add<Camera>();
        shadows = new SceneObject("ShadowProjector").Add<Projector>();
        (model.Enabled, model.Near, model.Far, model.FieldOfView) = (false, 1, 30, 40);
        (seen.Near, seen.Far, seen.FieldOfView) = (model.Near, model.Far, model.FieldOfView);
        (seen.CullingMask, seen.Clear, seen.Background, seen.OnlyPass) = (1 << CameraLayer.ACTOR_LAYER, ClearMode.Color, Color.Black, "Main");
        (shadows.Material, shadows.IgnoreLayers) = (new Material(Shader.Find("Ink/MapShadow")!), 1 << CameraLayer.ACTOR_LAYER);
        // Both must stand and look alike, or the shadows would fall away from the figures that
        // cast them.
        foreach (var place in (Transform[])[seen.Transform, shadows.Transform])
        {
            place.Position = middle + new Vector3(6, 12, 4);
            place.LookAt(middle);
        }
        // Comes last, when the cameras and the projector that it looks for are there.
        new SceneObject("Shadows").Add<ShadowManager>().isCapturing = true;
    }

    void Watch()
    {
        watched = Objects.Copy(Resources.Load<SceneObject>("Effect/dust")!);
        watched.Transform.Position = middle;
        // An inactive child cannot start, which makes it a certain case of a part that never
        // shows. It is hung in before the component that judges the parts is added.
        new SceneObject("Never", watched.Transform).SetActive(false);
        watched.Add<CheckEffIsStart>();
    }

    void Capture()
    {
        // Taken again if it is there, so that further clicks do not pile up components on the eye.
        var camera = eye.Object.GetOrAdd<CameraCapture>();
        (camera.targetCamera, camera.fileName) = (eye, "view.png");
        camera.saveCapture();
        var above = TownMap.Above();
        var map = CaptureCameraTools.CaptureCamera([above], new(0, 0, TownMap.Pixels, TownMap.Pixels));
        CameraCapture.saveTexture(Path.Combine(Pictures, "map.png"), map);
        // The picture and the camera above the town are made anew for each click, so both are
        // given back here, the picture only after it has been written.
        Objects.DestroyNow(map);
        Objects.Destroy(above.Object);
    }
}
