
›
CBarrack.proto Message.Client.Protocol.CBarrack"
MSG_CB_HEARTBEAT"½
MSG_CB_USER_LOGIN 
accountName (	RaccountName
deviceId (	RdeviceId
version (	Rversion
password (	Rpassword
mainId (RmainId
token (	Rtoken 
channelName (	RchannelName
sdkId (	RsdkId
underAge	 (RunderAge
sdkUuid
 (	RsdkUuid
	timestemp (	R	timestemp
sign (	Rsign
	channelId (	R	channelId
idfa (	Ridfa
idfv (	Ridfv
imei (	Rimei
imsi (	Rimsi
anid (	Ranid
oaid (	Roaid 
packageName (	RpackageName
extendId (	RextendId
caid (	Rcaid"Z
MSG_CB_LOGIN_SERVERS 
accountName (	RaccountName 
channelName (	RchannelName"/
MSG_CB_SERVER_STATE
Servers (RServersbproto3