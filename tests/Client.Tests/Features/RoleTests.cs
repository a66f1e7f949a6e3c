/*
 * Checks worn gear, the suit count, who counts as an enemy, the dragon veins with their spirit,
 * and the element bar against a small table of rows. The Stage is built first and supplies those
 * rows and the player, Stage.Me; the tests then feed records into the mode singletons and read
 * back what they derive. Since the singletons outlive a test, Dispose empties the ones used here
 * after it, and a further mode would need its own Clear there.
 */
using com.game.data;
using com.game.module.DragonSpirit;
using com.game.module.DragonVein;
using com.game.module.Role;
using com.game.module.Skill;
using com.game.vo;
using com.world.bases;
using Lanternvale.Tests.Model;
using PCustomDataType;

namespace Lanternvale.Tests.Features;

public sealed class RoleTests : IDisposable
{
    /// <summary>
    /// Place number of worn gear. deleteEquip called with another number, as with 1 below, leaves
    /// equipList as it is.
    /// </summary>
    private const byte Worn = 2;

    /// <summary>
    /// The two pieces differ where the tests need it: color 4 against 3 decides whether the light
    /// gets its bonus, and equip_skill 7 points at the skill row. Veins 1 and 2 share attribute 1,
    /// so their values can be added up.
    /// </summary>
    private readonly Stage _stage = new(
        new SysEquipVo { unikey = 20000, id = 20000, pos = 1, color = 4, equip_skill = 7 },
        new SysEquipVo { unikey = 20001, id = 20001, pos = 1, color = 3, grade = 5 },
        new SysSkillBaseVo { unikey = 7, id = 7 },
        new SysDragonVeinVo { unikey = 1, id = 1, position = 1, equip_type = 1, attr = [1, 200] },
        new SysDragonVeinVo { unikey = 2, id = 2, position = 2, equip_type = 2, attr = [1, 50] },
        new SysDragonVeinVo { unikey = 3, id = 3, position = 3, equip_type = 3, attr = [2, 9] });

    private readonly RoleMode _role = RoleMode.Instance;

    public void Dispose()
    {
        _stage.Dispose();
        _role.Clear();
        SkillMode.Instance.Clear();
        DragonVienMode.Instance.Clear();
        DragonSpiritMode.Instance.Clear();
    }

    /// <summary>
    /// A piece with count 0 is treated as absent, so id 2 does not get in. Removing id 1 from place
    /// 1 changes nothing, while removing it from Worn also takes skill 7 from the player.
    /// HasHadWeapon stays true once the weapon is gone.
    /// </summary>
    [Fact]
    public void What_is_taken_off_takes_its_skill_along()
    {
        _role.UpdateEquipsInfo([Piece(1, 20000), Piece(2, 20000, count: 0)], Worn);
        Assert.Equal([1u], _role.equipList.Select(static goods => goods.id));
        Assert.Equal([7u], Stage.Me.equipSkillList);
        Assert.True(_role.IsWeapon());

        _role.deleteEquip([1], repos: 1);
        Assert.Single(_role.equipList);
        _role.deleteEquip([1], Worn);
        Assert.Empty(Stage.Me.equipSkillList);
        Assert.Equal((false, true), (_role.IsWeapon(), _role.HasHadWeapon));
    }

    /// <summary>
    /// The record is fetched before the second update and must show the new values afterwards, so a
    /// known place is altered and not swapped for a new object. Gems are replaced, not appended:
    /// [5, 6] becomes [7]. The unknown place 2 is added.
    /// </summary>
    [Fact]
    public void A_place_keeps_its_record()
    {
        _role.UpdateEquipInfo([new() { pos = 1, stren = 2, gemList = [5, 6] }]);
        var held = _role.GetEquipPos(1)!;
        _role.UpdateEquipInfo([new() { pos = 1, stren = 3, gemList = [7] }, new() { pos = 2 }]);
        Assert.Equal((3, 7u, 2), (held.stren, Assert.Single(held.gemList), _role.equipPos.Count));
    }

    /// <summary>
    /// The first pieces get prefix 1 and the rest prefix 2. With 4 and 6 the second kind reaches
    /// six and gives [2, 6]; 5 and 5 leave both short and give [0, 0].
    /// </summary>
    [Theory]
    [InlineData(4, 6, 2, 6)]
    [InlineData(5, 5, 0, 0)]
    public void Six_pieces_make_a_suit(int first, int second, int kind, int pieces)
    {
        _role.equipList = [.. Enumerable.Range(0, first + second).Select(i => new PGoods { prefix = (byte)(i < first ? 1 : 2) })];
        Assert.Equal([kind, pieces], _role.GetSuitInfo());
    }

    /// <summary>
    /// A list on the map overrules the player's mode: ALL under [1] finds no enemy, PEACE under [2]
    /// finds one. An empty list leaves the choice to the player. A first strike by the other opens
    /// even PEACE. Sharing guild 12 protects in GUILD mode, but sharing guild 0 does not.
    /// </summary>
    [Theory]
    [InlineData(FightMode.PEACE, null, 0, false, false)]
    [InlineData(FightMode.PEACE, null, 0, true, true)]
    [InlineData(FightMode.ALL, null, 0, false, true)]
    [InlineData(FightMode.ALL, new uint[] { 1 }, 0, false, false)]
    [InlineData(FightMode.ALL, new uint[] { 1, 2 }, 0, false, true)]
    [InlineData(FightMode.PEACE, new uint[] { 2 }, 0, false, true)]
    [InlineData(FightMode.GUILD, null, 12, false, false)]
    [InlineData(FightMode.GUILD, null, 0, false, true)]
    [InlineData(FightMode.SERV_GUILD, null, 0, false, false)]
    [InlineData(FightMode.REDNAME, null, 0, false, false)]
    public void The_map_or_else_the_player_says_who_is_an_enemy(FightMode chosen, uint[]? ofMap, uint guildOfBoth, bool hasStruckFirst, bool isEnemy)
    {
        var other = new PlayerVo { Id = 2, guildId = guildOfBoth };
        Stage.Me.pkMode = (byte)chosen;
        Stage.Me.guildId = guildOfBoth;
        MapParser.Instance.MapVo = new() { choice_pk = ofMap ?? [] };
        SkillMode.Instance.OnBackKillFlag((byte)(hasStruckFirst ? 1 : 2), other.Id);
        Assert.Equal(isEnemy, SkillMode.Instance.CheckEmenyByFightMode(Stage.Me, other));
        // This follower has no pkMode of its own and must still get the verdict its master got, so
        // the mode is looked up through followMasterId.
        Assert.Equal(isEnemy, SkillMode.Instance.CheckEmenyByFightMode(new PlayerVo { Id = 9, followMasterId = 1, guildId = guildOfBoth }, other));
    }

    [Fact]
    public void Others_fight_by_their_camps_and_no_copy_fights_its_master()
    {
        Stage.Me.pkMode = (byte)FightMode.ALL;
        var skills = SkillMode.Instance;
        Assert.False(skills.CheckEmenyByFightMode(new() { Id = 2 }, Stage.Me));
        Assert.True(skills.CheckEmenyByFightMode(new() { Id = 2, fightCamp = 2 }, Stage.Me));
        Assert.False(skills.CheckEmenyByFightMode(new() { Id = 2, followMasterId = 1 }, Stage.Me));
    }

    /// <summary>
    /// Veins 1 and 2 are gained and 3 is not, so attribute 2 is missing from the totals. The sum is
    /// 200 raised by 15 percent, 230, plus 50, which makes 280. It is the same under both pieces,
    /// though BonusOf gives 0 under the one of color 3.
    /// </summary>
    [Theory]
    [InlineData(20000u, 15)]
    [InlineData(20001u, 0)]
    public void The_spirit_raises_a_light_under_finer_gear_and_the_summary_under_any(uint worn, int bonus)
    {
        _role.equipList = [Piece(1, worn)];
        DragonSpiritMode.Instance.DragonSpiritEquipList.Add(Piece(2, 20001));
        var vein = DragonVienMode.Instance;
        vein.UpdateDragonVien(new() { id = 2 });
        Assert.Equal(bonus, DragonVienMode.BonusOf(vein.Gained(1)!));
        Assert.Equal(new(1, 280), Assert.Single(vein.Totals()));
    }

    [Fact]
    public void The_signs_of_the_elements_stand_in_their_shares()
    {
        // Two shares go in and three places come out, so the last place has to follow from the
        // first two. Rounding keeps float error out of the comparison.
        var (ice, fire, thunder) = ElementBar.Places(0.2f, 0.3f);
        Assert.Equal([30.5, 153.25, 295.25], new[] { ice, fire, thunder }.Select(static x => Math.Round(x, 2)));
    }

    private static PGoods Piece(uint id, uint kind, ushort count = 1) => new() { id = id, goodsId = kind, count = count, pos = 1, equip = [new() { pos = 1 }] };
}
