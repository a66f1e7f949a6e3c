namespace com.game.module.Recharge;

/// <summary>Shows what is in the gifts for paying.</summary>
public static class GiftSlots
{
    private const int GlowBeforeTheFirst = 30043, Green = 2, Finest = 7;

    /// <summary>What a gift item holds for the player's calling.</summary>
    public static List<PGoodsSimple> ContentsOf(uint[] gift) =>
        gift is [var id, ..] && BaseDataMgr.instance.getGoodsVo(id) is { } item ? Rewards.Of(Rewards.ForJob(StringUtils.GetValueListFromString3(item.other))) : [];

    /// <summary>A VIP level's gift, each thing in the glow of its quality. The gear of the very first gift comes appraised.</summary>
    public static void Show(RewardStrip strip, SysVipGiftVo gift, int most)
    {
        strip.Show(ContentsOf(gift.reward).Take(most));
        foreach (var slot in strip.Slots)
        {
            var colour = slot.IsEquip ? slot.EquipVo?.color : BaseDataMgr.instance.getGoodsVo(slot.GoodsId)?.color;
            slot.setEffect(colour is >= Green and <= Finest ? $"{GlowBeforeTheFirst + colour}" : "");
        }
        if (gift.level == 0) Appraise(strip);
    }

    /// <summary>Lets the tips of the gear shown tell the attributes that it will come with.</summary>
    public static void Appraise(RewardStrip strip)
    {
        foreach (var slot in strip.Slots)
            if (slot is { IsEquip: true, GoodsInfo.equip: [var gear, ..] }) gear.appraiseAttr = AppraisalOf(MeVo.instance.job);
    }

    public static List<PEquipAppraise> AppraisalOf(int job) => job switch
    {
        1 => Appraisal(4, 18, 27),
        2 => Appraisal(6, 19, 28),
        3 => Appraisal(4, 18, 29),
        _ => [],
    };

    private static List<PEquipAppraise> Appraisal(byte first, byte second, byte third) =>
    [
        new() { type = first, val = 198, color = 4 }, new() { type = second, val = 99, color = 4 }, new() { type = third, val = 149, color = 4 },
        new() { type = 13, isPerc = true, val = 400, color = 5 }, new() { type = 11, isPerc = true, val = 400, color = 5 },
    ];
}
