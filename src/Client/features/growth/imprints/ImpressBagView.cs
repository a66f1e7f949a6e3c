namespace com.game.module.FightAwake;

/// <summary>Chooses an imprint for the selected slot, from the kinds that the stage does not wear yet.</summary>
public sealed partial class ImpressBagView : BaseView<ImpressBagView>
{
    private const int MAX_BAGNUM = 6, MAX_PAGENUM = 20;

    [Child] private Button pre, next, btn_Go;
    [Child] private Label lab_page;
    [Child("bagScrollView/Grid")] private RowList list;

    [OfPlayer(1)] private static int currentPage = 1;

    public override string url => "UI/FightAwake/ImpressBagView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    private static ImpressMode Mode => ImpressMode.Instance;

    protected override void Init()
    {
        pre.onClick = _ => Turn(-1);
        next.onClick = _ => Turn(1);
        btn_Go.onClick = static _ => GoodsGuideToGetView.Instance.OpenTheView(GoodsConst.IMPRESS_TICKET);
    }

    private void Turn(int pages)
    {
        currentPage += pages;
        Fill();
        list.ScrollToStartIfNew();
    }

    protected override void Fill()
    {
        var candidates = Mode.Candidates(Mode.CurPFightSpirit).OrderByDescending(static goods => (Imprint.QualityOf(goods), goods.count, goods.id)).ToList();
        var currentMaxPage = Math.Max(1, (candidates.Count + MAX_BAGNUM - 1) / MAX_BAGNUM);
        currentPage = Math.Clamp(currentPage, 1, Math.Min(currentMaxPage, MAX_PAGENUM));
        lab_page.Text = $"{currentPage}/{currentMaxPage}";
        list.Show(candidates.Skip((currentPage - 1) * MAX_BAGNUM).Take(MAX_BAGNUM), (row, goods) =>
        {
            row.ShowStack(goods, () => Choose(goods));
            row.Text("lv", $"[9d7354]Lv{goods.imprintLvl}[-]");
        });
    }

    private void Choose(PGoods goods)
    {
        if (Mode.CurPFightSpirit.list.Exists(worn => worn.goodsId == goods.goodsId))
        {
            MessageManager.Show(Word("ImpressBagView_100"));
            return;
        }
        ImpressControl.Instance.GetImprintPuton(Mode.CurPFightSpirit.fsLvl, (byte)Mode.currentPos, goods.id);
        CloseView();
    }
}
