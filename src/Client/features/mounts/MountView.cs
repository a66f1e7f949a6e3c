/*
 * Shows the mount window, which has one tab, for the raised mount. Init builds the tab host, and
 * HandleAfterOpenView then selects the tab. HasMount guards it: while the list of mounts is empty
 * it shows a message and refuses. The guides enter through Lead, which takes the same way as other
 * callers.
 */
namespace com.game.module.Mount;

/// <summary>The mount window.</summary>
public sealed partial class MountView : BaseView<MountView>
{
    public const string Template = "UI/Mount/MountView.assetbundle";
    public const int AdvanceTab = 1;

    [Child] private Button btn_close;
    [Child("function/menu_h")] private Toggle tgAdvance;
    [Child("Advance")] private SceneObject advance;

    /// <summary>
    /// Null until Init has run, so nothing may use it before then.
    /// </summary>
    private TabHost tabs = null!;

    public override string url => Template;
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool IsShowMoney => true;
    public override bool isDestroy => true;
    public override int panelID => UIGuideConst.UI_GUIDE_MOUNT;

    /// <summary>The tabs of the collection and of the mounts for two are still to come, and with them what the arguments choose.</summary>
    [Unbuilt]
    public void OpenView(int MainType, int SubType, bool isPointShow) => OpenView();

    [Guide(UIGuideConst.UI_GUIDE_MOUNT), Guide(UIGuideConst.UI_GUIDE_MOUNT_ADVANCE)]
    private static void Lead() => Instance.OpenView(AdvanceTab, 1, false);

    protected override void Init()
    {
        btn_close.onClick = _ => CloseView();
        var page = TabPage.Of<MountAdvanceView>(advance, static view => view.OpenView(MountAdvanceView.MountViewType.Advanced));
        // The dot follows ShowTips of MountAdvanceMode alone, not that of MountMode, unlike the
        // dot on the main screen.
        tabs = new(WhileOpen, null, new Tab(tgAdvance, page) { Allowed = HasMount, Dot = static () => MountAdvanceMode.Instance.ShowTips });
    }

    protected override void HandleAfterOpenView() => tabs.Show(tgAdvance);

    private static bool HasMount()
    {
        // The pattern [] matches a list of length 0, so a single entry is enough to pass.
        if (MountAdvanceMode.Instance.WingAdvancedIdList is not []) return true;
        MessageManager.Show(Word("MountView_100"));
        return false;
    }
}
