namespace Lanternvale.PracticeServer.Rules;

/// <summary>Two waves and a master. A team fights it out here; with robots the client does, and reports who has dealt what.</summary>
public sealed class TeamDungeon : Instance
{
    private const int AWave = 5;

    private List<PMemberDamage> _reported = [];

    public TeamDungeon(World world, SysTeamDungeonVo row, List<Hero> robots) : base(world, row.unikey)
    {
        var kinds = Numbers(row.mon);
        Robots = robots;
        EndsAtDeath = true;
        Waves = [.. kinds.Select(kind => new Wave(new Pack(kind, kind == kinds[^1] ? 1 : AWave)) { Rest = 2 })];
    }

    /// <summary>Those of the cast whose doubles the client plays. It knows them by their places in this list.</summary>
    public List<Hero> Robots { get; }

    /// <summary>How many of each piece a winner gets. It is settled at the way in.</summary>
    public uint Pieces { get; init; } = 1;

    public HashSet<(Hero By, ulong Whom)> Praises { get; } = [];

    public IEnumerable<Hero> Party => Visitors.Concat(Folk.Select(static one => one.Hero)).Concat(Robots);

    /// <summary>Also those who have gone home already.</summary>
    public IEnumerable<Hero> Fighters => Beasts.SelectMany(static beast => beast.Wounds.Keys);

    public override bool IsSynchronised => Robots is [];

    private List<PMemberDamage> Dealt => !IsSynchronised ? _reported :
    [
        .. from wound in Beasts.SelectMany(static beast => beast.Wounds)
           group (double)wound.Value by wound.Key into own
           select new PMemberDamage { id = own.Key.Id, name = own.Key.Name, damage = (ulong)own.Sum() },
    ];

    public void Report(List<PMemberDamage> dealt) => _reported = dealt;

    protected override IReadOnlyList<PGoodsSimple> RewardFor(Hero hero) =>
        [.. Numbers(hero.ForJob(Row<SysTeamDungeonVo>(Map).reward_show.Split("],["))).Select(id => Item(id, Pieces))];

    protected override void OnBegun()
    {
        if (IsSynchronised) Every(1, () => Tell(new TeamDungeonMemberDamageMsg_49_7 { list = Dealt }));
    }

    protected override void OnWon(Hero hero, DungeonRewardMsg_8_5 award)
    {
        var total = Dealt.Sum(static member => (double)member.damage);
        hero.Send(new TeamDungeonGradeInfoMsg_49_14
        {
            list = Dealt.ConvertAll(member => new PMemberGrade
            {
                id = member.id, name = member.name, damage = member.damage, grade = (member.damage / total) switch { >= 0.5 => 4, >= 0.3f => 3, >= 0.1f => 2, _ => 1 },
            }),
        });
        base.OnWon(hero, award);
    }
}
