namespace com.game.module.Equipment;

/// <summary>Says that a new piece has something hidden in it, and leads to the appraiser.</summary>
public sealed partial class EquipIdentifyView : PieceAdviceView<EquipIdentifyView>
{
    [Child("anchor/notTips/ckb_danxuan_gou")] private Toggle checkBox;

    /// <summary>The piece on offer.</summary>
    public PGoods? tipsEquip { get; private set; }

    /// <summary>The player has asked not to be reminded until the game is started again.</summary>
    [OfPlayer] public static bool defultCkbValue { get; set; }

    public override ViewTraits traits => ViewTraits.NeverInTheWay;

    public void OpenView(PGoods pgoods)
    {
        tipsEquip = pgoods;
        OpenView();
    }

    protected override void Init()
    {
        btnClose.onClick = _ => CloseView();
        btnEquip.onClick = _ => GoToAppraiser();
    }

    protected override void HandleAfterOpenView()
    {
        base.HandleAfterOpenView();
        if (tipsEquip != null) ShowPiece(tipsEquip);
    }

    /// <summary>A piece that is gone, or known by now, needs no appraiser.</summary>
    protected override void Fill()
    {
        if (tipsEquip != null && (GoodsConst.GetEquipPGoodsInfoById(tipsEquip.id) is not { } piece || !IdentifyPGoods.CanAndNotIdentify(piece))) CloseView();
    }

    protected override void HandleBeforeCloseView() => defultCkbValue = checkBox.Value;

    private void GoToAppraiser()
    {
        CloseView();
        if (!OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_IDENTIFY, isShowTips: true)) return;
        ViewManager.CloseAllView(force: false);
        IdentifyMainView.Instance.OpenIdentifyView(IdentifyViewType.first, tipsEquip?.id ?? 0);
        MainView.Instance.OpenView();
    }
}
