/*
 * Lets scripts supply the settings and behaviour of a panel that otherwise works like any
 * BaseView. AskScriptsFor must succeed before the panel is opened, since it stores the settings
 * that the overridden properties return. From then on each step of the panel's life is passed to
 * LuaRuntime together with viewName, by which the scripts tell panels apart.
 */
using com.game.module.Hotfix;

namespace com.game.module.test;

/// <summary>A panel whose template, place and behaviour come from scripts.</summary>
public abstract class ScriptPanel<T> : BaseView<T> where T : ScriptPanel<T>, new()
{
    /// <summary>
    /// The base class reads these through properties; until SetVariables runs they hold only
    /// defaults, with an empty url and no layer.
    /// </summary>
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

    public void SetVariables(string viewName, string url, ViewLayer layerType, ViewType viewType, bool isDestroy, bool isShowMoney, int panelId)
    {
        this.viewName = viewName;
        _url = url;
        _layerType = layerType;
        _viewType = viewType;
        _isDestroy = isDestroy;
        _isShowMoney = isShowMoney;
        _panelID = panelId;
    }

    /// <summary>Takes the settings that the scripts have for a name, and tells whether they have any.</summary>
    protected bool AskScriptsFor(string name)
    {
        // Without settings nothing is changed, so the caller can drop the panel.
        if (LuaRuntime.BaseLuaViewGetVariables(name) is not { } settings) return false;
        // The settings are matched by position: url, layer, type, destroy, money, id. The script's
        // order must stay the same as this one.
        SetVariables(name, At<string>(0) ?? "", At<ViewLayer>(1), At<ViewType>(2), At<bool>(3), At<bool>(4), At<int>(5));
        return true;

        // A list with fewer than six entries does not go out of range; a missing place reaches
        // Slot.As as null.
        V? At<V>(int place) => Slot.As<V>(settings.ElementAtOrDefault(place));
    }

    protected override void Init() => LuaRuntime.BaseLuaViewInit(viewName, gameObject);

    protected override void HandleAfterOpenView()
    {
        // The base runs first in each of these overrides, so the script acts after the panel's own
        // step is done.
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
        // The script hears of it only after the base has finished, and is given the name alone,
        // not the game object.
        base.Destroy();
        LuaRuntime.BaseLuaViewDestroy(viewName);
    }
}
