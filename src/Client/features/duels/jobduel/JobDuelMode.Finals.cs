namespace com.game.module.JobDuel;

// The brackets, the player's bets on them, and the player's own match.
public sealed partial class JobDuelMode
{
    /// <summary>The states of the own match.</summary>
    public const byte Announced = 1, CalledIn = 2;

    private const byte Won = 1, Final = 1, SemiFinal = 2;

    /// <summary>By <see cref="GetVsTableIndex"/>.</summary>
    public Dictionary<int, List<PJobDuelVs>> VsTable { get; } = [];
    public Dictionary<int, List<PJobDuelBet>> VsBet { get; } = [];

    public JobDuelMyVsMsg_102_15? MyVsData { get; private set; }
    public Deadline MyVsTime { get; private set; }

    public bool IsShowBet => state is >= JobDuelState.finalsShow and <= JobDuelState.finalsing
        && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_JOBDUEL_BET, false);
    public bool isOpenMyVs => MyVsData != null && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_JOBDUEL_FINALS, false);

    public static int GetVsTableIndex(byte job, byte section) => job * 100 + section;

    /// <summary>Tells of a bracket that is known already.</summary>
    public bool TryUpdateVsTable(byte job, byte section)
    {
        if (!VsTable.ContainsKey(GetVsTableIndex(job, section))) return false;
        DataUpdateWithParam(UPDATE_VSTABE, VsTable);
        return true;
    }

    public void OnVsTable(JobDuelVsTableMsg_102_12 msg)
    {
        VsTable[GetVsTableIndex(msg.job, msg.section)] = msg.list;
        DataUpdateWithParam(UPDATE_VSTABE, VsTable);
    }

    public void UpdateBet(JobDuelBetMsg_102_13 msg)
    {
        var key = GetVsTableIndex(msg.job, msg.section);
        if (!msg.isUpdate || !VsBet.TryGetValue(key, out var bets)) VsBet[key] = bets = [];
        foreach (var bet in msg.list)
        {
            bets.RemoveAll(old => old.type == bet.type && old.index == bet.index);
            bets.Add(bet);
        }
        DataUpdateWithParam(UPDATE_VSBET, VsBet);
    }

    public void OnMyVs(JobDuelMyVsMsg_102_15? msg)
    {
        MyVsData = msg;
        MyVsTime = Deadline.In(msg?.countdown ?? 0, ClockKind.Real);
        ExperienceMode.Instance.UpdateActBtn(UIGuideConst.UI_JOBDUEL_FINALS, isOpenMyVs);
        if (msg == null) JobDueFinalsView.Existing?.CloseView();
        else if (msg.state == CalledIn) Lifetimes.Map.Ask(Word("JobDuelMode_100"), JobDuelControl.Instance.IntoMyVs).While(() => MyVsData?.state == CalledIn);
    }

    /// <summary>Who is still in the finals is called again at the return.</summary>
    [At(Reconnecting.JobDuel)]
    private void ForgetMyVs() => OnMyVs(null);

    /// <summary>A match can be lost by staying away. Then there is no fight to show a panel in, and no map to leave.</summary>
    public void OnVsBattleResult(byte type, byte result)
    {
        OnMyVs(null);
        var text = (result == Won, type) switch
        {
            (true, Final) => Word("JobDuelMode_200"),
            (true, _) => Word("JobDuelMode_300", type == SemiFinal ? "" : Word("JobDuelMode.Semi")),
            (false, Final) => Word("JobDuelMode_400"),
            (false, _) => Word("JobDuelMode_500", Word(type == SemiFinal ? "JobDuelMode_600" : "JobDuelMode_700")),
        };
        if (MapParser.Instance.IsJobDuel) JobDuelResultView.Instance.OpenView(result, text);
        else MessageManager.Show(text);
    }
}
