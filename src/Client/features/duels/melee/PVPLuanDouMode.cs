namespace com.game.module.Melee;

/// <summary>The melee, everybody against everybody: its hours, the day's ranking and the record of the running fight.</summary>
public sealed partial class PVPLuanDouMode : BaseMode<PVPLuanDouMode>
{
    public const int
        UPDATE_RANK_LIST = 1000,
        UPDATE_SELF_INFO = 1002,
        UPDATE_BATTLE_INFO = 1003,
        UPDATE_TITLE = 1004,
        LUANDOU_EXIT = 1005;

    private const byte
        Kills = 1,
        Assists = 2,
        Deaths = 3,
        Fighters = 4,
        Title = 5,
        Score = 6,
        Bonus = 7;

    public List<PPvpLdRank>? rankList { get; private set; }
    public int RankPageMax { get; private set; } = 1;
    public int RankCurrPage { get; set; }

    /// <summary>None outside a fight.</summary>
    public PvpLdRealRecordMsg_59_5? battleInfo { get; set { field = value; DataUpdate(UPDATE_BATTLE_INFO); } }

    public PvpLdSelfInfoMsg_59_3? selfInfo { get; set { field = value; DataUpdate(UPDATE_SELF_INFO); } }

    /// <summary>The last title that kills have earned.</summary>
    public int MyTitle { get; set { field = value; DataUpdate(UPDATE_TITLE); } }

    public Deadline ActOverDate { get; private set; }

    public bool IsActivityTime => !ActOverDate.IsOver;

    public override bool ShowTips
    {
        set
        {
            base.ShowTips = value;
            ExperienceMode.Instance.UpdateActBtn(UIGuideConst.UI_GUIDE_DALUANDOU, value);
        }
    }

    public string GetActTimeRemaining() => $"{ActOverDate.SecondsLeft / 60}:{ActOverDate.SecondsLeft % 60:00}";

    public PPvpLdRank GetSelfRankInfo() => new() { pos = selfInfo!.pos, name = MeVo.instance.Name ?? "", score = selfInfo.score, kill = selfInfo.kill };

    public void UpdateState(bool isOpen, int secondsLeft)
    {
        ActOverDate = Deadline.In(isOpen ? secondsLeft : 0, ClockKind.Server);
        ShowTips = isOpen;
        if (isOpen) ExperienceMode.Instance.OpenActivityOpenHintView(UIGuideConst.UI_GUIDE_DALUANDOU, () => ShowTips);
        else
        {
            MatchingView.Existing?.CloseView();
            DataUpdate(LUANDOU_EXIT);
        }
    }

    public void UpdateRankPage(PvpLdRankMsg_59_2 message)
    {
        if (message.page == 1) rankList = [];
        if (message.page > message.sum) return;
        rankList?.AddRange(message.rank);
        RankPageMax = message.sum;
        RankCurrPage = message.page;
        DataUpdate(UPDATE_RANK_LIST);
    }

    public void UpdateBattleInfo(List<PPvpLdUpdate> changes)
    {
        if (battleInfo is not { } record) return;
        foreach (var change in changes)
            switch (change.type)
            {
                case Kills: record.kill = change.val; break;
                case Assists: record.assist = change.val; break;
                case Deaths: record.dead = change.val; break;
                case Fighters: record.roleNum = (byte)change.val; break;
                case Title: MyTitle = change.val; break;
                case Score:
                    DuelFight.ShowGain(record.score, change.val);
                    record.score = change.val;
                    break;
                case Bonus:
                    if (change.val > record.hurtAdd) MessageManager.Show(Word("PVPLuanDouControl_200") + (change.val - record.hurtAdd) + Word("PVPLuanDouControl_300"));
                    record.hurtAdd = change.val;
                    break;
            }
        DataUpdate(UPDATE_BATTLE_INFO);
    }
}
