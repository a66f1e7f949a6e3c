using com.game.module.Camp;
using static Lanternvale.PracticeServer.Rules.Allegiances;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Choosing and changing a camp, its note and its posts, and the end of the week.</summary>
public static class CampRules
{
    public static readonly Refusal HasChosen = new(11501), NotTheLeader = new(11503);

    private const byte Leader = 1, LastListedPost = 4;
    private const int Listed = 20, FactionsTrailer = 8;

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Allegiance>().Camp = Camps.Sugar;
        hero.Record<Allegiance>().Credit = 4280;
    }

    public static void On(Hero hero, NewInvented _)
    {
        if (hero.Level < Row<SysGuideLimitVo>(UIGuideConst.UI_GUILD_CAMP).lvl) return;
        hero.Record<Allegiance>().Camp = hero.Id % 2 == 0 ? Camps.Sugar : Camps.Salt;
        hero.Record<Allegiance>().Credit = hero.Level * 25u;
    }

    public static void On(Hero hero, PRoleAttr sheet) => sheet.campGroup = hero.Camp();

    public static void On(World world, Shelves shelves) => shelves.Sell(GoodsConst.CAMP_CHANGE, 200);

    public static void On(Hero hero, Deed deed)
    {
        if (deed is Gained { Id: Currency.MealTickets } or Spent { Id: Currency.MealTickets } && hero.Place != null) hero.Send(Tickets(hero));
    }

    public static object On(Hero hero, Request_115_30 _) => Tickets(hero);

    public static object On(Hero hero, Request_115_1 _)
    {
        var (own, rivalry) = (hero.Record<Allegiance>(), hero.World.Record<Rivalry>());
        var info = new CampInfoMsg_115_1 { credit = own.Credit, giftId = Gift, giftExpCur = own.Credit % CreditAGift, giftExpSum = CreditAGift };
        if (own.Camp == Camps.None) return info;
        var members = Ranking(hero.World, own.Camp);
        var place = members.IndexOf(hero) + 1;
        info.rank = (ushort)place;
        info.jobId = PostOf(hero);
        info.standbyJobId = PostAt(place).id;
        info.score = rivalry.Scores[own.Camp];
        info.note = rivalry.Notes[own.Camp];
        info.leader = [.. members.Where(static one => PostOf(one) == Leader).Select(Describe)];
        return info;
    }

    /// <summary>Chance sends a hero to the smaller camp, with something for the trouble.</summary>
    public static object On(Hero hero, Request_115_2 request)
    {
        hero.NeedGate(UIGuideConst.UI_GUILD_CAMP_SELECT);
        Need(hero.Camp() == Camps.None, HasChosen);
        Need(request.camp <= Camps.Salt, No.SuchThing);
        if (request.camp == Camps.None && Row<SysFunctionTrailerVo>(FactionsTrailer).reward is [var id, var count]) hero.Give(Item(id, count));
        Join(hero, request.camp != Camps.None ? request.camp : new[] { Camps.Sugar, Camps.Salt }.MinBy(camp => Ranking(hero.World, camp).Count));
        return new CampSelectMsg_115_2();
    }

    public static object On(Hero hero, Request_115_3 _) => new CampUpdateMsg_115_3 { roleId = hero.Id, camp = hero.Camp() };

    public static object On(Hero hero, Request_115_4 _) =>
        new CampRankMsg_115_4 { list = [.. Ranking(hero.World, hero.Camp()).Select(Describe).Where(static one => one.jobId <= LastListedPost)] };

    public static object On(Hero hero, Request_115_5 request)
    {
        Need(PostOf(hero) == Leader, NotTheLeader);
        hero.World.Record<Rivalry>().Notes[hero.NeedCamp()] = request.note[..Math.Min(request.note.Length, CampMode.LongestNote)];
        return new CampModifyNoteMsg_115_5();
    }

    public static object On(Hero hero, Request_115_6 _) => new CampScoreInfoMsg_115_6 { list = ByCamp(camp => hero.World.Record<Rivalry>().Scores[camp]) };

    public static object On(Hero hero, Request_115_7 _)
    {
        var other = hero.NeedCamp() == Camps.Sugar ? Camps.Salt : Camps.Sugar;
        hero.Pay(Item(GoodsConst.CAMP_CHANGE));
        Posts(hero.World).Remove(hero.Id);
        Join(hero, other);
        return new CampChangeMsg_115_7();
    }

    public static object On(Hero hero, Request_115_8 _) => new CampCreditRankMsg_115_8
    {
        list = [.. Ranking(hero.World, hero.Camp()).Take(Listed).Select(static (one, index) =>
            new PCampCreditRank { pos = (byte)(index + 1), id = one.Id, name = one.Name, credit = one.Record<Allegiance>().Credit })],
    };

    /// <summary>Before the first week is over, the cast has had one of its own.</summary>
    public static object On(Hero hero, Request_115_9 _)
    {
        var rivalry = hero.World.Record<Rivalry>();
        return new CampLastResultMsg_115_9 { winCamp = rivalry.LastWinner, list = [rivalry.LastFirst ??= Describe(Ranking(hero.World, rivalry.LastWinner)[0])] };
    }

    public static void On(World world, NewWeek _)
    {
        var rivalry = world.Record<Rivalry>();
        rivalry.Posts.Clear();
        rivalry.LastWinner = rivalry.Scores[Camps.Sugar] > rivalry.Scores[Camps.Salt] ? Camps.Sugar : Camps.Salt;
        rivalry.LastFirst = Describe(Ranking(world, rivalry.LastWinner)[0]);
        foreach (var hero in world.Everybody.Where(static one => !one.IsInvented && one.Camp() != Camps.None)) PayTheWeek(hero, rivalry);
        var fresh = new Rivalry();
        rivalry.Scores = fresh.Scores;
        rivalry.Larders = fresh.Larders;
    }

    /// <summary>Only those who have worked for the camp that week are paid.</summary>
    private static void PayTheWeek(Hero hero, Rivalry rivalry)
    {
        var own = hero.Record<Allegiance>();
        if (!own.HasWorked && !own.HasHelped) return; // heroes who were saved before may have only the latter
        hero.Mail("Your week in the camp", "With the cook's compliments.",
        [
            Item(Row<SysSideJobVo>(PostOf(hero)).reward, bound: true),
            .. own.Camp == rivalry.LastWinner ? Items(Row<SysSideWeeklyVo>(1).reward) : [],
            .. hero.Id == rivalry.LastFirst?.id ? Items(Row<SysSideWeeklyVo>(2).reward) : [],
            .. own.HasHelped && rivalry.Larders[own.Camp] == rivalry.Larders.Max() ? [KitchenWarRules.Prize] : (PGoodsSimple[])[],
        ]);
        own.HasWorked = false;
        own.HasHelped = false;
    }

    private static CampTicketMsg_115_30 Tickets(Hero hero) => new() { num = (uint)hero.Count(Currency.MealTickets) };

    private static void Join(Hero hero, byte camp)
    {
        hero.Record<Allegiance>().Camp = camp;
        var news = new CampUpdateMsg_115_3 { roleId = hero.Id, camp = camp };
        hero.Send(news);
        hero.Place?.Tell(news, except: hero);
    }

    private static SysSideJobVo PostAt(int place) => Rows<SysSideJobVo>().FirstOrDefault(post => place <= post.rank) ?? Rows<SysSideJobVo>().Last();

    private static byte PostOf(Hero hero) => Posts(hero.World).GetValueOrDefault(hero.Id, PostAt(int.MaxValue).id);

    /// <summary>They are filled when they are first asked for in a week.</summary>
    private static Dictionary<ulong, byte> Posts(World world)
    {
        var posts = world.Record<Rivalry>().Posts;
        if (posts.Count > 0) return posts;
        foreach (var camp in (byte[])[Camps.Sugar, Camps.Salt])
            foreach (var (index, hero) in Ranking(world, camp).Index()) posts[hero.Id] = PostAt(index + 1).id;
        return posts;
    }

    private static PCampRole Describe(Hero hero) => new()
    {
        jobId = PostOf(hero), id = hero.Id, name = hero.Name, job = hero.Job, customIcon = hero.Sheet().customIcon, repu = hero.Record<Allegiance>().Credit,
    };
}
