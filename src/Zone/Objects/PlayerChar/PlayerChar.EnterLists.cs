/*
 * Tells the client which objects come into its view and which go. WriteEnterLists sends players,
 * heroes and monsters, in that order, each kind through WriteInLists with its own message type and
 * limit. WriteRemovals is the counterpart and puts the ids of all kinds into a single message,
 * without a limit. Everything leaves through Write, which may hand a message to the dungeon
 * instead of the client.
 */
using System.Linq;
using Google.Protobuf;
using Google.Protobuf.Collections;

namespace ZoneServerLib;

// A list goes out when the next entry would exceed its limit.
public partial class PlayerChar
{
    const int CharacterLimit = 31;
    const int HeroLimit = 31;
    const int MonsterLimit = 41;

    /// <summary>Shows this player whatever is in the map or region, itself included.</summary>
    public void NotifyMyselfFieldObjectIn(IFieldObjectContainer container, bool isBorn) => WriteEnterLists(container, true);

    /// <summary>
    /// The flag concerns the player alone: its own heroes are listed either way, whereas
    /// WriteRemovals spares them.
    /// </summary>
    public void WriteEnterLists(IFieldObjectContainer container, bool withSelf)
    {
        WriteInLists(
            container.GetPlayers().Values.Where(player => !player.IsObserver && (withSelf || player != this)), CharacterLimit,
            static (MSG_GC_CHARACTER_ENTER_LIST list) => list.CharacterList, static (player, info) => player.GetSimpleInfo(info));
        WriteInLists(container.GetHeros().Values, HeroLimit,
            static (MSG_GC_HERO_ENTER_LIST list) => list.HeroList, static (hero, info) => hero.GetSimpleInfo(info));
        WriteInLists(container.GetMonsters().Values, MonsterLimit,
            static (MSG_GC_MONSTER_ENTER_LIST list) => list.MonList, static (monster, info) => monster.GetSimpleInfo(info));
    }

    /// <summary>Takes everything out of this player's view but itself and its heroes.</summary>
    public void WriteRemovals(IFieldObjectContainer container)
    {
        var msg = new MSG_GC_INSTANCES_REMOVE();
        foreach (var player in container.GetPlayers().Values)
            if (player != this && !player.IsObserver) msg.InstanceIdList.Add(player.InstanceId);
        foreach (var hero in container.GetHeros().Values)
            if (hero.Owner != this) msg.InstanceIdList.Add(hero.InstanceId);
        msg.InstanceIdList.Add(container.GetMonsters().Keys);
        if (msg.InstanceIdList.Count > 0) Write(msg);
    }

    /// <summary>
    /// The check comes before adding, so a list that is just full waits for the next object or the
    /// end: with a limit of 31, 31 heroes make one message, 70 make three of 31, 31 and 8, and none
    /// make no message.
    /// </summary>
    void WriteInLists<TObject, TList, TInfo>(
        IEnumerable<TObject> objects, int limit, Func<TList, RepeatedField<TInfo>> entriesOf, Action<TObject, TInfo> fill)
        where TList : class, IMessage<TList>, new() where TInfo : new()
    {
        var list = new TList();
        foreach (var fieldObject in objects)
        {
            if (entriesOf(list).Count == limit)
            {
                Write(list);
                // A new list, not a cleared one, since a dungeon that caches messages may still
                // hold the one just written.
                list = new();
            }
            var info = new TInfo();
            fill(fieldObject, info);
            entriesOf(list).Add(info);
        }
        if (entriesOf(list).Count > 0) Write(list);
    }
}
