using com.game.module.Convoy;
using com.world.bases;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Three fairies a day. On the way over the bridges two of three are robbed by one of the cast, unless the guild has come to help.</summary>
public static class ConvoyRules
{
    public static readonly Refusal Busy = new(8501), NoFairy = new(8502), FromTown = new(8503);
    public static readonly Timetable Doubling = new(hour: 16, minutes: 60);
    private const uint Crystals = 900004, Robbery = 8501, Lasts = 10 * WorldClock.Minute;
    private const int Loads = 5, RobsADay = 5, NearTheKeeper = 12;

    /// <summary>Help can have come by then, and the fairy has not.</summary>
    private const int RobberWaits = 7;

    private const int RobberyChance = 6667;

    /// <summary>It ends when its player leaves the game.</summary>
    public sealed class Escort
    {
        public ConvoyVo? Fairy;
        public byte Waiting = 1;
        public uint Ends;
        public bool IsGuarded, IsTold, IsAwaited;

        /// <summary>What the fairy has lost of her health since she was last robbed.</summary>
        public uint Lost;
        public List<ulong> Robbers = [];
        public Alarm? TimeUp;
    }

    public static Allowance Escorts(Hero hero) => hero.Daily("convoy", 3);

    public static void On(World _, Shelves shelves) => shelves.Sell(ConvoyMode.Honey, 10, Shelves.Supplies);

    public static void On(Hero hero, NewVeteran _) => hero.Give(Item(ConvoyMode.Honey, 3));

    public static void On(World world, Started _) => Doubling.Keep(world, () => TellDoubling(world), () => TellDoubling(world));

    /// <summary>The client listens only once it has been placed on its first map.</summary>
    public static void On(Hero hero, Request_4_2 _)
    {
        if (hero.Note<Escort>().IsTold) return;
        hero.Note<Escort>().IsTold = true;
        hero.After(0, () =>
        {
            Tell(hero);
            hero.Send(DoublingNow(hero.World));
        });
    }

    public static void On(Hero hero, Entered _) => hero.Note<Escort>().IsTold = false;

    public static void On(Hero hero, Left _)
    {
        if (hero.Note<Escort>().Fairy != null) End(hero);
    }

    public static void On(Hero hero, Slept nap) => nap.MustWait |= hero.Note<Escort>().Fairy != null;

    public static void On(Hero hero, NewDay _)
    {
        if (hero.Note<Escort>().IsTold) Tell(hero);
    }

    public static object On(Hero hero, Request_85_3 request)
    {
        if (Refreshes(hero).Left > 0) Refreshes(hero).Use();
        else hero.Pay(Shelves.Cost(hero, ConvoyMode.Honey, 1, request.isAutoBuy));
        var fairy = hero.Note<Escort>().Waiting = (byte)hero.Chance.Pick([.. Rows<ConvoyVo>()]).id;
        return new ConvoyRefreshFairyMsg_85_3 { fairy = fairy, freeTimes = (byte)Refreshes(hero).Left };
    }

    public static object On(Hero hero, Request_85_9 _)
    {
        hero.Pay(PriceOfTheBest(hero));
        return new ConvoyCallMsg_85_9 { fairy = hero.Note<Escort>().Waiting = (byte)Rows<ConvoyVo>().Last().id };
    }

    public static void On(Hero hero, Request_85_4 request)
    {
        var escort = hero.Note<Escort>();
        var fairy = request.fairy == 0 ? Rows<ConvoyVo>().Last() : Row<ConvoyVo>(request.fairy);
        hero.NeedGate(UIGuideConst.UI_CONVOY);
        Need(escort.Fairy == null, Busy);
        Need(hero.Map == Hero.Town, FromTown);
        PGoodsSimple[] cost = request.fairy == 0 ? [PriceOfTheBest(hero)] : fairy.cost is [var item, var count] ? [Item(item, count)] : [];
        Escorts(hero).Use(pay: () => hero.Pay(cost));
        hero.Did(new TookPart(UIGuideConst.UI_CONVOY));
        escort.Fairy = fairy;
        escort.Ends = hero.Clock.Now + Lasts;
        escort.Robbers = [];
        escort.Lost = 0;
        escort.IsGuarded = false;
        escort.IsAwaited = hero.Chance.Hits(RobberyChance);
        escort.TimeUp = hero.After(Lasts, () => Fail(hero));
        hero.Send(new ConvoyStartMsg_85_4 { fairy = (byte)fairy.id, restConvoyTimes = (byte)Escorts(hero).Left });
        Tell(hero);
        hero.Place?.Tell(Entering(hero));
    }

    public static object On(Hero hero, Request_85_5 _)
    {
        Need(hero.Note<Escort>().Fairy != null, NoFairy);
        End(hero);
        return new ConvoyQuitMsg_85_5();
    }

    public static object On(Hero hero, Request_85_6 _)
    {
        var escort = hero.Note<Escort>();
        var fairy = escort.Fairy ?? throw NoFairy;
        var keeper = hero.Place?.Data?.elements.FirstOrDefault(static one => one.itemType == ItemTypeConstant.NPC && one.id == ConvoyMode.TollKeeper);
        Need(keeper != null && Beast.Apart(new(keeper.tx, keeper.ty), new(hero.X, hero.Y)) <= NearTheKeeper, No.TooFar);
        var fifths = (Loads - escort.Robbers.Count) * (Doubling.In(hero.World).IsOpen ? 2 : 1);
        hero.Present(Gold(fairy.gold * fifths / Loads), Item(Crystals, fairy.fame * fifths / Loads));
        End(hero);
        return new ConvoyCommitMsg_85_6();
    }

    public static object On(Hero hero, Request_85_11 _)
    {
        Need(hero.Note<Escort>().Fairy != null, NoFairy);
        var audience = hero.Audience(ChatRules.ToGuild);
        if (hero.Guild()?.Heroes.FirstOrDefault(static other => other.IsInvented) is { } helper) hero.After(2, () => helper.Try(new Request_85_12 { roleId = hero.Id }));
        return hero.TellOthers(audience, hero.Sign(new ConvoySeekForHelpMsg_85_11()));
    }

    public static object On(Hero hero, Request_85_12 request)
    {
        if (hero.World.Find(request.roleId) is not { Place: { } place } caller || caller.Note<Escort>().Fairy == null) throw NoFairy;
        caller.Note<Escort>().IsGuarded = true;
        hero.SendTo(place, caller.X, caller.Y);
        if (hero.IsInvented) hero.Clock.After(WorldClock.Minute, () => { if (hero.Place == place) hero.SendBack(); });
        return new ConvoyFlyToMeMsg_85_12();
    }

    public static void On(Hero hero, Arrived arrived)
    {
        foreach (var other in arrived.Place.Visitors.Where(other => other != hero && other.Note<Escort>().Fairy != null)) hero.Send(Entering(other));
        if (hero.Note<Escort>().Fairy == null) return;
        if (arrived.Place.Map is not (Hero.Town or MapTypeConst.CONVOYMAP))
        {
            Fail(hero);
            return;
        }
        arrived.Place.Tell(Entering(hero));
        if (arrived.Place.Map == MapTypeConst.CONVOYMAP && hero.Note<Escort>().IsAwaited) hero.After(RobberWaits, () => Rob(hero));
    }

    public static void On(Hero hero, Departed departed)
    {
        if (hero.Note<Escort>().Fairy != null) departed.Place.Tell(new MapFairyLeaveMsg_4_44 { ids = [hero.Id] });
    }

    /// <summary>Once at most.</summary>
    public static void Rob(Hero hero)
    {
        if (hero.Map != MapTypeConst.CONVOYMAP || hero.Note<Escort>() is not { Fairy: not null, IsGuarded: false, Robbers: [] }) return;
        Rob(hero, hero.World.Cast.Near(hero, 1)[0]);
    }

    /// <summary>Another player strikes at the fairy. Who takes the last of her health has a fifth of her load, and she flies on, whole again.</summary>
    public static void Strike(Hero robber, Hero owner, ulong blow)
    {
        var escort = owner.Note<Escort>();
        if (escort.Fairy is not { } fairy || owner == robber || Robberies(robber).Left == 0) return;
        if (escort.Robbers.Count >= GameFormula.MOST_ROBBERIES || escort.Robbers.Contains(robber.Id)) return;
        var isRobbed = blow >= fairy.hp - escort.Lost;
        escort.Lost = isRobbed ? 0 : escort.Lost + (uint)blow;
        owner.Place?.Tell(new MapUpdateObjHpMsg_4_25
        {
            list = [new() { id = owner.Id, type = (byte)SkillSynType.Elf, hp = fairy.hp - escort.Lost, hpFull = fairy.hp, isInc = isRobbed }],
        });
        if (!isRobbed) return;
        Robberies(robber).Use();
        Rob(owner, robber);
        robber.LetFloat(robber.Give(Gold(fairy.gold / Loads), Item(Crystals, fairy.fame / Loads)));
        Tell(robber);
    }

    private static void Rob(Hero owner, Hero robber)
    {
        var robbers = owner.Note<Escort>().Robbers;
        robbers.Add(robber.Id);
        owner.Send(ChatRules.Rumour(Robbery, [robber.Id, robber.Name]));
        owner.Place?.Tell(new ConvoyUpdateBeRobbedTimesMsg_85_10 { id = owner.Id, times = (byte)robbers.Count, robRoles = robbers });
    }

    private static void Fail(Hero hero)
    {
        hero.Send(new ConvoyFailMsg_85_8());
        End(hero);
    }

    private static void End(Hero hero)
    {
        var escort = hero.Note<Escort>();
        escort.TimeUp?.Cancel();
        escort.Fairy = null;
        hero.Place?.Tell(new MapFairyLeaveMsg_4_44 { ids = [hero.Id] });
        Tell(hero);
    }

    private static PGoodsSimple PriceOfTheBest(Hero hero)
    {
        Need(Rows<SysVipDroitVo>().Any(right => right.type == ConvoyMode.CallingRight && right.vip <= hero.Vip && Numbers(right.value) is [> 0, ..]), No.Vip);
        return Diamonds(Point.Price(PriceConst.ELF_CALL, 0));
    }

    private static Allowance Refreshes(Hero hero) => hero.Daily("convoy.refresh", 3);

    private static Allowance Robberies(Hero hero) => hero.Daily("convoy.robberies", RobsADay);

    private static void Tell(Hero hero)
    {
        var escort = hero.Note<Escort>();
        hero.Send(new ConvoyInfoMsg_85_1
        {
            state = (byte)(escort.Fairy == null ? 0 : 1), restTime = escort.Fairy == null ? 0 : escort.Ends - hero.Clock.Now,
            fairy = (byte)(escort.Fairy?.id ?? escort.Waiting), freeTimes = (byte)Refreshes(hero).Left,
            restConvoyTimes = (byte)Escorts(hero).Left, restRobTimes = (byte)Robberies(hero).Left,
        });
    }

    private static MapFairyEnterMsg_4_43 Entering(Hero owner)
    {
        var (escort, fairy) = (owner.Note<Escort>(), owner.Note<Escort>().Fairy!);
        return new()
        {
            list =
            [
                new()
                {
                    roleId = owner.Id, name = owner.Name, guildId = owner.Sheet().guildId, fairyId = (byte)fairy.id, x = owner.X, y = owner.Y,
                    hp = fairy.hp - escort.Lost, hpFull = fairy.hp, robbedTimes = (byte)escort.Robbers.Count, robRoles = escort.Robbers,
                },
            ],
        };
    }

    private static ConvoyDoubleStateMsg_85_2 DoublingNow(World world) => new() { state = (ushort)Doubling.SecondsLeft(world) };

    private static void TellDoubling(World world)
    {
        foreach (var hero in world.Online.Where(static hero => hero.Note<Escort>().IsTold)) hero.Send(DoublingNow(world));
    }
}
