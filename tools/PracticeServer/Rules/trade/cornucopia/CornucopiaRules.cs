namespace Lanternvale.PracticeServer.Rules;

/// <summary>Boxes for a season's top-ups, and a share of each day's that comes back at midnight.</summary>
public static class CornucopiaRules
{
    private const uint Event = 1;
    private static readonly uint[] Boxes = [600, 1500, 2500, 3700, 5000];

    public sealed class Horn
    {
        /// <summary>Since it was last emptied.</summary>
        public uint Paid;
        public Dictionary<uint, uint> Tasks = [];
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Horn>().Paid = 740;
        hero.Record<Horn>().Tasks = new() { [1] = 1, [2] = 1 };
    }

    public static void On(Hero hero, ToppedUp payment) => hero.Record<Horn>().Paid += payment.Diamonds;

    public static void On(Hero hero, TookPart deed)
    {
        var done = hero.Record<Horn>().Tasks;
        foreach (var task in Rows<SysCornucopiaTask>().Where(task => task.type == deed.Guide))
            done[task.id] = Math.Min(task.need, done.GetValueOrDefault(task.id) + (uint)deed.Times);
    }

    public static void On(Hero hero, NewDay _)
    {
        if (Back(hero) is > 0 and var back) hero.Mail("From the cornucopia", "The horn has been emptied, and this is your share.", BoundDiamonds(back));
        hero.Record<Horn>().Paid = 0;
        hero.Record<Horn>().Tasks = [];
    }

    [State]
    public static GiftCornucopiaInfoMsg_29_70 Horns(Hero hero) => new()
    {
        list =
        [
            new()
            {
                id = Event, value = hero.Ledger.Paid(), time = hero.Clock.Until(hero.SeasonEnd), back = Back(hero),
                indexList = [.. Boxes.Select(static box =>
                    new PKeyList { key = box, list = [.. RewardOf(box).SelectMany(static goods => (uint[])[goods.id, goods.count])] })],
                indexGet = [.. Boxes.Where(box => hero.Ledger.Claimed($"horn.{box}") > 0)],
                task = [.. Row<SysCornucopia>(Event).task_id.Select(id => new PKeyValue { key = id, val = hero.Record<Horn>().Tasks.GetValueOrDefault(id) })],
            },
        ],
    };

    public static object On(Hero hero, Request_29_71 request)
    {
        Need(request.id == Event && Boxes.Contains(request.index), No.SuchThing);
        hero.Ledger.ClaimOnce($"horn.{request.index}", request.index <= hero.Ledger.Paid());
        hero.Present(RewardOf(request.index));
        return new GiftCornucopiaRewardMsg_29_71 { id = request.id, index = request.index };
    }

    public static void On(Hero hero, SeasonEnded _) => hero.MailUnclaimed("From the cornucopia",
        Boxes.Where(box => box <= hero.Ledger.Paid() && hero.Ledger.Claimed($"horn.{box}") == 0).SelectMany(RewardOf));

    private static List<PGoodsSimple> RewardOf(uint box) => [Item(100095, box / 500), Item(100003, box / 200), Gold(50 * box)];

    private static uint Back(Hero hero)
    {
        var horn = hero.Record<Horn>();
        var share = Row<SysCornucopia>(Event).num + Rows<SysCornucopiaTask>()
            .Where(task => horn.Tasks.GetValueOrDefault(task.id) >= task.need).Sum(static task => task.add);
        return (uint)(horn.Paid * share / 10_000);
    }
}
