namespace Lanternvale.PracticeServer.Rules;

// The second stage: each guild shares a field with the two best of the others.
public static partial class WarRules
{
    internal const uint TotemKind = 971101;

    public static object On(Hero hero, Request_55_11 _) => new GuildWarTotemRankMsg_55_11 { list = hero.Guild() is { } guild ? Totems(guild) : [] };

    public static object On(Hero hero, Request_55_12 _) => new GuildWarRoleRankMsg_55_12 { list = hero.Guild() is { } guild ? Fighters(guild) : [] };

    public static object On(Hero hero, Request_55_13 _) =>
        new GuildWarEnterNumMsg_55_13 { num = (byte)(hero.Guild()?.Heroes.Count(static member => member.Place is TotemField) ?? 0) };

    public static object On(Hero hero, Request_55_16 _) =>
        new GuildWarGiveCollectMsg_55_16 { score = hero.Place is TotemField { Carried: not 0 } field ? field.HandIn() : throw EmptyHanded };

    public static void On(Hero hero, Gathered gathered)
    {
        if (hero.Place is not TotemField field) return;
        gathered.Loot.Clear();
        field.Carried = gathered.Row;
    }

    internal static IEnumerable<Guild> RivalsOf(Guild guild) => Ranking(guild.World).Select(static line => line.Who).Where(other => other != guild).Take(2);

    internal static List<PGuildWarTotemRank> Totems(Guild guild)
    {
        var (whole, dents) = ((uint)Row<SysMonsterVo>(TotemKind).hp, guild.Record<Campaign>().Dents);
        return [.. RivalsOf(guild).Append(guild).OrderBy(one => dents.GetValueOrDefault(one.Id)).Select((one, i) => new PGuildWarTotemRank
        {
            pos = (byte)(i + 1), serverId = 1, guildId = one.Id, guildName = one.Name, hp = whole - dents.GetValueOrDefault(one.Id),
        })];
    }

    /// <summary>The guild's players, and the leading members of its rivals.</summary>
    internal static List<PGuildWarRoleRank> Fighters(Guild guild)
    {
        var points = guild.Record<Campaign>().FieldPoints;
        var all = guild.Members.Where(member => points.ContainsKey(member.Id)).Concat(RivalsOf(guild).SelectMany(static rival => rival.Members.Take(3)));
        return Standings.Of(all, member => points.TryGetValue(member.Id, out var own) ? own : Standings.MadeUp(member.Id, 10) * 10)
            .ConvertAll(line => new PGuildWarRoleRank { pos = (byte)line.Place, id = line.Who.Id, name = line.Who.Describe(guild.World).name, score = line.Figure });
    }

    /// <summary>The war is over for this guild. Whoever has been on its field is paid by its totem's place, and told; who is away by mail.</summary>
    internal static void Settle(Guild guild)
    {
        var campaign = guild.Record<Campaign>();
        if (campaign.IsSettled || campaign.FieldPoints.Count == 0) return;
        campaign.IsSettled = true;
        var (totems, fighters) = (Totems(guild), Fighters(guild));
        var place = totems.Find(totem => totem.guildId == guild.Id)!.pos;
        foreach (var hero in guild.Heroes.Where(hero => campaign.FieldPoints.ContainsKey(hero.Id)))
        {
            var prizes = Rows<SysGuildRankRewardVo>().Where(row => row.id == place).ToList();
            var prize = prizes.Find(row => row.level >= hero.Level) ?? prizes[^1];
            List<PGoodsSimple> pay = [.. Items(prize.goods), .. guild.President.Id == hero.Id ? Items(prize.goods_extra) : []];
            (hero.Place as TotemField)?.Win();
            if (!hero.CanAnswer)
            {
                hero.GuildMail("The guild war is over", $"Our totem has come in at place {place}.", pay);
                continue;
            }
            hero.Give(pay);
            hero.Send(new GuildWarResultMsg_55_19
            {
                guildPos = place, pos = fighters.Find(line => line.id == hero.Id)?.pos ?? (byte)(fighters.Count + 1), score = campaign.FieldPoints[hero.Id],
                list = totems, reward = pay,
            });
        }
    }
}
