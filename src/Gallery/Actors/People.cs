using System;
using System.Linq;
using System.Numerics;
using Gallery.Basics;
using Gallery.Interface;
using Message.Gate.Protocol.GateC;
using Platform.Core;
using Platform.Files;
using Platform.Graphics;
using Platform.Interface;

namespace Gallery.Actors;

/// <summary>Everybody who can stand in the world, in town and in the arena. Each button sends one record, as a server would.</summary>
public class People : InterfaceScene
{
    const int Town = 1001, Dungeon = 9002;

    readonly Server server = new();
    SceneObject? place;
    int zone, buttons;

    public override string Title => "众生 · people, beasts and things, from records alone";

    static CharacterManager Registry => CharacterManager.Inst;
    static Actor? Of(int id) => Registry.GetActorById(id);

    protected override void Build()
    {
        base.Build();
        var front = Root.Get<Canvas>()!.Camera!;
        (Root.Layer, front.CullingMask, front.Clear, front.Depth) = (5, 1 << 5, ClearMode.Depth, 20);
        CFG.assetBundleMode = false;
        _ = new SceneObject("Managers", new SceneObject("GameManager").Transform);
        foreach (var template in (string[])["UI/Root", "Scene/Common/Cameras"]) Objects.Copy(Resources.Load<SceneObject>(template)!).Name = template == "UI/Root" ? "UI Root" : "Cameras";
        ResManager.Inst.InitResData();
        UI.InitScene();
        NET.Init();
        Engine.AnimDic.Init();
        Root.Add<EachFrame>().Show = static () => Registry.OnProcess(Platform.Core.Time.Delta);
        AddButtons();
        // The cameras rest until their first frame is over.
        Do("enter the town", () => Enter(Town));
        AddSteps();
    }

    void AddButtons()
    {
        Add("换地", () => Enter(zone == Town ? Dungeon : Town));
        Add("自己", server.Own);
        Add("他人", server.Other);
        Add("英雄", server.Hero);
        Add("小兽", () => server.Monster(Server.Wolf, 113));
        Add("首领", () => server.Monster(Server.Boss, 114));
        Add("村人", server.Villagers);
        Add("行走", () => server.Walk(Registry.ActorList.Values));
        Add("出招", () => server.Cast(Registry.ActorList.Values));
        Add("受击", () => server.Strike(Registry.ActorList.Keys));
        Add("眩晕", () => server.Stun(Registry.ActorList.Keys, true));
        Add("清醒", () => server.Stun(Registry.ActorList.Keys, false));
        Add("真身", () => server.RealBody(Server.HeroId));
        Add("倒下", () => server.Fall(Registry.ActorList.Keys));
        Add("离开", () => server.Leave(Registry.ActorList.Keys));
    }

    void AddSteps()
    {
        foreach (var isTown in (bool[])[true, false])
        {
            foreach (var name in (string[])["自己", "他人", "英雄", "小兽", "首领"]) Press(name);
            WaitUntil("all have their models", () => Registry.ActorList.Count == 5 && Registry.ActorList.Values.All(static actor => actor.IsCreatedModel()));
            WaitUntil("the beasts are born", () => Of(Server.Wolf) is { Info.isBorning: false } wolf && wolf.IsModelRootVisible());
            var before = Vector3.Zero;
            Do("look where the hero stands", () => before = Of(Server.HeroId)!.ViewPos);
            Press("行走");
            WaitUntil("he walks", () => Vector3.Distance(before, Of(Server.HeroId)!.ViewPos) > 0.5f);
            Press("眩晕");
            Check("nobody can walk", static () => Registry.ActorList.Values.All(static actor => !actor.CanMoveByBuff()));
            Press("清醒");
            Check("all can", static () => Registry.ActorList.Values.All(static actor => actor.CanMoveByBuff()));
            Press("出招");
            Press("受击");
            Press("离开");
            WaitUntil("nobody is left", static () => Registry.ActorList.Count == 0);
            if (isTown) Press("换地");
        }
    }

    void Press(string name) => Do(name, () => Hand.Click(Root.Transform.Find(name)!.Object.Get<Button>()!));

    void Add(string name, Action send)
    {
        var button = Button(Root, name, 16, 16 + 44 * buttons++, 84, 38);
        button.OnClick.Add(send);
    }

    // What the modes do on their way from one map to the next.
    void Enter(int next)
    {
        zone = next;
        Registry.OnLeaveZone();
        Registry.ClearQueue();
        UI.ClearTitle();
        MapManager.Inst.LoadMap(zone);
        Objects.Destroy(place);
        place = Objects.Copy(Resources.Load<SceneObject>(zone == Town ? "Scene/Town/Town" : "Scene/Arena/Arena")!);
        place.Transform.Position = zone == Town ? new(15, 0, 15) : new(10, 0, 10);
        server.Middle = zone == Town ? new(15, 18) : new(10, 10);
        MapManager.Inst.LoadMapGrid();
        MapManager.Inst.OnEnterZone();
        if (zone == Town) CameraController.Inst.UsePVECamera();
        else CameraController.Inst.UsePVPCamera();
        server.Login();
        Registry.SetWork(true);
        Registry.EnterZoneInitNPC();
        Registry.EnterZoneInitGoods();
        Registry.OnEnterZone();
    }
}
