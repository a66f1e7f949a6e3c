using static com.game.module.DragonSpirit.DragonSpiritMode;
using TipsState = com.game.module.DragonSpirit.DragonSpiritEquiptTipsView.EquiptTipsState;

namespace com.game.module.DragonSpirit;

/// <summary>The dragon spirit's page of the character window: its ten places, and what their pieces give together.</summary>
[InTemplate(RoleView.Template, nameof(RolePage.DragonSpirit))]
public sealed partial class DragonSpiritView : BaseView<DragonSpiritView>
{
    [Child("Equipt/{0}", WornPlaces.Count, From = 1)] private ItemContainer[] equipList;
    [Child] private Button btn_change;
    [Child] private Button btn_suosou;
    [Child] private SceneObject dragonSpiritTips;
    [Child("dragonSpiritTips/window/btn_close")] private Button closeSummary;
    [Child("dragonSpiritTips/panel/attrs")] private RowList attrs;

    public override int panelID => UIGuideConst.UI_DRAGONSPIRIT;

    private static DragonSpiritMode Mode => DragonSpiritMode.Instance;

    /// <summary>A piece under one that has become too plain stays where it is, but gives nothing.</summary>
    private static IEnumerable<PGoods> Awake => Mode.DragonSpiritEquipList.Where(static piece => IsUnlocked(PlaceOf(piece)));

    public void UpdateEquipInfo()
    {
        Mode.isUp = Places.Any(Mode.CanImprove);
        foreach (var (place, slot) in Places.Zip(equipList))
        {
            slot.ShowQuietly(Mode.PieceAt(place));
            slot.SetActive("suo", !IsUnlocked(place));
            slot.SetActive("jiantou", Mode.CanImprove(place));
        }
        ResetPropertys(GetPropertys());
    }

    public GearSums GetPropertys() => GearAttributes.Sum(Awake);

    public void ResetPropertys(GearSums sums)
    {
        attrs.Show(GearAttributes.Lines(sums, exactShares: true), (row, line) => row.Text("", setAttrTextColor(line.Name, line.Value)));
        attrs.ScrollToStartIfNew();
    }

    public string setAttrTextColor(string attrName, string attrValue) => ColorConst.Color1Text($"{attrName}：{attrValue}");

    public uint FightValue() => (uint)Awake.Sum(static piece => FightValueCC(piece));

    protected override void Init()
    {
        foreach (var (place, slot) in Places.Zip(equipList))
        {
            slot.onClick = _ => onEquipClicked(place);
            slot.FindInChild<Label>("place")!.Text = GoodsConst.GetEquipPosName(place);
        }
        btn_change.SetActive(OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_DragibVien, false));
        btn_change.onClick = _ => RoleView.Instance.SwitchDragonPage(RoleView.VeinPage);
        btn_suosou.onClick = _ => dragonSpiritTips.SetActive(true);
        closeSummary.onClick = _ => dragonSpiritTips.SetActive(false);
        InitChoice();
    }

    protected override void HandleAfterOpenView()
    {
        dragonSpiritTips.SetActive(false);
        choicequiptip.SetActive(false);
    }

    protected override void Fill()
    {
        UpdateEquipInfo();
        btn_change.SetActive(RedDots.Node, DragonVienMode.Instance.ShowTips);
    }

    protected override void HandleBeforeCloseView() => DragonSpiritEquiptTipsView.Existing?.CloseView();

    private void onEquipClicked(byte place)
    {
        if (Mode.PieceAt(place) is { } piece) DragonSpiritEquiptTipsView.Instance.OpenView(piece, IsUnlocked(place) ? TipsState.EquipListShow : TipsState.NoBtns);
        else if (IsUnlocked(place)) OfferFor(place);
        else MessageManager.Show(Word("DragonSpiritView_100"));
    }
}
