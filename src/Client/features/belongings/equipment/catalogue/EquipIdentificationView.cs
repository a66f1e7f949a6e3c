using static com.game.consts.EquipIdentificationConst;
using static com.game.module.EquipIdentification.EquipIndentificationUtil;

namespace com.game.module.EquipIdentification;

/// <summary>The catalogue: a book of what the player's calling can wear, twelve pieces to a page.</summary>
public sealed partial class EquipIdentificationView : BaseView<EquipIdentificationView>
{
    /// <summary>The toggles' names are older than the places that they stand for.</summary>
    private static readonly (string Toggle, int Place)[] Places =
    [
        ("weaponBtn", GoodsConst.POS_WEAPON), ("helmetBtn", GoodsConst.POS_BELT), ("cuirassBtn", GoodsConst.POS_ARMOUR),
        ("trousersBtn", GoodsConst.POS_PANTS), ("shoeBtn", GoodsConst.POS_SHOE), ("necklaceBtn", GoodsConst.POS_NECKLACE),
        ("beltBtn", GoodsConst.POS_RING), ("ringBtn", GoodsConst.POS_HELMET), ("badgeBtn", GoodsConst.POS_GLOVE), ("jujuBtn", GoodsConst.POS_SHOULDER),
    ];

    [Child] private Button btn_way;
    [Child("arrow/btn_left")] private Button previousPageBtn;
    [Child("arrow/btn_right")] private Button nextBtnPageBtn;
    [Child("pageNumber")] private Label pageNumberLabel;
    [Child("categoryBtn/allBtn")] private Toggle allBtn;
    [Child("categoryBtn/recommendBtn")] private Toggle recommendBtn;
    [Child("equipItemContainer/{0}", EQUIPMAX_12)] private ItemContainer[] equipItemList;
    [Child] private SceneObject none;

    private List<SysEquipVo> allEquipList = [], shownList = [];
    private Func<List<SysEquipVo>> category = static () => [];
    private int curentPageNum = PAGEMIN_1;
    private SysEquipVo? currentClickEquipVo;

    public override string url => "UI/EquipIdentification/EquipIdentificationView.assetbundle";
    public override ViewLayer layerType => ViewLayer.HighLayer;
    public override ViewType viewType => ViewType.CityView;
    public override bool IsFullUI => true;
    public override bool isDestroy => true;

    /// <summary>An empty list is one empty page.</summary>
    private int totalPageNum => Math.Max(PAGEMIN_1, (shownList.Count + EQUIPMAX_12 - 1) / EQUIPMAX_12);

    public void onGetEquipWayHandler()
    {
        if (currentClickEquipVo == null) MessageManager.Show(Word("EquipIdentificationView.chooseFirst"));
        else EquipIdentificationWayTipsView.Instance.setCurrentEquipVo(currentClickEquipVo);
    }

    protected override void Init()
    {
        allEquipList = getFilterAllEquipData();
        allEquipList.Sort(setSortCompareList);
        btn_way.onClick = _ => onGetEquipWayHandler();
        previousPageBtn.onClick = _ => TurnTo(curentPageNum - 1);
        nextBtnPageBtn.onClick = _ => TurnTo(curentPageNum + 1);
        Offer(allBtn, () => allEquipList);
        Offer(recommendBtn, Recommended);
        foreach (var (toggle, place) in Places) Offer(FindInChild<Toggle>($"categoryBtn/{toggle}")!, () => getEquipListData(place, allEquipList));
    }

    protected override void HandleAfterOpenView()
    {
        recommendBtn.Value = true;
        Show(Recommended);
    }

    protected override void Fill()
    {
        shownList = category();
        none.SetActive(shownList.Count == 0);
        ShowPage(Math.Min(curentPageNum, totalPageNum));
    }

    protected override void HandleBeforeCloseView() => EquipIdentificationWayTipsView.Existing?.CloseView();

    private List<SysEquipVo> Recommended() => getRecommendEquipData(allEquipList);

    private void Offer(Toggle toggle, Func<List<SysEquipVo>> list) => toggle.OnChange.Add(() =>
    {
        if (toggle.Value) Show(list);
    });

    private void Show(Func<List<SysEquipVo>> list)
    {
        category = list;
        curentPageNum = PAGEMIN_1;
        currentClickEquipVo = null;
        Fill();
    }

    private void TurnTo(int page)
    {
        if (page < PAGEMIN_1 || page > totalPageNum) return;
        currentClickEquipVo = null;
        ShowPage(page);
    }

    private void ShowPage(int page)
    {
        curentPageNum = page;
        pageNumberLabel.Text = $"{page}/{totalPageNum}";
        var rows = getBetweenData(shownList, (page - 1) * EQUIPMAX_12, Math.Min(page * EQUIPMAX_12, shownList.Count));
        foreach (var (index, slot) in equipItemList.Index())
        {
            slot.SetActive(index < rows.Count);
            if (index < rows.Count) setEveryIcon(slot, rows[index]);
        }
    }

    private void setEveryIcon(ItemContainer slot, SysEquipVo row)
    {
        slot.initContainer().Clear();
        var frame = UIUtils.getItemFrameNameByColor(row.color);
        if (getCurrentEquipIsGreaterTen(row.lvl)) new SlotParts(slot.Object).ShowSign(frame, "frame_item_Lock", frame);
        else ItemManager.Instance.InitItemToObj(slot.Object, row.unikey);
        slot.Id = row.unikey;
        slot.FindInChild<Label>("nameLabel")!.Text = $"Lv.{row.lvl}  {row.name}";
        slot.SetActive("chosen", row == currentClickEquipVo);
        slot.onClick = _ => equipItemOnClick(slot, row);
    }

    private void equipItemOnClick(ItemContainer pressed, SysEquipVo row)
    {
        currentClickEquipVo = row;
        foreach (var slot in equipItemList) slot.SetActive("chosen", slot == pressed);
        if (getCurrentEquipIsGreaterTen(row.lvl))
            MessageManager.Show(LanguageManager.GetWord("EquipIdentificationView.isGreaterTen", $"{row.lvl - POOR_GRADES_10}"));
    }
}
