/*
 * Runs the open world: each frame handles the tap, the characters and the network requests through
 * MapMode, and then tells the player's place. A tap on an NPC, on goods or on another player
 * becomes an event. Where a HUD may follow, the texts for it are written into the shared list and
 * handed to CheckTargetDis with the event to raise.
 */
using System.Globalization;
using CustomEventSystem;

/// <summary>The open world.</summary>
public class FrameWork_Zone : MapMode
{
    // One list for all: an event that still waits sees what the next tap writes.
    readonly List<string> tempMsg = [];

    public override string ID => SceneType.SCENE_ZONE;

    public override void BeginScene() => Begin(
        static () => MapManager.Inst.OnEnterZone(),
        static () => CallScripts("BeginZone"),
        static () => NET.GAME_REQ.ResetPoint());

    public override void EndScene() => Guard.Each(
        static () => SceneLightController.Inst.Clear(),
        static () => CharacterManager.Inst.OnLeaveZone(),
        static () => UI.OnEndScene(false),
        static () => CallScripts("EndZone"));

    public override void Process(float deltaTime)
    {
        base.Process(deltaTime);
        // A tap handled in the base call may already have led to another scene.
        if (!IsOver) NET.GAME_REQ.TellPlace(deltaTime);
    }

    protected override void ProcessInput()
    {
        var tapped = TakeTapped();
        if (tapped is NPCActor npc) Tap(npc);
        else if (tapped is GoodsActor) EventManager.Dispatch(EventConst.CLICK_GOODS, tapped.GetId());
        else if (tapped is PCActor)
        {
            var info = tapped.Info;
            // The texts carry no labels, so their order is all that tells them apart: base id, god
            // id, name, level.
            Write(Text(info.baseId), Text(info.godId), info.name, Text(info.level));
            tapped.CheckTargetDis(EventConst.SHOW_PC_HUD, tempMsg);
        }
    }

    void Tap(NPCActor npc)
    {
        Write(Text(npc.GetId()), "");
        EventManager.Dispatch(EventConst.CLICK_NPC, npc.GetId());
        // A listener of CLICK_NPC may have changed the scene, and then neither the HUD nor the
        // turn towards the NPC belongs here.
        if (IsOver) return;
        // An NPC without info counts as no gate, since null is not true, and so still gets its
        // HUD.
        if (npc.mNPCInfo?.IsGate() != true) npc.CheckTargetDis(EventConst.SHOW_NPC_HUD, tempMsg);
        PLAYER.CurrentActor.OrNull()?.SetForward(npc);
    }

    void Write(params ReadOnlySpan<string> texts)
    {
        tempMsg.Clear();
        tempMsg.AddRange(texts);
    }

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
