namespace com.game.module.SystemSetting;

/// <summary>The window of all settings: automatic fighting on one tab, the system on the other. Closing it keeps them.</summary>
[Guide(UIGuideConst.UI_GUIDE_SETTING)]
public sealed partial class SystemSettingNewView : WindowView<SystemSettingNewView>
{
    [Child("tab/tog_onhook")] private Toggle tog_Onhook;
    [Child("tab/tog_window")] private Toggle tog_Window;
    [Child] private SceneObject onhook;
    [Child] private SceneObject window;

    private bool isForHeroAlone;

    public override string url => "UI/SystemSetting/SystemSettingNewView.assetbundle";
    public override bool IsShowMoney => true;

    /// <summary>Opens at what the hero does alone, such as drinking.</summary>
    public void OpenForHeroAlone()
    {
        isForHeroAlone = true;
        OpenView();
    }

    protected override void Init()
    {
        SystemSettingMode.Instance.ReadSystemSettingFromLocal();
        SetUp(tog_Onhook, OnhookSettingView.Instance, onhook);
        SetUp(tog_Window, SystemSettingView.Instance, window);
    }

    protected override void HandleAfterOpenView()
    {
        if (isForHeroAlone) tog_Onhook.Value = true;
    }

    /// <summary>The sign-in that follows reads them again.</summary>
    public override void OnReConnect() => SystemSettingMode.Instance.SaveSystemSettingToLocal();

    protected override void HandleBeforeCloseView()
    {
        SystemSettingMode.Instance.SaveSystemSettingToLocal();
        SystemSettingView.Instance.CloseView();
        OnhookSettingView.Instance.CloseView();
    }

    private static void SetUp(Toggle tab, IView page, SceneObject root)
    {
        page.gameObject = root;
        tab.OnChange.Add(() =>
        {
            if (tab.Value) page.OpenView(); else page.CloseView();
        });
    }
}
