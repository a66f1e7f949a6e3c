namespace com.game.module.Guild;

/// <summary>The rows of the two lists of what a guild offers.</summary>
public enum ActivityId
{
    ID_WEEK_BENEFIT = 1, ID_GIFT_BOX, ID_SALARY, ID_SKILL, ID_DEPOT, ID_QIFU, ID_LUCK_DICE, ID_TASK, ID_COPY, ID_BATTLE, ID_ROBBER, ID_STAR_MAZE,
    ID_MTASK, ID_ANIMAL, ID_SLAY = 16, ID_YAN_XI, ID_XINGZHEN, ID_TREASURE,
}

// Gifts, dice and the depot.
public sealed partial class GuildMode
{
    private const int DepotBase = 36, DepotPerLevel = 12;

    public GuildWelfareMsg_31_45? GiftInfo { get; private set; }
    public GuildShakeInfoMsg_31_47? LuckDiceInfo { get; private set; }

    /// <summary>Who has been given a box since the guild's window was opened.</summary>
    public List<ulong> GrantRoles { get; } = [];

    /// <summary>None until the server has told.</summary>
    public List<PGuildItem>? DepotItems { get; set; }
    public uint DepotAuctionId { get; private set; }
    public uint DelDepotItemId { get; private set; }

    public int MaxDepotItemNum() => DepotBase + DepotPerLevel * (Own?.info.lvl ?? 0);

    public List<SysGuildListVo> GetGuildListByType(int type) => BaseDataMgr.instance.GetDataListByType<SysGuildListVo>().FindAll(row =>
        row.type == type && GameConfig.isFuncOpen((ActivityId)row.id switch
        {
            ActivityId.ID_MTASK => MineTask,
            ActivityId.ID_ANIMAL => UIGuideConst.UI_GUILD_ANIMAL,
            _ => row.direction,
        }));

    public void UpdateGiftInfo(GuildWelfareMsg_31_45 m)
    {
        GiftInfo = m;
        DataUpdate(UPDATE_GIFT_INFO);
    }

    public void UpdateGetGift(GuildGetGiftMsg_31_46 m)
    {
        if (GiftInfo is { } gifts)
        {
            gifts.giftCount = m.count;
            gifts.canGetGift = false;
        }
        DataUpdate(UPDATE_GIFT_INFO);
        CommonNewItemsAlertView.Instance.Show(m.gift);
    }

    public void UpdatePresentBox(GuildPresentBoxMsg_31_50 m)
    {
        GiftInfo?.boxCount = m.restBoxCount;
        GrantRoles.Add(m.roleId);
        GetGuildGiftInfo();
        DataUpdate(UPDATE_GUILD_MEMBERS2);
    }

    public void UpdateLuckDice(GuildShakeInfoMsg_31_47 m)
    {
        LuckDiceInfo = m;
        DataUpdate(UPDATE_LUCK_DICE);
    }

    public void UpdateGetLuckDice(GuildShakeMsg_31_48 m)
    {
        LuckDiceInfo?.count = m.count;
        if (m.roll == LuckDiceInfo?.luckyNo) CommonNewItemsAlertView.Instance.Show(m.gift);
        DataUpdate(UPDATE_LUCK_DICE);
    }

    public void UpdateDepotItems(List<PGuildItem> items)
    {
        DepotItems = items;
        DataUpdate(UPDATE_DEPOT_ITEM);
    }

    public void UpdateDepotAuction(uint id)
    {
        DepotAuctionId = id;
        DataUpdate(UPDATE_DEPOT_AUCTION);
    }

    public void UpdateDelDepotItem(uint id)
    {
        if (DepotItems?.Find(item => item.id == id) is { } gone) DepotItems.Remove(gone);
        GetGuildGiftInfo();
        DelDepotItemId = id;
        DataUpdate(UPDATE_DELETE_DEPOT_ITEM);
    }
}
