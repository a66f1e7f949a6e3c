namespace com.game.module.Tips;

// What can be done with the piece, where the tip was opened.
public sealed partial class EquiptTipsView
{
    private const int
        Purple = 4,
        WingPlace = 12,
        UnbindableStar = 2;
    private const int ButtonsALine = 3, LinesOfAHalf = 2, TallestBlocks = 236;

    /// <summary>Of the gap between the blocks and the buttons, what a last line may take.</summary>
    private const int Spare = 4;

    [Child] private Grid btnGrid;
    [Child("btnGrid/btn_temp")] private SceneObject btn_temp;
    [Child("btnGrid/btn_equip")] private Button btn_equip;
    [Child("btnGrid/btn_unbundling")] private Button btn_unbundling;
    [Child("btnGrid/btn_streng")] private Button btn_streng;
    [Child("btnGrid/btn_identify")] private Button btn_identify;
    [Child("btnGrid/btn_compose")] private Button btn_compose;
    [Child("btnGrid/btn_advance")] private Button btn_advance;
    [Child("btnGrid/btn_show")] private Button btn_show;
    [Child("btnGrid/btn_fix")] private Button btn_fix;
    [Child("btnGrid/btn_paimai")] private Button btn_paimai;
    [Child] private Button btn_praise, btn_train;
    [Child] private SceneObject lab_cur;

    private readonly List<(string Label, VoidDelegate Handler)> funcBtnsData = [];
    private readonly List<Button> funcBtns = [];

    private bool IsOnBody => GoodsConst.IsCommonEquip(pGoodsInfo.equip.FirstOrDefault());
    private bool MayPutOn => isFromBag && !IsWornHalf && pGoodsInfo.durability != 0;
    private bool IsWornDown => !IsWornHalf && pGoodsInfo.durability < equipVo.durability;

    /// <summary>A button of the caller's own, for the next tip that is opened as <see cref="EquiptTipsState.FuncBtns"/>.</summary>
    public void AddFuncBtns(string lab, VoidDelegate handler) => funcBtnsData.Add((lab, handler));

    public Button? GetActiveBtnByLabel(string str) =>
        btnGrid.Object.Children.LastOrDefault(button => button.ActiveSelf && button.Get<Label>("label")?.Text == str)?.Get<Button>();

    public void HideBtns()
    {
        foreach (var button in btnGrid.Object.Children) button.SetActive(false);
    }

    public void UpdateBtnGroup()
    {
        HideBtns();
        lab_cur.SetActive(false);
        if (State != EquiptTipsState.NoBtns) ShowButtons();
        btnGrid.Reposition();
        Arrange();
    }

    public void ShowFuncBtns()
    {
        if (State != EquiptTipsState.FuncBtns || funcBtnsData.Count == 0) return;
        TakeFuncBtns();
        btnGrid.Reposition();
    }

    private void TakeFuncBtns()
    {
        foreach (var (i, (label, handler)) in funcBtnsData.Index())
        {
            if (i == funcBtns.Count) funcBtns.Add(SceneObject.Copy(btn_temp, btnGrid.Object).Get<Button>()!);
            funcBtns[i].SetActive(true);
            funcBtns[i].Object.Get<Label>("label")!.Text = label;
            funcBtns[i].onClick = handler;
        }
        funcBtnsData.Clear();
    }

    private void ShowButtons()
    {
        if (piece.IsWing) ShowOwnButton("EquiptTipsView_3800", UIGuideConst.UI_GUIDE_WING, static () => WingView.Instance.OpenView(WingViewType.Advanced));
        else if (piece.IsAmulet) ShowOwnButton("Equip.BtnUp", UIGuideConst.UI_GUILD_EXCHANGE, static () => MagicCrystalExchange.ExchangeView.Instance.OpenView(1, 0));
        else if (State == EquiptTipsState.FuncBtns) ShowFuncBtns();
        else if (IdentifyPGoods.CanIdentify(pGoodsInfo) && !IdentifyPGoods.IsIdentify(pGoodsInfo) && IsOnBody) btn_identify.SetActive(true);
        else ShowUsualButtons();
    }

    /// <summary>
    /// Wings and amulets lead to where they grow; one that lies in the bag can be put on too, or mended for that.
    /// Half of a comparison stays that, or it would leave its place and close alone.
    /// </summary>
    private void ShowOwnButton(string key, int guide, Action open)
    {
        btn_equip.SetActive(MayPutOn);
        btn_fix.SetActive(isFromBag && IsWornDown);
        if (State != EquiptTipsState.BagShowCompare) State = EquiptTipsState.FuncBtns;
        lab_cur.SetActive(IsWornHalf);
        AddFuncBtns(Word(key), Leaving(guide, open));
        TakeFuncBtns();
    }

    private void ShowUsualButtons()
    {
        var isPrecious = !IsWornHalf && equipVo is { color: >= Purple, pos: not (WingPlace or EquipTip.RingPlace) };
        lab_cur.SetActive(IsWornHalf);
        btn_equip.SetActive(MayPutOn);
        btn_unbundling.SetActive(isFromBag && pGoodsInfo.bind == 1 && equipVo.star == UnbindableStar);
        btn_paimai.SetActive(isFromBag && pGoodsInfo.bind == 0 && equipVo.auction_type is [_, ..]);
        btn_streng.SetActive(State == EquiptTipsState.EquipListShow && IsOnBody);
        btn_fix.SetActive(IsWornDown);
        btn_show.SetActive(isPrecious && !IsWornDown);
        btn_advance.SetActive(isPrecious);
        btn_compose.SetActive(isPrecious && equipVo.target != 0);
        if (State == EquiptTipsState.BagShowCompare) UpdateFightInfo();
    }

    /// <summary>The frame is as tall as its blocks and buttons; the halves of a comparison are alike, so one with fewer buttons has more room for its blocks.</summary>
    private void Arrange()
    {
        var isHalf = State == EquiptTipsState.BagShowCompare;
        var lines = (btnGrid.Object.Children.Count(static button => button.ActiveSelf) + ButtonsALine - 1) / ButtonsALine;
        var blocks = isHalf ? TallestBlocks + (LinesOfAHalf - lines) * btnGrid.CellHeight
            : Math.Min(TallestBlocks, WidgetBounds.Of(table.Object, table.Transform, includeInactive: false).Size.Y + 8);
        var window = FindInChild<Panel>("panel")!; // it hears the pointer, so it must not reach over the buttons
        var shown = blocks + Spare - CutLine(window, blocks + Spare);
        window.ClipSize = window.ClipSize with { Y = shown };
        window.ClipCenter = window.ClipCenter with { Y = (TallestBlocks - shown) / 2 };
        var top = FindChild("rule")!.Transform.Y - blocks - 12;
        btnGrid.Transform.Y = top - btnGrid.CellHeight / 2;
        EndFrameAt(top - lines * btnGrid.CellHeight - 12);
        panel.UpdateScrollBars();
    }

    /// <summary>How much of a line would be seen where a window of this height cuts through it. A heading is one with the first line under it.</summary>
    private float CutLine(Panel window, float height)
    {
        const float row = 19, headedRow = 43;
        var end = TallestBlocks / 2f - height;
        var cut = 0f;
        foreach (var words in table.Object.GetAllBelow<Label>())
        {
            var area = WidgetBounds.Of(words.Object, window.Transform);
            var low = words.Name == "title" ? area.Max.Y - headedRow : area.Min.Y;
            if (low >= end || area.Max.Y <= end) continue;
            var rows = Math.Max(1, MathF.Round(area.Size.Y / row));
            cut = Math.Max(cut, (area.Max.Y - end) % ((area.Max.Y - low) / rows));
        }
        return cut;
    }

    private void InitButtons()
    {
        btn_equip.onClick = _ => AskToWear();
        btn_unbundling.onClick = _ => SmeltUnbindView.Instance.OpenView(pGoodsInfo);
        btn_fix.onClick = _ =>
            GoodsControl.Instance.FixEquip(pGoodsInfo, equipVo, State == EquiptTipsState.EquipListShow ? GoodsMode.EQUIP_REPOS : GoodsMode.EQUIP_BAG_REPOS);
        btn_paimai.onClick = _ => AuctionSellView.Instance.Open(pGoodsInfo.goodsId, pGoodsInfo.id, AuctionMode.Opr.On, 0);
        CloseOn(btn_unbundling, btn_fix, btn_paimai);
        btn_streng.onClick = _ => Strengthen();
        btn_identify.onClick = Leaving(UIGuideConst.UI_GUIDE_IDENTIFY, () => IdentifyMainView.Instance.OpenIdentifyView(IdentifyViewType.first, pGoodsInfo.id));
        btn_advance.onClick = Leaving(UIGuideConst.UI_GUIDE_IDENTIFY_AGAIN, () => IdentifyMainView.Instance.OpenIdentifyView(IdentifyViewType.again, pGoodsInfo.id));
        btn_compose.onClick = Leaving(UIGuideConst.UI_SYNTHESIS, () => IdentifyMainView.Instance.OpenIdentifyView(IdentifyViewType.compose, pGoodsInfo.id));
        btn_train.onClick = Leaving(UIGuideConst.UI_LOVERING, static () => MarryLifeView.Instance.OpenDetailView(NAVIGATION_TYPE.NAV_Ring));
        btn_show.onClick = _ => ShowInChat(pGoodsInfo.id);
        btn_praise.onClick = _ => ChatControl.Instance.ReqParise(roleId == 0 ? MeVo.instance.Id : roleId, PraisedEquipment, pGoodsInfo.id);
    }

    /// <summary>A button that leads to another feature closes all that is open first, unless the player may not go there yet.</summary>
    private static VoidDelegate Leaving(int guide, Action open) => _ =>
    {
        if (!OpenLevelLimitManager.CheckOpenState(guide, isShowTips: true)) return;
        ViewManager.CloseAllView(force: false);
        open();
    };

    /// <summary>Wearing binds a piece for good, so the player is asked.</summary>
    private void AskToWear()
    {
        var id = pGoodsInfo.id;
        if (pGoodsInfo.bind != 0) Wear();
        else Lifetimes.Map.Ask(Word("EquiptTipsView_6300"), Wear); // a tap beside it closes the tip

        void Wear()
        {
            var set = EquipSetView.Existing is { IsOpened: true } sets ? sets.curEquipSet : MeVo.instance.EquipSet;
            Equip1Control.Instance.requestTakeOnEquip(id, GoodsMode.EQUIP_BAG_REPOS, set);
            CloseView();
        }
    }

    private void Strengthen()
    {
        if (equipVo.pos != EquipTip.RingPlace) SimpleEquipList.preSelectPos = equipVo.pos;
        UIGuideConst.LeaveFor(equipVo.pos == EquipTip.RingPlace ? UIGuideConst.UI_GUIDE_RING : UIGuideConst.UI_GUIDE_EQUIP, equipVo);
    }

    internal static void ShowInChat(uint id) => Audience.AskGuildMember("TrumpInfoView_1700", channel => ChatControl.Instance.ReqShowEquip(id, (byte)channel));
}
