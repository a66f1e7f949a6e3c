using static com.game.module.Welfare.ActivityConstant;

namespace com.game.module.Welfare;

// Gifts for minutes online, for levels and for power. The lists hold the places of the claimed ones, from 1.
public sealed partial class ActivityMode
{
    public List<byte>? OnlineGiftList, LevelGiftList;
    public List<uint>? ZhanliGiftList;

    /// <summary>How many online gifts have been reached.</summary>
    public byte OnlineGiftType;

    /// <summary>The one claimed last.</summary>
    public byte LevelGiftType;

    /// <inheritdoc cref="LevelGiftType"/>
    public uint ZhanliGiftType;

    public bool ShowOnlineGiftTips, LevelTips, ZhanliTips, LevelRewardIsEnd, ZhanRewardIsEnd;

    /// <summary>When the next online gift is due, on the real clock.</summary>
    public double OnlineEndTime;

    /// <summary>Seconds until the next online gift.</summary>
    public float OnlineGiftTime
    {
        get => (float)Math.Max(0, OnlineEndTime - Clock.WallTime);
        set => OnlineEndTime = Clock.WallTime + value;
    }

    public void UpdateOnlineGift(GiftOnlineGiftMsg_29_5 msg)
    {
        OnlineGiftTime = msg.remainTime;
        OnlineGiftList = msg.list;
        OnlineGiftType = msg.type;
        CheckOnlineGiftTips();
        DataUpdate(ONLINE_GIFT_INFO);
    }

    public void UpdateGetOnlineGift(GiftGetOnlineGiftMsg_29_6 msg)
    {
        OnlineGiftList?.Add(msg.type);
        CheckOnlineGiftTips();
        DataUpdate(ONLINE_GIFT_AWAR);
    }

    public void CheckOnlineGiftTips() => ShowOnlineGiftTips =
        Enumerable.Range(1, Math.Min(Group(ONLINE_REWARD).Count, OnlineGiftType)).Any(place => OnlineGiftList?.Contains((byte)place) != true);

    public void UpdateLevelGiftInfo(GiftLevelGiftMsg_29_7 msg)
    {
        LevelGiftList = msg.typeList;
        checkLevelTips();
        DataUpdate(LEVEL_GIFT_INFO);
    }

    public void UpdateZhanliGiftInfo(GiftFightpointGiftMsg_29_41 msg)
    {
        ZhanliGiftList = msg.list;
        checkZhanliTips();
        DataUpdate(ZHANLI_GIFT_INFO);
    }

    public void UpdateGetLevelGift(GiftGetLevelGiftMsg_29_8 msg)
    {
        Claim(LevelGiftList, LevelGiftType = msg.type);
        checkLevelTips();
        DataUpdate(LEVEL_GIFT_AWAR);
    }

    public void UpdateGetZhanliGift(GiftGetFightpointGiftMsg_29_42 msg)
    {
        Claim(ZhanliGiftList, ZhanliGiftType = msg.type);
        checkZhanliTips();
        DataUpdate(ZHANLI_GIFT_AWAR);
    }

    [At(LevelGained.LevelGifts)]
    public void checkLevelTips()
    {
        if (LevelGiftList != null) (LevelTips, LevelRewardIsEnd) = Weigh(LEVEL_REWARD, LevelGiftList.Count, MeVo.instance.Level);
    }

    public void checkZhanliTips()
    {
        if (ZhanliGiftList != null) (ZhanliTips, ZhanRewardIsEnd) = Weigh(ZHANLI_REWARD, ZhanliGiftList.Count, (long)MeVo.instance.FightPoint);
    }

    private static (bool HasWaiting, bool IsUsedUp) Weigh(int group, int claimed, long reached)
    {
        var rows = Group(group);
        return (claimed < rows.Count(row => row.type <= reached), claimed == rows.Count);
    }

    private static void Claim<T>(List<T>? claimed, T place)
    {
        if (claimed?.Contains(place) == false) claimed.Add(place);
    }
}
