/*
 * Checks answers that the store works out from several rows instead of looking up one: recipes,
 * level bands, monsters of a map, boss damage and filtered lists. Each test builds a small store
 * of its own through BaseDataMgrTests.Store. Some answers also depend on the player in MeVo or on
 * GameConfig, which are shared, so they are set right before the call.
 */
using com.game.data;
using com.game.manager;
using com.game.Public.core;
using com.game.vo;
using com.world.bases;
using static Lanternvale.Tests.Data.BaseDataMgrTests;

namespace Lanternvale.Tests.Data;

public class DerivedDataTests
{
    [Fact]
    public void The_first_item_composed_from_a_material_wins()
    {
        // Only formulas of exactly three numbers count, with or without the outer brackets. Item 2
        // also uses 5001 but comes after item 1, and the formulas with two, four or no numbers add
        // nothing.
        var store = Store(
            new SysItemVo { unikey = 1, formula = "[[5001,10,1]]" }, new SysItemVo { unikey = 2, formula = "[5001,5,1]" },
            new SysItemVo { unikey = 3, formula = "[5002,10]" }, new SysItemVo { unikey = 4, formula = "[5003,1,1,1]" },
            new SysItemVo { unikey = 5, formula = "[]" });
        Assert.Equal(new Dictionary<uint, uint> { [5001] = 1 }, store.getCompositeRelations());
    }

    [Theory]
    [InlineData(20, 330)]
    [InlineData(35, 340)]
    [InlineData(40, 340)]
    [InlineData(60, 350)]
    public void An_adventure_fits_the_players_level(int level, uint key)
    {
        // The bands 30, 40 and 50 get the keys 330, 340 and 350, where the 3 in front is the
        // number passed to GetAdventure. Level 35 takes the next band up, 40; a level above all
        // bands takes the highest.
        var store = Store([.. new[] { 30, 40, 50 }.Select(band => new SysAdventure { unikey = (uint)(300 + band), level = band })]);
        MeVo.instance.Level = level;
        Assert.Equal(key, store.GetAdventure(3)?.unikey);
        Assert.Null(Store().GetAdventure(3));
    }

    [Fact]
    public void Monsters_of_a_map_come_from_all_its_parts()
    {
        // The resource names the two parts, 1001 and 1002, whose elements are searched.
        var store = Store(new SysMapVo { unikey = 10000, resource = "[[1001,0,0],[1002,0,0]]" });
        // Elements of type 5 are the monsters; 71 has type 4 and is left out.
        MapElementVo At(int type, int id) => new() { itemType = type, id = id };
        store.initMapData(new Dictionary<string, object>
        {
            ["map"] = new Dictionary<uint, MapDataVo>
            {
                [1001] = new() { elements = [At(5, 70), At(4, 71), At(5, 72), At(5, 70)] },
                [1002] = new() { elements = [At(5, 72), At(5, 73)] },
            },
            ["tile"] = new Dictionary<uint, byte[,]> { [0] = new byte[1, 1] },
        });
        // Within one part a repeated monster is listed once even here, so 70 appears once. The
        // flag only decides about repeats between parts, such as 72.
        Assert.Equal([70, 72, 72, 73], store.GetMapMonList(10000, uniq: false));
        Assert.Equal([70, 72, 73], store.GetMapMonList(10000, uniq: true));
        Assert.Empty(store.GetMapMonList(1, uniq: true));
    }

    [Fact]
    public void A_wild_boss_hits_within_a_twentieth_of_its_strength()
    {
        var store = Store(new SysWildBossVo { unikey = 1, map = 5, max_harm = 1 }, new SysWildBossVo { unikey = 2, map = 5, max_harm = 1000 });
        // A twentieth of 1000 is 50, so the hits range from 950 to 1050. The damage is random, and
        // 200 draws are enough to expect some within 10 of either end. The row with max_harm 1
        // must not decide the result.
        var harms = Enumerable.Range(0, 200).Select(_ => store.WildBossMaxHarm(5)).ToList();
        Assert.InRange(harms.Min(), 950, 960);
        Assert.InRange(harms.Max(), 1040, 1050);
        Assert.Equal(0, store.WildBossMaxHarm(6));
    }

    [Fact]
    public void Lists_are_chosen_from_whole_tables()
    {
        var store = Store(
            new SysThroughVo { unikey = 3, id = 3, map_id = 8 }, new SysThroughVo { unikey = 4, id = 4, map_id = 8 },
            new SysVipDroitVo { unikey = 502, type = 2, vip = 5 }, new SysVipDroitVo { unikey = 302, type = 2, vip = 3 },
            new SysChouJiangReward { unikey = 1001, type = 1, lvl = 10 }, new SysChouJiangReward { unikey = 1002, type = 2, lvl = 20 },
            new SysContractVo { unikey = 201, type = 2 }, new SysContractVo { unikey = 301, type = 3 }, new SysContractVo { unikey = 202, type = 2 },
            new SysRoleBaseInfoVo { unikey = 1, SkillList = "[10001, 10002]" }, new SysSkillBaseVo { unikey = 10002 },
            new SysReadyLoadVo { unikey = 1, maintype = 1, subtype = 2, mainid = "0" },
            new SysReadyLoadVo { unikey = 2, maintype = 1, subtype = 2, mainid = "77" },
            new SysReadyLoadVo { unikey = 3, maintype = 1, subtype = 2, mainid = "77", job = 3 },
            new SysReadyLoadVo { unikey = 4, maintype = 2, subtype = 2, mainid = "77" });
        // Two rows share map 8 and the later one is returned.
        Assert.Equal(4u, store.GetTowerID(8)?.unikey);
        Assert.Null(store.GetTowerID(9));
        // Grade 3 wins although the row for 5 comes first; a privilege without rows gives 10000.
        Assert.Equal((3, 10000), (store.GetVIPLowestGrade(2), store.GetVIPLowestGrade(4)));
        // Without a type the answer has nine places, filled up with zeros. With a type it holds
        // the levels of that type alone.
        Assert.Equal([1, 2, 0, 0, 0, 0, 0, 0, 0], store.GetSysChoujiangLevel());
        Assert.Equal([20], store.GetSysChoujiangLevel(type: 2));
        Assert.Equal([201, 202], store.GetContractDic()[ContractType.TYPE_ATK].Select(row => row.unikey));
        // Skill 10001 has no row, and its place in the list is kept as null.
        Assert.Equal([null, 10002], store.GetBaseSkillByJob(1).Select(skill => skill?.unikey));
        Assert.Empty(store.GetBaseSkillByJob(2));
        MeVo.instance.job = 1;
        // A mainid of "0" fits every map asked for here, and a row without a job fits the player
        // of job 1. Row 3 is for job 3 and row 4 has another maintype, so both drop out.
        Assert.Equal([1, 2], store.GetScenePreLoadList(77, subtype: 2).Select(row => row.unikey));
        Assert.Equal([1], store.GetScenePreLoadList(78, subtype: 2).Select(row => row.unikey));
    }

    [Fact]
    public void Some_daily_goals_hide_during_a_store_review()
    {
        var store = Store([.. new[] { 4, 9, 10, 17, 18 }.Select(id => new SysDailyGoalVo { unikey = (uint)id, id = id })]);
        Assert.Equal(5, store.GetDailyGoalVoList().Count);
        GameConfig.FuncMode = FUNCTION_MODE.TW_CHECK;
        Assert.Equal([10], store.GetDailyGoalVoList().Select(goal => goal.id));
        // The mode is shared by all tests and would go on hiding goals in later ones.
        GameConfig.FuncMode = FUNCTION_MODE.NORMAL;
    }
}
