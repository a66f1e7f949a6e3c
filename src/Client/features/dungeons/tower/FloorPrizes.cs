namespace com.game.module.ClimbTower;

/// <summary>What a floor gives: its medal, with the medal's stars for a count, and the goods for the player's calling.</summary>
internal static class FloorPrizes
{
    private const int MedalTipWithoutTower = 1;

    public static void Show(RewardStrip strip, SysThroughVo floor)
    {
        var medal = BaseDataMgr.instance.GetDataListByType<SysMedal>().FindLast(medal => medal.through == floor.id);
        var goods = floor.show_item is [_, ..] ? Rewards.Of(Rewards.ForJob(floor.show_item)) : [];
        strip.Show(medal == null ? goods : goods.Prepend(Rewards.One(medal.unikey)));
        if (medal == null) return;
        var slot = strip.Slots.First();
        slot.setItemCount((uint)medal.star, checkEmpty: false, forceShow: true);
        slot.SetTipsStyle(MedalTipWithoutTower);
    }
}
