/*
 * Runs one pass of a scrolling strip past a runner. Enabling resets the run's state, picks a
 * random table row and builds the strip with its items; the begin event then starts the clock, and
 * each frame turns the time left into the strip's position. Every item's trigger is handed this
 * controller, and touches come in through OnTouchItem. A run ends by passing, by a second death,
 * by resting too long at the end or by giving up. The score is frozen in report at that moment,
 * and SendRewardMessage empties it, so the three ways to send it yield a single message.
 */
using System.Linq;
using CustomEventSystem;

/// <summary>The panel of the shovel game: builds the strip, lets it scroll past and keeps the score. Each enabling is one run.</summary>
public class SGDungeonController : Script
{
    /// <summary>
    /// NONE lasts until the begin event. OVER is left only by the next enabling, and a first death
    /// keeps START.
    /// </summary>
    public enum GameState
    {
        NONE = 0,
        START = 1,
        OVER = 2,
    }

    const float itemPosY = -192;
    /// <summary>Seconds from the end of a run to its report.</summary>
    const float ReportDelay = 2;
    /// <summary>Seconds that the strip may stand at its end before a run that passed over the last item is over.</summary>
    const float LongestRest = 1;

    /// <summary>The runner.</summary>
    public SceneObject? PlayerObj;
    /// <summary>Where the strip begins.</summary>
    public float BegionX;

    SGPlayerController playerCol = null!;
    SceneObject? dungeonInfo;
    RectTransform dungeonInfoRect = null!, image_Bg1 = null!, image_Bg2 = null!;
    Data dungeonXML = null!;
    /// <summary>Units a second.</summary>
    float movespeed = 0.05f;
    /// <summary>
    /// Mostly fallbacks: building a strip overwrites targetX, imageBgWidth and dungeonLong, and
    /// OnCreate measures panelWidth.
    /// </summary>
    float startX, targetX, imageBgWidth = 2160, panelWidth = 1504, dungeonLong = 7520;
    /// <summary>Seconds; the first one is left of the second, and below 0 while the strip stands at its end.</summary>
    float curMoveTime, moveTime;
    int dungeonId = 1, colliderRewardCnt, swaps;
    bool isBg1Move, isPass, isGameStop, isRevive;
    // The key that let him run on isn't a jump as well.
    bool isLetGo;
    // What the server has yet to hear about the run that ended.
    Score? report;

    [NotStored] public GameState curGameState { get; private set; }

    static List<int> list_rewardsId => ShovelGameManager.Inst().List_StartRewardsId ?? [];
    /// <summary>The strip has passed over one more width of a backdrop tile.</summary>
    bool isChangeBg => MathF.Abs(dungeonInfoRect.AnchoredPosition.X - BegionX) >= (swaps + 1) * imageBgWidth;
    Score Now => new(dungeonId, colliderRewardCnt, playerCol.GetCurHp(), isPass);

    /// <summary>
    /// On failure dungeonInfo stays null, so OnBegin refuses to start and OnUpdate never reaches
    /// the unset rects.
    /// </summary>
    public void InitDungeon()
    {
        var (table, path) = PLAYER.IsHighShovel ? ("ShovelDungeon_Diff", "Widget_SGDungeon_Diff_") : ("ShovelDungeon", "Widget_SGDungeon_");
        int[] dungeonIDs = [.. DataListManager.Inst.GetDataList(table)?.AllData.Keys ?? Enumerable.Empty<int>()];
        if (dungeonIDs.Length == 0)
        {
            EngineLog.Error($"SGDungeonController: table {table} has no rows");
            return;
        }
        dungeonId = dungeonIDs[Chance.Below(dungeonIDs.Length)];
        dungeonXML = DataListManager.Inst.GetData(table, dungeonId)!;
        var template = ResManager.Inst.ResLoad<SceneObject>("UI/Widget/ShovelGame/" + path + dungeonId);
        if (template == null || template.Get<ShovelGameDungeonInfo>() is not { } info)
        {
            EngineLog.Error($"SGDungeonController: there is no strip {dungeonId} for table {table}");
            return;
        }
        // The strip must exist first, as the items are parented to it.
        PlaceStrip(template);
        PlaceItems(info);
    }

    public void OnTouchItem(TriggerType type)
    {
        switch (type)
        {
            case TriggerType.Barrier:
                playerCol.OnHit();
                break;
            case TriggerType.Reward:
                colliderRewardCnt++;
                break;
            case TriggerType.End:
                // Set before OnGameOver, which would otherwise take the finish for a first death
                // and let the run go on.
                isPass = true;
                OnGameOver();
                EventManager.Dispatch(EventConst.SHOVELGAME_OPENBOX);
                break;
        }
    }

    /// <summary>The first death ends nothing yet: it can be taken back.</summary>
    public void OnGameOver()
    {
        if (isRevive || isPass) End();
        else isRevive = true;
    }

    /// <summary>Tells the server once how the run ended.</summary>
    public void SendRewardMessage()
    {
        if (report is not { } score) return;
        // Emptied before sending, so the delayed call, giving up and disabling can't send the same
        // score twice.
        report = null;
        NET.GAME_REQ.RequestShovelGameEnd(score.DungeonId, score.Rewards, score.Hp, score.IsPass);
    }

    protected override void OnCreate()
    {
        panelWidth = ((RectTransform)Transform).Rect.Width;
        playerCol = PlayerObj!.Get<SGPlayerController>()!;
        playerCol.dungeonCtrl = this;
    }

    protected override void OnEnable()
    {
        EventManager.AddListener(EventConst.SHOVELGAME_BEGIN, OnBegin);
        EventManager.AddListener(EventConst.SHOVELGAME_STOP, OnPause);
        EventManager.AddListener(EventConst.SHOVELGAME_GAMEOVER_IMMEDIATELY, OnGiveUp);
        (isBg1Move, isPass, isGameStop, isRevive) = (true, false, false, false);
        (colliderRewardCnt, swaps, startX, curGameState) = (0, 0, BegionX, GameState.NONE);
        // Comes after the resets, because the travel time is worked out from startX.
        InitDungeon();
    }

    protected override void OnDisable()
    {
        EventManager.RemoveListener(EventConst.SHOVELGAME_BEGIN, OnBegin);
        EventManager.RemoveListener(EventConst.SHOVELGAME_STOP, OnPause);
        EventManager.RemoveListener(EventConst.SHOVELGAME_GAMEOVER_IMMEDIATELY, OnGiveUp);
        // Closing the panel within the report delay cancels the pending call; the next line sends
        // the score at once instead.
        CancelCalls();
        SendRewardMessage();
        Objects.DestroyNow(dungeonInfo);
        dungeonInfo = null;
    }

    protected override void OnUpdate()
    {
        if (isGameStop || curGameState != GameState.START) return;
        var input = Screen.Input;
        if (!isLetGo && (input.WentDown(Key.Space) || input.WentDown(Key.Up) || input.Confirms)) EventManager.Dispatch(EventConst.SHOVELGAME_JUMP);
        isLetGo = false;
        // Share of the way covered. With 12 of 16 seconds left it is 0.25, which puts a strip
        // going from 0 to -6016 at -1504. The clamp holds the strip at its end once the time falls
        // below 0, and a moveTime of 0 puts it there immediately.
        var share = moveTime > 0 ? Math.Clamp((moveTime - curMoveTime) / moveTime, 0, 1) : 1;
        dungeonInfoRect.AnchoredPosition = new(float.Lerp(BegionX, targetX, share), 0);
        // Goes on below 0, which measures the rest at the end. A paused run returns earlier, so
        // pauses cost no time.
        curMoveTime -= Time.Delta;
        while (isChangeBg) SwapBackdrop();
        // Calls End directly, so no revival is offered here.
        if (curMoveTime < -LongestRest) End();
    }

    void PlaceStrip(SceneObject template)
    {
        dungeonInfo = Objects.Copy(template, Transform);
        dungeonInfoRect = (RectTransform)dungeonInfo.Transform;
        dungeonInfoRect.SetAsFirstSibling();
        (movespeed, dungeonLong) = (dungeonXML.GetFloat("DungeonSpeed"), dungeonXML.GetFloat("DungeonLong"));
        (dungeonInfoRect.LocalScale, dungeonInfoRect.LocalPosition) = (Vector3.One, default);
        dungeonInfoRect.Size = new(dungeonLong, dungeonInfoRect.Size.Y);
        dungeonInfoRect.AnchoredPosition = new(BegionX, 0);

        image_Bg1 = (RectTransform)dungeonInfoRect.Find("Image_Bg")!;
        image_Bg2 = (RectTransform)dungeonInfoRect.Find("Image_Bg2")!;
        imageBgWidth = image_Bg1.Rect.Width;
        (image_Bg1.AnchoredPosition, image_Bg2.AnchoredPosition) = (new(imageBgWidth * 0.5f, 0), new(imageBgWidth * 1.5f, 0));
        // With a panel of 1504 and a strip of 7520 this is -6016: starting from 0, the strip stops
        // with its last panel width in view.
        targetX = panelWidth - dungeonLong;
        // 6016 units at a speed of 376 take 16 seconds. A speed of 0 or less gives 0 instead of a
        // division by zero.
        curMoveTime = moveTime = movespeed > 0 ? MathF.Abs((targetX - startX) / movespeed) : 0;
    }

    void PlaceItems(ShovelGameDungeonInfo info)
    {
        var (listitem_barriers, listitem_rewards, listitem_end) = (info.Listitem_Barriers, info.Listitem_Rewards, info.Listitem_SGEnd);
        var (barrierStartX, barrierEndX, barrierInterval) = (dungeonXML.GetFloat("BarrierStart"), dungeonXML.GetFloat("BarrierEnd"), dungeonXML.GetFloat("BarrierInterval"));
        var slots = StripSlots.Between(barrierStartX, barrierEndX, barrierInterval);
        if (listitem_end != null) Put(listitem_end, barrierEndX);
        if (listitem_rewards.Count > 0)
            foreach (var (x, id) in StripSlots.TakeFor(list_rewardsId, slots)) Put(Any(listitem_rewards), x, id);
        // Runs after the rewards and fills each place that slots holds by then. Any can't draw
        // from an empty list, hence the check.
        if (listitem_barriers.Count > 0)
            foreach (var x in slots) Put(Any(listitem_barriers), x);

        static SceneObject Any(List<SceneObject> templates) => templates[Chance.Below(templates.Count)];
    }

    /// <summary>
    /// Barriers and the end item keep rewardId 0. As a child of the strip, the copy scrolls along
    /// with it.
    /// </summary>
    void Put(SceneObject template, float x, int rewardId = 0)
    {
        var item = (RectTransform)Objects.Copy(template, dungeonInfoRect).Transform;
        (item.LocalScale, item.LocalPosition) = (Vector3.One, default);
        item.AnchoredPosition = new(x, itemPosY);
        foreach (var trigger in item.Object.AllInChildren<SGTriggerCollider>(true))
        {
            trigger.DungeonCol = this;
            trigger.Init(rewardId);
        }
    }

    // The tile that has left the panel goes before the other one.
    void SwapBackdrop()
    {
        var (moved, other) = isBg1Move ? (image_Bg1, image_Bg2) : (image_Bg2, image_Bg1);
        // With tiles 2160 wide at 1080 and 3240, the first swap moves image_Bg1 to 5400, the
        // second image_Bg2 to 7560.
        moved.AnchoredPosition = new(other.AnchoredPosition.X + imageBgWidth, 0);
        isBg1Move = !isBg1Move;
        // Raises the distance isChangeBg asks for by one tile, which ends the loop in OnUpdate.
        swaps++;
    }

    void OnBegin(object? isContinued)
    {
        if (dungeonInfo == null || curGameState == GameState.OVER) return;
        // Only true continues a run, keeping its rewards and announcing no new start to the
        // server.
        if (isContinued is not true)
        {
            colliderRewardCnt = 0;
            NET.GAME_REQ.RequestShovelGameStart();
            EventManager.Dispatch(EventConst.SHOVELGAME_INITREWARDS, ShovelGameManager.Inst().PassRewardId);
        }
        (curGameState, isLetGo) = (GameState.START, true);
        playerCol.PlayRoleAnim("Run", true);
    }

    void OnPause(object? isPaused)
    {
        (isGameStop, isLetGo) = (isPaused is true, true);
        // Once the first death is used up, pausing and resuming both lead here.
        if (isRevive) playerCol.OnMatchless();
    }

    void OnGiveUp(object? _)
    {
        // A run that is already over keeps the score End froze, and it is merely sent sooner.
        if (curGameState != GameState.OVER) report = Now;
        curGameState = GameState.OVER;
        playerCol.OnRunOver();
        SendRewardMessage();
    }

    void End()
    {
        // A second ending must neither replace the frozen score nor announce the end again.
        if (curGameState == GameState.OVER) return;
        (curGameState, report) = (GameState.OVER, Now);
        EventManager.Dispatch(EventConst.SHOVELGAME_GAMEOVER);
        CallLater(SendRewardMessage, ReportDelay);
    }

    /// <summary>
    /// A snapshot: later hits or rewards don't change what is reported.
    /// </summary>
    sealed record Score(int DungeonId, int Rewards, int Hp, bool IsPass);
}
