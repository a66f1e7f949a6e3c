namespace com.game.module.Contracts;

/// <summary>Tells of a slot's contract. For the next free slot it offers to sign, to compose the missing item, or to pay diamonds.</summary>
public sealed partial class ContractTipsView : BaseView<ContractTipsView>
{
    [Child] private Label lab_name;
    [Child] private Label lab_attr;
    [Child] private ItemContainer item;
    [Child] private Label lab_desc;
    [Child] private Label lab_desc2;
    [Child] private Label lab_sign;
    [Child("btnMenu")] private Grid menuBtns;
    [Child("btnMenu/btn_sign")] private Button btn_sign;
    [Child("btnMenu/btn_vipSign")] private Button btn_vipSign;
    [Child("btnMenu/btn_vipSign/lab_cost")] private Label lab_cost;
    [Child] private Button btn_close;
    [Child] private Sprite spr_diban;
    [Child] private UIWidgetContainer mask;

    private SysContractVo contractVO = null!;
    private bool isSign;
    private List<POneKeyGemUpgrade> compositeList = [];
    private ulong moneyCost;

    public override string url => "UI/Tips/ContractTipsView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ShowTweenType isShowTween => ShowTweenType.ALPHA;

    private uint Paper => contractVO.goods[0];

    public void OpenView(SysContractVo contractVO, ItemContainer? container, bool isSign)
    {
        this.contractVO = contractVO;
        this.isSign = isSign;
        popupRule = PopupRule.A_AutoRule;
        if (container != null) SetClickWorldPos(container.Transform.Position.X, container.Transform.Position.Y);
        OpenView();
    }

    /// <summary>For a script that hands it the next click: one outside closes the panel.</summary>
    public void OnGlobalClickHandler(SceneObject? clicked)
    {
        if (!IsOpened || clicked == null) return;
        var above = clicked;
        while (above != null && above != gameObject) above = above.Parent;
        if (above == null) CloseView();
        else WhileOpen.After(0, AddGlobalClick);
    }

    protected override float GetPanelWidth() => spr_diban.Width;

    protected override float GetPanelHeight() => spr_diban.Height + btn_close.background!.Height;

    protected override void Init()
    {
        item.setTipsActive(false);
        btn_close.onClick = mask.onClick = _ => CloseView();
        btn_vipSign.onClick = OnVipSignClick;
    }

    protected override void Fill()
    {
        var row = BaseDataMgr.instance.getGoodsVo(Paper)!;
        var isHeld = GoodsMode.Instance.getGoodsCountInBag(Paper) > 0;
        item.Show(Paper);
        item.onClick = null;
        lab_name.Text = row.name;
        lab_attr.Text = ContractLineView.Bonus(contractVO, 1);
        lab_name.Color = lab_attr.Color = GoodsConst.ConvertColor(row.color, false);
        lab_desc2.Text = ColorConst.Color1Text(row.desc);
        lab_sign.Object.SetActive(isSign);
        lab_desc.Object.SetActive(!isSign && !isHeld);
        lab_desc2.Object.SetActive(isSign || isHeld);
        menuBtns.Object.SetActive(!isSign);
        if (isSign) return;

        btn_vipSign.Object.SetActive(!isHeld);
        if (isHeld)
        {
            btn_sign.label!.Text = Word("ContractTipsView_100");
            btn_sign.onClick = OnSignClick;
            btn_sign.isEnabled = true;
        }
        else
        {
            OfferComposing(row);
            OfferDiamonds();
        }
        menuBtns.Reposition();
    }

    private void OfferComposing(SysItemVo row)
    {
        compositeList = ContractMode.Instance.CalcCompMatNeed(Paper, out var missing, out moneyCost);
        btn_sign.label!.Text = Word("ContractTipsView_200");
        btn_sign.onClick = OnComposite;
        btn_sign.isEnabled = missing < 1;
        var recipe = StringUtils.GetArrayStringToInt(row.formula) is [var source, var each, ..]
            ? Word("ContractTipsView_400", GoodsNames.Plain((uint)source), each)
            : Word("ContractTipsView_300", row.name, 1);
        var lowest = BaseDataMgr.instance.GetContractVO((int)contractVO.type, 1)!.goods[0];
        if (missing > 0) item.onClick = _ => Seek(lowest);
        lab_desc.Text = recipe + (missing > 0 ? Word("ContractTipsView_500", GoodsNames.Plain(lowest), missing)
            : MeVo.instance.gold < moneyCost ? $"\n[ff0000]{Word("ContractTipsView_600")}{moneyCost}"
            : $"\n{Word("ContractTipsView_1000")}{moneyCost}");
    }

    private void Seek(uint paper)
    {
        CloseView();
        GoodsGuideToGetView.Instance.OpenTheView(paper);
    }

    private void OfferDiamonds()
    {
        lab_cost.Text = $"{contractVO.diam}";
        btn_vipSign.isEnabled = MeVo.instance.vip >= ContractMode.VipLimit;
        btn_vipSign.label!.Text = btn_vipSign.isEnabled ? Word("ContractTipsView_800") : Word("ContractTipsView_700", ContractMode.VipLimit);
    }

    private void OnSignClick(SceneObject? _) => Sign(useGoods: true);

    private void OnVipSignClick(SceneObject? _)
    {
        if (GoodsConst.isDiamEnough(contractVO.diam, null, StoreShopConst.MoneyType.Diamond)) Sign(useGoods: false);
    }

    private void OnComposite(SceneObject? _)
    {
        if (compositeList.Count == 0) MessageManager.Show(Word("ContractTipsView_900"));
        else if (GoodsConst.isGoldEnough(moneyCost, null))
        {
            ContractControl.Instance.ReqComposite(compositeList);
            CloseView();
        }
    }

    private void Sign(bool useGoods)
    {
        ContractControl.Instance.ReqContractDo(useGoods, (byte)contractVO.type, (byte)contractVO.lvl);
        CloseView();
    }

    private void AddGlobalClick() => UIEvents.Clicks.Next -= OnGlobalClickHandler;
}
