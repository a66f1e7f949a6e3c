/*
 * Pins the texts that players read about attributes, health, levels, items and monsters, and the
 * conversion of robots into players and monsters. Most tests hand plain numbers to static helpers
 * and compare the exact string, so a changed digit, space or colour tag fails. The robot test
 * needs a Stage, since models and weapons are looked up in the records given to it.
 */
using com.game.consts;
using com.game.data;
using com.game.utils;
using com.game.vo;
using PCustomDataType;

namespace Lanternvale.Tests.Model;

public class AttributeTextTests
{
    /// <summary>
    /// The value counts hundredths of a percent: 1505 is 15.05%. Whole percents below 100 keep one
    /// decimal, as 1500 shows, but 20000 has none.
    /// </summary>
    [Theory]
    [InlineData(0ul, "0")]
    [InlineData(1ul, "0.01%")]
    [InlineData(10ul, "0.1%")]
    [InlineData(120ul, "1.2%")]
    [InlineData(1500ul, "15.0%")]
    [InlineData(1505ul, "15.05%")]
    [InlineData(20000ul, "200%")]
    public void Shares_in_percent(ulong value, string text) => Assert.Equal(text, VoUtils.GetAttrPercent(value));

    /// <summary>
    /// Short forms are cut off, not rounded: 123456789 gives 123.45M. Health stays written out up
    /// to 99999999, where other values shorten from 100000 on.
    /// </summary>
    [Theory]
    [InlineData(99999ul, "99999", "99999")]
    [InlineData(100000ul, "100K", "100000")]
    [InlineData(99999999ul, "99.99M", "99999999")]
    [InlineData(123456789ul, "123.45M", "123.45M")]
    public void Large_values(ulong value, string text, string health) => Assert.Equal((text, health), (VoUtils.GetStringValue(value), VoUtils.GetHpStringValue(value)));

    /// <summary>
    /// The whole decides whether the left side may be shortened: 50000000 is written out beside
    /// 99999999 but becomes 50M beside 200M. A small left side stays plain either way.
    /// </summary>
    [Theory]
    [InlineData(50_000_000ul, 99_999_999ul, "50000000/99999999")]
    [InlineData(50_000_000ul, 200_000_000ul, "50M/200M")]
    [InlineData(9_999ul, 200_000_000ul, "9999/200M")]
    public void What_is_left_of_health(ulong left, ulong whole, string text) => Assert.Equal(text, VoUtils.GetHpStringValue(left, whole));

    [Fact]
    public void Attributes_with_their_values()
    {
        // Here the 500, which is 5%, is shown on top of a full 100%; the next call shows the bare
        // 5.0%.
        Assert.Equal("105.0%", VoUtils.RoleAttrFormat(11, 500, false, false, true, "", "", "", false));
        Assert.Equal("Accuracy：5.0%", VoUtils.RoleAttrFormat(11, 500, false, true, false, "：", "", "", false));
        Assert.Equal("[9d7354]Health：[-][5b3818]500[-]", VoUtils.RoleAttrFormat(new BaseRoleVo { Hp = 500 }, 1, true));
        Assert.Equal(("Accuracy105%", "Accuracy500"), (Second(1), Second(0)));
        // The same 500 is a share for attribute 11 and a plain number for attribute 1.
        Assert.Equal(("5.0%", "500", ""), (VoUtils.GetAttrValue(11, 0, 500), VoUtils.GetAttrValue(1, 0, 500), VoUtils.GetAttrValue(1, 3, 500)));
        // This way of adding multiplies: 20 times 30 is 600.
        Assert.Equal("600", VoUtils.GetAttrValueStr(AttrAddType.RatioLv, 20, 30, PropertyConst.hp));
        Assert.Equal("[a]1[a]2", VoUtils.ConvertToColorStr(" 1 2", "[a]"));

        static string Second(int per) => VoUtils.RoleAttrFormat2(PropertyConst.hit, 500, per, false, "", "");
    }

    /// <summary>
    /// A life has 150 levels and its last level still belongs to it: 300 is life 1 with rest 150,
    /// and 301 starts life 2. Both helpers must write the same text, so a change to one needs the
    /// other.
    /// </summary>
    [Theory]
    [InlineData(0u, "", "0", "Lv.0")]
    [InlineData(150u, "", "150", "Lv.150")]
    [InlineData(151u, "1", "1", "Lv.1★1")]
    [InlineData(300u, "1", "150", "Lv.1★150")]
    [InlineData(301u, "2", "1", "Lv.2★1")]
    public void Levels_are_split_into_lives(uint level, string lives, string rest, string whole)
    {
        Assert.Equal((lives, rest), VoUtils.GetLevelString(level, true));
        Assert.Equal(whole, VoUtils.GetLevelString(level, false).First);
        Assert.Equal(whole, RoleRebornMode.GetShowLv((int)level));
    }

    [Fact]
    public void Names_of_attributes_jobs_and_monsters()
    {
        Assert.Equal("Weapon attack", PlayerConst.getPropertyNameById(PropertyConst.att_p_max, true));
        Assert.Equal("Max. weapon attack", PlayerConst.getPropertyNameById(PropertyConst.att_p_max, false));
        Assert.Equal("", PlayerConst.getPropertyNameById(PropertyConst.revenge, false));
        // The count guards the table as a whole; it moves when an attribute gains or loses its
        // name.
        Assert.Equal(114, PlayerConst.properties.Values.Count(name => name != ""));
        Assert.Equal("[Strong]  Lv.7  Rat", MonsterConst.MonsterName(new() { quality = 3, element = 1, lvl = 7, name = "Rat" }));
        Assert.Equal("Lv.7 Rat", MonsterConst.MonsterName(new() { quality = 3, lvl = 7, name = "Rat" }));
        Assert.Equal(("", "icon_ls_1"), (StoreShopConst.getMoneyIconByStoreType((StoreShopConst.StoreType)7), StoreShopConst.getMoneyIconByStoreType(StoreShopConst.StoreType.SHOPTYPE_NPCSHOP)));
    }

    [Fact]
    public void Robots_become_players_and_monsters()
    {
        // The role record is found by the robot's job, 2, and names the weapon whose model is
        // shown.
        using var stage = new Stage(new SysRoleBaseInfoVo { unikey = 2, Model = "100002", weapon = 20001 }, new SysEquipVo { unikey = 20001, resource_id = 5 });
        var robot = new PRobot { userid = 9, name = "Wisp", job = 2, lvl = 40, x = 10, attr = new() { hpFull = 8, hpCur = 3, fightPoint = 6 }, fightSpirit = [new() { lvl = 1 }] };
        var player = VoUtils.ToPlayerVo(robot)!;
        Assert.Equal((9ul, 40, 6.2225395f, 3ul, true), (player.Id, player.Level, player.X, player.CurHp, player.isHaveFightSpirit));
        // A player's weapon model is found by the weapon's own id, with WeaponId left at 0. The
        // monster below goes through the equipment record instead and ends at its resource_id, 5.
        Assert.Equal((0u, "Model/Weapon/20001.assetbundle"), (player.WeaponId, player.weaponUrl));
        Assert.Null(VoUtils.ToPlayerVo(null));

        var monster = new MonsterVo { isRobot = true };
        VoUtils.SetMonsterRobot(monster, robot);
        // The robot's current health of 3 is not carried over to the monster.
        Assert.Equal((20001u, "Model/Weapon/5.assetbundle", 0ul), (monster.WeaponId, monster.weaponUrl, monster.CurHp));
        Assert.Equal("Model/Role/100002/Model/100002.assetbundle", monster.ClothUrl);
    }
}
