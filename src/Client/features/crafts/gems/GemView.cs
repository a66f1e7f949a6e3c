namespace com.game.module.Gems;

/// <summary>A piece with its sockets around it, and the gems from the bag that fit.</summary>
[InTemplate(AlchemyView.Template, "GemView")]
public sealed partial class GemView : PlaceTab<GemView>
{
    private const int HighestComposed = 15;
    private const uint AnyGem = 100156;

    [Child] private Label lab_GemListDesc;
    [Child] private Label lab_partTitle;
    [Child("info/lab_currLv")] private Label lab_currLv;
    [Child("info/lab_currValue")] private Label lab_currValue;
    [Child("info/next")] private SceneObject m_NextDescObj;
    [Child("info/next/lab_nextLv")] private Label lab_nextLv;
    [Child("info/next/lab_nextValue")] private Label lab_nextValue;
    [Child] private ItemContainer equiptItem;
    [Child("panel/grid")] private RowList gemList;
    [Child("panel/grid/z")] private Button btn_add;
    [Child] private Button btn_onekey_compostion;
    [Child] private Button btn_onekey_inset;
    [Child("btn_onekey_outset")] private Button btn_onekey_Unsnatch;
    [Child("btnCut")] private Button btnGemCutting;
    [Child("slot/item{0}", 6, From = 1)] private SceneObject[] sockets;

    private GemSlotItem[] slotList = [];
    private PEquipPos? curEquipPos;
    private List<PGoods> PGoodsList = [];

    public override int panelID => UIGuideConst.UI_GUIDE_GEM;

    private static RuneMode Mode => RuneMode.Instance;
    private PGoods? currSelectEquip => curEquipPos == null ? null : WornPlaces.WornAt(curEquipPos);

    public void OnSelectEquip(PEquipPos? equipPos, PGoods? pGoods)
    {
        if (equipPos != null && equipPos != curEquipPos) SelectPart(equipPos);
    }

    public void SelectPart(PEquipPos equipPos)
    {
        curEquipPos = equipPos;
        if (currSelectEquip is not { } worn || VoUtils.GetEquiptVo(worn) is not { } piece)
        {
            lab_partTitle.Text = GoodsConst.GetEquipPosName(equipPos.pos);
            return;
        }
        var level = Mode.getEquipTotalRuneLv(equipPos);
        var next = Mode.getRuneNextLvl(level);
        lab_partTitle.Text = VoUtils.GetEquipNameShow(worn);
        lab_partTitle.Color = ColorUtils.colors[piece.color - 1];
        lab_currLv.Text = $"{level}";
        lab_currValue.Text = BonusAt(level);
        lab_nextLv.Text = $"{next}";
        lab_nextValue.Text = BonusAt(next);
        m_NextDescObj.SetActive(next != 0);
        equiptItem.Show(worn);
        equiptItem.labelTrans.Object.SetActive(false);
        equiptItem.labelBroken.Object.SetActive(false);
        equiptItem.FindInChild<Label>("gemgrade")!.Text = $" {level}";
        var raised = Mode.getEquiptGemProperDic(equipPos).Keys.Select(static attribute => PlayerConst.getPropertyNameById(attribute, false)).LastOrDefault();
        lab_GemListDesc.Text = Word("GemView_100") + (raised ?? Word("GemView.Any")) + Word("GemView_200");
        ShowSockets(equipPos.gemList, piece);
        ResetGemList(piece.gem_type);
    }

    public void ResetGemList(int[] gempTypes)
    {
        PGoodsList = Mode.GetGemListByPart(gempTypes);
        lab_GemListDesc.Object.SetActive(PGoodsList.Count == 0);
        gemList.Show(PGoodsList, (cell, gem) =>
        {
            var slot = cell.Get<ItemContainer>("");
            slot.ShowQuietly(gem);
            slot.setGemEffect(gem);
            slot.onClick = _ => WithPiece("GemView_400", worn => GemTipsView.Instance.ShowTips(worn, gem.goodsId, gem.bind == 1, false, 0, 0, gem.id));
        });
    }

    protected override void Init()
    {
        slotList = Array.ConvertAll(sockets, static socket => socket.Add<GemSlotItem>());
        foreach (var (index, socket) in slotList.Index())
        {
            socket.Init(index);
            socket.item.onClick = _ => OnSlotClick(socket.item);
        }
        btn_onekey_inset.onClick = _ => WithPiece("GemView_400",
            worn => WhileOpen.Ask<SmeltOneKeyGemMsg_14_24>(Module_14.write_14_24(worn.id, RuneControl.InlayAll, []), _ => Later(MoveOn)));
        btn_onekey_Unsnatch.onClick = _ => WithPiece("GemView_300", static worn => RuneControl.Instance.OnOneKey(worn.id, RuneControl.RemoveAll, []));
        btn_onekey_compostion.onClick = _ => WithPiece("GemView_400", ComposeAll);
        btn_add.onClick = static _ => GoodsGuideToGetView.Instance.OpenTheView(AnyGem);
        btnGemCutting.onClick = static _ =>
        {
            if (!OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GEM_CUTTING, true)) return;
            AlchemyView.Instance.CloseView();
            GemCutView.Instance.OpenView();
        };
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, () => Later(MoveOn), RuneMode.UPDATE_CODE_1);
        if (SentFor is { } worn) SelectPart(WornPlaces.Of(worn)!);
        else if (WornPlaces.All.FirstOrDefault() is { } first) GoWhereGemsHelp(first);
        btnGemCutting.Object.SetActive(GameConfig.isFuncOpen(UIGuideConst.UI_GEM_CUTTING));
    }

    protected override void Fill()
    {
        if (curEquipPos != null) SelectPart(curEquipPos);
    }

    protected override void OnChosen(PEquipPos? place, PGoods? worn) => OnSelectEquip(place, worn);

    /// <summary>Once the player has filled a piece, the next one that gems would help.</summary>
    private void MoveOn()
    {
        if (curEquipPos != null && Mode.ShowTips && !Mode.CheckEquiptGemShowTip(curEquipPos)) GoWhereGemsHelp(curEquipPos);
    }

    private void GoWhereGemsHelp(PEquipPos otherwise)
    {
        var place = WornPlaces.All.FirstOrDefault(Mode.CheckEquiptGemShowTip) ?? otherwise;
        PointAt(place.pos);
        SelectPart(place);
    }

    /// <summary>The last socket holds the gem that follows those in the open ones.</summary>
    private void ShowSockets(List<uint> gems, SysEquipVo piece)
    {
        var shown = 0;
        foreach (var socket in slotList) socket.UpdateLock();
        foreach (var socket in slotList[..GemSlotItem.VipIndex])
        {
            var isOpen = !socket.isLock && piece.right_icon >= RuneMode.UnLockLvl[socket.index];
            var gem = isOpen ? gems.ElementAtOrDefault(socket.index) : 0;
            socket.Show(gem, showsLock: !isOpen);
            if (gem != 0) shown++;
        }
        var last = slotList[GemSlotItem.VipIndex];
        last.Show(last.isLock ? 0 : gems.ElementAtOrDefault(shown), last.isLock);
    }

    private void OnSlotClick(ItemContainer socket) => WithPiece("GemView_300", worn =>
    {
        if (!socket.isEmpty()) GemTipsView.Instance.ShowTips(worn, socket.GoodsId, true, true, 0, 0, 0);
    });

    private void ComposeAll(PGoods worn)
    {
        ulong price = 0;
        var plan = ContractMode.GetGemUpgradeList(PGoodsList, HighestComposed, ref price);
        if (plan.Count == 0)
        {
            Say("GemView_500");
            return;
        }
        var question = Word("GemView_600") + ColorUtils.GetColorText(Me.gold < price ? WorkCosts.Lacking : WorkCosts.Plenty, $"{price}") + Word("GemView_700");
        WhileOpen.Ask(question, () => RuneControl.Instance.OnOneKey(worn.id, RuneControl.ComposeAll, plan));
    }

    private void WithPiece(string otherwise, Action<PGoods> act)
    {
        if (currSelectEquip is { } worn) act(worn);
        else Say(otherwise);
    }

    private static string BonusAt(int level) => StringUtils.Format("{0}%", MathF.Round(Mode.getRuneAttrAddRatio(level) * 100, 2));
}
