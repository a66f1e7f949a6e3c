using com.game.module.KingWar;

namespace Lanternvale.PracticeServer.Rules;

public sealed class KingsBrawl(Hero player) : Brawl(player, MapTypeConst.KingWar_Finals)
{
    private const byte InTown = 3, WhereSafe = 4;

    protected override int HurtAdd => KingWarRules.BonusOf(Player);

    private KingWarRealRecordMsg_65_14 Record => Player.Record<KingWarRules.Claim>().Finals;

    /// <summary>While the finals last, the town of the fallen is the map's entrance.</summary>
    public static void On(Hero hero, Request_3_20 request)
    {
        if (hero.Place is KingsBrawl && request.type == InTown) request.type = WhereSafe;
    }

    /// <summary>Flowers may come in the middle of it.</summary>
    public void ShowRecord()
    {
        Record.hurtAdd = (ushort)HurtAdd;
        Player.Send(Record);
    }

    protected override void OnEntered(Hero hero)
    {
        base.OnEntered(hero);
        Record.roleNum = Heads;
        ShowRecord();
    }

    protected override void OnKill(Hero victim) => Show((Floored, ++Record.kill), (Score, Record.score += PointsAKill));

    protected override void OnAssist(Hero victim) => Show((Assists, ++Record.assist), (Score, Record.score += PointsAnAssist));

    protected override void OnFloored(Hero? by) => Show((Deaths, ++Record.dead));

    private void Show(params (byte Kind, uint Value)[] changes) =>
        Player.Send(new KingWarRecordUpdateMsg_65_15 { info = [.. changes.Select(static change => new PKwUpdate { type = change.Kind, val = change.Value })] });
}

// Flowers for the finalists, the finals, and the crown.
public static partial class KingWarRules
{
    public static readonly Refusal NotQualified = new(6501);

    private const int Podium = 3, BonusAFlower = 100, MostBonus = 2500;
    private const uint BestInTheFinals = 90;

    /// <summary>The best three of the last finals.</summary>
    public sealed class Throne
    {
        public List<PKwWinner> Best = [];
    }

    public static ushort BonusOf(Hero hero) => (ushort)Math.Min(hero.Record<Claim>().Flowers * BonusAFlower, MostBonus);

    public static object On(Hero hero, Request_65_12 _)
    {
        var claim = hero.Record<Claim>();
        return new KingWarFinalInfoMsg_65_12 { canMatch = claim.IsQualified, score = claim.Finals.score, kill = claim.Finals.kill };
    }

    public static object On(Hero hero, Request_65_13 request)
    {
        var ladder = FinalLadder(hero.World);
        var (lines, pages) = ladder.Page(request.page, PerPage);
        return new KingWarFinalRankMsg_65_13
        {
            page = request.page, pageSum = pages, myRank = ladder.PlaceOf(hero),
            list = lines.ConvertAll(static line => new PKwFinalRank
            {
                rank = (ushort)line.Place, roleId = line.Who.Id, name = line.Who.Name, score = line.Figure, serverId = line.Who.HomeWorld(),
                kill = line.Who.IsInvented ? line.Figure / Brawl.PointsAKill : line.Who.Record<Claim>().Finals.kill,
            }),
        };
    }

    public static object On(Hero hero, Request_65_16 _)
    {
        Need(StateIn(hero.World) == KingWarState.finals && hero.Place is not Contest, No.NotNow);
        Need(hero.Record<Claim>().IsQualified, NotQualified);
        hero.SendTo(new KingsBrawl(hero) { Seconds = Math.Max(1, (int)hero.Clock.Until(Stages.In(hero.World).Ends)) });
        return new KingWarFinalMatchMsg_65_16();
    }

    public static object On(Hero hero, Request_65_17 _) => new KingWarEncourageInfoMsg_65_17
    {
        list = Favourites(hero).ConvertAll(static one => new PKwFinalActor { role = Describe(one), flower = one.Record<Claim>().Flowers, hurtAdd = BonusOf(one) }),
    };

    /// <summary>Before the first finals the cast has the throne to itself.</summary>
    public static object On(Hero hero, Request_65_20 _) =>
        new KingWarFinalTopMsg_65_20 { list = hero.World.Record<Throne>().Best is [_, ..] best ? best : BestOf(hero.World) };

    /// <summary>One cheers for one's own world. The cast, who answer a gift in kind, cheer for whoever gets theirs.</summary>
    public static void On(Hero hero, GaveFlowers gift)
    {
        var state = StateIn(hero.World);
        if (gift.Kind == FlowerRules.Egg || state is not (KingWarState.rankingEnd or KingWarState.finals)
            || !Favourites(hero.IsInvented ? gift.To : hero).Contains(gift.To)) return;
        var flowers = gift.To.Record<Claim>().Flowers += (uint)gift.Times;
        hero.World.Tell(new KingWarUpdateEncourageMsg_65_18 { rid = gift.To.Id, flower = flowers, hurtAdd = BonusOf(gift.To) });
        (gift.To.Place as KingsBrawl)?.ShowRecord();
        if (state == KingWarState.rankingEnd)
            hero.Send(new FlowerCharmMsg_52_2 { charm = hero.Record<FlowerRules.Vase>().Charm += Row<SysFlower>(gift.Kind).give * (uint)gift.Times });
    }

    /// <summary>The finalists of a player's world.</summary>
    private static List<Hero> Favourites(Hero hero) =>
    [
        .. Ladder(hero.World, other => other.HomeWorld() == hero.HomeWorld() && (other.IsInvented || other.Record<Claim>().IsQualified))
            .Select(static line => line.Who).OrderBy(static one => one.IsInvented).Take(Podium),
    ];

    private static List<(int Place, Hero Who, uint Figure)> FinalLadder(World world) =>
        Ladders.Of(world, BestInTheFinals, static hero => hero.Record<Claim>().Finals.score);

    private static List<PKwWinner> BestOf(World world) =>
        [.. FinalLadder(world).Take(Podium).Select(static line => new PKwWinner { rank = (byte)line.Place, role = Describe(line.Who) })];

    /// <summary>Those who had a part in it hear the result.</summary>
    private static void Crown(World world)
    {
        var finalists = world.Players.Where(static hero => hero.Record<Claim>().IsQualified).ToList();
        if (finalists is []) return;
        var best = world.Record<Throne>().Best = BestOf(world);
        foreach (var hero in finalists)
        {
            var neighbours = best.Select(static winner => winner.role.id).Where(id => world.Find(id)?.HomeWorld() == hero.HomeWorld());
            hero.Send(new KingWarFinalResultMsg_65_19 { list = best, serverRoles = [.. neighbours] });
            if (best.Find(winner => winner.role.id == hero.Id) is { } own) TitleRules.Grant(hero, GameConst.title_kingwarTop1 + own.rank - 1);
        }
        world.Tell(new KingWarWinnerMsg_65_21 { role = best[0] });
    }

    private static PKwFinalRole Describe(Hero hero)
    {
        var looks = hero.Sheet();
        return new()
        {
            id = hero.Id, name = hero.Name, sex = hero.Sex, job = hero.Job, lvl = hero.Level, fight = hero.Power, weaponId = looks.weapon, fashionId = looks.fashion,
            wing = looks.wing, wingAwakeLevel = looks.wingAwakeLevel, weaponStar = (byte)looks.weaponStar, fashionStar = (byte)looks.fashionStar,
        };
    }
}
