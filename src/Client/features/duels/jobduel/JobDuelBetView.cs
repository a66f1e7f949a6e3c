namespace com.game.module.JobDuel;

/// <summary>The bracket of a calling's finals, and diamonds on who will win the next match.</summary>
public sealed partial class JobDuelBetView : WindowView<JobDuelBetView>
{
    private const byte StillFighting = 1, FirstStage = 3;
    private static readonly ushort[] betCounts = [1, 2, 5, 10];

    [Child] private Button btn_bet;
    [Child("betCount/btnLeft")] private Button btn_left;
    [Child("betCount/btnRight")] private Button btn_right;
    [Child("allDiam")] private Label labAllDiam;
    [Child("diam")] private Label labCurDiam;
    [Child("betCount")] private Label labBetCount;
    [Child("countdown")] private Label labCountdown;
    [Child] private SceneObject job, list;
    [Child] private RowList function;

    /// <summary>By the stage times ten, plus the place within it.</summary>
    private readonly Dictionary<int, JobDuelBetItem> items = [];

    private PJobDuelVs? curJobDuelVs;
    private byte curJob, curSection;
    private int betCountIndex;

    public override string url => "UI/JobDuel/JobDuelBetView.assetbundle";
    public override int panelID => UIGuideConst.UI_JOBDUEL_BET;

    private static JobDuelMode Mode => JobDuelMode.Instance;
    private static JobDuelControl Control => JobDuelControl.Instance;

    private int Bracket => JobDuelMode.GetVsTableIndex(curJob, curSection);

    private long Price => curJobDuelVs == null ? 0
        : betCounts[betCountIndex]
            * (BaseDataMgr.instance.GetDataById<SysPriceVo>(PriceConst.JobDuelStake)?.diam.ElementAtOrDefault(FirstStage - curJobDuelVs.type) ?? 0);

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, Hear);

    protected override void Init()
    {
        btn_bet.onClick = _ => OnBet();
        btn_left.onClick = _ => ChangeMultiple(-1);
        btn_right.onClick = _ => ChangeMultiple(1);
        foreach (var place in list.Children) items[int.Parse(place.Name)] = new(place, chosen => OnVsItemSelect(chosen.data));
        OnVsItemSelect(null);
        Mode.InitHeadTab(job, chosen => Select(chosen, curSection));
        Mode.InitJobDuelTab(function, chosen => Select(curJob, chosen));
    }

    /// <summary>The bracket that is known may be that of an earlier stage.</summary>
    protected override void AskServer()
    {
        Mode.VsTable.Clear();
        AskForBracket();
    }

    protected override void HandleAfterOpenView() => CountDown();

    private void Hear(object sender, int code, object? param)
    {
        switch (code)
        {
            case JobDuelMode.UPDATE_VSTABE when Mode.VsTable.TryGetValue(Bracket, out var finalists): UpdateVsTabe(finalists); break;
            case JobDuelMode.UPDATE_VSBET: UpdateVsBet(); break;
            case JobDuelMode.UPDATE_TOTAL_BET_TIMES when curJobDuelVs is { type: <= FirstStage }: labAllDiam.Text = $"{param}"; break;
            case JobDuelMode.UPDATE_STATE:
                AskServer();
                CountDown();
                break;
        }
    }

    private void CountDown() => WhileOpen.CountDown(labCountdown, Mode.stateEndTime, TimeUtil.GetCountdown);

    /// <summary>The old bracket goes at once, so that no bet can name one of its finalists.</summary>
    private void Select(byte calling, byte section)
    {
        curJob = calling;
        curSection = section;
        Mode.Page = 0;
        UpdateVsTabe([]);
        if (isInited) AskForBracket(); // while the tabs are made, each of them speaks
    }

    private void AskForBracket()
    {
        if (curJob != 0 && curSection != 0) Control.GetVsTable(curJob, curSection);
    }

    private void UpdateVsTabe(List<PJobDuelVs> finalists)
    {
        foreach (var place in items.Values) place.Clear();
        foreach (var finalist in finalists) items.GetValueOrDefault(finalist.type * 10 + finalist.index)?.SetData(finalist);
        OnVsItemSelect(items.Values.FirstOrDefault(static place => place.toggle.Value)?.data);
        UpdateVsBet();
    }

    private void UpdateVsBet()
    {
        foreach (var bet in Mode.VsBet.GetValueOrDefault(Bracket) ?? [])
            if (items.GetValueOrDefault(bet.type * 10 + bet.index) is { data: not null } place) place.SetBet(bet);
    }

    private void OnVsItemSelect(PJobDuelVs? finalist)
    {
        var mayBet = finalist?.state == StillFighting && Mode.state == JobDuelState.finalsBet;
        curJobDuelVs = finalist;
        labAllDiam.Text = "0";
        btn_bet.isEnabled = mayBet;
        btn_left.isEnabled = btn_right.isEnabled = finalist != null;
        labCountdown.Object.SetActive(mayBet);
        if (finalist is not { type: 0 }) labCurDiam.Text = $"{Price}";
        if (finalist is { type: > 0 }) Control.SeeTotalBet(curJob, curSection, finalist.type, finalist.index);
    }

    private void ChangeMultiple(int step)
    {
        betCountIndex = Math.Clamp(betCountIndex + step, 0, betCounts.Length - 1);
        labBetCount.Text = $"{betCounts[betCountIndex]}";
        labCurDiam.Text = $"{Price}";
    }

    private void OnBet()
    {
        if (curJobDuelVs is not { } finalist) return;
        var calling = curJob;
        var section = curSection;
        var times = betCounts[betCountIndex];
        WhileOpen.Ask(Word("JobDuelBetView_100", $"[FED600]{Price}[-]", $"[09C600]{Verbatim(finalist.name)}[-]"),
            () => Control.Bet(calling, section, finalist.type, finalist.index, times), tick: ConfirmCommands.JOB_DUEL_BET);
    }
}
