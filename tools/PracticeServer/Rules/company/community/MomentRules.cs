using com.game.module.Community;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Posting, the feeds, and what is said about a moment. The cast likes what a player posts, and answers what a player says.</summary>
public static class MomentRules
{
    public const int Cooldown = 60;
    private const int PerPage = 8, MostPictures = 3;

    public sealed class Poster
    {
        public uint Posted;

        /// <summary>The moments in which the hero has been answered and has not looked.</summary>
        public List<uint> Unread = [];
    }

    public static void On(Hero hero, Came _) => hero.Clock.Shorten(ref hero.Record<Poster>().Posted, 0);

    public static object On(Hero hero, Request_76_20 _) => new ZoneMomentsInfoMsg_76_20 { cd = (ushort)Wait(hero), pictureNum = MostPictures };

    public static object On(Hero hero, Request_76_21 request)
    {
        var (all, follows) = (Postings.In(hero), hero.Record<HomePageRules.HomePage>().Follows);
        var (page, pages) = (request.tag switch
        {
            CommunityMode.HomeFeed => all.Where(moment => moment.roleId == hero.Id || moment.roleId == 0 || follows.Contains(moment.roleId)),
            CommunityMode.OfficialFeed => all.Where(static moment => moment.roleId == 0),
            CommunityMode.ServerFeed => all.Where(moment => moment.servId == hero.Server).OrderByDescending(static moment => moment.likeNum),
            _ => all.OrderByDescending(static moment => moment.likeNum),
        }).Page(request.page, PerPage);
        return new ZoneMomentsMsg_76_21 { tag = request.tag, page = request.page, pageSum = Math.Max(pages, (byte)1), list = page };
    }

    public static object On(Hero hero, Request_76_28 request)
    {
        var (page, pages) = Postings.In(hero).Where(moment => moment.roleId == request.roleId).Page(request.page, PerPage);
        return new ZoneMomentsGotoMsg_76_28 { roleId = request.roleId, servId = hero.Server, page = request.page, pageSum = Math.Max(pages, (byte)1), list = page };
    }

    public static object On(Hero hero, Request_76_22 request)
    {
        Need(request.content.Trim() != "" && request.pictures.Count <= MostPictures, HomePageRules.Blank);
        var moment = Post(hero, request.content);
        moment.pictures = request.pictures;
        hero.After(HomePageRules.Pause, () =>
        {
            if (!Postings.In(hero).Contains(moment)) return;
            Postings.Like(moment, Postings.RoleOf(hero.World.Cast["Maeve"], hero.Server));
            Answer(hero.World.Cast["Corin"], hero.Server, moment, Postings.RoleOf(hero, hero.Server), "I read it twice. /001");
        });
        return new ZoneAddMomentsMsg_76_22 { moment = [moment] };
    }

    public static object On(Hero hero, Request_76_31 request) =>
        new ZoneForwardMomentsMsg_76_31 { moment = [Postings.Forward(Postings.Of(hero, request.momentId), Post(hero, request.content))] };

    public static object On(Hero hero, Request_76_23 request)
    {
        var moment = Postings.Of(hero, request.momentId);
        Need(moment.roleId == hero.Id, HomePageRules.NotYours);
        Postings.In(hero).Remove(moment);
        return new ZoneDelMomentsMsg_76_23 { momentId = moment.id };
    }

    public static object On(Hero hero, Request_76_24 request)
    {
        var moment = Postings.Of(hero, request.momentId);
        Need(!moment.like.Exists(role => role.id == hero.Id), HomePageRules.LikedAlready);
        Postings.Like(moment, Postings.RoleOf(hero, hero.Server));
        return new ZoneLikeMomentsMsg_76_24 { momentId = moment.id };
    }

    public static object On(Hero hero, Request_76_25 request)
    {
        var moment = Postings.Of(hero, request.momentId);
        Need(request.content.Trim() != "", HomePageRules.Blank);
        var comment = Postings.Comment(hero.World, moment, request.content, Postings.RoleOf(hero, hero.Server));
        if (hero.World.Find(moment.roleId) is { } author && author != hero)
        {
            if (!author.IsInvented) Tell(author, moment);
            else hero.After(HomePageRules.Pause, () => Answer(author, hero.Server, moment, Postings.RoleOf(hero, hero.Server), "You always know what to say."));
        }
        return new ZoneCommentMsg_76_25 { momentId = moment.id, comment = [comment] };
    }

    public static object On(Hero hero, Request_76_26 request)
    {
        var moment = Postings.In(hero).Find(moment => moment.comments.Exists(IsMeant)) ?? throw HomePageRules.NoSuchMoment;
        Need(request.content.Trim() != "", HomePageRules.Blank);
        return new ZoneReplyCommentMsg_76_26
        {
            momentId = moment.id, comment = [Answer(hero, hero.Server, moment, moment.comments.Find(IsMeant)!.roleName[0], request.content)],
        };

        bool IsMeant(PZoneMomentComment comment) => comment.id == request.commentId;
    }

    public static object On(Hero hero, Request_76_27 _) => new ZoneReplyCommentTipsMsg_76_27
    {
        tips = [.. hero.Record<Poster>().Unread.Select(id => Postings.In(hero).Find(moment => moment.id == id)).OfType<PZoneMoment>()],
    };

    public static object On(Hero hero, Request_76_29 request)
    {
        hero.Record<Poster>().Unread.Remove(request.momentId);
        return new ZoneMomentsReadMsg_76_29();
    }

    public static object On(Hero hero, Request_76_30 request)
    {
        Postings.Of(hero, request.momentId);
        return new ZoneMomentsReportMsg_76_30();
    }

    public static object On(Hero hero, Request_76_36 request) => new ZoneMomentsDetailMsg_76_36 { list = [Postings.Of(hero, request.momentId)] };

    public static object On(Hero hero, Request_76_37 request)
    {
        return hero.TellOthers(hero.Audience(request.chatType), hero.Sign(new ZoneMomentsShowMsg_76_37
        {
            chatType = request.chatType, momentId = Postings.Of(hero, request.momentId).id, fightPoint = hero.Power,
        }));
    }

    private static long Wait(Hero hero) => Math.Max(0, (long)hero.Record<Poster>().Posted + Cooldown - hero.Clock.Now);

    private static PZoneMoment Post(Hero hero, string words)
    {
        Need(Wait(hero) == 0, No.TooSoon);
        hero.Record<Poster>().Posted = hero.Clock.Now;
        Postings.In(hero).Insert(0, Postings.By(hero, hero.Server, words));
        return Postings.In(hero)[0];
    }

    private static PZoneMomentComment Answer(Hero writer, uint server, PZoneMoment moment, PZoneMomentRole answered, string words)
    {
        var comment = Postings.Comment(writer.World, moment, words, Postings.RoleOf(writer, server), answered);
        if (writer.World.Find(answered.id) is { IsInvented: false } player) Tell(player, moment);
        return comment;
    }

    private static void Tell(Hero player, PZoneMoment moment)
    {
        if (!player.Record<Poster>().Unread.Contains(moment.id)) player.Record<Poster>().Unread.Insert(0, moment.id);
        player.Send(new ZoneReplyCommentTipsMsg_76_27 { tips = [moment] });
    }
}
