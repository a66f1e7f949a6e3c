using com.game.vo;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Whose lover or spouse a hero is. Both keep one, and <see cref="Couples"/> keeps the two alike.</summary>
public sealed class Bond
{
    public LoveState State;
    public ulong Partner;
    public uint Since;

    /// <summary>The hero's own; it outlasts a parting.</summary>
    public ushort FaithLevel;
}

/// <summary>Each of the two does it, also when lovers marry.</summary>
public sealed record Coupled(Hero Partner, LoveState State) : Deed;

public sealed record Parted(Hero Partner) : Deed;

/// <summary>What other features may ask about couples, and do to them.</summary>
public static class Couples
{
    public static readonly Refusal Single = new(6103), Taken = new(6104), TheyAreTaken = new(6105), Away = new(6106), NotMarried = new(6107);

    /// <summary>Two and two; the first are the closest.</summary>
    private static readonly string[] OfTheCast = ["Odette", "Corin", "Barnaby", "Juniper", "Wilmot", "Goldie", "Fenwick", "Edda", "Dunstan", "Sorrel"];

    private const uint Ring = 60008;

    public static LoveState Love(this Hero hero) => hero.Record<Bond>().State;

    public static Hero? Partner(this Hero hero) => hero.Love() == LoveState.SingleDog ? null : hero.World.Find(hero.Record<Bond>().Partner);

    public static Hero NeedPartner(this Hero hero) => hero.Partner() ?? throw Single;

    public static Hero NeedSpouse(this Hero hero) => hero.Love() == LoveState.Married ? hero.NeedPartner() : throw NotMarried;

    /// <summary>A couple's closeness is that of the two as friends: <see cref="Friendship.GrowCloser"/> raises it.</summary>
    public static uint Intimacy(this Hero hero) => hero.Record<Circle>().Friends.GetValueOrDefault(hero.Record<Bond>().Partner);

    /// <summary>Refuses unless both are free, or each other's already.</summary>
    public static void NeedFreeFor(this Hero hero, Hero other)
    {
        Need(hero.Partner() is not { } own || own == other, Taken);
        Need(other.Partner() is not { } theirs || theirs == hero, TheyAreTaken);
    }

    /// <summary>Without asking, as on a stage. The clients are told. Strangers become friends, and get a new list of those.</summary>
    public static void Couple(this Hero hero, Hero other, LoveState state)
    {
        foreach (var (one, partner) in Both(hero, other))
            if (one.Partner() is { } former && former != partner) one.Part();
        if (!hero.IsFriendOf(other))
        {
            hero.Befriend(other);
            foreach (var one in (Hero[])[hero, other]) one.Send(FriendRules.On(one, new Request_7_1()));
        }
        foreach (var (one, partner) in Both(hero, other))
        {
            var bond = one.Record<Bond>();
            if (bond.Partner != partner.Id) bond.Since = one.Clock.Now;
            bond.State = state;
            bond.Partner = partner.Id;
            Announce(one);
        }
        foreach (var (one, partner) in Both(hero, other)) one.Did(new Coupled(partner, state));
    }

    public static void Part(this Hero hero)
    {
        if (hero.Partner() is not { } other) return;
        foreach (var (one, _) in Both(hero, other))
        {
            var bond = one.Record<Bond>();
            bond.State = LoveState.SingleDog;
            bond.Partner = 0;
            bond.Since = 0;
            Announce(one);
        }
        foreach (var (one, partner) in Both(hero, other)) one.Did(new Parted(partner));
    }

    public static void On(Hero hero, PRoleAttr sheet)
    {
        var bond = hero.Record<Bond>();
        if (hero.Partner() is not { } partner) return;
        sheet.loveState = (byte)bond.State;
        sheet.loveId = partner.Id;
        sheet.loveName = partner.Name;
        sheet.loveIntimate = hero.Intimacy();
        sheet.loveTime = bond.Since;
        sheet.loveFaithLvl = bond.FaithLevel;
    }

    public static void On(Hero hero, Came _) => TellPartner(hero, isHere: true);

    public static void On(Hero hero, Left _) => TellPartner(hero, isHere: false);

    public static void On(Hero hero, Entered _) => hero.Note<Visit>().Listens = false;

    /// <summary>A client only listens once it has shown its first scene.</summary>
    public static void On(Hero hero, Listening _)
    {
        if (hero.Partner() is { } partner) hero.Send(StatusOf(hero, partner.IsOnline));
    }

    public static void On(Hero hero, Arrived _)
    {
        var visit = hero.Note<Visit>();
        if (hero.IsInvented || visit.Listens) return;
        visit.Listens = true;
        hero.After(1, () => hero.Raise(new Listening()));
    }

    public static void On(Hero hero, NewInvented _)
    {
        var place = Array.IndexOf(OfTheCast, hero.Name);
        if (place < 0) return;
        var bond = hero.Record<Bond>();
        var partner = hero.World.Cast[OfTheCast[place ^ 1]];
        var rank = (uint)place / 2;
        bond.State = LoveState.Love;
        bond.Partner = partner.Id;
        bond.Since = hero.Clock.Now - (90 - 15 * rank) * WorldClock.Day;
        hero.Befriend(partner, 1400 - 170 * rank);
        hero.Goods.Wear(hero.Goods.Make(Ring, bound: true));
    }

    internal static void TellPartner(Hero hero, bool isHere)
    {
        if (hero.Partner() is { } partner) partner.Send(StatusOf(partner, isHere));
    }

    /// <summary>Whoever has asked, and has left before there was an answer, would not hear of it.</summary>
    internal static void AnswerByLetter(this Hero hero, Hero asker, bool agrees)
    {
        if (asker is { IsInvented: false, CanAnswer: false })
            asker.Mail("The matchmaker", $"{hero.Name} has slept on what you asked. The answer is {(agrees ? "yes" : "no")}.");
    }

    internal static (Hero One, Hero Partner)[] Both(Hero hero, Hero other) => [(hero, other), (other, hero)];

    internal static void Announce(Hero hero)
    {
        var (bond, partner) = (hero.Record<Bond>(), hero.Partner());
        var news = new MarryUpdateLoveInfoMsg_61_12
        {
            roleId = hero.Id, loveState = (byte)bond.State, loveId = bond.Partner, loveName = partner?.Name ?? "", loveTime = bond.Since,
            loveFaithLvl = bond.FaithLevel,
        };
        if (hero.Place is { } place) place.Tell(news); else hero.Send(news);
        hero.Send(StatusOf(hero, partner?.IsOnline == true));
    }

    private static MarryOnlineStatusMsg_61_21 StatusOf(Hero hero, bool isPartnerHere) => new()
    {
        loveState = (byte)hero.Love(), loveId = hero.Record<Bond>().Partner, loveName = hero.Partner()?.Name ?? "", status = (byte)(isPartnerHere ? 1 : 0),
    };

    private sealed class Visit { public bool Listens; }
}

/// <summary>The client's controls for couples exist now: push what it never asks for.</summary>
public sealed record Listening;
