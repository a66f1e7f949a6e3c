namespace Lanternvale.PracticeServer.Rules;

/// <summary>The book that is signed once a day, and once more after a payment; and gift codes.</summary>
public static class SignBookRules
{
    public const string Code = "LANTERN";

    public static readonly Refusal NoSuchCode = new(2903), UsedCode = new(2904);

    private const byte OnceMore = 1, Waiting = 2, Done = 3;

    public sealed class Book
    {
        public int Signed, SignedOn, PaidOn, TwiceOn;
    }

    public static void On(Hero hero, NewVeteran _) => hero.Record<Book>().Signed = 9;

    public static void On(Hero hero, ToppedUp _)
    {
        PostSecond(hero); // an order may come in while its hero is away
        hero.Record<Book>().PaidOn = hero.Clock.Today;
    }

    public static void On(Hero hero, NewDay _) => PostSecond(hero);

    public static object On(Hero hero, Request_29_4 _)
    {
        var (book, page) = (hero.Record<Book>(), Page(hero));
        Need(page.status == Waiting || page is { status: OnceMore, isPay: 1 }, GiftRules.Claimed);
        var row = Row<SysSignVo>(page.times);
        var goods = Numbers(row.goods);
        hero.Give(Item((uint)goods[0], goods[1] * (page.status == Waiting && row.vip > 0 && hero.Vip >= row.vip ? 2 : 1)));
        if (page.status == Waiting)
        {
            book.Signed = page.times;
            book.SignedOn = hero.Clock.Today;
        }
        else book.TwiceOn = hero.Clock.Today;
        hero.After(0, () => hero.Send(Page(hero)));
        return new GiftGetSignRewardMsg_29_4();
    }

    public static object On(Hero hero, Request_29_2 request)
    {
        Need(request.card.Trim().Equals(Code, StringComparison.OrdinalIgnoreCase), NoSuchCode);
        Need(hero.Once($"code.{Code}").Left > 0, UsedCode);
        hero.Once($"code.{Code}").Use();
        return new GiftGetMsg_29_2 { type = request.type, goods = hero.Give(BoundDiamonds(88), Gold(30000), Item(100024, 3)) };
    }

    /// <summary>Who has signed and paid on a day that is over, and not come back to the book, gets the second reward by mail.</summary>
    private static void PostSecond(Hero hero)
    {
        var book = hero.Record<Book>();
        if (book.PaidOn == 0 || book.PaidOn == hero.Clock.Today || book.SignedOn != book.PaidOn || book.TwiceOn == book.PaidOn) return;
        book.TwiceOn = book.PaidOn;
        hero.MailUnclaimed("The book of sign-ins", Items(Row<SysSignVo>(book.Signed).goods));
    }

    /// <summary>After its last page the book begins again.</summary>
    [State]
    public static GiftSignInfoMsg_29_3 Page(Hero hero)
    {
        var (book, today) = (hero.Record<Book>(), hero.Clock.Today);
        var status = book.SignedOn != today ? Waiting : book.TwiceOn != today ? OnceMore : Done;
        return new()
        {
            times = (byte)(status == Waiting ? book.Signed % Rows<SysSignVo>().Count() + 1 : book.Signed),
            status = status, isPay = (byte)(book.PaidOn == today ? 1 : 0),
        };
    }
}
