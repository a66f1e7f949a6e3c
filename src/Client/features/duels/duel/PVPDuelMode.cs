namespace com.game.module.Duel;

/// <summary>The ranked duel: the player's record, the match, and the robot that stands in for an opponent.</summary>
public sealed partial class PVPDuelMode : BaseMode<PVPDuelMode>
{
    public const int
        UPDATE_MY_PVP = 1,
        UPDATE_MATCH = 2,
        UPDATE_MATCH_CANCEL = 3,
        UPDATE_MATCH_OK = 4,
        UPDATE_DRAGONCARD = 5,
        UPDATE_RANK = 6,
        UPDATE_START = 7,
        UPDATE_ISOPEN = 8,
        UPDATE_RANK_CROSS = 9,
        UPDATE_MOPUP_STATE = 10;

    private const int Feature = UIGuideConst.UI_GUIDE_PVPDUEL;

    public enum MopUpState : byte { No, Ing, Over }

    public enum MopUpOpr : byte { Confirm = 1, Cancel }

    public PvpDuelPanelInfoMsg_36_1? MyInfo { get; set { field = value; DataUpdate(UPDATE_MY_PVP); } }
    public List<PPvpDuelRank>? Rank { get; set { field = value; DataUpdate(UPDATE_RANK); } }

    /// <summary>The page of the ranking of all worlds that came last.</summary>
    public PvpDuelCrossRankMsg_36_13? RankCross { get; set { field = value; DataUpdate(UPDATE_RANK_CROSS); } }

    public uint DragonCard { get; set { field = value; DataUpdate(UPDATE_DRAGONCARD); } }
    public MopUpState mopUpState { get; set { field = value; DataUpdate(UPDATE_MOPUP_STATE); } }
    public PvpDuelBattleResultMsg_36_9? Result { get; private set; }

    public byte EnemyJob { get; private set; }
    public string EnemyName { get; private set; } = "";

    /// <summary>A match has been asked for, and its fight has not begun.</summary>
    public bool NeedWaiting { get; set; }

    public bool AutoMatchNext { get; set; }

    /// <summary>Duels are being fought, and the player is old enough.</summary>
    public override bool ShowTips => base.ShowTips && OpenLevelLimitManager.CheckOpenState(Feature, false);

    public void ApplyMyPVPInfo() => Send(Module_36.write_36_1());
    public void GetTopRank() => Send(Module_36.write_36_4());

    /// <summary>For scripts: the ranking of all worlds opens when the page has come. It asks for what it shows by itself.</summary>
    public void GetCrossRank(byte page) =>
        Lifetimes.Player.Ask<PvpDuelCrossRankMsg_36_13>(Module_36.write_36_13(page), static _ => PVPDuelRankCrossView.Instance.OpenView());

    public void ApplyFight() => Send(Module_36.write_36_10());
    public void Mopup(MopUpOpr mopUpOpr) => Send(Module_36.write_36_14((byte)mopUpOpr));
    public void SendResult(PkResult pkResult) => Send(Module_36.write_36_16((byte)pkResult));

    public void ApplyMatch(bool _isMatch)
    {
        NeedWaiting = _isMatch;
        Send(_isMatch ? Module_36.write_36_5() : Module_36.write_36_6());
    }

    public void UpdateOpen(bool isOpen)
    {
        base.ShowTips = isOpen;
        if (isOpen) ExperienceMode.Instance.OpenActivityOpenHintView(Feature, () => ShowTips);
        TellHub();
        DataUpdate(UPDATE_ISOPEN);
    }

    [At(LevelGained.RunningActivities)]
    private void TellHub() =>
        ExperienceMode.Instance.DataUpdateWithParam(ExperienceMode.UPDATE_EXPERIENCE_BTN_STATE, new ExperienceActBtnUpdateEvent(Feature, ShowTips));

    public void UpdateMatching(bool isMatching)
    {
        NeedWaiting = isMatching;
        DataUpdate(isMatching ? UPDATE_MATCH : UPDATE_MATCH_CANCEL);
    }

    public void UpdateMatchOk(byte job, string name)
    {
        EnemyJob = job;
        EnemyName = DuelFight.NameOr(name);
        DataUpdate(UPDATE_MATCH_OK);
    }

    public void UpdateResult(PvpDuelBattleResultMsg_36_9 result)
    {
        DuelFight.Stop();
        NeedWaiting = false;
        Result = result;
        AutoMatchNext = true;
        PvPDuelResultView.Instance.OpenView();
    }

    [At(EnterWild.Duel)]
    public void OnEnterCity()
    {
        if (AutoMatchNext) Timers.After(1, MatchNext);
    }

    /// <summary>Without the lobby the wish stays for a later arrival.</summary>
    private void MatchNext()
    {
        if (!AutoMatchNext || PVPDuelView.Existing is not { IsOpened: true }) return;
        AutoMatchNext = false;
        if (ShowTips) ApplyMatch(true);
    }
}
