namespace com.game.module.Tasks;

/// <summary>What a task promises.</summary>
public static class TaskRewards
{
    public static List<PGoodsSimple> Of(TaskVo task)
    {
        if (task.SysTaskVo is not { } row) return [];
        OrderedDictionary<uint, uint> goods = [];
        foreach (var pair in StringUtils.GetArrayStringToInt(GoodsOf(row)).Chunk(2))
            if (pair is [var id, var count]) DicAddValue(goods, (uint)id, (uint)count);

        // A loop keeps up with the player.
        var growth = task.IsOfALine ? 1 : 1 + MeVo.instance.Level / 1000m;
        if (row.guild_con > 0) DicAddValue(goods, GoodsConst.GUILD_DEVOTE, (uint)row.guild_con);
        if (row.exp > 0) DicAddValue(goods, GoodsConst.EXP_GOODS_ID, (uint)(growth * row.exp));
        if (row.gold > 0) DicAddValue(goods, GoodsConst.GOLD_GOODS_ID, (uint)(growth * row.gold));

        var factor = task.type is TaskType.Exp or TaskType.Reward ? GetStarMultip(task.star) : 1;
        return [.. goods.Select(reward => Rewards.One(reward.Key, (uint)(reward.Value * factor)))];
    }

    public static decimal GetStarMultip(uint star) => star switch { 2 => 1.2m, 3 => 1.5m, 4 => 2, 5 => 3, _ => 1 };

    public static void DicAddValue(OrderedDictionary<uint, uint> goods, uint key, uint value) => goods[key] = goods.GetValueOrDefault(key) + value;

    private static string GoodsOf(SysTask row) =>
        row is { ir_pro_limit: true, item_reward.Length: > 2 } ? Rewards.ForJob(StringUtils.GetValueListFromString3(row.item_reward)) : row.item_reward;
}
