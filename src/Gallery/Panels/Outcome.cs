/*
 * Opens the battle result panel and then the replay list, and feeds both with rows sent as Lua
 * messages. Build sets out the steps in order; Show adds the opening of a panel and the wait until
 * it is readable. The steps share since, the time of the latest opening, and hasLeft, which an
 * event listener sets.
 */
using CustomEventSystem;
using Platform.Core;
using Platform.Devices;

namespace Gallery.Panels;

/// <summary>How a battle ended, and the list of kept ones.</summary>
public sealed class Outcome : PanelScene
{
    const string Result = "Panel_BattleResult", Battles = "Panel_Replays";

    /// <summary>
    /// Row i is worked out from its number: row 4 has Id 1004, Hurt '24691' (98765 // 4), Damage
    /// '17284' and Cure '12345', while the other rows have Cure '0'.
    /// </summary>
    const string Deeds = """
        local list = {}
        for i = 1, 5 do list[i] = { Id = 1000 + i, Hurt = tostring(98765 // i), Damage = tostring(i * 4321), Cure = i == 4 and '12345' or '0' } end
        require 'Game.News'.Tell('MSG_ZGC_DUNGEON_BATTLE_DATA', { DataList = list })
        """;

    float since;
    bool hasLeft;

    public override string Title => "胜败 · a result and kept battles";

    protected override void Build()
    {
        base.Build();
        EventManager.AddListener(EventConst.REQ_SOLO_DUNGEON_STOP, _ => hasLeft = true);
        Show(Result, "{ isWon = true, zone = 9106, time = 83, rewards = '1:502:1000|1:503:30|3:319:60000|7:1004:1' }", Deeds);
        Do("go home by key", () => Hand.Tap(Key.Enter));
        WaitUntil("that was heard", () => hasLeft);
        Do("leave it", () => Close(Result));
        Show(Battles, "nil", "for i = 1, 3 do require 'Game.News'.Tell('MSG_ZGC_GET_CROSS_VIDEO', { VedioId = i, VideoName = 'battle' .. i }) end");
        Do("close it", () => Hand.Tap(Key.Escape));
        WaitUntil("it is gone", () => !IsOpen(Battles));
    }

    /// <param name="then">What scripts hear once it is open.</param>
    void Show(string panel, string param, string then = "")
    {
        Do($"open {panel}", () =>
        {
            since = Time.RealNow;
            // param is pasted in as Lua source, so the text nil arrives as nil, and then runs in
            // the same chunk after the panel was asked for.
            Run($"LuaEventManager.Dispatch(Event.OPEN_UI, {{ '{panel}', {param} }}) {then}");
        });
        WaitUntil("it can be read", () => IsOpen(panel) && Time.RealNow > since + 1.7f);
    }
}
