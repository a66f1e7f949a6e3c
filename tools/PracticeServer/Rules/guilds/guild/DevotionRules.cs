using com.game.module.Guild;

namespace Lanternvale.PracticeServer.Rules;

public sealed record Prayed : Deed;

/// <summary>Devotion is a purse like any other, with a message of its own. Prayers fill it, and the guild's skills are paid from it.</summary>
public static class DevotionRules
{
    public const uint Devotion = 900013;
    public const int PrayersADay = 3;
    public static readonly Refusal TopSkill = new(3114);

    private const int Ranked = 3;
    private static readonly uint[] FirstSkills = [70001, 71001, 72001, 73001, 74001, 75001];

    public sealed class Earned
    {
        public uint Ever;

        /// <summary>The level reached, by the id of the first.</summary>
        public Dictionary<uint, uint> Skills = [];
    }

    public static void On(Hero hero, NewVeteran _) => hero.Set(Devotion, hero.Record<Earned>().Ever = 2000);

    public static void On(Hero hero, NewInvented _) => hero.Set(Devotion, hero.Record<Earned>().Ever = 12u * hero.Level);

    /// <summary>What a member earns also counts for the guild, and as merit in its store.</summary>
    public static void On(Hero hero, Gained gain)
    {
        if (gain.Id != Devotion) return;
        hero.Record<Earned>().Ever += (uint)gain.Times;
        if (hero.Guild() is not { } guild) return;
        guild.Activity += (uint)gain.Times;
        guild.Fund += (uint)gain.Times;
        hero.Give(Item(Currency.GuildMerit, gain.Times));
    }

    /// <summary>Enough for a first lesson of whatever kind.</summary>
    public static void On(Hero hero, JoinedGuild _)
    {
        if (hero.Record<Earned>().Ever > 0 || hero.Once("guild.welcome") is not { Left: > 0 } welcome) return;
        welcome.Use();
        hero.GuildMail("Welcome to the hearth", "Here is a little devotion to begin with. Practice takes it, and so do the guild's own lessons.", Item(Devotion, 100));
    }

    [State]
    public static GuildPrayInfoMsg_31_39 Prayers(Hero hero) =>
        new() { prayTimes = (byte)hero.Done<Prayed>().Today, maxPrayTimes = PrayersADay, pos = (byte)RankOf(hero) };

    public static object On(Hero hero, Request_31_40 request)
    {
        hero.NeedGuild();
        Need(request.type is >= 1 and <= 3, No.SuchThing);
        Need(hero.Done<Prayed>().Today < PrayersADay, No.TimesLeft);
        var price = Row<SysPriceVo>(GuildMode.MONEYID_QIFU_CONSUME).gold[request.type - 1];
        hero.Pay(request.type switch { 1 => [Gold(price)], 2 => hero.BoundFirst(price), _ => [Diamonds(price)] });
        hero.Did(new Prayed());
        return new GuildPrayMsg_31_40 { goods = hero.Give(Item(Devotion, Row<SysPriceVo>(GuildMode.MONEYID_QIFU_GET).diam[request.type - 1])) };
    }

    public static void On(Hero hero, NewWeek _)
    {
        if (!hero.IsInvented && FindRow<SysGuildRankRewardVo>(RankOf(hero)) is { } prize)
            hero.GuildMail("For your devotion", "You are among the most devoted of your guild. The hearth has noticed.", Items(prize.goods));
    }

    [State]
    public static GuildSkillInfoMsg_31_36 Learnt(Hero hero) => new() { list = [.. Skills(hero).Select(static skill => skill.Now.unikey)] };

    public static object On(Hero hero, Request_31_37 request)
    {
        hero.NeedGuild();
        var (first, skill) = Skills(hero).FirstOrDefault(held => held.Now.unikey == request.skillId);
        Need(first != 0, No.SuchThing);
        Need(skill.next > 0, TopSkill);
        hero.Pay(Gold(skill.beiley), Item(Devotion, skill.need_value));
        return new GuildLearnSkillMsg_31_37 { skillId = request.skillId, nextId = hero.Record<Earned>().Skills[first] = (uint)skill.next };
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var (_, skill) in Skills(hero)) sum.Add((PropertyConst)skill.key, skill.data_fixed);
    }

    /// <summary>They work only for members, and are remembered in between.</summary>
    private static IEnumerable<(uint First, SysSkillBaseVo Now)> Skills(Hero hero) => hero.Guild() == null ? []
        : FirstSkills.Where(first => Row<SysSkillBaseVo>(first).lvl <= hero.Level)
            .Select(first => (first, Row<SysSkillBaseVo>(hero.Record<Earned>().Skills.GetValueOrDefault(first, first))));

    /// <summary>Among the heroes of the guild, by all that they have earned; 0 beyond the first few.</summary>
    private static int RankOf(Hero hero) =>
        hero.Record<Earned>().Ever is > 0 and var own && hero.Guild()?.Heroes.Count(other => other.Record<Earned>().Ever > own) is < Ranked and var above ? above + 1 : 0;

    [State(IsToldAtEntering = true)]
    public static GuildDevotionInfoMsg_31_38 Standing(Hero hero) => new() { devotion = (uint)hero.Count(Devotion), totalDevotion = hero.Record<Earned>().Ever };

    [State(IsToldAtEntering = true)]
    public static GuildContributionMsg_31_30 Merit(Hero hero) => new() { contribution = (uint)hero.Count(Currency.GuildMerit) };
}
