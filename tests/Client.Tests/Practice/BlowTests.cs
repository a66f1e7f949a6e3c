using com.game.consts;
using com.world.bases;
using Lanternvale.PracticeServer;
using Proto;

namespace Lanternvale.Tests.Practice;

/// <summary>Blows and buffs between a player and the cast, where the server settles the fight.</summary>
public sealed class BlowTests : IDisposable
{
    private const uint Meadow = 10001, Poison = 100004, Slowed = 100005, Dented = 100008, Unseen = 100010, Thirsty = 100025, Shield = 100056;
    private const byte AsPlayer = 2;

    private readonly Caller _ada = new();
    private readonly Hero _foe;

    public BlowTests()
    {
        Hero.SetLevel(60);
        _ada.Go();
        _ada.Go(Meadow);
        _foe = _ada.World.Cast["Pip"];
        _foe.SendTo(Hero.Place!, Hero.X, Hero.Y);
        _ada.Listen();
    }

    private Hero Hero => _ada.Hero;

    public void Dispose() => _ada.Dispose();

    [Fact]
    public void A_shield_takes_its_part_and_nobody_strikes_the_unseen()
    {
        var tenth = Hero.Health / 10;
        Hero.GiveBuff(Shield);
        Hero.TakeBlow(tenth, _foe);
        Assert.Equal(Hero.Health, Hero.HealthLeft);
        Hero.TakeBlow(tenth, _foe);
        Assert.Equal(2 * tenth - Hero.Health * 15 / 100, Hero.Health - Hero.HealthLeft);
        Assert.Empty(Hero.Buffs.All);

        var left = Hero.HealthLeft;
        Hero.GiveBuff(Unseen);
        Hero.TakeBlow(tenth, _foe);
        Assert.Equal(left, Hero.HealthLeft);
    }

    [Fact]
    public void A_hedgehog_belt_pricks_back()
    {
        const uint belt = 24938;
        Hero.Goods.Wear(Hero.Goods.Make(belt));
        for (var blow = 0; blow < 40; blow++) Hero.TakeBlow(10, _foe);
        Assert.InRange(_foe.Health - _foe.HealthLeft, 3ul, 120ul); // three points of about every other blow
    }

    [Fact]
    public void Who_can_have_more_health_has_it()
    {
        const uint honeyPorridge = 230001;
        Hero.GiveBuff(honeyPorridge);
        _ada.Listen();
        Assert.Equal(Hero.Health, _ada.Heard<MapUpdateObjHpMsg_4_25>().list[0].hp);
    }

    [Fact]
    public void Who_is_thirsty_gains_a_tenth_of_a_blow()
    {
        Hero.HealthLeft = Hero.Health / 2;
        Hero.GiveBuff(Thirsty);
        Strike(100);
        Assert.Equal(Hero.Health / 2 + 10, Hero.HealthLeft);
    }

    [Fact]
    public void A_blow_that_is_under_way_follows_nobody_to_another_map()
    {
        Strike(1);
        _ada.World.Advance(TimeSpan.FromSeconds(1.2)); // he hits back
        _ada.Go(Hero.Town);
        _ada.World.Advance(TimeSpan.FromSeconds(1));
        Assert.Equal(Hero.Health, Hero.HealthLeft);
    }

    [Fact]
    public void Poison_gnaws_at_the_cast()
    {
        Give(Poison);
        _ada.World.Advance(TimeSpan.FromSeconds(2.5));
        Assert.Equal(40ul, _foe.Health - _foe.HealthLeft);
    }

    [Fact]
    public void Who_is_slowed_keeps_three_fifths_of_his_pace()
    {
        Give(Slowed);
        Assert.Equal(0.6, _foe.Buffs.Pace(), precision: 3);
    }

    [Fact]
    public void Who_is_pulled_stands_where_the_player_sees_him()
    {
        var (x, y) = ((uint)(TileConstant.ToWorld(Hero.X + 1) * 100), (uint)(TileConstant.ToWorld(Hero.Y) * 100));
        _ada.Ask(Module_13.write_13_29(0, [new() { id = _foe.Id, type = AsPlayer, x = x, y = y }]));
        Assert.Equal(Hero.X + 1, _foe.X);
        Assert.Equal(Hero.Y, _foe.Y);
    }

    [Fact]
    public void Who_dents_a_foe_goes_on_counting() => Assert.DoesNotContain("4_10", Give(Dented));

    [Fact]
    public void A_choice_of_foes_rests_where_the_map_offers_none()
    {
        const byte peace = 1, all = 2;
        _ada.Ask(Module_3.write_3_53(all));
        _ada.Go(Hero.Town);
        Assert.Equal(peace, _ada.Heard<RoleChangePkModeMsg_3_53>().pkMode);
        _ada.Go(Meadow);
        Assert.Equal(all, _ada.Heard<RoleChangePkModeMsg_3_53>().pkMode);
    }

    [Fact]
    public void Who_comes_later_sees_who_is_resting()
    {
        _ada.Ask(Module_3.write_3_65(hook: 1));
        using var bea = new Caller(_ada.World, "Bea");
        bea.Hero.SetLevel(60);
        bea.Go();
        bea.Go(Meadow);
        var seen = bea.Heard<MapRoleEnterMsg_4_4>().roles.Find(role => role.id == Hero.Id)!;
        Assert.Equal(1u << GameConst.STATE_POS_ONLINE_HOOK, seen.state);
    }

    [Fact]
    public void Armour_that_is_put_on_later_is_known_to_whoever_strikes()
    {
        const uint wardensGreaves = 22004;
        using var bea = new Caller(_ada.World, "Bea");
        bea.Hero.SetLevel(60);
        bea.Go();
        bea.Go(Meadow);
        _ada.World.Advance(TimeSpan.FromSeconds(2));
        bea.Listen();
        var before = Hero.Attributes[PropertyConst.def_p];
        Hero.Goods.Wear(Hero.Goods.Make(wardensGreaves));
        _ada.Listen();
        _ada.World.Advance(TimeSpan.FromSeconds(2));
        bea.Listen();
        var news = bea.Heard<MapAttrUpdateMsg_4_47>();
        Assert.Equal(Hero.Id, news.roleId);
        Assert.Equal((ulong)before + 16, news.list.Find(static piece => piece.type == (byte)PropertyConst.def_p)?.val);
    }

    private void Strike(ulong hurt) =>
        _ada.Ask(Module_13.write_13_12([new() { id = _foe.Id, type = AsPlayer, hurt = hurt, actorType = AsPlayer, actorId = Hero.Id }]));

    private string[] Give(uint buff) => _ada.Ask(Module_35.write_35_2(AsPlayer, _foe.Id, buff, 1, 0, AsPlayer, Hero.Id));
}
