-- Words that come by themselves: notes that float by, and questions.
local News = require 'Game.News'
local Texts = require 'Game.Texts'
local Motion = require 'Game.Motion'
local Panels = require 'UI.Panels'
local M = {}

-- Seconds, and units of the interface.
local life, step, widest = 2.2, 84, 1320
local shown = {}

local function drop(note)
  for i, one in ipairs(shown) do
    if one == note then table.remove(shown, i) end
  end
  if not note.object.IsDestroyed then Objects.Destroy(note.object) end
end

-- A press ends all other movements of the note, so this one follows it.
local function press(note)
  local group = note.object:Get(CanvasGroup)
  Motion.Press(note.object)
  group.Alpha = 1
  InterfaceTweens.FadeTo(group, 0, 0.4):After(life):Unscaled():OnComplete(function() drop(note) end)
end

local function put(text)
  for _, note in ipairs(shown) do
    if note.text == text and not note.object.IsDestroyed then return press(note) end
  end
  local root = UGUIRoot.Inst
  if not root then return end
  for i = #shown, 1, -1 do
    if shown[i].object.IsDestroyed then table.remove(shown, i)
    else TransformTweens.MoveYTo(shown[i].object.Transform, (#shown - i + 1) * step + 180, 0.15):Unscaled() end
  end
  if #shown == 3 then drop(shown[1]) end
  local note = { text = text, object = OBJ.CreateUIObject('UI/Common/Tip', root.UIMessageNode, false) }
  local label = note.object.Transform:Find 'Text'.Object:Get(Label)
  label.Text = text
  note.object.Transform.SizeDelta = Vector2(math.min(widest, label.PreferredWidth + 96), note.object.Transform.SizeDelta.Y)
  shown[#shown + 1] = note
  press(note)
end

-- A key, a row of "String_Floating" or finished words.
function M.Float(text, values)
  local old = TEXT.FLOAT(text)
  put(old ~= '' and old or Texts.Say(text, values))
end

-- Why something can't be done, or not yet.
function M.Refuse(text, values)
  SoundManager.Inst:PlayCue 'UI_error'
  M.Float(text, values)
end

-- The server's reason; without a code it has not answered.
function M.Explain(code)
  if not code then return M.Refuse 'Common.late' end
  local key = 'Error.' .. code
  M.Refuse(Texts.Has(key) and key or 'Error.other', { code = code })
end

-- { text =, values =, title =, yes =, no =, done =, refused = }: texts are keys or finished words. Without "no" there is nothing to choose.
-- Where both answers lead on, "canStay" adds a cross, which calls "left". With "isForGood" the yes hears nobody who presses on and on.
function M.Ask(question)
  if not Panels.Call('Panel_Ask', 'Interrupt', question) then LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_Ask', question }) end
end

function M.Bind() News.On('FLOATING_TIPS', function(text) M.Float(text) end) end

return M
