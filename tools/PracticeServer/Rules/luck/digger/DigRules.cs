using System.Numerics;
using com.game.module.Digger;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A treasure map names a place when it is used, and is used up when the player digs there. The find waits until it is taken.</summary>
public static partial class DigRules
{
    public const uint Chart = GoodsConst.WabaoItemId, OldMap = GoodsConst.WabaoRareId, Meadow = 10001;
    public static readonly Refusal NothingHere = new(6701);

    private const int Reach = 8, Farthest = 24;

    public sealed class Digs
    {
        public List<PDiggerPos> Places = [];
        public PDiggerTreasure? Find;
        public uint DugWith;

        /// <summary>The kinds of the next finds, before chance takes over.</summary>
        public List<DiggerType> Foretold = [];
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Give(Item(Chart, 4));
        hero.Record<Digs>().Foretold = [DiggerType.Item, DiggerType.GoldTree, DiggerType.box, DiggerType.MysticalFB];
    }

    [State(IsToldAtEntering = true)]
    public static DiggerInfoMsg_67_1 Places(Hero hero) => new() { list = hero.Record<Digs>().Places };

    public static object? On(Hero hero, Request_5_3 request) => Read(hero, request.id) is { } map ? new GoodsUseMsg_5_3 { id = map.id, restCount = map.count } : null;

    /// <summary>A stack of maps names no more places than one.</summary>
    public static object? On(Hero hero, Request_5_4 request) =>
        Read(hero, request.id) is { } map ? new GoodsBatchUseMsg_5_4 { id = map.id, restCount = map.count } : null;

    public static object On(Hero hero, Request_67_2 request)
    {
        var digs = hero.Record<Digs>();
        var place = digs.Places.Find(place => place.goods == request.goods && place.mapId == hero.Map) ?? throw NothingHere;
        Need(Vector2.Distance(new(place.x, place.y), new(hero.X, hero.Y)) <= Reach, NothingHere);
        hero.Pay(Item(request.goods));
        Hand(hero); // one that was never taken
        digs.Places.Remove(place);
        digs.Find = Draw(hero, request.goods);
        digs.DugWith = request.goods;
        return new DiggerDoMsg_67_2 { goods = request.goods, list = [digs.Find] };
    }

    /// <summary>The wheel may have come to rest while the link was lost.</summary>
    public static void On(Hero hero, Entered _) => Hand(hero);

    public static object On(Hero hero, Request_67_4 _)
    {
        Hand(hero);
        return new DiggerGetRewardMsg_67_4();
    }

    private static PGoods? Read(Hero hero, uint id)
    {
        if (hero.Goods.Find(id) is not { goodsId: Chart or OldMap } map) return null;
        var places = hero.Record<Digs>().Places;
        if (!places.Exists(place => place.goods == map.goodsId)) places.Add(Bury(hero, map.goodsId));
        hero.Send(Places(hero)); // at this the client sets out, also to a place that it knows
        return map;
    }

    /// <summary>In the field where the hero is, or else in the meadow; always where one can walk to, and never in a gate, which would take whoever digs there.</summary>
    private static PDiggerPos Bury(Hero hero, uint map)
    {
        var isInField = hero.Place is { Row.type: MapTypeConst.WILD_BOSS_MAP, Map: not Hero.Town };
        var field = isInField ? hero.Place! : hero.World.Places[Meadow];
        var (x, y) = isInField ? (hero.X, hero.Y) : field.Arrival();
        var from = new Vector2(x, y);
        var spot = Enumerable.Range(0, 20).Select(_ => field.Near(from, Farthest))
            .FirstOrDefault(tile => tile is { } free && Vector2.Distance(free, from) > Reach && !IsAtGate(field, free)
                && field.Way(from, free) is [.., var end] && end == free) ?? from;
        return new() { mapId = field.Map, x = (ushort)spot.X, y = (ushort)spot.Y, goods = map };
    }

    private static bool IsAtGate(Place field, Vector2 tile) =>
        field.Data?.transfers.Any(gate => Vector2.Distance(tile, new(gate.tx, gate.ty)) <= Reach) == true;

    /// <summary>One of the things that the wheel shows.</summary>
    private static PDiggerTreasure Draw(Hero hero, uint map)
    {
        var (kind, foretold) = (Numbers(Row<SysItemVo>(map).other)[0], hero.Record<Digs>().Foretold);
        var finds = Rows<SysDigger>().Last(row => row.type == kind).show.Chunk(3).ToList();
        if (foretold is [var next, ..] && finds.FindAll(find => find[0] == (uint)next) is [_, ..] due)
        {
            finds = due;
            foretold.RemoveAt(0);
        }
        var drawn = hero.Chance.Pick(finds);
        return new() { type = (byte)drawn[0], id = drawn[1], num = drawn[2] };
    }

    private static void Hand(Hero hero)
    {
        var digs = hero.Record<Digs>();
        if (digs.Find is not { } find) return;
        if (find.type == (byte)DiggerType.Item) hero.Give(Item(find.id, find.num));
        else if (hero.Place is { } place) Unearth(hero, place, (DiggerType)find.type);
        else return;
        digs.Find = null;
    }
}
