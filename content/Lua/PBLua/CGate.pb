
Ã∏
CGate.protoMessage.Client.Protocol.CGate"m
MSG_CG_CHARACTER_LIST
	accountId (	R	accountId
token (Rtoken 
channelName (	RchannelName"{
MSG_CG_CREATE_CHARACTER
Name (	RName
Job (RJob
Sex (RSex(
SystemFashionId (RSystemFashionId""
MSG_CG_TO_ZONE
uid (Ruid"I
MSG_CG_MAP_LOADING_DONE
mapId (RmapId
channel (Rchannel"
MSG_CG_HEARTBEAT"&
MSG_CG_SHIP_STEP
step (Rstep"3
MSG_CG_CHARACTER_MOVE
x (Rx
y (Ry"(
MSG_CG_MOVE_ZONE
mapId (RmapId"T
MSG_CG_AUTOPATHFINDING
targetId (RtargetId

targetType (R
targetType"L
MSG_CG_GEOGRAPHY
	Longitude (R	Longitude
Latitude (RLatitude"Ñ
MSG_CG_RECONNECT_LOGIN
token (Rtoken
uid (Ruid 
accountName (	RaccountName 
oldBlowFish (	RoldBlowFish"1
MSG_CG_CROSS_PORTAL
PortalId (RPortalId"
MSG_CG_GET_BLOWFISHKEY"*
MSG_CG_SUGGEST
Suggest (	RSuggest"
MSG_CG_LOGOUT"0
MSG_CG_SAVE_GUIDE_ID
GuideId (RGuideId":
MSG_CG_SAVE_MAIN_LINE_ID

MainLineId (R
MainLineId"6
MSG_CG_SAVE_GAME_COMMENT
ThumbsUp (RThumbsUp"1
MSG_CG_CHANGE_CHANNEL
channel (Rchannel"d
MSG_CG_LOGIN
	accountId (	R	accountId
token (Rtoken 
channelName (	RchannelName"U
MSG_CG_ITEM_USE
UidHigh (RUidHigh
UidLow (RUidLow
Num (RNum"w
MSG_CG_ITEM_SELL
MainType (RMainTypeG
Items (21.Message.Client.Protocol.CGate.MSG_CG_ITEM_ID_NUMRItems"3
MSG_CG_ITEM_BUY
Id (RId
Num (RNum"&
MSG_CG_USE_FIREWORKS
Id (RId"X
MSG_CG_ITEM_ID_NUM
UidHigh (RUidHigh
UidLow (RUidLow
Num (RNum"S
MSG_CG_ITEM_COMPOSE
MainType (RMainType
Id (RId
Num (RNum"u
MSG_CG_ITEM_RESOLVE
MainType (RMainType
UidHigh (RUidHigh
UidLow (RUidLow
Num (RNum"±
MSG_CG_SMELT_SOULBONEL
	MainBones (2..Message.Client.Protocol.CGate.MSG_CG_SOULBONER	MainBonesJ
SecBones (2..Message.Client.Protocol.CGate.MSG_CG_SOULBONERSecBones"C
MSG_CG_SOULBONE
UidHigh (RUidHigh
UidLow (RUidLow"a
MSG_CG_EQUIP_SOULBONE
HeroId (RHeroId
UidHigh (RUidHigh
UidLow (RUidLow"Q
MSG_CG_ITEM_FORGE
MainType (RMainType
Id (RId
Num (RNum"'
MSG_CG_BAGSPACE_INC
Num (RNum"}
MSG_CG_ITEM_BATCH_RESOLVE
MainType (RMainTypeD
Items (2..Message.Client.Protocol.CGate.CG_ITEM_RESOLVERItems"U
CG_ITEM_RESOLVE
UidHigh (RUidHigh
UidLow (RUidLow
Num (RNum"c
MSG_CG_ITEM_USE_BATCHJ
Items (24.Message.Client.Protocol.CGate.MSG_CG_ITEM_USER_INFORItems"[
MSG_CG_ITEM_USER_INFO
UidHigh (RUidHigh
UidLow (RUidLow
Num (RNum"-
MSG_CG_RECEIVE_ITEM
ItemId (RItemId"Ö
MSG_CG_ITEM_BATCH_RESOLVE_NEW
MainType (RMainTypeH
Items (22.Message.Client.Protocol.CGate.CG_ITEM_RESOLVE_NEWRItems"9
CG_ITEM_RESOLVE_NEW
Uid (RUid
Num (RNum"q
MSG_CG_EMAIL_READ
UidHigh (RUidHigh
UidLow (RUidLow
Id (RId
SendTime (RSendTime"é
MSG_CG_PICKUP_ATTACHMENT
UidHigh (RUidHigh
UidLow (RUidLow
Id (RId
SendTime (RSendTime
IsAll (RIsAll"
MSG_CG_EMAIL_OPENE_BOX".
MSG_CG_SHOP_INFO
ShopType (RShopType"b
MSG_CG_SHOP_BUY_ITEM
ItemId (RItemId
ShopType (RShopType
BuyNum (RBuyNum"1
MSG_CG_SHOP_REFRESH
ShopType (RShopType"
MSG_CG_SHOP_SOULBONE_BONUS"
MSG_CG_SHOP_SOULBONE_REWARD"R
MSG_CG_BUY_SHOP_ITEM

ShopItemId (R
ShopItemId
BuyCount (RBuyCount"-
MSG_CG_SAVE_ORDER
OrderId (	ROrderId"1
MSG_CG_GET_RECHARGE_HISTORY
Page (RPage":
MSG_CG_DELETE_RECHARGE_HISTORY
OrderId (	ROrderId"7
MSG_CG_DEBUG_RECHARGE

RechargeId (R
RechargeId"d
MSG_CG_BUY_RECHARGE_GIFT
GiftId (RGiftId
UidHigh (RUidHigh
UidLow (RUidLow"H
MSG_CG_RECEIVE_RECHARGE_REWARD&
RechargeItemId (RRechargeItemId"Ø
MSG_CG_USE_RECHARGE_TOKEN
UidHigh (RUidHigh
UidLow (RUidLow

GiftItemId (R
GiftItemId 
GiftUidHigh (RGiftUidHigh

GiftUidLow (R
GiftUidLow"-
MSG_CG_GET_ORDER_ID
GiftId (RGiftId"e
MSG_CG_OPEN_RECHARGE_GIFT
GiftId (RGiftId
UidHigh (RUidHigh
UidLow (RUidLow"3
MSG_CG_BUY_CULTIVATE_GIFT
GiftId (RGiftId"0
MSG_CG_FREE_PETTY_GIFT
GiftId (RGiftId"2
 MSG_CG_GET_DAILY_RECHARGE_REWARD
Id (RId"-
MSG_CG_GET_HERO_DAYS_REWARD
Id (RId"
MSG_CG_FRIEND_RECOMMEND"0
MSG_CG_FRIEND_SEARCH
KeyWord (	RKeyWord"E
MSG_CG_FRIEND_ADD
	FriendUid (R	FriendUid
Flag (RFlag"H
MSG_CG_FRIEND_DELETE
	FriendUid (R	FriendUid
Flag (RFlag"-
MSG_CG_FRIEND_RECENT_LIST
Ids (RIds"
MSG_CG_FRIEND_BLACK_LIST"
MSG_CG_FRIEND_LIST"7
MSG_CG_FRIEND_BLACK_ADD
	FriendUid (R	FriendUid"7
MSG_CG_FRIEND_BLACK_DEL
	FriendUid (R	FriendUid"8
MSG_CG_FRIEND_HEART_GIVE
	FriendUid (R	FriendUid"A
MSG_CG_FRIEND_HEART_COUNT_BUY 
IsGiveCount (RIsGiveCount"<
MSG_CG_REPAY_FRIENDS_HEART

FriendUids (R
FriendUids"y
MSG_CG_CREATE_GUILD
	GuildName (	R	GuildName
	GuildIcon (R	GuildIcon&
GuildSignature (	RGuildSignature"T
MSG_CG_CHAT_REPORT
Type (RType
Words (	RWords
PcUid (RPcUid"/
MSG_CG_NEARBY_EMOJI
EmojiId (REmojiId"å
MSG_CG_TIP_OFF
DestUid (RDestUid
DestName (	RDestName
Type (RType
Content (	RContent
Detail (	RDetail"9
MSG_CG_ACTIVITY_CHAT_BUBBLE
BubbleId (RBubbleId"Y
MSG_CG_USE_CHAT_TRUMPET
Id (RId
Words (	RWords
UseItem (RUseItem"y
MSG_CG_CHAT 
ChatChannel (RChatChannel
Content (	RContent
Param (RParam
EmojiId (REmojiId"P
MSG_CG_CHECK_CHATLIMIT 
ChatChannel (RChatChannel
PcUid (RPcUid">
MSG_CG_BUY_TRUMPET
ItemId (RItemId
Num (RNum"6
MSG_CG_CLEAR_BUBBLE_REDPOINT
ItemId (RItemId"L
MSG_CG_TASK_COMPLETE
TaskId (RTaskId
	ZoneNpcId (R	ZoneNpcId"7
MSG_CG_TASK_COLLECT 
ZoneGoodsId (RZoneGoodsId"B
MSG_CG_TASK_SELECT
TaskId (RTaskId
Index (RIndex"
MSG_CG_TASKFLY_FLY_DONE"!
MSG_CG_TASKFLY_STARTPATHFINDING"*
MSG_CG_TASK_MAKE
TaskId (RTaskId"w
MSG_CG_OPENE_EMAIL_TASK
UidHigh (RUidHigh
UidLow (RUidLow
Id (RId
SendTime (RSendTime"W
MSG_CG_TASK_FINISH_STATE_REWARD

RewardType (R
RewardType
Index (RIndex":
MSG_CG_ACTIVITY_COMPLETE

ActivityId (R
ActivityId"C
MSG_CG_ACTIVITY_TYPE_COMPLETE"
ActivityType (RActivityType"B
 MSG_CG_ACTIVITY_RELATED_COMPLETE

ActivityId (R
ActivityId"#
!MSG_CG_RECHARGE_REBATE_GET_REWARD"j
MSG_CG_SHOW_PLAYER
	PlayerUid (R	PlayerUid

SyncPlayer (R
SyncPlayer
MainId (RMainId"(
MSG_CG_CHANGE_NAME
Name (	RName"2
MSG_CG_SHOW_FACEICON
FaceIcon (RFaceIcon"7
MSG_CG_SHOW_FACEJPG 
ShowFaceJpg (RShowFaceJpg""
MSG_CG_SET_SEX
Sex (RSex"1
MSG_CG_SET_BIRTHDAY
Birthday (	RBirthday"4
MSG_CG_SET_SIGNATURE
	Signature (	R	Signature"1
MSG_CG_SHOW_VOICE
	ShowVoice (R	ShowVoice"Y
MSG_CG_PRESENT_GIFT 
CharacterId (RCharacterId
Num (RNum
Id (RId"+
MSG_CG_GET_GIFTRECORD
Page (RPage"c
MSG_CG_SET_SOCIAL_NUM
WNum (	RWNum
QNum (	RQNum"
InfoShowType (RInfoShowType"9
MSG_CG_GET_SOCIAL_NUM 
CharacterId (RCharacterId"H
MSG_CG_SHOW_CAREER
	ChapterId (R	ChapterId
PcUid (RPcUid" 
MSG_CG_GET_RANKING_FRIEND_LIST"3
MSG_CG_GET_RANKING_ALL_LIST
Index (RIndex"6
MSG_CG_GET_RANKING_NEARBY_LIST
Index (RIndex"+
MSG_CG_CHANGE_TITLE
Title (RTitle"8
MSG_CG_TITLE_CONDITION_COUNT
TitleId (RTitleId"-
MSG_CG_LOOK_TITLE
TitleId (RTitleId"3
MSG_CG_UPLOAD_PHOTO
	photoName (	R	photoName"3
MSG_CG_REMOVE_PHOTO
	photoName (	R	photoName"/
MSG_CG_PHOTO_LIST
ownerUid (RownerUid"%
MSG_CG_POP_RANK
page (Rpage"Ö
MSG_CG_QUESTION

QuestionId (R
QuestionId"
QuestionType (RQuestionType
Answers (RAnswers
Input (	RInput"å
MSG_CG_QUESTIONNAIREL
	Questions (2..Message.Client.Protocol.CGate.MSG_CG_QUESTIONR	Questions&
QustionnaireId (RQustionnaireId"
MSG_CG_DAILY_QUESTION_COUNTER"h
MSG_CG_DAILY_QUESTION_REWARD&
correctAnswers (RcorrectAnswers 
costDiamond (RcostDiamond""
 MSG_CG_RADIO_GET_ALL_ANCHOR_RANK"G
)MSG_CG_RADIO_GET_ANCHOR_CONTRIBUTION_RANK
AnchorId (RAnchorId"(
&MSG_CG_RADIO_GET_ALL_CONTRIBUTION_RANK"B
$MSG_CG_RADIO_GET_CONTRIBUTION_REWARD
RewardId (RRewardId"^
MSG_CG_RADIO_GIVE_GIFT
ItemId (RItemId
Num (RNum
AnchorId (RAnchorId"
MSG_CG_RADIO_ENTER"
MSG_CG_RADIO_LEAVE"'
MSG_CG_CALL_PET
petId (RpetId")
MSG_CG_RECALL_PET
petId (RpetId"*
MSG_CG_CALL_HERO
HeroId (RHeroId",
MSG_CG_RECALL_HERO
HeroId (RHeroId".
MSG_CG_HERO_LEVEL_UP
HeroId (RHeroId",
MSG_CG_HERO_AWAKEN
HeroId (RHeroId".
MSG_CG_HERO_TITLE_UP
HeroId (RHeroId"†
MSG_CG_HERO_CLICK_TALENT
HeroId (RHeroId
Strength (RStrength
Physical (RPhysical
Agility (RAgility
Outburst (ROutburst"2
MSG_CG_HERO_RESET_TALENT
HeroId (RHeroId"5
MSG_CG_HERO_CHANGE_FOLLOWER
HeroId (RHeroId"A
MSG_CG_EQUIP_HERO
HeroId (RHeroId
Equip (REquip".
MSG_CG_HERO_STEPS_UP
HeroId (RHeroId",
MSG_CG_HERO_REVERT
HeroId (RHeroId"1
MSG_CG_MAIN_HERO_CHANGE
HeroId (RHeroId"b
MSG_CG_UPDATE_HERO_POSH
HeroPos (2..Message.Client.Protocol.CGate.MSG_CG_HERO_POSRHeroPos"W
MSG_CG_HERO_POS
HeroId (RHeroId
PosId (RPosId
Delete (RDelete"J
MSG_CG_HERO_GOD_UNLOCK
HeroId (RHeroId
GodType (RGodType"I
MSG_CG_HERO_GOD_EQUIP
HeroId (RHeroId
GodType (RGodType"7
MSG_CG_ONEKEY_HERO_STEPS_UP
HeroIds (RHeroIds"π
MSG_CG_CAST_SKILL
TargetId (RTargetId
SkillId (RSkillId
AngleX (RAngleX
AngleY (RAngleY

TargetPosX (R
TargetPosX

TargetPosY (R
TargetPosY"J
MSG_CG_CAST_HERO_SKILL
HeroId (RHeroId
SkillId (RSkillId"(
MSG_CG_CHOOSE_CAMP
Camp (RCamp"
MSG_CG_SHOW_CAMP_PANEL_INFO"C
MSG_CG_SHOW_CAMP_INFO
CampId (RCampId
Page (RPage"4
MSG_CG_SHOW_CAMP_ELECTION_INFO
Page (RPage"
MSG_CG_GET_CAMP_REWARD"(
MSG_CG_WORSHIP
ToRank (RToRank"Q
MSG_CG_VOTE
ToPcUid (RToPcUid
ItemId (RItemId
Num (RNum"
MSG_CG_RUN_IN_ELECTION"
MSG_CG_CAMP_GATHER"I
MSG_CG_GATHER_DIALOGUE_COMPLETE
Id (RId
Refuse (RRefuse"
MSG_CG_GET_STARLEVEL"-
MSG_CG_STAR_LEVELUP
StarId (RStarId"G
MSG_CG_TEAM_TYPE_LIST
TeamType (RTeamType
Page (RPage"0
MSG_CG_CREATE_TEAM
TeamType (RTeamType"*
MSG_CG_JOIN_TEAM
TeamId (RTeamId"
MSG_CG_QUIT_TEAM"3
MSG_CG_KICK_TEAM_MEMBER
KickUid (RKickUid"8
MSG_CG_TRANDSFER_CAPTAIN
	NewCapUid (R	NewCapUid".
MSG_CG_ASK_JOIN_TEAM
AskUid (RAskUid"7
MSG_CG_INVITE_JOIN_TEAM
	InviteUid (R	InviteUid"N
MSG_CG_ANSWER_INVITE_JOIN_TEAM
CapUid (RCapUid
Agree (RAgree"
MSG_CG_ASK_FOLLOW_CAPTAIN"5
MSG_CG_CHANGE_TEAM_TYPE
TeamType (RTeamType"=
MSG_CG_TEAM_RELIVE_TEAMMEMBER
	ReliveUid (R	ReliveUid"5
MSG_CG_NEED_TEAM_HELP
	FriendUid (R	FriendUid"K
MSG_CG_RESPONSE_TEAM_HELP
TeamId (RTeamId
Result (RResult"4
MSG_CG_RELIVE_HERO

InstanceId (R
InstanceId"
MSG_CG_TRY_ASK_FOLLOW_CAPTAIN">
MSG_CG_INVITE_FRIEND_JOIN_TEAM
	InviteUid (R	InviteUid"
MSG_CG_QUIT_TEAM_INDUNGEON"W
MSG_CG_CREATE_DUNGEON
	DungeonId (R	DungeonId 
HuntingHelp (RHuntingHelp"
MSG_CG_LEAVE_DUNGEON"
MSG_CG_DUNGEON_STOP_BATTLE"/
MSG_CG_DUNGEON_RESULT
Result (RResult"
MSG_CG_DUNGEON_BATTLE_DATA"T
MSG_CG_VERIFY_QUIT_DUNGEON

RequestUid (R
RequestUid
Verify (RVerify"
MSG_CG_DUNGEON_SKIP_BATTLE"
MSG_CG_DUNGEON_SPEED_UP"ñ
MSG_CG_ABSORB_SOULRING
HeroId (RHeroId(
SoulRingUidHigh (RSoulRingUidHigh&
SoulRingUidLow (RSoulRingUidLow
Slot (RSlot"M
MSG_CG_HELP_ABSORB_SOULRING
HeroId (RHeroId
PcUids (RPcUids"/
MSG_CG_GET_ABSORBINFO
HeroId (RHeroId".
MSG_CG_CANCEL_ABSORB
HeroId (RHeroId".
MSG_CG_ABSORB_FINISH
HeroId (RHeroId"1
MSG_CG_GET_HELP_THANKS_LIST
Uids (RUids"u
MSG_CG_THANK_FRIEND
	FriendUid (R	FriendUid 
ItemUidHigh (RItemUidHigh

ItemUidLow (R
ItemUidLow"É
MSG_CG_ENHANCE_SOULRING
HeroId (RHeroId(
SoulRingUidHigh (RSoulRingUidHigh&
SoulRingUidLow (RSoulRingUidLow"
MSG_CG_GET_All_ABSORBINFO"P
MSG_CG_GET_FRIEND_INFO

FriendUids (R
FriendUids
HeroId (RHeroId"ä
MSG_CG_ONEKEY_ENHANCE_SOULRING
HeroId (RHeroId(
SoulRingUidHigh (RSoulRingUidHigh&
SoulRingUidLow (RSoulRingUidLow"
MSG_CG_SHOW_HERO_SOULRING"á
MSG_CG_REPLACE_BETTER_SOULRING
HeroId (RHeroIdM
	SoulRings (2/.Message.Client.Protocol.CGate.CG_SOULRING_ITEMR	SoulRings"x
CG_SOULRING_ITEM(
SoulRingUidHigh (RSoulRingUidHigh&
SoulRingUidLow (RSoulRingUidLow
Slot (RSlot"h
MSG_CG_SELECT_SOULRING_ELEMENT
HeroId (RHeroId
Pos (RPos
	ElementId (R	ElementId"b
MSG_CG_EQUIP_EQUIPMENT
HeroId (RHeroId
UidHigh (RUidHigh
UidLow (RUidLow"–
MSG_CG_UPGRADE_EQUIPMENT
Slot (RSlotD
Items (2..Message.Client.Protocol.CGate.MSG_CG_ITEM_USERItems
HeroId (RHeroId"
CrackChecked (RCrackChecked

IsAdvanced (R
IsAdvanced"∂
MSG_CG_INJECTION_EQUIPMENT
HeroId (RHeroId
Slot (RSlot&
InjectionSlots (RInjectionSlotsD
Jewel (2..Message.Client.Protocol.CGate.MSG_CG_ITEM_USERJewel"à
MSG_CG_EQUIP_BETTER_EQUIPMENT
HeroId (RHeroIdO

Equipments (2/.Message.Client.Protocol.CGate.CG_EQUIPMENT_UIDR
Equipments"D
CG_EQUIPMENT_UID
UidHigh (RUidHigh
UidLow (RUidLow"8
$MSG_CG_RETURN_UPGRADE_EQUIPMENT_COST
Num (RNum"Å
!MSG_CG_UPGRADE_EQUIPMENT_DIRECTLY
HeroId (RHeroId
Slot (RSlot
UidHigh (RUidHigh
UidLow (RUidLow",
MSG_CG_HERO_NATURE
HeroId (RHeroId"/
MSG_CG_GET_HERO_POWER
HeroId (RHeroId"R
MSG_CG_COUNTER_BUY_COUNT 
CounterType (RCounterType
Count (RCount"
MSG_CG_GET_SPECIAL_COUNT"
MSG_CG_DELEGATION_LIST"Y
MSG_CG_DELEGATE_HEROS
Id (RId
NameId (RNameId
HeroIds (RHeroIds"D
MSG_CG_COMPLETE_DELEGATION
Id (RId
NameId (RNameId"C
MSG_CG_DELEGATION_REWARDS
Id (RId
NameId (RNameId"C
MSG_CG_REFRESH_DELEGATION
Id (RId
NameId (RNameId"
MSG_CG_BUY_DELEGATION_COUNT"
MSG_CG_HUNTING_INFO"&
MSG_CG_HUNTING_SWEEP
Id (RId"5
MSG_CG_CONTINUE_HUNTING
Continue (RContinue"/
MSG_CG_HUNTING_ACTICITY_SWEEP
Id (RId"0
MSG_CG_HUNTING_ACTICITY_UNLOCK
Id (RId"3
MSG_CG_HUNTING_HELP
	DungeonId (R	DungeonId"R
MSG_CG_HUNTING_HELP_ANSWER
Agree (RAgree

AskHelpUid (R
AskHelpUid"
MSG_CG_INTERGRAL_BOSS_INFO">
MSG_CG_INTERGRAL_BOSS_KILLINFO
	DungeonId (R	DungeonId"O
MSG_CG_SAVE_DEFEMSIVE
HeroIds (RHeroIds
	HeroPoses (R	HeroPoses"
MSG_CG_RESET_ARENA_FIGHT_TIME"4
MSG_CG_GET_RANK_LEVEL_REWARD
level (Rlevel"
MSG_CG_GET_ARENA_CHALLENGERS"1
MSG_CG_SHOW_ARENA_RANK_INFO
Page (RPage"4
MSG_CG_SHOW_ARENA_CHALLENGER
Index (RIndex".
MSG_CG_ENTER_ARENA_MAP
Index (RIndex"<
MSG_CG_VERSUS_PLAYER$
ChallengerUid (RChallengerUid"
MSG_CG_SECRET_AREA_INFO"*
MSG_CG_SECRET_AREA_SWEEP
Id (RId"N
MSG_CG_SECRET_AREA_RANK_INFO
RankType (RRankType
Page (RPage"E
MSG_CG_SECRET_AREA_CONT_FIGHT$
ContinueFight (RContinueFight"x
 MSG_CG_GET_PASSCARD_LEVEL_REWARD
GetAll (RGetAll"
RewardLevels (RRewardLevels
IsSuper (RIsSuper""
 MSG_CG_GET_PASSCARD_DAILY_REWARD" 
MSG_CG_GET_PASSCARD_PANEL_INFO"[
#MSG_CG_GET_PASSCARD_RECHARGED_LEVEL

rechargeId (R
rechargeId
Level (RLevel"?
MSG_CG_GET_PASSCARD_RECHARGED

rechargeId (R
rechargeId"N
MSG_CG_GET_PASSCARD_TASK_EXP
GetAll (RGetAll
TaskId (RTaskId"z
MSG_CG_DRAW_HERO
IsFree (RIsFree
IsItem (RIsItem
IsSingle (RIsSingle
DrawType (RDrawType"6
MSG_CG_ACTIVATE_HERO_COMBO
ComboId (RComboId"3
MSG_CG_CHAPTER_INFO
	ChapterId (R	ChapterId"e
MSG_CG_CHAPTER_REWARD

RewardType (R
RewardType
Id (RId
	ChapterId (R	ChapterId"T
MSG_CG_CHAPTER_SWEEP
	DungeonId (R	DungeonId

SweepCount (R
SweepCount"0
MSG_CG_CHAPTER_BUY_POWER
Count (RCount"8
MSG_CG_CHAPTER_NEXT_PAGE
	ChapterId (R	ChapterId"
MSG_CG_BENEFIT_INFO"&
MSG_CG_BENEFIT_SWEEP
Id (RId"
MSG_CG_GOD_HERO_INFO"I
MSG_CG_GOD_PATH_BUY_POWER
Count (RCount
HeroId (RHeroId"W
!MSG_CG_GOD_PATH_SEVEN_FIGHT_START
HeroId (RHeroId
CardType (RCardType"z
MSG_CG_GOD_PATH_USE_ITEM
HeroId (RHeroId
UidHigh (RUidHigh
UidLow (RUidLow
Count (RCount"8
MSG_CG_GOD_PATH_TRAIN_BODY_BUY
HeroId (RHeroId"4
MSG_CG_GOD_PATH_TRAIN_BODY
HeroId (RHeroId"6
MSG_CG_GOD_FINISH_STAGE_TASK
HeroId (RHeroId"@
&MSG_CG_GOD_PATH_SEVEN_FIGHT_NEXT_STAGE
HeroId (RHeroId"9
MSG_CG_GOD_PATH_BUY_OCEAN_HEART
HeroId (RHeroId"=
#MSG_CG_GOD_PATH_REPAINT_OCEAN_HEART
HeroId (RHeroId"P
 MSG_CG_GOD_PATH_OCEAN_HEART_DRAW
HeroId (RHeroId
Index (RIndex"5
MSG_CG_GOD_PATH_BUY_TRIDENT
HeroId (RHeroId"W
MSG_CG_GOD_PATH_USE_TRIDENT
HeroId (RHeroId 
StrategyBuy (RStrategyBuy"t
MSG_CG_GOD_PATH_TRIDENT_RESULT
HeroId (RHeroId
	RandomBuy (R	RandomBuy
	IsSuccess (R	IsSuccess"6
MSG_CG_GOD_PATH_PUSH_TRIDENT
HeroId (RHeroId"X
MSG_CG_GOD_PATH_LIGHT_PUZZLE
HeroId (RHeroId 
PuzzleIndex (RPuzzleIndex"4
"MSG_CG_GOD_PATH_ACROSS_OCEAN_SWEEP
Id (RId"5
MSG_CG_GOD_PATH_HEIGHT_ROCK
HeroId (RHeroId"o
MSG_CG_GOD_PATH_HEIGHT_USE_ITEM
HeroId (RHeroId
ItemId (RItemId
	ItemParam (R	ItemParam"!
MSG_CG_GOD_PATH_HEIGHT_BUY_ITEM";
!MSG_CG_GOD_PATH_HEIGHT_BUY_REWARD
HeroId (RHeroId"Y
!MSG_CG_GOD_PATH_HEIGHT_GET_REWARD
HeroId (RHeroId
	GridIndex (R	GridIndex"<
"MSG_CG_GOD_PATH_HEIGHT_REWARD_INFO
HeroId (RHeroId"D
MSG_CG_WELFARE_TRIGGER_STATE
Id (RId
State (RState">
"MSG_CG_SAVE_CROSS_BATTLE_DEFEMSIVE
HeroIds (RHeroIds"'
%MSG_CG_GET_CROSS_BATTLE_ACTIVE_REWARD",
*MSG_CG_GET_CROSS_BATTLE_PRELIMINARY_REWARD"
MSG_CG_ENTER_CROSS_BATTLE_MAP"O
#MSG_CG_SHOW_CROSS_BATTLE_CHALLENGER
Uid (RUid
MainId (RMainId"9
MSG_CG_SHOW_CROSS_BATTLE_FINALS
TeamId (RTeamId"
MSG_CG_SHOW_CROSS_LEADER_INFO"s
MSG_CG_UPDATE_CROSS_QUEUEV
HeroDefInfos (22.Message.Client.Protocol.CGate.HERO_DEFENSIVE_INFORHeroDefInfos"J
MSG_CG_GET_CROSS_VIDEO
TeamId (RTeamId
VedioId (RVedioId"'
%MSG_CG_GET_CROSS_BATTLE_SERVER_REWARD"
MSG_CG_GET_GUESSING_INFO"6
MSG_CG_CROSS_GUESSING_CHOOSE
Choose (RChoose"
MSG_CG_GET_WISHPOOL_UPDATE"
MSG_CG_USINIG_WISHPOOL"
MSG_CG_CAMPBUILD_GO"5
MSG_CG_BUY_CAMPBUILD_GO_COUNT
Count (RCount"0
MSG_CG_CAMPBUILD_RANK_LIST
Page (RPage"5
MSG_CG_OPEN_CAMPBUILD_BOX
BoxType (RBoxType"
MSG_CG_GET_CAMPBUILD_INFO"
MSG_CG_GET_CAMPBATTLE_INFO".
MSG_CG_GET_FORT_INFO
FortId (RFortId"]
MSG_CG_GET_CAMPBATTLE_RANK_LIST
Type (RType
Page (RPage
Camp (RCamp"R
MSG_CG_CAMP_CREATE_DUNGEON
FortId (RFortId
	DungeonId (R	DungeonId"
MSG_CG_OPEN_CAMP_BOX"
MSG_CG_CHECK_IN_BATTLE_RANK"H
MSG_CG_USE_NATURE_ITEM
FortId (RFortId
ItemId (RItemId"w
MSG_CG_UPDATE_DEFENSIVE_QUEUEV
HeroDefInfos (22.Message.Client.Protocol.CGate.HERO_DEFENSIVE_INFORHeroDefInfos"k
HERO_DEFENSIVE_INFO
HeroId (RHeroId
QueueNum (RQueueNum 
PositionNum (RPositionNum",
MSG_CG_GIVEUP_FORT
FortId (RFortId"*
MSG_CG_HOLD_FORT
FortId (RFortId" 
MSG_CG_GET_CAMPBATTLE_ANNOUNCE"
MSG_CG_TOWER_INFO"%
MSG_CG_TOWER_REWARD
Id (RId"I
MSG_CG_TOWER_EXECUTE_TASK
TaskId (RTaskId
Param (RParam"0
MSG_CG_TOWER_SELECT_BUFF
Index (RIndex"
MSG_CG_TOWER_BUFF"h
MSG_CG_UPDATE_TOWER_HERO_POSH
HeroPos (2..Message.Client.Protocol.CGate.MSG_CG_HERO_POSRHeroPos"
MSG_CG_TOWER_HERO_REVIVE"0
MSG_CG_TOWER_SHOP_ITEM
TaskId (RTaskId"h
MSG_CG_GET_RANK_LIST_BY_TYPE
RankType (RRankType
Page (RPage
ParamId (RParamId"I
MSG_CG_RANK_REWARD_LIST
RankType (RRankType
Page (RPage"D
MSG_CG_GET_RANK_REWARD
RankType (RRankType
Id (RId"1
MSG_CG_TRANSFER_ENTER_MAP
MapId (RMapId"
MSG_CG_ONHOOK_INFO":
MSG_CG_ONHOOK_GET_REWARD

RewardType (R
RewardType".
MSG_CG_PUSHFIGURE_FINISHTASK
Id (RId"
MSG_CG_OPEN_RESONANCE_GRID".
MSG_CG_ADD_RESONANCE
HeroId (RHeroId".
MSG_CG_SUB_RESONANCE
HeroId (RHeroId"
MSG_CG_RESONANCE_LEVEL_UP"5
MSG_CG_GIFT_CODE_REWARD
GiftCode (	RGiftCode"6
MSG_CG_CHECK_CODE_UNIQUE
GiftCode (	RGiftCode"6
MSG_CG_BROTHERS_INVITE
	FriendUid (R	FriendUid"P
MSG_CG_BROTHERS_RESPONSE

InviterUid (R
InviterUid
Agree (RAgree"8
MSG_CG_BROTHERS_REMOVE

BrotherUid (R
BrotherUid"N
MSG_CG_FRIEND_RESPONSE

InviterUid (R
InviterUid
Agree (RAgree"
MSG_CG_ONEKEY_IGNORE_INVITER"é
MSG_CG_SHOVEL_GAME_REWARDS"
CheckPointId (RCheckPointId"
CollideCount (RCollideCount
Blood (RBlood
Pass (RPass"
MSG_CG_SHOVEL_GAME_START"4
MSG_CG_LIGHT_TREASURE_PUZZLE
Index (RIndex"
MSG_CG_TREASURE_FLY_START"
MSG_CG_TREASURE_FLY_DONE"
MSG_CG_LOOK_PUZZLE_INFO"
MSG_CG_SHOVEL_GAME_REVIVE"
MSG_CG_CONTRIBUTION_INFO" 
MSG_CG_GET_CONTRIBUTION_REWARD"ë
MSG_CG_GET_THEMEPASS_REWARD
	ThemeType (R	ThemeType
GetAll (RGetAll
IsSuper (RIsSuper"
RewardLevels (RRewardLevels"8
MSG_CG_THEMEBOSS_DUNGEON
	DungeonId (R	DungeonId"9
MSG_CG_GET_THEMEBOSS_REWARD
RewardId (RRewardId"Å
'MSG_CG_THEMEBOSS_UPDATE_DEFENSIVE_QUEUEV
HeroDefInfos (22.Message.Client.Protocol.CGate.HERO_DEFENSIVE_INFORHeroDefInfos" 
MSG_CG_GET_HIDDER_WEAPON_VALUE"ë
MSG_CG_GET_HIDDER_WEAPON_REWARD
Id (RId$
IsConsecutive (RIsConsecutive

UseDiamond (R
UseDiamond
RingNum (RRingNum"A
MSG_CG_BUY_HIDDER_WEAPON_ITEM
Id (RId
Num (RNum"/
MSG_CG_NOTES_LIST_BY_TYPE
Type (RType"
MSG_CG_GET_SEA_TREASURE_VALUE"P
MSG_CG_GET_SEA_TREASURE_REWARD
Id (RId

UseDiamond (R
UseDiamond"@
MSG_CG_BUY_SEA_TREASURE_ITEM
Id (RId
Num (RNum""
 MSG_CG_GET_SEA_TREASURE_BLESSING"$
"MSG_CG_CLOSE_SEA_TREASURE_BLESSING"
MSG_CG_GET_CROSS_BOSS_INFO"x
MSG_CG_UPDATE_CROSS_BOSS_QUEUEV
HeroDefInfos (22.Message.Client.Protocol.CGate.HERO_DEFENSIVE_INFORHeroDefInfos"A
!MSG_CG_GET_CROSS_BOSS_PASS_REWARD
	DungeonId (R	DungeonId"
MSG_CG_ENTER_CROSS_BOSS_MAP"
MSG_CG_CROSS_BOSS_CHALLENGER"!
MSG_CG_CHALLENGE_CROSS_BOSS_MAP"A
!MSG_CG_GET_CROSS_BOSS_RANK_REWARD
	DungeonId (R	DungeonIdbproto3