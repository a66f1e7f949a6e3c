using System.Numerics;

namespace com.game.module.StarSoul;

// Each place of the outfit has a board of three by three cells. The further a soul is refined, the fewer it covers.
public sealed partial class SoulStarMode
{
    /// <summary>By smelt level and placement, the cells that a soul covers. They count from 1, row by row.</summary>
    public static readonly int[][][] grids =
    [
        [[1, 3, 5, 7, 9]],
        [[2, 4, 6, 8]],
        [[3, 5, 7]],
        [[2, 4], [3, 5], [5, 7], [6, 8]],
        [[1], [2], [3], [4], [5], [6], [7], [8], [9]],
    ];

    /// <summary>Likewise, where its button stands.</summary>
    public static readonly Vector2[][] poses =
    [
        [new(-109, 69)],
        [new(-109, 69)],
        [new(-109, 69)],
        [new(-143, 101), new(-76, 101), new(-143, 35), new(-76, 35)],
        [new(-165, 130), new(-108, 130), new(-50, 130), new(-165, 69), new(-108, 69), new(-50, 69), new(-165, 7), new(-108, 7), new(-50, 7)],
    ];

    private List<PEquipPos>? equipInfos;
    private int maxSoulStarLvl;

    public int[][] getSoulGridByLevel(int level) => grids[level - 1];

    public Vector2[] getPos(int level) => poses[level - 1];

    /// <summary>The places in which something is worn.</summary>
    public List<PEquipPos> getEquipPos() => equipInfos ??=
        [.. RoleMode.Instance.equipPos.Where(static place => GoodsConst.IsCommonEquip(place.pos) && GoodsConst.GetEquipByPos(place.pos) != null)
            .Order(Comparer<PEquipPos>.Create(comparePos))];

    public void clearEquipInfos() => equipInfos = null;

    public int comparePos(PEquipPos a, PEquipPos b) => a.pos.CompareTo(b.pos);

    /// <summary>A soul that is set, to be looked at.</summary>
    public PGoods? GetPGoodsById(uint id, PEquipPos place) => place.equipStarSoul.Find(soul => soul.id == id) is { } set
        ? new() { goodsId = set.goodsId, count = 1, starSoul = [new() { smeltLvl = set.smeltLvl, smeltAttr = set.smeltAttr, carveColor = set.carveColor }] }
        : null;

    public int getMaxSoulStarLvl() => maxSoulStarLvl != 0 ? maxSoulStarLvl : maxSoulStarLvl = BaseDataMgr.instance.GetDataListByType<SysStarSoulExpVo>().Count + 1;

    public bool isMaxLevel(PEquipPos place) => LevelRow(place.starSoulLvl + 1) == null;

    public static SysStarSoulExpVo? LevelRow(int level) => BaseDataMgr.instance.Find<SysStarSoulExpVo>((uint)level);

    /// <summary>Whether a soul of this smelt level finds free cells in a place.</summary>
    public bool HasRoom(PEquipPos place, int level)
    {
        var taken = place.equipStarSoul.SelectMany(soul => getSoulGridByLevel(soul.smeltLvl)[soul.pos - 1]).ToHashSet();
        return getSoulGridByLevel(level).Any(cells => !taken.Overlaps(cells));
    }
}
