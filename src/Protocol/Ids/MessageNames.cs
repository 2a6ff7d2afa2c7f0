/*
 * Builds the text of a Lua table from message names to ids. The four generators must run first,
 * because the ids are static fields that they fill; reflection then reads the field for each
 * message type that isn't nested.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Google.Protobuf;
using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;

namespace Message.IdGenerator;

/// <summary>The numbers of all messages by their names, as scripts read them.</summary>
public static class MessageNames
{
    /// <summary>Below the content folder; tools/Messages writes it.</summary>
    public const string File = "Lua/Net/MessageIds.lua";

    public static string Script()
    {
        CBarrackIdGenerator.GenerateId();
        BarrackCIdGenerator.GenerateId();
        CGateIdGenerator.GenerateId();
        GateCIdGenerator.GenerateId();
        // Ordinal order gives the same text under any culture.
        var ids = new SortedDictionary<string, uint>(StringComparer.Ordinal);
        // An id of 0 means none was given, so the type is left out. Names lack their namespace, so
        // two equal ones would collide and throw.
        foreach (var type in typeof(Id<>).Assembly.GetTypes().Where(t => typeof(IMessage).IsAssignableFrom(t) && !t.IsInterface && !t.IsNested))
            if ((uint)typeof(Id<>).MakeGenericType(type).GetField("Value")!.GetValue(null)! is > 0 and var id && !ids.TryAdd(type.Name, id))
                throw new InvalidDataException($"two messages are called {type.Name}");
        var lines = ids.Select(message => $"  {message.Key} = 0x{message.Value:X},");
        return $"-- Written by tools/Messages: the numbers of all messages by their names.\nreturn {{\n{string.Join('\n', lines)}\n}}\n";
    }
}
