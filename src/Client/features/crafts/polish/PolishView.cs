namespace com.game.module.Polish;

/// <summary>One slot of a place at a time: its attributes when it is open, and otherwise what opens it.</summary>
[InTemplate(AlchemyView.Template, "Polish")]
public sealed partial class PolishView : PlaceTab<PolishView>
{
    private const uint BreakthroughItem = 100016;

    [Child("left")] private SceneObject content;
    [Child("bare")] private SceneObject nothingWorn;
    [Child("left/equipInfo/icon")] private ItemContainer equipIcon;
    [Child("left/equipInfo/attribute/xilian")] private SceneObject m_xilianObj;
    [Child("left/equipInfo/attribute/lab_txt")] private Label lab_txt;
    [Child("left/equipInfo/attribute/lab_lvltxt")] private Label lab_lvltxt;
    [Child("left/equipInfo/upPolish")] private Button btn_UpPolish;
    [Child("left/equipInfo/doPolish")] private Button btn_DoPolish;
    [Child("left/btnxl")] private SceneObject btnxilianObj;
    [Child("left/btn_up")] private Button btn_up;
    [Child("left/showItem/xilian")] private SceneObject m_PolishXlObj;
    [Child("left/showItem/xilian/gold")] private ItemContainer polishGold;
    [Child("left/showItem/xilian/item")] private ItemContainer polishStones;
    [Child("left/showItem/xilian/lock")] private ItemContainer lockStones;
    [Child("left/showItem/tupo")] private SceneObject m_PolishTpObj;
    [Child("left/showItem/tupo/gold")] private ItemContainer openingGold;
    [Child("left/showItem/tupo/item")] private ItemContainer openingItem;

    /// <summary>The role's own record, which changes in place.</summary>
    private PEquipPos? curSelectEquipPos;

    private byte m_CurSlot = 1;

    public override int panelID => UIGuideConst.UI_GUIDE_POLISH;

    private static PolishMode Mode => PolishMode.Instance;
    private List<PPolish> Slots => curSelectEquipPos?.polishAttrs ?? [];
    private byte HighestSlot => Slots.Select(static slot => slot.slot).DefaultIfEmpty().Max();
    private SysPolishControlVo? Opening => BaseDataMgr.instance.Find<SysPolishControlVo>(m_CurSlot);

    /// <summary>Starts at the highest slot if that is open or can be opened now, and else at the one below.</summary>
    public void onEquipClicked(PEquipPos? equipPos, PGoods? pGoods)
    {
        if (pGoods == null || equipPos == null || equipPos == curSelectEquipPos) return;
        AutoPolish = false;
        curSelectEquipPos = equipPos;
        UpdateEquipInfo();
        SetCurSlot(checkIsBreakThrough(HighestSlot) ? HighestSlot : HighestSlot - 1);
    }

    public void UpdateEquipInfo() => equipIcon.Show(curSelectEquipPos == null ? null : WornPlaces.WornAt(curSelectEquipPos));

    public bool checkIsShengPin(PEquipPos equipPos) => Mode.checkIsShengPin(equipPos);

    /// <summary>A place for a script's own effect.</summary>
    public void AddPolishEffect() { }

    public PPolish? GetCurSlot() => Slots.Find(slot => slot.slot == m_CurSlot);

    public bool checkIsBreakThrough(uint slot)
    {
        m_CurSlot = (byte)slot;
        return GetCurSlot() is { isUpgrade: not 0 }
            || Opening is { goods: [_, [var item, var count]] } row && HasEarned(row) && Me.gold >= PolishMode.POLISH_GOLD && Holdings.Count(item) >= count;
    }

    /// <summary>0 is the highest slot; another number that the place has no slot for leaves the slot as it is.</summary>
    public void SetCurSlot(int num)
    {
        if (num == 0) m_CurSlot = HighestSlot;
        else if (Slots.Exists(slot => slot.slot == num)) m_CurSlot = (byte)num;
        ClearLock();
        showEuqipInfo();
    }

    /// <summary>The attributes, or what opens the slot. It may open, and the player reach its level, while it is looked at.</summary>
    private void ShowSide()
    {
        content.SetActive(GetCurSlot() != null);
        nothingWorn.SetActive(GetCurSlot() == null);
        var isOpen = GetCurSlot() is { isUpgrade: not 0 };
        foreach (var part in (SceneObject[])[m_PolishXlObj, m_xilianObj, btnxilianObj]) part.SetActive(isOpen);
        foreach (var part in (SceneObject[])[m_PolishTpObj, lab_txt.Object, btn_up.Object]) part.SetActive(!isOpen);
        if (!isOpen && Opening is { } row)
        {
            btn_up.isEnabled = HasEarned(row);
            lab_txt.Text = HasEarned(row)
                ? Word("PolishView_3200", row.lvl / StrengthenMode.LevelsOfAGrade)
                : Word("PolishView_2600", RoleRebornMode.GetRebornAndLv(row.lvl), row.star);
        }
    }

    public void UpdateItemCount()
    {
        polishGold.ShowGold(PolishMode.POLISH_GOLD, "PolishView_3400");
        polishStones.ShowNeed(PolishMode.POLISH_GOODS, 1);
        lockStones.ShowNeed(PolishMode.polishLockID, attrLockNum);
        lockStones.Object.SetActive(attrLockNum > 0);
        if (Opening is not { goods: [[_, var gold], [var item, var count]] }) return;
        openingGold.ShowGold(gold, m_CurSlot > 1 ? "PolishView_3500" : "PolishView_3300");
        openingItem.ShowWith(BreakthroughItem, WorkCosts.Coloured(Holdings.Count(item) >= count, $"{Holdings.Count(item)}/{count}"));
        openingItem.onClick = _ => WorkCosts.Demand(item, count);
    }

    public override void RegisterUpdateHandler()
    {
        base.RegisterUpdateHandler();
        WhileOpen.Listen(Mode, DataUpdated);
        WhileOpen.StopWithLink(() => AutoPolish = false);
        WhileOpen.Listen(RoleMode.Instance, showEuqipInfo, RoleMode.UPDATE_EQUIP); // it may end an automatic run, and at once
    }

    public override void DataUpdated(object sender, int code)
    {
        if (code == PolishMode.UPDATE_CODE_4) i_isSend = false;
        if (code == PolishMode.UPDATE_CODE_5) AutoPolish = false;
        if (code == PolishMode.UPDATE_CODE_6) SetCurSlot(m_CurSlot);
    }

    protected override void Init()
    {
        btn_UpPolish.onClick = _ => Step(+1);
        btn_DoPolish.onClick = _ => Step(-1);
        btn_up.onClick = _ => BreakThrough();
        InitRows();
        InitPolishing();
    }

    protected override void HandleAfterOpenView()
    {
        SetCurSlot(m_CurSlot);
        WhileOpen.Run(PolishWhileAutomatic());
    }

    protected override void Fill()
    {
        ShowSide();
        UpdateItemCount();
    }

    protected override void HandleBeforeCloseView()
    {
        AutoPolish = false;
        curSelectEquipPos = null;
        m_AutoWindObj.SetActive(false);
        base.HandleBeforeCloseView();
    }

    protected override void OnChosen(PEquipPos? place, PGoods? worn) => onEquipClicked(place, worn);

    private void Step(int by)
    {
        AutoPolish = false;
        SetCurSlot(m_CurSlot + by);
    }

    /// <summary>The player has the level, and the slot before has the stars.</summary>
    private bool HasEarned(SysPolishControlVo row) =>
        Me.Level >= row.lvl
            && !(Slots.Find(slot => slot.slot + 1 == m_CurSlot)?.polish.Take(attributeNum).Sum(static id => PolishMode.Attribute(id)?.star ?? 0) < row.star);

    private void BreakThrough()
    {
        if (Opening is { goods: [[_, var gold], [var item, var count]] } && GoodsConst.isGoldEnough(gold, null) && WorkCosts.Demand(item, count))
            PolishControl.Instance.Request14_10(curSelectEquipPos!.pos, m_CurSlot);
    }
}
