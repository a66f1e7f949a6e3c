namespace Lanternvale.PracticeServer.Rules;

/// <summary>A card takes all the scraps that it can still use, rises as far as they reach, and keeps the rest towards its next level.</summary>
public static class BossBookRules
{
    public static readonly Refusal Complete = new(8701);

    public sealed class Book { public List<PBossHandbook> Cards = []; }

    public static object On(Hero hero, Request_87_1 _) => new BossHandbookInfoMsg_87_1 { list = hero.Record<Book>().Cards };

    public static object On(Hero hero, Request_87_2 request)
    {
        hero.NeedGate(UIGuideConst.UI_BOSSBOOK);
        var (row, cards) = (Row<SysBossCard>(request.id), hero.Record<Book>().Cards);
        var card = cards.Find(one => one.id == request.id) ?? new() { id = request.id };
        Need(card.lvl < row.number.Length, Complete);
        var scraps = Math.Min((long)hero.Count(row.fragment), row.number.Skip((int)card.lvl).Sum(static need => need) - card.num);
        Need(scraps > 0, No.Goods);
        hero.Pay(Item(row.fragment, scraps));
        card.num += (uint)scraps;
        while (card.lvl < row.number.Length && card.num >= row.number[card.lvl]) card.num -= row.number[card.lvl++];
        if (!cards.Contains(card)) cards.Add(card);
        return new BossHandbookUpgradeMsg_87_2 { list = [card] };
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var card in hero.Record<Book>().Cards.Where(static card => card.lvl > 0))
        foreach (var entry in Row<SysBossCard>(card.id).att.SelectMany(static group => group))
            sum.Add((PropertyConst)entry[0], entry[card.lvl]);
    }

    /// <summary>One card complete, two begun, and scraps for one of those and for a new one.</summary>
    public static void On(Hero hero, NewVeteran _)
    {
        if (Rows<SysBossCard>().ToArray() is not [var first, var second, var third, _, var fifth, ..]) return;
        hero.Record<Book>().Cards = [new() { id = first.id, lvl = (uint)first.number.Length },
            new() { id = second.id, lvl = 2, num = 1 }, new() { id = fifth.id, lvl = 1 }];
        hero.Give(Item(second.fragment, 12), Item(third.fragment, 4));
    }
}
