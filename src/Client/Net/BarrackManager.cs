using CustomEventSystem;

/// <summary>Shows the chosen character in the scene where the player picks one.</summary>
public class BarrackManager : Script
{
    /// <summary>The look of the character shown last.</summary>
    public static int curHeroId = 1;

    static BarrackManager() => Statics.Reset(typeof(BarrackManager));

    /// <summary>Instance id of the character on display.</summary>
    public int roleInstanceId = 1;

    protected override void OnCreate()
    {
        EventManager.AddListener(EventConst.ON_BARRACK_SELECT_ROLE, OnBarrackSelectRole);
        EventManager.AddListener(EventConst.CLICK_SOUL_BALL, OnClickSoulBall);
    }

    protected override void OnDestroy()
    {
        EventManager.RemoveListener(EventConst.ON_BARRACK_SELECT_ROLE, OnBarrackSelectRole);
        EventManager.RemoveListener(EventConst.CLICK_SOUL_BALL, OnClickSoulBall);
    }

    /// <param name="param">A script's table, which is released.</param>
    public void OnBarrackSelectRole(object? param)
    {
        if (param is not LuaTable role) return;
        using (role) ShowSelfActor(Read("uid"), Read("heroId"), Read("sex"), Read("awrakenLevel"));

        int Read(string key) => IMCUtil.ToInt(role[key]?.ToString());
    }

    public void ShowSelfActor(int uid, int heroId, int sex, int awakenLevel)
    {
        CharacterManager.Inst.RemoveActorById(roleInstanceId);
        PLAYER.ClearCurActor();
        curHeroId = heroId;
        PlayerInfo info = new() { id = roleInstanceId, uid = uid, sex = sex, baseId = heroId, awakeLevel = awakenLevel, isBarrackMode = true };
        if (DataListManager.Inst.GetData("GameConfig", "CreateRoleCfg")?.GetString("default").Split("||") is [var x, var y, var angle])
        {
            info.UpdateInitialPos(IMCUtil.ToFloat(x), IMCUtil.ToFloat(y));
            info.lookAngle = IMCUtil.ToInt(angle);
        }
        PLAYER.CurrentActorInfo = info;
        // From now on a lost connection is taken up again instead of a new login.
        PLAYER.uid = uid;
        CharacterManager.Inst.BindPlayer(info);
        info.isBattleMode = true;
    }

    public void OnClickSoulBall(object? param)
    {
        var actor = CharacterManager.Inst.GetActorById(roleInstanceId);
        if (actor == null || actor.FsmManager.CurFsmState.FsmStateType == FsmStateType.PC_BORN) return;
        actor.FsmManager.SetNextFsmStateType(FsmStateType.PC_POSE, false, null);
    }
}
