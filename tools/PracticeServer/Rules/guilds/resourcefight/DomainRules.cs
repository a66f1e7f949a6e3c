using com.game.module.ResourceFight;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A hero's sites and hands. The client never asks, so every change is pushed.</summary>
public static class DomainRules
{
    public static readonly Refusal Busy = new(9001), NoHandFree = new(9002), HandsEnough = new(9003), NotDone = new(9004);

    public sealed class Site
    {
        public byte Id;
        public ushort Level = 1;
        public uint Exp;
        public List<PResourceStar> Stars = [];

        /// <summary>The kind of work that is under way or done; 0 for none.</summary>
        public byte Work;
        public uint Until;
    }

    public sealed class Estate
    {
        public List<Site> Sites = [];
        public byte Hands = 1;
        public List<ushort> Claimed = [];
    }

    public static void On(Hero hero, Entered _)
    {
        var longest = Rows<SysResourceDomainRefreshVo>().Max(static row => row.cost_time);
        foreach (var site in hero.Record<Estate>().Sites) hero.Clock.Shorten(ref site.Until, longest);
        Show(hero);
        foreach (var site in hero.Record<Estate>().Sites) Watch(hero, site);
    }

    [State(IsToldAtEntering = true)]
    public static ResourceDomainLvlRewardInfoMsg_90_8 Claimed(Hero hero) => new() { list = hero.Record<Estate>().Claimed };

    public static void On(Hero hero, LevelGained gained)
    {
        if (hero.Place != null && !hero.IsInvented && Rows<SysResourceDomainVo>().Any(row => row.start_lvl == gained.Level)) Show(hero);
    }

    public static object On(Hero hero, Request_90_3 _)
    {
        var estate = hero.Record<Estate>();
        Need(estate.Hands < estate.Sites.Count, HandsEnough);
        Pay(hero, PriceConst.RESOURCE_DOMAIN_WORKER);
        estate.Hands++;
        Show(hero);
        return new ResourceDomainHireWorkerMsg_90_3();
    }

    public static object On(Hero hero, Request_90_4 request)
    {
        var site = SiteOf(hero, request.resId);
        Need(site.Work == 0, Busy);
        Pay(hero, PriceConst.DomainStars);
        DrawStars(hero, site);
        Show(hero, site);
        return new ResourceDomainRefreshStarMsg_90_4 { resId = site.Id };
    }

    public static object On(Hero hero, Request_90_5 request)
    {
        var (site, estate) = (SiteOf(hero, request.resId), hero.Record<Estate>());
        var grade = site.Stars.Find(one => one.type == request.type) ?? throw No.SuchThing;
        Need(site.Work == 0, Busy);
        Need(AtWork(hero) < estate.Hands, NoHandFree);
        site.Work = grade.type;
        site.Until = hero.Clock.Now + Row<SysResourceDomainRefreshVo>(grade.star).cost_time;
        Watch(hero, site);
        Show(hero, site);
        return new ResourceDomainExploitMsg_90_5 { resId = site.Id, type = grade.type };
    }

    public static object On(Hero hero, Request_90_6 request)
    {
        var site = SiteOf(hero, request.resId);
        Need(StateOf(hero, site) == ResourceState.Working, No.NotNow);
        Pay(hero, PriceConst.DomainHaste);
        site.Until = hero.Clock.Now;
        Show(hero, site);
        return new ResourceDomainQuickFinishMsg_90_6 { resId = site.Id };
    }

    public static object On(Hero hero, Request_90_7 request)
    {
        var site = SiteOf(hero, request.resId);
        Need(StateOf(hero, site) == ResourceState.Finish, NotDone);
        var work = Rows<SysResourceDomainVo>().First(row => (row.id, row.type) == (site.Id, site.Work));
        var bonus = Row<SysResourceDomainRefreshVo>(site.Stars.Find(one => one.type == site.Work)!.star).add;
        var produce = hero.Give([.. work.goods_reward.Select(rule => Item(rule[0], Yield(rule[1..]), bound: !Currency.Is(rule[0])))]);
        var growth = Yield(work.build_exp);
        site.Work = 0;
        site.Exp += growth;
        while (FindRow<SysResourceDomainLvlVo>(site.Level) is { } level && site.Exp >= level.exp)
        {
            site.Exp -= level.exp;
            site.Level = (ushort)(site.Level + 1);
        }
        DrawStars(hero, site);
        hero.Did(new TookPart(UIGuideConst.UI_RESOURCE_DOMAIN));
        Show(hero, site);
        return new ResourceDomainGetRewardMsg_90_7 { resId = site.Id, goodsReward = produce, buildExp = growth };

        uint Yield(uint[] rule) => (rule[0] + site.Level * rule[1]) * (100 + rule[2] + bonus) / 100;
    }

    public static object On(Hero hero, Request_90_9 request)
    {
        var (estate, goal) = (hero.Record<Estate>(), Row<SysResourceDomainReward>(request.lvl));
        Need(estate.Sites.Sum(static site => site.Level) >= request.lvl, No.NotNow);
        Need(!estate.Claimed.Contains(request.lvl), No.AlreadyYours);
        hero.Give(Items(goal.reward));
        estate.Claimed.Add(request.lvl);
        return new ResourceDomainGetLvlRewardMsg_90_9 { lvl = request.lvl };
    }

    private static Site SiteOf(Hero hero, byte id) => hero.Record<Estate>().Sites.Find(site => site.Id == id) ?? throw No.SuchThing;

    private static void Pay(Hero hero, uint price) => hero.Pay(Diamonds(Row<SysPriceVo>(price).diam[0]));

    private static ResourceState StateOf(Hero hero, Site site) =>
        site.Work == 0 ? ResourceState.Free : site.Until > hero.Clock.Now ? ResourceState.Working : ResourceState.Finish;

    private static byte AtWork(Hero hero) => (byte)hero.Record<Estate>().Sites.Count(site => StateOf(hero, site) == ResourceState.Working);

    private static void DrawStars(Hero hero, Site site) => site.Stars = [.. Rows<SysResourceDomainVo>().Where(row => row.id == site.Id)
        .Select(row => new PResourceStar { type = row.type, star = (byte)hero.Chance.Pick([1, 2, 3, 4], static stars => 5 - stars) })];

    private static void Watch(Hero hero, Site site)
    {
        if (StateOf(hero, site) == ResourceState.Working) hero.After(hero.Clock.Until(site.Until), () => Show(hero, site));
    }

    /// <summary>Tells one site, or else all that the hero's level has opened.</summary>
    private static void Show(Hero hero, Site? changed = null)
    {
        var estate = hero.Record<Estate>();
        foreach (var row in Rows<SysResourceDomainVo>().Where(row => row.start_lvl <= hero.Level && !estate.Sites.Exists(site => site.Id == row.id)))
        {
            estate.Sites.Add(new() { Id = row.id });
            estate.Sites[^1].Stars =
                [.. Rows<SysResourceDomainVo>().Where(kind => kind.id == row.id).Select(static kind => new PResourceStar { type = kind.type, star = kind.type })];
        }
        hero.Send(new ResourceDomainInfoMsg_90_1
        {
            isUpdate = changed != null,
            list = [.. estate.Sites.Where(site => changed == null || site == changed).Select(site => new PResource
            {
                resId = site.Id, lvl = site.Level, exp = site.Exp, state = (byte)StateOf(hero, site), restTime = hero.Clock.Until(site.Until), starList = site.Stars,
            })],
        });
        hero.Send(new ResourceDomainWorkerInfoMsg_90_2 { workN = AtWork(hero), totalN = estate.Hands });
    }
}
