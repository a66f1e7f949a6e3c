namespace com.game.module.SevenDays;

/// <summary>The window of the first week: days at the side, each with its contest and its categories of tasks. It opens where something can be claimed.</summary>
[Guide(UIGuideConst.UI_GIFT_SEVENDAY)]
public sealed partial class GiftSevenDayView : WindowView<GiftSevenDayView>
{
    private const int Days = 7;

    [Child("left/{0}", Days, From = 1)] private Toggle[] leftToggle;
    [Child("type")] private RowList types;

    private List<SysSevenDayVo> sDayVos = [];

    public int curDay { get; private set; }
    public uint curType { get; private set; }

    public override string url => "UI/GiftSevenDay/GiftSevenDayView.assetbundle";
    public override int panelID => UIGuideConst.UI_GIFT_SEVENDAY;

    private static GiftSevenDayMode Mode => GiftSevenDayMode.Instance;

    /// <summary>The chosen day's tabs: the keys of its contest and of its categories, with their titles.</summary>
    private OrderedDictionary<uint, string> Categories
    {
        get
        {
            var contest = GiftSevenDayMode.ContestOf(curDay);
            OrderedDictionary<uint, string> tabs =
                new() { [contest] = RankMode.Instance.m_AcitivitysDicSpecial.GetValueOrDefault(contest)?.rankName ?? Word("GiftSevenDayView_400") };
            foreach (var row in sDayVos.Where(row => row.type == curDay)) tabs[row.subtype] = row.name;
            return tabs;
        }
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
        types.Show(Categories, (tab, category) =>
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
        OnTypeChange(WaitingCategory() is not 0 and var waiting ? waiting : Categories.GetAt(0).Key);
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

    protected override void AskServer() => RankControl.Instance.Send20_2();

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(RankMode.Instance, LeaveContest, RankMode.UPDATE_SERVER_ACTIVITY_GOAL);
        AutoJump(true);
    }

    protected override void Fill()
    {
        UpdateInfo();
        UpdateLefthhhd();
        UpdateSevenDayShow();
        DailyRewards();
    }

    protected override void HandleBeforeCloseView() => TopListActivitiesInfoView.Existing?.CloseView();

    /// <summary>Once its goal's reward has been taken, on to what else can be claimed.</summary>
    private void LeaveContest()
    {
        if (curType > RankMode.Contests && !Mode.HasReward(curDay, curType)) AutoJump(false);
    }

    private uint WaitingCategory() => Categories.Keys.FirstOrDefault(key => Mode.HasReward(curDay, key));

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
