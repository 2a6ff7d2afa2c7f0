/*
 * Turns a message id into its name, from a table read by reflection at the first question and kept
 * afterwards. An unknown id comes back as hexadecimal text.
 */
using System.Collections.Generic;
using System.Linq;
using Message.Barrack.Protocol.BarrackC;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;

namespace Gallery.Net;

/// <summary>What the servers' messages are called.</summary>
static class AnswerNames
{
    static Dictionary<uint, string>? names;

    public static string Find(uint id) => (names ??= Read()).GetValueOrDefault(id) ?? id.ToString("x");

    static Dictionary<uint, string> Read()
    {
        // The ids must be generated before they are read below. Types whose id is 0 are left out,
        // since ToDictionary throws on a repeated key.
        GateCIdGenerator.GenerateId();
        BarrackCIdGenerator.GenerateId();
        return GateCReflection.Descriptor.MessageTypes.Concat(BarrackCReflection.Descriptor.MessageTypes)
            .Select(type => (Id: (uint)typeof(Id<>).MakeGenericType(type.ClrType).GetField("Value")!.GetValue(null)!, type.Name))
            .Where(type => type.Id != 0).ToDictionary(type => type.Id, type => type.Name);
    }
}
