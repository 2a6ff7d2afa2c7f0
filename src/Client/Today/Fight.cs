using Looks;

namespace Today;

/// <summary>Five heroes against three waves and a boss, shown from the records that the battle sends.</summary>
sealed class Fight
{
    const int Dungeon = 9002, Ui = 5;

    public readonly Stage Stage = new SceneObject("Stage").Add<Stage>();
    public readonly Edges Edges;

    public Fight()
    {
        var eye = AddEye();
        var canvas = AddCanvas();
        // The middle of the walkable ground.
        Objects.Copy(Resources.Load<SceneObject>("Scene/Arena/Arena")!).Transform.Position = new(10, 0, 10);
        Stage.Signs = SceneObject.Create<RectTransform>("Signs", canvas.Transform).Add<Signs>();
        Stage.Signs.Eye = eye;
        Stage.Spells = Stage.Object.Add<Spells>();
        Stage.Spells.Voices = Stage.Voices = Stage.Object.Add<Voices>();
        var view = eye.Object.Add<FightCamera>();
        view.Stage = Stage;
        Edges = Objects.Copy(Resources.Load<SceneObject>("UI/Battle/Screen")!, canvas.Transform).Add<Edges>();
        (Edges.Stage, Edges.View) = (Stage, view);
        var herald = Objects.Copy(Resources.Load<SceneObject>("UI/Battle/Herald")!, canvas.Transform).Add<Herald>();
        (herald.Stage, herald.Place) = (Stage, Edges.PlaceName);
        Stage.Open(Dungeon, 7);
    }

    static Camera AddEye()
    {
        var eye = new SceneObject("Eye") { Tag = "MainCamera" }.Add<Camera>();
        (eye.FieldOfView, eye.CullingMask, eye.Background) = (42, ~(1 << Ui), Palette.Mist);
        eye.Object.Add<InkCamera>();
        eye.Object.Add<SteadyHand>();
        return eye;
    }

    static SceneObject AddCanvas()
    {
        var front = new SceneObject("Camera").Add<Camera>();
        (front.Orthographic, front.CullingMask, front.Clear, front.Depth) = (true, 1 << Ui, ClearMode.Depth, 10);
        var canvas = SceneObject.Create<RectTransform>("Canvas");
        canvas.Layer = Ui;
        canvas.Add<CanvasScaler>().ReferenceResolution = new(1920, 1080);
        canvas.Add<Canvas>().Camera = front;
        canvas.Add<CanvasHits>();
        return canvas;
    }
}
