namespace com.game.module.Relics;

/// <summary>A line of the list of relics.</summary>
public sealed class holyData(SysHolyVo row)
{
    public SysHolyVo sysHoly => row;
    public uint id => row.id;
    public bool have { get; set; }
    public byte isOn { get; set; }
    public ushort lvl { get; set; }
}

/// <summary>The relics' page of the character window: all that there are, and the chosen one on a stage.</summary>
[InTemplate(RoleView.Template, nameof(RolePage.Halidom))]
public sealed partial class HalidomView : BaseView<HalidomView>
{
    [Child("relics/grid")] private RowList itemList;
    [Child("middle/stage")] private ModelStage stage;
    [Child("middle/btn_wear")] private Button btn_wear;
    [Child("middle/btn_wear/label")] private Label lab_wear;
    [Child("middle/btn_FirstDay")] private Button btn_FirstDay;
    [Child("middle/countdown")] private Label countdown;

    /// <summary>A relic keeps the place that it was first given, so that none jumps from under the pointer.</summary>
    private readonly List<holyData> holyDataList = [];

    private holyData? m_CurSelectHoly;

    public event Action? OnSelectChange;

    public override ViewType viewType => ViewType.CityView;
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_HALIDOM;

    private static HalidomMode Mode => HalidomMode.Instance;
    private static HalidomControl Control => HalidomControl.Instance;
    private bool ShowsSleeper => m_CurSelectHoly is { id: HalidomMode.FirstRelic, have: false };

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, OnCast, HalidomMode.UPDATE_CAST);
        WhileOpen.Listen(Mode, Control.GetInfo, HalidomMode.UPDATE_PUTON, HalidomMode.UPDATE_TAKEOFF);
    }

    protected override void Init()
    {
        btn_wear.onClick = _ => OnMainButton();
        btn_FirstDay.onClick = static _ => Control.requestHolyActive(HalidomMode.FirstRelic);
        btn_cast.onClick = _ => Cast(HalidomControl.CastOnce);
        btn_autoCast.onClick = _ => Cast(HalidomControl.CastAll);
    }

    protected override void AskServer() => Control.GetInfo();

    protected override void HandleAfterOpenView()
    {
        UpdateList();
        if (holyDataList is [var first, ..]) Select(first);
        WhileOpen.Every(0.25f, ShowWaking);
    }

    protected override void Fill()
    {
        UpdateList();
        ShowChosen();
    }

    private void UpdateList()
    {
        var rows = BaseDataMgr.instance.GetDataListByType<SysHolyVo>().FindAll(static row => !GameConfig.IsDisplayClose(row.id, DisplayCloseType.Halidom));
        foreach (var held in Mode.holylist ?? [])
            if (rows.Find(row => row.id == held.id) is { } row && EntryOf(row) is var entry)
            {
                entry.have = true;
                entry.isOn = held.isOn;
                entry.lvl = held.lvl;
            }
        foreach (var row in rows) EntryOf(row);
        itemList.Show(holyDataList, UpdateMenu);
    }

    private holyData EntryOf(SysHolyVo row)
    {
        if (holyDataList.Find(entry => entry.id == row.id) is not { } entry) holyDataList.Add(entry = new(row));
        return entry;
    }

    private void UpdateMenu(ListRow row, holyData relic)
    {
        var (slot, icon) = (row.Get<ItemContainer>("slot"), relic.sysHoly.pic);
        var parts = new SlotParts(slot.Object);
        parts.ShowIcon($"{icon}", ItemManager.GetAtlasFromeIconId(icon));
        parts.ShowFrame(relic.have ? (int)relic.sysHoly.qlty : 1);
        slot.IsGray = !relic.have;
        slot.LetClicksThrough();
        row.Text("name", relic.sysHoly.name);
        row.Text("level", relic.lvl == 0 ? "" : $"+{relic.lvl}");
        row.Show("hhhd", relic.have && HalidomMode.IsWorthCasting(relic.id, relic.lvl));
        row.Show("equiped", relic.isOn == 1);
        row.OnClick(() =>
        {
            if (relic != m_CurSelectHoly) Select(relic);
        });
    }

    private void Select(holyData relic)
    {
        var isOther = relic != m_CurSelectHoly;
        m_CurSelectHoly = relic;
        itemList.Selected = holyDataList.IndexOf(relic);
        if (isOther) OnSelectChange?.Invoke();
        ShowChosen();
        stage.Show(ready => Exhibits.Holy(relic.id, ready), new(Angle: 160, Height: 30));
    }

    private void ShowChosen()
    {
        if (m_CurSelectHoly is not { } relic) return;
        ChangeAtt(relic);
        btn_wear.SetActive(!ShowsSleeper);
        btn_FirstDay.SetActive(ShowsSleeper);
        lab_wear.Text = Word(!relic.have ? "HolyView_300" : relic.isOn == 1 ? "HolyView_200" : "HolyView_100");
        ShowWaking();
    }

    private void ShowWaking()
    {
        var left = ShowsSleeper ? Deadline.At(Mode.HolyActiveTime).SecondsLeft : 0;
        countdown.Object.SetActive(left > 0);
        if (left > 0) countdown.Text = Word("GodTreeView_500", TimeUtil.GetTimeHhmmss(left));
        if (ShowsSleeper) btn_FirstDay.isEnabled = Mode.CanWake;
    }

    private void OnMainButton()
    {
        if (m_CurSelectHoly is not { } relic) MessageManager.Show(Word("ClosetChangeView_1500"));
        else if (!relic.have) GoodsGuideToGetView.Instance.OpenTheView(relic.id + HalidomMode.ItemOffset);
        else if (relic.isOn == 1) Control.SetTakeoff(relic.id);
        else Control.setPuton(relic.id);
    }

    private void Cast(byte type)
    {
        if (m_CurSelectHoly is { } relic) Control.HolyCast(relic.id, type);
    }

    private void OnCast()
    {
        Mode.holylist?.Find(held => held.id == m_CurSelectHoly?.id)?.lvl = Mode.lvl; // so that it shows before the next list
        Control.GetInfo();
    }
}
