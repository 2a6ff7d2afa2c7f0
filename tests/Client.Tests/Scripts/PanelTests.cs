/*
 * Checks how Panel_Lua and LuaBehaviour tie scene objects to Lua modules: their hooks, failures,
 * clicks, control values and release. A test writes a module as a script, and Make builds a panel
 * around it. Frames then drives the updates, and the module leaves its traces in Lua globals that
 * the test reads back. The last test opens and destroys many panels and compares what both
 * runtimes still hold.
 */
using System.Collections.Generic;
using System.Linq;
using Platform.Core;
using Platform.Interface;
using Scripting;

namespace Client.Tests.Scripts;

public sealed class PanelTests : ScriptTest
{
    /// <summary>
    /// Each hook writes its name and the number of arguments after self, so OnAwake with the object
    /// and the panel leaves "OnAwake2". OnUpdate counts its calls instead, which keeps the diary
    /// independent of the number of frames.
    /// </summary>
    const string Module = """
        local M = {} M.__index = M
        function M.New(class) return setmetatable({ diary = {} }, class) end
        for _, hook in ipairs { 'OnAwake', 'OnStart', 'OnOpen', 'OnClose', 'OnSetDepth', 'OnLoadingAutoHide', 'CloseAll', 'OnDestroy' } do
          M[hook] = function(self, ...) Diary = (Diary or '') .. hook .. select('#', ...) .. ' ' end
        end
        function M:OnUpdate() self.frames = (self.frames or 0) + 1 Frames = self.frames end
        return M
        """;

    /// <summary>
    /// The object is inactive while the component is added, because it wakes on activation and
    /// needs its panelName by then. Without a module no script is written, which is how a missing
    /// script is tested.
    /// </summary>
    Panel_Lua Make(string? name, string? module = null)
    {
        if (module != null) Write("UI/Panel/" + name, module);
        var o = SceneObject.Create<RectTransform>("Panel");
        o.SetActive(false);
        var panel = o.Add<Panel_Lua>();
        panel.panelName = name;
        o.SetActive(true);
        return panel;
    }

    [Fact]
    public void HooksCallTheModuleAndThePanelLeavesNothingBehind()
    {
        var panel = Make("Panel_Diary", Module);
        Frames(3);
        panel.OnLoadingAutoHide();
        var module = panel.GetLuaModule()!;
        Assert.Equal(3, Run("return Frames"));
        // Destroying at once runs OnDestroy before the diary is read, and the module's handle must
        // be dead afterwards.
        Objects.DestroyNow(panel.Object);
        Assert.Equal("OnAwake2 OnStart0 OnLoadingAutoHide0 OnDestroy0 ", Run("return Diary"));
        Assert.False(module.IsAlive);
    }

    [Theory]
    [InlineData("Panel_Gone", null, "cannot open UI/Panel/Panel_Gone")]
    [InlineData("Panel_Broken", "x =", "Panel_Broken:1: unexpected symbol")]
    [InlineData("Panel_NoNew", "return {}", "has no function New")]
    [InlineData("Panel_BadNew", "return { New = function() end }", "returned no table")]
    [InlineData("../../Main", null, "outside of the scripts")]
    public void AModuleThatFailsCostsOneLineAndItsPanel(string name, string? module, string problem)
    {
        var panel = Make(name, module);
        Frames(2);
        Assert.Null(panel.GetLuaModule());
        // Lines about UIMapping are set aside; of the rest there must be exactly one, although two
        // frames have run.
        Assert.Contains(problem, Assert.Single(Log, line => !line.Contains("UIMapping")));

        var tips = 0;
        CustomEventSystem.EventManager.AddListener("FLOATING_TIPS", _ => tips++);
        // A failed panel refuses to be shown. The two tries together give one tip, so the player
        // is not told again.
        for (var i = 0; i < 2; i++) panel.SetVisible(true);
        Assert.Equal((false, false, 1), (panel.IsVisible(), panel.Object.ActiveSelf, tips));
    }

    [Fact]
    public void APanelWithoutANameHasNoScript()
    {
        // A panel without a name is allowed: it has no module, its hooks do nothing and nothing is
        // logged.
        var panel = Make(null);
        Frames();
        panel.CloseAll();
        Assert.Null(panel.GetLuaModule());
        Assert.Empty(Log);
    }

    [Fact]
    public void ABrokenUpdateIsToldOnceASecondAndOneWithoutEndIsNotCalledAgain()
    {
        Make("Panel_Bad", "return { New = function(m) return m end, OnUpdate = function() local x = nil + 1 end }");
        Make("Panel_Endless", "return { New = function(m) return m end, OnUpdate = function() Runs = (Runs or 0) + 1 while true do end end }");
        // Eight frames of 0.01 seconds stay well below one second, so the broken update is logged
        // once although it fails in each frame. The endless one is stopped, logged and not called
        // again, which makes two lines.
        Frames(8, 0.01f);
        Assert.Equal(1, Run("return Runs"));
        Log.RemoveAll(line => line.Contains("UIMapping"));
        Assert.Equal(2, Log.Count);
        // "   at " begins a line of a .NET stack trace; the log should hold the script's own error
        // without one.
        Assert.All(Log, line => Assert.DoesNotContain("   at ", line));
        Assert.Contains("Panel_Bad:1: attempt to perform arithmetic on a nil value", Log[0]);
    }

    [Fact]
    public void ClicksCallTheLastFunctionUntilItIsTakenAway()
    {
        var panel = Make("Panel_Click", "return { New = function(m) return m end }");
        var button = SceneObject.Create<RectTransform>("Button", panel.Transform);
        _ = button.Add<Button>();
        Lua.Set("panel", panel);
        Lua.Set("button", button);
        // The button is given as an object, by its name and as a component. All three mean the
        // same button, so b replaces a, and after the removal c answers alone.
        Run("""
            clicks = ''
            function click(text) return function(module, o) clicks = clicks .. text .. tostring(o.Name) end end
            first = panel:AddClick(button, click 'a')
            panel:AddClick('Button', click 'b')
            """);
        Click(button);
        Frames();
        Run("panel:RemoveClick(button) panel:AddClick(button:Get(Button), click 'c')");
        Click(button);
        Run("panel:ClearClick()");
        Frames();
        // After ClearClick this click must add nothing to the text.
        Click(button);
        Assert.Equal("bButtoncButton", Run("return clicks"));
        // An unknown child or a missing function gives nil and raises no error.
        Assert.Equal(true, Run("return panel:AddClick('Nothing', click 'd') == nil and panel:AddClick(button, nil) == nil"));
    }

    [Fact]
    public void ControlsTellTheModuleTheirValues()
    {
        var panel = Make("Panel_Values", "return { New = function(m) return m end }");
        Lua.Set("panel", panel);
        foreach (var (name, part) in new Dictionary<string, Component>
        {
            ["toggle"] = Child(panel).Add<Toggle>(), ["list"] = Child(panel).Add<Dropdown>(),
            ["field"] = Child(panel).Add<InputField>(), ["slider"] = Child(panel).Add<Slider>(),
        }) Lua.Set(name, part);
        // Toggle and list are registered twice but tell once, as a new function replaces the old.
        // The field tells twice, so there both stay. 'A|B||C' has four pieces with the empty one
        // counted, which makes 3 the index of C.
        Run("""
            told = {}
            local function tell(module, control, value) told[#told + 1] = tostring(value) end
            panel:OnToggleValueChange(toggle, tell) panel:OnToggleValueChange(toggle, tell)
            panel:InitDropdownOptions(list, 'A|B||C')
            panel:OnDropDownChange(list, tell) panel:OnDropDownChange(list, tell)
            panel:OnInputFieldEndEdit(field, tell) panel:OnInputFieldEndEdit(field, tell)
            panel:OnSliderChange(slider, tell)
            toggle.IsOn = not toggle.IsOn
            list.Value = 3
            field.OnEndEdit:Raise('text')
            slider.Value = 0.5
            """);
        Assert.Equal(["true", "3", "text", "text", "0.5"], Lua.Get<LuaTable>("told")!.ToArray());
    }

    [Fact]
    public void ObjectsAreScriptedToo()
    {
        Write("UI/Panel/Item", """
            local M = { New = function(m) return m end }
            for _, hook in ipairs { 'OnAwake', 'OnStart', 'OnUpdate', 'OnLateUpdate', 'OnDestroy' } do
              M[hook] = function(self, ...) Diary = (Diary or '') .. hook .. select('#', ...) .. ' ' end
            end
            return M
            """);
        // The same order as in Make: inactive, component, name, then activation. One frame then
        // gives each update hook one call.
        var o = new SceneObject("Item");
        o.SetActive(false);
        o.Add<LuaBehaviour>().panelName = "Item";
        o.SetActive(true);
        Frames();
        Objects.DestroyNow(o);
        Assert.Equal("OnAwake2 OnStart0 OnUpdate0 OnLateUpdate0 OnDestroy0 ", Run("return Diary"));
    }

    [Fact]
    public void PanelsLeaveNothingBehind()
    {
        // The module is tangled on purpose: it holds the object and the panel, while their
        // listeners, clicks and timers hold functions that hold the module. Such loops cross both
        // runtimes, so neither collector could free them alone. Only the event listener is removed
        // by the module itself.
        Write("UI/Panel/Panel_Full", """
            local M = {} M.__index = M
            function M.New(class) return setmetatable({}, class) end
            function M:OnAwake(object, panel)
              self.object, self.panel, self.parts = object, panel, { object.Transform:Find 'Button' }
              self.buttons = UI.GetButtonElement(object.Transform)
              UIEventListener.Get(self.buttons.Ok.Object).onClick = function() self.pressed = true end
              self.listener = LuaEventManager.AddListener(Event.START_INIT_GAME, function() self.heard = true end)
              panel:AddClick('Button', function() self.clicked = true end)
              panel:OnToggleValueChange(object.Transform:Find('Button').Object:Get(Toggle), function() self.toggled = true end)
              object:Add(LuaUIDelayComponent):AddRepeatAction(1, function() self.ticked = true end, false)
            end
            function M:OnDestroy() LuaEventManager.RemoveListener(self.listener) end
            return M
            """);
        // Weak references, so that the list does not keep alive what it watches.
        var made = new List<WeakReference>();
        // The first ten also fill whatever is made once and kept, so their counts are the measure
        // for the rounds after them.
        var first = OpenTen(made);
        var last = first;
        for (var i = 0; i < 100; i++) last = OpenTen(made);
        Assert.Equal(0, made.Count(panel => panel.IsAlive));
        // A thousand more panels must leave not one handle more. Memory may grow a little, since
        // it is less exact than a count.
        Assert.Equal(first.Handles, last.Handles);
        Assert.InRange(last.Memory, 0, first.Memory + 50);
    }

    (int Handles, int Memory) OpenTen(List<WeakReference> made)
    {
        for (var i = 0; i < 10; i++) OpenOne(made);
        // One pass is not enough: what .NET lets go frees Lua objects, and those may in turn have
        // held .NET objects. The finalizers are awaited so that Lua.Collect sees what they
        // released.
        for (var i = 0; i < 3; i++)
        {
            Frames();
            GC.Collect();
            GC.WaitForPendingFinalizers();
            Lua.Collect();
        }
        return (Lua.HandleCount, Lua.MemoryUsed);
    }

    /// <summary>
    /// A method of its own, so that its locals are gone when OpenTen collects and do not keep the
    /// last panel alive.
    /// </summary>
    void OpenOne(List<WeakReference> made)
    {
        var o = SceneObject.Create<RectTransform>("Panel");
        o.SetActive(false);
        var button = SceneObject.Create<RectTransform>("Button", o.Transform);
        var toggle = button.Add<Toggle>();
        SceneObject.Create<RectTransform>("Button_Ok", o.Transform).Add<Button>();
        var panel = o.Add<Panel_Lua>();
        panel.panelName = "Panel_Full";
        o.SetActive(true);
        // The click and the change of the toggle run the handlers, so the release is tested on
        // functions that were really called.
        Click(button);
        toggle.IsOn = !toggle.IsOn;
        made.Add(new(panel));
        made.Add(new(button));
        Objects.DestroyNow(o);
    }

    static SceneObject Child(Panel_Lua panel) => SceneObject.Create<RectTransform>("Part", panel.Transform);

    static void Click(SceneObject o)
    {
        // Does nothing without a listener or a handler, so a test can click a button whose
        // functions were taken away.
        if (o.Get<UIEventListener>() is { } listener) listener.onClick?.Invoke(o);
    }
}
