-- Runs once, when the scripts start. The program calls what is defined here.
-- The numbers of the events by their names.
Event = {}
for id, name in pairs(LuaEventManager.GetEventDefDict()) do Event[name] = id end

local Messages = require 'Net.Messages'
local News = require 'Game.News'
local Packages = require 'Game.Packages'

function Main()
  TEXT.BindTable()
  for _, name in ipairs { 'Tips', 'Me', 'Tasks', 'Guide' } do require('Game.' .. name).Bind() end
  Packages.Tell 'Main'
end

-- A scene was loaded; -1 is one that did not come with the game.
function OnLevelWasLoaded(index) end

CShapeInterface = {}
-- There is a new session: nobody answers its messages yet.
function CShapeInterface.ReBindProtocol() Messages.Bind() end
-- A lost link is there again, and the server does nothing twice.
function CShapeInterface.AskAgain() News.Tell 'AskAgain' end

TimeManager = { serverTime = 0 }
function TimeManager:SetServerTime(time) self.serverTime, self.toldAt = math.tointeger(time) or 0, Time.RealNowExact end
-- Seconds since 1970, as the server counts them.
function TimeManager:Now() return self.serverTime + (self.toldAt and math.floor(Time.RealNowExact - self.toldAt) or 0) end

-- The modes of the game begin and end, and so does what a character was in the world: every "Start" with a function of that name hears of it.
FrameworkManager = {}
for _, moment in ipairs { 'BeginLogin', 'EndLogin', 'BeginZone', 'EndZone', 'BeginBattle', 'EndBattle' } do
  FrameworkManager[moment] = function() Packages.Tell(moment) end
end
function FrameworkManager.EndWorld()
  News.Tell 'EndWorld'
  Packages.Tell 'EndWorld'
end
