namespace com.game.module.BossBook;

/// <summary>The book's pages, and how far the whole of it has come.</summary>
[Guide(UIGuideConst.UI_BOSSBOOK)]
public sealed partial class BossBookView : BossBookPanel<BossBookView>
{
    public const string Template = "UI/BossBook/BossBookView.assetbundle";

    [Child("ScrollView/Grid")] private RowList labelGrid;
    [Child("exp_progress")] private ProgressBar slider;
    [Child("exp_progress/value")] private Label progress;
    [Child("btn_submit/hhhd")] private SceneObject btnhhhd;

    public override string url => Template;
    public override int panelID => UIGuideConst.UI_BOSSBOOK;
    protected override uint[] Cards => [.. Mode.AllCards];

    public void UpdateAll()
    {
        if (Mode.ListBossBooks == null) return;
        rows.Show(Mode.list, static (BossBookItem row, SysBossCardTypeVo page) => row.SetVo(Mode.GetBossBookVOById(page.id)!, row.Index));
        btnhhhd.SetActive(Mode.ShowTips);
        ShowSums(labelGrid, Mode.GetHaveProSumD(), "BossBookView_700");
        if (Mode.GetTotalProgress() is [var cur, var total])
        {
            progress.Text = $"{cur}/{total}";
            slider.Value = total == 0 ? 0 : (float)cur / total;
        }
    }

    protected override void AskServer() => Mode.request87_1();

    protected override void Fill() => UpdateAll();

    protected override void HandleBeforeCloseView() => BossBookDetailView.Existing?.CloseView();
}

/// <summary>A page in the list of the book.</summary>
[InTemplate(BossBookView.Template, "list/grid/item")]
public sealed partial class BossBookItem : ListRow
{
    public void SetVo(BossBookVO vo, int index)
    {
        Text("name", vo.vo.name);
        Text("progress", Word("BossBookItem_200", vo.cur, vo.total));
        Icon("touxiang/icon", vo.vo.icon);
        Show("hhhd", BossBookMode.Instance.ShowBossBookItem(index));
        Get<RowList>("faces").Show(vo.vo.boss_card, static (face, card) =>
        {
            face.Icon("icon", $"{BossBookMode.Card(card)?.icon}");
            face.Show("unknown", BossBookMode.Instance.GetBookLvlById(card) == 0);
        });
        OnClick(() => BossBookDetailView.Instance.OpenView(vo.vo));
    }
}
