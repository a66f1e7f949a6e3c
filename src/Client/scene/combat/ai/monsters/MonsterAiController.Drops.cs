namespace com.world.bases;

// Some monsters shed goods as they lose health. The server hears of them with the monster's death.
public partial class MonsterAiController
{
    /// <summary>For every step of health lost there is a chance of some goods.</summary>
    private sealed class HurtDrop(long step, uint itemId, uint count, int chance, long health)
    {
        public void Draw(long healthNow, List<PKeyValue> drops)
        {
            for (; step > 0 && health - healthNow >= step; health -= step)
                if (MathUtils.Random() <= chance) drops.Add(new() { key = itemId, val = count });
        }
    }

    private readonly List<HurtDrop> hurtDrops = [];
    private readonly Dictionary<uint, uint> dropItems = [];

    private void ListHurtDrops()
    {
        hurtDrops.Clear();
        dropItems.Clear();
        if (MapParser.Instance.NeedSyn) return;
        var health = (long)_meEnemyVo.Hp;
        foreach (var group in StringUtils.GetArrayStringToInt(Kind.goods_normal).Chunk(4))
            if (group is [var share, var item, var count, var chance])
                hurtDrops.Add(new((long)((double)share * health / 10000), (uint)item, (uint)count, chance, health));
    }

    public bool CheckDropType() => hurtDrops.Count > 0;

    public void CheckHurtDrop()
    {
        if (!CheckDropType()) return;
        List<PKeyValue> drops = [];
        for (var i = 0; i < hurtDrops.Count; i++) CheckHurtDropOne(i, drops);
        if (drops.Count > 0) DropHurtItems(drops);
    }

    public void CheckHurtDropOne(int index, List<PKeyValue> drops) => hurtDrops[index].Draw((long)_meEnemyVo.CurHp, drops);

    /// <summary>What finds no room on the ground counts all the same.</summary>
    public void DropHurtItems(List<PKeyValue> drops)
    {
        var from = Transform.Position;
        var places = MapControl.Instance.GetDropHurtPoints(from.X, from.Z, drops.Count);
        foreach (var (i, drop) in drops.Index())
        {
            dropItems[drop.key] = dropItems.GetValueOrDefault(drop.key) + drop.val;
            if (i < places.Count) MapControl.Instance.CreateDrop(drop.key, places[i].X, places[i].Z, false, from.X, from.Z, (int)drop.val);
        }
    }

    public List<PGoodsSimple> GetDropItems() => [.. dropItems.Select(static shed => new PGoodsSimple { id = shed.Key, count = shed.Value })];
}
