namespace com.game.module.KingWar;

public enum KingWarState : byte { none = 1, ranking, rankingEnd, finals, finalsEnd }

/// <summary>The kings' war: duels to qualify, flowers for the finalists, and finals of all against all. A code is the number of its message.</summary>
public sealed partial class KingWarMode : BaseMode<KingWarMode>
{
    public const int
        UPDATE_CODE_1 = 1,
        UPDATE_CODE_2 = 2,
        UPDATE_CODE_3 = 3,
        UPDATE_CODE_4 = 4,
        UPDATE_CODE_5 = 5,
        UPDATE_CODE_6 = 6,
        UPDATE_CODE_7 = 7,
        UPDATE_CODE_11 = 11,
        UPDATE_CODE_12 = 12,
        UPDATE_CODE_13 = 13,
        UPDATE_CODE_14 = 14,
        UPDATE_CODE_16 = 16,
        UPDATE_CODE_17 = 17,
        UPDATE_CODE_18 = 18,
        UPDATE_CODE_19 = 19,
        UPDATE_CODE_20 = 20,
        UPDATE_CODE_21 = 21;

    public KingWarState state { get; set { field = value; DataUpdate(UPDATE_CODE_1); } }
    public KingWarQualifyInfoMsg_65_2 MyPrimaryInfo { get; set { field = value; DataUpdate(UPDATE_CODE_2); } } = new();
    public KingWarQualifyRankMsg_65_3 PrimaryRankInfo { get; private set; } = new();
    public KingWarCrossQualifyRankMsg_65_4 CrossPrimaryRankInfo { get; private set; } = new();

    /// <summary>The rise that the player has not been told of yet; phase 0 for none.</summary>
    public KingWarPhaseChangeMsg_65_11 PhaseChangeInfo { get; set { field = value; DataUpdate(UPDATE_CODE_11); } } = new();

    public byte EnemyJob { get; private set; }
    public string? EnemyName { get; private set; }

    /// <summary>A match has been accepted, and its fight has not begun.</summary>
    public bool NeedWaiting { get; set; }

    public bool AutoMatchNext { get; set; }

    public Dictionary<byte, string> PhaseNameDic { get; } = new()
    {
        [1] = Word("KingWar.Page"), [2] = Word("KingWar.Squire"), [3] = Word("KingWar.Knight"), [4] = Word("KingWar.Baron"), [5] = Word("KingWar.Duke"),
        [6] = Word("KingWar.Heir"),
    };

    public override bool ShowTips => state is KingWarState.ranking or KingWarState.finals && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_KING_WAR, false);

    public string NameOfPhase(byte phase) => PhaseNameDic.GetValueOrDefault(phase) ?? Word("KingWar.Commoner");

    public void UpdateSearch()
    {
        NeedWaiting = true;
        DataUpdate(UPDATE_CODE_5);
    }

    public void UpdateEnemy(KingWarQualifyVsInfoMsg_65_7 match)
    {
        EnemyJob = match.job;
        EnemyName = match.name;
        DataUpdate(UPDATE_CODE_7);
    }

    /// <summary>The first page begins anew, the next is appended, any other is dropped.</summary>
    public void UpdateRank(KingWarQualifyRankMsg_65_3 next)
    {
        if (Joins(next.page, next.list, PrimaryRankInfo.page, PrimaryRankInfo.list)) PrimaryRankInfo = next;
        DataUpdate(UPDATE_CODE_3);
    }

    /// <inheritdoc cref="UpdateRank"/>
    public void UpdateCrossRank(KingWarCrossQualifyRankMsg_65_4 next)
    {
        if (Joins(next.page, next.list, CrossPrimaryRankInfo.page, CrossPrimaryRankInfo.list)) CrossPrimaryRankInfo = next;
        DataUpdate(UPDATE_CODE_4);
    }

    /// <summary>For scripts. The war's window comes back by itself, as the panel that follows its maps.</summary>
    [At(EnterWild.KingWar)]
    public void OnEnterCity() { }

    private static bool Joins<T>(byte page, List<T> entries, byte lastPage, List<T> earlier)
    {
        if (page == 1) return true;
        if (page != lastPage + 1) return false;
        entries.InsertRange(0, earlier);
        return true;
    }
}
