-- The player's own face, birthday and pictures.
local Ask = require 'Game.Ask'
local Me = require 'Game.Me'
local Messages = require 'Net.Messages'
local News = require 'Game.News'
local Panels = require 'UI.Panels'
local Rewards = require 'Game.Rewards'
local Tips = require 'Game.Tips'
local json = require 'cjson.safe'
local M = {}

M.mostPictures = 20
M.pictures, M.birthday = {}, ''

local function url(name) return DataListManager.Inst:GetData('UrlConfig', 1):GetString(name) end

function M.Bind()
  Messages.On('SHOW_SPACEINFO', function(record)
    M.birthday = record.Birthday
    News.Tell 'Person'
  end)
  News.On('MSG_ZGC_PHOTO_LIST', function(list)
    if not Me.info or list.ownerUid ~= Me.info.Uid then return end
    M.pictures = list.photoList
    News.Tell 'Person'
  end)
  News.On('World', function() M.pictures, M.birthday = {}, '' end)
end

function M.Refresh()
  if Me.info then Messages.Send('MSG_CG_PHOTO_LIST', { ownerUid = Me.info.Uid }) end
end

-- The hero's portrait stands in until there is a face.
function M.ShowFace(image)
  image.sprite = ResManager.Inst:ResLoad(Rewards.DescribeHero(Me.info.HeroId).picture, Sprite)
  if not Me.info.ShowFaceJpg then return end
  PhotoPickManager.Inst:LoadFaceImage(url 'downFaceUrl' .. Me.info.Uid, tostring(Me.info.Uid), Me.info.Uid, function(texture)
    if texture and not image.IsDestroyed and Me.info.ShowFaceJpg then image.sprite = Sprite(texture) end
  end)
end

-- In its own shape: a small one fills its cell, a large one is whole.
local function fit(image, texture, isSmall)
  local room, shape = image.Transform.Parent.Rect, texture.Width / texture.Height
  local width = (isSmall and math.max or math.min)(room.Width, room.Height * shape)
  image.Transform.SizeDelta = Vector2(width, width / shape)
end

-- isSmall: for lists.
function M.ShowPicture(image, name, isSmall)
  PhotoPickManager.Inst:LoadAlbumPhoto(url 'downPhotoUrl' .. name, name, Me.info.Uid, isSmall and 1 or 2, function(texture)
    if not texture or image.IsDestroyed then return end
    image.Texture, image.Color = texture, Color(1, 1, 1, 1)
    fit(image, texture, isSmall)
  end)
end

-- done(name) follows when the server has the picture.
local function send(address, isFace, done)
  local who = Me.info.Uid
  PhotoPickManager.Inst:PickPhoto(function(reply)
    -- By now somebody else may be playing.
    if not Me.info or Me.info.Uid ~= who then return end
    local answer = json.decode(reply)
    if not answer or answer.code ~= 1 then return Tips.Refuse 'Self.notSent' end
    done(answer.message)
  end, url(address), isFace)
end

local function takeFace(isPicture)
  PhotoPickManager.Inst:DeleteFaceImageCache(Me.info.Uid)
  Me.info.ShowFaceJpg = isPicture
  News.Tell 'Person'
end

local function sendFace()
  send('upFaceUrl', true, function()
    -- A server may remember that the hero's was wanted.
    Messages.Send('MSG_CG_SHOW_FACEJPG', { ShowFaceJpg = true })
    takeFace(true)
  end)
end

local function removeFace() Ask('MSG_CG_SHOW_FACEJPG', { ShowFaceJpg = false }, 'MSG_ZGC_SHOW_FACEJPG', function() takeFace(false) end) end

-- Whoever brought a picture may have the hero's portrait back.
function M.ChangeFace()
  if not Me.info.ShowFaceJpg then return sendFace() end
  Tips.Ask { text = 'Self.whichFace', yes = 'Self.pickFace', no = 'Self.heroFace', canStay = true, done = sendFace, refused = removeFace }
end

function M.AddPicture()
  if #M.pictures >= M.mostPictures then return Tips.Refuse 'Self.fullAlbum' end
  send('upPhotoUrl', false, function(name) Ask('MSG_CG_UPLOAD_PHOTO', { photoName = name }, 'MSG_ZGC_UPLOAD_PHOTO', M.Refresh) end)
end

function M.RemovePicture(name)
  Ask('MSG_CG_REMOVE_PHOTO', { photoName = name }, 'MSG_ZGC_REMOVE_PHOTO', function()
    PhotoPickManager.Inst:DeleteAlbumPhoto(name, Me.info.Uid)
    M.Refresh()
  end)
end

-- Year, month and day, or nothing.
function M.Birthday() return M.birthday:match '^(%d+)-0?(%d+)-0?(%d+)$' end

function M.SetBirthday()
  LuaUtil.PickDate(function(day) Ask('MSG_CG_SET_BIRTHDAY', { Birthday = day }, 'MSG_ZGC_SET_BIRTHDAY') end)
  Panels.Call('Panel_PickDate', 'OnlyPast', M.Birthday())
end

return M
