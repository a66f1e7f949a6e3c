using System.Reflection;
using com.game.consts;
using com.game.data;
using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Rules;
using Lanternvale.ProtocolMirror;
using Proto;
using static Lanternvale.PracticeServer.Verbs;
using World = Lanternvale.PracticeServer.World;

namespace Lanternvale.Tests.Practice;

public sealed class VerbTests : IDisposable
{
    private const uint Whetstone = 100001, Cloth = 100012, Coat = 21003;
    private readonly Caller _ada = new();

    private sealed record Waved : Deed;

    private Hero Hero => _ada.Hero;

    public void Dispose() => _ada.Dispose();

    [Fact]
    public void Every_refusal_has_a_text()
    {
        var refusals = typeof(No).Assembly.GetTypes()
            .SelectMany(static type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .Where(static field => field.FieldType == typeof(Refusal)).ToList();

        Assert.Contains(refusals, static field => field.DeclaringType != typeof(No));
        Assert.Empty(refusals.Where(static field => FindRow<SysErrorCodeVo>(((Refusal)field.GetValue(null)!).Code) is not { desc.Length: > 0 })
            .Select(static field => $"{field.DeclaringType!.Name}.{field.Name}").ToList());
    }

    [Fact]
    public void Changes_go_out_in_order_before_the_next_message_and_only_once()
    {
        Hero.Give(Item(Cloth));
        _ada.Listen();

        Hero.PayVigour(1);
        Hero.Set(Currency.Gold, 5);
        Hero.Set(Whetstone, 3);
        Hero.Set(Cloth, 0);
        Hero.GainExp((long)Hero.ExpFull);
        Hero.Send(new LoginQueueOkMsg_1_21());

        string[] order = ["5_2", "5_1", "3_5", "3_41", "3_10", "3_11", "3_4", "1_21"];
        Assert.Equal(order, _ada.Listen().Where(order.Contains).Distinct());
        Assert.Empty(_ada.Listen());
    }

    [Fact]
    public void An_unclaimed_card_stays_bound_when_free_ones_are_dealt()
    {
        const uint fourOfMoons = 901001;
        Hero.Set(Whetstone, 0);
        Hero.Give(Item(fourOfMoons));
        Hero.Record<DrawGiftRules.Draw>().Prize = Item(Whetstone, bound: true);
        Hero.Ask(new Request_5_31 { id = Hero.Goods.InBag.First(static piece => piece.goodsId == fourOfMoons).id });
        Assert.Equal(1, Assert.Single(Hero.Goods.InBag, static piece => piece.goodsId == Whetstone).bind);
    }

    [Fact]
    public void A_cost_is_taken_whole_or_not_at_all_and_bound_goods_go_first()
    {
        Hero.Set(Currency.Gold, 100);
        Hero.Set(Whetstone, 0);
        Hero.Give(Item(Whetstone, 5), Item(Whetstone, 2, bound: true));

        Assert.Same(No.Goods, Assert.Throws<Refusal>(() => Hero.Pay(Gold(10), Item(Whetstone, 4), Item(Whetstone, 4))));
        Assert.Same(No.Gold, Assert.Throws<Refusal>(() => Hero.Pay(Item(Whetstone), Gold(101))));
        Assert.Throws<Refusal>(() => Hero.Pay(Gold(-1)));
        Assert.Equal((100, 7), (Hero.Count(Currency.Gold), Hero.Count(Whetstone)));

        Assert.True(Hero.Pay(Gold(100), Item(Whetstone, 3)));
        var left = Assert.Single(Hero.Goods.InBag, static goods => goods.goodsId == Whetstone);
        Assert.Equal((0L, 4, 0), (Hero.Count(Currency.Gold), (int)left.count, (int)left.bind));
    }

    [Fact]
    public void A_full_bag_refuses_a_purchase_and_loses_no_gift()
    {
        var (stack, gold) = (Belongings.StackOf(Whetstone), Hero.Count(Currency.Gold));
        Hero.Set(Whetstone, 0);
        Hero.Set(Cloth, 0);
        Hero.Give(Item(Whetstone, stack * Hero.Goods.FreeCells(GoodsConst.REPOS_BAG) - 1));
        Assert.Equal(Enumerable.Range(1, Hero.Goods.BagCells), Hero.Goods[GoodsConst.REPOS_BAG].Select(static goods => (int)goods.pos).Order());

        Assert.Same(No.Room, Assert.Throws<Refusal>(() => Hero.Trade(Gold(1), Item(Whetstone, 2))));
        Hero.Trade(Gold(1), Item(Whetstone));
        Hero.Give(Item(Cloth, 2));
        Assert.Equal((gold - 1, 0), (Hero.Count(Currency.Gold), Hero.Count(Cloth)));

        Assert.Equal((Cloth, 2u), Hero.Record<Mailbox>().Letters.Single().Goods.Select(static part => (part.id, part.count)).Single());
    }

    [Fact]
    public void Gear_beyond_the_cells_that_the_bag_shows_comes_by_mail()
    {
        Hero.Give(Item(Coat, 160));
        Assert.Equal(150, Hero.Goods[GoodsConst.REPOS_BAGEQUIP].Count);
        Assert.Single(Hero.Record<Mailbox>().Letters);
        Assert.Same(No.Room, Assert.Throws<Refusal>(() => Hero.Goods.Return(Hero.Goods.Make(Coat))));
    }

    [Fact]
    public void A_mailbox_with_thousands_of_letters_can_still_be_opened()
    {
        for (var i = 0; i < 2000; i++) Hero.Mail("Your bag was full", "", Item(Cloth));
        _ada.Listen();
        _ada.Ask(Module_12.write_12_1());
        Assert.Equal(Hero.Record<Mailbox>().Letters[^1].Id, _ada.Heard<MailGetBoxListMsg_12_1>().mailList[^1].id);
    }

    [Fact]
    public void A_piece_that_is_put_on_moves_in_the_clients_lists_and_raises_the_attributes()
    {
        var health = Hero.Health;
        var coat = Hero.Goods.Put(Hero.Goods.Make(Coat), GoodsConst.REPOS_BAGEQUIP);
        _ada.Listen();

        Hero.Goods.Wear(coat);
        Assert.Equal(health + Row<SysEquipVo>(Coat).hp, Hero.Health);
        _ada.Listen();

        Assert.Equal((GoodsConst.REPOS_BAGEQUIP, GoodsConst.REPOS_EQUIP), (_ada.Heard<GoodsDeleteMsg_5_2>().repos, _ada.Heard<GoodsInfoMsg_5_1>().repos));
        Assert.Equal(Hero.Health, _ada.Heard<RoleAttrMsg_3_4>().attr.hpFull);
    }

    [Fact]
    public void Shares_apply_to_the_whole_sum_and_some_attributes_stand_for_several()
    {
        var sum = new Attributes(job: 1, level: 10);
        sum.Add((uint[][])[[(uint)PropertyConst.def, 1, 5000], [(uint)PropertyConst.def_p, 80], [(uint)PropertyConst.def, 2, 2]]);

        Assert.Equal((150u, 30u, 180ul), (sum.ToWire().defP, sum.ToWire().defM, sum.Power));
    }

    [Fact]
    public void Experience_carries_over_several_levels()
    {
        Hero.GainExp((long)(Hero.ExpToLeave(1) + Hero.ExpToLeave(2) + 9));
        _ada.Listen();

        var level = _ada.Heard<RoleUpgradeMsg_3_11>();
        Assert.Equal((3, 9ul, Hero.ExpToLeave(3), 2L), ((int)level.lvl, level.exp, level.expFull, Hero.Done<LevelGained>().Ever));
    }

    [Fact]
    public void Allowances_and_deeds_begin_anew_with_the_day_and_the_week()
    {
        Hero.Did(new Waved { Times = 2 });
        Assert.Throws<Refusal>(() => Hero.Daily("test.day", 1).Use(pay: () => Hero.Pay(Diamonds(uint.MaxValue))));
        Hero.Daily("test.day", 1).Use();
        Hero.Weekly("test.week", 1).Use();
        Assert.Same(No.TimesLeft, Assert.Throws<Refusal>(() => Hero.Daily("test.day", 1).Use()));

        _ada.World.Advance(TimeSpan.FromDays(6)); // Sunday
        Assert.Equal((1, 0, 0, 2), (Hero.Daily("test.day", 1).Left, Hero.Weekly("test.week", 1).Left, Hero.Done<Waved>().Today, Hero.Done<Waved>().ThisWeek));
        _ada.World.Advance(TimeSpan.FromHours(14));
        Assert.Equal((1, 0, 2), (Hero.Weekly("test.week", 1).Left, Hero.Done<Waved>().ThisWeek, Hero.Done<Waved>().Ever));
    }

    [Fact]
    public void A_refusal_travels_in_the_requests_own_reply()
    {
        _ada.Ask(Module_8.write_8_24(0));
        Assert.Equal(No.AlreadyYours.Code, _ada.Heard<DungeonGetDungeonRewardMsg_8_24>().code);
    }

    [Fact]
    public void A_jump_of_the_clock_rings_alarms_at_their_own_time_and_tells_the_client()
    {
        var (clock, rung) = (_ada.World.Clock, new List<string>());
        var start = clock.Seconds;
        clock.After(7200, () => rung.Add($"late {clock.Seconds - start:0}"));
        clock.Every(10, () => rung.Add("beat"));
        clock.After(60, () => rung.Add($"soon {clock.Seconds - start:0}"));
        clock.After(30, () => rung.Add("cancelled")).Cancel();
        Hero.Vigour = 0;

        _ada.World.Advance(TimeSpan.FromDays(1) + TimeSpan.FromSeconds(5));
        _ada.Listen();

        Assert.Equal(["soon 60", "late 7200", "beat"], rung);
        Assert.Equal(clock.Now, _ada.Heard<LoginHeartMsg_1_0>().serverTime);
        Assert.Equal(Hero.FullVigour, Hero.Vigour);
    }

    [Theory]
    [InlineData(false, 7 * 24 * 60, 2)]
    [InlineData(true, 59, 5)]
    public void Timed_events_keep_their_hours_and_come_quickly_among_veterans(bool forVeterans, int minutes, int rounds)
    {
        using var world = new World(forVeterans);
        var hours = new Timetable(23.5, minutes: 60, DayOfWeek.Tuesday, DayOfWeek.Friday);
        var seen = new List<bool>();
        world.KeptUntil = world.Clock.Now; // as while it starts
        hours.Keep(world, () => seen.Add(hours.In(world).IsOpen), () => seen.Add(hours.In(world).IsOpen));

        world.Advance(TimeSpan.FromMinutes(minutes));

        Assert.Equal(Enumerable.Range(0, 2 * rounds).Select(static turn => turn % 2 == 0), seen);
    }

    [Fact]
    public void Days_and_events_begin_by_the_zone_of_the_start()
    {
        using var world = new World(start: new(2027, 3, 1, 23, 59, 0, TimeSpan.FromHours(-5)));
        var (clock, today) = (world.Clock, world.Clock.Today);
        var opens = new Timetable(0.5, minutes: 10).In(world).Opens;

        world.Advance(TimeSpan.FromMinutes(1));

        Assert.Equal((today + 1, clock.Now, new DateTime(2027, 3, 2), opens - 30 * 60), (clock.Today, clock.Midnight, clock.Date, clock.Now));
        using var bo = new Caller(world, "Bo");
        bo.Ask(Module_1.write_1_1("Bo", "", 0, "", "", 0, [], 1));
        Assert.Equal(12 + 5, bo.Heard<LoginTimeZoneMsg_1_11>().zone);
    }

    [Theory]
    [InlineData("[100001,3,100012,4]")]
    [InlineData("[[100001, 3], [100012, 4, 0]]")]
    [InlineData("{100001,3},{100012,4}")]
    public void Goods_are_read_from_every_form_of_list(string text) =>
        Assert.Equal([(Whetstone, 3u), (Cloth, 4u)], Items(text).Select(static one => (one.id, one.count)));

    [Fact]
    public void A_veteran_finds_every_gate_open_and_room_in_the_bag()
    {
        using var world = new World(forVeterans: true);
        using var bo = new Caller(world, "Bo");

        Assert.All(Rows<SysGuideLimitVo>().Where(static gate => gate.lvl <= Hero.TopLevel), gate => bo.Hero.NeedGate((int)gate.unikey));
        Assert.True(bo.Hero.Goods.Worn.Count >= 10 && bo.Hero.Power > 5 * Hero.Power);
        Assert.True(bo.Hero.Record<Mailbox>().Letters.TrueForAll(static letter => letter.Title != "Your bag was full") && bo.Hero.Goods.FreeCells(GoodsConst.REPOS_BAG) >= 10, "the features have filled the veteran's bag");
    }
}
