/*
 * Gives the tests a main script and the means to install, run and evaluate Lua. Start comes first,
 * since Run and Eval need the runtime it creates. Later starts reuse that runtime, so globals stay
 * until something overwrites them.
 */
using System.Text;
using com.game.module.Hotfix;
using com.game.module.test;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Script;

/// <summary>Scripts as the resource update brings them. The runtime lives as long as the program, so all tests share one.</summary>
internal static class Scripts
{
    /// <summary>
    /// The entries are copied into the existing GlobalFun table, because a new table would not be
    /// the one the game holds. In GetProtoDescribe each message has two lists, the fields sent and
    /// the fields received; "true" marks data that begins with a checksum. The other functions
    /// leave traces in "heard", "steps" and "title" for the tests.
    /// </summary>
    private const string Main = """
        GlobalFun = GlobalFun or {} -- the game keeps the first one
        for name, entry in pairs({
          GetProtoDescribe = function()
            return {
              [3] = { ["3_7"] = { { "newName:string" }, { "code:ushort", "id:ulong", "newName:string" } } },
              [200] = {
                ["200_5"] = { { "a:uint", "b:uint" }, { "true", "id:ulong", "seats:List<PSeat>", "rows:List<List<int>>", "marks:int[]" } },
                ["200_6"] = { { "id:ulong", "marks:int[]", "names:List<string>" }, {} },
                ["200_7"] = { { "id:ulong", "seats:List<PSeat>" }, {} },
              },
            }, { PSeat = { "place:byte", "guest:PGuest" }, PGuest = { "true", "name:string", "isHost:bool" } }
          end,
          HandleProptoMsg = function(cmd, msg)
            heard = { cmd = cmd, msg = msg }
            if title then title.Text = msg.newName end
          end,
          BaseLuaViewGetVariables = function(name) return "UI/Script/" .. name .. ".assetbundle", 2, 0, true, false, 0 end,
          BaseViewInit = function(name, root)
            steps = { "init " .. name }
            title = root:Get(class "Label", "title")
          end,
          BaseViewRegisterUpdateHandler = function() table.insert(steps, "listen") end,
          BaseViewHandleAfterOpenView = function()
            table.insert(steps, "open")
            class "LuaRuntime".SendMessage("3_7", { newName = "tea" })
          end,
          BaseViewHandleBeforeCloseView = function() table.insert(steps, "close") end,
          BaseViewCancelUpdateHandler = function() table.insert(steps, "deaf") end,
          BaseLuaViewDestroy = function()
            table.insert(steps, "destroy")
            title = nil
          end,
        }) do GlobalFun[name] = entry end
        """;

    public static void Start(string main = Main)
    {
        // Removes the control left by an earlier test before its scripts are replaced.
        BaseLuaControl.Existing?.Clear();
        Install("LuaMain.lua", main);
        // Lua's require runs a module once and then returns the stored result, so the entry is
        // cleared to make the new text run. On the very first start there is no runtime yet.
        if (LuaRuntime.luaenv != null) Run("package.loaded.LuaMain = nil");
        LuaRuntime.StartLua();
    }

    /// <summary>
    /// Writes the file and records its MD5 digest under the same path, in upper case. With
    /// isRecorded false the entry is emptied, which also wipes a digest left by an earlier call.
    /// </summary>
    public static void Install(string file, string text, bool isRecorded = true)
    {
        var path = "LuaScripts/" + file;
        var bytes = Encoding.UTF8.GetBytes(text);
        Files.Write(path, bytes);
        App.Settings.SetText("md5_" + path, isRecorded ? Digest.Md5(bytes).ToUpperInvariant() : "");
    }

    /// <summary>Runs a piece of script; it finds the arguments in "...".</summary>
    public static object?[] Run(string text, params object?[] arguments) => LuaRuntime.luaenv!.Load(Encoding.UTF8.GetBytes(text), "=test").Call(arguments);

    /// <summary>
    /// The text must be an expression: it is put after "return", and its first result is handed
    /// back. The first two arguments are named a and b.
    /// </summary>
    public static object? Eval(string text, params object?[] arguments) => Run("local a, b = ...; return " + text, arguments)[0];
}
