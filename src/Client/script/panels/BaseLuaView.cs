using com.game.module.Hotfix;

namespace com.game.module.test;

/// <summary>A panel whose template, place and behaviour come from scripts. There is one object for each name that scripts have open.</summary>
public sealed class BaseLuaView : BaseView<BaseLuaView>
{
    private static readonly Dictionary<string, BaseLuaView> views = [];

    private string _url = "";
    private ViewLayer _layerType = ViewLayer.NoneLayer;
    private ViewType _viewType;
    private bool _isDestroy, _isShowMoney;
    private int _panelID;

    /// <summary>The name under which the scripts know the panel.</summary>
    public new string viewName { get; private set; } = "";

    public override string url => _url;
    public override ViewLayer layerType => _layerType;
    public override ViewType viewType => _viewType;
    public override bool isDestroy => _isDestroy;
    public override bool IsShowMoney { get => _isShowMoney; set => _isShowMoney = value; }
    public override int panelID => _panelID;

    /// <summary>Asks the scripts how the panel is to be, and opens it. One that is already known keeps the settings that it has.</summary>
    public static void OpenByLua(string viewName)
    {
        if (LuaRuntime.BaseLuaViewGetVariables(viewName) is not { } settings) return;
        if (!views.TryGetValue(viewName, out var view))
        {
            view = views[viewName] = new();
            view.SetVariables(viewName, At<string>(0) ?? "", At<ViewLayer>(1), At<ViewType>(2), At<bool>(3), At<bool>(4), At<int>(5));
        }
        view.OpenView();

        T? At<T>(int place) => Slot.As<T>(settings.ElementAtOrDefault(place));
    }

    public static void CloseByLua(string viewName)
    {
        if (!views.TryGetValue(viewName, out var view)) return;
        view.CloseView();
        views.Remove(viewName);
        if (view.gameObject == null) return;
        view.Destroy(); // nobody could open this instance again
        view.DestoryHelp();
    }

    public static bool CheckIsOpened(string viewName) => views.TryGetValue(viewName, out var view) && view.IsOpened;

    public void SetVariables(string viewName, string url, ViewLayer layerType, ViewType viewType, bool isDestroy, bool isShowMoney, int panelId)
    {
        this.viewName = viewName;
        (_url, _layerType, _viewType, _isDestroy, _isShowMoney, _panelID) = (url, layerType, viewType, isDestroy, isShowMoney, panelId);
    }

    protected override void Init() => LuaRuntime.BaseLuaViewInit(viewName, gameObject);

    protected override void HandleAfterOpenView()
    {
        base.HandleAfterOpenView();
        LuaRuntime.BaseLuaViewHandleAfterOpenView(viewName);
    }

    protected override void HandleBeforeCloseView()
    {
        base.HandleBeforeCloseView();
        LuaRuntime.BaseLuaViewHandleBeforeCloseView(viewName);
    }

    public override void RegisterUpdateHandler()
    {
        base.RegisterUpdateHandler();
        LuaRuntime.BaseLuaViewRegisterUpdateHandler(viewName);
    }

    public override void CancelUpdateHandler()
    {
        base.CancelUpdateHandler();
        LuaRuntime.BaseLuaViewCancelUpdateHandler(viewName);
    }

    public override void Destroy()
    {
        base.Destroy();
        LuaRuntime.BaseLuaViewDestroy(viewName);
    }
}
