using com.game.vo;

namespace Lanternvale.PracticeServer.Rules;

public sealed record PartnerSkillFed : Deed;

/// <summary>Closeness unlocks a couple's skills; crystals raise them.</summary>
public static class LoveSkillRules
{
    private static readonly Refusal Hungry = new(7705), AtTheTop = new(7706);

    public sealed class Skills { public Dictionary<int, PLoveSkill> ById = []; }

    public static void On(World _, Shelves shelves) => shelves.Sell(GoodsConst.LOVE_CRYSTAL, 10);

    public static void On(Hero hero, NewVeteran _) => hero.Give(Item(GoodsConst.LOVE_CRYSTAL, 20));

    public static object On(Hero hero, Request_77_24 _) => new LoveSkillInfoMsg_77_24 { list = Unlocked(hero) };

    [Paced]
    public static object On(Hero hero, Request_77_25 request)
    {
        var (skill, cost) = Growing(hero, request.id);
        Need(request.num > 0, No.SuchThing);
        hero.Pay(Item(cost[0], request.num));
        hero.Did(new PartnerSkillFed());
        return new LoveSkillFeedMsg_77_25 { id = skill.id, sum = skill.sum += request.num };
    }

    public static object On(Hero hero, Request_77_26 request)
    {
        var (skill, cost) = Growing(hero, request.id);
        Need(skill.sum >= cost[1], Hungry);
        skill.sum -= cost[1];
        skill.skillid = (uint)Row<SysSkillBaseVo>(skill.skillid).next;
        return new LoveSkillUpgradeMsg_77_26 { list = [skill] };
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var level in Unlocked(hero).Select(static skill => Row<SysSkillBaseVo>(skill.skillid))) sum.Add((PropertyConst)level.key, level.value);
    }

    private static List<PLoveSkill> Unlocked(Hero hero)
    {
        if (hero.Love() == LoveState.SingleDog) return [];
        var known = hero.Record<Skills>().ById;
        return [.. Rows<SysPartnerSkillVo>().Where(row => hero.Intimacy() >= row.qinmi)
            .Select(row => known.GetValueOrDefault(row.id) ?? (known[row.id] = new() { id = (byte)row.id, skillid = (uint)row.skill }))];
    }

    private static (PLoveSkill Skill, uint[] Cost) Growing(Hero hero, byte id)
    {
        var skill = Unlocked(hero).Find(skill => skill.id == id) ?? throw LoveRules.NotClose;
        return (skill, Row<SysPartnerSkillVo>(id).goods.ElementAtOrDefault(Row<SysSkillBaseVo>(skill.skillid).skill_lvl - 1) ?? throw AtTheTop);
    }
}
