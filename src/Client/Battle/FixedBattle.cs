using CustomEventSystem;
using Google.Protobuf;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using ServerShared;

namespace Battle;

/// <summary>Gives the next local battle known dice and a known clock, and casts for the player: the same seed then gives the same records, with or without actors.</summary>
/// <remarks>Every frame must last equally long.</remarks>
public sealed class FixedBattle : IDisposable
{
    static readonly DateTime start = new(2026, 1, 1);

    readonly int seed;

    public FixedBattle(int seed)
    {
        this.seed = seed;
        BattleClientManager.Inst.Creating += SetDice;
        BattleClientManager.Inst.IsRecorded = false;
        LocalServer.Inst.Written += Hear;
        EventManager.AddListener(EventConst.REQ_SOLO_DUNGEON_RESULT, TakeResult);
    }

    public DungeonResult? Result { get; private set; }

    /// <summary>Gets each record with its id. It may be filled anew afterwards: copy what is kept.</summary>
    public Action<uint, IMessage>? Written { get; set; }

    /// <summary>Casts every skill as soon as it is offered.</summary>
    public bool Auto { get; set; } = true;

    /// <summary>Its dialogs wait until somebody ends them.</summary>
    public bool HasPlot { set => BattleClientManager.Inst.HasPlot = value; }

    /// <summary>As the player would.</summary>
    public static void Cast(int heroId, int skillId) =>
        LocalServer.Inst.Send(Id<MSG_CG_CAST_HERO_SKILL>.Value, new MSG_CG_CAST_HERO_SKILL { HeroId = heroId, SkillId = skillId }.ToByteArray());

    /// <summary>At the beginning of each frame.</summary>
    public static void Tick(float dt) => LocalClock.Tick(dt);

    public void Dispose()
    {
        BattleClientManager.Inst.Creating -= SetDice;
        BattleClientManager.Inst.IsRecorded = HasPlot = true;
        LocalServer.Inst.Written -= Hear;
        EventManager.RemoveListener(EventConst.REQ_SOLO_DUNGEON_RESULT, TakeResult);
        Repeatable.End();
    }

    // Late, because loading takes time. The libraries draw as well.
    void SetDice()
    {
        Result = null;
        Repeatable.Reset(seed, start);
        Tables.InitBattleLibraries();
    }

    void Hear(uint id, IMessage record)
    {
        Written?.Invoke(id, record);
        if (Auto && record is MSG_ZGC_HERO_SKILL_READY offer) Cast(offer.HeroId, offer.SkillId);
    }

    void TakeResult(object? param)
    {
        if (param is int result) Result ??= (DungeonResult)result;
    }
}
