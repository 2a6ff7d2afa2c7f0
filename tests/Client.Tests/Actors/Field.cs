/*
 * Builds a playable map for tests that need real actors. The constructor resets the caches and
 * loads the tables first, then sets up cameras and interface, loads the map, creates the player
 * and lets the registry enter the zone. Tests then bind records made by Player, Hero or Monster
 * and call Step to let time pass. Dispose ends the underlying world.
 */
using Message.Gate.Protocol.GateC;
using ServerShared;
using HeroInfo = BattleClientLib.HeroInfo;

namespace Client.Tests;

/// <summary>The game's tables, cameras and interface around a map, so that records can bring their actors.</summary>
sealed class Field : IDisposable
{
    public const int Town = 1001, Dungeon = 9002;
    const float Frame = 0.05f;

    readonly EmptyWorld world = new();

    public Field(int zone)
    {
        LibraryCaches.Reset();
        Tables.Load(EmptyWorld.Content);
        Objects.Copy(Resources.Load<SceneObject>("Scene/Common/Cameras")!);
        var root = Objects.Copy(Resources.Load<SceneObject>("UI/Root")!);
        root.Name = "UI Root";
        TitleManager.InitRootNode(root.Transform);
        MapManager.Inst.LoadMap(zone);
        PLAYER.InitPlayer(new MSG_GC_CHARACTER_INFO { Uid = 7, InstanceId = 1, HeroId = 1001, PosX = 13, PosY = 10, HP = Int64Type.Split(100), MaxHP = Int64Type.Split(100) });
        Registry.OnEnterZone();
    }

    public static CharacterManager Registry => CharacterManager.Inst;

    public static MSG_GC_CHAR_SIMPLE_INFO Player(int id, float x = 10) =>
        new() { Uid = 100 + id, InstanceId = id, HeroId = 1002, PosX = x, PosY = 10, Hp = 100, MaxHp = 100, IsVisable = true, Name = "" };

    /// <summary>
    /// The default owner 7 is the Uid of the player whom the constructor creates, so such a hero is
    /// his own.
    /// </summary>
    public static HeroInfo Hero(int id, int owner = 7)
    {
        var hero = new HeroInfo { id = id, type = ActorType.Hero, baseId = 1003, ownUid = owner, hp = 50, maxHp = 50 };
        hero.UpdateInitialPos(12, 10);
        return hero;
    }

    public static MSG_ZGC_MONSTER_SIMPLE_INFO Monster(int id, float x = 6, long hp = 100) =>
        new() { MonsterInfo = new() { InstanceId = id, MonsterId = 101, PosX = x, PosY = 10, Hp = hp, MaxHp = 100 } };

    /// <summary>
    /// Time passes in whole frames, the registry before the frame loop. A remainder still costs a
    /// full frame: 0.12 takes three of them, 0.15 in all.
    /// </summary>
    public void Step(float seconds = Frame)
    {
        for (; seconds > 0; seconds -= Frame)
        {
            Registry.OnProcess(Frame);
            FrameLoop.Step(Frame);
        }
    }

    public void Dispose() => world.Dispose();
}
