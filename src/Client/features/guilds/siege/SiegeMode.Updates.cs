namespace com.game.module.Siege;

// What the server tells.
public sealed partial class SiegeMode
{
    public void UpdateActivityTime(GuildSiegeStateMsg_116_1 msg)
    {
        if (state == Storm && msg.state == Peace) ForgetCall();
        state = msg.state;
        time = msg.time;
        DataUpdate(UPDATE_ACTIVITY_TIME);
        if (state == Storm) ExperienceMode.Instance.OpenActivityOpenHintView(UIGuideConst.UI_GUILD_SIEGEVIEW, () => state == Storm);
    }

    public void UpdatePGduildSiegeCommitRank(GuildSiegeCommitRankMsg_116_2 msg)
    {
        pos = msg.pos;
        num = msg.num;
        rankList = msg.list;
        DataUpdate(UPDATE_COMMIT_RANK);
    }

    public void UpdateFlagInfo(GuildSiegeSiegeGuildMsg_116_4 msg)
    {
        guildName = msg.guildName;
        winNum = msg.winNum;
        flagHp = msg.flagHp;
        flagHpFull = msg.flagHpFull;
        DataUpdate(UPDATE_SIEGE_GUILD);
    }

    public void UpdateBadgeInfo(GuildSiegeBadgeMsg_116_5 msg)
    {
        badgeNum = msg.num;
        DataUpdate(UPDATE_BADGE_INFO);
    }

    /// <summary>A side that the message does not name stays as it was.</summary>
    public void UpdateSiegeInfo(GuildSiegeSiegeInfoMsg_116_7 msg)
    {
        siegeFlagHp = msg.flagHp;
        siegeFlageHpFull = msg.flagHpFull;
        flagMap = msg.flagMap;
        flagX = msg.flagX;
        flagY = msg.flagY;
        foreach (var side in msg.list) siegeList[side.camp] = side;
        refTime = ReviveSeconds(ShareOf(siegeFlagHp, siegeFlageHpFull));
        DataUpdate(UPDATE_SIEGE_INFO);
    }

    public void UpdateInerNum(GuildSiegeInnerNumMsg_116_8 msg)
    {
        campDef = msg.campDef;
        campAtt = msg.campAtt;
        siegeGuildID = msg.siegeGuild;
        DataUpdate(UPDATE_INER_NUM);
    }

    public void UpdateTips(GuildSiegeTipsMsg_116_9 msg)
    {
        gongorshou = msg.type;
        Tips |= msg.type != 0;
    }

    /// <summary>The player has heard the call.</summary>
    public void ForgetCall()
    {
        gongorshou = 0;
        Tips = false;
    }

    public void UpdateGuildSiegeKillDeadMsg(GuildSiegeKillDeadMsg_116_10 msg)
    {
        killNum = msg.killNum;
        DeadNum = msg.deadNum;
        DataUpdate(UPDATEGUILDSIEGEKILLDEAD);
    }
}
