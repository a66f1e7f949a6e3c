using com.game.module.Camp;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Breakfast is booked the day before. At each camp's table those who come share what all have paid.</summary>
public static class BreakfastRules
{
    public static readonly Refusal NotBooked = new(11505), TooEarly = new(11506), TooLate = new(11507);

    private const int From = 6, Until = 11;

    private enum Seat : byte { NotBooked, Waiting, Served, Taken, Missed }

    /// <summary>The days for which a hero has booked, and those on which it came.</summary>
    public sealed class Bookings
    {
        public List<int> Booked = [], Came = [];
    }

    public static void On(Hero hero, NewVeteran _) => hero.Record<Bookings>().Booked.Add(hero.Clock.Today);

    public static object On(Hero hero, Request_115_31 _)
    {
        var (world, today) = (hero.World, hero.Clock.Today);
        var (served, next) = (MenuOf(today), MenuOf(today + 1));
        List<PCampBreakfast> tables = [Table(world, today, Camps.Sugar), Table(world, today, Camps.Salt)];
        var booked = tables.Sum(static table => table.orderNum);
        var bookedNext = Booked(world, today + 1, Camps.Sugar) + Booked(world, today + 1, Camps.Salt);
        return new CampBreakfastInfoMsg_115_31
        {
            orderId = next.unikey, orderAmount = Pot(next, bookedNext), orderNum = (ushort)bookedNext, orderMax = (ushort)next.limit,
            orderState = hero.Record<Bookings>().Booked.Contains(today + 1) ? (byte)1 : (byte)0,
            signId = served.unikey, signAmount = Pot(served, booked), signNum = (ushort)tables.Sum(static table => table.signNum), signMax = (ushort)booked,
            signState = (byte)SeatOf(hero), signInfo = tables,
        };
    }

    /// <summary>The price that the client names is only what the player has agreed to.</summary>
    public static object On(Hero hero, Request_115_32 request)
    {
        hero.NeedCamp();
        var (bookings, tomorrow) = (hero.Record<Bookings>(), hero.Clock.Today + 1);
        var menu = MenuOf(tomorrow);
        Need(!bookings.Booked.Contains(tomorrow), No.AlreadyYours);
        Need((request.money, request.price) == (menu.money, menu.price), No.NotNow);
        hero.Pay(hero.BoundFirst(menu.price));
        bookings.Booked = [.. bookings.Booked.TakeLast(1), tomorrow];
        bookings.Came = [.. bookings.Came.TakeLast(1)];
        return new CampOrderBreakfastMsg_115_32();
    }

    public static object On(Hero hero, Request_115_33 _)
    {
        var (camp, seat) = (hero.NeedCamp(), SeatOf(hero));
        Need(seat == Seat.Served, seat switch { Seat.NotBooked => NotBooked, Seat.Waiting => TooEarly, Seat.Missed => TooLate, _ => No.AlreadyYours });
        hero.Record<Bookings>().Came.Add(hero.Clock.Today);
        var share = Table(hero.World, hero.Clock.Today, camp).perReward;
        hero.Present([BoundDiamonds(share), .. Items(Row<SysSideActivityVo>(UIGuideConst.UI_BREAKFAST).special_reward)]);
        return new CampSignBreakfastMsg_115_33();
    }

    /// <summary>For veterans it is kept warm all day.</summary>
    private static Seat SeatOf(Hero hero)
    {
        var bookings = hero.Record<Bookings>();
        var hour = (hero.Clock.Now - hero.Clock.Midnight) / WorldClock.Hour;
        return !bookings.Booked.Contains(hero.Clock.Today) ? Seat.NotBooked : bookings.Came.Contains(hero.Clock.Today) ? Seat.Taken
            : hour < From ? Seat.Waiting : hour >= Until && !hero.World.IsForVeterans ? Seat.Missed : Seat.Served;
    }

    private static SysSideBreakfastVo MenuOf(int day) => Row<SysSideBreakfastVo>(day % Rows<SysSideBreakfastVo>().Count() + 1);

    private static uint Pot(SysSideBreakfastVo menu, int bookings) => menu.base_reward + menu.price * (uint)bookings;

    private static int Booked(World world, int day, byte camp) =>
        Allegiances.Ranking(world, camp).Count(hero => hero.IsInvented || hero.Record<Bookings>().Booked.Contains(day));

    /// <summary>All of the cast book, and a third of them oversleep.</summary>
    private static PCampBreakfast Table(World world, int day, byte camp)
    {
        var booked = Booked(world, day, camp);
        var came = Allegiances.Ranking(world, camp).Count(hero => hero.IsInvented ? (hero.Id + (ulong)day) % 3 != 0 : hero.Record<Bookings>().Came.Contains(day));
        return new() { camp = camp, orderNum = (ushort)booked, signNum = (ushort)came, perReward = Pot(MenuOf(day), booked) / (uint)Math.Max(came, 1) };
    }
}
