/*
 * Answers the client's gate messages within the process, so that a zone or a kept battle runs with
 * no server. The constructor hangs Answer onto the gate; on a plain start Greet and then Enter
 * bring the player into the world. Requests that need a reply go through Say into a local queue,
 * which the frame loop delivers to the client's own parser, while leaving and creating a dungeon
 * post another Enter. The field zone is shared by these steps: it names the place to return to and
 * the dungeon of a reward.
 */
using Battle;
using CustomEventSystem;
using Google.Protobuf;
using Message;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using NetWork;
using MapType = ServerModels.Map.MapType;

/// <summary>Says what a gate would say to somebody who plays without any server.</summary>
public sealed class GateStandIn
{
    /// <summary>The simulation calls the player so. No record of a kept battle has the other one.</summary>
    const int IdInBattle = 1, IdInReplay = 1_000_000;

    readonly LocalMessages answers = new(static (id, stream) => NET.ParseServerMsg(id, stream));
    int zone;

    /// <param name="zone">Whose heroes the player has.</param>
    public GateStandIn(int zone)
    {
        this.zone = zone;
        TableParty.EnterPlayer(zone);
        NET.Protocol!.Gate = Answer;
    }

    /// <summary>Tells the scripts who plays, and how far.</summary>
    public void Greet(int task)
    {
        var info = PLAYER.CurrentActorInfo;
        var newcomer = DataListManager.Inst.GetData("Newcomer", 1);
        var world = new MSG_GC_ENTER_WORLD
        {
            MyselfInfo = new()
            {
                Uid = info.uid, Name = info.name, Level = info.level, HeroId = info.baseId,
                Job = newcomer?.GetInt("Job") ?? 0, Sex = newcomer?.GetInt("Sex") ?? 0,
            },
        };
        // A task without a row leaves the list empty.
        if (DataListManager.Inst.GetData("Task", task) is { } row)
            world.TaskList.Add(new MSG_ZGC_TASK_INFO { Id = task, ParamType = row.GetInt("Type"), ParamNum = row.GetInt("Number") });
        EventManager.Dispatch(EventConst.ON_ENTER_WORLD, new LuaByteBuffer(world.ToByteArray()));
    }

    public void Enter(int zone)
    {
        var row = DataListManager.Inst.GetData("Zone", zone)!;
        var type = (MapType)row.GetInt("MapType");
        // A replay's zone is not kept, so that leaving the replay enters the zone from before it.
        if (type != MapType.VideoPlay) this.zone = zone;
        EnterZoneResponder.OnEnterZone(new MSG_GC_ENTER_ZONE
        {
            MapId = zone, Channel = 1, Result = (int)ErrorCode.Success, PosX = row.GetFloat("BeginPosX"), PosY = row.GetFloat("BeginPosY"),
            InstanceId = type == MapType.VideoPlay ? IdInReplay : IdInBattle, IsVisable = type == MapType.Map,
        });
        if (type == MapType.NoCheckSingleDungeon) SoloDungeonHeroesResponder.OnSetSoloDungeonHeroInfo(TableParty.LineUp(zone));
    }

    void Answer(uint id, object request)
    {
        if (id == Id<MSG_CG_DUNGEON_RESULT>.Value)
            Say(new MSG_ZGC_DUNGEON_REWARD { DungeonId = zone, Result = ((MSG_CG_DUNGEON_RESULT)request).Result });
        else if (id == Id<MSG_CG_GET_CROSS_VIDEO>.Value)
        {
            // This request comes as bytes and has to be parsed, while the other two read here come
            // as message objects.
            var number = MSG_CG_GET_CROSS_VIDEO.Parser.ParseFrom((byte[])request).VedioId;
            Say(new MSG_ZGC_GET_CROSS_VIDEO { VedioId = number, VideoName = KeptBattles.Name(number) });
        }
        else if (id == Id<MSG_CG_LEAVE_DUNGEON>.Value) FrameLoop.Post(() => Enter(zone));
        else if (id == Id<MSG_CG_CREATE_DUNGEON>.Value)
        {
            var next = ((MSG_CG_CREATE_DUNGEON)request).DungeonId;
            FrameLoop.Post(() => Enter(next));
        }
    }

    void Say<T>(T answer) where T : class, IRecord<T>
    {
        answers.Write(Id<T>.Value, answer);
        // Delivery is left to the frame loop, so the asker's call returns before its answer is
        // handled.
        FrameLoop.Post(answers.Deliver);
    }
}
