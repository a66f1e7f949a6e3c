namespace com.game.module.Copy;

/// <summary>Every sweep takes brooms. The server takes diamonds for those that are missing.</summary>
public static class Brooms
{
    public const uint Item = GoodsConst.SD_GOODS_ID;
    public static int Held => GoodsMode.Instance.getGoodsCountInBag(Item);

    /// <summary>Sweeps at once with enough brooms, and else once the player agrees to the price of the others.</summary>
    public static void Spend(int needed, ClickCallback sweep, string command = ConfirmCommands.DAMIN_SD)
    {
        if (Held >= needed) sweep(); else Offer(needed - Held, sweep, command);
    }

    /// <summary>Asks whether diamonds may stand in for so many brooms.</summary>
    public static void Offer(int missing, ClickCallback sweep, string command = ConfirmCommands.DAMIN_SD) => Lifetimes.Map.Choose(
        Word("FastFightView_700", GoodsNames.Plain(Item), missing * DungeonTree.Price(PriceConst.DiamFastFight)), sweep, tick: command);

    /// <summary>Sweeps a dungeon outside the chapters once.</summary>
    public static void Sweep(uint mapId) => CopyPointMode.Instance.ApplyFastFight(mapId, 1, false);

    public static void ShowGains(DungeonMopUpMsg_8_15? swept)
    {
        if (swept != null) CommonNewItemsAlertView.Instance.Show([.. swept.reward.SelectMany(static run => run.goods), .. swept.extraReward]);
    }
}
