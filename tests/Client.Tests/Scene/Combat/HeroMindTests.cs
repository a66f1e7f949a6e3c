/*
 * Checks that a hero left idle for three minutes has half auto flipped on a leveling map, switched
 * off in the camp's home and left as it was on map 2.
 */
using com.game.consts;
using com.game.data;
using com.world.bases;

namespace Lanternvale.Tests.Scene;

public class HeroMindTests
{
    [Theory]
    [InlineData(MapTypeConst.LEVELING_PLACE, false, true)]
    [InlineData(MapTypeConst.LEVELING_PLACE, true, false)]
    [InlineData(60010, true, false)] // the camp's home
    [InlineData(2, true, true)]
    public void Three_idle_minutes_switch_half_auto_on_some_maps(uint map, bool before, bool after)
    {
        using var field = new Field(rows: new SysMapVo { unikey = map, type = MapTypeConst.SPECIAL_MAP });
        MapParser.Instance.MapId = map;
        var mind = field.EnterHero().AiController!;
        mind.SetHalfAi(before);
        // 175 s fall short of the 180; ten more go past them.
        Field.Step(175);
        Assert.Equal(before, mind.isHalfAi);
        Field.Step(10);
        Assert.Equal(after, mind.isHalfAi);
        mind.SetHalfAi(false);
    }
}
