namespace com.game.module.SevenDays;

/// <summary>The window of the first week: days at the side, each with its contest and its categories of tasks. It opens where something can be claimed.</summary>
[Guide(UIGuideConst.UI_GIFT_SEVENDAY)]
public sealed partial class GiftSevenDayView : WindowView<GiftSevenDayView>
{
    private const int Days = 7;

    [Child("left/{0}", Days, From = 1)] private Toggle[] leftToggle;
    [Child("type")] private RowList types;

    /// <summary>The chosen day's tabs: keys of categories and contests, and their titles.</summary>
    private readonly OrderedDictionary<uint, string> categories = [];
    private List<SysSevenDayVo> sDayVos = [];

    public int curDay { get; private set; }
    public uint curType { get; private set; }

    public override string url => "UI/GiftSevenDay/GiftSevenDayView.assetbundle";
    public override int panelID => UIGuideConst.UI_GIFT_SEVENDAY;

    private static GiftSevenDayMode Mode => GiftSevenDayMode.Instance;

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(RankMode.Instance, Refresh, RankMode.UPDATE_SERVER_ACTIVITY, RankMode.UPDATE_SERVER_ACTIVITY_GOAL);
        WhileOpen.Listen(Mode, DataUpdatedWithParam);
    }

    public void DataUpdatedWithParam(object sender, int code, object? param)
    {
        if (code == GiftSevenDayMode.UPDATE_IINFO) Refresh();
        else if (code == GiftSevenDayMode.UPDATE_DAILY_REWARD) DailyRewards();
    }

    /// <summary>Locks the days that are still to come.</summary>
    public void UpdateInfo()
    {
        foreach (var (i, tab) in leftToggle.Index())
        {
            var hasBegun = tab.Get<BoxCollider>()!.Enabled = Mode.HasBegun(i + 1);
            tab.FindChild("disable")!.SetActive(!hasBegun);
        }
    }

    /// <summary>The dots of the days, and the chosen day's tabs with theirs.</summary>
    public void UpdateLefthhhd()
    {
        foreach (var (i, tab) in leftToggle.Index()) tab.FindChild(RedDots.Node)!.SetActive(Mode.HasReward(i + 1));
        var contest = GiftSevenDayMode.ContestOf(curDay);
        categories.Clear();
        categories[contest] = RankMode.Instance.m_AcitivitysDicSpecial.GetValueOrDefault(contest)?.rankName ?? Word("GiftSevenDayView_400");
        foreach (var row in sDayVos.Where(row => row.type == curDay)) categories[row.subtype] = row.name;
        types.Show(categories, (tab, category) =>
        {
            tab.Text("label", category.Value);
            tab.Show(RedDots.Node, Mode.HasReward(curDay, category.Key));
            tab.OnClick(() => Choose(category.Key));
        });
    }

    /// <summary>To a tab with something to claim: in the chosen day if it has one, else in the first day that has.</summary>
    public void AutoJump(bool isopenview)
    {
        if (!isopenview && WaitingCategory() is not 0 and var waiting) Choose(waiting);
        else if (Enumerable.Range(1, Days).FirstOrDefault(Mode.HasReward) is not 0 and var day) OnLeftChange(day);
        else if (isopenview) OnLeftChange(1);
    }

    /// <summary>Then on to what else can be claimed.</summary>
    public void Claim(ushort task) => WhileOpen.Ask<GiftGetSevenDayRewardMsg_29_64>(Module_29.write_29_64(task), _ => AutoJump(false));

    public void OnLeftChange(int day)
    {
        if (day == curDay) return;
        curDay = day;
        leftToggle[day - 1].Value = true;
        UpdateLefthhhd();
        OnTypeChange(WaitingCategory() is not 0 and var waiting ? waiting : categories.GetAt(0).Key);
    }

    protected override void Init()
    {
        sDayVos = [.. BaseDataMgr.instance.GetDataListByType<SysSevenDayVo>()];
        TopListActivitiesInfoView.Instance.HostIn(activity);
        foreach (var (i, tab) in leftToggle.Index())
            tab.OnChange.Add(() =>
            {
                if (tab.Value && i + 1 != curDay) Enter(i + 1);
            });
    }

    protected override void HandleAfterOpenView()
    {
        RankControl.Instance.Send20_2();
        UpdateInfo();
        DailyRewards();
        AutoJump(true);
    }

    protected override void HandleBeforeCloseView() => TopListActivitiesInfoView.Existing?.CloseView();

    private uint WaitingCategory() => categories.Keys.FirstOrDefault(key => Mode.HasReward(curDay, key));

    private void Refresh()
    {
        UpdateInfo();
        UpdateLefthhhd();
        UpdateSevenDayShow();
    }

    private void Choose(uint key)
    {
        if (key != curType) OnTypeChange(key);
    }

    /// <summary>A locked tab takes no click, but a guide or a script may switch it on.</summary>
    private void Enter(int day)
    {
        if (Mode.HasBegun(day))
        {
            OnLeftChange(day);
            return;
        }
        MessageManager.Show(leftToggle[day - 1].FindInChild<Label>("label")!.Text + Word("GiftSevenDayView_100"));
        leftToggle[curDay - 1].Value = true;
    }
}
