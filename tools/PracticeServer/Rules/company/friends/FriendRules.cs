namespace Lanternvale.PracticeServer.Rules;

/// <summary>Making friends and enemies. The cast says yes, but for one, and sometimes asks first.</summary>
public static class FriendRules
{
    public static readonly Refusal Already = new(701), TooMany = new(702), TheyHaveTooMany = new(703), AskedAlready = new(704), Unwelcome = new(705),
        Oneself = new(706), Together = new(707);

    /// <summary>Who wants neither friends nor a team.</summary>
    public const string Loner = "Rusk";

    private const int Suggestions = 6, MostFound = 20;
    private const double Thinks = 1.5, Notices = 6, Sleeps = 4 * WorldClock.Minute;

    private sealed class Visit { public bool HasLooked; }

    public static object On(Hero hero, Request_7_1 _)
    {
        TellCount(hero);
        return new RelationInfoMsg_7_1
        {
            friends = hero.Friends().ConvertAll(friend => friend.AsKnownTo(hero)),
            blacks = hero.World.All(hero.Record<Circle>().Unwelcome).ConvertAll(other => other.AsKnownTo(hero)),
        };
    }

    public static object On(Hero hero, Request_7_2 request)
    {
        Ask(hero, hero.World.Find(request.roleId) ?? throw No.SuchPerson);
        return new RelationAcceptMsg_7_2();
    }

    public static object On(Hero hero, Request_7_10 request)
    {
        Ask(hero, hero.World.Find(request.name) ?? throw No.SuchPerson);
        return new RelationAcceptNameMsg_7_10();
    }

    /// <summary>The request is gone whatever comes of the answer, so even a refusal names who asked.</summary>
    public static object On(Hero hero, Request_7_4 request)
    {
        var reply = new RelationAnswerAcceptMsg_7_4 { roleId = request.roleId };
        var asker = hero.Record<Circle>().Asking.Remove(request.roleId) ? hero.World.Find(request.roleId) : null;
        var accepts = request.answer != 0;
        reply.code = (asker == null ? No.SuchPerson : accepts ? Obstacle(hero, asker) : null)?.Code ?? 0;
        if (asker == null || reply.code != 0) return reply;
        if (accepts) hero.Befriend(asker);
        asker.Send(new RelationPushAnswerMsg_7_5 { answer = request.answer, role = hero.AsKnownTo(asker) });
        reply.isOnline = asker.IsOnline;
        if (!accepts) return reply;
        hero.Did(new Befriended(asker));
        asker.Did(new Befriended(hero));
        TellCount(hero, asker);
        return reply;
    }

    public static object On(Hero hero, Request_7_6 request)
    {
        Need(hero.Record<Circle>().Friends.ContainsKey(request.roleId), No.SuchPerson);
        Part(hero, request.roleId);
        return new RelationDeleteMsg_7_6 { roleId = request.roleId };
    }

    public static object On(Hero hero, Request_7_7 request)
    {
        Need(request.roleId != hero.Id, Oneself);
        var other = hero.World.Find(request.roleId) ?? throw No.SuchPerson;
        var circle = hero.Record<Circle>();
        Part(hero, request.roleId);
        other.Record<Circle>().Asking.Remove(hero.Id); // or the answer could still make them friends
        circle.Asking.Remove(request.roleId);
        if (!circle.Unwelcome.Contains(request.roleId)) circle.Unwelcome.Add(request.roleId);
        return new RelationMoveMsg_7_7 { roleId = request.roleId };
    }

    public static object On(Hero hero, Request_7_11 request) =>
        hero.Record<Circle>().Unwelcome.Remove(request.roleId) ? new RelationDeleteBlackMsg_7_11 { roleId = request.roleId } : throw No.SuchPerson;

    public static object On(Hero hero, Request_7_18 _)
    {
        var circle = hero.Record<Circle>();
        var strangers = hero.World.Everybody.Where(other => other != hero && other.IsOnline && !hero.IsFriendOf(other)
            && !circle.Unwelcome.Contains(other.Id) && !circle.Asking.Contains(other.Id)).ToArray();
        hero.Chance.Shuffle(strangers);
        if (!hero.Note<Visit>().HasLooked) Liven(hero, strangers.LastOrDefault(static other => other is { IsInvented: true, Name: not Loner }));
        return new RelationNearMsg_7_18 { near = [.. strangers.Take(Suggestions).Select(Friendship.AsNear)] };
    }

    public static object On(Hero hero, Request_7_19 request) => new RelationSearchFriendMsg_7_19
    {
        list = [.. hero.World.Everybody.Where(other => other != hero && other.Name.Contains(request.name, StringComparison.OrdinalIgnoreCase))
            .Take(MostFound).Select(Friendship.AsNear)],
    };

    public static object On(Hero hero, Request_7_20 _) =>
        new RelationApplyListMsg_7_20 { list = hero.World.All(hero.Record<Circle>().Asking).ConvertAll(Friendship.AsAsking) };

    public static object On(Hero hero, Request_7_22 _) => new RelationEnemyInfoMsg_7_22
    {
        list = [.. from grudge in hero.Record<Circle>().Enemies let enemy = hero.World.Find(grudge.Id) where enemy != null let near = enemy.AsNear()
            select new PRelationEnemy
            {
                roleId = near.roleId, name = near.name, job = near.job, lvl = near.lvl, guildName = near.guildName, hate = grudge.Hate, killTime = grudge.Since,
                isOnline = (byte)(enemy.IsOnline ? 1 : 0), fightpoint = near.fightpoint, customIcon = near.customIcon, photoFrame = near.photoFrame,
            }],
    };

    public static object On(Hero hero, Request_7_23 request) =>
        hero.Record<Circle>().Enemies.RemoveAll(grudge => grudge.Id == request.roleId) > 0
            ? new RelationDeleteEnemyMsg_7_23 { roleId = request.roleId } : throw No.SuchPerson;

    public static void On(Hero hero, Fallen fallen)
    {
        if (fallen.Killer is not { } killer || killer == hero || hero.Place is Instance) return;
        var enemies = hero.Record<Circle>().Enemies;
        if (enemies.Find(known => known.Id == killer.Id) is not { } grudge) enemies.Add(grudge = new() { Id = killer.Id });
        grudge.Hate++;
        grudge.Since = hero.Clock.Now;
    }

    public static void On(Hero hero, Came _) => TellPresence(hero, true);

    public static void On(Hero hero, Left _) => TellPresence(hero, false);

    public static void On(Hero hero, LevelGained _)
    {
        foreach (var friend in hero.Friends()) friend.Send(new RelationFriendsLvlMsg_7_12 { roleId = hero.Id, lvl = hero.Level });
    }

    /// <summary>Clients ask for their friends once, and power, VIP level and portrait have no message of their own.</summary>
    public static void On(Hero hero, Entered _)
    {
        var told = default((ulong, byte, string, ushort));
        hero.Every(WorldClock.Minute, () =>
        {
            var sheet = hero.Sheet();
            var now = (sheet.attr.fightPoint, sheet.vip, sheet.customIcon, sheet.photoFrame);
            if (now == told) return;
            told = now;
            foreach (var friend in hero.Friends().Where(static friend => friend.Session != null))
                friend.Send(new RelationUpdateFriendMsg_7_21 { friend = hero.AsKnownTo(friend) });
        });
    }

    public static void On(Hero hero, NewVeteran _)
    {
        var (cast, circle) = (hero.World.Cast, hero.Record<Circle>());
        foreach (var (name, closeness) in (ReadOnlySpan<(string, uint)>)[("Odette", 320), ("Corin", 145),
            ("Maeve", 60), ("Linnet", 18), ("Tobias", 7), ("Goldie", 90), ("Dunstan", 2)])
            hero.Befriend(cast[name], closeness);
        circle.Asking = [cast["Hesper"].Id, cast["Clem"].Id, cast["Pip"].Id];
        circle.Enemies = [.. ((string[])["Barnaby", "Edda", "Briar"]).Select((name, index) =>
            new Circle.Grudge { Id = cast[name].Id, Hate = (uint)(7 - 3 * index), Since = hero.Clock.Now - (uint)(index + 1) * WorldClock.Day })];
    }

    /// <summary>One of the cast signs in or out.</summary>
    public static void SetPresence(Hero invented, bool isHere)
    {
        invented.Note<Cast.Presence>().IsAway = !isHere;
        if (!isHere)
        {
            invented.LastSeen = invented.Clock.Now;
            invented.Raise(new Left());
        }
        else
        {
            TellPresence(invented, true);
            Couples.TellPartner(invented, isHere: true);
            TalkRules.AnswerWhatWaited(invented);
            LoveTaskRules.CatchUp(invented);
        }
    }

    private static void Ask(Hero hero, Hero other)
    {
        Need(other != hero, Oneself);
        if (Obstacle(hero, other) is { } refusal) throw refusal;
        var theirs = other.Record<Circle>();
        Need(!theirs.Unwelcome.Contains(hero.Id), Unwelcome);
        Need(!theirs.Asking.Contains(hero.Id) || other.IsInvented, AskedAlready);
        if (!theirs.Asking.Contains(hero.Id)) theirs.Asking.Add(hero.Id);
        other.Send(new RelationPushAcceptMsg_7_3 { applyInfo = hero.AsAsking() });
        if (other.IsInvented) hero.After(Thinks, () => other.Try(new Request_7_4 { roleId = hero.Id, answer = (byte)(other.Name == Loner ? 0 : 1) }));
    }

    private static Refusal? Obstacle(Hero hero, Hero other) =>
        hero.IsFriendOf(other) ? Already
        : hero.Record<Circle>().Friends.Count >= Circle.MostFriends ? TooMany
        : other.Record<Circle>().Friends.Count >= Circle.MostFriends && !other.IsInvented ? TheyHaveTooMany : null;

    /// <summary>A couple stays friends: their closeness would be gone, and could not grow again.</summary>
    private static void Part(Hero hero, ulong id)
    {
        Need(hero.Partner()?.Id != id, Together);
        if (!hero.Record<Circle>().Friends.Remove(id) || hero.World.Find(id) is not { } other) return;
        other.Record<Circle>().Friends.Remove(hero.Id);
        other.Send(new RelationPushDelMsg_7_8 { roleId = hero.Id });
        TellCount(hero, other);
    }

    /// <summary>Once a player has looked at the friend window, somebody asks the lonely, and friends who are mostly away look in.</summary>
    private static void Liven(Hero hero, Hero? stranger)
    {
        hero.Note<Visit>().HasLooked = true;
        if (hero.Record<Circle>() is { Friends.Count: 0, Asking: [] }) hero.After(Notices, () => stranger?.Try(new Request_7_2 { roleId = hero.Id }));
        var turn = 0;
        hero.Every(Sleeps, () =>
        {
            var sleepers = hero.Friends().FindAll(static friend => Cast.PersonaOf(friend)?.IsAway == true && friend.IsAtLeisure());
            if (sleepers is []) return;
            var sleeper = sleepers.Find(static friend => friend.IsOnline) ?? sleepers[turn++ % sleepers.Count]; // each goes before the next comes
            SetPresence(sleeper, !sleeper.IsOnline);
        });
    }

    private static void TellPresence(Hero hero, bool isHere)
    {
        foreach (var friend in hero.Friends()) friend.Send(new RelationPushOnlineMsg_7_9 { roleId = hero.Id, isOnline = (byte)(isHere ? 1 : 0) });
    }

    private static void TellCount(params ReadOnlySpan<Hero> heroes)
    {
        foreach (var hero in heroes) hero.Send(new RelationFriendsCountMsg_7_17
        {
            nowCount = (ushort)hero.Record<Circle>().Friends.Count, maxCount = Circle.MostFriends,
        });
    }
}
