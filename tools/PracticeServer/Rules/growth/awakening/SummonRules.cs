namespace Lanternvale.PracticeServer.Rules;

/// <summary>A spirit that is called fights for half a minute, and then rests unless it is given a draught.</summary>
public static class SummonRules
{
    public const uint Stays = 30, Rests = 300;
    public static readonly Refusal Resting = new(10801);

    private const uint AngerASecond = 10;

    public sealed class Rest { public uint Ends; }

    public sealed class Called { public List<PWorkFightSpirit> Work = []; }

    public static void On(Hero hero, Came _) => hero.Clock.Shorten(ref hero.Record<Rest>().Ends, Rests);

    public static object On(Hero hero, Request_108_3 _)
    {
        // A hero who fights alone calls long before there is a spirit, and is not to be scolded for it.
        if (FindRow<SysFightAwakeVo>(SpiritTrack.One.Of(hero).Look) is not { } shape) return new FightSpiritWorkMsg_108_3 { roleId = hero.Id };
        Need(RestLeft(hero) == 0 && hero.Note<Called>().Work is [], Resting);
        hero.Record<Rest>().Ends = hero.Clock.Now + Rests;
        hero.Send(new FightSpiritAngerMsg_108_2 { value = Stays * AngerASecond });
        hero.After(Stays, () => hero.Send(Show(hero, [])));
        if (!hero.IsInvented) hero.After(2, () => Outdo(hero));
        return Show(hero, [new() { lvl = (byte)shape.id, skills = [shape.skill] }]);
    }

    public static object On(Hero hero, Request_108_5 _) => new FightSpiritCdMsg_108_5 { cd = RestLeft(hero) };

    public static void On(Hero hero, Spent deed)
    {
        if (deed.Id != GoodsConst.ANGER_MEDICINE) return;
        hero.Record<Rest>().Ends = 0;
        hero.Send(new FightSpiritCdMsg_108_5());
    }

    public static void On(Hero hero, Left _) => hero.Note<Called>().Work = [];

    public static void On(Hero hero, PRoleAttr sheet) => sheet.fightSpirit = hero.Note<Called>().Work;

    internal static bool IsResting(Hero hero) => RestLeft(hero) > 0;

    private static ushort RestLeft(Hero hero) => (ushort)Math.Max(0, (long)hero.Record<Rest>().Ends - hero.Clock.Now);

    /// <summary>Tells the others in sight, and returns the news for the hero.</summary>
    private static FightSpiritWorkMsg_108_3 Show(Hero hero, List<PWorkFightSpirit> work)
    {
        var news = new FightSpiritWorkMsg_108_3 { roleId = hero.Id, work = hero.Note<Called>().Work = work };
        hero.Place?.Tell(news, except: hero);
        return news;
    }

    /// <summary>Where all meet, one of the cast shows that they have a spirit too.</summary>
    private static void Outdo(Hero hero)
    {
        if (hero.Place is { } place and not Instance)
            hero.World.Everybody.Where(other => other.IsInvented && other.Place == place && SpiritTrack.One.Of(other).Look != 0)
                .MinBy(other => Math.Pow(other.X - hero.X, 2) + Math.Pow(other.Y - hero.Y, 2))?.Try(new Request_108_3());
    }
}
