using System.Numerics;
using com.game.consts;
using com.game.data;
using com.game.vo;
using com.world.bases;
using Lanternvale.Tests.Model;

namespace Lanternvale.Tests.Scene.Entry;

public class RuleTests
{
    [Theory]
    [InlineData(0u, 10000u, 1001u)]
    [InlineData(3u, 10000u, 1501u)] // cut, not rounded
    [InlineData(3u, 20000u, 3002u)]
    [InlineData(0u, 5000u, 500u)]
    public void Monsters_fit_their_level_and_their_scene(uint level, uint ratio, uint attack)
    {
        using var stage = new Stage(
            new SysMonsterVo { unikey = 5, id = 5, name = "Moth", att_p_min = 1001, buff_resist = "[]" },
            new SysMonsterAdaptRuleVo { unikey = 3, lvl = 3, att_p_min = 15000 });
        MapMode.Instance.MonAdaptRatioList = [new() { key = (uint)PropertyConst.att_p_min, val = ratio }];
        var moth = new MonsterVo { monsterId = 5, Level = (int)level };

        Assert.True(MapMode.Instance.GetMonsterBaseAttr(moth));
        Assert.Equal(attack, moth.AttPMin);
        Assert.False(MapMode.Instance.GetMonsterBaseAttr(new() { monsterId = 6 }));
        MapMode.Instance.Clear();
    }

    [Fact]
    public void A_shield_takes_hits_within_its_reach_until_it_is_spent()
    {
        using var stage = new Stage(new SysSkillBaseVo { unikey = 9, id = 9, spcArg = [100, 5000, 2000, 1] });
        var shields = CrystalShieldMgr.Instance;
        shields.Clear();
        Assert.Null(shields.addShield(44, 9, default)); // nobody knows that player
        Assert.NotNull(shields.addShield(1, 9, default));
        Assert.Null(shields.addShield(1, 9, default));

        Assert.False(shields.CheckAbsorb(1, new(2.01f, 0, 0), 60));
        Assert.True(shields.CheckAbsorb(1, new(2, 0, 0), 60));
        Assert.True(shields.CheckAbsorb(1, default, 40));
        Assert.False(shields.CheckAbsorb(1, default, 1));
    }

    [Theory]
    [InlineData(1, 1f, true)]
    [InlineData(2, 1f, false)]
    [InlineData(2, 0.7f, true)]
    public void A_gate_is_entered_from_farther_off_than_a_transfer_point(int type, float distance, bool isOnIt)
    {
        using var stage = new Stage(new SysTransPosVo { unikey = 7, id = 7, type = type });
        MapParser.Instance.mapDataVo = new() { transfers = [new() { id = 7, x = 10, z = 10 }] };
        Assert.Equal(isOnIt, AppMap.Instance.CheckTransformPos(new Vector3(10 + distance, 0, 10)) != null);
        MapParser.Instance.mapDataVo = null;
    }
}
