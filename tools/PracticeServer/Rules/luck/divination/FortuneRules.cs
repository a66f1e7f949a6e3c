using com.game.module.Divination;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Twelve cards a day. Which lies where is decided when one is turned; half of what is paid goes into the pot.</summary>
public static class FortuneRules
{
    public static readonly Refusal Turned = new(7901), Begun = new(7902);

    private const int LongestLog = 10;

    private static readonly PGoodsSimple[] Deck =
    [
        Item(100001, 8), Item(100002, 4), Item(100003, 2), Item(100012, 5), Item(100013, 3), Item(100016, 2), Item(100019, 3), Item(100021, 2), Item(100022),
        Item(100024, 4), Item(100055, 2), Item(100095), Item(400001), Gold(30_000),
    ];

    public sealed class Hand
    {
        public List<PDivineItem> Cards = [];
        public ushort Redeals;
    }

    public sealed class Table
    {
        public uint Pot = 2400;
        public List<PDivineLog> Winner = [], Log = [];

        /// <summary>What the pot's card wins, and all that is shown of the pot.</summary>
        internal uint Prize => Math.Max(1, Pot / 10);
    }

    public static void On(World world, Started _)
    {
        var table = world.Record<Table>();
        if (table.Log is not []) return;
        table.Winner = [new() { roleName = world.Cast["Odette"].Name, goodsId = Currency.BoundDiamonds, num = 260 }];
        table.Log = [.. world.Cast.Take(6).Select(static (one, i) => new PDivineLog { roleName = one.Name, goodsId = Deck[2 * i].id, num = Deck[2 * i].count })];
    }

    [State]
    public static DivineInfoMsg_79_1 Cards(Hero hero)
    {
        var (table, hand) = (hero.World.Record<Table>(), hero.Record<Hand>());
        if (hand.Cards is []) Deal(hero, new(hero.Clock.Today)); // the day's first cards are the same for all
        return new() { bonousPool = table.Prize, itemList = hand.Cards, lastWinner = table.Winner, logList = table.Log, refreshCount = hand.Redeals };
    }

    public static object On(Hero hero, Request_79_2 request)
    {
        hero.NeedGate(UIGuideConst.UI_DIVINATION);
        var (table, cards) = (hero.World.Record<Table>(), hero.Record<Hand>().Cards);
        Need(request.pos >= 1 && request.pos <= cards.Count, No.SuchThing);
        Need(!cards.Exists(card => card.pos == request.pos), Turned);
        var hidden = cards.FindAll(static card => card.pos == 0);
        var price = Row<SysPriceVo>(DivinationMode.PriceOfPicks).diam[cards.Count - hidden.Count];
        hero.Pay(Diamonds(price));
        table.Pot += price / 2;

        var card = hero.Chance.Pick(hidden, static card => card.goodsId == DivinationMode.PotCard ? 1 : 20);
        card.pos = request.pos;
        var reply = new DivineDivineMsg_79_2 { reward = [card], grandReward = card.goodsId == DivinationMode.PotCard ? WinPot(hero, table) : [] };
        if (reply.grandReward is []) hero.Give(Item(card.goodsId, card.num));
        table.Log = [new() { roleName = hero.Name, goodsId = card.goodsId, num = card.num }, .. table.Log.Take(LongestLog - 1)];
        hero.Did(new TookPart(UIGuideConst.UI_DIVINATION));
        hero.Send(Cards(hero));
        return reply;
    }

    public static object On(Hero hero, Request_79_3 _)
    {
        var hand = hero.Record<Hand>();
        Need(hand.Cards.TrueForAll(static card => card.pos == 0), Begun);
        hero.Pay(Diamonds(Row<SysPriceVo>(DivinationMode.PriceOfFlash).diam[0]));
        Deal(hero, hero.Chance);
        return new DivineRefreshMsg_79_3 { itemList = hand.Cards, refreshCount = ++hand.Redeals };
    }

    public static object On(Hero hero, Request_79_4 _)
    {
        hero.Daily("fortune.reset", 1).Use(pay: () => hero.Pay(Diamonds(Row<SysPriceVo>(DivinationMode.PriceOfReset).diam[0])));
        Deal(hero, hero.Chance);
        return new DivineResetMsg_79_4 { itemList = hero.Record<Hand>().Cards };
    }

    public static void On(Hero hero, NewDay _)
    {
        var hand = hero.Record<Hand>();
        hand.Cards = [];
        hand.Redeals = 0;
    }

    private static void Deal(Hero hero, Random chance)
    {
        PGoodsSimple[] dealt = [Item(DivinationMode.PotCard), BoundDiamonds(50), .. Deck.OrderBy(_ => chance.Next()).Take(DivinationMode.Cards - 2)];
        hero.Record<Hand>().Cards = [.. dealt.Select(static goods => new PDivineItem { goodsId = goods.id, num = goods.count })];
    }

    private static List<PGoodsSimple> WinPot(Hero hero, Table table)
    {
        var share = table.Prize;
        table.Pot -= Math.Min(share, table.Pot);
        table.Winner = [new() { roleName = hero.Name, goodsId = Currency.BoundDiamonds, num = share }];
        return hero.Give(BoundDiamonds(share));
    }
}
