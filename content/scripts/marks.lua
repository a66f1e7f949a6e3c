-- The panel of marks: summon one for the chosen piece, then set it into one of its six holes, or melt it into mark soul.
local Label, Sprite, Button, Color = class 'Label', class 'Sprite', class 'Button', class 'ColorUtils'
local Column, Mode, Control, View = class 'SimpleEquipList', class 'MarkMode', class 'MarkControl', class 'MarkView'
local Language, Tables, Me = class 'LanguageManager', class 'BaseDataMgr', class 'MeVo'

local Holes, Feature, Price = 6, 90, 4926
local panel = {}
local root, piece, place

local function word(key, ...)
  local values = { ... }
  return (Language.GetWord('MarkView.' .. key):gsub('{(%d)}', function(index) return values[tonumber(index) + 1] end))
end

local function label(path) return root:Get(Label, path) end

local function show_seal(path, mark_id)
  root:Find(path):SetActive(mark_id ~= nil)
  if mark_id then root:Get(Sprite, path).Color = Color.colors[mark_id] end
end

local function mark_in(hole)
  for mark in each(place.marks) do
    if mark.pos == hole then return mark end
  end
end

local function draw_hole(hole, waiting)
  local path, mark, level = 'hole' .. hole, mark_in(hole), Mode.Instance:getMarkOpenLv(hole)
  local is_open = Me.instance.Level >= level
  local button = root:Get(Button, path .. '/btn')
  show_seal(path .. '/seal', mark and mark.markId)
  label(path .. '/name').Text = mark and word('Level', word('Mark' .. mark.markId), mark.lvl) or is_open and word 'Empty' or word('Locked', level)
  button.Object:SetActive(is_open and (waiting or mark) ~= nil)
  button.label.Text = word(waiting and 'Set' or 'Upgrade')
  button.onClick = function()
    if waiting then Control.Instance:request16(piece.id, hole) else Control.Instance:request17(piece.id, hole) end
  end
end

local function draw()
  local marks = Mode.Instance
  local waiting = piece and marks:getUnEmbedMarksById(piece.id)
  show_seal('waiting', waiting and waiting.markId)
  label('waitingName').Text = word(waiting and 'Mark' .. waiting.markId or 'Nothing')
  local price = marks.price > 0 and marks.price or Tables.instance:GetDataById(class 'SysPriceVo', Price).diam[0]
  label('price').Text = word(marks.isMarkFree and 'Free' or 'Price', price, 10 * price)
  label('soul').Text = tostring(marks.wakan)
  root:Find('btn_recycle'):SetActive(waiting ~= nil)
  for hole = 1, Holes do
    root:Find('hole' .. hole):SetActive(place ~= nil)
    if place then draw_hole(hole, waiting) end
  end
end

local function choose(chosen_place, worn)
  place, piece = chosen_place, worn
  draw()
end

function panel.settings()
  return 'UI/Mark/MarkView.assetbundle', class 'ViewLayer'.MiddleLayer, class 'ViewType'.NormalView, true, true, Feature
end

function panel.init(template)
  root, piece, place = template, nil, nil
  root:Get(Button, 'btn_close').onClick = function() View.Instance:CloseView() end
  for button, request in pairs { btn_summon = 'request14', btn_ten = 'ReqSmeltCallMarkTen', btn_recycle = 'request15' } do
    root:Get(Button, button).onClick = function()
      if piece then Control.Instance[request](Control.Instance, piece.id) end
    end
  end
end

function panel.opened()
  draw()
  View.Instance.WhileOpen:Listen(Mode.Instance, draw, Mode.UPDATE_CODE_13, Mode.UPDATE_CODE_18)
  Column.Follow(View.Instance.WhileOpen, choose)
  Column.Instance:OpenView(root:Find 'column', Column.BesidePage, class 'SimpleEquipParentType'.Alchemy)
end

function panel.closing() Column.Instance:CloseView() end

return panel
