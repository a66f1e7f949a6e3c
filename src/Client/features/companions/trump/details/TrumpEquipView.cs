namespace com.game.module.Trump;

/// <summary>The four slots of a treasure, beside the store of treasure equipment.</summary>
[InTemplate(TrumpOperationView.Template, "trumpOperation/equip")]
public sealed partial class TrumpEquipView : BaseView<TrumpEquipView>
{
    private const int
        PageItemNum = 25,
        Pages = 2,
        Slots = 4,
        LevelsAnItemLevel = 10,
        BestGem = 10;

    [Child("left/rule")] private Button rule;
    [Child("left/topleft")] private SceneObject head;
    [Child("right/content")] private SceneObject store;
    [Child("right/notSelf")] private SceneObject notSelf;
    [Child("right/content/PageView")] private RowList pages;
    [Child("right/content/PageView")] private CenterOnChild centre;
    [Child("right/pageBar")] private SceneObject pageBar;
    [Child("right/lab_capacity")] private Label capacity;
    [Child("right/btn_WearAll")] private Button btn_WearAll;
    [Child("right/btn_Composite")] private Button btn_Composite;

    private TrumpVo currentTrump = null!;

    public override int panelID => UIGuideConst.UI_GUIDE_PET_EQUIP;

    public bool IsOtherPet => TrumpOperationView.Instance.IsOtherPet;

    private static List<PGoods> Stored => TrumpEquipMode.Instance.PetEquipList;

    public void OpenView(TrumpVo vo)
    {
        currentTrump = vo;
        OpenView();
    }

    protected override void Init()
    {
        rule.onClick = _ => RulesView.instance.ShowWindow(panelID);
        btn_WearAll.onClick = _ => TrumpControl.Instance.SendWaarAll(currentTrump.trumpId);
        btn_Composite.onClick = _ => CombineGems();
        centre.OnCentered.Add(ShowPageBar);
        foreach (var (page, button) in pageBar.Children.Index()) button.Get<Button>()!.onClick = _ => centre.CenterOn(pages[page].Object);
    }

    protected override void Fill()
    {
        TrumpInfoView.Instance.setTrumpHeadInfo(head, currentTrump);
        for (var slot = 1; slot <= Slots; slot++) ShowSlot(slot);
        notSelf.SetActive(IsOtherPet);
        foreach (var part in (SceneObject[])[store, pageBar, capacity.Object, btn_WearAll.Object, btn_Composite.Object]) part.SetActive(!IsOtherPet);
        capacity.Text = $"{Stored.Count}/{Pages * PageItemNum}";
        guideButton = null;
        pages.Show(Enumerable.Range(0, Pages), (page, number) => page.Get<RowList>("grid").Show(Enumerable.Range(number * PageItemNum, PageItemNum), ShowCell));
        ShowPageBar();
    }

    private void CombineGems()
    {
        var cost = 0ul;
        var upgrades = ContractMode.GetGemUpgradeList(Stored, BestGem, ref cost);
        var price = ColorUtils.GetColorText(MeVo.instance.gold < cost ? "[FF0001]" : "[09C600]", $"{cost}");
        if (upgrades is []) MessageManager.Show(Word("TrumpEquipView_2500"));
        else WhileOpen.Ask(Word("GemView_600") + price + Word("GemView_700"), () => ContractControl.Instance.ReqComposite(upgrades));
    }

    /// <summary>The client is not told what is worn, so a slot only offers the best that fits it.</summary>
    private void ShowSlot(int number)
    {
        var slot = FindInChild<ItemContainer>($"left/{number}")!;
        var best = IsOtherPet ? null : Stored.Where(goods => FitOf(goods) is var (place, level) && place == number && level * LevelsAnItemLevel <= MeVo.instance.Level)
            .MaxBy(static goods => FitOf(goods)?.Level);
        slot.ShowQuietly(null);
        slot.SetActive("add", best != null);
        slot.onClick = best == null ? null : _ => TrumpControl.Instance.SendWearPetEquip(currentTrump.trumpId, best.id);
    }

    /// <summary>The treasures' own pieces are items; those of the track, which lie in the same store, are equipment.</summary>
    private static (int Place, int Level)? FitOf(PGoods goods) => ItemOf(goods) is { } item ? (item.subtype, item.lvl)
        : BaseDataMgr.instance.Find<SysEquipVo>(goods.goodsId) is { } piece ? (piece.pos, piece.lvl) : null;

    private static SysItemVo? ItemOf(PGoods goods) => BaseDataMgr.instance.Find<SysItemVo>(goods.goodsId);

    private void OpenTip(PGoods goods)
    {
        if (ItemOf(goods) == null) WingEquipView.Instance.OpenView(goods, false);
        else PetEquipTipsView.Instance.OpenViewById(currentTrump.trumpId, goods.goodsId, goods.id, EquiptTipsState.BagShow);
    }

    private void ShowCell(ListRow row, int position)
    {
        var (cell, goods) = (row.Get<ItemContainer>(""), Stored.ElementAtOrDefault(position));
        cell.ShowQuietly(goods);
        cell.onClick = goods == null ? null : _ => OpenTip(goods);
        if (goods != null) guideButton ??= cell;
    }

    private void ShowPageBar()
    {
        var pageIndex = centre.CenteredObject?.Get<ListRow>()?.Index ?? 0;
        foreach (var (page, button) in pageBar.Children.Index())
        {
            button.Find("background")!.SetActive(page != pageIndex);
            button.Find("highlight")!.SetActive(page == pageIndex);
        }
    }
}
