namespace com.game.module.FightAwake;

/// <summary>Turns spare imprints into essence. They are ticked one by one, or by quality.</summary>
[InTemplate(FightAwakeNewView.Template, "MainImpressView/ImpressResolveView")]
public sealed partial class ImpressResolveView : BaseView<ImpressResolveView>
{
    private const int Columns = 4;

    /// <summary>One resolving brings several updates.</summary>
    private const float Settling = 0.6f;

    private static readonly string[] Qualities = ["White", "Green", "Blue", "Purple", "Orange", "Red"];

    [Child("ScrollView/Grid")] private RowList list;
    [Child("ScrollView/Grid1")] private RowList rules;
    [Child("Fragment/currentFragmentNum")] private Label held;
    [Child("Fragment/nextFragmentNum")] private Label gain;
    [Child("Fragment/icon")] private Sprite icon;
    [Child] private Button btn_AllResolve;

    private readonly List<uint> resolveList = [];

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    private static ImpressMode Mode => ImpressMode.Instance;

    /// <summary>Changes the selection.</summary>
    /// <param name="color">All of this quality; 0 for none.</param>
    /// <param name="removeId">This stack; 0 for none.</param>
    /// <param name="isRemove">They are to be resolved.</param>
    public void ButtonEventClick(int type, int color, uint removeId, bool isRemove)
    {
        foreach (var goods in Mode.BagList.Where(goods => goods.id == removeId || color != 0 && Imprint.QualityOf(goods) == color))
        {
            if (!isRemove) resolveList.Remove(goods.id);
            else if (!resolveList.Contains(goods.id)) resolveList.Add(goods.id);
        }
        Show();
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, ClearChoice, ImpressMode.UPDATE_RESOLVE);
        WhileOpen.Listen(Mode, () => WhileOpen.After(Settling, TimeUpdateByDate), ImpressMode.UPDATE_RESOLVE, ImpressMode.UPDATE_BAG_IMPRESS);
    }

    protected override void Init()
    {
        icon.ShowIconOf(GoodsConst.IMPRESS_ESSENC);
        btn_AllResolve.onClick = _ => Resolve();
        foreach (var (i, quality) in Qualities.Index())
            FindInChild<Button>(quality)!.onClick = _ =>
            {
                var tick = TickOf(quality);
                tick.SetActive(!tick.ActiveSelf);
                ButtonEventClick(1, i + 1, 0, tick.ActiveSelf);
            };
    }

    protected override void HandleAfterOpenView()
    {
        ClearChoice();
        TimeUpdateByDate();
    }

    private void ClearChoice()
    {
        resolveList.Clear();
        foreach (var quality in Qualities) TickOf(quality).SetActive(false);
    }

    private SceneObject TickOf(string quality) => FindChild($"{quality}/checkmark")!;

    private void TimeUpdateByDate()
    {
        Show();
        list.ScrollToStartIfNew();
    }

    private void Show()
    {
        list.Show(Mode.BagList, (row, goods) =>
        {
            var isTicked = resolveList.Contains(goods.id);
            row.ShowStack(goods, () => ButtonEventClick(1, 0, goods.id, !isTicked));
            row.Text("name", $"{GoodsNames.Plain(goods.goodsId)} Lv{goods.imprintLvl}");
            row.Show("gou", isTicked);
        });
        rules.Show(Enumerable.Range(0, Mode.BagList.Count / Columns), static (_, _) => { });
        held.Text = $"{Mode.EssenceNum}";
        gain.Text = $"+{Mode.BagList.Where(goods => resolveList.Contains(goods.id)).Sum(Imprint.EssenceOf)}";
    }

    private void Resolve()
    {
        if (resolveList is []) MessageManager.Show(Word("ImpressResolveView_100"));
        else ImpressControl.Instance.GetImprintResolve(resolveList);
    }
}
