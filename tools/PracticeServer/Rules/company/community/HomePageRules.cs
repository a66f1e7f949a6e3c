namespace Lanternvale.PracticeServer.Rules;

/// <summary>A role's profile, guest book and follows. The cast answers who writes to it, and follows back.</summary>
public static class HomePageRules
{
    public const int Pause = 3;
    private const int MessagesAPage = 30, FollowsAPage = 30, GiftInGold = 500;
    public static readonly Refusal Blank = new(7601), NotYours = new(7602), LikedAlready = new(7603), NoSuchMoment = new(7604), ForFriends = new(7605);

    public sealed class HomePage
    {
        public byte Sex, FriendsOnly;
        public uint Birthday, City, Hot, Gifts;
        public string Note = "";

        /// <summary>The newest first.</summary>
        public List<PZoneMessage> Messages = [];

        /// <summary>Somebody has written since the owner last read them.</summary>
        public bool HasNews;

        public List<ulong> Follows = [];
    }

    public static void On(Hero hero, NewInvented _)
    {
        var (page, province) = (PageOf(hero), 1 + hero.Level % 6u);
        page.Birthday = (uint)(9000 + hero.Level * 19) * 86400;
        page.City = province * 10000 + province * 100 + 1 + hero.Level % 3u;
        page.Hot = hero.Level * 3u;
        page.Gifts = 5;
        page.Note = "Usually at home. Knock twice; the moths knock once.";
    }

    public static void On(Hero hero, NewVeteran _)
    {
        PageOf(hero).Follows = [hero.World.Cast["Corin"].Id, hero.World.Cast["Maeve"].Id];
        Write(hero.World.Cast["Corin"], hero, "Came by with soup. Ate it waiting. /003", "");
        Write(hero.World.Cast["Maeve"], hero, "Your hat is ready. It has opinions.", "");
    }

    public static object On(Hero hero, Request_76_1 request)
    {
        if (request.roleId == Postings.Traveller.roleId) return Postings.Traveller;
        var owner = hero.World.Find(request.roleId) ?? hero;
        var (page, sheet) = (PageOf(owner), owner.Sheet());
        return new ZoneInfoMsg_76_1
        {
            roleId = owner.Id, name = owner.Name, lvl = owner.Level, job = owner.Job, sex = SexOf(owner), guildName = sheet.guildName, hot = page.Hot,
            flower = owner.Record<FlowerRules.Vase>().Flowers, note = page.Note, messageSetting = page.FriendsOnly,
            giftNum = page.Gifts, customIcon = sheet.customIcon, city = page.City, birthday = page.Birthday,
            servId = hero.Server, isFollow = PageOf(hero).Follows.Contains(owner.Id) ? (byte)1 : (byte)0, loveId = sheet.loveId, loveName = sheet.loveName,
        };
    }

    /// <summary>What came while the player was away, or was not read before leaving.</summary>
    public static void On(Hero hero, Listening _)
    {
        if (PageOf(hero).HasNews) hero.Send(new ZoneMessageTipsMsg_76_15());
    }

    public static object On(Hero hero, Request_76_2 request)
    {
        if (request.roleId == hero.Id) PageOf(hero).HasNews = false;
        var (messages, pages) = (hero.World.Find(request.roleId)?.Record<HomePage>().Messages ?? []).Page(request.page, MessagesAPage);
        return new ZoneMessageMsg_76_2 { page = request.page, pageSum = pages, message = messages };
    }

    public static object On(Hero hero, Request_76_4 request) => new ZoneNoteMsg_76_4 { info = PageOf(hero).Note = request.info };

    public static object On(Hero hero, Request_76_13 request) => new ZoneSetSexMsg_76_13 { sex = PageOf(hero).Sex = request.sex };

    public static object On(Hero hero, Request_76_14 request) => new ZoneSetCityMsg_76_14 { city = PageOf(hero).City = request.city };

    public static object On(Hero hero, Request_76_16 request) => new ZoneSetBirthdayMsg_76_16 { birthday = PageOf(hero).Birthday = request.birthday };

    /// <summary>Once a day for each page. A guest finds one of its gifts, while there are any.</summary>
    public static object On(Hero hero, Request_76_5 request)
    {
        var owner = hero.World.Find(request.roleId) ?? throw No.SuchPerson;
        var (page, today) = (PageOf(owner), hero.Daily($"page.{request.roleId}", 1));
        Need(today.Left > 0, LikedAlready);
        today.Use();
        page.Hot++;
        hero.Did(new LikedPage(owner));
        if (page.Gifts > 0)
        {
            page.Gifts--;
            hero.Give(Gold(GiftInGold));
        }
        if (owner != hero) owner.Send(On(owner, new Request_76_1 { roleId = owner.Id }));
        return new ZoneLikeMsg_76_5 { hot = page.Hot, giftNum = page.Gifts };
    }

    public static object On(Hero hero, Request_76_6 request)
    {
        var owner = hero.World.Find(request.roleId) ?? throw No.SuchPerson;
        Need(request.message.Trim() != "", Blank);
        Need(PageOf(owner).FriendsOnly == 0 || owner == hero || hero.IsFriendOf(owner), ForFriends);
        var answered = PageOf(owner).Messages.Find(message => message.id == request.id);
        if (owner != hero)
        {
            PageOf(owner).HasNews = true;
            owner.Send(new ZoneMessageTipsMsg_76_15());
        }
        if (owner.IsInvented && !hero.IsInvented) hero.After(Pause, () => owner.Try(new Request_76_6 { roleId = hero.Id, message = "Thank you for stopping by! /001" }));
        return new ZoneLeaveMessageMsg_76_6 { message = [Write(hero, owner, request.message, answered?.name ?? "")] };
    }

    public static object On(Hero hero, Request_76_7 request)
    {
        hero.Pay(hero.BoundFirst((long)Row<SysPriceVo>(PriceConst.PERSONAL_ZONE_GIFT).diam[0] * request.num));
        return new ZonePlaceGiftMsg_76_7 { num = PageOf(hero).Gifts += request.num };
    }

    public static object On(Hero hero, Request_76_9 request)
    {
        Need(PageOf(hero).Messages.RemoveAll(message => message.id == request.id) > 0, No.SuchThing);
        return new ZoneDeleteMessageMsg_76_9 { id = request.id };
    }

    public static object On(Hero hero, Request_76_11 request)
    {
        return hero.TellOthers(hero.Audience(request.chatType), hero.Sign(new ZoneShowMsg_76_11
        {
            chatType = request.chatType, showType = request.showType, fightPoint = hero.Power,
        }));
    }

    public static object On(Hero hero, Request_76_32 request)
    {
        var other = hero.World.Find(request.roleId) ?? throw No.TooFar;
        var follows = PageOf(hero).Follows;
        if (!follows.Remove(other.Id)) follows.Add(other.Id);
        if (other.IsInvented && !PageOf(other).Follows.Contains(hero.Id)) PageOf(other).Follows.Add(hero.Id);
        return new ZoneFollowMsg_76_32 { roleId = other.Id };
    }

    public static object On(Hero hero, Request_76_33 request)
    {
        var (followed, pages) = PageOf(hero).Follows.Select(id => hero.World.Find(id)).OfType<Hero>().Page(request.page, FollowsAPage);
        return new ZoneFollowInfoMsg_76_33
        {
            page = request.page, pageSum = pages,
            list = followed.ConvertAll(other => new PZoneMomentFollow
            {
                roleId = other.Id, name = other.Name, job = other.Job, servId = (ushort)hero.Server, customIcon = other.Sheet().customIcon,
                isFollowMe = PageOf(other).Follows.Contains(hero.Id) ? (byte)1 : (byte)0,
            }),
        };
    }

    private static HomePage PageOf(Hero hero) => hero.Record<HomePage>();

    public static byte SexOf(Hero hero) => PageOf(hero).Sex is > 0 and var told ? told
        : hero.IsInvented ? hero.Sex : (byte)PlayerConst.getSexByJob((PlayerConst.PlayerJobConst)hero.Job); // the client creates everybody as a man

    private static PZoneMessage Write(Hero guest, Hero owner, string words, string answered)
    {
        var message = new PZoneMessage
        {
            id = (uint)guest.World.NewId(), roleId = guest.Id, name = guest.Name, job = guest.Job, sex = SexOf(guest), birthday = PageOf(guest).Birthday,
            time = guest.Clock.Now, customIcon = guest.Sheet().customIcon, message = words, replyName = answered,
        };
        PageOf(owner).Messages.Insert(0, message);
        return message;
    }
}
