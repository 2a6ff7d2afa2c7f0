/*
 * Turns calls and events of the client into messages to the server. Short requests are built here
 * and go through NET.Send, longer ones are left to request classes of their own, and the reports
 * of the player's movement go to one shared MoveSender. Several methods take an object because
 * NET.Register adds them as event listeners, so the argument's type is only known when it is read.
 * Without a protocol NET.Send drops the message and returns false, which nobody here looks at.
 */
using Message.Client.Protocol.CGate;
using NetWork;

public static partial class NET
{
    /// <summary>The requests that the client's own code sends; the scripts encode theirs themselves.</summary>
    public static class GAME_REQ
    {
        /// <summary>
        /// Holds the last points and the interval between calls, so a reset replaces it whole. The
        /// members below ask this field anew each time; a sender kept elsewhere would go stale.
        /// </summary>
        static MoveSender moves = new();

        static GAME_REQ()
        {
            Statics.Reset(typeof(GAME_REQ));
            FrameLoop.Resetting += static () => moves = new();
        }

        /// <summary>Least seconds between two reports of the player's way.</summary>
        public static float mSendMoveInterval { get => moves.Interval; set => moves.Interval = value; }

        /// <summary>Least change of a coordinate for a point to count as new, in map units.</summary>
        internal const float mSendMoveDeltaTime = MoveSender.mSendMoveDeltaTime;
        internal static Vector3 mLastSendPoint => moves.LastSendPoint;
        internal static Vector3 mLastMovePoint => moves.LastMovePoint;

        public static void ReqLogin(object? param) => LoginRequest.Send();
        public static void ReqLoginOnIDFAReturn() => LoginRequest.Send();
        /// <summary>
        /// The static type of the argument picks the request: an int goes to the gate login, while
        /// the same number boxed as an object goes to LoginRequest and is ignored.
        /// </summary>
        public static void ReqLogin(int token) => GateLoginRequest.Send(token);
        public static void ReqCharacterList(int token) => CharacterListRequest.Send(token);
        public static void ReqReconnectLogin() => mProtocol?.Reconnect();
        /// <summary>Who has no character yet logs in; anybody else comes back to a session.</summary>
        internal static void LoginOrReturn()
        {
            // BarrackManager.ShowSelfActor sets uid, so once a character with an id of 1 or more
            // is shown, this asks for a return; a uid of 0 still logs in.
            if (PLAYER.uid < 1) ReqLogin(PLAYER.loginToken);
            else ReqReconnectLogin();
        }
        public static void RequestBlowFishKey() => Send(new MSG_CG_GET_BLOWFISHKEY());

        /// <param name="param">Name, job and sex, joined by |.</param>
        public static void ReqCreateCharacter(object? param) => CreateCharacterRequest.Send(param);
        public static void ReqCreateCharacter(string characterName, int job, int sex, int fashionId) =>
            Send(new MSG_CG_CREATE_CHARACTER { Name = characterName, Job = job, Sex = sex, SystemFashionId = fashionId });

        public static void ReqConnectToZone(object? param) => ConnectToZoneRequest.Send(param);
        public static void ReqMapLoadingDone(int mapId, int channel) => MapLoadingDoneRequest.Send(mapId, channel);

        public static void Move(Vector3 hitPoint) => moves.Move(hitPoint);
        public static void UpdateBattleMoveLastPoint(float x, float y) => moves.UpdateBattleMoveLastPoint(x, y);
        public static void Process(float deltaTime) => moves.Process(deltaTime);
        public static void StopSendMoveMsg() => moves.StopSendMoveMsg();
        public static void ReqStopMove() => moves.ReqStopMove();
        internal static void TellPlace() => moves.TellPlace();
        internal static void TellPlace(float deltaTime) => moves.TellPlace(deltaTime);
        internal static void OnLed(float x, float y) => moves.OnLed(x, y);
        public static void ResetPoint() => moves.ResetPoint();

        public static void ReqAutoPathFinding(int targetId, FindPathType targetType) =>
            Send(new MSG_CG_AUTOPATHFINDING { TargetId = targetId, TargetType = (int)targetType });
        public static void RequestTreasurePathAuto() => ReqAutoPathFinding(1, FindPathType.Treasure);

        /// <summary>
        /// The number 12 and the text "12" both give 12; null or unreadable text gives 0, and the
        /// message is sent all the same.
        /// </summary>
        public static void RequestCreateDungeon(object? param) => Send(new MSG_CG_CREATE_DUNGEON { DungeonId = IMCUtil.ToInt(param?.ToString()) });
        public static void RequestCastSkill(object? param) => CastSkillRequest.Send(param);
        public static void RequestSoloDungeonResult(object? param)
        {
            // Only a boxed int is sent; the text "1", a long or null does nothing, unlike in
            // RequestCreateDungeon.
            if (param is int result) Send(new MSG_CG_DUNGEON_RESULT { Result = result });
        }

        /// <summary>
        /// Reads its id as RequestCreateDungeon does, so null asks for pet 0.
        /// </summary>
        public static void ReqCallPet(object? param) => Send(new MSG_CG_CALL_PET { PetId = IMCUtil.ToInt(param?.ToString()) });
        public static void ReqRecallPet(object? param) => Send(new MSG_CG_RECALL_PET { PetId = IMCUtil.ToInt(param?.ToString()) });

        public static void RequestTaskPathFindStart() => Send(new MSG_CG_TASKFLY_STARTPATHFINDING());
        public static void RequestTaskRiseDone() => Send(new MSG_CG_TASKFLY_FLY_DONE());
        public static void RequestTreasureFlyStart() => Send(new MSG_CG_TREASURE_FLY_START());
        public static void RequestTreasureFlyDown() => Send(new MSG_CG_TREASURE_FLY_DONE());
        public static void RequestShovelGameStart() => Send(new MSG_CG_SHOVEL_GAME_START());
        /// <summary>
        /// DungeonId travels as CheckPointId and Hp as Blood.
        /// </summary>
        public static void RequestShovelGameEnd(int DungeonId, int CollideCnt, int Hp, bool isPass) =>
            Send(new MSG_CG_SHOVEL_GAME_REWARDS { CheckPointId = DungeonId, CollideCount = CollideCnt, Blood = Hp, Pass = isPass });
    }
}
