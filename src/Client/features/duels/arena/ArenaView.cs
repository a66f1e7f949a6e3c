namespace com.game.module.Arena;

/// <summary>The arena's window: the ladder with its two lists, and fame.</summary>
public sealed partial class ArenaView : WindowView<ArenaView>
{
    public const string Template = "UI/Arena/ArenaView.assetbundle";

    private enum Page { None, Ladder, Ranks, Records, Fame }

    [Child] private Button btn_close;
    [Child("title")] private Label txtTitle;
    [Child("tabs/ckb_ArenaMain")] private Toggle ckb_ArenaMain;
    [Child("tabs/ckb_Fame")] private Toggle ckb_Fame;
    [Child("ArenaMainView")] private SceneObject ladder;
    [Child("ArenaRankView")] private SceneObject ranks;
    [Child("ArenaRecordView")] private SceneObject records;
    [Child("FameView")] private SceneObject fame;

    private TabHost tabs = null!;
    private Page _subView;

    public override string url => Template;
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_GUIDE_ARENA;

    public void OpenArenaMainView()
    {
        if (OpenLevelLimitManager.CheckOpenState(panelID, true)) Show(Page.Ladder);
    }

    public void OpenFameView()
    {
        if (OpenLevelLimitManager.CheckOpenState(panelID, true)) Show(Page.Fame);
    }

    public void OpenArenaRankView() => Show(Page.Ranks);

    public void OpenArenaRecordView() => Show(Page.Records);

    internal static void CloseLadder()
    {
        ArenaMainView.Existing?.CloseView();
        ArenaRankView.Existing?.CloseView();
        ArenaRecordView.Existing?.CloseView();
    }

    protected override void Init()
    {
        isClearCached = false;
        btn_close.onClick = _ =>
        {
            isClearCached = true;
            CloseView();
        };
        ArenaRankView.Instance.HostIn(ranks);
        ArenaRecordView.Instance.HostIn(records);
        tabs = new TabHost(WhileOpen, txtTitle,
            new(ckb_ArenaMain, TabPage.Of<ArenaMainView>(ladder) with { Close = CloseLadder }, "ArenaView_100") { Gate = panelID },
            new(ckb_Fame, TabPage.Of<FameView>(fame), "ArenaView_200") { Gate = UIGuideConst.UI_FAME, Dot = static () => FameModel.Instance.ShowTips });
    }

    protected override void HandleAfterOpenView()
    {
        tabs.Show(_subView == Page.Fame ? ckb_Fame : ckb_ArenaMain);
        if (_subView == Page.Ranks) ArenaRankView.Instance.OpenView();
        else if (_subView == Page.Records) ArenaRecordView.Instance.OpenView();
    }

    [Guide(UIGuideConst.UI_GUIDE_ARENA)]
    private static void LeadToLadder() => Instance.OpenArenaMainView();

    private void Show(Page page)
    {
        _subView = page;
        if (gameObject is { ActiveInWorld: true }) HandleAfterOpenView();
        else OpenView();
    }
}
