-- Runs once, when the scripts start. The program calls what is defined here.
local Messages = require 'Net.Messages'

-- The numbers of the events by their names.
Event = {}
for id, name in pairs(LuaEventManager.GetEventDefDict()) do Event[name] = id end

local Screens = require 'Battle.Screens'
function Main() Screens.Bind() end

-- A scene was loaded; -1 is one that did not come with the game.
function OnLevelWasLoaded(index) end

CShapeInterface = {}
-- There is a new session: nobody answers its messages yet.
function CShapeInterface.ReBindProtocol() Messages.Bind() end

TimeManager = { serverTime = 0 }
function TimeManager:SetServerTime(time) self.serverTime = math.tointeger(time) or 0 end

-- The modes of the game begin and end.
FrameworkManager = {}
function FrameworkManager.BeginLogin() end
function FrameworkManager.EndLogin() end
function FrameworkManager.BeginZone() end
function FrameworkManager.EndZone() end
function FrameworkManager.BeginBattle() Screens.Begin() end
function FrameworkManager.EndBattle() Screens.End() end
