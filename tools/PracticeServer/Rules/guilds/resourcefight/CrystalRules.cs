using com.game.module.ResourceFight;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The cavern is open all day; at certain hours its crystals sing and are worth double.</summary>
public static class CrystalRules
{
    public const uint Crystal = 40405;

    public static readonly Timetable Singing = new(hour: 17, minutes: 30) { AmongVeterans = (2, 10) };

    public sealed class Earnings
    {
        public Dictionary<uint, uint> Today = [];
    }

    public static void On(Hero hero, NewDay _)
    {
        hero.Record<Earnings>().Today.Clear();
        Show(hero);
    }

    public static void On(Hero hero, Arrived _) => Show(hero);

    public static void On(Hero hero, Request_62_1 request)
    {
        if (CollectRules.TrapOf(hero, request) == Crystal) Need(Pieces(hero).Left > 0, No.TimesLeft);
    }

    public static void On(Hero hero, Gathered gathered)
    {
        if (gathered.Row != Crystal) return;
        Pieces(hero).Use();
        gathered.Loot.Clear();
        var loot = new List<PGoodsSimple> { Item(Currency.Crystals, 3), Gold(800), Exp(1500), BoundDiamonds(1) }.Times(Singing.In(hero.World).IsOpen ? 2 : 1);
        hero.LetFloat(hero.Give(loot));
        var earned = hero.Record<Earnings>().Today;
        foreach (var goods in loot) earned[goods.id] = earned.GetValueOrDefault(goods.id) + goods.count;
        hero.Did(new TookPart(UIGuideConst.UI_CRYSTAL));
        Show(hero);
    }

    private static Allowance Pieces(Hero hero) => hero.Daily("crystals", Row<SysDailyActivityVo>(UIGuideConst.UI_CRYSTAL).limit);

    [State(IsToldAtEntering = true)]
    public static ResourceRobCrystalDoubleMsg_80_7 Song(Hero hero) => new() { state = Singing.In(hero.World).IsOpen ? (byte)1 : (byte)0 };

    private static void Show(Hero hero)
    {
        if (hero.Place?.Map == ResourceFightMode.Cavern) hero.Send(new ResourceRobCrystalCountMsg_80_6
        {
            count = (byte)Pieces(hero).Left, reward = [.. hero.Record<Earnings>().Today.Select(static sum => new PKeyValue { key = sum.Key, val = sum.Value })],
        });
    }
}
