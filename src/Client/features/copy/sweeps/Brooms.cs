namespace com.game.module.Copy;

/// <summary>A single sweep of a dungeon outside the chapters. The server takes diamonds for the brooms that are missing.</summary>
public static class Brooms
{
    public const uint Item = 100238;
    private const uint Prices = 1100;

    public static int Held => GoodsMode.Instance.getGoodsCountInBag(Item);

    /// <summary>Sweeps at once with enough brooms, and else once the player agrees to their price.</summary>
    public static void Spend(int needed, ClickCallback sweep)
    {
        if (Held >= needed) sweep();
        else ConfirmMgr.Instance.ShowCommonAlert2(Word("FastFightView_700", Prizes.NameOf(Item), (needed - Held) * DungeonTree.Price(Prices)),
            "DAMIN_SD", sweep, Word("ConfirmView.Ok"), null, Word("ConfirmView.Cancel"));
    }

    public static void Sweep(uint mapId, Button pressed)
    {
        CopyPointMode.Instance.ApplyFastFight(mapId, 1, false);
        WaitingView.Instance.DelayOpenView(pressed);
    }

    public static void ShowGains(DungeonMopUpMsg_8_15? swept)
    {
        if (swept != null) CommonNewItemsAlertView.Instance.Show([.. swept.reward.SelectMany(static run => run.goods), .. swept.extraReward]);
    }
}
