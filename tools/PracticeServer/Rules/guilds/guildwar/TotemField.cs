namespace Lanternvale.PracticeServer.Rules;

/// <summary>The field of three totems. The rivals wear the player's down from afar; when both of theirs have fallen, the war is won.</summary>
public sealed class TotemField : Instance
{
    public const uint RivalTotem = 971102, Umpire = 971103;
    public const ushort PointsAWick = 20, PointsATotem = 100, PointsOfUmpire = 150;
    public const int UmpireComesAfter = 20;

    private const int Pace = 2, Wear = 400;

    private readonly Hero _player;
    private readonly Guild _guild;
    private readonly Dictionary<Beast, Guild> _totems = [];

    /// <summary>What each had lost when the others of the guild last heard of it.</summary>
    private readonly Dictionary<Beast, uint> _booked = [];

    public TotemField(Hero player, Guild guild) : base(player.World, MapTypeConst.GUILDPROMOTION)
    {
        _player = player;
        _guild = guild;
        Waves = [];
        Seconds = (int)player.Clock.Until(WarRules.Hours.In(World).Closes);
    }

    /// <summary>The row of what the player has picked and not yet handed in.</summary>
    public uint Carried
    {
        get;
        set => _player.Show(MapTypeConst.ROLE_COLLECT, field = value);
    }

    private WarRules.Campaign Campaign => _guild.Record<WarRules.Campaign>();

    public ushort HandIn()
    {
        Carried = 0;
        Score(PointsAWick);
        return PointsAWick;
    }

    protected override void OnEntered(Hero hero)
    {
        Score(0);
        ShowPoints();
    }

    protected override void OnBegun()
    {
        foreach (var (guild, spot) in WarRules.RivalsOf(_guild).Zip(Spots(RivalTotem))) Raise(guild, RivalTotem, spot);
        Raise(_guild, WarRules.TotemKind, Spots(WarRules.TotemKind).First());
        _player.Did(new TookPart(UIGuideConst.UI_GUIDE_GUILD_BATTLE));
        Every(Pace, WearAndShow);
        After(UmpireComesAfter, () =>
        {
            if (Result != null) return;
            Spawn(Umpire, Spots(Umpire).First());
            Tell(new GuildWarBossBornMsg_55_17());
        });
    }

    protected override void OnSlain(Beast beast, Hero killer)
    {
        if (beast.Kind == Umpire)
        {
            Tell(new GuildWarBossDieMsg_55_18 { guildName = _guild.Name, score = PointsOfUmpire });
            Score(PointsOfUmpire);
        }
        if (!_totems.Remove(beast, out var owner)) return;
        var isFirst = Campaign.Dents.GetValueOrDefault(owner.Id) < Whole(beast);
        Campaign.Dents[owner.Id] = Whole(beast);
        Score(owner != _guild && isFirst ? PointsATotem : 0u);
        if (owner == _guild || _totems.Count == 1) WarRules.Settle(_guild);
    }

    protected override void OnTimeUp() => WarRules.Settle(_guild);

    /// <summary>The result is the war's to tell.</summary>
    protected override void OnWon(Hero hero, DungeonRewardMsg_8_5 award) { }

    protected override void OnLeft(Hero hero)
    {
        Book();
        if (Carried != 0) Carried = 0;
    }

    private IEnumerable<System.Numerics.Vector2> Spots(uint kind) =>
        Wave.Marks(Data).Where(mark => mark.id == kind).Select(static mark => new System.Numerics.Vector2(mark.tx, mark.ty));

    private void Raise(Guild owner, uint kind, System.Numerics.Vector2 spot)
    {
        var dents = Campaign.Dents.GetValueOrDefault(owner.Id);
        if (dents >= Row<SysMonsterVo>(kind).hp) return;
        var totem = Spawn(kind, spot);
        _totems[totem] = owner;
        _booked[totem] = dents;
        Dent(totem, dents);
    }

    private void Dent(Beast totem, uint amount)
    {
        totem.Hurt(_player, amount);
        totem.Foe = null;
    }

    private void WearAndShow()
    {
        Book();
        foreach (var (totem, owner) in _totems.Where(one => one.Value != _guild).ToList()) CatchUp(totem, Campaign.Dents[owner.Id]);
        if (_totems.FirstOrDefault(totem => totem.Value == _guild).Key is { } own) Dent(own, Wear);
        if (Result == null) Score(0);
    }

    /// <summary>What others of the guild have done to it, each on a field of his own. Where one of them has felled it, it leaves nothing here.</summary>
    private void CatchUp(Beast totem, uint dents)
    {
        var lost = Lost(totem);
        if (dents <= lost) return;
        totem.HasRunOff = dents == Whole(totem);
        _booked[totem] = dents;
        Dent(totem, dents - lost);
    }

    /// <summary>What they all do to a rival's totem adds up, but for the last blow. Their own wears down on every field alike.</summary>
    private void Book()
    {
        foreach (var (totem, owner) in _totems)
        {
            var (known, lost) = (Campaign.Dents.GetValueOrDefault(owner.Id), Lost(totem));
            var sum = owner == _guild ? Math.Max(known, lost) : known + lost - _booked[totem];
            Campaign.Dents[owner.Id] = known == Whole(totem) ? known : Math.Min(sum, Whole(totem) - 1);
            _booked[totem] = lost;
        }
    }

    private void ShowPoints() => _player.Show(MapTypeConst.ROLE_SCORE, Campaign.FieldPoints[_player.Id]);

    private static uint Whole(Beast totem) => (uint)Row<SysMonsterVo>(totem.Kind).hp;

    private static uint Lost(Beast totem) => (uint)(Whole(totem) - totem.Hp);

    private void Score(uint points)
    {
        Book();
        Campaign.FieldPoints.Add(_player, points);
        if (points > 0) ShowPoints();
        Tell(new GuildWarTotemRankMsg_55_11 { list = WarRules.Totems(_guild) });
        Tell(new GuildWarRoleRankMsg_55_12 { list = WarRules.Fighters(_guild) });
    }
}
