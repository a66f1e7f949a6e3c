/*
 * Shows one piece of equipment, alone or as half of a comparison. OpenViewByVo stores the piece,
 * the state and the flags, then calls OpenAt; HandleAfterOpenView fills header, attributes and
 * buttons from those fields. State steers the buttons, the placing and the way of closing, and
 * goes back to NoBtns before the tip closes. While it is open, DataUpdated and Praised keep
 * durability, power, buttons and praise up to date.
 */
namespace com.game.module.Tips;

/// <summary>Where a tip of equipment was opened from; that decides its buttons and its place.</summary>
public enum EquiptTipsState { NoBtns, BagShow, BagShowCompare, EquipListShow, FuncBtns }

/// <summary>All about one piece of equipment, and what can be done with it.</summary>
public sealed partial class EquiptTipsView : TipView<EquiptTipsView>, IComparedTip
{
    /// <summary>
    /// Sent with the praise request and expected back as the first number of the answer, so both
    /// sides must use the same value.
    /// </summary>
    private const byte PraisedEquipment = 1;

    [Child] private Sprite spr_background;
    [Child] private Button btn_close;
    [Child] private Label praise;

    private readonly OutsideClick outside;
    private EquipTip piece;
    private EquiptTipsState State;
    private ulong roleId;
    private byte bind;
    private bool isEquiped, isFromBag;

    /// <summary>The two halves of a comparison are one tip to the player.</summary>
    public EquiptTipsView() => outside = new(this, static target =>
        GuideModel.Instance.IsShowGuide || EquiptTipsCompareView.Existing?.gameObject is { } both && target.IsUnder(both));

    public Action? openCallBack { get; set; }

    public override string url => "UI/Tips/EquipmentTips/EquiptTipsView.assetbundle";
    public override ShowTweenType isShowTween => ShowTweenType.SCALE;
    protected override Sprite Frame => spr_background;
    protected override float GetPanelHeight() => spr_background.Height + 50;
    protected override void AddOpenTween() => showTween = CommonMode.Instance.GetOpenViewAlphaTween(gameObject!);

    private PGoods pGoodsInfo => piece.Goods;
    private SysEquipVo equipVo => piece.Row;
    /// <summary>
    /// The half that shows the piece already worn; it has no close button of its own and offers
    /// neither wearing nor mending.
    /// </summary>
    private bool IsWornHalf => State == EquiptTipsState.BagShowCompare && isEquiped;

    /// <param name="roleId">Whose piece it is, for praise; 0 for the player's.</param>
    /// <param name="equipPos">The place on the body whose strengthening and refining are shown with it.</param>
    public void OpenViewByVo(PGoods equip, EquiptTipsState state, PopupRule rule,
        SceneObject? container = null, ulong roleId = 0, bool isChatShow = false, PEquipPos? equipPos = null)
    {
        // Checked before any field changes, so a refused piece leaves a tip that is already open
        // as it was.
        if (VoUtils.GetEquiptVo(equip) is not { } row)
        {
            Log.Error($"equipment {equip.goodsId} has no row, and so no tip");
            return;
        }
        // The "or" belongs to the pattern and binds before &&, so either state also needs a first
        // entry in equip. A place passed by the caller is kept.
        if (state is EquiptTipsState.BagShowCompare or EquiptTipsState.EquipListShow && equip.equip is [var first, ..])
            equipPos ??= RoleMode.Instance.GetEquipPos(first.pos);
        piece = new(equip, row, equipPos);
        State = state;
        this.roleId = roleId;
        // Overwrites the field, so SetBind has an effect only when called after this method.
        bind = equip.bind;
        isEquiped = RoleMode.Instance.getEquipById(equip.id) != null;
        isFromBag = state is EquiptTipsState.BagShow or EquiptTipsState.BagShowCompare;
        // Comes last because the opening handlers read the fields set above. Without a container
        // the tip opens at the place of the click.
        OpenAt(rule, container?.Transform.Position.X ?? clickX, container?.Transform.Position.Y ?? clickY);
    }

    public void OpenViewById(uint goodsId, EquiptTipsState state, PopupRule rule, SceneObject? container, PEquipPos? equipPos, List<PEquipAppraise>? appraiseAttr) =>
        OpenViewByVo(GoodsConst.BuildEquipPGoodsInfo(goodsId, 0, 0, 0, appraiseAttr), state, rule, container, 0, false, equipPos);

    public void SetBind(byte bind)
    {
        // Kept even while there is no game object yet; ShowSlot applies it once the tip opens.
        this.bind = bind;
        if (gameObject != null) item.SetBind(bind);
    }

    public override void CloseView()
    {
        // Closing one half closes the whole comparison. BaseCloseView is the way to close this
        // half alone without being sent back to the comparison.
        if (State == EquiptTipsState.BagShowCompare && EquiptTipsCompareView.Existing is { IsOpened: true } comparison) comparison.CloseView();
        else BaseCloseView();
    }

    public void BaseCloseView() => base.CloseView();

    public void SetToLayerTopUI() => gameObject?.SetLayer(Layers.TopUI);

    public void SetToLayerViewport() => gameObject?.SetLayer(Layers.Viewport);

    protected override void Init()
    {
        CloseOn(btn_close);
        InitButtons();
        InitPolishPages();
    }

    protected override void HandleAfterOpenView()
    {
        SetToLayerTopUI();
        ShowHeader();
        InitAttr();
        // Must follow ShowHeader, which hides the power label that this may show again, and
        // InitAttr, since Arrange measures what stands in the table.
        UpdateBtnGroup();
        outside.Watch();
        btn_close.SetActive(!IsWornHalf);
        // Taken out and cleared before it is called, so it runs once, and a new callback set while
        // it runs is not lost.
        var opened = openCallBack;
        openCallBack = null;
        opened?.Invoke();
    }

    protected override void HandleBeforeCloseView()
    {
        // With State back at NoBtns a later CloseView no longer turns to the comparison. A
        // callback that has not run by now is dropped.
        State = EquiptTipsState.NoBtns;
        openCallBack = null;
    }

    protected override void SelfAdaptive()
    {
        // ShowOwnButton turns State into FuncBtns outside a comparison, so wings and amulets take
        // the base placing too. A half of a comparison matches no branch and is not moved here.
        if (State == EquiptTipsState.FuncBtns) base.SelfAdaptive();
        else if (State == EquiptTipsState.BagShow) transform!.LocalPosition = new(-276, 0, 0);
        else if (State != EquiptTipsState.BagShowCompare) transform!.LocalPosition = new(IdentifyView.Existing is { IsOpened: true } ? -280 : -130, 0, 0);
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(GoodsMode.Instance, DataUpdated);
        WhileOpen.Listen(ChatMode.Instance, Praised);
    }

    public override void DataUpdated(object sender, int code)
    {
        if (code == GoodsMode.UPDATE_EQUIP_FIGHT) UpdateFightInfo();
        if (code != GoodsMode.UPDATE_FIX) return;
        // The worn pieces are searched first, then the bag; if neither has the id the old object
        // stays, so Goods is not null. Row and place are carried over by "with".
        piece = piece with { Goods = RoleMode.Instance.getEquipById(pGoodsInfo.id) ?? GoodsMode.Instance.GetPGoodsById(pGoodsInfo.id) ?? pGoodsInfo };
        UpdateDurable();
        // The mend button depends on durability, so the buttons and the frame height are worked
        // out again from the new piece.
        UpdateBtnGroup();
    }

    private void Praised(object sender, int code, object? param)
    {
        // The answer must be exactly two numbers, kind and id: [1, 77] concerns this tip only if
        // its piece has id 77.
        if (param is not uint[] praised || praised is not [PraisedEquipment, var id] || id != pGoodsInfo.id) return;
        // One code raises the count on the shown piece itself, 4 to 5; the other reads the count
        // from the stored piece and changes nothing if that is not found.
        if (code == ChatMode.UPDATE_PRAISE2) praise.Text = $"{++pGoodsInfo.praise}";
        if (code == ChatMode.UPDATE_PRAISE && GoodsConst.GetEquipPGoodsInfoById(id) is { } own) praise.Text = $"{own.praise}";
    }
}
