/*
 * Shows one piece of treasure equipment with the buttons that its state allows, alone or as one of
 * two cards side by side. OpenViewById stores the piece and its state before opening,
 * HandleAfterOpenView fills the card, and the buttons send a request and close the tip.
 * PetEquipTipsCompareView opens two such cards, the worn one without actions and the bag's with
 * them; while it is open, CloseView on either card closes the comparison.
 */
namespace com.game.module.Tips;

/// <summary>A piece of a magic treasure's equipment, to put on, take off or make into the next one.</summary>
public sealed partial class PetEquipTipsView : BaseView<PetEquipTipsView>, IComparedTip
{
    private const string Glow = "30053";

    [Child] private ItemContainer item;
    [Child] private Label lab_name, lab_parts, lab_attr, lab_count, lab_desc;
    [Child] private SceneObject lab_cur;
    [Child] private Grid btnGrid;
    [Child("btnGrid/btn_equip")] private Button btn_equip;
    [Child("btnGrid/btn_remove")] private Button btn_remove;
    [Child("btnGrid/btn_melting")] private Button btn_melting;
    [Child] private Button btn_close;

    private SysItemVo itemVo;
    private uint itemId, trumpId;
    private EquiptTipsState State;

    /// <summary>
    /// Serves one opening only and must be set anew for the next.
    /// </summary>
    public Action? openCallBack { get; set; }

    public override string url => "UI/Tips/PetEquipTips/PetEquipTipsView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;

    private uint GoodsId => (uint)itemVo.id;
    private bool IsWorn => State == EquiptTipsState.EquipListShow;
    private static PetEquipTipsCompareView? Comparison => PetEquipTipsCompareView.Existing is { IsOpened: true } open ? open : null;

    /// <param name="itemId">The piece in the bag; 0 for one that is worn or only looked at.</param>
    public void OpenViewById(uint trumpId, uint goodsId, uint itemId, EquiptTipsState state)
    {
        // An unknown goodsId opens nothing and leaves the fields as they were.
        if (BaseDataMgr.instance.GetDataById<SysItemVo>(goodsId) is not { } row) return;
        this.trumpId = trumpId;
        itemVo = row;
        this.itemId = itemId;
        State = state;
        OpenView();
    }

    public override void CloseView()
    {
        if (Comparison is { } both) both.CloseView(); else BaseCloseView();
    }

    /// <summary>
    /// Closes this card alone; CloseView would hand over to the comparison while one is open.
    /// </summary>
    public void BaseCloseView() => base.CloseView();

    protected override void Init()
    {
        btn_equip.onClick = _ => TrumpControl.Instance.SendWearPetEquip(trumpId, itemId);
        btn_remove.onClick = _ => TrumpControl.Instance.SendRemovePetEquip(trumpId, GoodsId);
        btn_melting.onClick = _ => Compose();
        // Added after the actions, so that a request goes out before the tip closes; btn_close has
        // no other action.
        foreach (var button in (Button[])[btn_equip, btn_remove, btn_melting, btn_close]) button.onClick += _ => CloseView();
    }

    protected override void HandleAfterOpenView()
    {
        item.ShowKind(GoodsId);
        lab_name.Text = itemVo.name.InQuality(itemVo.color);
        lab_parts.Text = Word("EquiptTipsView_3100") + GoodsConst.GetPetEquipPosName(itemVo.subtype);
        // Only the first pair in the attr text is shown; without one the label is empty.
        lab_attr.Text = StringUtils.GetArrayStringToInt2(itemVo.attr) is [[var type, var value, ..], ..]
            ? VoUtils.PlainAttribute(type, (ulong)value, "：", needHitBase: true) : "";
        lab_desc.Text = itemVo.desc;
        lab_count.Text = $"{TrumpEquipMode.Instance.GetPetEquipCount(GoodsId)}";
        UpdateBtnGroup();
        // In an open comparison the worn card hides its close button, as the one on the other card
        // serves both.
        btn_close.SetActive(State != EquiptTipsState.BagShowCompare || Comparison == null);
        var opened = openCallBack;
        // Cleared before the call, so that a callback which sets another one does not lose it.
        openCallBack = null;
        opened?.Invoke();
    }

    private void UpdateBtnGroup()
    {
        // EquipListShow counts as acting too, but offers remove in place of equip.
        var acts = State is not (EquiptTipsState.NoBtns or EquiptTipsState.BagShowCompare);
        var composes = acts && TrumpEquipMode.Instance.GetPetEquipComposite(GoodsId, !IsWorn) != null;
        lab_cur.SetActive(State == EquiptTipsState.BagShowCompare);
        btn_equip.SetActive(acts && !IsWorn);
        btn_remove.SetActive(IsWorn);
        btn_melting.SetActive(composes);
        btnGrid.Reposition();
        // A glow loaded earlier is switched on or off; a new one is loaded only for a worn piece
        // that can be made into something.
        if (btn_melting.FindChild(Glow) is { } glow) glow.SetActive(composes && IsWorn);
        else if (composes && IsWorn) loadEffect(btn_melting.Object);
    }

    private void loadEffect(SceneObject parent) => TipEffect.Load(Glow, parent, () => IsOpened && parent.Find(Glow) == null,
        static glow =>
        {
            // FindChild and Find recognise the glow by this name, which keeps a second one from
            // being added.
            glow.Name = Glow;
            glow.Transform.LocalScale = new(1.3f, 1, 1);
        });

    private void Compose()
    {
        var product = BaseDataMgr.instance.getCompositeRelations().GetValueOrDefault(GoodsId);
        // A worn piece is changed on the treasure itself, so the request names the treasure; for
        // one from the bag, a single product is requested through the general composition.
        if (IsWorn) TrumpControl.Instance.SendMelting(trumpId, GoodsId, product);
        else ContractControl.Instance.ReqComposite([new() { gems = [new() { key = product, val = 1 }] }]);
    }
}

/// <summary>A piece from the bag beside the one that the treasure wears in that slot.</summary>
public sealed class PetEquipTipsCompareView : TipComparison<PetEquipTipsCompareView, PetEquipTipsView>
{
    private uint bagGoodsId, itemId, petGoodsId, trumpId;

    public override string url => "UI/Tips/PetEquipTips/PetEquipTipsCompareView.assetbundle";

    public void OpenView(SysItemVo bagGood, uint itemId, PTrump trump)
    {
        bagGoodsId = (uint)bagGood.id;
        this.itemId = itemId;
        trumpId = trump.trumpId;
        // 0 when the treasure wears nothing in that slot.
        petGoodsId = TrumpEquipMode.Instance.GetPetEquip(trump, bagGood.subtype)?.goodsId ?? 0;
        OpenView();
    }

    protected override void Open(PetEquipTipsView bag, PetEquipTipsView worn)
    {
        worn.OpenViewById(trumpId, petGoodsId, 0, EquiptTipsState.BagShowCompare);
        bag.OpenViewById(trumpId, bagGoodsId, itemId, EquiptTipsState.BagShow);
    }
}
