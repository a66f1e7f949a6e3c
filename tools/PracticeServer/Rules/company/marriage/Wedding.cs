using static com.game.module.marry.MarryMode;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The wedding that is on: the arbour is decorated, opens, sees the ceremony and the feast, and closes.</summary>
public sealed partial class Wedding(World world, Booking booking, Hero a, Hero b, uint number)
{
    public const int Decorating = 30, Ceremony = 24;
    public static readonly Refusal None = new(6110), NotBoth = new(6115), NotYours = new(6118), NotInvited = new(6122);

    /// <summary>How long before the end the guests are sent home.</summary>
    private const int Goodbyes = 10;

    private readonly HashSet<Hero> _ready = [];

    public Booking Booking => booking;
    public Hero[] Couple { get; } = [a, b];
    public byte State { get; private set; }
    public Place Arbour => world.Places[WeddingMap];
    public bool IsOpen => State is WeddingState_Start or WeddingState_Starting;
    public uint SecondsLeft => world.Clock.Until(booking.End - Goodbyes);

    public static Wedding? In(World world) => world.Note<Today>().Wedding;

    public static Wedding For(Hero hero) => In(hero.World) ?? throw None;

    public static Wedding Of(Hero hero) => For(hero) is var wedding && wedding.IsOf(hero) ? wedding : throw NotYours;

    public static Wedding Around(Hero hero) => For(hero) is { IsOpen: true } wedding && hero.Place == wedding.Arbour ? wedding : throw No.TooFar;

    public static void Begin(World world, Booking booking)
    {
        if (world.All([booking.A, booking.B]) is not [var a, var b]) return;
        var wedding = world.Note<Today>().Wedding = new(world, booking, a, b, ++world.Record<Register>().Weddings);
        wedding.Decorate();
    }

    public static bool WasHeldFor(Hero hero) => Rows<SysLoveChoic>().Any(grade => First(hero, grade).Used > 0);

    public bool IsOf(Hero hero) => Couple.Contains(hero);

    public void Tell(Hero hero) => hero.Send(new MarryWeddingStateMsg_61_29
    {
        state = State, roomId = booking.RoomId, marrySeq = number, orderType = booking.Grade, haveInvited = _guests.ContainsKey(hero),
        countdown = State == WeddingState_Ready ? world.Clock.Until(booking.Start + Decorating) : SecondsLeft,
        aId = a.Id, aJob = a.Job, aLvl = a.Level, aName = a.Name, aCustomIcon = a.Sheet().customIcon,
        bId = b.Id, bJob = b.Job, bLvl = b.Level, bName = b.Name, bCustomIcon = b.Sheet().customIcon,
    });

    /// <summary>The ceremony begins when both have said so.</summary>
    public void Ready(Hero hero)
    {
        Need(State == WeddingState_Start, No.NotNow);
        Need(Couple.All(one => one.Place == Arbour), NotBoth);
        _ready.Add(hero);
        var other = OtherOf(hero);
        if (_ready.Contains(other)) Marry();
        else if (other.IsInvented) After(ProposalRules.Thinks, () => other.Try(new Request_61_31()));
        else other.Send(new MarryPushRitualReadyMsg_61_30 { loveId = hero.Id, loveName = hero.Name });
    }

    public void Receive(Hero hero)
    {
        if (!hero.IsInvented && IsOf(hero) && OtherOf(hero).Place != Arbour) Summon(OtherOf(hero)); // they may have been elsewhere together since it opened
        if (_guests.GetValueOrDefault(hero) is { HasCome: false } guest)
        {
            guest.HasCome = true;
            TellOf(hero);
        }
        TellOffers(hero);
        TellPurse(hero);
        hero.Send(new MarryHotUpdateMsg_61_50 { hot = _heat });
        ShowParade(hero);
        if (a.IsInvented && !hero.IsInvented && State == WeddingState_Start) After(Ceremony, () => a.Try(new Request_61_31()));
    }

    private static Allowance First(Hero hero, SysLoveChoic grade) => hero.Once($"wedding.{grade.unikey}");

    private Hero OtherOf(Hero hero) => hero == a ? b : a;

    private void After(double seconds, Action then) => world.Clock.After(seconds, () =>
    {
        if (In(world) == this) then();
    });

    private void Become(byte state)
    {
        State = state;
        foreach (var hero in world.Online) Tell(hero);
    }

    private void Decorate()
    {
        Become(WeddingState_Ready);
        foreach (var one in Couple)
        {
            BookingRules.TellBooking(one);
            one.Send(GuestsFor(one)); // the lists of an earlier wedding would stay
            one.Send(new MarryApplyListMsg_61_18());
        }
        if (booking.Purse == 0) // else it goes on after the server has ended
            foreach (var (index, other) in world.Cast.Near(a, 8).Where(one => !IsOf(one) && !a.IsFriendOf(one)).Take(3).Index())
                Bless(other, (byte)(index + 1));
        After(world.Clock.Until(booking.Start + Decorating), Open);
        After(SecondsLeft, Close);
    }

    private void Open()
    {
        Become(WeddingState_Start);
        foreach (var one in Couple) Summon(one);
        foreach (var guest in _guests.Keys) Summon(guest);
    }

    /// <summary>One of the cast who is away comes too: there is no ceremony for one, and a guest's chair may have been paid for.</summary>
    private void Summon(Hero one)
    {
        if (one is { IsInvented: true, IsOnline: false }) FriendRules.SetPresence(one, isHere: true);
        Fetch(one);
    }

    /// <summary>Those of the cast come at once, and stay.</summary>
    private void Fetch(Hero one)
    {
        if (!IsOpen || one is not { IsInvented: true, IsOnline: true }) return;
        one.SendTo(Arbour, 46, 42);
        Arbour.Folk.Find(folk => folk.Hero == one)?.Stay(SecondsLeft + Goodbyes);
        Receive(one);
    }

    private void Marry()
    {
        Become(WeddingState_Starting);
        Arbour.Tell(new MarryWeddingStartNotifyMsg_61_34());
        if (!booking.WasHeld) Celebrate();
        if (booking.Grade == Grandest) After(Ceremony, OfferParade);
    }

    private void Celebrate()
    {
        booking.WasHeld = true;
        a.Spend(booking.Paid);
        booking.Paid = [];
        world.Record<Register>().Write(BookingRules.Celebrated, a, b, world.Clock.Now);
        var grade = Row<SysLoveChoic>(booking.Grade);
        foreach (var one in Couple.Where(static one => !one.IsInvented))
        {
            var gifts = Items(grade.reward);
            if (First(one, grade) is { Left: > 0 } first)
            {
                first.Use();
                gifts.AddRange(Items(grade.first_reward[booking.Grade - 1]));
                one.Send(LoveRules.RungsOf(one));
            }
            one.Give(gifts);
            one.After(Ceremony, () => one.ShowReward(gifts));
        }
        a.GrowCloser(b, 100u * booking.Grade);
    }

    private void Close()
    {
        EndParade();
        Become(WeddingState_End);
        world.Note<Today>().Wedding = null;
        world.Record<Register>().Bookings.Remove(booking);
        a.Spend(booking.Paid); // empty after a ceremony
        BookingRules.SharePurse(world, booking);
        foreach (var one in Couple) BookingRules.TellBooking(one);
        foreach (var folk in Arbour.Folk.ToArray()) folk.Hero.SendBack();
    }

    private sealed class Today { public Wedding? Wedding; }
}
