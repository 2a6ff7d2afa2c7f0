using System.IO;
using Google.Protobuf;
using Message.Client.Protocol.CGate;
using Message.IdGenerator;
using NetWork;
using ZoneServerLib;

namespace Battle;

/// <summary>A dungeon without server, actors and screens, as fast as it goes. The heroes come from the tables.</summary>
public sealed class BareBattle(int dungeonId, int seed) : IDisposable
{
    /// <summary>Seconds beyond the dungeon's own limit.</summary>
    const float Grace = 15;

    readonly FixedBattle rules = new(seed);

    /// <summary>Gets each record with its id. It may be filled anew afterwards: copy what is kept.</summary>
    public Action<uint, IMessage>? Written { get => rules.Written; set => rules.Written = value; }

    public DungeonMap? Dungeon => BattleClientManager.CurDungeonMap;

    public DungeonResult? Result => rules.Result;

    /// <summary>Casts every skill as soon as it is offered.</summary>
    public bool Auto { get => rules.Auto; set => rules.Auto = value; }

    /// <summary>Its dialogs wait until somebody ends them.</summary>
    public bool HasPlot { init => rules.HasPlot = value; }

    /// <summary>Seconds since the start.</summary>
    public float Time { get; private set; }

    /// <exception cref="InvalidDataException">The tables do not describe such a battle.</exception>
    public void Start()
    {
        if (Objects.Find("GameManager/Managers") == null) _ = new SceneObject("Managers", new SceneObject("GameManager").Transform);
        MapManager.Inst.LoadMap(dungeonId);
        TableParty.EnterPlayer(dungeonId);
        SoloDungeonHeroesResponder.OnSetSoloDungeonHeroInfo(TableParty.LineUp(dungeonId));
        LocalServer.Inst.Send(Id<MSG_CG_MAP_LOADING_DONE>.Value, new MSG_CG_MAP_LOADING_DONE { MapId = dungeonId });
        LocalServer.Inst.OnProcessProtocol();
        if (Dungeon == null) throw new InvalidDataException($"the tables describe no battle in dungeon {dungeonId}");
    }

    /// <exception cref="InvalidDataException">The battle goes on for ever, as one does that only a dialog ends.</exception>
    public void Step(float dt)
    {
        if (Time > Dungeon!.DungeonModel.StopTime + Grace) throw new InvalidDataException($"dungeon {dungeonId} has no end without its screens");
        FixedBattle.Tick(dt);
        LocalServer.Inst.OnProcessProtocol();
        LocalServer.Inst.DropMessages();
        BattleClientManager.Inst.ProcessFrame(dt);
        Time += dt;
    }

    public void Dispose()
    {
        BattleClientManager.Inst.Abandon();
        rules.Dispose();
    }
}
