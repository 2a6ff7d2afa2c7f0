/*
 * Checks the border between Lua scripts and C# classes from both sides: what scripts must reach
 * and what must stay closed to them. Reflection and a Lua helper try the members listed in
 * ScriptMembers.txt, other tests go through the scripts and templates of the content, and the rest
 * evaluate single names. The two tests that walk through lists gather their faults and assert at
 * the end, so one run tells them all.
 */
using System.IO;
using System.Linq;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Client.Tests.Scripts;

public sealed class DoorTests : ScriptTest
{
    const BindingFlags Public = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.FlattenHierarchy;

    /// <summary>Each member is bound, read and written as a script would do it. Objects are empty ones, so it may fail inside.</summary>
    [Fact]
    public void ScriptsReachEveryMemberTheyCountOn()
    {
        // Gives true, or the error text. What was read is written back, so a member keeps its
        // value; without a getter nil is written. A failed read leaves out the write.
        Run("""
            function try(o, name, canRead, canWrite)
              local ok, value = true, nil
              if canRead then ok, value = pcall(function() return o[name] end) end
              if ok and canWrite then ok, value = pcall(function() o[name] = value end) end
              return ok or value
            end
            """);
        var faults = new List<string>();
        foreach (var line in File.ReadLines(Path.Combine(Path.GetDirectoryName(EmptyWorld.Content)!, "tests/Client.Tests/Scripts/ScriptMembers.txt")).Skip(1))
        {
            // A line such as 'Name: One Two' gives the class before the colon and its members
            // after it.
            var (name, members) = (line.Split(':')[0], line.Split(':')[1].Split(' ', StringSplitOptions.RemoveEmptyEntries));
            if (Lua.ClassNamed(name) is not { } type)
            {
                faults.Add($"no class {name}");
                continue;
            }
            // No constructor runs here. Abstract classes, static ones among them, and value types
            // get no object, so their instance members are passed over below.
            var o = type.IsAbstract || type.IsValueType ? null : RuntimeHelpers.GetUninitializedObject(type);
            // A finalizer would otherwise meet an object whose constructor never ran.
            if (o is EngineObject) GC.SuppressFinalize(o);
            using var attempt = Lua.GetFunction("try")!;
            using var table = Lua.Get<LuaTable>(name);
            foreach (var member in members)
            {
                var found = type.GetMember(member, Public).FirstOrDefault();
                // Methods count as static here, and so does a name that reflection does not find:
                // both are looked up in the class table and not written.
                var isStatic = found is not (PropertyInfo or FieldInfo) || found is FieldInfo { IsStatic: true } || found is PropertyInfo p && p.GetAccessors()[0].IsStatic;
                var canWrite = found is FieldInfo { IsInitOnly: false, IsLiteral: false } || found is PropertyInfo { SetMethod.IsPublic: true };
                if (!isStatic && o == null) continue;
                // Success gives true, so only a string is a fault. Null references and nil
                // arguments are forgiven, as an empty object brings them about.
                if (attempt.Invoke<object?, string, bool, bool, object>(isStatic ? table : o, member, found is not PropertyInfo { GetMethod: null }, canWrite) is string problem && !problem.Contains("NullReferenceException") && !problem.Contains("got nil"))
                    faults.Add($"{name}.{member}: {problem}");
            }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void TheScriptsOfTheContentAreFaultless() => Assert.Empty(ScriptFaults.Find(EmptyWorld.Content));

    [Fact]
    public void EveryScriptedTemplateHasItsRowAndItsModule()
    {
        var faults = new List<string>();
        foreach (var file in Directory.EnumerateFiles(EmptyWorld.Content + "/UI", "*.template", SearchOption.AllDirectories))
            foreach (var line in File.ReadLines(file).Where(line => line.Trim().StartsWith("panelName: ")))
            {
                var name = line.Split(": ")[1];
                var path = DataListManager.Inst.GetData("UIMapping", name)?.GetString("path") ?? "";
                // The path is set straight before the name, so it needs its slash: 'Entry/' and
                // 'Login' give Lua/Entry/Login.lua. A missing row gives an empty path and is
                // caught here too.
                if (!path.EndsWith('/')) faults.Add($"{name}: its path in UIMapping is '{path}'");
                else if (!File.Exists($"{EmptyWorld.Content}/Lua/{path}{name}.lua")) faults.Add($"{name}: there is no module in {path}");
            }
        Assert.Empty(faults);
    }

    /// <summary>
    /// A door is shut if its name gives nil or raises an error; pcall turns both into one answer.
    /// </summary>
    [Theory]
    [InlineData("Type")]
    [InlineData("Connection")]
    [InlineData("App")]
    [InlineData("Resources")]
    [InlineData("Bundle")]
    [InlineData("StoredSettings")]
    [InlineData("HttpRequest")]
    [InlineData("UIManager")]
    [InlineData("LuaManager")]
    [InlineData("System")]
    [InlineData("AssetsUtil.textSignKey")]
    [InlineData("PictureCutter.Choose")]
    [InlineData("Objects.Send")]
    [InlineData("Panel_Lua.Run")]
    [InlineData("Panel_Lua.CallLater")]
    [InlineData("Panel_Lua.Stop")]
    public void SomeDoorsStayShut(string name) =>
        Assert.Equal(true, Run($"local ok, value = pcall(function() return {name} end) return not ok or value == nil"));

    [Fact]
    public void PartsOfPathsCanOnlyBeRead()
    {
        Assert.Equal("Assets", Run("return AssetsUtil.LocalAssetPath"));
        Assert.Throws<ScriptException>(() => Run("AssetsUtil.LocalAssetPath = '../..'"));
    }

    [Fact]
    public void WholeAndBareNamesLeadToTheSameClass() =>
        Assert.Equal(true, Run("return Battle.BattleManager == BattleManager and Platform.Core.SceneObject == SceneObject and NET ~= nil"));
}
