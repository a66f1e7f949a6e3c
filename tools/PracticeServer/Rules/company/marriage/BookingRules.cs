using com.game.vo;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>An hour in the arbour. The first of the two has paid for it.</summary>
public sealed class Booking
{
    public ulong A, B;
    public uint Start, End;
    public byte Grade;

    /// <summary>What is given back if there is no wedding.</summary>
    public List<PGoodsSimple> Paid = [];

    /// <summary>The gold that the two take home.</summary>
    public uint Purse;

    /// <summary>The two have said yes in the arbour, and have had its gifts.</summary>
    public bool WasHeld;

    /// <summary>How many each of the two has hired.</summary>
    public Dictionary<ulong, int> Chairs = [];

    public ushort RoomId => (ushort)(Start / WorldClock.Minute);
}

/// <summary>The matchmaker's book.</summary>
public sealed class Register
{
    private const int Remembered = 30;

    public List<Booking> Bookings = [];

    /// <summary>The newest first.</summary>
    public List<PMarryLog> Log = [];

    public uint Weddings;

    public Booking? Of(Hero hero) => Bookings.Find(booking => booking.A == hero.Id || booking.B == hero.Id);

    public void Write(byte type, Hero a, Hero b, uint time) =>
        Log = [new() { type = type, time = time, ridA = a.Id, nameA = a.Name, ridB = b.Id, nameB = b.Name }, .. Log.Take(Remembered - 1)];
}

/// <summary>Booking the arbour. Nobody should wait here, so the first free hour is the next full minute.</summary>
public static class BookingRules
{
    public const int Hours = 12;
    public const uint Length = 10 * WorldClock.Minute;
    public const byte SaidYes = 1, Celebrated = 2, Divorced = 3;
    public static readonly Refusal HourTaken = new(6102), Booked = new(6108), NotBooked = new(6109);
    private const uint Minute = WorldClock.Minute, LengthForTheCast = 4 * Minute;

    public static object On(Hero hero, Request_61_6 _)
    {
        TellBooking(hero);
        return RoomsOf(hero.World);
    }

    public static object On(Hero hero, Request_61_7 request)
    {
        var spouse = hero.NeedSpouse();
        var register = hero.World.Record<Register>();
        var grade = Row<SysLoveChoic>(request.type);
        var now = hero.Clock.Now;
        var start = (uint)(now / Minute + (short)(request.roomId - now / Minute)) * Minute;
        Need(register.Of(hero) == null, Booked);
        Need(start + Minute > now, No.Over);
        Need(InTheWay(register, start) == null, HourTaken);
        List<PGoodsSimple> price = grade.monetype == (int)StoreShopConst.MoneyType.Diamond ? [Diamonds(grade.diam)] : hero.BoundFirst(grade.diam);
        hero.Lodge(price);
        var booking = Book(hero, spouse, start, request.type);
        booking.Paid = price;
        TellAll(hero.World, booking);
        return new MarryOrderRoomMsg_61_7 { roomId = request.roomId };
    }

    public static object On(Hero hero, Request_61_16 _)
    {
        Need(Cancel(hero), NotBooked);
        return new MarryCancelOrderMsg_61_16();
    }

    /// <summary>So that there is something to see, two of the cast marry when somebody looks and the arbour is free.</summary>
    public static object On(Hero hero, Request_61_11 _)
    {
        var world = hero.World;
        var register = hero.World.Record<Register>();
        var now = hero.Clock.Now;
        if (InTheWay(register, now) == null && world.Cast.FirstOrDefault(IsEngaged) is { } bride)
        {
            bride.Couple(bride.Partner()!, LoveState.Married);
            Wedding.Begin(world, Book(bride, bride.Partner()!, now, 3, LengthForTheCast));
        }
        return new MarryShowLogAndCurrentWeddingsMsg_61_11
        {
            logList = register.Log,
            currentList = [.. from booking in register.Bookings orderby booking.Start let a = world.Find(booking.A) let b = world.Find(booking.B)
                where a != null && b != null select new PCurrentWedding
                {
                    time = MinuteOfDay(world, booking.Start), isGoing = booking.Start <= now, ridA = a.Id, nameA = a.Name, jobA = a.Job,
                    customIconA = a.Sheet().customIcon, ridB = b.Id, nameB = b.Name, jobB = b.Job, customIconB = b.Sheet().customIcon,
                }],
        };

        static bool IsEngaged(Hero one) => one.Love() == LoveState.Love && one.Partner() is { IsInvented: true } partner
            && Array.TrueForAll((Hero[])[one, partner], static each => each.IsOnline && each.IsAtLeisure());
    }

    public static void On(Hero hero, Coupled coupled)
    {
        if (coupled.State == LoveState.Married && hero.Id < coupled.Partner.Id) hero.World.Record<Register>().Write(SaidYes, hero, coupled.Partner, hero.Clock.Now);
    }

    public static void On(Hero hero, Parted parted)
    {
        if (hero.Id < parted.Partner.Id) hero.World.Record<Register>().Write(Divorced, hero, parted.Partner, hero.Clock.Now);
        Cancel(hero);
    }

    /// <summary>An hour that passed while the world stood still is paid back.</summary>
    public static void On(World world, Started _)
    {
        var bookings = world.Record<Register>().Bookings;
        foreach (var missed in bookings.FindAll(booking => IsOver(booking, world.Clock.Now))) Miss(world, missed);
        foreach (var booking in bookings) Await(world, booking);
    }

    public static Booking Book(Hero hero, Hero spouse, uint start, byte grade, uint length = Length)
    {
        var booking = new Booking { A = hero.Id, B = spouse.Id, Start = start, End = start + length, Grade = grade };
        hero.World.Record<Register>().Bookings.Add(booking);
        Await(hero.World, booking);
        return booking;
    }

    internal static void SharePurse(World world, Booking booking)
    {
        if (booking.Purse == 0) return;
        foreach (var one in world.All([booking.A, booking.B]).Where(static one => !one.IsInvented))
            one.Mail("The wedding", "Your half of the wedding purse. The other half has gone to your better half.", Gold(booking.Purse / 2));
    }

    internal static void TellBooking(Hero hero) => hero.Send(hero.World.Record<Register>().Of(hero) is { } booking
        ? new MarryMyBookRoomMsg_61_8 { roomId = booking.RoomId, countdown = hero.Clock.Until(booking.Start), isOrder = 1 } : new MarryMyBookRoomMsg_61_8());

    private static void Await(World world, Booking booking) => world.Clock.After(world.Clock.Until(booking.Start), () =>
    {
        if (!world.Record<Register>().Bookings.Contains(booking) || Wedding.In(world)?.Booking == booking) return;
        if (IsOver(booking, world.Clock.Horizon)) Miss(world, booking); // the device sleeps through it
        else Wedding.Begin(world, booking);
    });

    /// <summary>Nobody can come and marry in the last minute.</summary>
    private static bool IsOver(Booking booking, double time) => booking.End <= time + Minute;

    private static void Miss(World world, Booking booking)
    {
        world.Record<Register>().Bookings.Remove(booking);
        if (booking.Paid is not []) world.Find(booking.A)?.Mail("The wedding", "The arbour was shut at your hour. Here is what you had paid.", booking.Paid);
        else SharePurse(world, booking);
        TellAll(world, booking);
    }

    private static bool Cancel(Hero hero)
    {
        var register = hero.World.Record<Register>();
        if (register.Of(hero) is not { } booking || booking.Start <= hero.Clock.Now) return false;
        register.Bookings.Remove(booking);
        if (hero.World.Find(booking.A) is { } payer && payer != hero)
            payer.Mail("The wedding", $"{hero.Name} has given up your hour in the arbour. Here is what you had paid.", booking.Paid);
        else hero.Give(booking.Paid);
        TellAll(hero.World, booking);
        return true;
    }

    /// <summary>Others may be choosing an hour just now.</summary>
    private static void TellAll(World world, Booking booking)
    {
        foreach (var one in world.All([booking.A, booking.B])) TellBooking(one);
        world.Tell(RoomsOf(world));
    }

    private static Booking? InTheWay(Register register, uint start) => register.Bookings.Find(booking => booking.Start < start + Length && start < booking.End);

    private static ushort MinuteOfDay(World world, uint time) => (ushort)((time + WorldClock.Day - world.Clock.Midnight) % WorldClock.Day / Minute);

    private static MarryRoomInfoMsg_61_6 RoomsOf(World world)
    {
        var register = world.Record<Register>();
        var rooms = register.Bookings.ConvertAll(booking => Room(booking.Start, 1));
        for (var start = (world.Clock.Now / Minute + 1) * Minute; rooms.Count < Hours;)
        {
            var other = InTheWay(register, start);
            if (other == null) rooms.Add(Room(start, 0));
            start = other == null ? start + Length : (other.End + Minute - 1) / Minute * Minute;
        }
        return new() { list = rooms };

        PMarryRoom Room(uint start, byte state) => new() { roomId = (ushort)(start / Minute), time = MinuteOfDay(world, start), state = state };
    }
}
