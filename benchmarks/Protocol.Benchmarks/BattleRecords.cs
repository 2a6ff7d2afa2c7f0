/*
 * Compares plain protobuf parsing of battle records with parsing that reuses records, and also
 * times writing a list. The input bytes are made once from Hit and Fight. For the two stack
 * benchmarks TakeFromStacks points RecordSource at the three stacks; each of them parses, reads
 * its result and puts the records back for the next call. TakeNew then sets the sources back to
 * fresh records.
 */
using System;
using System.Collections.Generic;
using BenchmarkDotNet.Attributes;
using Google.Protobuf;
using Message;
using Message.Gate.Protocol.GateC;

namespace Protocol.Benchmarks;

/// <summary>The busiest records of a battle: parsed anew by the bare library, or into records taken from a stack.</summary>
[MemoryDiagnoser]
public class BattleRecords
{
    readonly byte[] damage = Hit(7).ToByteArray();
    readonly MSG_GC_BROADCAST_LIST list = Fight(40);
    readonly byte[] fight = Fight(40).ToByteArray();
    readonly byte[] buffer = new byte[16384];

    readonly Stack<MSG_ZGC_DAMAGE> damages = new();
    readonly Stack<MSG_GC_BROADCAST_INFO> events = new();
    readonly Stack<MSG_GC_BROADCAST_LIST> lists = new();

    /// <summary>
    /// Only the stack benchmarks get this setup; Damage and List must run with sources that make
    /// new records.
    /// </summary>
    [GlobalSetup(Targets = [nameof(DamageFromStack), nameof(ListFromStack)])]
    public void TakeFromStacks()
    {
        RecordSource<MSG_ZGC_DAMAGE>.Set(() => Take(damages));
        RecordSource<MSG_GC_BROADCAST_INFO>.Set(() => Take(events));
        RecordSource<MSG_GC_BROADCAST_LIST>.Set(() => Take(lists));
    }

    /// <summary>
    /// The sources are static and outlive this instance, so without this a later benchmark in the
    /// same process would still draw from these stacks.
    /// </summary>
    [GlobalCleanup]
    public void TakeNew()
    {
        RecordSource<MSG_ZGC_DAMAGE>.Set(() => new());
        RecordSource<MSG_GC_BROADCAST_INFO>.Set(() => new());
        RecordSource<MSG_GC_BROADCAST_LIST>.Set(() => new());
    }

    // Parsing from a span needs no stream object.
    [Benchmark]
    public long Damage() => MSG_ZGC_DAMAGE.Parser.ParseFrom(damage.AsSpan()).Damage;

    [Benchmark]
    public long DamageFromStack()
    {
        var record = MSG_ZGC_DAMAGE.Parser.ParseFrom(damage.AsSpan());
        // The value is read before Return, which clears the record.
        var hit = record.Damage;
        Return(damages, record);
        return hit;
    }

    [Benchmark]
    public int List() => MSG_GC_BROADCAST_LIST.Parser.ParseFrom(fight.AsSpan()).List.Count;

    [Benchmark]
    public int ListFromStack()
    {
        var record = MSG_GC_BROADCAST_LIST.Parser.ParseFrom(fight.AsSpan());
        var count = record.List.Count;
        foreach (var happening in record.List)
        {
            // The hits go back first, while the effect still leads to them; SkillEff is set to
            // null below. Move, Hp and the effect itself have no stack here and are let go.
            if (happening.SkillEff is { } effect)
                foreach (var hit in effect.DamageList)
                    Return(damages, hit);
            // A sub-record counts as sent while it is present, even when it is empty.
            happening.Move = null;
            happening.Hp = null;
            happening.SkillEff = null;
            Return(events, happening);
        }
        Return(lists, record);
        return count;
    }

    [Benchmark]
    public int WriteList()
    {
        // Writing to a span needs one of exactly the message's size, so the size is worked out
        // first and the buffer cut to it.
        var size = list.CalculateSize();
        list.WriteTo(buffer.AsSpan(0, size));
        return size;
    }

    /// <summary>
    /// An empty stack yields a new record, so the first calls allocate and later ones reuse what
    /// came back.
    /// </summary>
    static T Take<T>(Stack<T> free) where T : new() => free.TryPop(out var record) ? record : new T();

    /// <summary>
    /// Clears before pushing, because parsing merges into the record it is given and old list
    /// entries would stay. The caller must not touch the record afterwards.
    /// </summary>
    static void Return<T>(Stack<T> free, T record) where T : class, IRecord<T>
    {
        record.Clear();
        record.ForgetUnknownFields();
        free.Push(record);
    }

    static MSG_ZGC_DAMAGE Hit(int target) => new() { TargetId = target, Damage = 123456, Critical = true, DamageType = 1 };

    // Every fighter moves, strikes two others and loses life.
    static MSG_GC_BROADCAST_LIST Fight(int fighters)
    {
        // Three events per fighter, one of them with two hits: 40 fighters make 120 events and 80
        // damage records.
        var fight = new MSG_GC_BROADCAST_LIST();
        for (var id = 1; id <= fighters; id++)
        {
            fight.List.Add(new MSG_GC_BROADCAST_INFO { Move = new() { InstanceId = id, PoxX = 1.5f, PoxY = id, DestPosX = 3, DestPosY = 4, Speed = 5 } });
            fight.List.Add(new MSG_GC_BROADCAST_INFO { SkillEff = new() { CasterId = id, SkillId = 1001, DamageList = { Hit(id), Hit(id + 1) } } });
            fight.List.Add(new MSG_GC_BROADCAST_INFO { Hp = new() { InstanceId = id, Hp = 3_000_000, MaxHp = 4_000_000 } });
        }
        return fight;
    }
}
