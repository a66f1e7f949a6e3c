namespace Lanternvale.PracticeServer.Rules;

/// <summary>Private talks. Words for somebody who is away wait; the cast answers.</summary>
public static class TalkRules
{
    private const byte Private = 7;
    private const int MostContacts = 20, MostWaiting = 30, LinesThatCount = 5;
    private const double Types = 2;

    /// <summary>What the cast says to a line that holds one of the words.</summary>
    private static readonly (string[] Words, string Answer)[] Answers =
    [
        (["hello", "evening", "morning", "hi "], "There you are! I was just trimming my wick. /002"),
        (["hunt", "team", "dungeon"], "Gladly. Invite me, and call when I am to follow."),
        (["thank"], "Don't mention it. Well, mention it a little. /001"),
        (["night", "bye"], "Good night, and leave a lamp on. /007"),
    ];

    private static readonly string[] Musings =
        ["I was thinking the very same.", "Really? Tell me at the fountain. /006", "A moth has just read that over my shoulder. /008", "Ha! I shall write that down."];

    public sealed class Talks
    {
        /// <summary>The latest first.</summary>
        public List<ulong> Contacts = [];

        public Dictionary<ulong, List<POfflineWords>> Waiting = [];
    }

    public static object On(Hero hero, Request_10_2 request)
    {
        var other = hero.World.Find(request.roleId) ?? throw No.SuchPerson;
        Need(other != hero, FriendRules.Oneself);
        Need(!other.IsDeafTo(hero), FriendRules.Unwelcome);
        Need(other.CanAnswer || request.content != "", TeamRules.NotHere); // what is only spoken cannot wait
        Remember(hero, other);
        Remember(other, hero);
        var line = hero.Line(Private, request.content, request.soundId, request.soundLen);
        if (!other.CanAnswer) Leave(hero, other, request.content);
        else if (other.IsInvented) hero.After(Types, () => other.Try(new Request_10_2 { roleId = hero.Id, content = AnswerTo(request.content, hero) }));
        else other.Send(line);
        if (!hero.IsInvented && hero.IsFriendOf(other) && hero.Daily($"talk.{other.Id}", LinesThatCount) is { Left: > 0 } today)
        {
            today.Use();
            hero.GrowCloser(other, 1);
        }
        return new ChatPrivateChatMsg_10_2
        {
            roleId = other.Id, roleName = other.Name, content = request.content, soundId = request.soundId, soundLen = request.soundLen, photoFrame = line.photoFrame,
            chatBeautify = line.chatBeautify, chatBubble = line.chatBubble, isMuse = line.isMuse,
        };
    }

    public static object On(Hero hero, Request_10_10 request)
    {
        var other = hero.World.Find(request.roleId)?.AsContact() ?? throw No.SuchPerson;
        return new ChatBasicInfoReqMsg_10_10
        {
            roleId = other.roleId, roleName = other.name, roleJob = other.job, roleLvl = other.lvl, roleVip = other.vip, fightPoint = other.fightPoint,
            customIcon = other.customIcon, isOnline = other.isOnline, photoFrame = other.photoFrame, isMuse = other.isMuse,
        };
    }

    /// <summary>The client first asks this when it is ready for what has waited.</summary>
    public static object On(Hero hero, Request_10_22 _)
    {
        var talks = hero.Record<Talks>();
        foreach (var writer in hero.World.All(talks.Waiting.Keys))
            hero.Send(new ChatOfflineWordsMsg_10_23 { player = writer.AsContact(), list = talks.Waiting[writer.Id] });
        talks.Waiting.Clear();
        return new ChatStangerMsg_10_22 { list = hero.World.All(talks.Contacts).ConvertAll(Friendship.AsContact) };
    }

    public static void On(Hero hero, NewVeteran _)
    {
        var cast = hero.World.Cast;
        hero.Record<Talks>().Contacts = [cast["Odette"].Id, cast["Nan"].Id, cast["Corin"].Id];
        Leave(cast["Odette"], hero, "Are you back yet? /006");
        Leave(cast["Odette"], hero, "The moths have got into the library again, and they have started on the poetry.");
    }

    /// <summary>What is said along with a gift. It stands in the giver's own talk too. The cast would answer it, and says its own thanks.</summary>
    public static void Whisper(this Hero hero, Hero other, string words)
    {
        if (other.IsInvented || words == "" || other.IsDeafTo(hero)) return;
        hero.Send(hero.Ask(new Request_10_2 { roleId = other.Id, content = words })!);
    }

    /// <summary>One of the cast who comes back answers what has waited.</summary>
    internal static void AnswerWhatWaited(Hero invented)
    {
        var waiting = invented.Record<Talks>().Waiting;
        foreach (var writer in invented.World.All(waiting.Keys))
            invented.Try(new Request_10_2 { roleId = writer.Id, content = AnswerTo(waiting[writer.Id][^1].words, writer) });
        waiting.Clear();
    }

    private static string AnswerTo(string line, Hero hero) =>
        Answers.FirstOrDefault(known => known.Words.Any(word => $"{line} ".Contains(word, StringComparison.OrdinalIgnoreCase))).Answer ?? hero.Chance.Pick(Musings);

    private static void Leave(Hero writer, Hero absent, string words)
    {
        var (waiting, line) = (absent.Record<Talks>().Waiting, writer.Line(Private, words));
        waiting[writer.Id] =
        [
            .. waiting.GetValueOrDefault(writer.Id, []).TakeLast(MostWaiting - 1),
            new() { sendTime = line.time, words = words, chatBeautify = line.chatBeautify, photoFrame = line.photoFrame, chatBubble = line.chatBubble },
        ];
    }

    private static void Remember(Hero hero, Hero other)
    {
        var talks = hero.Record<Talks>();
        talks.Contacts = [other.Id, .. talks.Contacts.Where(id => id != other.Id).Take(MostContacts - 1)];
    }
}
