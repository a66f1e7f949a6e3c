namespace com.game.module.BossBook;

/// <summary>The cards of one page.</summary>
public sealed partial class BossBookDetailView : BossBookPanel<BossBookDetailView>
{
    public const string Template = "UI/BossBook/BossBookDetailView.assetbundle";

    [Child("scrollview/Grid")] private RowList labelGrid;
    [Child("label")] private Label areaName;
    [Child("item/icon")] private Sprite icon;

    private SysBossCardTypeVo? vo;

    public override string url => Template;
    protected override uint[] Cards => vo?.boss_card ?? [];

    public void OpenView(SysBossCardTypeVo vo)
    {
        this.vo = vo;
        OpenView();
    }

    protected override void HandleAfterOpenView()
    {
        rows.ScrollToStartIfNew();
        areaName.Text = vo?.name ?? "";
        icon.SpriteName = vo?.icon ?? "";
    }

    protected override void Fill()
    {
        rows.Show(Cards, static (BossBookDetailItem row, uint card) => row.UpdateView(card, Mode.ListBossBooks));
        ShowSums(labelGrid, Mode.GetHaveProSumD(Cards), "BossBookDetailView_100");
    }
}
