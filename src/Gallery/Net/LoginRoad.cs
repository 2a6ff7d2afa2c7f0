using System;
using System.Text.Json.Nodes;
using CustomEventSystem;
using EnumerateUtility;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using NetWork;
using Platform.Devices;

namespace Gallery.Net;

/// <summary>Does what the screens of the login do, where there are none: asks for the gate, makes a character where there is none, and enters the world with it.</summary>
public sealed class LoginRoad : IDisposable
{
    readonly NetProtocol protocol;
    bool isAsked;

    public LoginRoad(NetProtocol protocol)
    {
        this.protocol = protocol;
        protocol.Received += Read;
    }

    /// <summary>Off for a player who hasn't pressed the button yet.</summary>
    public bool IsWanted { get; set; } = true;

    /// <summary>Hears why the server refuses the player or the name.</summary>
    public Action<ErrorCode> Refused { get; set; } = code => EngineLog.Warning($"[LoginRoad] the server answers {code}");

    /// <summary>Answers in the account service's place, which needs a whole client.</summary>
    public static void TakeAccount(string name) => SDKUtil.Inst.UserExternalCall(
        new JsonObject { ["code"] = (int)UserActionResultCode.LOGIN_SUCCESS, ["UserId"] = name, ["Token"] = LocalAccount.Secret() }.ToJsonString());

    /// <summary>Once a frame: a link that broke before the answer has to be asked again.</summary>
    public void Process()
    {
        if (protocol.curConnectType != NetProtocol.ConnectType.CONNECTED_BARRACK) isAsked = false;
        else if (IsWanted && !isAsked)
        {
            isAsked = true;
            EventManager.Dispatch(EventConst.REQ_LOGIN);
        }
    }

    public void Dispose() => protocol.Received -= Read;

    void Read(uint id, BodyReader body)
    {
        if (id == Id<MSG_GC_NEED_CREATECHAR>.Value) EventManager.Dispatch(EventConst.REQ_CREATE_CHARACTER, PLAYER.accountName + "|2|1");
        else if (id == Id<MSG_GC_LOGIN_RESULT>.Value)
        {
            var login = body.Read<MSG_GC_LOGIN_RESULT>();
            Enter(login.Result, login.Info);
        }
        else if (id == Id<MSG_GC_CREATE_CHARACTER>.Value)
        {
            var made = body.Read<MSG_GC_CREATE_CHARACTER>();
            Enter(made.Result, made.Character);
        }
    }

    void Enter(int result, MSG_GC_ENTER_CHARACTER_INFO? character)
    {
        if (result == (int)ErrorCode.Success && character != null) EventManager.Dispatch(EventConst.REQ_CONNECT_TO_ZONE, character.Uid);
        else Refused((ErrorCode)result);
    }
}
