/*
 * Checks that protobuf records handed back to their pools return empty and only once. The parsers
 * draw from the same pools, so a record that was recycled comes back from the next ParseFrom. One
 * test goes through all pools of NetMsgPoolManager by reflection, with samples that Fill and Value
 * build together from the descriptors; the other looks at a record that holds further pooled
 * records.
 */
using System;
using System.Collections;
using System.Linq;
using System.Reflection;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Message;
using Message.Gate.Protocol.GateC;
using NetWork;
using Xunit;

namespace Wire.Tests.Pools;

public class RecordPoolTests
{
    public RecordPoolTests() => NetMsgPoolManager.Initialize();

    [Fact]
    public void Every_pooled_record_comes_back_empty()
    {
        // Each pool has its own record type, so the generic Check is closed at run time with the
        // type argument of the pool's property.
        var check = typeof(RecordPoolTests).GetMethod(nameof(Check), BindingFlags.Static | BindingFlags.NonPublic)!;
        var pools = typeof(NetMsgPoolManager).GetProperties();
        // A pool added or removed changes this number, which shows that the loop really found them
        // all.
        Assert.Equal(25, pools.Length);
        foreach (var pool in pools)
            check.MakeGenericMethod(pool.PropertyType.GetGenericArguments()).Invoke(null, [pool.GetValue(null)]);
    }

    static void Check<T>(NetMsgObjectPool<T> pool) where T : class, IRecord<T>, new()
    {
        T sample = new();
        // Two levels of nested records are filled, so the recycling has to clear more than plain
        // fields.
        Fill(sample, 2);
        // Field 2000, which no record has.
        var bytes = sample.ToByteArray().Concat<byte>([0x80, 0x7D, 0x07]).ToArray();
        var record = T.Parser.ParseFrom(bytes);
        // The second Recycle of the same record must have no effect. If it were stored twice, the
        // last line would get it again while the parser's caller still holds it.
        pool.Recycle(record);
        pool.Recycle(record);
        var again = T.Parser.ParseFrom(ReadOnlySpan<byte>.Empty);
        Assert.Same(record, again);
        // Equality of generated records includes unknown fields, so a leftover of field 2000 would
        // show here.
        Assert.Equal(new T(), again);
        Assert.NotSame(record, pool.Get());
    }

    [Fact]
    public void A_returned_skill_effect_returns_its_damages()
    {
        MSG_ZGC_SKILL_EFF sample = new() { DamageList = { new MSG_ZGC_DAMAGE { Damage = 1 }, new MSG_ZGC_DAMAGE(), new MSG_ZGC_DAMAGE() } };
        var effect = MSG_ZGC_SKILL_EFF.Parser.ParseFrom(sample.ToByteArray());
        // Copies the references first, because recycling the effect empties its list.
        var damages = effect.DamageList.ToList();
        NetMsgPoolManager.RES_SkillEffectPool.Recycle(effect);
        Assert.Same(effect, NetMsgPoolManager.RES_SkillEffectPool.Get());
        // The pool hands out last what came in first, so the damages are expected in reverse
        // order.
        damages.Reverse();
        Assert.All(damages, damage => Assert.Same(damage, NetMsgPoolManager.RES_DamagePool.Get()));
    }

    /// <summary>
    /// Sets each field to something other than its default, as defaults would not be written to the
    /// bytes. Maps are left out, repeated fields get one element, and at depth 0 nested records are
    /// left out too, which ends the recursion with Value.
    /// </summary>
    static void Fill(IMessage record, int depth)
    {
        foreach (var field in record.Descriptor.Fields.InDeclarationOrder())
            if (field.IsMap || field.FieldType == FieldType.Message && depth == 0) continue;
            else if (field.IsRepeated) ((IList)field.Accessor.GetValue(record)).Add(Value(field, depth));
            else field.Accessor.SetValue(record, Value(field, depth));
    }

    /// <summary>
    /// The accessor needs a boxed value of the field's exact type, so 1 is converted to it. Fill
    /// asks for a nested record only while depth is above 0, so the depth passed on does not fall
    /// below 0.
    /// </summary>
    static object Value(FieldDescriptor field, int depth)
    {
        if (field.FieldType == FieldType.String) return "text";
        if (field.FieldType != FieldType.Message) return Convert.ChangeType(1, field.FieldType switch
        {
            FieldType.Bool => typeof(bool),
            FieldType.Float => typeof(float),
            FieldType.Double => typeof(double),
            FieldType.Int64 => typeof(long),
            FieldType.UInt32 => typeof(uint),
            _ => typeof(int),
        });
        var record = (IMessage)Activator.CreateInstance(field.MessageType.ClrType)!;
        Fill(record, depth - 1);
        return record;
    }
}
