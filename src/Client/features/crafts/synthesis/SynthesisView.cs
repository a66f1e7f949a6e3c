namespace com.game.module.Synthesis;

/// <summary>Recipes by kind, four to a page: up to three materials become one thing, with luck.</summary>
[InTemplate(IdentifyMainView.Template, "Synthesis")]
public sealed partial class SynthesisView : WorkTab<SynthesisView>
{
    private const int PageNum = 4, Many = 10;

    [Child("left/grid")] private RowList kinds;
    [Child("right/grid")] private RowList recipes;
    [Child("right/page/page")] private Label labelPage;
    [Child("right/page/btnLeft")] private Button btnLeft;
    [Child("right/page/btnRight")] private Button btnRight;
    [Child("{0}", 3)] private ItemContainer[] materials;
    [Child("r")] private ItemContainer product;
    [Child] private Toggle autoUse;
    [Child("gold")] private Label labGold;
    [Child("rate")] private Label labRate;
    [Child] private Button btn_ok;
    [Child] private Button btn_ok_ten;

    private List<SysCombineVo> mData = [];
    private SysCombineVo? curCombineVo;
    private int curPage = 1;

    public override int panelID => UIGuideConst.UI_SYNTHESIS;

    private int totalPage => Math.Max(1, (mData.Count + PageNum - 1) / PageNum);

    public void OnChangeType(uint type)
    {
        mData = [.. BaseDataMgr.instance.GetDataListByType<SysCombineVo>().Where(recipe => recipe.type == type && (recipe.job == 0 || recipe.job == Me.job))];
        TurnTo(1);
    }

    protected override void Init()
    {
        btnLeft.onClick = _ => TurnTo(curPage - 1);
        btnRight.onClick = _ => TurnTo(curPage + 1);
        btn_ok.onClick = _ => Make(1);
        btn_ok_ten.onClick = _ => Make(Many);
    }

    protected override void HandleAfterOpenView()
    {
        var all = BaseDataMgr.instance.GetDataListByType<SysCombineTypeVo>();
        kinds.Show(all, (row, kind) =>
        {
            row.Text("label", kind.type_desc);
            row.OnClick(() => Choose(row.Index));
        });
        if (kinds.Selected < 0 && all.Count > 0) Choose(0);

        void Choose(int index)
        {
            kinds.Selected = index;
            OnChangeType(all[index].type);
        }
    }

    protected override void Fill() => ShowRecipe();

    private void TurnTo(int page)
    {
        if (page < 1 || page > totalPage) return;
        curPage = page;
        labelPage.Text = $"{curPage}/{totalPage}";
        var listed = mData.Skip((curPage - 1) * PageNum).Take(PageNum).ToList();
        recipes.Show(listed, (row, recipe) =>
        {
            row.Get<ItemContainer>("item").setTipsActive(false);
            row.Get<ItemContainer>("item").Show(recipe.target[0], recipe.target[1]);
            row.Text("name", ColorUtils.GetEquipColor((int)recipe.target_quality, recipe.target_name));
            row.OnClick(() => Select(row.Index));
            row.OnClick("item", () => Select(row.Index));
        });
        Select(0);

        void Select(int index)
        {
            recipes.Selected = index;
            curCombineVo = listed.ElementAtOrDefault(index);
            ShowRecipe();
        }
    }

    private void ShowRecipe()
    {
        foreach (var (index, slot) in materials.Index())
        {
            var material = curCombineVo?.formula.ElementAtOrDefault(index);
            if (material is [var item, var need]) slot.ShowNeed(item, need);
            else slot.Clear();
            slot.IsGray = material == null;
        }
        if (curCombineVo is { } recipe) product.Show(recipe.target[0], recipe.target[1]);
        else product.Clear();
        (labGold.Text, labRate.Text) = curCombineVo == null ? ("", "") : ($"{curCombineVo.cost[1]}", $"{curCombineVo.chance / 100}%");
    }

    /// <summary>Gold is left for the server to miss.</summary>
    private void Make(int atMost)
    {
        if (curCombineVo is not { } recipe) Say("SynthesisView_100");
        else if (WorkCosts.Demand(recipe.formula))
            SynthesisControl.Instance.OnSynthetise(recipe.id,
                (uint)recipe.formula.Select(static need => Holdings.Count(need[0]) / need[1]).Append(atMost).Min(), autoUse.Value);
    }
}
