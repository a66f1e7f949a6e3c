using com.game.vo;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A couple's cottage, and what is kept there: the book of firsts, the mounts for two and the baby.</summary>
public static class LoveHomeRules
{
    public const uint Home = 43000, CourtingMount = 20001;
    public const byte
        FirstLove = 1,
        FirstFlowers = 2,
        FirstHome = 3,
        FirstDungeon = 4,
        FirstMount = 5,
        FirstWedding = 6;

    private const int DaysOfHire = 30, FeedsADay = 3, ExpALevel = 100;

    private static readonly Refusal Full = new(7710);

    /// <summary>The design file has no table of them.</summary>
    private static readonly (uint Gold, uint Exp)[] Foods = [(2000, 10), (10000, 60)];

    public sealed class Household
    {
        public List<PLoveLog> Firsts = [];

        /// <summary>Until when each is hired.</summary>
        public Dictionary<uint, uint> Mounts = [];

        public uint BabyExp;
        public List<byte> BabyRewards = [];

        public byte BabyLevel => (byte)Math.Min(byte.MaxValue, 1 + BabyExp / ExpALevel);
    }

    private sealed class Cottage(World world) : PlaceForTwo(world, Home)
    {
        protected override void OnEntered(Hero hero)
        {
            hero.NoteFirst(FirstHome);
            hero.BringPartner(this);
        }
    }

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map != Home) return;
        var partner = hero.NeedPartner();
        journey.To = (partner.Destination ?? partner.Place) as Cottage ?? new Cottage(hero.World) { Waves = [] };
    }

    /// <summary>The housekeeper waits until the couple has been to today's dungeon.</summary>
    public static object On(Hero hero, Request_77_23 _) => new LoveDungeonInfoMsg_77_23 { isPass = hero.Record<LoveDungeonRules.Run>().Wave > 0 ? (byte)1 : (byte)0 };

    // ---- firsts ---------------------------------------------------------------------------------------------------

    public static object On(Hero hero, Request_77_10 _) => new LoveLoveLogMsg_77_10 { list = hero.Record<Household>().Firsts };

    public static void On(Hero hero, Coupled coupled) => hero.NoteFirst(coupled.State == LoveState.Married ? FirstWedding : FirstLove, hero.Name, coupled.Partner.Name);

    public static void On(Hero hero, GaveFlowers gift)
    {
        if (gift.To == hero.Partner()) hero.NoteFirst(FirstFlowers, hero.Name, gift.To.Name);
    }

    public static void On(Hero hero, Parted _) => hero.Record<Household>().Firsts.Clear();

    /// <summary>In the books of both.</summary>
    public static void NoteFirst(this Hero hero, byte id, string param1 = "", string param2 = "")
    {
        foreach (var firsts in new[] { hero, hero.Partner() }.OfType<Hero>().Select(static one => one.Record<Household>().Firsts))
            if (!firsts.Exists(first => first.id == id)) firsts.Add(new() { id = id, time = hero.Clock.Now, param1 = param1, param2 = param2 });
    }

    // ---- mounts ---------------------------------------------------------------------------------------------------

    public static object On(Hero hero, Request_77_18 _) => new LoveMountInfoMsg_77_18
    {
        ids = [.. hero.Record<Household>().Mounts.Where(mount => mount.Value > hero.Clock.Now)
            .Select(static mount => new PKeyValue { key = mount.Key, val = mount.Value })],
    };

    public static object On(Hero hero, Request_77_19 request)
    {
        var mount = Row<SysMount>(request.id);
        hero.NeedPartner();
        Need(mount is { isDouble: true, price: > 0 }, No.SuchThing);
        hero.Pay(Diamonds(mount.price));
        return new LoveBuyMountMsg_77_19 { id = mount.id, expire = Lend(hero, mount.id) };
    }

    public static uint Lend(Hero hero, uint mount)
    {
        var mounts = hero.Record<Household>().Mounts;
        hero.NoteFirst(FirstMount, Row<SysMount>(mount).name);
        return mounts[mount] = (uint)(Math.Max(hero.Clock.Now, mounts.GetValueOrDefault(mount)) + DaysOfHire * WorldClock.Day);
    }

    // ---- the baby -------------------------------------------------------------------------------------------------

    public static object On(Hero hero, Request_77_6 _)
    {
        var home = hero.Record<Household>();
        return new LoveBabyInfoMsg_77_6
        {
            level = home.BabyLevel, exp = home.BabyExp % ExpALevel, awardLevels = home.BabyRewards,
            feedTimes = (byte)hero.Daily("love.baby", FeedsADay).Used, maxFeedTimes = FeedsADay,
        };
    }

    public static object On(Hero hero, Request_77_8 request)
    {
        var food = Foods.ElementAtOrDefault(request.type - 1);
        var home = hero.Record<Household>();
        var feeds = hero.Daily("love.baby", FeedsADay);
        hero.NeedPartner();
        Need(food.Exp > 0, No.SuchThing);
        Need(feeds.Left > 0, Full);
        feeds.Use(pay: () => hero.Pay(Gold(food.Gold)));
        home.BabyExp += food.Exp;
        hero.Send(new LoveUpdateBabyLevelMsg_77_7 { level = home.BabyLevel, exp = home.BabyExp % ExpALevel });
        return new LoveFeedBabyMsg_77_8 { type = request.type };
    }

    public static object On(Hero hero, Request_77_9 request)
    {
        var home = hero.Record<Household>();
        hero.NeedPartner();
        Need(request.level <= home.BabyLevel, No.Level);
        Need(!home.BabyRewards.Contains(request.level), LoveRules.HadIt);
        home.BabyRewards.Add(request.level);
        hero.Present(Item(GoodsConst.LOVE_CRYSTAL, request.level));
        return new LoveBabyLevelRewardMsg_77_9 { level = request.level };
    }
}
