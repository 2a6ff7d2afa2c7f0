/*
 * Sets up the client's managers by hand, so that a benchmark can drive them frame by frame.
 * Prepare comes first, then the caller loads a map, then Enter puts the player on it; after that
 * each Step advances the game by one frame.
 */
using Helpers;
using Message;
using Message.Gate.Protocol.GateC;
using Platform.Core;
using Platform.Devices;
using Platform.Files;

namespace Client.Benchmarks;

/// <summary>The client's parts on one map, with the player and without server, loading or window.</summary>
static class ClientOnMap
{
    public const float Delta = 1 / 60f;
    public const int Player = 1;

    public static void Prepare()
    {
        FrameLoop.Reset();
        App.ContentFolder = Repository.Content;
        Setup.Prepare();
        _ = new SceneObject("Managers", new SceneObject("GameManager").Transform);
        Objects.Copy(Resources.Load<SceneObject>("UI/Root")!).Name = "UI Root";
        ResManager.Inst.InitResData();
        UI.InitScene();
        NET.Init();
        Engine.AnimDic.Init();
    }

    public static void Enter(float x, float y)
    {
        PLAYER.InitPlayer(new MSG_GC_CHARACTER_INFO { Uid = Player, InstanceId = 1, HeroId = 1002, PosX = x, PosY = y, HP = Int64Type.Split(1), MaxHP = Int64Type.Split(1) });
        CharacterManager.Inst.SetWork(true);
        CharacterManager.Inst.OnEnterZone();
    }

    public static void Step()
    {
        // The characters are processed by hand and before the frame loop, with the same Delta, so
        // both move on by one sixtieth of a second.
        CharacterManager.Inst.OnProcess(Delta);
        FrameLoop.Step(Delta);
    }
}
