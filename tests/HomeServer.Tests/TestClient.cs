using System.Net.Sockets;
using CryptoUtility;
using DataProperty;
using Google.Protobuf;
using Helpers;
using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;
using Message.IdGenerator;
using SocketShared;

namespace HomeServer.Tests;

/// <summary>Speaks to the server as the game does, byte by byte.</summary>
sealed class TestClient : IDisposable
{
    readonly Invitation invitation;
    readonly List<(uint Id, byte[] Body)> unread = [];

    // Forgotten, an old one would be closed by the garbage collector.
    readonly List<Socket> sockets = [];
    Socket socket = null!;
    BlowFish? cipher;

    public TestClient(Invitation invitation, string name, string secret = "open sesame", string version = "1.9.0.0", int? server = null)
    {
        (this.invitation, Name) = (invitation, name);
        var row = Row("ServerList");
        Connect(row.GetString("IP"), row.GetInt("Port"));
        Ask(new MSG_CB_USER_LOGIN { AccountName = name, Token = secret, Version = version, MainId = server ?? row.GetInt("ServerId") });
        Ticket = Wait<MSG_BC_USER_LOGIN>();
        socket.Dispose();
    }

    public string Name { get; }
    public MSG_BC_USER_LOGIN Ticket { get; }
    public int Uid { get; private set; }
    public int Token { get; private set; }

    /// <summary>In the town where the character is now.</summary>
    public int Id { get; private set; }
    public MSG_GC_ENTER_WORLD World { get; private set; } = new();
    public MSG_GC_ENTER_ZONE Zone { get; private set; } = new();

    /// <summary>Comes as far as the town, with a new character if there is none.</summary>
    public static TestClient InTown(Invitation invitation, string name)
    {
        var client = new TestClient(invitation, name);
        var character = client.Login() is MSG_GC_LOGIN_RESULT known ? known.Info : client.Create(name).Character;
        client.Enter(character.Uid);
        client.Load();
        return client;
    }

    /// <summary>The gate answers in one of two ways.</summary>
    public IMessage Login()
    {
        ToGate();
        Ask(new MSG_CG_LOGIN { AccountId = Name, Token = Ticket.Token });
        while (unread.Count == 0) Receive();
        return unread[0].Id == Id<MSG_GC_LOGIN_RESULT>.Value ? Wait<MSG_GC_LOGIN_RESULT>() : Wait<MSG_GC_NEED_CREATECHAR>();
    }

    public void ToGate()
    {
        Connect(Ticket.GateIp != "" ? Ticket.GateIp : Row("ServerList").GetString("IP"), Ticket.GatePort);
        Ask(new MSG_CG_GET_BLOWFISHKEY());
        cipher = new(RSAHelper.DecryptString(Wait<MSG_GC_BLOWFISHKEY>().BlowfishKey, invitation.PublicKey));
    }

    public MSG_GC_CREATE_CHARACTER Create(string name, int job = 2, int sex = 1)
    {
        Ask(new MSG_CG_CREATE_CHARACTER { Name = name, Job = job, Sex = sex });
        return Wait<MSG_GC_CREATE_CHARACTER>();
    }

    public MSG_GC_ENTER_WORLD Enter(int uid)
    {
        Uid = uid;
        // The server may not have noticed yet that the link before is gone.
        Patience.Until(() => Wait<MSG_CG_TO_ZONE, MSG_GC_TO_ZONE>(new() { Uid = uid }).Result != (int)ErrorCode.AlreadyLogin, static () => { });
        World = Wait<MSG_GC_ENTER_WORLD>();
        Token = World.Token;
        Arrive();
        return World;
    }

    /// <summary>Waits for a place.</summary>
    public void Arrive()
    {
        Zone = Wait<MSG_GC_ENTER_ZONE>();
        if (Zone.IsVisable) Id = Zone.InstanceId;
    }

    /// <summary>Loads the place and learns who is there.</summary>
    public int[] Load()
    {
        Ask(new MSG_CG_MAP_LOADING_DONE { MapId = Zone.MapId, Channel = Zone.Channel });
        return [.. All<MSG_GC_CHARACTER_ENTER_LIST>().SelectMany(list => list.CharacterList).Select(one => one.InstanceId)];
    }

    /// <summary>The row of a table that the server gives out.</summary>
    public Data Row(string table)
    {
        var tables = new DataListManager();
        foreach (var text in invitation.Tables) tables.Parse(null, text);
        return tables.GetData(table, 1)!;
    }

    public int Resume(int? token = null)
    {
        ToGate();
        Ask(new MSG_CG_RECONNECT_LOGIN { Token = token ?? Token, Uid = Uid, AccountName = Name });
        return Wait<MSG_GC_RECONNECT_LOGIN>().Result;
    }

    /// <summary>The same game, which has found a server that began anew at other ports.</summary>
    public int GoOn(TestClient before)
    {
        (Uid, Token) = (before.Uid, before.Token);
        return Resume();
    }

    public void HangUp()
    {
        socket.Dispose();
        unread.Clear();
    }

    public void Ask<T>(T record) where T : IMessage<T> => Ask(Id<T>.Value, record);

    public void Ask(uint id, IMessage record)
    {
        var plain = record.ToByteArray();
        var body = plain.Length > 0 && cipher != null ? cipher.Encrypt_CBC_BTM(plain).ToArray() : plain;
        var frame = new byte[SocketHeader.ClientSize + body.Length];
        FrameFormat.WriteRequestHead(frame, id, (ushort)body.Length, (ushort)plain.Length);
        body.CopyTo(frame, SocketHeader.ClientSize);
        SendRaw(frame);
    }

    public void SendRaw(byte[] bytes) => socket.Send(bytes);

    /// <summary>Throws away what came.</summary>
    public int Drain(byte[] buffer) => socket.Available > 0 ? socket.Receive(buffer) : 0;

    /// <summary>The next record of that kind; others stay for later.</summary>
    public T Wait<T>() where T : IMessage<T>, new()
    {
        for (var i = 0; ; i++)
        {
            while (i >= unread.Count) Receive();
            if (unread[i].Id != Id<T>.Value) continue;
            var record = new MessageParser<T>(() => new T()).ParseFrom(unread[i].Body);
            unread.RemoveAt(i);
            return record;
        }
    }

    public TReply Wait<TAsk, TReply>(TAsk ask) where TAsk : IMessage<TAsk> where TReply : IMessage<TReply>, new()
    {
        Ask(ask);
        return Wait<TReply>();
    }

    /// <summary>All records of that kind that came before the server answered to now.</summary>
    public List<T> All<T>() where T : IMessage<T>, new()
    {
        Wait<MSG_CG_PHOTO_LIST, MSG_ZGC_PHOTO_LIST>(new());
        var records = new List<T>();
        while (unread.Exists(one => one.Id == Id<T>.Value)) records.Add(Wait<T>());
        return records;
    }

    /// <summary>Answers the signs of life, as a client does that hears all, and returns once the server has heard it.</summary>
    public void Echo()
    {
        All<MSG_GC_HEARTBEAT>().ForEach(_ => Ask(new MSG_CG_HEARTBEAT()));
        Wait<MSG_CG_PHOTO_LIST, MSG_ZGC_PHOTO_LIST>(new());
    }

    /// <summary>Takes another hero's form. Clients make a new figure only for a new id.</summary>
    public int Become(int hero)
    {
        var result = Wait<MSG_CG_MAIN_HERO_CHANGE, MSG_ZGC_MAIN_HERO_CHANGE>(new() { HeroId = hero }).Result;
        if (result == 1) Id = All<MSG_GC_CHARACTER_ENTER_LIST>().SelectMany(list => list.CharacterList).Single(one => one.Uid == Uid && one.InstanceId != Id).InstanceId;
        return result;
    }

    /// <summary>What happened around the character since the last time.</summary>
    public List<MSG_GC_BROADCAST_INFO> Happenings() => [.. All<MSG_GC_BROADCAST_LIST>().SelectMany(list => list.List)];

    public bool IsClosedByServer()
    {
        try
        {
            while (socket.Receive(new byte[4096]) > 0) { }
        }
        catch (SocketException error) when (error.SocketErrorCode != SocketError.TimedOut)
        {
        }
        return true;
    }

    public void Dispose() => sockets.ForEach(one => one.Dispose());

    void Connect(string address, int port)
    {
        cipher = null;
        // Only a server that never answers takes so long.
        socket = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true, ReceiveTimeout = 30_000 };
        socket.Connect(address, port);
        sockets.Add(socket);
    }

    void Receive()
    {
        var head = Exactly(SocketHeader.Size);
        FrameFormat.TryReadMessageHead(head, out var id, out var length);
        if (length > 4096) throw new InvalidDataException($"message {id:x} has {length} bytes: the game would hang up");
        unread.Add((id, Exactly(length)));
    }

    byte[] Exactly(int count)
    {
        var bytes = new byte[count];
        for (var read = 0; read < count;)
        {
            var more = socket.Receive(bytes, read, count - read, SocketFlags.None);
            read += more > 0 ? more : throw new EndOfStreamException("the server hung up");
        }
        return bytes;
    }
}
