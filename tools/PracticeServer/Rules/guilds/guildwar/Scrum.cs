namespace Lanternvale.PracticeServer.Rules;

/// <summary>The war's melee: some of the cast from other guilds have it in for the player alone.</summary>
public sealed class Scrum(Hero player, Guild guild) : Brawl(player, MapTypeConst.GUILD_BATTLE_PRE)
{
    private const byte GuildRank = 8, GuildScore = 9;

    private ushort _deaths;

    /// <summary>Who comes back after a lost link finds the same rivals.</summary>
    public override bool OutlastsLink => !IsOver;

    protected override int HurtAdd => 0;

    protected override IEnumerable<(Hero Who, byte Camp)> Rivals =>
        RivalsFor(Player, World.Cast.Count).Where(rival => rival.Guild() != guild).Take(4).Select(static rival => (rival, Away));

    private WarRules.Campaign Campaign => guild.Record<WarRules.Campaign>();
    private byte Place => (byte)WarRules.Ranking(World).Find(line => line.Who == guild).Place;

    protected override void OnEntered(Hero hero)
    {
        base.OnEntered(hero);
        hero.Send(new GuildWarRealRecordMsg_55_8
        {
            roleNum = Heads, score = Campaign.Points.GetValueOrDefault(hero.Id), kill = (ushort)Campaign.Kills.GetValueOrDefault(hero.Id),
            dead = _deaths, guildRank = Place, guildScore = WarRules.PointsOf(guild),
        });
    }

    protected override void OnBegun() => Player.Did(new TookPart(UIGuideConst.UI_GUIDE_GUILD_BATTLE));

    protected override void OnKill(Hero victim)
    {
        Campaign.Kills.Add(Player, 1);
        Campaign.Points.Add(Player, PointsAKill);
        Show((Floored, Campaign.Kills[Player.Id]), (Score, Campaign.Points[Player.Id]), (GuildRank, Place), (GuildScore, WarRules.PointsOf(guild)));
        Player.Send(new GuildWarKillTipsMsg_55_20 { score = PointsAKill });
    }

    protected override void OnAssist(Hero victim) { }

    protected override void OnFloored(Hero? by) => Show((Deaths, ++_deaths));

    private void Show(params (byte Kind, uint Value)[] changes) =>
        Player.Send(new GuildWarRecordUpdateMsg_55_9 { info = [.. changes.Select(static change =>
            new PGuildWarRecordUpdate { type = change.Kind, val = change.Value })] });
}
