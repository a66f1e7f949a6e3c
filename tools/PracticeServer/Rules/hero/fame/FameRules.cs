namespace Lanternvale.PracticeServer.Rules;

/// <summary>Fame is a purse that is never spent: whoever has enough of it rises.</summary>
public static class FameRules
{
    public const uint Points = 900033;
    public static readonly Refusal TooLittle = new(8401);

    private const int Gate = 180;

    public sealed class Fame
    {
        public byte Rank;
    }

    /// <summary>The rank comes before the reply, at which the client looks for the next one.</summary>
    public static object On(Hero hero, Request_84_2 _)
    {
        hero.NeedGate(Gate);
        var fame = hero.Record<Fame>();
        Need(hero.Count(Points) >= Row<SysfameVo>(fame.Rank + 1).fame, TooLittle);
        var risen = new FameUpdateLvlMsg_84_3 { id = hero.Id, lvl = ++fame.Rank };
        hero.Send(risen);
        hero.Place?.Tell(risen, except: hero);
        return new FameUpgradeMsg_84_2();
    }

    [State(IsToldAtEntering = true)]
    public static FamePointMsg_84_1 Purse(Hero hero) => new() { point = (uint)hero.Count(Points) };

    public static void On(Hero hero, NewVeteran _) => hero.Record<Fame>().Rank = 4;

    public static void On(Hero hero, NewInvented _) => hero.Record<Fame>().Rank = (byte)(hero.Level < 100 ? 0 : hero.Level / 16);

    public static void On(Hero hero, PRoleAttr sheet) => sheet.fameLvl = hero.Record<Fame>().Rank;

    public static void On(Hero hero, Attributes sum) => sum.Add(FindRow<SysfameVo>(hero.Record<Fame>().Rank)?.att ?? []);
}
