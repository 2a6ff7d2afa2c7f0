/*
 * Base for scenes in which game records bring actors into a town or an arena. Build sets up the
 * tables, interface, network and cameras once, then queues the entry into town; Enter may be
 * called again to change place. A derived scene calls base.Build first, then adds its buttons and
 * steps, which talk to the shared Server.
 */
using System;
using Gallery.Basics;
using Gallery.Interface;
using Platform.Core;
using Platform.Files;
using Platform.Graphics;
using Platform.Interface;

namespace Gallery.Actors;

/// <summary>A place of the game into which records bring people, and a canvas with buttons before it.</summary>
public abstract class RecordScene : InterfaceScene
{
    protected const int Town = 1001, Dungeon = 9002;

    /// <summary>
    /// The ground now shown; null until the first Enter.
    /// </summary>
    SceneObject? place;

    protected static CharacterManager Registry => CharacterManager.Inst;
    private protected Server Server { get; } = new();
    protected int Zone { get; private set; }

    protected override void Build()
    {
        base.Build();
        // The buttons' camera sees just layer 5 and clears depth alone, so at depth 20 it draws
        // over the game's picture without wiping it.
        var front = Root.Get<Canvas>()!.Camera!;
        (Root.Layer, front.CullingMask, front.Clear, front.Depth) = (5, 1 << 5, ClearMode.Depth, 20);
        ReadTables();
        foreach (var (template, name) in ((string, string)[])[("UI/Root", "UI Root"), ("Scene/Common/Cameras", "Cameras")])
            Objects.Copy(Resources.Load<SceneObject>(template)!).Name = name;
        SettingConfig.InitConfig();
        UI.InitScene();
        NET.Init();
        Engine.AnimDic.Init();
        // Actors advance by this call, once a frame, with the frame's time.
        Root.Add<EachFrame>().Show = static () => Registry.OnProcess(Platform.Core.Time.Delta);
        // The cameras rest until their first frame is over.
        Do("enter the town", () => Enter(Town));
    }

    protected static Actor? Of(int id) => Registry.GetActorById(id);

    // What the modes do on their way from one map to the next.
    protected void Enter(int next)
    {
        // Set first, because the choices of map, ground and camera below read it.
        Zone = next;
        Registry.OnLeaveZone();
        Registry.ClearQueue();
        UI.ClearTitle();
        MapManager.Inst.LoadMap(Zone);
        Objects.Destroy(place);
        place = Objects.Copy(Resources.Load<SceneObject>(Zone == Town ? "Scene/Town/Town" : "Scene/Arena/Arena")!);
        place.Transform.Position = Zone == Town ? new(15, 0, 15) : new(10, 0, 10);
        if (Zone == Town) place.Transform.EulerAngles = new(0, -45, 0);
        // Has to precede Login, which places the player there.
        Server.Middle = Zone == Town ? new(15, 18) : new(10, 10);
        MapManager.Inst.LoadMapGrid();
        MapManager.Inst.OnEnterZone();
        if (Zone == Town) CameraController.Inst.UsePVECamera();
        else CameraController.Inst.UsePVPCamera();
        Server.Login();
        Registry.SetWork(true);
        Registry.EnterZoneInitNPC();
        Registry.EnterZoneInitGoods();
        Registry.OnEnterZone();
    }

    /// <summary>
    /// Button and name are looked up when the step runs; a name that isn't directly under Root
    /// makes the step throw.
    /// </summary>
    protected void Press(string name) => Do(name, () => Hand.Click(Root.Transform.Find(name)!.Object.Get<Button>()!));
}
