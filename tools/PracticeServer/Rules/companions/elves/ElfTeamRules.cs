using static com.game.module.Elf.ElfMode;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The team, its skills, and the elf that follows the hero: the chosen one, else the leader.</summary>
public static class ElfTeamRules
{
    public static readonly Refusal NotLearnt = new(11005);

    /// <summary>From a team's skill to the one that is worn for it.</summary>
    public const uint ToWorn = 10;

    public static object On(Hero hero, Request_110_1 _) => new ElfTeamInfoMsg_110_1 { elfList = hero.ElfTeam() };

    public static object On(Hero hero, Request_110_7 request)
    {
        var places = hero.ElfTeam().Where(elf => elf.id != request.id).Select(static elf => new PKeyValue { key = elf.id, val = elf.pos }).ToList();
        if (request.opt != 0) places.Add(new() { key = request.id, val = request.pos });
        Arrange(hero, places);
        return new ElfActiveMsg_110_7 { id = request.id, state = request.opt, pos = request.pos };
    }

    public static object On(Hero hero, Request_110_13 request)
    {
        Arrange(hero, request.elfList);
        return new ElfBatchActiveMsg_110_13 { elfList = request.elfList };
    }

    public static object On(Hero hero, Request_110_15 request)
    {
        var flock = hero.Record<Flock>();
        Need(request.elfId == 0 || flock.Earned.Contains(request.elfId), No.SuchThing);
        flock.Figure = request.elfId;
        hero.Show(MapTypeConst.ROLE_ELFN, Follower(hero));
        return new ElfFigureMsg_110_15();
    }

    public static object On(Hero hero, Request_110_19 request)
    {
        Need(hero.Record<Flock>().Skills.Contains(request.skillId - ToWorn), NotLearnt);
        return new ElfSkillOnMsg_110_19 { skillId = hero.Record<Flock>().WornSkill = request.skillId };
    }

    public static void On(Hero hero, PRoleAttr sheet) => sheet.elfId = (ushort)Follower(hero);

    public static void On(Hero hero, PMapRole portrait) => portrait.elfSkill = TeamSkills(hero);

    public static void On(Hero hero, Attributes sum) => TeamSkills(hero).ForEach(skill => sum.AddPassive(skill));

    private static void Arrange(Hero hero, List<PKeyValue> places)
    {
        var (before, team) = (hero.ElfTeam(), hero.Elves(places.ConvertAll(static place => place.key)));
        Need(places.Select(static place => place.val).Where(static pos => pos is >= 1 and <= ELF_GROUP_SIZE).Distinct().Count() == places.Count, ElfRules.NoSlot);
        Need(team.TrueForAll(static elf => elf.state != Attached), Flocks.Busy);
        var (follower, skills) = (Follower(hero), TeamSkills(hero));
        foreach (var elf in before)
        {
            elf.pos = 0;
            elf.state = Free;
        }
        foreach (var (elf, place) in team.Zip(places))
        {
            elf.pos = place.val;
            elf.state = InTeam;
        }
        hero.TellElves([.. before, .. team]);

        if (Follower(hero) != follower) hero.Show(MapTypeConst.ROLE_ELFN, Follower(hero));
        if (TeamSkills(hero).SequenceEqual(skills)) return;
        hero.Show(MapTypeConst.ROLE_ELFN_SKILL, TeamSkills(hero).ConvertAll(static skill => (ulong)skill));
        hero.Record<Flock>().Skills = [.. hero.Record<Flock>().Skills.Union(TeamSkills(hero))];
    }

    private static uint Follower(Hero hero) =>
        hero.Record<Flock>().Figure is not 0 and var chosen ? chosen : hero.Elves().Find(static elf => elf.pos == Leader)?.elfId ?? 0;

    private static List<uint> TeamSkills(Hero hero) =>
    [
        .. Rows<SysElfSkillVo>().Where(skill => skill.elf_team.All(kind => hero.Elves().Exists(elf => elf.pos != 0 && elf.elfId == kind)))
            .Select(static skill => skill.unikey),
    ];

    /// <summary>Only the elves' panels ask for the skills, but the worn one acts from the start.</summary>
    [State(IsToldAtEntering = true)]
    public static ElfSkillListMsg_110_18 SkillList(Hero hero) => new()
    {
        skillId = hero.Record<Flock>().WornSkill, list = hero.Record<Flock>().Skills.ConvertAll(static skill => new PKeyValue { key = skill, val = skill + ToWorn }),
    };
}
