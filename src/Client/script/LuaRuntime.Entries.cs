namespace com.game.module.Hotfix;

// The functions of the script table "GlobalFun" that the game calls. One that the scripts lack is not called.
public static partial class LuaRuntime
{
    private static LuaTable? globalFun;
    private static LuaFunction? BaseViewInitFun, BaseViewHandleAfterOpenView, BaseViewHandleBeforeCloseView, BaseViewRegisterUpdateHandler,
        BaseViewCancelUpdateHandler, BaseLuaViewDestroyFun, BaseLuaViewGetVariablesFun, HandleProptoMsgFun;

    public static LuaTable? GlobalFun => globalFun ??= luaenv?.Globals["GlobalFun"] as LuaTable;

    /// <summary>Scripts forget the player that leaves, right after the game's modes have.</summary>
    [At(Relogin.ScriptModes)]
    public static void ClearAllLuaMode() => Find("ClearAllMode")?.Call();

    /// <summary>The described messages by module, and the described structures.</summary>
    public static (LuaTable? Messages, LuaTable? Structures) GetLuaProtoDescribe() =>
        Find("GetProtoDescribe")?.Call() is [LuaTable messages, .. var rest] ? (messages, rest.FirstOrDefault() as LuaTable) : default;

    public static void HandleProptoMsg(string cmd, LuaTable msg) => Find(ref HandleProptoMsgFun, "HandleProptoMsg")?.Call(cmd, msg);

    public static void BaseLuaViewInit(string viewName, SceneObject? root) => Find(ref BaseViewInitFun, "BaseViewInit")?.Call(viewName, root);

    public static void BaseLuaViewHandleAfterOpenView(string viewName) =>
        Find(ref BaseViewHandleAfterOpenView, "BaseViewHandleAfterOpenView")?.Call(viewName);

    public static void BaseLuaViewHandleBeforeCloseView(string viewName) =>
        Find(ref BaseViewHandleBeforeCloseView, "BaseViewHandleBeforeCloseView")?.Call(viewName);

    public static void BaseLuaViewRegisterUpdateHandler(string viewName) =>
        Find(ref BaseViewRegisterUpdateHandler, "BaseViewRegisterUpdateHandler")?.Call(viewName);

    public static void BaseLuaViewCancelUpdateHandler(string viewName) =>
        Find(ref BaseViewCancelUpdateHandler, "BaseViewCancelUpdateHandler")?.Call(viewName);

    public static void BaseLuaViewDestroy(string viewName) => Find(ref BaseLuaViewDestroyFun, "BaseLuaViewDestroy")?.Call(viewName);

    /// <summary>How the scripts want the panel: url, layerType, viewType, isDestory, isShowMoney, panelId. Nothing when no script can tell.</summary>
    public static object?[]? BaseLuaViewGetVariables(string viewName) => Find(ref BaseLuaViewGetVariablesFun, "BaseLuaViewGetVariables")?.Call(viewName);

    /// <summary>The main script makes its table anew.</summary>
    private static void ForgetEntries()
    {
        globalFun = null;
        BaseViewInitFun = BaseViewHandleAfterOpenView = BaseViewHandleBeforeCloseView = BaseViewRegisterUpdateHandler = null;
        BaseViewCancelUpdateHandler = BaseLuaViewDestroyFun = BaseLuaViewGetVariablesFun = HandleProptoMsgFun = null;
    }

    private static LuaFunction? Find(ref LuaFunction? known, string entry) => known ??= Find(entry);

    private static LuaFunction? Find(string entry) => GlobalFun?[entry] as LuaFunction;
}
