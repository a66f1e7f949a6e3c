using com.game.module.SurpriseChest;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Chests that open in their own time. Whoever starts one is helped by one of the cast, who then asks for the same, and by other players.</summary>
public static class ChestRules
{
    public const uint Shy = 400000, Stubborn = 400001;
    public const byte MinutesOfHelp = 2;
    public static readonly Refusal NotFree = new(11901), NotReady = new(11902), NoHelp = new(11903);

    private const uint CallForHelp = 11901, GiftEvery = 4 * WorldClock.Hour;
    private const int LongestLog = 10;

    public sealed class Slot
    {
        public bool IsOpen;
        public uint Chest, Ready;
        public List<ulong> Helpers = [];
    }

    public sealed class Chests
    {
        public List<Slot> Slots = [new() { IsOpen = true, Chest = Shy }, new() { IsOpen = true }, new(), new()];
        public List<PSurpriseChestLog> Log = [];
    }

    private sealed class Bell { public Alarm? Next; }

    public static void On(Hero hero, NewHero _) => hero.Record<Chests>().Slots[0].Ready = hero.Clock.Now + GiftEvery;

    public static void On(Hero hero, Came _)
    {
        foreach (var slot in hero.Record<Chests>().Slots.Where(static slot => slot.Chest != 0))
            hero.Clock.Shorten(ref slot.Ready, Math.Max(GiftEvery, Numbers(Row<SysItemVo>(slot.Chest).value)[0]));
    }

    public static void On(Hero hero, NewVeteran _) => hero.Give(Item(Shy, 3), Item(Stubborn, 2));

    public static void On(World _, Shelves shelves)
    {
        for (var grade = 0u; grade < 4; grade++) shelves.Sell(Shy + grade, 10 + 30 * grade * grade, Shelves.Supplies);
    }

    public static object On(Hero hero, Request_119_1 _)
    {
        Wind(hero);
        return new SurpriseChestInfoMsg_119_1
        {
            box = [.. Enumerable.Range(0, SurpriseChestMode.Slots).Select(pos => Describe(hero, pos))], log = hero.Record<Chests>().Log,
        };
    }

    public static object On(Hero hero, Request_119_2 request)
    {
        var slot = SlotOf(hero, request.pos);
        var price = Row<SysPriceVo>(SurpriseChestMode.PriceRowOf(request.pos));
        Need(!slot.IsOpen, No.AlreadyYours);
        hero.Pay(price.money == 1 ? Diamonds(price.diam[0]) : BoundDiamonds(price.diam[0]));
        slot.IsOpen = true;
        return new SurpriseChestOpenPosMsg_119_2 { box = [Describe(hero, request.pos)] };
    }

    public static object On(Hero hero, Request_119_3 request)
    {
        var slot = SlotOf(hero, request.pos);
        var (content, left) = (Items(Row<SysItemVo>(slot.Chest).other), hero.Clock.Until(slot.Ready));
        Need(left == 0 || request is { isForce: 1, pos: > 0 }, NotReady);
        hero.Pay(Diamonds(SurpriseChestMode.PriceOfFinishing(left)));
        (slot.Chest, slot.Ready, slot.Helpers) = request.pos == 0 ? (Shy, hero.Clock.Now + GiftEvery, new List<ulong>()) : (0, 0, []);
        Wind(hero);
        hero.After(0, () => hero.Present(content)); // after the reply, which puts out the dot until goods arrive
        return new SurpriseChestRewardMsg_119_3 { box = [Describe(hero, request.pos)] };
    }

    public static object On(Hero hero, Request_119_4 request)
    {
        Need(SlotOf(hero, request.pos) is { IsOpen: true, Chest: 0 }, NotFree);
        Need(Row<SysItemVo>(request.goodsId) is { type: 1, subtype: 12 }, No.SuchThing);
        hero.Pay(Item(request.goodsId));
        Start(hero, request.pos, request.goodsId);
        hero.After(5, () => HelpEachOther(hero, request.pos));
        return new SurpriseChestUseMsg_119_4 { box = [Describe(hero, request.pos)] };
    }

    public static object On(Hero hero, Request_119_5 request)
    {
        var owner = hero.World.Find(request.roleId) ?? throw No.SuchPerson;
        var (slot, log) = (SlotOf(owner, request.pos), owner.Record<Chests>().Log);
        Need(owner != hero && slot.Ready > hero.Clock.Now && !slot.Helpers.Contains(hero.Id), NoHelp);
        slot.Helpers.Add(hero.Id);
        slot.Ready -= MinutesOfHelp * WorldClock.Minute;
        log.Insert(0, new() { name = hero.Name, goodsId = slot.Chest, min = MinutesOfHelp });
        if (log.Count > LongestLog) log.RemoveAt(LongestLog);
        Tell(owner);
        return new SurpriseChestHelpMsg_119_5();
    }

    private static Slot SlotOf(Hero hero, int pos) => hero.Record<Chests>().Slots.ElementAtOrDefault(pos) ?? throw No.SuchThing;

    private static PSurpriseChest Describe(Hero hero, int pos) =>
        new() { pos = (byte)pos, isOpen = (byte)(SlotOf(hero, pos).IsOpen ? 1 : 0), goodsId = SlotOf(hero, pos).Chest, time = hero.Clock.Until(SlotOf(hero, pos).Ready) };

    private static void Tell(Hero hero) => hero.Send(On(hero, new Request_119_1()));

    private static void Start(Hero hero, int pos, uint chest)
    {
        var slot = SlotOf(hero, pos);
        slot.Chest = chest;
        slot.Ready = hero.Clock.Now + Numbers(Row<SysItemVo>(chest).value)[0];
        slot.Helpers = [];
        Wind(hero);
    }

    /// <summary>The client is told when the next chest is ready.</summary>
    private static void Wind(Hero hero)
    {
        if (hero.IsInvented) return;
        var bell = hero.Note<Bell>();
        bell.Next?.Cancel();
        var next = hero.Record<Chests>().Slots.Select(slot => hero.Clock.Until(slot.Ready)).Where(static left => left > 0).DefaultIfEmpty().Min();
        if (next > 0) bell.Next = hero.After(next, () => Tell(hero));
    }

    private static void HelpEachOther(Hero hero, byte pos)
    {
        var neighbour = hero.Chance.Pick(hero.World.Cast.Near(hero, 5).ToList());
        neighbour.Try(new Request_119_5 { roleId = hero.Id, pos = pos });
        Start(neighbour, 1, Stubborn);
        hero.Send(CallOf(neighbour, 1));
        hero.TellOthers(hero.Audience(ChatRules.ToWorld), CallOf(hero, pos));
    }

    private static ChatRumorMsg_10_7 CallOf(Hero owner, byte pos) =>
        ChatRules.Rumour(CallForHelp, [owner.Id, owner.Name], [$"[B8EE7A][url=surprise_chest#{owner.Id}#{pos}][u]Lend a hand[/u][/url][-]"]);
}
