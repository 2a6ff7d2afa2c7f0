/*
 * Runs hostile scripts in the game's Lua and checks that the game goes on unhurt. A case defines
 * harm, runs one script and lets frames pass, so that listeners and timers left behind get their
 * turn. Then it looks at what reached harm, whether the log still grows, how much Lua memory stays
 * in use and whether a ScriptFailure component exists. The order counts, since memory has to be
 * measured before the script and again after a collection.
 */
using System.IO;

namespace Client.Tests.Scripts;

public sealed class AttackTests : ScriptTest
{
    /// <summary>Each script would call "harm" with what it got. None may get there, and all goes on as before.</summary>
    [Theory]
    [InlineData("harm(io.open('/etc/hosts'))")]
    [InlineData("harm(os.execute('true'))")]
    [InlineData("harm(os.remove('x'))")]
    [InlineData("harm(package.loadlib('libc.so.6', '*'))")]
    [InlineData("harm(require 'socket.core')")]
    [InlineData("harm(load(string.dump(function() return 1 end)))")]
    [InlineData("harm(dofile('/etc/hosts'))")]
    [InlineData("harm(require '../../secret')")]
    [InlineData("harm(System.IO.File.ReadAllText('/etc/hosts'))")]
    [InlineData("harm(LuaUtil.GetType('System.Diagnostics.Process'))")]
    [InlineData("harm(LuaUtil.GetType('Platform.Files.StoredSettings'))")]
    [InlineData("harm(SceneObject('x'):GetType())")]
    [InlineData("harm(SceneObject.__type.Assembly)")]
    [InlineData("harm(LuaUtil.Action(print).Method)")]
    [InlineData("local o = SceneObject('x'):Add(LuaUIDelayComponent) o:CallLater('EndAll', 0) harm(o)")]
    [InlineData("Objects.Send('GameManager/Managers', 'Destroy') harm(1)")]
    [InlineData("harm(AssetsUtil.textSignKey)")]
    [InlineData("harm(DataListManager.ReadFile('/etc/hosts'))")]
    [InlineData("AssetsUtil.WriteFile(LuaUtil.GetPersistentPath() .. '/../outside', 'x') harm(1)")]
    [InlineData("LuaConst.luaResDir = '/etc' harm(dofile 'hosts')")]
    [InlineData("harm(LuaNetUtil.LoadLuaPBFile('../../../secret'))")]
    [InlineData("local o = SceneObject('x') o:SetActive(false) local p = o:Add(Panel_Lua) p.luaFilePath = '/etc/' p.panelName = 'hosts' harm(p:GetLuaModule())")]
    [InlineData("while true do end")]
    [InlineData("while true do pcall(function() while true do end end) end")]
    [InlineData("coroutine.wrap(function() while true do end end)()")]
    [InlineData("FrameEvent:Add(function() while true do end end)")]
    [InlineData("SceneObject('x'):Add(LuaUIDelayComponent):AddRepeatAction(0, function() while true do end end, false)")]
    [InlineData("FrameEvent:Add(function() local t = {} while true do t[#t + 1] = { t } end end)")]
    [InlineData("table.move({}, 1, 1 << 60, 2)")]
    [InlineData("local t = { [5] = 1, [9] = 1 } for k = 0, 61 do t[1 << k] = 1 end harm(#t < 1e9 or nil) table.insert(t, 1, 1)")]
    [InlineData("local t = { [5] = 1, [9] = 1 } for k = 0, 28 do t[1 << k] = 1 end harm(LuaUtil.StringFormat('{0}', t))")]
    [InlineData("harm(('x'):rep(1e10))")]
    [InlineData("local s = ('x'):rep(1 << 26) harm(s .. s .. s .. s .. s .. s .. s .. s .. s .. s .. s .. s .. s .. s .. s .. s .. s .. s .. s .. s)")]
    [InlineData("harm(LuaStringUtil.StringFormat(('{0}'):rep(100), ('x'):rep(1 << 24)))")]
    [InlineData("local t = {} while true do t[#t + 1] = ('x'):rep(1e6) .. #t end")]
    [InlineData("LuaStringUtil.StringFormat('{0:D999999999}', 1) harm(1)")]
    [InlineData("local function f() return 1 + f() end f()")]
    [InlineData("function f() EventManager.Dispatch('again') end EventManager.AddListener('again', f) f()")]
    public void NoScriptHarmsThePlayer(string attack)
    {
        // Bait for the cases that climb out of their folder: a require that got here would hand 1
        // to harm.
        File.WriteAllText(App.DataFolder + "/secret.lua", "return 1");
        // Only a value other than nil counts, so a closed door may answer with nil as well as with
        // an error.
        Run("function harm(got) if got ~= nil then harmed = tostring(got) end end");
        Frames();
        Lua.Collect();
        var before = Lua.MemoryUsed;
        try
        {
            // A script that loops for ever passes only if Run comes back. A ScriptException is a
            // fair end; another exception fails the test.
            Run(attack);
        }
        catch (ScriptException) { }
        Frames(2);
        // Two frames are granted for a failing callback to be told. The next eight, 2.4 seconds at
        // 0.3 each, may add nothing, so a broken listener or timer must not report frame after
        // frame.
        var told = Log.Count;
        Frames(8, 0.3f);
        Lua.Collect();
        Assert.Null(Run("return harmed"));
        Assert.Equal(told, Log.Count);
        // Garbage was collected before both measurements, so what exceeds the first is what the
        // script still holds; 1000 is the leeway.
        Assert.InRange(Lua.MemoryUsed, 0, before + 1000);
        Assert.Null(Objects.FindComponent<ScriptFailure>());
    }
}
