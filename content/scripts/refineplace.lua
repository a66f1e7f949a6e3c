-- The manor's furnace: choose what its trays hold, light it, wait, and collect. Raids and their logs are reached from here too.
local Label, Button, Slot = class 'Label', class 'Button', class 'ItemContainer'
local Mode, Control, View = class 'ZiFuMode', class 'ZiFuControl', class 'ZiFuView'
local Language, Tables, Confirm, Map = class 'LanguageManager', class 'BaseDataMgr', class 'ConfirmMgr', class 'MapParser'

local Feature, Trays, Defence = 108, 6, 8
local Free, Working, Finished = 0, 1, 2
local PriceOfHaste, PriceOfTray, PriceOfRaid = 4403, 4404, 4707
local panel = {}
local root

local function word(key, ...)
  local values = { ... }
  return (Language.GetWord('ZiFuView.' .. key):gsub('{(%d)}', function(index) return values[tonumber(index) + 1] end))
end

local function write(path, text) root:Get(Label, path).Text = tostring(text) end

local function show(path, is_shown) root:Find(path):SetActive(is_shown) end

local function price(row) return Tables.instance:GetDataById(class 'SysPriceVo', row).diam[0] end

local function ask(question, deed) Confirm.Instance:ShowOkCancelAlert(question, 'OK_CANCEL', deed) end

local function draw_tray(place, info)
  local path = 'tray' .. place
  local tray = place <= info.posList.Count and info.posList[place - 1]
  local slot = root:Get(Slot, path .. '/item')
  if tray and tray.data.Count > 0 then slot:Show(tray.data[0]) else slot:Clear() end
  show(path .. '/lock', not tray)
  show(path .. '/btn_unlock', place == info.posList.Count + 1 and info.state == Free)
end

local function draw_time()
  local state = Mode.Instance.zifuInfo.state
  write('state', state == Working and class 'TimeUtil'.GetTimeMmss(Mode.Instance.refineLeftTime) or word(state == Finished and 'Done' or 'Cold'))
end

local function draw()
  local info = Mode.Instance.zifuInfo
  write('level', word('Level', info.lvl, info.exp))
  write('exp', info.expReward)
  write('gold', info.goldReward)
  write('refines', word('Refines', info.refineMax - info.refineNum, info.refineMax))
  write('raids', word('Raids', info.attackMax - info.attackNum, info.attackMax))
  for place = 1, Trays do draw_tray(place, info) end
  show('fire', info.state ~= Free)
  show('btn_start', info.state == Free)
  show('btn_refresh', info.state == Free)
  show('btn_finish', info.state == Working)
  show('btn_collect', info.state == Finished)
  show('btn_enter', not Map.Instance.IsZiFu)
  draw_time()
end

local deeds = {
  btn_close = function() View.Instance:CloseView() end,
  rule = function() class 'RulesView'.instance:ShowWindow(Feature) end,
  btn_enter = function() Control.Instance:RequestEnterZifuScene() end,
  btn_start = function() Control.Instance:SendStartRefine(class 'LingBaoGroupMode'.Instance:GetGroupPTrumpSetList(Defence)) end,
  btn_finish = function() ask(word('AskHaste', price(PriceOfHaste)), function() Control.Instance:SendFinishRefine() end) end,
  btn_collect = function() Control.Instance:SendGetReward() end,
  btn_refresh = function() ask(word('AskRefresh', Mode.Instance.zifuInfo.refreshCost), function() Control.Instance:SendRefreshAward() end) end,
  btn_buy = function() ask(word('AskRaid', price(PriceOfRaid)), function() Control.Instance:BuyAttackNum() end) end,
  btn_raid = function() class 'ZiFuAttackView'.Instance:OpenView() end,
  btn_log = function() class 'ZiFuLogView'.Instance:OpenView() end,
}

local function unlock() ask(word('AskTray', price(PriceOfTray)), function() Control.Instance:SendUnLockHole(1) end) end

function panel.settings()
  return 'UI/ZiFu/ZiFuView.assetbundle', class 'ViewLayer'.MiddleLayer, class 'ViewType'.NormalView, true, true, Feature
end

function panel.init(template)
  root = template
  for button, deed in pairs(deeds) do root:Get(Button, button).onClick = deed end
  for place = 1, Trays do root:Get(Button, 'tray' .. place .. '/btn_unlock').onClick = unlock end
end

function panel.opened()
  draw()
  View.Instance.WhileOpen:Listen(Mode.Instance, draw, Mode.UPDATE_CODE_1)
  View.Instance.WhileOpen:Listen(Mode.Instance, draw_time, Mode.UPDATE_CODE_2)
  View.Instance.WhileOpen:AskServer(function() Control.Instance:getZifuInfo() end)
end

return panel
