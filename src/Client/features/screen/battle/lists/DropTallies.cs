namespace com.game.module.Battle;

/// <summary>What the player has gathered in a dungeon that keeps count. The first row that applies to a drop counts it.</summary>
public sealed class DropTallies(DungeonCopyView panel)
{
    private const uint Experience = 900000, Gold = 900003;

    /// <summary>Three grades of strengthening stones and gold, in the order of their slots.</summary>
    private static readonly uint[] StoneSlots = [100001, 100002, 100003, Gold];

    private static readonly (Func<uint, bool> Applies, Action<DropTallies, uint, uint> Count)[] Rows =
    [
        (static _ => FiveRefineMode.Instance.IsStrenStoneMap(MeVo.instance.mapId), static (tallies, id, num) => tallies.CountStones(id, num)),
        (static id => id == Experience && MapParser.Instance.IsExpCopy, static (tallies, _, num) => tallies.CountExperience(num)),
        (static id => id == Experience && MapParser.Instance.IsMPAKMap, static (tallies, _, num) => tallies.CountAutoKill(num)),
        (static _ => MapParser.Instance.IsGoldCopy, static (tallies, _, num) => tallies.CountGold(num)),
    ];

    private readonly uint[] stones = new uint[StoneSlots.Length];

    /// <summary>Experience or gold, whichever the dungeon is about.</summary>
    public int Total { get; private set; }

    public IReadOnlyList<uint> Stones => stones;

    public void Add(uint goodsId, uint num)
    {
        foreach (var (applies, count) in Rows)
        {
            if (!applies(goodsId)) continue;
            count(this, goodsId, num);
            return;
        }
    }

    public void Reset()
    {
        Total = 0;
        Array.Clear(stones);
    }

    private void CountStones(uint goodsId, uint num)
    {
        var slot = Array.IndexOf(StoneSlots, goodsId);
        if (slot < 0) return;
        stones[slot] += num;
        (BattleNodes.PanelOf(BattleNode.StrengthCopy) as IShowsTotals)?.UpdateInfo(slot, stones[slot]);
    }

    private void CountExperience(uint num)
    {
        Raise(num, BattleNode.ExpCopy);
        FloatExperience(num);
    }

    private void CountAutoKill(uint num)
    {
        Raise(num);
        panel.Show();
        panel.SetInfo(Word("BattleView_2300"), (uint)Total, 0);
        FloatExperience(num);
    }

    private void CountGold(uint num)
    {
        Raise(num, BattleNode.GoldCopy);
        BattleView.Instance.ShowGoldText(AppMap.Instance.me, num);
    }

    private void Raise(uint num, BattleNode? shownBy = null)
    {
        Total = int.CreateSaturating(Total + num);
        if (shownBy is { } node) (BattleNodes.PanelOf(node) as IShowsTotal)?.UpdateInfo(Total);
    }

    private static void FloatExperience(uint num)
    {
        if (AppMap.Instance.me is { } hero) HeadInfoItemManager.Instance.ShowDropTextByTarget(hero, HeadInfoItemType.Exp, $"+{num}", isMe: true);
    }
}
