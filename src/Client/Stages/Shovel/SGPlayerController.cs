/*
 * Moves the runner up and down through the phases of a jump and keeps his hit points. Events start
 * jumps, pauses, revivals and the end; OnUpdate then drives JumpStep, which leads from a rise
 * through Fall to Land. Animations pass through PlayRoleAnim, which only stores the wanted one
 * while the hit animation runs, and BackAnim brings it back. The ends of the pain and of the
 * invulnerability are delayed calls, so OnDisable and OnRevive cancel them.
 */
using CustomEventSystem;
using SimpleEasing;

/// <summary>The runner of the shovel game: jumps, hits and revival.</summary>
public class SGPlayerController : Script
{
    public enum JumpState
    {
        /// <summary>On the ground.</summary>
        NONE = 0,
        JUMP_UP = 1,
        JUMP_DOWN = 2,
        /// <summary>
        /// Starts from the current height, in a rise as well as in a fall.
        /// </summary>
        JUMP_SECOND_UP = 3,
    }

    const int Jumps = 2;
    /// <summary>Seconds.</summary>
    const float HurtTime = 0.5f, MatchlessTime = 1;

    /// <summary>From the elapsed share of a jump's phase to the share of its way.</summary>
    public Curve jumpUpCurve = Curve.Linear(0, 0, 1, 1), jumpUpSecondCurve = Curve.Linear(0, 0, 1, 1);
    /// <summary>The same from the ground up: it leads from 1 to 0.</summary>
    public Curve jumpDownCurve = Curve.Linear(0, 1, 1, 0);

    /// <summary>Where the runner stands on the ground, and where after a revival.</summary>
    float beginX = -173, beginY = -150, reviveX = 78.5f;
    /// <summary>How high the first jump goes, and where the second one ends.</summary>
    float offectY = 174, offectSecondY = 80;
    /// <summary>Units a second.</summary>
    float jumpSpeed = 348, jumpScecondSpeed = 200, jumpDownSpeed = 400;
    int maxHp = 3, maxDiffHp = 2;

    /// <summary>
    /// Heights at share 0 and 1 of the way. In a fall the start is the ground and the end is the
    /// top, because the curve for it runs from 1 to 0.
    /// </summary>
    float jumpStartY, jumpEndY;
    /// <summary>Seconds that are left of the jump's phase, and its length.</summary>
    float curJumpTime, jumpTime = 1;
    int jumpCount = Jumps;
    JumpState curJumpState;
    bool isInHurt, isRevive, isGameOver, isGameStop;
    // The pain passed in a pause.
    bool isBackDue;
    /// <summary>
    /// The animation last asked for; one asked for during the pain is shown after it if the runner
    /// is still in the air.
    /// </summary>
    string backAnim = "Run";
    bool isBackAnimLoop = true;
    TowerAnim roleAnim = null!;

    /// <summary>
    /// Must be set before the last hit point goes, as OnHit uses it without a check.
    /// </summary>
    [NotStored] public SGDungeonController? dungeonCtrl { get; set; }
    [NotStored] public int curHp { get; private set; } = 3;

    int FullHp => PLAYER.IsHighShovel ? maxDiffHp : maxHp;
    string GroundAnim => isGameOver ? "Idle" : "Run";

    public int GetCurHp() => curHp;

    public void OnHit()
    {
        if (isRevive || isInHurt || curHp <= 0) return;
        curHp--;
        RefreshHp();
        if (curHp < 1)
        {
            // In the air the fall goes on first, and Land plays the death.
            if (curJumpState == JumpState.NONE) PlayRoleAnim("Dead", false);
            dungeonCtrl!.OnGameOver();
        }
        else
        {
            // Bypasses PlayRoleAnim, so that the stored animation stays the one to return to.
            roleAnim.PlayAnim("Hit", true);
            isInHurt = true;
            CallLater(BackAnim, HurtTime);
        }
        SoundManager.Inst.PlayCue("PK_error");
    }

    /// <summary>Ends the invulnerability after a revival in a second.</summary>
    public void OnMatchless() => CallLater(BackLife, MatchlessTime);
    public void BackLife() => isRevive = false;

    /// <summary>While the runner is hurt, the animation waits.</summary>
    public void PlayRoleAnim(string anim, bool isLoop)
    {
        (backAnim, isBackAnimLoop) = (anim, isLoop);
        if (!isInHurt) roleAnim.PlayAnim(anim, isLoop);
    }

    public void RefreshHp() => EventManager.Dispatch(EventConst.SHOVELGAME_REFRESH_BLOOD, curHp);

    protected override void OnCreate()
    {
        roleAnim = Object.Get<TowerAnim>()!;
        // Without the row the values set at the fields stay in force.
        if (DataListManager.Inst.GetData("ShovelGameConfig", 1) is not { } row) return;
        (beginX, beginY, reviveX) = (row.GetFloat("BeginX"), row.GetFloat("BeginY"), row.GetFloat("ReviveX"));
        (offectY, offectSecondY) = (row.GetFloat("JumpOffset"), row.GetFloat("JumpSecondOffset"));
        (jumpSpeed, jumpScecondSpeed, jumpDownSpeed) = (row.GetFloat("JumpSpeed"), row.GetFloat("JumpSecondSpeed"), row.GetFloat("JumpDownSpeed"));
        (maxHp, maxDiffHp) = (row.GetInt("MaxHp"), row.GetInt("MaxDiffHp"));
    }

    protected override void OnEnable()
    {
        EventManager.AddListener(EventConst.SHOVELGAME_JUMP, OnJump);
        EventManager.AddListener(EventConst.SHOVELGAME_GAMEOVER, OnRunOver);
        EventManager.AddListener(EventConst.SHOVELGAME_STOP, OnPause);
        EventManager.AddListener(EventConst.SHOVELGAME_REVIVE, OnRevive);
        // A stop or an end from an earlier run would otherwise still hold after enabling again.
        isGameStop = isGameOver = isRevive = false;
        Stand(beginX);
    }

    protected override void OnDisable()
    {
        EventManager.RemoveListener(EventConst.SHOVELGAME_JUMP, OnJump);
        EventManager.RemoveListener(EventConst.SHOVELGAME_GAMEOVER, OnRunOver);
        EventManager.RemoveListener(EventConst.SHOVELGAME_STOP, OnPause);
        EventManager.RemoveListener(EventConst.SHOVELGAME_REVIVE, OnRevive);
        CancelCalls();
    }

    protected override void OnUpdate()
    {
        // Whoever has fallen or given up comes down, though the run waits.
        if (!isGameStop || isGameOver || curHp < 1) JumpStep();
    }

    /// <summary>On the ground, unhurt and with all jumps.</summary>
    void Stand(float x)
    {
        Transform.LocalPosition = new(x, beginY, 0);
        (jumpStartY, jumpEndY, jumpCount, curJumpState) = (beginY, beginY + offectY, Jumps, JumpState.NONE);
        (curHp, isInHurt, isBackDue) = (FullHp, false, false);
        // The pictures look to the left.
        if (roleAnim.image != null) roleAnim.image.Transform.LocalEulerAngles = new(0, 180, 0);
        // Comes after isInHurt is cleared; before that, the animation would only be stored.
        PlayRoleAnim("Idle", true);
    }

    void OnJump(object? _)
    {
        if (isGameOver) return;
        // A phase lasts its way divided by its speed: 174 / 348 gives 0.5 seconds, up to -150 +
        // 174 = 24. The second jump ends at the fixed height 80 and takes 80 / 200 = 0.4 seconds,
        // wherever it starts.
        if (curJumpState == JumpState.NONE) Rise(JumpState.JUMP_UP, beginY, beginY + offectY, offectY / jumpSpeed, "PK_jump");
        else if (jumpCount >= 1) Rise(JumpState.JUMP_SECOND_UP, Transform.LocalPosition.Y, offectSecondY, offectSecondY / jumpScecondSpeed, "PK_roll");
    }

    void Rise(JumpState state, float from, float to, float seconds, string cue)
    {
        Go(state, from, to, seconds);
        jumpCount--;
        PlayRoleAnim("Jump", false);
        // Must follow the jump animation: a phase without length turns into a fall right here, and
        // its "Down" has to be the later request.
        JumpStep();
        SoundManager.Inst.PlayCue(cue);
    }

    void Go(JumpState state, float from, float to, float seconds)
    {
        (curJumpState, jumpStartY, jumpEndY) = (state, from, to);
        curJumpTime = jumpTime = seconds;
    }

    /// <summary>
    /// Places the runner for the time passed, then counts the time down. With 0.3 of 0.5 seconds
    /// left the share is 0.4, so a linear first jump stands at -150 + 0.4 * 174 = -80.4. The phase
    /// changes once the share is above 1; the clamp keeps that late frame from overshooting.
    /// </summary>
    void JumpStep()
    {
        if (curJumpState == JumpState.NONE) return;
        // A phase without length is over at once.
        var share = jumpTime > 0 ? (jumpTime - curJumpTime) / jumpTime : 2;
        var curve = curJumpState switch { JumpState.JUMP_UP => jumpUpCurve, JumpState.JUMP_SECOND_UP => jumpUpSecondCurve, _ => jumpDownCurve };
        var way = Math.Clamp(curve.Evaluate(share), 0, 1);
        Transform.LocalPosition = new(Transform.LocalPosition.X, float.Lerp(jumpStartY, jumpEndY, way), 0);
        if (curJumpState == JumpState.JUMP_SECOND_UP && roleAnim.image != null)
        {
            var image = roleAnim.image.Transform;
            // The doubled share reaches 1 at half of the phase. Only Z changes, so the half turn
            // about Y from Stand remains.
            image.LocalEulerAngles = image.LocalEulerAngles with { Z = EasingFunctions.EasingAngleLerp(EasingTypes.Linear, 0, 360, 2 * share) };
        }
        curJumpTime -= Time.Delta;
        if (share <= 1) return;
        if (curJumpState == JumpState.JUMP_DOWN) Land();
        else Fall();
    }

    void Fall()
    {
        PlayRoleAnim("Down", false);
        var top = Transform.LocalPosition.Y;
        // From a top of 24 the fall takes 174 / 400 = 0.435 seconds.
        Go(JumpState.JUMP_DOWN, beginY, top, MathF.Abs((top - beginY) / jumpDownSpeed));
    }

    void Land()
    {
        if (curHp < 1) PlayRoleAnim("Dead", false);
        else PlayRoleAnim(GroundAnim, true);
        (curJumpState, jumpCount) = (JumpState.NONE, Jumps);
    }

    void BackAnim()
    {
        // In a pause the pain is not ended but noted, and OnPause calls this again when the run
        // goes on.
        isBackDue = isGameStop;
        if (isRevive || curHp < 1 || isGameStop) return;
        isInHurt = false;
        if (curJumpState == JumpState.NONE) PlayRoleAnim(GroundAnim, true);
        else PlayRoleAnim(backAnim, isBackAnimLoop);
    }

    /// <summary>
    /// Anything but a true value, null included, lets the run go on.
    /// </summary>
    void OnPause(object? isPaused)
    {
        isGameStop = isPaused is true;
        // Stands before the check for the ground, so that the pain also ends in the air;
        // isGameStop must already be false, or BackAnim would only note it again.
        if (!isGameStop && isBackDue) BackAnim();
        if (curJumpState != JumpState.NONE) return;
        if (isGameStop) roleAnim.StopAnim();
        else PlayRoleAnim(GroundAnim, true);
    }

    void OnRevive(object? _)
    {
        // An earlier pause must not end the new invulnerability.
        CancelCalls();
        // Refills the hit points; isRevive then shields them until BackLife. OnMatchless has to be
        // called after this event, since CancelCalls would drop an earlier call.
        Stand(reviveX);
        isRevive = true;
    }

    public void OnRunOver(object? _ = null)
    {
        // A dead runner keeps his death animation. If he is still in the air, isGameOver lets him
        // come down even in a pause, and Land then chooses "Idle".
        if (curHp > 0) PlayRoleAnim("Idle", true);
        isGameOver = true;
    }
}
