/*
 * Checks how SoulStarMode values souls set into a gear place and pages them together with those in
 * the bag, and when SoulMode lets two souls combine. Stage supplies the rows for two kinds of
 * soul, one carving and one place level; the percentages in them are parts of 10000. The modes and
 * RoleMode are singletons, so Dispose clears them for the next test.
 */
using com.game.data;
using com.game.module.Role;
using com.game.module.Souls;
using com.game.module.StarSoul;
using Lanternvale.Tests.Model;
using PCustomDataType;

namespace Lanternvale.Tests.Features;

public sealed class StarSoulTests : IDisposable
{
    private const uint Faint = 210111, Radiant = 210114;

    private readonly Stage _stage = new(
        new SysItemVo { unikey = Faint, id = (int)Faint, type = 24, subtype = 1, value = "1", attr = "[1,5]" },
        new SysItemVo { unikey = Radiant, id = (int)Radiant, type = 24, subtype = 2, value = "4", attr = "[1,20]" },
        new SysStarCarveVo { unikey = 1, id = 1, attr_percent = 1000 },
        new SysStarSoulExpVo { unikey = 2, level = 2, percent = 1550 });

    private readonly SoulStarMode _mode = SoulStarMode.Instance;

    public void Dispose()
    {
        _stage.Dispose();
        _mode.Clear();
        RoleMode.Instance.Clear();
        SoulMode.Instance.Clear();
    }

    /// <summary>
    /// Faint gives 5 a level and the carving adds 10 percent. Level 3 makes 16.5 and goes down to
    /// 16, level 5 makes 27.5 and goes up to 28: the finished sum is rounded, half to even.
    /// </summary>
    [Theory]
    [InlineData(3, 16)]
    [InlineData(5, 28)]
    public void A_carved_half_goes_to_the_even_neighbour(int level, int value) => Assert.Equal(value, _mode.Carved(Faint, level, carveColor: 1));

    /// <summary>
    /// Keys join the attribute and whether the value is a percentage, so the smelted 50 stays apart
    /// from the 7. The base is 100 plus a carved 110. The full sum of 237 is two plain hundreds, 7
    /// smelted and 30 from the place's level, so the 10 from carving stays out.
    /// </summary>
    [Fact]
    public void Souls_of_one_attribute_add_up_and_only_the_panel_counts_their_carving()
    {
        var place = new PEquipPos { starSoulLvl = 2, equipStarSoul = [Set(1, Radiant, 5), Set(2, Radiant, 5, carved: 1)] };
        place.equipStarSoul[0].smeltAttr = [new() { type = 1, val = 7 }, new() { type = 1, val = 50, isPerc = true }];

        Assert.Equal(210u, _mode.getBaseValue(place, isBase: true)["1_False"].val);
        Assert.Equal(32u, _mode.getBaseValue(place, isBase: false)["1_False"].val);
        Assert.Equal([("1_False", 237u), ("1_True", 50u)], _mode.getSoulStarProp(place, false).Select(static sum => (sum.Key, sum.Value.val)));
    }

    [Fact]
    public void Set_souls_come_first_on_the_pages_for_enchanting_and_carving()
    {
        // Thirteen souls qualify: two set ones and eleven from the bag. Soul 103 is one level
        // short, so it is not listed and getPosById gives 0 for it. Radiant 102 precedes Faint 101
        // although it comes later in the place.
        RoleMode.Instance.equipList = [new() { id = 99, pos = 3, set = Stage.Me.EquipSet, equip = [new()] }];
        RoleMode.Instance.equipPos = [new() { pos = 3, equipStarSoul = [Set(101, Faint, 5), Set(102, Radiant, 5), Set(103, Radiant, 4)] }];
        _mode.updateSoulList([.. Enumerable.Range(1, 11).Select(static id => new PGoods { id = (uint)id, goodsId = Radiant, count = 1, starSoul = [new() { smeltLvl = 5 }] })]);

        Assert.Equal([102u, 101, 1], _mode.getFumoSoulListByPage(1, isFumo: true)!.Take(3).Select(static soul => soul.id));
        // Soul 11 is thirteenth and stands alone on page 5, so list pages hold three.
        // getFumoPageById puts the same soul on page 2, so its numbers cannot be passed to
        // getFumoSoulListByPage.
        Assert.Equal(11u, Assert.Single(_mode.getFumoSoulListByPage(5, isFumo: true)!).id);
        Assert.Equal((2, 1), (_mode.getFumoPageById(11, isFumo: true), _mode.getFumoPageById(11, isFumo: false)));
        Assert.Equal((3, 0), (_mode.getPosById(101), _mode.getPosById(103)));
    }

    /// <summary>
    /// A partner needs the same soulId, and the level must be at least 10. The second update sends
    /// just id 2: it overwrites that soul and keeps the other, so the count stays 2.
    /// </summary>
    [Theory]
    [InlineData(9, false)]
    [InlineData(10, true)]
    public void Only_a_grown_soul_finds_its_like_in_the_bag(byte level, bool combines)
    {
        var (souls, soul) = (SoulMode.Instance, new PSoul { id = 1, soulId = 7, lvl = level });
        souls.UpdateSoulList(new() { list = [soul, new() { id = 2, soulId = 8, lvl = level }] });
        Assert.False(souls.IsSoulCombine(soul));

        souls.UpdateSoulList(new() { list = [new() { id = 2, soulId = 7, lvl = level }] });
        Assert.Equal((2, combines), (souls.SoulsIn(0).Count, souls.IsSoulCombine(soul)));
    }

    private static PEquipStarSoul Set(uint id, uint kind, byte level, byte carved = 0) =>
        new() { id = id, goodsId = kind, smeltLvl = level, pos = 1, carveColor = carved, smeltAttr = [] };
}
