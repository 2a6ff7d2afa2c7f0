using System;

namespace Platform.Core;

/// <summary>The running scripts that take one kind of step: lower numbers first (see <see cref="RunOrderAttribute"/>), else as they were enabled.</summary>
/// <remarks>A script that stopped running drops out in the next pass. One added during a pass waits for the next.</remarks>
sealed class ScriptList(ScriptHooks hook)
{
    Script[] items = new Script[64];
    int count;
    bool unsorted;

    public void Add(Script script)
    {
        if ((script.Listed & hook) != 0) return;
        script.Listed |= hook;
        if (count == items.Length) Array.Resize(ref items, count * 2);
        unsorted |= count > 0 && script.Order < items[count - 1].Order;
        items[count++] = script;
    }

    public void Run()
    {
        if (unsorted) Sort();
        int end = count, kept = 0, i = 0;
        while (i < end)
        {
            // PERF: one try around many steps; after a throw the walk goes on behind the thrower.
            try
            {
                while (i < end)
                {
                    var script = items[i++];
                    if (!script.IsRunning)
                    {
                        script.Listed &= ~hook;
                        continue;
                    }
                    items[kept++] = script;
                    // Switched off and on before its start, it is here already.
                    if ((script.Listed & ScriptHooks.Start) == 0) Step(script);
                }
            }
            catch (Exception e) { items[kept - 1].Report(e); }
        }
        if (kept == end) return;
        Array.Copy(items, end, items, kept, count - end);
        Array.Clear(items, count - (end - kept), end - kept);
        count -= end - kept;
    }

    /// <summary>Also takes those that are added meanwhile; each script runs once.</summary>
    public void RunOnce()
    {
        if (unsorted) Sort();
        for (var i = 0; i < count; i++)
        {
            var script = items[i];
            script.Listed &= ~hook;
            if (!script.IsRunning || script.HasStarted) continue;
            script.HasStarted = true;
            script.Guard(static c => ((Script)c).OnStart());
        }
        Array.Clear(items, 0, count);
        count = 0;
    }

    public void Clear()
    {
        for (var i = 0; i < count; i++) items[i].Listed &= ~hook;
        Array.Clear(items, 0, count);
        count = 0;
    }

    // Few are out of place, and equal ones must keep their order.
    void Sort()
    {
        unsorted = false;
        for (var i = 1; i < count; i++)
        {
            var script = items[i];
            var at = i;
            for (; at > 0 && items[at - 1].Order > script.Order; at--) items[at] = items[at - 1];
            items[at] = script;
        }
    }

    void Step(Script script)
    {
        if (hook == ScriptHooks.Update) script.OnUpdate();
        else if (hook == ScriptHooks.LateUpdate) script.OnLateUpdate();
        else if (hook == ScriptHooks.FixedStep) script.OnFixedStep();
        else ToolPanel.Pass(script);
    }
}
