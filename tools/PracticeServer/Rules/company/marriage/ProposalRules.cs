using com.game.vo;
using static com.game.module.marry.MarryMode;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Asking to marry and asking to part. Of the cast, one says no to a proposal, one proposes unasked, and only she lets a spouse go.</summary>
public static class ProposalRules
{
    public const string Reluctant = "Tobias", Forward = "Linnet";
    public const double Thinks = 2, GathersCourage = 30;
    public static readonly Refusal Married = new(6101), NobodyAsked = new(6116), NotHere = new(6117), OnlyByForce = new(6120), InTheWedding = new(6121);
    private const byte Free = 2;

    /// <summary>Who has asked the hero what. A client keeps only the last of them.</summary>
    private sealed class Questions : HashSet<(ulong From, byte Type)>
    {
        public bool WasNoticed;
    }

    /// <summary>Whom the hero has paid to ask, and who has not answered. The question itself ends with a visit.</summary>
    public sealed class Suit { public List<ulong> Unanswered = []; }

    public static object On(Hero hero, Request_61_1 request)
    {
        var other = hero.World.Find(request.roleId) is { } found && hero.IsFriendOf(found) ? found : throw No.SuchPerson;
        NeedMatch(hero, other);
        Need(other.CanAnswer, NotHere);
        if (!hero.Record<Suit>().Unanswered.Contains(other.Id))
        {
            hero.Pay(Diamonds(Row<SysPriceVo>(PriceConst.Proposal).diam[0]));
            hero.Record<Suit>().Unanswered.Add(other.Id);
        }
        Ask(hero, other, Proposal);
        return new MarryProposeMsg_61_1 { roleId = other.Id };
    }

    public static object On(Hero hero, Request_61_2 request)
    {
        var partner = hero.NeedPartner();
        Need(Wedding.In(hero.World)?.IsOf(hero) != true, InTheWedding);
        if (request.type == Free)
        {
            Need(!partner.IsOnline, No.NotNow);
            Leave(hero, partner);
        }
        else if (request.isForce)
        {
            hero.Pay(Fee(hero, isForced: true));
            Leave(hero, partner);
        }
        else
        {
            Need(partner.CanAnswer, OnlyByForce);
            Need(hero.Has(Fee(hero)), No.Gold);
            Ask(hero, partner, Divorce);
        }
        return new MarryDivorceMsg_61_2();
    }

    public static object On(Hero hero, Request_61_3 request)
    {
        var questions = hero.Note<Questions>();
        var asker = questions.Remove((request.roleId, request.type)) ? hero.World.Find(request.roleId) ?? throw NobodyAsked : throw NobodyAsked;
        if (request is { isAgree: true, type: Proposal })
        {
            NeedMatch(asker, hero);
            hero.Couple(asker, LoveState.Married);
            hero.Send(new MarryPushAnwserMsg_61_5 { type = Proposal, isAgree = true, role = asker.Portrait() });
        }
        else if (request.isAgree)
        {
            Need(hero.Partner() == asker && asker.Has(Fee(asker)), NobodyAsked);
            Need(Wedding.In(hero.World)?.IsOf(hero) != true, InTheWedding);
            asker.Pay(Fee(asker));
            hero.Part();
        }
        Answer(hero, asker, request.type, request.isAgree);
        if (request.isAgree) questions.Clear();
        else if (questions.FirstOrDefault() is (> 0 and var next, var type)) Put(hero.World.Find(next)!, hero, type);
        return new MarryAnwserRequestMsg_61_3 { roleId = asker.Id };
    }

    /// <summary>Whoever else has asked one of the two is too late.</summary>
    public static void On(Hero hero, Coupled coupled)
    {
        var questions = hero.Note<Questions>();
        foreach (var (rival, _) in questions.Where(question => question.Type == Proposal && question.From != coupled.Partner.Id))
            Answer(hero, hero.World.Find(rival)!, Proposal, agrees: false);
        questions.RemoveWhere(question => question.From != coupled.Partner.Id);
    }

    public static void On(Hero hero, Parted _) => hero.Note<Questions>().RemoveWhere(static question => question.Type == Divorce);

    /// <summary>Who is seen reading the board of lonely hearts may be asked.</summary>
    public static void On(Hero hero, Request_123_1 _)
    {
        var (questions, admirer) = (hero.Note<Questions>(), hero.World.Cast[Forward]);
        if (questions.WasNoticed) return;
        questions.WasNoticed = true;
        hero.After(GathersCourage, () =>
        {
            if (hero.Level >= LevelToMarry && hero.IsFriendOf(admirer) && (hero.Partner() ?? admirer.Partner()) == null) Ask(admirer, hero, Proposal);
        });
    }

    /// <summary>The other was not asked, and learns it from a letter.</summary>
    private static void Leave(Hero hero, Hero partner)
    {
        hero.Part();
        partner.Mail("The matchmaker", $"{hero.Name} has asked to be free again. That makes two of you.");
    }

    private static PGoodsSimple Fee(Hero hero, bool isForced = false) =>
        Gold(Row<SysPriceVo>(PriceConst.PartingOf(hero.Love() == LoveState.Married, isForced)).gold[0]);

    private static void NeedMatch(Hero hero, Hero other)
    {
        Need(hero.Level >= LevelToMarry && other.Level >= LevelToMarry, No.Level);
        Need(hero.Love() != LoveState.Married && other.Love() != LoveState.Married, Married);
        hero.NeedFreeFor(other);
    }

    private static void Ask(Hero hero, Hero other, byte type)
    {
        other.Note<Questions>().Add((hero.Id, type));
        Put(hero, other, type);
        if (!other.IsInvented) return;
        var agrees = type == Proposal ? other != hero.World.Cast[Reluctant] : other == hero.World.Cast[Forward];
        hero.After(Thinks, () => other.Try(new Request_61_3 { type = type, roleId = hero.Id, isAgree = agrees }));
    }

    private static void Answer(Hero hero, Hero asker, byte type, bool agrees)
    {
        if (type == Proposal) asker.Record<Suit>().Unanswered.Remove(hero.Id);
        asker.Send(new MarryPushAnwserMsg_61_5 { type = type, isAgree = agrees, isActor = true, role = hero.Portrait() });
        hero.AnswerByLetter(asker, agrees);
    }

    private static void Put(Hero hero, Hero other, byte type) => other.Send(new MarryPushRequestMsg_61_4 { type = type, roleId = hero.Id, name = hero.Name });
}
