using System;
using Platform.Core;

namespace Gallery.Playing;

/// <summary>How far the player has come, as the scripts know it.</summary>
static class Progress
{
    /// <summary>The task that waits; 99 after the last one.</summary>
    public static int Now => Number("local T = require 'Game.Tasks' return T.now and T.now.Id or 99");
    /// <summary>A server is being asked. Who chooses a character asks nobody.</summary>
    public static bool IsEntering => Is("({ account = 1, server = 1, gate = 1, enter = 1 })[require 'UI.Entry.Login'.step or ''] ~= nil");
    public static bool IsReady => Is("require 'Game.Tasks'.IsReady()");
    public static bool HasFreeCard => Is("require 'UI.Heroes.Cards'.IsFree()");
    public static bool IsAtDigger => Is("require 'UI.Digging.Way'.IsThere()");
    public static int Maps => Number("return require 'UI.Digging.Way'.Maps()");
    public static string Name => Text("return require 'Game.Me'.info.Name");

    /// <summary>What the town's edge offers, with a star where something is new.</summary>
    public static string Features => Text("""
        local list = {}
        for name, row in pairs(DataListManager.Inst:GetDataList 'Feature'.AllData) do
          local item = require 'UI.Panels'.Find('Panel_Town', row.Name)
          if item then list[#list + 1] = row.Name .. (item:Find 'New'.Object.ActiveInHierarchy and '*' or '') end
        end
        return table.concat(list, ' ')
        """);

    /// <summary>The portrait of whoever can absorb a ring and has the fewest, the own figure first.</summary>
    public static Transform? Wearer => Ask("""
        local M, R, best, least = require 'Game.Me', require 'UI.Heroes.Rings', nil, nil
        for id in pairs(M.heroes) do
          local rank = #R.WornBy(id) * 1e4 + (id == M.info.HeroId and 0 or id)
          if R.NextFor(id) and (not best or rank < least) then best, least = id, rank end
        end
        return best and require 'UI.Panels'.Find('Panel_Collection', 'Hero' .. best)
        """) as Transform;

    /// <summary>The years of each hero's rings.</summary>
    public static string Rings => Text("""
        local M, R, list = require 'Game.Me', require 'UI.Heroes.Rings', {}
        for id in pairs(M.heroes) do
          local years = {}
          for _, ring in ipairs(R.WornBy(id)) do years[#years + 1] = ring.Year end
          list[#list + 1] = id .. ': ' .. table.concat(years, ' ')
        end
        return table.concat(list, ', ')
        """);

    /// <summary>Place and hero.</summary>
    public static string Team => Text("""
        local list = {}
        for id, place in pairs(require 'Game.Me'.team) do list[#list + 1] = place .. ' ' .. id end
        return table.concat(list, ', ')
        """);

    /// <summary>Every hero goes along.</summary>
    public static bool IsComplete => Ask("""
        local M = require 'Game.Me'
        for id in pairs(M.heroes) do
          if not M.team[id] then return false end
        end
        return true
        """) is true;

    public static int Resonating => Number("""
        local count = 0
        for _, one in pairs(require 'Game.Me'.heroes) do
          if (one.ResonanceIndex or 0) > 0 then count = count + 1 end
        end
        return count
        """);

    public static bool HasStatue => Ask("""
        for _, camp in ipairs(require 'UI.Team.Leaders'.camps) do
          for _, one in ipairs(camp) do
            if one.PcUid == PLAYER.uid then return true end
          end
        end
        return false
        """) is true;

    static object? Ask(string script) => LuaManager.GetMainState()!.DoText(script, "progress")[0];
    static bool Is(string what) => Ask($"return {what} and true or false") is true;
    static int Number(string script) => Convert.ToInt32(Ask(script));
    static string Text(string script) => Ask(script)?.ToString() ?? "";
}
