namespace com.game.module.Invest;

// Super gifts. A tier for money is paid and then claimed; one for diamonds is bought by claiming it.
public sealed partial class InvestPlanMode
{
    public const byte BUY_TYPE_PAY = 0, BUY_TYPE_DIAMAND = 1, STATE_CAN_BUY = 0, STATE_CAN_REWARD = 1;

    /// <summary>None until the server has told.</summary>
    public List<PSuperGift>? HaoliInfo { get; set; }

    /// <summary>The gift and the tier that changed last.</summary>
    public uint RewardHaoliType { get; set; }
    public uint RewardHaoliId { get; set; }
    public byte RewardHaoliIndex { get; set; }

    /// <summary>That change was a claim, not a payment.</summary>
    public bool IsRewardMode { get; private set; }

    public bool HaoLiOpen() => HaoliInfo is [_, ..];

    public PSuperGift? GiftOf(uint id) => HaoliInfo?.Find(gift => gift.id == id);

    public bool CheckHaoliTips(uint id) => HaoliInfo?.Exists(gift => gift.id == id && HasReward(gift)) == true;

    public void UpdateHaoliList(List<PSuperGift> list)
    {
        HaoliInfo = list;
        foreach (var gift in list) gift.data.Sort(static (a, b) => a.index.CompareTo(b.index));
        DataUpdate(UPDATE_ACTIVITY);
    }

    public void UpdateHaoliInfo(uint id, byte index, byte count, byte state)
    {
        if (NoteChange(id, index) is { } tier)
        {
            tier.count = count;
            tier.state = state;
        }
        IsRewardMode = false;
        DataUpdate(UPDATE_HAOLI_REWARD);
    }

    public void UpdateHaoliReward(uint id, byte index)
    {
        var tier = NoteChange(id, index);
        tier?.state = STATE_CAN_BUY;
        if (tier != null && RewardHaoliType == BUY_TYPE_DIAMAND) tier.count = (byte)Math.Min(tier.limit, tier.count + 1);
        IsRewardMode = tier != null; // or the tier that changed before would be shown as a reward
        DataUpdate(UPDATE_HAOLI_REWARD);
    }

    public void UpdateHaoliLimit(List<PSuperGiftLimit> list) => list.ForEach(UpdateHaoliLimitOne);

    public void UpdateHaoliLimitOne(PSuperGiftLimit limit)
    {
        if (GiftOf(limit.id)?.data.Find(tier => tier.index == limit.index) is { } tier)
        {
            tier.limit = limit.limit;
            tier.vip = limit.vip;
        }
    }

    private static bool HasReward(PSuperGift gift) => gift.data.Exists(static tier => tier.state == STATE_CAN_REWARD);

    private PSuperGiftData? NoteChange(uint id, byte index)
    {
        if (GiftOf(id) is not { } gift) return null;
        RewardHaoliType = gift.type;
        RewardHaoliId = id;
        var tier = gift.data.Find(tier => tier.index == index);
        if (tier != null) RewardHaoliIndex = index;
        return tier;
    }
}
