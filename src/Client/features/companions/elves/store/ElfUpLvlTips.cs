namespace com.game.module.Elf;

/// <summary>Feeds an elf many items at once, and tells beforehand how far that takes it.</summary>
public sealed partial class ElfUpLvlTips : ElfPanel<ElfUpLvlTips>
{
    [Child] private Button btn_use, btn_fastChoice, btn_destroy;
    [Child] private Label lab_lvl, lab_lvlresult;
    [Child] private SceneObject item;
    [Child] private RowList grid;

    private ElfItem cell = null!;
    private ElfMeal meal = null!;
    private uint m_ID;

    public override string url => "UI/Elf/ElfUpLvlTips.assetbundle";
    public override ViewLayer layerType => ViewLayer.HighLayer;
    public override bool isDestroy => true;

    public void OpenView(uint id)
    {
        m_ID = id;
        OpenView();
    }

    public void UpdateInfo()
    {
        if (Mode.GetElfByID(m_ID) is not { } elf)
        {
            CloseView();
            return;
        }
        cell.SetPElfVo(elf);
        lab_lvl.Text = $"LV.{elf.lvl}";
        meal = new(elf, [.. Mode.m_goodslist.Select(FoodOf)], static level => BaseDataMgr.instance.GetDataById<SysElfExpVo>(level)?.exp);
        UpdateGoodsNum();
    }

    public void UpdateGoodsNum()
    {
        grid.Show(meal.Foods, (row, food) =>
        {
            var slot = row.Get<ItemContainer>("");
            slot.isShowTipsForLongPress = true;
            slot.setGoods(food.Item);
            slot.setItemCount((uint)food.InBag, checkEmpty: false, forceShow: true);
            slot.updateGoodsSprite();
            row.OnClick(() => Change(meal.Add, row.Index));
            row.OnClick("btn_decrease", () => Change(meal.Remove, row.Index));
        });
        GoodsUseALL();
    }

    public void GoodsUseALL()
    {
        meal.ChooseAll();
        for (var i = 0; i < grid.Count; i++) ShowChoice(i);
    }

    public void GoodsUseOne(int index)
    {
        meal.Preview();
        ShowChoice(index);
    }

    protected override void Init()
    {
        cell = new(item);
        btn_use.onClick = _ => Use();
        btn_fastChoice.onClick = _ => ChooseAll();
        btn_destroy.onClick = _ => ElfDestroyView.Instance.OpenView(m_ID);
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, UpdateInfo, ElfMode.UPDATE_ELF_LVL);
        WhileOpen.Listen(GoodsMode.Instance, UpdateInfo, GoodsMode.UPDATE_GOODS);
        UpdateInfo();
    }

    private static ElfMeal.Food FoodOf(uint item) =>
        new(item, Holdings.Count(item), int.TryParse(BaseDataMgr.instance.getGoodsVo(item)?.value, out var value) ? value : 0);

    private void Change(Action<ElfMeal.Food> change, int index)
    {
        change(meal.Foods[index]);
        GoodsUseOne(index);
    }

    private void ShowChoice(int index)
    {
        var food = meal.Foods[index];
        grid[index].Text("num", $"{food.Chosen}/{food.InBag}");
        grid[index].Show("btn_decrease", food.Chosen > 0);
        lab_lvlresult.Text = $"LV.{meal.Level}";
    }

    private void ChooseAll()
    {
        if (meal.Foods.Any(static food => food.InBag > 0)) UpdateGoodsNum();
        else ShowSources();
    }

    private void Use()
    {
        var chosen = ElfControl.Pairs(meal.Foods.Where(static food => food.Chosen > 0).Select(static food => (food.Item, (uint)food.Chosen)));
        if (Mode.GetElfByID(m_ID) is { } elf && elf.lvl >= ElfMode.LevelCap(elf))
        {
            MessageManager.Show(Word("ElfStoreView_800"));
            return;
        }
        if (chosen is [])
        {
            ShowSources();
            return;
        }
        SendAndWait(Module_110.write_110_3(m_ID, chosen));
    }

    private static void ShowSources()
    {
        if (Mode.m_goodslist is [var first, ..]) GoodsGuideToGetView.Instance.OpenTheView(first);
    }
}
