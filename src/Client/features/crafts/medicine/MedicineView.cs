namespace com.game.module.Medicine;

/// <summary>The kinds with their levels, and what the bag holds of the chosen one.</summary>
[InTemplate(PracticeMainView.Template, "Medicine")]
public sealed partial class MedicineView : BaseView<MedicineView>
{
    private const uint SourcesOfMedicine = 5;

    [Child("left/content/grid")] private RowList kinds;
    [Child("right/content/grid")] private RowList doses;
    [Child("right/btn_absorb")] private Button btn_absorb;
    [Child("right/txt1")] private Label power;

    /// <summary>0 until one is chosen.</summary>
    private byte selectType;

    private static MedicineMode Mode => MedicineMode.Instance;
    private static List<PMedicine> Kinds => Mode.medicineInfos ?? [];

    public void setSelectedType(byte type) => selectType = type;

    /// <summary>For the tutorial: brings a kind into view.</summary>
    public UIWidgetContainer? CheckGuideButton(byte type)
    {
        if (RowOf(type) is not { } row) return null;
        kinds.ScrollTo(row.Index);
        return row.Get<UIWidgetContainer>("");
    }

    /// <summary>Shows what the last upgrade has brought.</summary>
    public void UpdateOne()
    {
        Fill();
        if (Mode.oldMedicine is not { } before || Mode.GetMedicineByType(before.type) is not { } now) return;
        var gain = MedicineLeftItem.ValueOf(now) - MedicineLeftItem.ValueOf(before);
        if (gain > 0) RowOf(now.type)?.showAttrAdd($"+{gain}");
    }

    public static List<MedicineItemInfo> GetMedicineItems(List<PGoods> goods) =>
    [
        .. from stack in goods
        group stack by stack.goodsId into same
        let row = BaseDataMgr.instance.getGoodsVo(same.Key)!
        select new MedicineItemInfo(same.Key, row.other, row.name, same.Sum(static stack => stack.count)),
    ];

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, UpdateOne, MedicineMode.UPDATE_MEDICINE);

    protected override void Init() => btn_absorb.onClick = _ => TakeAll();

    private void TakeAll()
    {
        if (Mode.GetMedicineByType(selectType) is not { } kind) return;
        if (MedicineMode.InBag(selectType).Count == 0)
        {
            var dose = BaseDataMgr.instance.getMedicineVoList(selectType)?.icon ?? 0; // a kind has the picture of its dose
            GoodsGuideToGetView.Instance.OpenForSort(SourcesOfMedicine, dose);
        }
        else
        {
            Mode.CheckUpgradeMedicine(kind, selectType, out _, out _, out _, showTips: true); // the others may still take some
            MedicineControl.Instance.medicineOnekeyUpgrade();
        }
    }

    protected override void Fill()
    {
        power.Text = Word("MedicineView_100") + Mode.totalFightValue;
        kinds.Show(Kinds, (MedicineLeftItem row, PMedicine kind) =>
        {
            row.SetMedicineInfo(kind);
            row.OnClick(() => Select(kind.type));
        });
        Select(selectType == 0 && Kinds is [var first, ..] ? first.type : selectType);
        var waiting = updateCallback;
        updateCallback = null;
        waiting?.Invoke();
    }

    private void Select(byte type)
    {
        selectType = type;
        kinds.Selected = Kinds.FindIndex(kind => kind.type == type);
        btn_absorb.Object.SetActive(Mode.GetMedicineByType(type)?.lvl < MedicineMode.MaxLevel);
        doses.Show(GetMedicineItems(MedicineMode.InBag(type)), static (MedicineRightItem row, MedicineItemInfo dose) => row.SetItemInfo(dose));
        btn_absorb.label!.Text = Word(doses.Count == 0 ? "MedicineView_800" : "MedicineView_700");
    }

    private MedicineLeftItem? RowOf(byte type) => Kinds.FindIndex(kind => kind.type == type) is >= 0 and var index && isInited ? (MedicineLeftItem)kinds[index] : null;
}
