
º
BarrackC.proto!Message.Barrack.Protocol.BarrackC"
MSG_BC_HEARTBEAT"u
MSG_BC_USER_LOGIN
result (Rresult
gateIp (	RgateIp
gatePort (RgatePort
token (Rtoken"œ
MSG_BC_LOGIN_SERVERS_
loginServers (2;.Message.Barrack.Protocol.BarrackC.BC_CHARACTER_SIMPLE_INFORloginServersi
RecommendServerInfo (27.Message.Barrack.Protocol.BarrackC.BC_SERVER_STATE_INFORRecommendServerInfo
InWeight (RInWeight
	Timestemp (R	Timestemp"Ë
BC_CHARACTER_SIMPLE_INFO
ServerId (RServerId
Level (RLevel
HeroId (RHeroId
GodType (RGodTypeK
Info (27.Message.Barrack.Protocol.BarrackC.BC_SERVER_STATE_INFORInfo"1
MSG_BC_USER_LOGIN_ERROR
result (Rresult"Œ
MSG_BC_SERVER_STATEW

ServerList (27.Message.Barrack.Protocol.BarrackC.BC_SERVER_STATE_INFOR
ServerList
	Timestemp (R	Timestemp"Â
BC_SERVER_STATE_INFO
ServerId (RServerId 
OnlineCount (ROnlineCount 
RegistCount (RRegistCount
LineUp (RLineUp
	Recommend (R	Recommend
IsNew (RIsNewbproto3