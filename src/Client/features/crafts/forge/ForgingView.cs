namespace com.game.module.Forge;

/// <summary>A tab for each suit: what it gives, and a piece, its cost and what it becomes.</summary>
[InTemplate(IdentifyMainView.Template, "ForGing")]
public sealed partial class ForgingView : WorkTab<ForgingView>
{
    private const string Plain = "[9d7354]";
    private const int PiecesForABonus = 6;
    private const float SecondsBetweenBlows = 1;

    [Child("function/chb_brave")] private Toggle brave;
    [Child("function/chb_holy")] private Toggle holy;
    [Child("function/chb_sky")] private Toggle sky;
    [Child("function/chb_endless")] private Toggle endless;
    [Child("left/suit")] private Label suitName;
    [Child("left/suit/DescNum")] private Label wornCount;
    [Child("left/6suitDesc")] private Label six;
    [Child("left/8suitDesc")] private Label eight;
    [Child("left/10suitDesc")] private Label ten;
    [Child("left/prefixEffectc")] private Label effectName;
    [Child("left/prefixEffectcDesc")] private Label effect;
    [Child("right/itemL")] private ItemContainer costItemIcon;
    [Child("right/itemR")] private ItemContainer costIcon;
    [Child("right/item")] private ItemContainer resultsIcon;
    [Child] private Button btn_ok;

    private Toggle[] toggles = [];
    private int curTab = 1;
    private PGoods? curEquip;
    private double nextBlow;

    /// <summary>The instance id of the worn piece to choose first; 0 for the first that is listed.</summary>
    public uint openId { get; set; }

    /// <summary>For scripts: the row of the suit's costs that holds for the chosen piece.</summary>
    public int curEquipVoGrade => curEquip == null ? 0 : ForgingMode.CostRow(curEquip, curSuitVo);

    public override int panelID => ForgingMode.Feature;

    private SysSuitVo curSuitVo => ForgingMode.Suit(curTab);
    private static SimpleBagView Picker => SimpleBagView.Instance;

    public bool FilterEquip(PGoods item) => GoodsConst.IsEquip(item.goodsId) && VoUtils.IsJobCanEquip(item) && ForgingMode.Takes(item, curSuitVo);

    public void OnClickItem(PGoods? item)
    {
        curEquip = item;
        Picker.ReLoad(false);
        UpdateItem();
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(ForgingMode.Instance, OnForged, ForgingMode.UPDATE_FORGING);

    protected override void Init()
    {
        toggles = [brave, holy, sky, endless];
        foreach (var (index, toggle) in toggles.Index())
            toggle.OnChange.Add(() =>
            {
                if (toggle.Value && IsOpened && curTab != index + 1) ShowSuit(index + 1);
            });
        resultsIcon.setTipsActive(false);
        btn_ok.onClick = _ => Forge();
    }

    protected override void HandleAfterOpenView()
    {
        ShowSuit(1);
        brave.Value = true;
    }

    protected override void HandleBeforeCloseView() => Picker.CloseView();

    private void ShowSuit(int suit)
    {
        curTab = suit;
        openId = 0;
        UpdateSuitInfo();
        OnClickItem(null);
        Picker.OpenView(gameObject!, SimpleBagState.BAG_BODY_DRAGON, OnClickItem, FilterEquip, handleAfterOpen: selectOpenId,
            wanted: Word("ForgingView.Wanted"), sources: GearSources.Purple);
    }

    private void selectOpenId()
    {
        OnClickItem(Picker.EquipList.Find(worn => openId == 0 || worn.id == openId));
        if (curEquip != null) WhileOpen.After(0.1f, static () => Picker.SwitchToggle(SimpleBagView.ShowType.Body)); // after the picker has turned to the bag
    }

    private void OnForged()
    {
        openId = 0;
        Picker.ReLoad(false);
        selectOpenId();
        UpdateSuitInfo();
    }

    private void UpdateItem()
    {
        if (curEquip is not { } piece)
        {
            foreach (var slot in (ItemContainer[])[costItemIcon, costIcon, resultsIcon]) Name(slot, "").Clear();
            return;
        }
        var (item, count) = ForgingMode.CostOf(piece, curSuitVo);
        Name(costItemIcon, VoUtils.GetEquipNameShow(piece)).Show(piece);
        Name(costIcon, GoodsNames.Plain(item)).ShowWith(item, $"{(Holdings.Count(item) < count ? WorkCosts.Lacking : WorkCosts.Plenty)}{Holdings.Count(item)}/{count}");
        Name(resultsIcon, NameOf(curTab) + GoodsNames.Plain(piece.goodsId)).setGoods(piece.goodsId, 0, false, curTab);
        resultsIcon.updateGoodsSprite();
    }

    private void UpdateSuitInfo()
    {
        var has = RoleMode.Instance.GetCurEquipSetList(0).Count(worn => worn.prefix == curTab);
        var names = string.Concat(Enumerable.Range(1, curTab).Select(NameOf));
        wornCount.Text = (has >= PiecesForABonus ? WorkCosts.Plenty : Plain) + Word("ForgingView_400", has);
        suitName.Text = effectName.Text = NameOf(curTab);
        effect.Text = Word("ForgingView_200", curSuitVo.att);
        foreach (var (line, bonus) in ((Label[])[six, eight, ten]).Zip(curSuitVo.suit_att))
            line.Text = (has - bonus[0] is 0 or 1 ? WorkCosts.Plenty : Plain) + Word("ForgingView_300", bonus[0], names, bonus[1]);
    }

    /// <summary>A piece that has been forged gives way to the next, even if the answer was lost.</summary>
    protected override void Fill()
    {
        foreach (var (index, toggle) in toggles.Index()) toggle.SetActive("hhhd", ForgingMode.CanForgeWorn(index + 1));
        if (curEquip != null && GoodsConst.GetEquipPGoodsInfoById(curEquip.id) is { } now && !FilterEquip(now)) OnForged();
        else UpdateItem();
    }

    private void Forge()
    {
        if (curEquip == null) Say("ForgingView_600");
        else if (ForgingMode.CostOf(curEquip, curSuitVo) is var (item, count) && WorkCosts.Demand(item, count) && Clock.Time > nextBlow)
        {
            nextBlow = Clock.Time + SecondsBetweenBlows;
            ForgingControl.Instance.Send_14_49(GoodsConst.GetGoodsRepos(curEquip), curEquip.id);
        }
    }

    private static string NameOf(int suit) => Word("ForgingView_100", ForgingMode.Suit(suit).name);

    private static ItemContainer Name(ItemContainer slot, string name)
    {
        slot.FindInChild<Label>("name")!.Text = name;
        return slot;
    }
}
