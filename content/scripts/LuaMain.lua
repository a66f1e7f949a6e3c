-- The first script, run right after the resource update. README.md tells what scripts can do.
GlobalFun = {}

-- The panels that scripts bring, by the names under which the game asks for them.
local panels = { MarkView = 'marks', ZiFuView = 'refineplace' }

local function tell(event)
  return function(name, ...)
    local handler = panels[name] and require(panels[name])[event]
    if handler then return handler(...) end
  end
end

GlobalFun.BaseLuaViewGetVariables = tell 'settings'
GlobalFun.BaseViewInit = tell 'init'
GlobalFun.BaseViewHandleAfterOpenView = tell 'opened'
GlobalFun.BaseViewHandleBeforeCloseView = tell 'closing'
