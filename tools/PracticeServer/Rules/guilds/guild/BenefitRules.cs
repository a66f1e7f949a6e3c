using com.game.module.Guild;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The gift, the boxes, the salary, the dice and the shop.</summary>
public static class BenefitRules
{
    public const int GiftsAWeek = 5, BoxesAWeek = 5, RollsADay = 3, Faces = 6;
    public const uint Box = 610000;

    private const int GoldAPip = 500;
    private const byte ForDiamonds = 1, ForBoundDiamonds = 2, ForDevotion = 13, FromFund = 14;

    public sealed class Boxes
    {
        public List<ulong> GivenTo = [];
    }

    public static void On(World world, NewWeek _)
    {
        foreach (var guild in Guild.In(world))
        {
            var step = Rows<SysGuildActivityRewardVo>().LastOrDefault(row => row.id <= guild.Activity);
            foreach (var hero in guild.Heroes.Where(static hero => !hero.IsInvented))
                hero.GuildMail("Your salary", "For a week of turning up.", [Gold(SalaryOf(hero)), .. Items(step?.goods ?? [])]);
            guild.Record<Boxes>().GivenTo.Clear();
            guild.Activity = 0;
        }
    }

    [State]
    public static GuildWelfareMsg_31_45 Benefits(Hero hero) => hero.Guild() is not { } guild ? new() : new()
    {
        canGetGift = hero.Daily("guild.gift", 1).Left > 0, giftCount = (byte)Gifts(hero).Left, giftCountMax = GiftsAWeek,
        boxCount = BoxesLeft(guild), boxCountMax = BoxesAWeek, salary = SalaryOf(hero),
        stockCount = (byte)DepotRules.Of(guild).Count, stockCountMax = (byte)(36 + 12 * guild.Level),
    };

    /// <summary>One a day, and not on every day of the week.</summary>
    public static object On(Hero hero, Request_31_46 _)
    {
        var guild = hero.NeedGuild();
        hero.Daily("guild.gift", 1).Use(pay: () => Gifts(hero).Use());
        return new GuildGetGiftMsg_31_46
        {
            count = (byte)Gifts(hero).Left, gift = hero.Give(Gold(2000 * guild.Level), Item(100001, 3), Item(DevotionRules.Devotion, 10)),
        };
    }

    public static object On(Hero hero, Request_31_53 request)
    {
        var all = hero.Guild() is not { } guild ? [] : GuildRules.Roll(guild).Where(member => request.type == GuildConst.GUILD_MEMBER_TYPE_GIFT
            ? !guild.Record<Boxes>().GivenTo.Contains(member.id) : member.id != hero.Id && member.lastLogoutTime == 0);
        var (members, pages) = all.Leaf(request.page);
        return new GuildBoxRoleMsg_31_53 { type = request.type, page = request.page, sum = pages, list = members };
    }

    public static object On(Hero hero, Request_31_50 request)
    {
        var guild = hero.NeedGuild(GuildPosition.President);
        var member = guild.MemberOf(request.roleId) ?? throw No.SuchPerson;
        var given = guild.Record<Boxes>().GivenTo;
        Need(!given.Contains(member.Id), No.AlreadyYours);
        Need(BoxesLeft(guild) > 0, No.TimesLeft);
        given.Add(member.Id);
        hero.World.Find(member.Id)?.GuildMail("A box for you", $"{hero.Name} thinks that you have earned it.", Item(Box));
        guild.Write(Guild.Entry.GaveBox, hero.Name, member.Describe(hero.World).name, Box, 1);
        return new GuildPresentBoxMsg_31_50 { roleId = member.Id, restBoxCount = BoxesLeft(guild) };
    }

    [State]
    public static GuildShakeInfoMsg_31_47 Dice(Hero hero) => new() { count = (byte)Rolls(hero).Left, max = RollsADay, luckyNo = LuckyNumber(hero) };

    public static object On(Hero hero, Request_31_48 _)
    {
        hero.NeedGuild();
        Rolls(hero).Use();
        var pips = (byte)(1 + hero.Chance.Next(Faces));
        hero.Give(Gold(GoldAPip * pips));
        return new GuildShakeMsg_31_48
        {
            count = (byte)Rolls(hero).Left, roll = pips, gold = GoldAPip * (uint)pips, gift = pips == LuckyNumber(hero) ? hero.Give(Item(100002, 2)) : [],
        };
    }

    [State]
    public static GuildShopInfoMsg_31_68 Purchases(Hero hero) => new()
    {
        buyList = [.. Rows<SysGuildShopVo>().Select(ware => new PKeyValue { key = ware.id, val = (uint)Bought(hero, ware).Used }).Where(static count => count.val > 0)],
    };

    public static object On(Hero hero, Request_31_69 request)
    {
        var ware = Row<SysGuildShopVo>(request.id);
        var guild = hero.NeedGuild(ware.authority switch { 1 => GuildPosition.VicePresident, 2 => GuildPosition.NormalMember, _ => GuildPosition.Trainee });
        var goods = Items(hero.ForJob(ware.reward));
        hero.NeedRoom(goods);
        Need(ware.cost_type != FromFund || guild.Fund >= ware.cost, GuildRules.NoFund);
        Bought(hero, ware).Use(pay: () => hero.Pay(ware.cost_type switch
        {
            ForDiamonds => [Diamonds(ware.cost)],
            ForBoundDiamonds => hero.BoundFirst(ware.cost),
            ForDevotion => [Item(DevotionRules.Devotion, ware.cost)],
            _ => [],
        }));
        if (ware.cost_type == FromFund) guild.Fund -= ware.cost;
        hero.Give(goods);
        return new GuildShopBuyItemMsg_31_69 { id = ware.id, times = (uint)Bought(hero, ware).Used };
    }

    private static Allowance Gifts(Hero hero) => hero.Weekly("guild.gifts", GiftsAWeek);

    private static Allowance Rolls(Hero hero) => hero.Daily("guild.dice", RollsADay);

    private static Allowance Bought(Hero hero, SysGuildShopVo ware)
    {
        var (name, limit) = ($"guild.shop.{ware.id}", ware.limit[1] == 0 ? int.MaxValue : ware.limit[1]);
        return ware.limit[0] == 1 ? hero.Daily(name, limit) : hero.Weekly(name, limit);
    }

    private static byte LuckyNumber(Hero hero) => (byte)(1 + hero.Clock.Today % Faces);

    private static byte BoxesLeft(Guild guild) => (byte)(BoxesAWeek - guild.Record<Boxes>().GivenTo.Count);

    private static uint SalaryOf(Hero hero) => 2000u * hero.Guild()!.Level * (uint)(GuildPosition.Trainee + 1 - hero.Post()!.Value);
}
