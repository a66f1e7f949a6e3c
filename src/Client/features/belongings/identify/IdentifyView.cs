namespace com.game.module.Identify;

/// <summary>Appraises a piece: for the first time, or again, when the player may keep the result or leave it.</summary>
[InTemplate(IdentifyMainView.Template, "identify")]
public sealed partial class IdentifyView : PieceTab<IdentifyView>
{
    private const float PickerDelay = 0.02f, BesideFiveRolls = 14;

    [Child("left/tip")] private Label txtDesc;
    [Child("left/tipHigh")] private Label txtDescHigh;
    [Child("left/btnMulti")] private Button btnMulti;

    public enum IdentifyViewType { first, again, compose }

    /// <summary>The piece of the last result, which stays the chosen one.</summary>
    private uint curOpenId;

    public IdentifyViewType identifyViewType { get; private set; }

    public override int panelID => IsFirst ? UIGuideConst.UI_GUIDE_IDENTIFY : UIGuideConst.UI_GUIDE_IDENTIFY_AGAIN;

    protected override bool AutoBuyItem { get => Mode.AutoBuyItem; set => Mode.AutoBuyItem = value; }

    private static IdentifyMode Mode => IdentifyMode.Instance;
    private bool IsFirst => identifyViewType == IdentifyViewType.first;
    private bool IsAgain => identifyViewType == IdentifyViewType.again;

    /// <param name="id">The instance id of a piece to start with, or 0.</param>
    public void OpenView(IdentifyViewType type, uint id)
    {
        identifyViewType = type;
        openId = id;
        OpenView();
    }

    public override void selectEquip(PGoods pGoods)
    {
        base.selectEquip(pGoods);
        SetAgainInfo();
    }

    public override void clear()
    {
        base.clear();
        SetAgainInfo();
    }

    public void selectOpenId()
    {
        if (openId == 0 && !Picker.HasShownList && Picker.EquipList is [var worn, ..]) openId = worn.id;
        var piece = openId != 0 ? Picker.EquipList.Concat(Picker.BagEquipList).Concat(Picker.ConstellationEquipList).FirstOrDefault(listed => listed.id == openId)
            : Picker.HasShownList && curOpenId != 0 && (IsFirst || IsAgain) ? GoodsConst.GetEquipPGoodsInfoById(curOpenId) : null;
        if (piece != null) selectEquip(piece);
    }

    public void request()
    {
        if (Latest() is { } piece) WhileOpen.Renew(btn, () => IdentifyControl.Instance.Identify(piece, Mode.AutoBuyItem, 1));
    }

    public void onIdentifyMulti(SceneObject? go)
    {
        if (Latest() is { } piece) MultiIdentifyView.Instance.OpenView(piece);
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, SetAgainInfo, IdentifyMode.UPDATE_APPRAISE_INFO);
        WhileOpen.Listen<uint>(Mode, IdentifyMode.UPDATE_IDENTIFY_SUCC, OnResult);
        WhileOpen.Listen<GoodsCalcSmeltFightMsg_5_36>(GoodsMode.Instance, GoodsMode.UPDATE_CALCSEMELTFIGHT, UpdatePower);
    }

    protected override bool Accepts(PGoods goods) => VoUtils.IsJobCanEquip(goods) && identifyViewType switch
    {
        IdentifyViewType.first => IdentifyPGoods.CanAndNotIdentify(goods),
        IdentifyViewType.again => IdentifyPGoods.IsIdentify(goods) && IdentifyPGoods.CanIdentifyMore(goods),
        _ => true,
    };

    protected override uint ItemCost(PGoods piece) => Mode.GetItemCost(piece);
    protected override uint GoldCost(PGoods piece) => Mode.GetGoldCost(piece, identifyViewType);
    protected override string GoldText(uint cost) => WorkCosts.Amount(cost, "IdentifyView_800");

    protected override void Init()
    {
        base.Init();
        newPower = new(labNewPower);
        btnSave.onClick = SaveOnClick;
        btnMulti.onClick = onIdentifyMulti;
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.After(PickerDelay, OpenPicker);
        setUIByViewType();
        clear();
    }

    protected override void Work(PGoods piece)
    {
        if (IsFirst && IdentifyPGoods.IsIdentify(piece)) Say("IdentifyView_100");
        else if ((IsFirst || IsAgain) && !GoodsConst.isGoldEnough(GoldCost(piece), null)) return;
        else if (Holdings.Count(costGoodsId) >= ItemCost(piece)) request();
        else if (!IsFirst || !Mode.AutoBuyItem) GoodsGuideToGetView.Instance.OpenTheView(costGoodsId);
        else if (Mode.AutoBuyTips) MallMode.Instance.ShowAutoBuyView(costGoodsId, "Identify_Item", true, request);
        else request();
    }

    /// <summary>For a first appraisal the picker has no tab for what is worn, so it starts on the bag.</summary>
    private void OpenPicker() => Picker.OpenView(gameObject!, IsFirst ? SimpleBagState.BAG : SimpleBagState.BAG_BODY_DRAGON, selectEquip, showRule,
        handleAfterOpen: selectOpenId, openType: IsFirst ? SimpleBagView.ShowType.Bag : SimpleBagView.ShowType.Body,
        wanted: Word(IsFirst ? "IdentifyView.Wanted" : "IdentifyView.WantedAgain"), sources: GearSources.Purple);

    private void setUIByViewType()
    {
        costGoodsId = IsAgain ? IdentifyMode.SecondOpinion : IdentifyMode.Lens;
        txtDesc.Object.SetActive(!IsAgain);
        txtDescHigh.Object.SetActive(false);
        autoBuy.Object.SetActive(!IsAgain);
        btnMulti.Object.SetActive(IsAgain);
        againObj.SetActive(IsAgain);
        btn.Transform.LocalPosition = btn.Transform.LocalPosition with { X = IsAgain ? BesideFiveRolls : 0 };
        if (IsAgain) WhileOpen.AskServer(IdentifyControl.Instance.AppraiseInfo);
    }

    private void OnResult(uint id)
    {
        if (curEquip == null) return;
        if (Latest() is { } piece && piece.id == id) Present(piece);
        curOpenId = curEquip?.id ?? 0;
        openId = 0;
        clear();
        selectOpenId();
    }

    private void Present(PGoods piece)
    {
        if (IsFirst) ShowTip(piece);
        var isInUse = RoleMode.Instance.equipList.Concat(DragonSpiritMode.Instance.DragonSpiritEquipList).Any(used => used.id == piece.id);
        if (!isInUse && !EquipPutOnMode.Instance.CheckEquipIdentify(piece)) EquipPutOnMode.Instance.CheckBetterEquip(piece);
        TellWhoWaits();
    }
}
