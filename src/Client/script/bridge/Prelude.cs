namespace com.game.module.Hotfix;

/// <summary>What the runtime runs first: it gives scripts their own functions.</summary>
internal static class Prelude
{
    // The bridge's functions never raise an error across its own frames: they answer whether they have succeeded, and the error is
    // raised here, on the script's side.
    public const string Text = """
        local native = ...

        local function outcome(succeeded, ...)
          if succeeded then return ... end
          error((...), 0)
        end

        local function raising(call)
          return function(...) return outcome(call(...)) end
        end

        local objects = native.metatable
        objects.__index = raising(native.index)
        objects.__newindex = raising(native.newindex)
        objects.__call = raising(native.call)
        objects.__len = raising(native.len)
        objects.__eq = raising(native.eq)
        objects.__tostring = raising(native.tostring)

        class = raising(native.class)
        each = raising(native.each)
        print = raising(native.print)
        hotfix = {
          replace = raising(native.replace),
          restore = raising(native.restore),
          original = raising(native.original),
        }

        local load_script = raising(native.load)
        package.searchers = { package.searchers[1], function(name) return load_script(name), name end }

        for _, way in ipairs { "create", "wrap" } do
          local make = coroutine[way]
          coroutine[way] = function(body)
            native.count(true)
            return outcome((function(...) native.count(false) return ... end)(pcall(make, body)))
          end
        end

        local call = native.call
        return function(callable)
          return function(...) return outcome(call(callable, ...)) end
        end,
        function(problem)
          if type(problem) == "string" then return debug.traceback(problem, 2) end
          return problem
        end
        """;
}
