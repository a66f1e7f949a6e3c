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
        Score(owner != _guild && !beast.HasRunOff ? PointsATotem : 0u);
        if (owner == _guild || _totems.Count == 1) WarRules.Settle(_guild);
    }

    protected override void OnTimeUp() => WarRules.Settle(_guild);

    /// <summary>The result is the war's to tell.</summary>
    protected override void OnWon(Hero hero, DungeonRewardMsg_8_5 award) { }

    protected override void OnLeft(Hero hero)
    {
        if (Carried != 0) Carried = 0;
    }

    private IEnumerable<System.Numerics.Vector2> Spots(uint kind) =>
        Wave.Marks(Data).Where(mark => mark.id == kind).Select(static mark => new System.Numerics.Vector2(mark.tx, mark.ty));

    private void Raise(Guild owner, uint kind, System.Numerics.Vector2 spot)
    {
        var totem = new Totem(Campaign, owner.Id);
        if (totem.Lost < Row<SysMonsterVo>(kind).hp) _totems[Spawn(kind, spot, body: totem)] = owner;
    }

    /// <summary>However many of the guild there are, their totem is worn down no faster.</summary>
    private void WearAndShow()
    {
        var fields = World.Online.Count(one => one.Place is TotemField field && field._guild == _guild);
        _totems.FirstOrDefault(totem => totem.Value == _guild).Key?.Wane((ulong)(Wear / fields));
        Score(0);
    }

    private void ShowPoints() => _player.Show(MapTypeConst.ROLE_SCORE, Campaign.FieldPoints[_player.Id]);

    private void Score(uint points)
    {
        Campaign.FieldPoints.Add(_player, points);
        if (points > 0) ShowPoints();
        Tell(new GuildWarTotemRankMsg_55_11 { list = WarRules.Totems(_guild) });
        Tell(new GuildWarRoleRankMsg_55_12 { list = WarRules.Fighters(_guild) });
    }

    private sealed class Totem(WarRules.Campaign campaign, uint owner) : IBody
    {
        public ulong Lost => campaign.Dents.GetValueOrDefault(owner);

        public void Lose(ulong amount)
        {
            if (!campaign.IsSettled) campaign.Dents[owner] = (uint)(Lost + amount);
        }
    }
}
