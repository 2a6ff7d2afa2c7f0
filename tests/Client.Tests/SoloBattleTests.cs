// Tables, clock and chance are shared by the whole process.

using System;
using System.Collections.Generic;
using System.Linq;
using Battle;
using CommonUtility;
using DataProperty;
using Helpers;
using Message.Gate.Protocol.GateC;
using Runner;
using ServerShared;
[assembly: Xunit.CollectionBehavior(DisableTestParallelization = true)]

namespace Client.Tests;

public sealed class SoloBattleTests
{
    const int Rich = 9002;

    /// <summary>
    /// Seeds 1 to 10 are played through in steps of a thirtieth of a second. At least eight must be
    /// won, and each battle, won or lost, must last from 50 to 100 seconds.
    /// </summary>
    [Fact]
    public void The_rich_dungeon_is_mostly_won_with_effort_and_shows_all_its_buffs()
    {
        DataListManager.Inst.Clear();
        Tables.Load(Repository.Content);
        HashSet<int> buffs = [];
        var won = 0;
        for (var seed = 1; seed <= 10; seed++)
        {
            using SoloBattle battle = new(Rich, seed)
            {
                Written = (_, record) =>
                {
                    // Gathers buff ids over all ten battles; entries of other kinds carry no
                    // AddBuff and are passed over.
                    if (record is MSG_GC_BROADCAST_LIST list) buffs.UnionWith(list.List.Where(entry => entry.AddBuff is not null).Select(entry => entry.AddBuff.BuffId));
                },
            };
            battle.Start();
            while (battle.Result is null) battle.Step(1 / 30f);
            if (battle.Result == DungeonResult.Success) won++;
            Assert.InRange(battle.Time, 50, 100);
        }
        Assert.InRange(won, 8, 10);
        // Rows of the Buff table above 200 must each have been seen at least once, so a new row
        // there fails until this dungeon shows it.
        Assert.Empty(DataListManager.Inst.GetDataList("Buff")!.AllData.Keys.Where(id => id > 200).Except(buffs));
    }

    [Fact]
    public void Battles_with_random_heroes_and_tables_end_well()
    {
        BattleSoak soak = new(Repository.Content);
        soak.Run(1, 100);
        Assert.Empty(soak.Faults);
        // Both outcomes must occur and no third one; sorting makes the comparison independent of
        // the order of the keys.
        Assert.Equal([DungeonResult.Failed, DungeonResult.Success], soak.Results.Keys.Order());
    }
}
