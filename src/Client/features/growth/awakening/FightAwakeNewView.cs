namespace com.game.module.FightAwake;

/// <summary>The window of the fight spirit and its imprints.</summary>
public sealed partial class FightAwakeNewView : WindowView<FightAwakeNewView>
{
    public const string Template = "UI/FightAwake/FightAwakeNewView.assetbundle";

    [Child("function/chb_Fight")] private Toggle chb_Fight;
    [Child("function/chb_Impress")] private Toggle chb_Impress;
    [Child("FightAwakeView")] private SceneObject spirit;
    [Child("MainImpressView")] private SceneObject imprints;

    private TabHost tabs = null!;
    private int Openid;

    public override string url => Template;
    public override bool IsShowMoney => true;
    public override bool waiting => true;
    public override int panelID => UIGuideConst.UI_HUANLING;

    /// <param name="id">The guide id of the page to begin with.</param>
    public void OpenViewbyid(int id)
    {
        Openid = id;
        OpenView();
    }

    public void UpdateHHHd() => tabs.RefreshDots();

    protected override void Init()
    {
        tabs = new(WhileOpen, null,
            new(chb_Fight, TabPage.Of<FightAwakeView>(spirit)) { Dot = static () => FightAwakeMode.Instance.ShowTips },
            new(chb_Impress, TabPage.Of<MainImpressView>(imprints, OpenImprints)) { Allowed = HasImprints, Dot = static () => ImpressMode.Instance.isShowHHHD });
    }

    protected override void HandleAfterOpenView() => tabs.Show(Openid is UIGuideConst.UI_IMPRESS or UIGuideConst.UI_IMPRESSRESOLVE ? chb_Impress : chb_Fight);

    protected override void Fill() => chb_Impress.Object.SetActive(ImpressMode.IsOpen);

    [Guide(UIGuideConst.UI_HUANLING), Guide(UIGuideConst.UI_IMPRESS), Guide(UIGuideConst.UI_IMPRESSRESOLVE)]
    private static void Lead(int id, object? _)
    {
        if (id == UIGuideConst.UI_IMPRESSRESOLVE && ImpressView.Existing is { IsOpened: true }) MainImpressView.Instance.ckb_ReSolve.Value = true;
        else Instance.OpenViewbyid(id);
    }

    private static bool HasImprints()
    {
        if (!ImpressMode.IsOpen) MessageManager.Show(Word("FightAwakeNewView_100"));
        return ImpressMode.IsOpen;
    }

    private void OpenImprints(MainImpressView page) => page.openViewByType(
        (int)(Openid == UIGuideConst.UI_IMPRESSRESOLVE ? MainImpressView.MainImpressType.NAV_RESOLVE : MainImpressView.MainImpressType.NAV_IMPRESS));
}
