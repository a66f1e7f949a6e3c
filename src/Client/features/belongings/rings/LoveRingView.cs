namespace com.game.module.Rings;

/// <summary>The ring page of the marriage window: every kind of ring, the player's own first, and beside them the chosen one.</summary>
[InTemplate(MarryLifeView.Template, "right/ring")]
public sealed partial class LoveRingView : BaseView<LoveRingView>
{
    private const string NameInk = "[9d7354]", ValueInk = "[5b3818]", GainInk = "[09C600]";
    private const byte FirstSet = 1;

    [Child("left/list/grid")] private RowList grid;
    [Child] private Button btn_train;
    [Child("btn_auto")] private Button btn_autoTrain;
    [Child("btn_adorn")] private Button btn_use;
    [Child] private Button btn_stop;
    [Child] private Button btn_get;
    [Child("basePro/slider")] private ProgressBar sli_base;
    [Child("specialPro/slider")] private ProgressBar sli_special;
    [Child("basePro/label")] private Label lab_base;
    [Child("specialPro/label")] private Label lab_special;
    [Child("item/itemNum")] private Label lab_num;
    [Child("name")] private Label lab_name;
    [Child("max")] private Label lab_max;
    [Child("tog_auto")] private Toggle tog_autoBuy;
    [Child("name/icon")] private Sprite spr_ring;
    [Child("item")] private Sprite spr_item;

    private List<Entry> entries = [];

    /// <summary>None until the page has been filled.</summary>
    private Entry? chosen;

    /// <param name="Stripe">Decides the colour of its ground.</param>
    private sealed record Entry(SysRingVo Row, SysEquipVo Equip, PGoods? Ring, int Stripe) : IIdentified
    {
        public ulong Id => Row.id;
    }

    public override int panelID => UIGuideConst.UI_LOVERING;

    public List<PGoods> list => Mode.MarryRingList;

    private static MarryRingMode Mode => MarryRingMode.Instance;

    private SysRingVo currentRingVo => chosen!.Row;
    private SysEquipVo currentEquipVo => chosen!.Equip;

    /// <summary>None while a kind is chosen that the player does not own. It is looked up anew, as training replaces it.</summary>
    private PGoods? currentPGoods => list.Find(ring => ring.id == chosen?.Ring?.id);

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, Handle);
        WhileOpen.StopWithLink(() => OnStopClick(null));
    }

    public void Handle(object sender, int code)
    {
        if (code == MarryRingMode.UPDATE_INFO && Mode.currentTrain?.id == currentPGoods?.id) Mode.isTrain = false;
        if (code == MarryRingMode.STRAIN && autoTrain) AutoTrainOnClick(null);
    }

    public void UpdateRingInfo()
    {
        var owned = list.Select(static (ring, index) => EntryOf(ring.goodsId, ring, index));
        var others = BaseDataMgr.instance.GetDataListByType<SysRingVo>()
            .Select((row, index) => list.Exists(ring => ring.goodsId == row.id) ? null : EntryOf(row.id, null, index));
        entries = [.. owned.Concat(others).OfType<Entry>()];
        grid.Show(entries, ShowEntry);
    }

    public void UpdateRightInfo()
    {
        ShowRing(spr_ring, spr_ring.Object, lab_name, currentEquipVo);
        ShowCost();
        spr_item.SpriteName = $"{BaseDataMgr.instance.getGoodsVo(Stone)?.icon}";
        ShowBar(sli_base, lab_base, RingAttribute.Base(currentRingVo, currentPGoods));
        ShowBar(sli_special, lab_special, RingAttribute.Special(currentRingVo, currentPGoods));
        btn_use.Object.SetActive(currentPGoods != null && !MarryRingMode.IsWorn(currentPGoods.goodsId));
        btn_get.Object.SetActive(currentPGoods == null);
    }

    /// <summary>An attribute's start, and in green what training has added.</summary>
    public string GetText(int pro, uint value, int strPro, uint strValue) =>
        $"{AttributeText(pro, value, "：")}{GainInk}+{VoUtils.RoleAttrFormat(strPro, strValue, false, false, false, "", "", "", false)}";

    protected override void Init()
    {
        btn_train.onClick = TrainOnClick;
        btn_autoTrain.onClick = AutoTrainOnClick;
        btn_stop.onClick = OnStopClick;
        btn_get.onClick = _ => GoodsGuideToGetView.Instance.OpenTheView(currentRingVo.id);
        btn_use.onClick = _ =>
        {
            Equip1Control.Instance.requestTakeOnEquip(currentPGoods!.id, GoodsConst.REPOS_MARRAYRING, FirstSet);
            Mode.currentPGoods = currentPGoods;
        };
    }

    protected override void HandleAfterOpenView() => chosen = null;

    protected override void Fill()
    {
        UpdateRingInfo();
        grid.ScrollToStartIfNew();
        chosen = entries[grid.Selected = PlaceOfChosen()];
        UpdateRightInfo();
        UpdateButton();
    }

    protected override void HandleBeforeCloseView() => OnStopClick(null);

    [Guide(UIGuideConst.UI_GUIDE_RING), Guide(UIGuideConst.UI_LOVERING)]
    private static void Lead() => MarryLifeView.Instance.OpenDetailView(NAVIGATION_TYPE.NAV_Ring);

    /// <summary>Found by its ring, or by its kind where the ring has come or gone meanwhile.</summary>
    private int PlaceOfChosen()
    {
        var place = entries.FindIndex(entry => entry.Ring != null && entry.Ring.id == chosen?.Ring?.id);
        return place >= 0 ? place : Math.Max(0, entries.FindIndex(entry => entry.Row.id == chosen?.Row.id));
    }

    private void Select(int index)
    {
        if (index == grid.Selected) return; // its run goes on
        chosen = entries[grid.Selected = index];
        UpdateRightInfo();
        OnStopClick(null);
    }

    private void ShowEntry(ListRow row, Entry entry)
    {
        var isOwned = entry.Ring != null;
        var main = RingAttribute.Base(entry.Row, entry.Ring);
        var special = RingAttribute.Special(entry.Row, entry.Ring);
        ShowRing(row.Get<Sprite>("icon"), row.Object, row.Get<Label>("name"), entry.Equip);
        row.Icon("background", entry.Stripe % 2 == 0 ? "L_suk" : "L_suk1");
        row.Show("lock", !isOwned);
        row.Show("use", isOwned && MarryRingMode.IsWorn(entry.Row.id));
        row.Text("base", NameInk + Word(isOwned ? "LoveRingView_100" : "LoveRingView_300") + AttributeText(main.Type, main.Value));
        row.Text("special", NameInk + Word(isOwned ? "LoveRingView_200" : "LoveRingView_400") + (isOwned && special.Type == (int)PropertyConst.hurt_re
            ? $"{NameInk}{VoUtils.GetRoleAttr(special.Type)}+[-]{ValueInk}{VoUtils.GetAttrValue((uint)special.Type, 2, special.Value)}"
            : AttributeText(special.Type, special.Value)));
        row.OnClick(() => Select(row.Index));
    }

    private void ShowBar(ProgressBar bar, Label label, RingAttribute attribute) => (bar.Value, label.Text) = currentPGoods == null
        ? (0, AttributeText(attribute.Type, attribute.Start))
        : (attribute.Progress, GetText(attribute.Type, attribute.Start, attribute.Type, attribute.Trained));

    private void ShowCost()
    {
        lab_num.Text = $"{StonesHeld}/{StonesNeeded}";
        lab_num.Color = LacksStones ? ColorConst.red : ColorConst.Color1_color;
    }

    private static Entry? EntryOf(uint goodsId, PGoods? ring, int stripe) =>
        BaseDataMgr.instance.GetDataById<SysRingVo>(goodsId) is { } row && BaseDataMgr.instance.getEquipVo(goodsId) is { } equip ? new(row, equip, ring, stripe) : null;

    private static void ShowRing(Sprite icon, SceneObject frames, Label name, SysEquipVo equip)
    {
        icon.SpriteName = $"{equip.icon}";
        name.Text = ColorUtils.ColorStrings[equip.color - 1] + equip.name;
        frames.Get<Sprite>(ItemContainer.IC_COLOR_BORDER)!.SpriteName = UIUtils.getItemFrameNameByColor(equip.color);
        frames.Get<Sprite>(ItemContainer.IC_EFFECT_BACKGROUND)!.SpriteName = UIUtils.getItemFrameNameByColor2(equip.color);
    }

    private static string AttributeText(int type, uint value, string separator = "+") =>
        VoUtils.RoleAttrFormat(type, value, true, true, false, separator, NameInk + "{0}[-]", ValueInk + "{0}[-]", false);
}
