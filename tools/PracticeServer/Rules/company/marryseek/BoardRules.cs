using com.game.module.MarrySeek;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The board of lonely hearts. Twelve of the cast have a notice on it, and come to admire a player's.</summary>
public static class BoardRules
{
    public const int PerPage = 6;
    public const double Reads = 3;
    public static readonly Refusal Pinned = new(12301), NotPinned = new(12302), Gone = new(12303), Words = new(12304), Once = new(12305);

    private static readonly (string Name, string Note)[] OfTheCast =
    [
        ("Maeve", "Makes candles. Would like somebody to waste one on."), ("Linnet", "I shall probably ask first. I usually do."),
        ("Tobias", "My aunt wrote this."), ("Hesper", "Has slain everything. Now what?"),
        ("Tamsin", "Catches moths, lets them go. Same with suitors, so far."), ("Clem", "Lives on Gull Rock. Must like gulls. Must really like gulls."),
        ("Nan", "Three husbands, all very well buried. Good cook."), ("Osric", "Owns a ladder."),
        ("Alder", "Tall for his level."), ("Isolde", "Seeks somebody to read the other half of the map."),
        ("Briar", "Rarely in. Leave a note under the pot."), ("Pip", "Will share sandwiches, if not the egg ones."),
    ];

    /// <summary>A hero's own notice; without words there is none.</summary>
    public sealed class Notice
    {
        public string Note = "";
        public List<ulong> Fans = [];

        /// <summary>Somebody has joined them since the writer last looked.</summary>
        public bool HasNews;
    }

    private sealed class Browsing { public int Looks; }

    public static void On(Hero hero, NewInvented _) =>
        hero.Record<Notice>().Note = OfTheCast.FirstOrDefault(one => hero.Name == one.Name).Note ?? "";

    /// <summary>The player's own notice first; each look shows the next of the others.</summary>
    public static object On(Hero hero, Request_123_1 _)
    {
        var others = Writers(hero.World).Where(other => other != hero).ToList();
        var from = others.Count == 0 ? 0 : hero.Note<Browsing>().Looks++ * PerPage % others.Count;
        IEnumerable<Hero> shown = [.. HasNotice(hero) ? [hero] : (Hero[])[], .. others[from..], .. others[..from]];
        return new MarriageSeekingInfoMsg_123_1 { isIssue = (byte)(HasNotice(hero) ? 1 : 0), list = [.. shown.Take(PerPage).Select(one => Describe(one, hero))] };
    }

    public static object On(Hero hero, Request_123_2 request)
    {
        Need(hero.Partner() == null, Couples.Taken);
        Need(!HasNotice(hero), Pinned);
        Need(request.note.Trim().Length is > 0 and <= MarrySeekMode.LongestNote, Words);
        hero.Record<Notice>().Note = request.note.Trim();
        foreach (var (index, reader) in Writers(hero.World).Where(static one => one is { IsInvented: true, IsOnline: true }).Take(PerPage).Index())
            hero.After(Reads * (1 + index * index), () => reader.Try(new Request_123_4 { id = hero.Id }));
        return new MarriageSeekingIssueMsg_123_2();
    }

    public static object On(Hero hero, Request_123_3 _)
    {
        Need(HasNotice(hero), NotPinned);
        TakeDown(hero);
        return new MarriageSeekingCancelMsg_123_3();
    }

    public static object On(Hero hero, Request_123_4 request)
    {
        var writer = hero.World.Find(request.id) is { } found && found != hero && HasNotice(found) ? found : throw Gone;
        Need(!writer.Record<Notice>().Fans.Contains(hero.Id), Once);
        writer.Record<Notice>().Fans.Add(hero.Id);
        writer.Record<Notice>().HasNews = true;
        writer.Send(new MarriageSeekingHeartbeatTipsMsg_123_7());
        return new MarriageSeekingHeartbeatMsg_123_4 { id = writer.Id };
    }

    /// <summary>The byte is a page to one panel and a filter to another, which cannot be told apart. So no more admirers come than fit on one page.</summary>
    public static object On(Hero hero, Request_123_5 request)
    {
        hero.Record<Notice>().HasNews = false;
        return FansOf(hero, request.filter);
    }

    /// <summary>Who came while the player was away, or was not looked at before leaving.</summary>
    public static void On(Hero hero, Listening _)
    {
        if (hero.Record<Notice>().HasNews) hero.Send(new MarriageSeekingHeartbeatTipsMsg_123_7());
    }

    public static object On(Hero hero, Request_123_6 request)
    {
        var fan = hero.Record<Notice>().Fans.Remove(request.id) ? hero.World.Find(request.id) ?? throw No.SuchPerson : throw No.SuchPerson;
        if (!hero.IsFriendOf(fan))
        {
            hero.Befriend(fan);
            foreach (var (one, friend) in Couples.Both(hero, fan)) one.Send(new RelationPushAnswerMsg_7_5 { answer = 1, role = friend.AsKnownTo(one) });
        }
        if (hero.Once($"admirer.{fan.Id}") is { Left: > 0 } first) // a new notice brings the same admirers
        {
            first.Use();
            hero.GrowCloser(fan, 20);
        }
        hero.Send(FansOf(hero, 1));
        return new MarriageSeekingChoiceMsg_123_6();
    }

    public static object On(Hero hero, Request_123_8 request)
    {
        var (page, pages, writers) = Page([.. Writers(hero.World).Where(one => one.Record<Notice>().Fans.Contains(hero.Id))], request.page);
        return new MarriageSeekingMyFollowMsg_123_8 { page = page, pageSum = pages, list = [.. writers.Select(one => Describe(one, hero))] };
    }

    public static void On(Hero hero, Coupled _) => TakeDown(hero);

    private static bool HasNotice(Hero hero) => hero.Record<Notice>().Note != "";

    private static IEnumerable<Hero> Writers(World world) => world.Everybody.Where(HasNotice);

    private static void TakeDown(Hero hero)
    {
        hero.Record<Notice>().Note = "";
        hero.Record<Notice>().Fans = [];
        hero.Record<Notice>().HasNews = false;
    }

    private static (byte Page, byte Pages, IEnumerable<Hero> Heroes) Page(List<Hero> all, byte asked)
    {
        var pages = (all.Count + PerPage - 1) / PerPage;
        var page = Math.Clamp(asked, 1, Math.Max(1, pages));
        return ((byte)page, (byte)pages, all.Skip((page - 1) * PerPage).Take(PerPage));
    }

    private static MarriageSeekingMyHeartbeatMsg_123_5 FansOf(Hero hero, byte asked)
    {
        var (page, pages, fans) = Page(hero.World.All(hero.Record<Notice>().Fans), asked);
        return new()
        {
            page = page, pageSum = pages,
            list = [.. from fan in fans let sheet = fan.Sheet() select new PMarriageSeekingHeartbeat
            {
                id = fan.Id, name = fan.Name, job = fan.Job, customIcon = sheet.customIcon, fightPoint = fan.Power, charm = sheet.charm,
                flower = fan.Record<FlowerRules.Vase>().Flowers,
            }],
        };
    }

    private static PMarriageSeekingInfo Describe(Hero writer, Hero reader)
    {
        var (notice, sheet) = (writer.Record<Notice>(), writer.Sheet());
        return new()
        {
            id = writer.Id, name = writer.Name, job = writer.Job, customIcon = sheet.customIcon, note = notice.Note, charm = sheet.charm,
            hot = (uint)notice.Fans.Count, isHeartbeat = (byte)(notice.Fans.Contains(reader.Id) ? 1 : 0),
        };
    }
}
