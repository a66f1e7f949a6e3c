using System.Collections;

namespace com.game.module.Copy;

/// <summary>What a kind of daily dungeon is played for, and the row of prices for doubling that.</summary>
public sealed record RewardConfigVo(string rewardName, uint priceID, uint goodsID)
{
    public const uint ExpPrices = 4701, GoldPrices = 4702, StonePrices = 4703;

    /// <summary>A row says how much one diamond doubles. Stones go by the row of gold.</summary>
    public uint GetDoublePrice(uint rewardGetAll)
    {
        var (row, rounding) = priceID == StonePrices ? (GoldPrices, MidpointRounding.AwayFromZero) : (priceID, MidpointRounding.ToEven);
        return (uint)MathF.Round((float)rewardGetAll / Math.Max(1, DungeonTree.Price(row)), rounding);
    }
}

// What comes of a sweep: the goods at once, or first the offer to double them.
public sealed partial class CopyPointMode
{
    private const uint Exp = GoodsConst.EXP_GOODS_ID, Gold = GoodsConst.GOLD_GOODS_ID;
    private const byte Once = 1, Twice = 2;

    public RewardConfigVo[] rewardConfigList { get; } =
    [
        new(Word("CopyPointMode_100"), RewardConfigVo.ExpPrices, Exp), new(Word("CopyPointMode_200"), RewardConfigVo.GoldPrices, Gold),
        new(Word("CopyPointMode_300"), RewardConfigVo.StonePrices, GoodsConst.LOW_STREN_GOODS_ID),
    ];

    /// <summary>The runs that were asked for last.</summary>
    public int fightNum { get; set; }

    /// <summary>The last sweep that came without an offer.</summary>
    public DungeonMopUpMsg_8_15? fastFightAwards { get; private set; }

    public void ApplyFastFight(uint copyPointId, byte fightNum, bool auto) => SendOnce(Module_8.write_8_15(copyPointId, fightNum, auto));

    public void GetDoubleReward(uint mapid, byte multiple) => SendAndWait(Module_8.write_8_16(mapid, multiple));

    public uint GetCopyDoubleGetCost(uint mapid) => DungeonTree.PriceOfDouble(mapid);

    public RewardConfigVo? GetDungeonCopyReward(uint mapId) =>
        DailyDungeonMode.Instance.IsExpDungeon(mapId) ? rewardConfigList[0]
        : DailyDungeonMode.Instance.IsGoldDungeon(mapId) ? rewardConfigList[1]
        : FiveRefineMode.Instance.IsStrenStoneMap(mapId) ? rewardConfigList[2] : null;

    public void UpdateFastFightAward(DungeonMopUpMsg_8_15 msg)
    {
        fastFightAwards = msg;
        DataUpdate(UPDATE_FAST_FIGHT_AWARDS);
        CoroutineManager.StartCoroutine(ShowReward(msg));
    }

    /// <summary>Gold, experience, then the other goods as they first came; spread over three frames, since a sweep may be long.</summary>
    public static IEnumerator ShowReward(DungeonMopUpMsg_8_15 msg)
    {
        var sum = Merged([Rewards.One(Gold, 0), Rewards.One(Exp, 0), .. msg.extraReward]);
        yield return null;
        sum = Merged([.. sum, .. msg.reward.SelectMany(static run => run.goods), .. MoneyOf(msg.reward)]);
        yield return null;
        CommonNewItemsAlertView.Instance.Show(sum.Where(static goods => goods.count > 0));
    }

    public void UpdateSweepDoubleReward(DungeonMopUpMsg_8_15 msg)
    {
        if (GetDungeonCopyReward(msg.mapid) is not { } config) return;
        var summary = Summary(config.goodsID is Exp or Gold
            ? MoneyOf(msg.reward).Where(money => money.id == config.goodsID)
            : msg.reward.SelectMany(static run => run.goods));
        ShowSelectAlert(Word("CopyPointMode_400"), summary, msg.mapid, config.GetDoublePrice((uint)summary.Values.Sum(static count => count)));
    }

    public void UpdateCopyDoubleReward(DungeonMopUpMsg_8_15 msg)
    {
        var summary = Summary([.. msg.reward.SelectMany(static run => run.goods), .. msg.extraReward, .. MoneyOf(msg.reward).Where(static money => money.count != 0)]);
        ShowSelectAlert2(Word("CopyPointMode_400"), summary, msg.mapid, GetCopyDoubleGetCost(msg.mapid));
        DataUpdate(UPDATE_FAST_FIGHT_AWARDS);
    }

    public void ShowSelectAlert2(string str, Dictionary<uint, uint> kv, uint mapID, uint price) => ShowSelectAlert(str, kv, mapID, price);

    public void ShowSelectAlert(string str, Dictionary<uint, uint> kv, uint mapID, uint price)
    {
        DailyDoubleAward.Instance.OpenView(str, Word("CopyPointMode_500"), kv, TakeTwice, () => GetDoubleReward(mapID, Once), price);

        void TakeTwice()
        {
            if (!CheckDiamondsForDouble(price)) return;
            DailyDoubleAward.Existing?.CloseView();
            GetDoubleReward(mapID, Twice);
        }
    }

    /// <summary>Whether the player can pay for a doubling; if not, the mall is offered.</summary>
    public static bool CheckDiamondsForDouble(uint price)
    {
        if (MeVo.instance.GetMoneyByType(StoreShopConst.MoneyType.Diamond) >= price) return true;
        Lifetimes.Map.Ask(Word("CopyAwardView_1600"), static () => MallMainView.Instance.OpenView(), Word("CopyAwardView_3000"));
        return false;
    }

    /// <summary>A run's experience and gold show only where its goods name them.</summary>
    public void ShowSweepReward(List<PDungeonReward> reward)
    {
        DailyDoubleAward.Existing?.CloseView();
        CommonNewItemsAlertView.Instance.Show(
            from run in reward from goods in run.goods
            select Rewards.One(goods.id, goods.count + goods.id switch { Gold => run.gold, Exp => run.exp, _ => 0 }, goods.bind));
    }

    /// <summary>One entry for each id, bound like the first of its kind.</summary>
    public static List<PGoodsSimple> Merged(IEnumerable<PGoodsSimple> goods) =>
        [.. from one in goods group one by one.id into same select Rewards.One(same.Key, (uint)same.Sum(static one => one.count), same.First().bind)];

    private static Dictionary<uint, uint> Summary(IEnumerable<PGoodsSimple> goods) => Merged(goods).ToDictionary(static one => one.id, static one => one.count);

    private static IEnumerable<PGoodsSimple> MoneyOf(List<PDungeonReward> runs) =>
        runs.SelectMany(static run => new[] { Rewards.One(Gold, run.gold), Rewards.One(Exp, run.exp) });
}
