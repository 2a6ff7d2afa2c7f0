/*
 * Gives the map modes their common frame: input first, then the characters, then the network
 * requests. Each of the first two can lead to another scene, so IsOver is asked again before going
 * on. It also holds what subclasses share for reading taps, calling scripts and leaving a battle.
 */
using Battle;

/// <summary>What the modes have in common in which the character is in a map.</summary>
public abstract class MapMode : IFrameWork
{
    protected abstract void ProcessInput();

    public override void Process(float deltaTime)
    {
        ProcessInput();
        if (!IsOver) CharacterManager.Inst.OnProcess(deltaTime);
        if (!IsOver) NET.GAME_REQ.Process(deltaTime);
    }

    /// <summary>Whom the player has just tapped: never the own character.</summary>
    protected static Actor? TakeTapped()
    {
        if (!PLAYER.IsPlayerInput) return null;
        // Taken back before the target is looked at, so one input is handled once, even if it met
        // nobody or the finger is still down.
        PLAYER.IsPlayerInput = false;
        var tapped = PLAYER.InputIsUp ? PLAYER.inputTargetActor : null;
        if (tapped == null || tapped == PLAYER.CurrentActor) return null;
        PLAYER.DisableJoystick();
        return tapped;
    }

    protected static void CallScripts(string function) => LuaManager.Inst.Call("FrameworkManager." + function);

    protected static void LeaveBattle() => Guard.Each(
        static () => PLAYER.isFindPathInClient = false,
        static () => CharacterManager.Inst.OnLeaveZone(),
        static () => BattleManager.Inst.LeaveBattleScene(),
        static () => CameraController.Inst.BattleCamera.ResetCameraState(),
        static () => CallScripts("EndBattle"),
        static () => GameObjectPoolManager.Inst.ClearPool(PoolType.DAMAGE_TIPS_POOL),
        static () => BattleClientManager.Inst.OnLeaveBattle());
}
