namespace com.game.module.KingWar;

public sealed partial class KingWarMode
{
    private const byte
        Kills = 1,
        Assists = 2,
        Deaths = 3,
        Fighters = 4,
        Score = 6;

    public KingWarFinalInfoMsg_65_12 FinalsInfo { get; set { field = value; DataUpdate(UPDATE_CODE_12); } } = new();
    public KingWarFinalRankMsg_65_13 FinalsRankInfo { get; set { field = value; DataUpdate(UPDATE_CODE_13); } } = new();
    public KingWarRealRecordMsg_65_14 FightInfo { get; set { field = value; DataUpdate(UPDATE_CODE_14); } } = new();
    public KingWarEncourageInfoMsg_65_17 CheerInfo { get; set { field = value; DataUpdate(UPDATE_CODE_17); } } = new();
    public KingWarFinalResultMsg_65_19 FinalsResult { get; private set; } = new();
    public KingWarFinalTopMsg_65_20 FinalsTop3Info { get; set { field = value; DataUpdate(UPDATE_CODE_20); } } = new();
    public PKwFinalRole? TopRole { get; set { field = value; DataUpdate(UPDATE_CODE_21); } }

    public bool isDoubleCharm(ulong roleId) => state == KingWarState.rankingEnd && CheerInfo.list.Exists(finalist => finalist.role.id == roleId);

    /// <summary>Each winner from the player's world, once.</summary>
    public PKwWinner? GetKingWarResultTipsRole()
    {
        if (FinalsResult.serverRoles is not [var id, ..] || FinalsResult.list.Find(winner => winner.role.id == id) is not { } next) return null;
        FinalsResult.serverRoles.RemoveAt(0);
        return next;
    }

    public void UpdateFightInfo(List<PKwUpdate> changes)
    {
        foreach (var change in changes)
            switch (change.type)
            {
                case Kills: FightInfo.kill = (ushort)change.val; break;
                case Assists: FightInfo.assist = (ushort)change.val; break;
                case Deaths: FightInfo.dead = (ushort)change.val; break;
                case Fighters: FightInfo.roleNum = (byte)change.val; break;
                case Score:
                    DuelFight.ShowGain(FightInfo.score, change.val);
                    FightInfo.score = change.val;
                    break;
            }
        DataUpdate(UPDATE_CODE_14);
    }

    public void UpdateCheer(KingWarUpdateEncourageMsg_65_18 news)
    {
        if (CheerInfo.list.Find(finalist => finalist.role.id == news.rid) is { } cheered)
        {
            cheered.flower = news.flower;
            cheered.hurtAdd = news.hurtAdd;
        }
        DataUpdate(UPDATE_CODE_18);
    }

    public void UpdateFinalsResult(KingWarFinalResultMsg_65_19 result)
    {
        FinalsResult = result;
        DataUpdate(UPDATE_CODE_19);
        if (result.list.Find(static winner => winner.rank == 1) is { } king) TopRole = king.role;
    }
}
