using com.game.module.Skill;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Skills are refined with devotion; what is lacking of it, points of practice make up, which gold buys.</summary>
public static class RefinementRules
{
    public sealed class Refinements
    {
        public List<uint> Known = [];
        public uint Points;
    }

    /// <summary>Everybody begins with the first step of each refinement of the calling.</summary>
    public static void On(Hero hero, NewHero _) => hero.Record<Refinements>().Known =
    [
        .. Rows<SysSkillRefineVo>().Where(row => row.job == 0 || row.job == hero.Job).GroupBy(static row => row.skill_group)
            .Select(static steps => steps.MinBy(static row => row.skill_lvl)!.unikey),
    ];

    public static void On(Hero hero, NewVeteran _) => hero.Record<Refinements>().Points = 500;

    public static void On(Hero hero, Entered _) => Tell(hero, isGain: false);

    public static void On(Hero hero, PRoleAttr sheet) => sheet.skillRefine = [.. hero.Record<Refinements>().Known];

    public static object On(Hero hero, Request_13_21 _) => new SkillRefineInfoMsg_13_21 { list = hero.Record<Refinements>().Known };

    public static object On(Hero hero, Request_13_22 request)
    {
        var own = hero.Record<Refinements>();
        Need(own.Known.Contains(request.refineId), No.SuchThing);
        var now = Row<SysSkillRefineVo>(request.refineId);
        var next = FindRow<SysSkillRefineVo>(now.next) ?? throw SkillRules.Mastered;
        Need(hero.Level >= next.lvl, No.Level);
        var devoted = (uint)Math.Min(now.refine_point, hero.Count(DevotionRules.Devotion));
        var practised = Math.Min(now.refine_point - devoted, own.Points);
        var lacking = now.refine_point - devoted - practised;
        Need(lacking == 0 || request.autoBuyPoint, No.Goods);
        hero.Pay(Item(DevotionRules.Devotion, devoted), Gold((long)lacking * SkillMode.PointPrice));
        own.Points -= practised;
        own.Known[own.Known.IndexOf(now.unikey)] = next.unikey;
        Tell(hero, isGain: false);
        return new SkillUpgradeRefineMsg_13_22 { refineId = now.unikey, newRefineId = next.unikey };
    }

    public static object On(Hero hero, Request_13_24 request)
    {
        hero.Pay(Gold((long)request.point * SkillMode.PointPrice));
        hero.Record<Refinements>().Points += request.point;
        Tell(hero, isGain: true);
        return new SkillBuyRefinePointMsg_13_24 { point = request.point };
    }

    public static void On(Hero hero, Attributes sum) => sum.Add(hero.Record<Refinements>().Known.Select(static id => FindRow<SysSkillRefineVo>(id)?.att ?? []));

    private static void Tell(Hero hero, bool isGain) => hero.Send(new SkillRefinePointMsg_13_23 { hint = isGain, point = hero.Record<Refinements>().Points });
}
