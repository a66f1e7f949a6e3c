namespace com.game.module.FightAwake;

/// <summary>The stages of the spirit, and the eight slots of the selected one around its figure.</summary>
[InTemplate(FightAwakeNewView.Template, "MainImpressView/ImpressView")]
public sealed partial class ImpressView : BaseView<ImpressView>
{
    [Child("left/grid")] private RowList stageList;
    [Child("modelContianer")] private ModelStage figure;
    [Child("ItemAll")] private SceneObject slotRing;
    [Child] private Label FightAwakeLvl;
    [Child] private Button btn_ShowAll;
    [Child] private SceneObject AllImpressView;
    [Child("AllImpressView/btn_close")] private Button btn_hideAll;
    [Child("AllImpressView/ScrollView/Grid")] private RowList kinds;

    private ImpressItemLeft[] ImpressItemLeftList = [];

    /// <summary>Those reached come first.</summary>
    private List<SysFightAwakeVo> stages = [];

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    private static ImpressMode Mode => ImpressMode.Instance;
    private static int Reached => FightAwakeMode.Instance.Now.Stage;

    public void UpdateSelect()
    {
        foreach (var (i, slot) in ImpressItemLeftList.Index()) slot.Mark(i + 1 == Mode.currentPos);
    }

    protected override void Init()
    {
        ImpressItemLeftList = [.. slotRing.Children.Select((slot, i) => new ImpressItemLeft(slot, () => SelectSlot(i + 1)))];
        btn_ShowAll.onClick = _ => ShowKinds();
        btn_hideAll.onClick = _ => AllImpressView.SetActive(false);
        WireDetail();
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, LeaveEmptySlot, ImpressMode.UPDATE_EQUIP_IMPRESS);

    protected override void HandleAfterOpenView()
    {
        ListStages();
        stageList.ScrollToStartIfNew();
        if (stages is [var first, ..] && Mode.WornBy(first.id) != null) SelectStage(0);
    }

    protected override void Fill()
    {
        ListStages();
        ShowSlots();
        ShowArrows();
    }

    private void ListStages()
    {
        stages = [.. BaseDataMgr.instance.GetDataListByType<SysFightAwakeVo>().OrderBy(static row => (Mode.WornBy(row.id) == null, row.id))];
        stageList.Show(stages, (row, stage) =>
        {
            row.Text("name", stage.name);
            row.Icon("head/icon", $"{stage.icon}");
            row.Get<Sprite>("head/icon").Grey = Mode.WornBy(stage.id) == null;
            row.OnClick(() => SelectStage(row.Index));
        });
    }

    private void SelectStage(int index)
    {
        if (Mode.WornBy(stages[index].id) is not { } worn)
        {
            MessageManager.Show(Word("ImpressView_900"));
            return;
        }
        stageList.Selected = index;
        Mode.CurPFightSpirit = worn;
        LeaveEmptySlot();
        ShowSlots();
        figure.ShowSpirit(stages[index]);
    }

    private void SelectSlot(int pos)
    {
        Mode.currentPos = pos;
        var worn = WornAt(pos);
        UpdateSelect();
        UpdateRightItem(worn);
        if (worn == null) ImpressBagView.Instance.OpenView();
    }

    /// <summary>For the first imprint worn, if there is any. Nothing else moves the player's choice.</summary>
    private static void LeaveEmptySlot()
    {
        if (WornAt(Mode.currentPos) == null && Mode.CurPFightSpirit.list.MinBy(static worn => worn.pos) is { } first) Mode.currentPos = first.pos;
    }

    private void ShowSlots()
    {
        var hasCandidate = Mode.Candidates(Mode.CurPFightSpirit).Any();
        foreach (var (i, (slot, opensAt)) in ImpressItemLeftList.Zip(ImpressMode.SlotStages).Index())
        {
            slot.SetSuo(opensAt > Reached);
            slot.SetDate(WornAt(i + 1), canshowUp: hasCandidate && opensAt <= Reached);
        }
        UpdateSelect();
        UpdateRightItem(WornAt(Mode.currentPos));
        ShowNextOpening();
    }

    private void ShowNextOpening()
    {
        var next = ImpressMode.SlotStages.FirstOrDefault(static stage => stage > Reached);
        FightAwakeLvl.Object.SetActive(next != 0);
        FightAwakeLvl.Text = $"[FF0001]{Word("ImpressView_1000")}{next}{Word("ImpressView_1100")}[-][5b3818]{Word("ImpressView_1200")}[-]";
    }

    private void ShowArrows()
    {
        var open = ImpressMode.SlotStages.Count(static stage => stage <= Reached);
        foreach (var (i, stage) in stages.Index()) stageList[i].Show("Arrow", Mode.WornBy(stage.id) is { } worn && HasNews(worn));

        bool HasNews(PImprintList worn) => worn.list.Count < open && Mode.Candidates(worn).Any() || worn.list.Count <= open && worn.list.Exists(Mode.CanRaise);
    }

    private void ShowKinds()
    {
        AllImpressView.SetActive(true);
        kinds.Show(Imprint.Kinds, static (row, kind) => row.ShowKind(kind.unikey));
        kinds.ScrollToStartIfNew();
    }

    private static PImprint? WornAt(int pos) => Mode.CurPFightSpirit.list.Find(worn => worn.pos == pos);
}
