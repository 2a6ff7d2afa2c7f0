namespace Battle;

/// <summary>What every battle needs, online or local: its tables, the hero in focus, the camera's last shot.</summary>
[Unbuilt]
public class BattleManager : Singleton<BattleManager>
{
    public static int winCondition;

    static BattleManager() => Statics.Reset(typeof(BattleManager));

    public static readonly Dictionary<int, bool> monsterCondition = [];

    /// <summary>Free for scripts, emptied after each battle.</summary>
    public readonly Dictionary<string, string> buffDict = [];

    /// <summary>Camera animations hang below it; it stays over scenes.</summary>
    public SceneObject? sceneCameraAnimNode;

    /// <summary>The hero that the camera follows.</summary>
    public HeroActor? playerFocusActor;

    public SceneObject? GetSceneCameraNode() => sceneCameraAnimNode;

    /// <summary>Once a battle; further calls do nothing until it is left.</summary>
    public void InitBattle(int dungeonId) { }

    public void Register() { }

    public void UnRegister() { }

    /// <param name="param">Whether the battle starts for the first time.</param>
    public void OnBattleStart(object? param) { }

    public void OnChangePlayerFocus(object? param) { }

    /// <param name="param">Id of the last enemy.</param>
    public void OnDungeonForceMonster(object? param) { }

    public void StartBossSlowMotion(Actor monster, int slowMotionId) { }

    public void MixSkillEffect(int instanceId, int composeId) { }

    public void AddBuff(int instanceId, int buffId) => CharacterManager.Inst.GetActorById(instanceId).OrNull()?.AddBuff(buffId);

    public void RemoveBuff(int instanceId, int buffId) => CharacterManager.Inst.GetActorById(instanceId).OrNull()?.RemoveBuff(buffId);

    public void LeaveBattleScene() { }
}
