namespace Lanternvale.PracticeServer.Rules;

/// <summary>The next level of a skill asks for a level of the hero's, and for gold.</summary>
public static class SkillRules
{
    public static readonly Refusal Mastered = new(1301);

    public static object On(Hero hero, Request_13_4 _) => List(hero);

    public static object On(Hero hero, Request_13_5 request)
    {
        Need(Known(hero, request.skillId).next == request.nextId, No.SuchThing);
        return new SkillStudyMsg_13_5 { skillId = request.skillId, nextId = Raise(hero, request.skillId) };
    }

    /// <summary>As far as it goes. The client takes the result from the list.</summary>
    public static object On(Hero hero, Request_13_6 request)
    {
        var reached = Raise(hero, request.skillId);
        while (CanRaise(hero, reached)) reached = Raise(hero, reached);
        hero.Send(List(hero));
        return new SkillOneKeyStudyMsg_13_6 { skillId = request.skillId, newId = reached };
    }

    /// <summary>A level of each in turn, so that the gold is shared among them.</summary>
    public static object On(Hero hero, Request_13_35 request)
    {
        var skills = request.list.Distinct().Where(hero.Skills.Contains).ToList();
        Need(skills.Exists(skill => CanRaise(hero, skill)), No.NotNow);
        while (skills.Exists(skill => CanRaise(hero, skill))) skills = skills.ConvertAll(skill => CanRaise(hero, skill) ? Raise(hero, skill) : skill);
        hero.Send(List(hero));
        return new SkillOneKeyUpAllMsg_13_35();
    }

    public static void On(Hero hero, Deed deed)
    {
        if (deed is Gained { Id: Currency.SkillPoints } or Spent { Id: Currency.SkillPoints }) hero.Send(new SkillPointMsg_13_3 { restPoint = Points(hero) });
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var skill in hero.Skills)
            if (FindRow<SysSkillBaseVo>(skill)?.extra_fight_point is [var perLevel, var points, ..]) sum.ExtraPower += points * (perLevel != 0 ? hero.Level : 1);
    }

    private static SysSkillBaseVo Known(Hero hero, uint skill) => hero.Skills.Contains(skill) ? Row<SysSkillBaseVo>(skill) : throw No.SuchThing;

    private static bool CanRaise(Hero hero, uint skill) =>
        FindRow<SysSkillBaseVo>(Known(hero, skill).next) is { } next && hero.Level >= next.lvl && hero.Has(Price(skill));

    private static uint Raise(Hero hero, uint skill)
    {
        var next = FindRow<SysSkillBaseVo>(Known(hero, skill).next) ?? throw Mastered;
        Need(hero.Level >= next.lvl, No.Level);
        hero.Pay(Price(skill));
        hero.Skills[hero.Skills.IndexOf(skill)] = next.unikey;
        hero.Did(new SkillRaised());
        return next.unikey;
    }

    private static PGoodsSimple Price(uint skill) => Gold(Row<SysSkillBaseVo>(skill).beiley);

    private static uint Points(Hero hero) => (uint)hero.Count(Currency.SkillPoints);

    private static SkillInfoMsg_13_4 List(Hero hero) => new() { skillids = [.. hero.Skills], restPoint = Points(hero) };
}

public sealed record SkillRaised : Deed;
