/*
 * Turns server messages into things lying on the ground, along two paths. The player's own drops
 * go through ItemDrop into dropDic and stay there until Fun_8_59 reports them picked up; a
 * monster's loot goes through MonsterDrop, which adds chance drops and is not recorded. Both
 * scatter things over free tiles from GetDropHurtPoints and end in Create, whose object name later
 * tells DropGoodsController what it is. Kind decides the look, and an id without a Kind is not
 * dropped.
 */
using System.Numerics;
using com.game.module.Goods;
using com.world.bases.consts;

namespace com.world.bases;

// What falls to the ground and is picked up again.
public sealed partial class MapControl
{
    private const int
        AroundDrop = 3,
        MoneyType = 99,
        MoneySubtype = 2,
        MedicineType = 2,
        ChanceOf = 10000;
    private const uint GoldHeap = 100001;
    private const int LabelSize = 14, Plain = 1;

    /// <summary>Drops that are the player's own, until the server says that they are picked up.</summary>
    public Dictionary<uint, PGoodsSimple> dropDic { get; } = [];
    public List<uint> pickList { get; } = [];

    private void Fun_8_58(INetData data)
    {
        foreach (var drop in data.Read<DungeonPrivateDropMsg_8_58>().list) ItemDrop(drop.id, drop.item, drop.x, drop.y);
    }

    private void Fun_8_59(INetData data)
    {
        var message = data.Read<DungeonPickPrivateDropMsg_8_59>();
        foreach (var id in message.list)
        {
            // An id that is not in dropDic is passed over, so a repeated answer does not show the
            // same item twice.
            if (!dropDic.Remove(id, out var goods)) continue;
            pickList.Add(id);
            GetItemView.Instance.Find(goods);
        }
        if (!FallsByTheHundred) GetItemView.Instance.OpenView();
        if (message.code != 0) ErrorCodeManager.ShowError(message.code);
    }

    public void RequestPickItem(uint dropId) => AppNet.gameNet.send(Module_8.write_8_59([dropId]));

    /// <summary>Asks for all that still lies there.</summary>
    public void PickDropItems()
    {
        // Sending leaves dropDic untouched; an entry goes when Fun_8_59 handles the answer. A
        // second call before that asks for the same drops again.
        foreach (var id in dropDic.Keys)
            if (!pickList.Contains(id)) RequestPickItem(id);
    }

    /// <summary>Lets something fall that is the player's own.</summary>
    public void ItemDrop(uint id, PGoodsSimple goods, uint x, uint y)
    {
        // Unknown goods return before the entry is made, so PickDropItems will not ask for them.
        if (Kind.Of(goods.id) is not { } kind) return;
        dropDic[id] = goods;
        var from = new Vector3(TileConstant.ToWorld((int)x), 0, TileConstant.ToWorld((int)y));
        // The thing is created at its origin and handed a free place nearby as its goal; with no
        // free tile around, both are the same.
        var to = GetDropHurtPoints(from.X, from.Z, 1) is [var free, ..] ? free : from;
        var text = $"{kind.Name} x{goods.count}";
        var label = kind.Color == Plain ? $"[FFFFFF]{text}[-]" : ColorUtils.GetEquipColor(kind.Color, text);
        Create(kind.Packed, goods.id, goods.count, from, display => CreateDropItemCallBack(display, from, to, label), id);
    }

    private void Fun_4_21(INetData data)
    {
        var drop = data.Read<MapSelfDropMsg_4_21>();
        // The first id is that of the monster on the map, which MonsterDrop uses to find its body;
        // monId names its row in the data.
        MonsterDrop(drop.id, drop.monId, drop.goods, drop.x, drop.y, MapMode.DIE_TYPE_NORMAL);
    }

    /// <summary>A monster leaves what the server says, and what its kind may leave by chance.</summary>
    public void MonsterDrop(uint id, uint monId, List<PGoodsSimple> goods, uint x, uint y, byte dieType)
    {
        var tile = new Vector3(TileConstant.ToWorld((int)x), 0, TileConstant.ToWorld((int)y));
        // The body's place is preferred, laid flat on the ground; if the monster has already gone,
        // the tile from the message stands in.
        var centre = Monster(id) is { GoBase: { IsDestroyed: false } body } ? body.Transform.Position with { Y = 0 } : tile;
        if (goods.Count > 0) SumUp(goods);

        var kind = BaseDataMgr.instance.getSysMonsterVo(monId);
        var chances = dieType == MapMode.DIE_TYPE_RUN_END ? [] : ChancesOf(kind);
        // A stack is spread out, so a count of 3 makes three pieces, while money stays one heap. A
        // count of 0 makes none.
        var pieces = goods.SelectMany(static item => Enumerable.Repeat(item, Pieces(item))).ToArray();
        // Places are asked for all pieces and all possible chance drops together. With 3 pieces
        // and 2 chances, the pieces take places 0 to 2 and the chance drops that succeed go on
        // from 3. Where there are too few free places, the rest fall on the tile.
        var points = GetDropHurtPoints(centre.X, centre.Z, pieces.Length + chances.Count);
        for (var i = 0; i < pieces.Length; i++)
        {
            var to = i < points.Count ? points[i] : tile;
            if (Kind.Of(pieces[i].id) is { } item) Create(item.Packed, pieces[i].id, pieces[i].count, to, display => CreateDropCallBack(display, centre, to));
        }
        var made = pieces.Length;
        foreach (var (item, chance) in chances)
        {
            // The chance is out of 10000, so 2500 succeeds for rolls below 2500, about one in
            // four.
            if (Randomizer.Range(0, ChanceOf) >= chance) continue;
            var to = made < points.Count ? points[made] : tile;
            CreateDrop(item, to.X, to.Z, false, centre.X, centre.Z, 1);
            made++;
        }
        if (kind != null) PlayFightStageStory((uint)kind.id);
    }

    /// <summary>Where bosses are fought their loot is shown as a whole, once it has been seen falling.</summary>
    private static void SumUp(List<PGoodsSimple> goods)
    {
        const float fallingTime = 3;
        var map = MapParser.Instance;
        if (!(map.IsWildBoss || map.IsMySticalFb || map.IsStarMaze || map.IsGuildPromotionMap || map.IsCrossBoss)) return;
        Timers.After(map.IsStarMaze ? 0 : fallingTime, () =>
        {
            var alert = CommonNewItemsAlertView.Instance;
            // Stacks of one item are added together, so 2 and 3 of the same id show as 5. The list
            // is read when the timer fires, so it must not be changed before then.
            foreach (var same in goods.GroupBy(static item => item.id)) alert.addOneGoods(same.Key, (uint)same.Sum(static item => item.count));
            alert.addComplete();
        });
    }

    /// <summary>Lets one thing fall, from one place to another.</summary>
    public void CreateDrop(uint itemId, float x, float y, bool isTile, float fromX, float fromY, int num)
    {
        if (Kind.Of(itemId) is not { } kind) return;
        // A goal can be given in tiles or in world units, as isTile says; the origin is taken as
        // world units either way.
        var to = isTile ? new Vector3(TileConstant.ToWorld((int)x), 0, TileConstant.ToWorld((int)y)) : new(x, 0, y);
        Create(kind, itemId, (uint)num, to, display => CreateDropCallBack(display, new(fromX, 0, fromY), to));
    }

    /// <summary>Free places round another one, in any order.</summary>
    public List<Vector3> GetDropHurtPoints(float mx, float my, int num)
    {
        var (x, y) = (TileConstant.ToTile(mx), TileConstant.ToTile(my));
        const int side = 2 * AroundDrop + 1;
        // Room for the full square of 7 by 7 tiles, the centre included, so the loops below cannot
        // overrun it: round tile 10 they run from 7 to 13.
        Span<Vector3> free = stackalloc Vector3[side * side];
        var count = 0;
        for (var i = x - AroundDrop; i <= x + AroundDrop; i++)
        for (var j = y - AroundDrop; j <= y + AroundDrop; j++)
            if (MapParser.Instance.isCanMoveByTile(i, j)) free[count++] = new(TileConstant.ToWorld(i), 0, TileConstant.ToWorld(j));
        List<Vector3> places = [];
        // Blocked tiles shrink the choice, so callers must cope with fewer places than they asked
        // for, or none.
        foreach (var at in MathUtils.RandomSequence(0, count, num)) places.Add(free[at]);
        return places;
    }

    /// <summary>Where one can stand at a place, or as near to it as possible; the place itself where there is nothing free.</summary>
    public static Vector2 GetNearestCanGoPosition(float x, float y, bool isTile)
    {
        const int rings = 10;
        var place = new Vector2(x, y);
        return AutoRoad.GetAstar().checkNode(isTile ? place : place * TileConstant.TILE_SIZE3D, rings) is { } free
            ? new(TileConstant.ToWorld(free.x), TileConstant.ToWorld(free.y)) : place;
    }

    private static void Create(Kind kind, uint itemId, uint count, Vector3 at, Action<BaseDisplay> loaded, uint dropId = 0)
    {
        // The name is a contract with DropGoodsController, which splits it at the hyphens into
        // look, item and count when it starts. Changing the order or the separator here breaks
        // picking up. The record's Y holds the world's Z.
        DisplayCreater.CreateDrop(new()
        {
            Type = kind.Look, Name = $"{kind.Look}-{itemId}-{count}", X = at.X, Y = at.Z, dropId = dropId, ModelLoadCallBack = loaded,
        }, true);
        CopyClearManager.Instance.addCopyClearData(CopyClearDataType.TYPE_COLLECT_ITEM, itemId, 0);
    }

    /// <summary>Money falls as one heap.</summary>
    private static int Pieces(PGoodsSimple item) => item.id == GoldHeap || Kind.Of(item.id)?.IsMoney == true ? 1 : (int)item.count;

    /// <summary>
    /// The text holds pairs of item id and chance; entries with fewer than two numbers are skipped,
    /// and an empty text gives no chance drops.
    /// </summary>
    private static List<(uint Item, int Chance)> ChancesOf(SysMonsterVo? kind) =>
        kind?.drop is null or "" or "[]" ? [] : [.. StringUtils.GetValueCost(kind.drop).Select(static pair => StringUtils.GetStringToInt(pair))
            .Where(static pair => pair.Length >= 2).Select(static pair => ((uint)pair[0], pair[1]))];

    /// <summary>What falls, as far as its look on the ground goes.</summary>
    private sealed record Kind(string Name, int Color, int Look, bool IsMoney)
    {
        /// <summary>Potions that go into the bag lie there as a chest: they heal nobody who comes by.</summary>
        public Kind Packed => Look is DisplayType.SUBTYPE_HP or DisplayType.SUBTYPE_MP ? this with { Look = DisplayType.SUBTYPE_BAOXIANG } : this;

        /// <summary>
        /// Equipment is looked up in its own table and lies there as a chest. An id without a row
        /// gives null, which the callers take as nothing to drop.
        /// </summary>
        public static Kind? Of(uint id) =>
            GoodsConst.IsEquip(id) ? BaseDataMgr.instance.getEquipVo(id) is { } equip ? new(equip.name, equip.color, DisplayType.SUBTYPE_BAOXIANG, false) : null
            : BaseDataMgr.instance.getGoodsVo(id) is { } item ? new(item.name, item.color, LookOf(item.type, item.subtype), item.type == MoneyType) : null;

        /// <summary>
        /// Type and subtype both count: money of subtype 2 looks like money, while money of another
        /// subtype looks like a chest, though IsMoney still keeps it in one heap.
        /// </summary>
        private static int LookOf(int type, int subtype) => (type, subtype) switch
        {
            (MedicineType, 1) => DisplayType.SUBTYPE_HP,
            (MedicineType, 2) => DisplayType.SUBTYPE_MP,
            (MoneyType, MoneySubtype) => DisplayType.SUBTYPE_MONEY,
            _ => DisplayType.SUBTYPE_BAOXIANG,
        };
    }
}
