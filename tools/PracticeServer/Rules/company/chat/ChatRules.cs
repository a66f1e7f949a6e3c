namespace Lanternvale.PracticeServer.Rules;

/// <summary>The public channels, the die, and who does not want to hear whom.</summary>
public static class ChatRules
{
    public const byte
        ToWorld = 1,
        ToFaction = 2,
        ToGuild = 3,
        ToTeam = 4,
        ByLoudspeaker = 5,
        News = 8,
        ToRelayRoom = 21;
    public const uint Loudspeaker = 900144;
    private const int WorldWait = 5, LoudspeakerPrice = 20, ExpForCompany = 100;

    public static readonly Refusal NoMember = new(1051), TooFast = new(1052);

    public sealed class Voice
    {
        public Dictionary<ulong, string> Blocked = [];
        public uint LastToWorld;

        /// <summary>1 scrolls, 2 runs through the colours.</summary>
        public byte Decoration;

        /// <summary>A row of the wardrobe, or 0.</summary>
        public ushort Bubble;
    }

    [State(IsToldAtEntering = true)]
    public static ChatSoundConfigMsg_10_20? Voices(Hero hero) => hero.World.Voices is { } store ? new() { soundUrl = store.Address, soundKey = store.Token } : null;

    public static void On(Hero hero, NewVeteran _) => hero.Give(Item(Loudspeaker, 3));

    public static void On(Hero hero, Came _) => hero.Clock.Shorten(ref hero.Record<Voice>().LastToWorld, 0);

    public static object On(Hero hero, Request_10_1 request)
    {
        var (audience, voice) = (hero.Audience(request.chatType), hero.Record<Voice>());
        if (request.chatType == ByLoudspeaker) hero.Pay(hero.Count(Loudspeaker) > 0 ? Item(Loudspeaker, 1) : Diamonds(LoudspeakerPrice));
        if (request.chatType == ToWorld)
        {
            if (voice.LastToWorld + WorldWait - (long)hero.Clock.Now is > 0 and var left) return new ChatReqMsg_10_1 { code = (ushort)TooFast.Code, remCd = (byte)left };
            voice.LastToWorld = hero.Clock.Now;
        }
        var line = hero.Line(request.chatType, request.content, request.soundId, request.soundLen);
        audience.ForEach(listener => listener.Send(line));
        if (request.chatType == ToTeam && !hero.IsInvented && hero.Daily("chat.company", 1) is { Left: > 0 } today)
        {
            today.Use();
            hero.Give(Exp(ExpForCompany));
            hero.Send(new ChatAddExpMsg_10_24 { n = ExpForCompany });
        }
        return new ChatReqMsg_10_1();
    }

    public static object On(Hero hero, Request_10_21 request)
    {
        var (audience, who) = (hero.Audience(request.chatType), hero.Line(request.chatType, ""));
        var die = new ChatRollDiceMsg_10_21
        {
            chatType = request.chatType, point = (byte)(hero.Chance.Next(100) + 1), roleId = hero.Id, roleName = hero.Name, roleJob = hero.Job, roleLvl = hero.Level,
            roleSex = hero.Sex, roleVip = hero.Vip, roleCamp = who.senderCamp,
            customIcon = who.senderCustomIcon, chatBeautify = who.chatBeautify, photoFrame = who.photoFrame,
            chatBubble = who.chatBubble, isMuse = who.isMuse,
        };
        return hero.TellOthers(audience, die);
    }

    public static object On(Hero hero, Request_10_31 request)
    {
        if ((hero.World.Find(request.roleId) ?? throw No.SuchPerson) != hero) return new ChatReportMsg_10_31();
        return new ChatCustomErrorMsg_10_40 { text = "The keepers admire your honesty, but take no reports about oneself." };
    }

    public static object On(Hero hero, Request_10_35 _) =>
        new ChatBlockListMsg_10_35 { list = [.. hero.Record<Voice>().Blocked.Select(static blocked => new PUint64String { key = blocked.Key, val = blocked.Value })] };

    public static object On(Hero hero, Request_10_36 request)
    {
        hero.Record<Voice>().Blocked[request.roleId] = (hero.World.Find(request.roleId) ?? throw No.SuchPerson).Name;
        return new ChatBlockMsg_10_36 { roleId = request.roleId };
    }

    public static object On(Hero hero, Request_10_37 request)
    {
        Need(hero.Record<Voice>().Blocked.Remove(request.roleId), No.SuchPerson);
        return new ChatBlockCancelMsg_10_37 { roleId = request.roleId };
    }

    /// <summary>A rumour: each value fills a place of the template, and has one or more texts.</summary>
    public static ChatRumorMsg_10_7 Rumour(uint template, params object[][] values) => new()
    {
        channel = News, typeId = template, showType = 3,
        content = [new() { element = [.. values.Select(static value => new PString { element = [.. value.Select(static text => $"{text}")] })] }],
    };

    public static ChatContentPushMsg_10_3 Line(this Hero hero, byte channel, string words, string clip = "", byte seconds = 0)
    {
        var who = hero.AsContact();
        return new()
        {
            chatType = channel, senderId = hero.Id, senderName = hero.Name, senderSex = hero.Sex, senderJob = hero.Job, senderLvl = hero.Level, senderVip = hero.Vip,
            senderCustomIcon = who.customIcon, senderFightpoint = hero.Power, photoFrame = who.photoFrame, chatBeautify = hero.Record<Voice>().Decoration,
            chatBubble = hero.Record<Voice>().Bubble, senderCamp = (byte)hero.Sheet().campGroup, isMuse = who.isMuse,
            content = words, soundId = clip, soundLen = seconds, time = hero.Clock.Now,
        };
    }

    /// <summary>Fills in who calls, and how he looks in the chat. Whatever the call is for, the fields have the same names.</summary>
    internal static T Sign<T>(this Hero hero, T call) where T : class
    {
        var line = hero.Line(ToWorld, "");
        foreach (var (name, value) in (ReadOnlySpan<(string, object)>)
        [
            ("roleId", hero.Id), ("name", hero.Name), ("sex", hero.Sex), ("job", hero.Job), ("lvl", hero.Level), ("vip", hero.Vip),
            ("customIcon", line.senderCustomIcon), ("photoFrame", line.photoFrame), ("chatBeautify", line.chatBeautify), ("chatBubble", line.chatBubble),
            ("isMuse", line.isMuse),
        ])
            if (typeof(T).GetField(name) is { } field) field.SetValue(call, Convert.ChangeType(value, field.FieldType));
        return call;
    }

    /// <summary>Everybody on a channel, the speaker too, who must be a member.</summary>
    internal static List<Hero> Audience(this Hero hero, byte channel)
    {
        var players = hero.World.Everybody.Where(static other => other is { IsInvented: false, IsOnline: true });
        return channel switch
        {
            ToWorld or ByLoudspeaker => [.. players],
            ToFaction when hero.Sheet().campGroup is > 0 and var faction => [.. players.Where(other => other.Sheet().campGroup == faction)],
            ToGuild when hero.Sheet().guildId is > 0 and var guild => [.. players.Where(other => other.Sheet().guildId == guild)],
            ToTeam when hero.Team() is { } team => [.. team.Members],
            ToRelayRoom when RelayRoom.Of(hero) is { } room => [.. room.Seats],
            _ => throw NoMember,
        };
    }

    /// <returns>The same message, as the reply.</returns>
    internal static object TellOthers(this Hero hero, List<Hero> audience, object message)
    {
        foreach (var other in audience.Where(other => other != hero)) other.Send(message);
        return message;
    }
}
