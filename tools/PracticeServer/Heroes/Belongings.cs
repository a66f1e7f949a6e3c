using static com.game.consts.GoodsConst;

namespace Lanternvale.PracticeServer;

/// <summary>
/// A hero's goods by location (the REPOS numbers of <see cref="GoodsConst"/>). Rules may change a piece's fields as they like.
/// A position counts from 1; that of a worn piece is its place on the body.
/// </summary>
public sealed class Belongings
{
    public const byte FirstSet = 1;
    private const int
        Gem = 3,
        Debris = 20,
        StarSoul = 24,
        MostCells = byte.MaxValue,
        ShownCells = 150,
        EquipmentBelow = 100_000,
        UsualStack = 999;
    private static readonly byte[] BagLocations = [REPOS_BAG, REPOS_DEBRIS, REPOS_BAGGEM, REPOS_BAGEQUIP];
    private Hero _owner = null!;

    public SortedDictionary<byte, List<PGoods>> ByLocation { get; } = [];

    /// <summary>The set of equipment that the hero has on.</summary>
    public byte ActiveSet { get; set; } = FirstSet;

    public byte BagCells { get; set; } = 55;
    public byte StoreCells { get; set; } = 20;

    public List<PGoods> this[byte location] => ByLocation.TryGetValue(location, out var goods) ? goods : ByLocation[location] = [];

    /// <summary>All four tabs.</summary>
    public IEnumerable<PGoods> InBag => BagLocations.SelectMany(location => this[location]);

    /// <summary>What the hero has on, as a new list. The sets that rest lie in the same location.</summary>
    public List<PGoods> Worn => InSet(ActiveSet);

    /// <summary>What a set holds, and what belongs to every set. Heroes who were saved before there were sets have pieces without a number.</summary>
    public List<PGoods> InSet(byte set) => this[REPOS_EQUIP].FindAll(goods => goods.set == 0 || goods.set == (IsOfEverySet(goods.pos) ? FirstSet : set));

    public PGoods? WornAt(int place) => Worn.Find(goods => goods.pos == place);

    /// <summary>By instance id, wherever it is.</summary>
    public PGoods? Find(uint id) => ByLocation.Values.SelectMany(static all => all).FirstOrDefault(goods => goods.id == id);

    /// <summary>By instance id; the request is refused unless it is in the bag.</summary>
    public PGoods Carried(uint id) => InBag.FirstOrDefault(goods => goods.id == id) ?? throw No.Goods;

    public byte LocationOf(PGoods goods) => ByLocation.First(location => location.Value.Contains(goods)).Key;

    public long Count(uint kind) => InBag.Where(goods => goods.goodsId == kind).Sum(static goods => (long)goods.count);

    /// <summary>The tab of the bag that a kind of goods goes to, or the store of its own.</summary>
    public static byte HomeOf(uint kind) =>
        isSingleMarryRing(kind) ? REPOS_MARRAYRING
        : kind is < EquipmentBelow and not IMPRESS_TICKET ? REPOS_BAGEQUIP
        : FindRow<SysItemVo>(kind)?.type switch { Gem => REPOS_BAGGEM, Debris => REPOS_DEBRIS, StarSoul => REPOS_SOUL, _ => REPOS_BAG };

    /// <summary>An item whose row says nothing stacks as most do.</summary>
    public static int StackOf(uint kind) => FindRow<SysItemVo>(kind)?.max_stack switch { null => 1, <= 0 => UsualStack, { } most => Math.Min(most, ushort.MaxValue) };

    public int FreeCells(byte location) =>
        location switch { REPOS_BAG => BagCells, REPOS_STORE => StoreCells, _ => MostCells } - this[location].Count;

    /// <summary>For goods that come. The client's bag has so many cells for each tab: what lay beyond them could be neither seen nor used.</summary>
    public int RoomIn(byte home) =>
        home is REPOS_DEBRIS or REPOS_BAGGEM or REPOS_BAGEQUIP ? Math.Max(0, ShownCells - this[home].Count) : FreeCells(home);

    /// <param name="leaving">A stack whose cell will be free by then.</param>
    public bool HasRoom(IEnumerable<PGoodsSimple> goods, PGoods? leaving = null) =>
        goods.Where(static part => !Currency.Is(part.id)).GroupBy(static part => (part.id, part.bind))
            .GroupBy(static same => HomeOf(same.Key.id), same => CellsFor(same.Key.id, same.Key.bind, same.Sum(static part => part.count)))
            .All(tab => tab.Sum() <= RoomIn(tab.Key) + (leaving != null && this[tab.Key].Contains(leaving) ? 1 : 0));

    /// <summary>A new piece or stack that lies nowhere yet. Rules <c>On(Hero, PGoods)</c> add what their feature knows of it.</summary>
    public PGoods Make(uint kind, int count = 1, bool bound = false)
    {
        var goods = new PGoods { id = _owner.World.NewId(), goodsId = kind, count = (ushort)count, bind = bound ? (byte)1 : (byte)0 };
        if (FindRow<SysEquipVo>(kind) is { } gear)
        {
            goods.durability = (ushort)gear.durability;
            goods.equip = [new() { pos = (byte)gear.pos }];
        }
        else if (FindRow<SysItemVo>(kind) is not { } item) throw new InvalidDataException($"there is no item {kind}");
        else goods.expire = ExpiryOf(item);
        return _owner.Raise(goods);
    }

    /// <summary>Moves a piece, or lays a new one down: into the first free cell, unless a position is named. Refuses when there is none.</summary>
    public PGoods Put(PGoods goods, byte location, int position = 0)
    {
        var there = this[location];
        Need(there.Contains(goods) || FreeCells(location) > 0, No.Room);
        Remove(goods);
        goods.pos = (byte)(position > 0 ? position : Enumerable.Range(1, MostCells).Except(there.Select(static other => (int)other.pos)).First());
        goods.set = location == REPOS_EQUIP ? ActiveSet : (byte)0;
        there.Add(goods);
        return goods;
    }

    /// <summary>Brings a piece back into the bag. Refuses when its tab is full.</summary>
    public PGoods Return(PGoods goods)
    {
        var home = HomeOf(goods.goodsId);
        Need(RoomIn(home) > 0, No.Room);
        return Put(goods, home);
    }

    /// <summary>Puts a piece on, or into the set that is named; what was in its place goes to the bag.</summary>
    public void Wear(PGoods goods, byte? set = null)
    {
        var place = Row<SysEquipVo>(goods.goodsId).pos;
        var into = IsOfEverySet(place) ? FirstSet : set ?? ActiveSet;
        var before = InSet(into).Find(other => other.pos == place);
        Put(goods, REPOS_EQUIP, place).set = into;
        if (before != null && before != goods) Put(before, REPOS_BAGEQUIP);
    }

    public void Remove(PGoods goods)
    {
        foreach (var all in ByLocation.Values) all.Remove(goods);
    }

    /// <summary>Uses up some of one stack, or refuses.</summary>
    public void Use(PGoods goods, int count = 1)
    {
        Need(count > 0 && count <= goods.count, No.Goods);
        Lessen(goods, count);
        _owner.Did(new Spent(goods.goodsId) { Times = count });
    }

    internal Belongings Of(Hero owner)
    {
        _owner = owner;
        return this;
    }

    /// <summary>Returns what has found no room; its count may be 0.</summary>
    internal PGoodsSimple Add(PGoodsSimple part)
    {
        var left = (long)part.count;
        var home = HomeOf(part.id);
        var stack = StackOf(part.id);
        foreach (var goods in StacksFor(part.id, part.bind))
        {
            var more = Math.Clamp(stack - goods.count, 0, left);
            goods.count = (ushort)(goods.count + more);
            left -= more;
        }
        while (left > 0 && RoomIn(home) > 0) left -= Put(Make(part.id, (int)Math.Min(left, stack), part.bind != 0), home).count;
        return Item(part.id, left, part.bind != 0);
    }

    /// <summary>Plain pieces go before forged, reforged and appraised ones, and small stacks before large ones; tells whether a bound one was among them.</summary>
    internal bool Take(uint kind, long count, bool boundFirst = true)
    {
        var tookBound = false;
        foreach (var goods in InBag.Where(goods => goods.goodsId == kind)
            .OrderBy(static goods => (goods.prefix, goods.equip.Sum(static piece => piece.transLvl + piece.appraiseAttr.Count)))
            .ThenBy(goods => ((goods.bind != 0) != boundFirst, goods.count)).ToList())
        {
            if (count <= 0) break;
            var some = (int)Math.Min(count, goods.count);
            Lessen(goods, some);
            count -= some;
            tookBound |= goods.bind != 0;
        }
        return tookBound;
    }

    /// <summary>Fashion, wings and the wedding ring; they are kept with the first.</summary>
    private static bool IsOfEverySet(int place) => place is POS_FASHION or POS_WING or POS_MARRY_RING;

    private void Lessen(PGoods goods, int count)
    {
        if ((goods.count -= (ushort)count) == 0) Remove(goods);
    }

    /// <summary>A timed item lasts for its row's seconds, or until the moment that the row names.</summary>
    private uint ExpiryOf(SysItemVo item) =>
        item.time_type == 0 || item.time <= 0 ? 0 : item.time > _owner.World.Founded / 2 ? (uint)item.time : _owner.Clock.Now + (uint)item.time;

    /// <summary>What was bought at the auction lies apart until it may be sold there: it would keep the others from it.</summary>
    private IEnumerable<PGoods> StacksFor(uint kind, byte bind) => FindRow<SysItemVo>(kind) is not { } item ? []
        : this[HomeOf(kind)].Where(goods => goods.goodsId == kind && goods.bind == bind && goods.expire == ExpiryOf(item) && goods.auctionTime == 0);

    private long CellsFor(uint kind, byte bind, long count)
    {
        var stack = StackOf(kind);
        return (Math.Max(0, count - StacksFor(kind, bind).Sum(goods => Math.Max(0, stack - goods.count))) + stack - 1) / stack;
    }
}
