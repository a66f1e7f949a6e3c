namespace com.game.module.Equipment;

/// <summary>The player's outfits: what each holds and gives, and the pieces in the bag that could go into it.</summary>
[Guide(UIGuideConst.UI_EQUIPSETVIEW)]
public sealed partial class EquipSetView : WindowView<EquipSetView>
{
    private const int FirstSet = 1, WornSlots = 11, BagSlots = 30;

    [Child] private Button btn_use, btn_suit, btn_atts, btn_close;
    [Child] private SceneObject suitTips, attsTips;
    [Child("suitTips/btn_close")] private Button closeSuit;
    [Child("suitTips/nosuittxt")] private Label SuitNoTxt;
    [Child("attsTips/btn_close")] private Button closeAtts;
    [Child("attsTips/ScrolView")] private ScrollView attsScroll;
    [Child("attsTips/ScrolView/txt")] private Label attsText;
    [Child("equipList/{0}", WornSlots, From = 1)] private ItemContainer[] equipList;
    [Child("bagList/{0}", BagSlots)] private ItemContainer[] bagList;

    public override string url => "UI/Role/EquipSetView.assetbundle";
    public override int panelID => UIGuideConst.UI_EQUIPSETVIEW;

    /// <summary>The set on show, from 1. A piece that is put on meanwhile goes into it.</summary>
    public byte curEquipSet { get; private set; }

    private static RoleMode Role => RoleMode.Instance;

    private IEnumerable<PGoods> Pieces => Role.equipList.Where(piece => piece.set == curEquipSet);

    protected override void Init()
    {
        curEquipSet = MeVo.instance.EquipSet;
        btn_close.onClick = _ =>
        {
            CloseView();
            RoleView.Instance.OpenView();
        };
        btn_use.onClick = _ => EquipSetControl.Instance.SwitchEquip(curEquipSet);
        SuitNoTxt.Text = $"[7c7c7c]{Word("RolePropView_100")}[-]";
        btn_suit.onClick = _ => suitTips.SetActive(true);
        closeSuit.onClick = _ => suitTips.SetActive(false);
        btn_atts.onClick = _ => ShowCurAtts();
        closeAtts.onClick = _ => attsTips.SetActive(false);
    }

    protected override void Fill()
    {
        UpdateTab();
        UpdateBtnUse();
        UpdateEquipList();
        UpdateBagList();
    }

    private void UpdateBtnUse() => btn_use.SetActive(curEquipSet != MeVo.instance.EquipSet);

    private void UpdateEquipList()
    {
        foreach (var (index, slot) in equipList.Index())
        {
            var piece = Pieces.LastOrDefault(worn => VoUtils.GetEquiptVo(worn) is { } row && GoodsConst.EquipVoPos2Index(row.pos) == index);
            slot.setTipsActive(false);
            slot.Clear();
            if (piece != null) slot.ShowWorn(piece, Role.GetEquipPos(piece.pos));
            slot.FindInChild<Label>("pos")!.Text = piece == null ? GoodsConst.GetEquipIndexName(index) : "";
            slot.Get<BoxCollider>()!.Enabled = piece != null;
            slot.onClick = piece == null ? null : _ => onEquipClicked(piece, slot);
        }
    }

    private void UpdateBagList()
    {
        var wearable = GoodsMode.Instance.GetEquipListInBag().FindAll(static piece => !IdentifyPGoods.CanAndNotIdentify(piece));
        foreach (var (index, slot) in bagList.Index())
        {
            var piece = wearable.ElementAtOrDefault(index);
            slot.ShowQuietly(piece);
            slot.Get<BoxCollider>()!.Enabled = piece != null;
            slot.onClick = piece == null ? null : _ => OnBagItemClick(piece);
        }
    }

    /// <summary>Only the spare sets give their pieces back.</summary>
    private void onEquipClicked(PGoods piece, ItemContainer slot)
    {
        var (tips, set) = (EquiptTipsView.Instance, curEquipSet);
        if (set != FirstSet)
            tips.AddFuncBtns(Word("EquipSetView_100"), _ =>
            {
                tips.CloseView();
                Equip1Control.Instance.requestTakeOffEquip(piece.id, set);
            });
        var state = set == FirstSet ? EquiptTipsState.EquipListShow : EquiptTipsState.FuncBtns;
        tips.OpenViewByVo(piece, state, PopupRule.A_AutoRule, slot.Object, equipPos: Role.GetEquipPos(piece.pos));
    }

    private void OnBagItemClick(PGoods piece)
    {
        if (VoUtils.GetEquiptVo(piece) is not { } row) return;
        if (Role.getEquipByPos((uint)row.pos, curEquipSet) != null) EquiptTipsCompareView.Instance.OpenView(piece, curEquipSet);
        else EquiptTipsView.Instance.OpenViewByVo(piece, EquiptTipsState.BagShow, PopupRule.B_ManualRule);
    }

    private void ShowCurAtts()
    {
        attsText.Text = new SetAttributes(Pieces).Text is { Length: > 0 } sums ? sums : Word("EquipSetView.Bare");
        attsTips.SetActive(true);
        attsScroll.ResetPosition();
    }
}
