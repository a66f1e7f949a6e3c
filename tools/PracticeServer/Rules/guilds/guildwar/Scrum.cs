namespace Lanternvale.PracticeServer.Rules;

/// <summary>The war's melee: a player among some of the cast from other guilds, who hit back when they are near and get up again.</summary>
public sealed class Scrum : Instance
{
    public const uint PointsAKill = 20;

    private const byte
        Floored = 1,
        Deaths = 3,
        Score = 6,
        GuildRank = 8,
        GuildScore = 9,
        OtherSide = 2;
    private const int
        Rivals = 4,
        RisesAfter = 6,
        Lingers = 15,
        Reach = 5,
        BlowsToFall = 25;

    private readonly Hero _player;
    private readonly Guild _guild;
    private ushort _deaths;

    public Scrum(Hero player, Guild guild) : base(player.World, MapTypeConst.GUILD_BATTLE_PRE)
    {
        _player = player;
        _guild = guild;
        Waves = [];
        Seconds = (int)player.Clock.Until(WarRules.StageIn(World).Ends);
    }

    private WarRules.Campaign Campaign => _guild.Record<WarRules.Campaign>();
    private byte Place => (byte)WarRules.Ranking(World).Find(line => line.Who == _guild).Place;

    public static void On(Hero hero, PMapRole portrait)
    {
        if (hero is { IsInvented: true, Place: Scrum }) portrait.camp = OtherSide;
    }

    public static void On(Hero hero, Fallen fall)
    {
        if (hero.Place is not Scrum { Result: null } scrum) return;
        if (hero == scrum._player) scrum.Show((Deaths, ++scrum._deaths));
        else scrum.Floor(hero, byPlayer: fall.Killer == scrum._player);
    }

    /// <summary>Who comes back after a lost link finds the same rivals.</summary>
    protected override void OnEntered(Hero hero)
    {
        if (Folk is []) CallRivals();
        hero.Send(new GuildWarRealRecordMsg_55_8
        {
            roleNum = (byte)(Folk.Count + 1), score = Campaign.Points.GetValueOrDefault(hero.Id), kill = (ushort)Campaign.Kills.GetValueOrDefault(hero.Id),
            dead = _deaths, guildRank = Place, guildScore = WarRules.PointsOf(_guild),
        });
        if (WarRules.StageIn(World).Stage != WarStage.Melee) Win();
    }

    protected override void OnBegun()
    {
        _player.Did(new TookPart(UIGuideConst.UI_GUIDE_GUILD_BATTLE));
        Every(2, Brawl);
    }

    protected override void OnTimeUp() => Win();

    protected override void OnWon(Hero hero, DungeonRewardMsg_8_5 award) => Linger(hero, Lingers);

    protected override void OnLeft(Hero hero)
    {
        foreach (var rival in Folk) rival.Hero.Recover();
    }

    private void CallRivals()
    {
        foreach (var rival in World.Cast.Where(other => other.Guild() != _guild && other.IsAtLeisure())
            .OrderBy(static other => other.Level).Take(Rivals).ToList())
            rival.SendTo(this);
    }

    private void Brawl()
    {
        foreach (var rival in Folk.Where(static one => one is { IsHere: true, Hero: { IsFallen: false, IsSilenced: false } }).Select(static one => one.Hero))
            if (Math.Abs(rival.X - _player.X) <= Reach && Math.Abs(rival.Y - _player.Y) <= Reach) _player.TakeBlow(_player.Health / BlowsToFall, rival);
    }

    private void Floor(Hero rival, bool byPlayer)
    {
        After(RisesAfter, () => HealthRules.Raise(rival));
        if (!byPlayer) return;
        Campaign.Kills.Add(_player, 1);
        Campaign.Points.Add(_player, PointsAKill);
        Show((Floored, Campaign.Kills[_player.Id]), (Score, Campaign.Points[_player.Id]), (GuildRank, Place), (GuildScore, WarRules.PointsOf(_guild)));
        _player.Send(new GuildWarKillTipsMsg_55_20 { score = (ushort)PointsAKill });
    }

    private void Show(params (byte Kind, uint Value)[] changes) =>
        _player.Send(new GuildWarRecordUpdateMsg_55_9 { info = [.. changes.Select(static change =>
            new PGuildWarRecordUpdate { type = change.Kind, val = change.Value })] });
}
