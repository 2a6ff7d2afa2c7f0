/*
 * Measures two crossings between the host and Lua. Calls runs the same addition loop once through
 * a bound C# object and once through a Lua table. Decoding turns the same protobuf bytes into a
 * Lua table and, for comparison, into a C# record. In both classes Start prepares the Lua state
 * and fetches the functions, so the benchmarks only call them.
 */
using System.Linq;
using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Running;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Message.Gate.Protocol.GateC;
using Scripting;

BenchmarkSwitcher.FromAssembly(typeof(Calls).Assembly).Run(args);

public class Adder
{
    public double Add(double a, double b) => a + b;
}

/// <summary>A bound call with two numbers, beside the same loop with a script function.</summary>
[MemoryDiagnoser, ShortRunJob]
public class Calls
{
    /// <summary>
    /// Serves as both the loop length and OperationsPerInvoke, so results are per addition; the two
    /// must stay equal.
    /// </summary>
    const int Count = 100_000;
    LuaFunction bound = null!, plain = null!;

    [GlobalSetup]
    public void Start()
    {
        var lua = new LuaState(new ScriptLoader());
        lua.Register<Adder>();
        lua.Set("adder", new Adder());
        // The loops run inside Lua, so the host's own call is spread over 100,000 additions. The
        // table's Add takes the object as an ignored first argument, so both loops can use the
        // same colon call. The sum reaches 5,000,050,000, which a double holds exactly.
        lua.DoText("""
            function bound(n) local x, a = 0, adder for i = 1, n do x = a:Add(x, i) end end
            local t = { Add = function(_, a, b) return a + b end }
            function plain(n) local x = 0 for i = 1, n do x = t:Add(x, i) end end
            """);
        (bound, plain) = (lua.GetFunction("bound")!, lua.GetFunction("plain")!);
    }

    [Benchmark(OperationsPerInvoke = Count)] public void Bound() => bound.Call(Count);
    [Benchmark(OperationsPerInvoke = Count, Baseline = true)] public void Script() => plain.Call(Count);
}

/// <summary>A broadcast of 40 fighters into a script table, beside the record parsing the same bytes.</summary>
[MemoryDiagnoser, ShortRunJob]
public class Decoding
{
    readonly byte[] bytes = new MSG_GC_BROADCAST_LIST
    {
        List =
        {
            Enumerable.Range(1, 40).Select(i => new MSG_GC_BROADCAST_INFO
            {
                Move = new() { InstanceId = i, PoxX = i, PoxY = 2, Speed = 3 },
                Hp = new() { InstanceId = i, Hp = 100 * i, MaxHp = 5000 },
                HeroSimpleInfo = new() { InstanceId = i, HeroId = 7, PosX = 1, PosY = i, Level = 30 },
            }),
        },
    }.ToByteArray();
    LuaFunction decode = null!;

    [GlobalSetup]
    public void Start()
    {
        var lua = new LuaState(new ScriptLoader());
        var set = new FileDescriptorSet { File = { GateCReflection.Descriptor.ToProto() } };
        // The message descriptions are loaded before decode looks up MSG_GC_BROADCAST_LIST by
        // name.
        lua.GetFunction("pb.load")!.Call(set.ToByteArray());
        // The bytes become a Lua global once, so handing them over is not part of each measured
        // call.
        lua.Set("body", bytes);
        lua.DoText("function decode() pb.decode('MSG_GC_BROADCAST_LIST', body) end");
        decode = lua.GetFunction("decode")!;
    }

    [Benchmark] public void ScriptTable() => decode.Call();
    [Benchmark(Baseline = true)] public object Record() => MSG_GC_BROADCAST_LIST.Parser.ParseFrom(bytes);
}
