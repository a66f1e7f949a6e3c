using com.game.vo;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Declaring one's love, what closeness earns, and calling the partner. Of the cast, whoever is free says yes, but for Hesper.</summary>
public static class LoveRules
{
    public const int Pause = 2;

    public static readonly Refusal NotClose = new(7701), HadIt = new(7702), NoCalls = new(7703), NotHere = new(7704), Unasked = new(7709), Unclaimed = new(7711);

    private const byte Declaration = 1, RewardMount = 2, RewardCall = 3, RewardWedding = 4;
    private const int CallsADay = 3, DaysMissing = 7, SuitorAfter = 240;

    /// <summary>Who is looking for somebody, until one of the players' heroes is found.</summary>
    private static readonly string[] Singles = ["Tobias", "Maeve", "Clem"];

    public sealed class Heart
    {
        public List<byte> Rungs = [];
        public List<ulong> Suitors = [];
        public bool WasCourted, KnowsOfAbsence;

        /// <summary>When the hero last came back from so long an absence that a partner's would not have been noticed.</summary>
        public uint BackSince;

        /// <summary>The player did so by signing out, or by ending the game: the client knows of no suitor any more.</summary>
        public bool HasSignedOut;
    }

    private sealed class Call { public bool IsWaiting; }

    public static object On(Hero hero, Request_77_1 request)
    {
        var other = hero.World.Find(request.roleId) ?? throw No.SuchPerson;
        Need(hero.Partner() == null, Couples.Taken);
        hero.NeedFreeFor(other);
        Need(other.CanAnswer, Couples.Away);
        other.Record<Heart>().Suitors.Add(hero.Id);
        other.Send(new LovePushRequestMsg_77_4 { type = Declaration, roleId = hero.Id, name = hero.Name });
        other.NoteVisit(hero, ZoneRules.Declared);
        if (other.IsInvented) hero.After(Pause, () => other.Try(new Request_77_3 { type = Declaration, roleId = hero.Id, isAgree = other != hero.World.Cast["Hesper"] }));
        return new LoveExpressMsg_77_1 { roleId = other.Id };
    }

    /// <summary>Partings are asked for and answered with the messages of marriage.</summary>
    public static object On(Hero hero, Request_77_3 request)
    {
        var suitor = hero.World.Find(request.roleId) ?? throw No.SuchPerson;
        Need(request.type == Declaration && hero.Record<Heart>().Suitors.Contains(suitor.Id), Unasked);
        if (request.isAgree) hero.NeedFreeFor(suitor);
        hero.Record<Heart>().Suitors.RemoveAll(id => id == suitor.Id);
        Answer(hero, suitor, request.isAgree);
        if (request.isAgree)
        {
            hero.Couple(suitor, LoveState.Love);
            hero.Send(new LovePushAnwserMsg_77_5 { type = Declaration, isAgree = true, role = suitor.Portrait() });
        }
        return new LoveAnwserRequestMsg_77_3 { roleId = suitor.Id };
    }

    private static void Answer(Hero hero, Hero suitor, bool agrees)
    {
        suitor.Send(new LovePushAnwserMsg_77_5 { type = Declaration, isAgree = agrees, isActor = true, role = hero.Portrait() });
        hero.AnswerByLetter(suitor, agrees);
    }

    public static void On(Hero hero, Came _)
    {
        if (IsLongAgo(hero, hero.LeftAt)) hero.Record<Heart>().BackSince = hero.Clock.Now;
    }

    /// <summary>Who is single for a while is courted once and pointed to somebody else; whose partner stays away is offered a parting.</summary>
    public static void On(Hero hero, Listening _)
    {
        var heart = hero.Record<Heart>();
        if (hero.Partner() is { IsOnline: false } partner && !heart.KnowsOfAbsence
            && IsLongAgo(hero, partner.LastSeen) && IsLongAgo(hero, hero.Record<Bond>().Since) && IsLongAgo(hero, heart.BackSince))
            hero.Send(new LoveBreakUpTipsMsg_77_22 { show = 1, loveId = partner.Id, loveName = partner.Name });
        Remind(hero);
        hero.After(SuitorAfter, () =>
        {
            if (heart.WasCourted || hero.Partner() != null || hero.Level < 20) return;
            heart.WasCourted = true;
            hero.World.Cast["Linnet"].Try(new Request_77_1 { roleId = hero.Id });
            if (Singles.Select(name => hero.World.Cast[name]).FirstOrDefault(static one => one.Partner() == null) is { } single)
                hero.Send(new LoveRecommendMsg_77_16 { id = single.Id, name = single.Name });
        });
    }

    private static bool IsLongAgo(Hero hero, uint time) => time + DaysMissing * WorldClock.Day < hero.Clock.Now;

    /// <summary>Who was not answered on an earlier visit, and is still free, asks again.</summary>
    private static void Remind(Hero hero)
    {
        var heart = hero.Record<Heart>();
        if (!heart.HasSignedOut || hero.Partner() != null) return;
        heart.HasSignedOut = false;
        foreach (var suitor in hero.World.All(heart.Suitors.Distinct()).Where(static suitor => suitor.Partner() == null))
            hero.Send(new LovePushRequestMsg_77_4 { type = Declaration, roleId = suitor.Id, name = suitor.Name });
    }

    public static void On(Hero hero, Request_77_22 _) => hero.Record<Heart>().KnowsOfAbsence = true;

    public static void On(Hero hero, Left _) => hero.Record<Heart>().HasSignedOut = hero.Session != null || hero.World.IsEnding;

    /// <summary>An invented partner comes along by itself, and stays close.</summary>
    public static void BringPartner(this Hero hero, Place place)
    {
        if (hero.Partner() is not { IsInvented: true, IsOnline: true } partner) return;
        if (partner.Place != place) partner.SendTo(place, hero.X, hero.Y);
        place.Folk.Find(one => one.Hero == partner)?.Follow(hero);
    }

    // ---- the rungs ------------------------------------------------------------------------------------------------

    public static object On(Hero hero, Request_77_12 _) => RungsOf(hero);

    public static object On(Hero hero, Request_77_13 request)
    {
        var (rung, claimed) = (Row<SysLoveRewardVo>(request.id), hero.Record<Heart>().Rungs);
        hero.NeedPartner();
        Need(hero.Intimacy() >= rung.intimate, NotClose);
        Need(!claimed.Contains(request.id), HadIt);
        Need(rung.type != RewardWedding, Couples.NotMarried);
        claimed.Add(request.id);
        if (rung.reward is not []) hero.Give(Items([rung.reward.Length == 1 ? rung.reward[0] : hero.ForJob(rung.reward)]));
        if (rung.type == RewardMount) LoveHomeRules.Lend(hero, LoveHomeRules.CourtingMount);
        return new LoveGetLoveIntimateMsg_77_13 { id = request.id };
    }

    public static void On(Hero hero, Coupled coupled)
    {
        var heart = hero.Record<Heart>();
        heart.KnowsOfAbsence = false;
        foreach (var rival in hero.World.All(heart.Suitors.Distinct()).Where(static suitor => suitor.Partner() == null)) Answer(hero, rival, agrees: false);
        heart.Suitors.Clear();
        if (coupled.State == LoveState.Married) hero.Send(RungsOf(hero));
    }

    /// <summary>The wedding's rung is not claimed but climbed by holding one.</summary>
    internal static LoveLoveIntimateMsg_77_12 RungsOf(Hero hero) => new()
    {
        list = [.. hero.Record<Heart>().Rungs.Union(
            Rows<SysLoveRewardVo>().Where(rung => rung.type == RewardWedding && hero.Love() == LoveState.Married && Wedding.WasHeldFor(hero))
                .Select(static rung => (byte)rung.id))],
    };

    /// <summary>Each step of intimacy that is reached adds its own bonus.</summary>
    public static void On(Hero hero, Attributes sum) =>
        sum.Add(Rows<SysIntimateTargetVo>().Where(step => hero.Intimacy() >= step.intimate).Select(static step => Numbers(step.att)));

    // ---- calls ----------------------------------------------------------------------------------------------------

    public static object On(Hero hero, Request_77_14 _)
    {
        var (partner, calls) = (hero.NeedPartner(), hero.Daily("love.call", CallsADay));
        var rung = Rows<SysLoveRewardVo>().First(static rung => rung.type == RewardCall);
        Need(hero.Record<Heart>().Rungs.Contains((byte)rung.id), hero.Intimacy() < rung.intimate ? NotClose : Unclaimed);
        Need(partner.CanAnswer, Couples.Away);
        Need(hero.Place is not (null or Instance), NotHere);
        Need(calls.Left > 0, NoCalls);
        calls.Use();
        partner.Note<Call>().IsWaiting = true;
        var call = new LoveCallMsg_77_14 { id = hero.Id, name = hero.Name, mapid = hero.Map };
        partner.Send(call);
        if (partner.IsInvented) hero.After(Pause, () => partner.Try(new Request_77_15 { answer = 1 }));
        return call;
    }

    public static object? On(Hero hero, Request_77_15 request)
    {
        var caller = hero.NeedPartner();
        Need(hero.Note<Call>().IsWaiting, Unasked);
        hero.Note<Call>().IsWaiting = false;
        caller.Send(new LoveAnswerCallMsg_77_15 { answer = request.answer });
        if (request.answer == 0) return null;
        if (caller.Place is not ({ } place and not Instance)) throw Unasked; // gone into a dungeon meanwhile
        hero.SendTo(place, caller.X, caller.Y);
        caller.BringPartner(place);
        return null;
    }

    [State(IsToldAtEntering = true)]
    public static LoveCallTimeMsg_77_17 CallsOf(Hero hero) => new() { time = (byte)hero.Daily("love.call", CallsADay).Left };
}
