using com.game.module.Digger;

namespace Lanternvale.PracticeServer.Rules;

// What a dig puts into the scene, where anybody may help themselves to it.
public static partial class DigRules
{
    public const uint SmallBoss = 980011, GreatBoss = 980012;
    public static readonly Refusal DoorIsFull = new(6702);

    private const int Lasts = 3 * WorldClock.Minute, DoubleBoxes = 3, PaidHelps = 3;

    private sealed record Door(PMapNpc Npc, Hero Finder);

    private sealed class Unearthed
    {
        public readonly Dictionary<uint, Hero> Finders = [];
        public readonly List<Door> Doors = [];
    }

    private sealed class Knock { public uint Door; }

    /// <summary>The keeper's things go to whoever beats him; those who came through somebody else's door are thanked as well.</summary>
    private sealed class HiddenDungeon : Instance
    {
        private readonly Hero _finder;

        public HiddenDungeon(Hero finder, SysmysteryVo row) : base(finder.World, row.map)
        {
            _finder = finder;
            Waves = [new(new Pack(row.boss_id, At: Lairs.Middle(row.map)))];
            Reward = Items(Row<SysMonsterVo>(row.boss_id).goods_normal);
        }

        protected override void OnLeft(Hero hero)
        {
            if (hero == _finder || Result != Outcome.Won) return;
            var helps = hero.Daily("dig.help", PaidHelps);
            if (helps.Left > 0) helps.Use();
            hero.Send(new DiggerJoinMysteryRewardMsg_67_7
            {
                times = (ushort)hero.Daily("dig.help").Used, maxTimes = PaidHelps, reward = helps.Left > 0 ? hero.Give(Item(Chart)) : [],
            });
        }
    }

    public static void Unearth(Hero finder, Place place, DiggerType type)
    {
        var things = place.Note<Unearthed>();
        if (type == DiggerType.MysticalFB)
        {
            var kind = finder.Record<Digs>().DugWith == OldMap ? DiggerModle.FB_BIG_NPC_ID : DiggerModle.FB_SMALL_NPC_ID;
            var door = new Door(new() { id = finder.World.NewId(), npcId = kind, x = finder.X, y = finder.Y }, finder);
            things.Doors.Add(door);
            place.Tell(new MapNpcEnterMsg_4_36 { npcs = [door.Npc] });
            finder.Clock.After(Lasts, () =>
            {
                things.Doors.Remove(door);
                place.Tell(new MapNpcLeaveMsg_4_37 { ids = [door.Npc.id] });
            });
            return;
        }
        var beast = place.Spawn(type switch
        {
            DiggerType.GoldTree => DiggerModle.GOLDTREE_NPC_ID,
            DiggerType.box => DiggerModle.BOX_NPC_ID,
            DiggerType.BossMin => SmallBoss,
            _ => GreatBoss,
        }, new(finder.X, finder.Y));
        things.Finders[beast.Id] = finder;
        finder.Clock.After(Lasts, () => Remove(place, beast));
    }

    public static object On(Hero hero, Request_67_3 request)
    {
        var tree = ThingOf(hero, request.treeId, DiggerModle.GOLDTREE_NPC_ID);
        Remove(hero.Place!, tree);
        return new DiggerShakeTreeMsg_67_3 { reward = hero.Give(ContentOf(tree)) };
    }

    public static object On(Hero hero, Request_67_6 request)
    {
        var box = ThingOf(hero, request.boxId, DiggerModle.BOX_NPC_ID);
        if (hero.Place!.Note<Unearthed>().Finders[box.Id] != hero) hero.Pay(Gold(Row<SysPriceVo>(PriceConst.DIGGER_BOX).gold[0]));
        var opened = hero.Daily("dig.box");
        opened.Use();
        Remove(hero.Place, box);
        return new DiggerOpenBoxMsg_67_6 { boxId = box.Id, reward = hero.Give(ContentOf(box).Times(opened.Used < DoubleBoxes ? 2 : 1)) };
    }

    public static void On(Hero hero, Slain slain)
    {
        if (slain.Beast.Kind is SmallBoss or GreatBoss) hero.Present(ContentOf(slain.Beast));
    }

    public static void On(Hero hero, Arrived arrived)
    {
        if (arrived.Place.Note<Unearthed>().Doors is [_, ..] doors) hero.Send(new MapNpcEnterMsg_4_36 { npcs = doors.ConvertAll(static door => door.Npc) });
        if (arrived.Place is not Instance) Hand(hero); // whoever signs in is nowhere yet
    }

    public static void On(Hero hero, Request_4_1 request) => hero.Note<Knock>().Door = request.npc;

    public static void On(Hero hero, Journey journey)
    {
        if (Rows<SysmysteryVo>().FirstOrDefault(row => row.map == journey.Map) is not { } hidden) return;
        if (journey.IsReturn)
        {
            journey.To = new HiddenDungeon(hero, hidden); // its door is gone
            return;
        }
        var door = hero.Place?.Note<Unearthed>().Doors.Find(door => door.Npc.id == hero.Note<Knock>().Door) ?? throw No.SuchThing;
        var row = Row<SysmysteryVo>(door.Npc.npcId);
        Need(row.map == journey.Map, No.SuchThing);
        Need(door.Npc.enterNum < row.num_max, DoorIsFull);
        hero.Place.Tell(new MapUpdateNpcEnterNumMsg_4_38 { id = door.Npc.id, enterNum = ++door.Npc.enterNum });
        journey.To = new HiddenDungeon(door.Finder, row);
    }

    /// <summary>Only what has been dug out.</summary>
    private static Beast ThingOf(Hero hero, uint id, uint kind) =>
        hero.Place?.Beasts.Find(beast => beast.Id == id && beast.Kind == kind && hero.Place.Note<Unearthed>().Finders.ContainsKey(id)) ?? throw No.SuchThing;

    private static List<PGoodsSimple> ContentOf(Beast beast) => Items(Row<SysMonsterVo>(beast.Kind).goods_normal);

    [State(IsToldAtEntering = true)]
    public static DiggerOpenBoxTimesMsg_67_5 BoxesOpened(Hero hero) => new() { times = (ushort)hero.Daily("dig.box").Used, doubleLimitTimes = DoubleBoxes };

    private static void Remove(Place place, Beast beast)
    {
        place.Note<Unearthed>().Finders.Remove(beast.Id);
        if (place.Beasts.Remove(beast) && beast.IsAlive) place.Tell(new MapMonLeaveMsg_4_8 { ids = [beast.Id] });
    }
}
