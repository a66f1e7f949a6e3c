using com.game.module.Muse;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Becoming a muse or a knight. The keepers and the cast agree to everything, after a moment.</summary>
public static class MuseRules
{
    public const uint Ribbon = 100092;
    public const int Pause = 3;
    private const string AsMuse = "muse.muse", AsKnight = "muse.knight";

    public static readonly Refusal Taken = new(11701), NoRoom = new(11702), NoMuse = new(11703), AllThanked = new(11704);

    private static readonly PGoodsSimple[] ForMuses = [BoundDiamonds(200), Item(100044, 3), Item(Ribbon, 5), Gold(50000)], ForKnights = [Item(Ribbon, 3)];

    public sealed class Application
    {
        /// <summary>When it is granted; 0 while there is none.</summary>
        public uint GrantedAt;

        public bool HasGroup;
    }

    /// <summary>Whose page the player has asked for last; 0 before the first.</summary>
    private sealed class Look { public ulong At; }

    public static void On(Hero hero, NewVeteran _) => hero.Give(Item(Ribbon, 4));

    public static void On(World _, Shelves shelves) => shelves.Sell(Ribbon, 10);

    public static void On(Hero hero, Came _) => hero.Clock.Shorten(ref hero.Record<Application>().GrantedAt, Pause);

    public static object On(Hero hero, Request_117_0 _) => State(hero);

    public static object On(Hero hero, Request_117_1 _) => new MuseListMsg_117_1 { list = [.. Muses(hero)] };

    public static object On(Hero hero, Request_117_19 request) =>
        new MuseSearchMsg_117_19 { list = [.. Muses(hero).Where(muse => muse.name.Contains(request.name, StringComparison.OrdinalIgnoreCase))] };

    /// <summary>Who is no muse has an empty page.</summary>
    public static object On(Hero hero, Request_117_2 request)
    {
        hero.Note<Look>().At = request.id;
        return Page(hero.World, MuseGroup.LedBy(hero.World, request.id) ?? new() { Muse = (hero.World.Find(request.id) ?? hero).Id });
    }

    /// <summary>Only what a hero would still get: nobody is welcomed twice.</summary>
    public static object On(Hero hero, Request_117_16 _) => new MusePassRewardMsg_117_16
    {
        muse = hero.Once(AsMuse).Left > 0 ? Pairs(ForMuses) : [], knight = hero.Once(AsKnight).Left > 0 ? Pairs(ForKnights) : [],
    };

    public static object On(Hero hero, Request_117_3 _)
    {
        Need(MuseGroup.IsFree(hero) && hero.Record<Application>().GrantedAt == 0, Taken);
        hero.Record<Application>().GrantedAt = hero.Clock.Now + Pause;
        hero.Send(State(hero));
        hero.After(Pause + 1, () => hero.Send(State(hero)));
        return new MuseApplyMsg_117_3();
    }

    public static object On(Hero hero, Request_117_18 _)
    {
        Need(State(hero).state == MuseMode.Granted, No.NotNow);
        Need(MuseGroup.IsFree(hero), Taken);
        hero.Record<Application>().HasGroup = true;
        MuseGroup.In(hero.World).Add(new() { Muse = hero.Id });
        Withdraw(hero);
        Welcome(hero, AsMuse, ForMuses);
        hero.After(Pause, () => Admire(hero));
        return new MuseCreateKnightMsg_117_18();
    }

    public static object On(Hero hero, Request_117_17 _)
    {
        var group = Own(hero);
        MuseGroup.In(hero.World).Remove(group);
        hero.Record<Application>().GrantedAt = 0;
        hero.Record<Application>().HasGroup = false;
        foreach (var knight in group.Knights) Release(hero, knight);
        TellState(hero);
        return new MuseDisbandKnightMsg_117_17();
    }

    public static object On(Hero hero, Request_117_4 request)
    {
        Need(MuseGroup.IsFree(hero), Taken);
        var group = request.id == MuseMode.Anybody ? MuseGroup.In(hero.World)
            .Find(static group => group.HasRoom()) : MuseGroup.LedBy(hero.World, request.id) ?? throw No.SuchPerson;
        Need(group?.HasRoom() == true, NoRoom);
        var muse = hero.World.Find(group!.Muse)!;
        if (!group.Applicants.Contains(hero.Id)) group.Applicants.Add(hero.Id);
        muse.Send(Applications(hero.World, group));
        if (muse.IsInvented) hero.After(Pause, () => muse.Try(new Request_117_6 { id = hero.Id, type = MuseMode.Accept }));
        return new MuseKnightApplyMsg_117_4();
    }

    public static object On(Hero hero, Request_117_5 _) => Applications(hero.World, hero.Record<Application>().HasGroup ? Own(hero) : new());

    public static object On(Hero hero, Request_117_6 request)
    {
        var group = Own(hero);
        var meant = group.Applicants.FindAll(id => request.id == MuseMode.Anybody || id == request.id);
        Need(meant.Count > 0, No.SuchPerson);
        Need(request.type != MuseMode.Accept || group.HasRoom(), NoRoom);
        foreach (var applicant in meant.Select(id => hero.World.Find(id)!).TakeWhile(_ => request.type != MuseMode.Accept || group.HasRoom()))
        {
            group.Applicants.Remove(applicant.Id);
            if (request.type == MuseMode.Accept && MuseGroup.IsFree(applicant)) Knight(group, applicant);
        }
        return new MuseKnightApplyHandleMsg_117_6();
    }

    public static object On(Hero hero, Request_117_7 request)
    {
        Need(Own(hero).Knights.Remove(request.id), No.SuchPerson);
        Release(hero, request.id);
        return new MuseKnightDelMsg_117_7();
    }

    public static object On(Hero hero, Request_117_8 request)
    {
        Need(Own(hero).Knights.Remove(request.id), No.SuchPerson);
        Own(hero).Knights.Insert(0, request.id);
        return new MuseKnightUpMsg_117_8();
    }

    public static object On(Hero hero, Request_117_9 request)
    {
        var (group, fan) = (Own(hero), hero.World.Find(request.id) ?? throw No.SuchPerson);
        Need(group.HasRoom(), NoRoom);
        Need(MuseGroup.IsFree(fan), Taken);
        Need(fan.IsInvented || fan.CanAnswer, TeamRules.NotHere);
        group.Invited.Add(fan.Id);
        fan.Send(new MuseKnightInviteTipsMsg_117_10 { id = hero.Id, name = hero.Name });
        if (fan.IsInvented) hero.After(Pause, () => fan.Try(new Request_117_11 { id = hero.Id }));
        return new MuseKnightInviteMsg_117_9();
    }

    public static object On(Hero hero, Request_117_11 request)
    {
        var group = MuseGroup.LedBy(hero.World, request.id) is { } asked && asked.Invited.Contains(hero.Id) ? asked : throw No.Over;
        Need(MuseGroup.IsFree(hero), Taken);
        Need(group.HasRoom(), NoRoom);
        Knight(group, hero);
        return new MuseKnightInviteReplyMsg_117_11();
    }

    public static object On(Hero hero, Request_117_12 _)
    {
        var group = MuseGroup.ServedBy(hero) ?? throw No.NotNow;
        group.Knights.Remove(hero.Id);
        TellState(hero);
        TellMuse(hero.World, group);
        return new MuseKnightQuitMsg_117_12();
    }

    public static object On(Hero hero, Request_117_26 _)
    {
        Own(hero);
        hero.World.Tell(hero.Line(ChatRules.ToWorld, $"Knights wanted! [url=openview#355#{hero.Name}][09C600][u]See my page[/u][-][/url]"));
        hero.After(Pause, () => Admire(hero));
        return new MuseInviteMsg_117_26();
    }

    public static MuseGroup Own(Hero hero) => MuseGroup.LedBy(hero.World, hero.Id) ?? throw NoMuse;

    public static MuseInfoMsg_117_2 Page(World world, MuseGroup group)
    {
        var muse = group.Describe(world);
        return new()
        {
            id = muse.id, name = muse.name, job = muse.job, customIcon = muse.customIcon,
            hotLvl = muse.hotLvl, hot = muse.hot, hotSum = muse.hotSum, hotWeek = muse.hotWeek,
            knightList = group.Knights.ConvertAll(id => group.Describe(world.Find(id)!)),
        };
    }

    /// <summary>She may have her page before her. Another's that she is looking at stays there.</summary>
    internal static void TellMuse(World world, MuseGroup group)
    {
        var muse = world.Find(group.Muse)!;
        var shown = muse.Note<Look>().At;
        if (shown == 0 || shown == muse.Id) muse.Send(Page(world, group));
    }

    private static MuseStateMsg_117_0 State(Hero hero) => new()
    {
        id = MuseGroup.ServedBy(hero)?.Muse ?? 0,
        state = hero.Record<Application>() switch
        {
            { HasGroup: true } => MuseMode.HasGroup,
            { GrantedAt: 0 } => MuseMode.NotApplied,
            var application => hero.Clock.Now < application.GrantedAt ? MuseMode.Pending : MuseMode.Granted,
        },
    };

    private static void TellState(Hero hero) => hero.Send(State(hero));

    private static IEnumerable<PMuseInfo> Muses(Hero hero) =>
        MuseGroup.In(hero.World).OrderByDescending(static group => group.Heat).Select(group => group.Describe(hero.World));

    private static MuseKnightApplyListMsg_117_5 Applications(World world, MuseGroup group) =>
        new() { list = group.Applicants.ConvertAll(id => new PMuseKnightApply { id = id, name = world.Find(id)!.Name, weekRepu = group.FanOf(id).WeekRepute }) };

    private static List<PKeyValue> Pairs(PGoodsSimple[] goods) => [.. goods.Select(static one => new PKeyValue { key = one.id, val = one.count })];

    private static void Knight(MuseGroup group, Hero hero)
    {
        group.Knights.Add(hero.Id);
        group.Invited.Remove(hero.Id);
        Withdraw(hero);
        Welcome(hero, AsKnight, ForKnights);
        TellState(hero);
        TellMuse(hero.World, group);
    }

    /// <summary>Who has found a place is an applicant nowhere any more.</summary>
    private static void Withdraw(Hero hero)
    {
        foreach (var group in MuseGroup.In(hero.World).Where(group => group.Applicants.Remove(hero.Id)))
            hero.World.Find(group.Muse)!.Send(Applications(hero.World, group));
    }

    private static void Welcome(Hero hero, string calling, PGoodsSimple[] gifts)
    {
        if (hero.Once(calling) is not { Left: > 0 } once)
        {
            if (!hero.CanAnswer) hero.Mail("Your muse", "You are a knight again.");
            return;
        }
        once.Use();
        if (hero.CanAnswer) hero.Present(gifts);
        else hero.Mail("Your muse", "You have been made a knight. These are to begin with.", gifts);
    }

    /// <summary>A knight who did not leave by choice, and may be away.</summary>
    private static void Release(Hero muse, ulong knightId)
    {
        var knight = muse.World.Find(knightId)!;
        TellState(knight);
        knight.Mail("Your muse", $"{muse.Name} has let you go. You are free to serve somebody else.");
    }

    /// <summary>Three of the cast bring a muse a gift, and two of them apply.</summary>
    private static void Admire(Hero muse)
    {
        if (MuseGroup.LedBy(muse.World, muse.Id) is not { } group) return;
        var admirers = muse.World.Everybody.Where(other => other.IsInvented && MuseGroup.IsFree(other) && !group.Fans.ContainsKey(other.Id)).Take(3).ToList();
        foreach (var admirer in admirers) group.Receive(admirer, Ribbon, 15);
        foreach (var admirer in admirers.Take(2)) admirer.Try(new Request_117_4 { id = muse.Id });
        muse.Send(new MuseGiftLogMsg_117_14 { list = group.Gifts });
        TellMuse(muse.World, group);
    }
}
