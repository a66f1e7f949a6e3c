using com.game.module.Mail;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Reading letters, emptying them and throwing them away. <see cref="Hero.Mail"/> sends one.</summary>
public static class MailRules
{
    /// <summary>A message has no room for thousands. The client keeps those that it has been told of, and the older ones follow once these are thrown away.</summary>
    private const int Listed = 500;

    public static object On(Hero hero, Request_12_1 _) => new MailGetBoxListMsg_12_1
    {
        totalCount = CountOf(hero),
        mailList = [.. LettersOf(hero).TakeLast(Listed).Select(static letter => new PMailBasicInfo
        {
            id = letter.Id, sort = (byte)letter.Sort, title = letter.Title, sendTime = letter.Sent, sendName = "The Post Moth",
            status = (byte)(letter.IsRead ? 0 : 1), type = (byte)(letter.Goods is [] ? 0 : 1),
        })],
    };

    public static object On(Hero hero, Request_12_2 request)
    {
        var letter = Find(hero, request.mailId);
        letter.IsRead = true;
        hero.Record<Mailbox>().Seen = LettersOf(hero)[^1].Id;
        return new MailGetInfoMsg_12_2
        {
            mailId = letter.Id, sort = (byte)letter.Sort, title = letter.Title, sendTime = letter.Sent, content = letter.Text,
            gold = Sum(Currency.Gold), diam = Sum(Currency.Diamonds),
            mailAttachList = letter.Goods.FindAll(static part => part.id is not (Currency.Gold or Currency.Diamonds)),
        };

        uint Sum(uint money) => (uint)letter.Goods.Where(part => part.id == money).Sum(static part => part.count);
    }

    public static object On(Hero hero, Request_12_3 request)
    {
        LettersOf(hero).RemoveAll(letter => request.mailIds.Contains(letter.Id));
        return new MailDelMailMsg_12_3 { mailIds = request.mailIds, totalCount = CountOf(hero) };
    }

    public static object On(Hero hero, Request_12_4 request)
    {
        var letter = Find(hero, request.mailId);
        Need(letter.Goods is not [], No.AlreadyYours);
        hero.NeedRoom(letter.Goods);
        Empty(hero, letter);
        return new MailTakeAttachMsg_12_4 { mailId = letter.Id };
    }

    public static object On(Hero hero, Request_12_7 request)
    {
        LettersOf(hero).RemoveAll(letter => (byte)letter.Sort == request.sort);
        return new MailDelAllMsg_12_7 { sort = request.sort };
    }

    /// <summary>What has room is taken; the rest stays, and the reply says so. A mere letter is still to be read.</summary>
    public static object On(Hero hero, Request_12_8 request)
    {
        var (reply, taken) = (new MailGetAllAttachMsg_12_8 { sort = request.sort }, new List<PGoodsSimple>());
        foreach (var letter in LettersOf(hero).FindAll(letter => (byte)letter.Sort == request.sort && letter.Goods is not []))
        {
            if (!hero.Goods.HasRoom(letter.Goods))
            {
                reply.code = No.Room.Code;
                continue;
            }
            taken.AddRange(Empty(hero, letter));
            reply.idlist.Add(letter.Id);
        }
        hero.ShowReward([.. taken.GroupBy(static one => (one.id, one.bind))
            .Select(static same => Item(same.Key.id, same.Sum(static one => one.count), same.Key.bind != 0))]);
        return reply;
    }

    /// <summary>Letters come also while nobody is here.</summary>
    public static void On(Hero hero, Entered _)
    {
        var news = LettersOf(hero).FindAll(letter => letter.Id > hero.Record<Mailbox>().Seen && !letter.IsRead);
        if (news is not []) hero.Send(new MailNewMailInformMsg_12_6 { normalCount = CountOf(MailType.mail), guildCount = CountOf(MailType.guild) });

        byte CountOf(MailType sort) => (byte)Math.Min(news.Count(letter => letter.Sort == sort), byte.MaxValue);
    }

    /// <summary>Old letters go between two visits: the client would still list them.</summary>
    public static void On(Hero hero, Came _)
    {
        var letters = LettersOf(hero);
        while (letters.Count > Mailbox.Size && letters.Find(static old => old is { IsRead: true, Goods: [] }) is { } spent) letters.Remove(spent);
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Mail("The lamp oil is in", "Whoever ordered eleven barrels may now fetch them from the square. Whoever did not is asked to walk around them.");
        hero.GuildMail("Your share of the hunt", "We counted twice, and the second time Maeve was watching. Here is what is yours.", Gold(8000), Item(100127, 2));
        hero.Mail("Found on the meadow", "These lay under the big willow, with your name on them in grass stains.\n\nThe Lost Property Office", Item(100012, 3));
        hero.Mail("Welcome back", "The Vale has kept your lamp burning while you were away. The moths have been at it a little.\n\n"
            + "Never mind the hours on our notices: here, whatever has its hour comes round every twelve minutes.\n\n"
            + "Take these for the road, and do look in on your friends.\n\nThe Mayor", Gold(20000), Diamonds(50), Item(100127, 2), Item(100043), Item(100055));
        foreach (var (index, letter) in Enumerable.Reverse(LettersOf(hero)).Index()) letter.Sent -= (uint)(index * 7 + 1) * 3517;
    }

    private static List<Letter> LettersOf(Hero hero) => hero.Record<Mailbox>().Letters;

    private static byte CountOf(Hero hero) => (byte)Math.Min(LettersOf(hero).Count, byte.MaxValue);

    private static Letter Find(Hero hero, uint id) => LettersOf(hero).Find(letter => letter.Id == id) ?? throw No.SuchThing;

    private static List<PGoodsSimple> Empty(Hero hero, Letter letter)
    {
        var goods = letter.Goods;
        letter.Goods = [];
        letter.IsRead = true;
        return hero.Give(goods);
    }
}
