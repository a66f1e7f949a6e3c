/*
 * Covers what follows when somebody falls: the way back that a map offers, who is told about the
 * fall, the hero's own death and return, and monsters whose blast hurts others. Each test opens a
 * Field, which sets up the world's singletons, and only then changes the map or the hero, since
 * the constructor would overwrite earlier settings.
 */
using com.game.vo;
using com.world.bases;

namespace Lanternvale.Tests.Scene;

public class FallTests
{
    /// <summary>
    /// The map's number is looked at before its type and subtype: 40001 gives WorldBoss although
    /// type 4 can also mean Priced or CampWar, depending on the subtype.
    /// </summary>
    [Theory]
    [InlineData(40001, 4, 4, ReviveWay.WorldBoss)]      // before what its kind would offer
    [InlineData(9, 4, 1, ReviveWay.Priced)]
    [InlineData(9, 6, 20, ReviveWay.Priced)]
    [InlineData(9, 6, 23, ReviveWay.HolyWar)]
    [InlineData(9, 4, 5, ReviveWay.CampWar)]
    [InlineData(60008, 1, 0, ReviveWay.Siege)]
    [InlineData(9, 5, 9, ReviveWay.Melee)]
    [InlineData(9, 5, 5, ReviveWay.None)]
    [InlineData(60001, 3, 2, ReviveWay.None)]
    [InlineData(9, 3, 7, ReviveWay.None)]
    [InlineData(9, 2, 1, ReviveWay.Dungeon)]
    public void Each_map_has_its_way_back(uint map, int type, int subtype, ReviveWay way)
    {
        using var field = new Field();
        MapParser.Instance.MapVo = new() { unikey = map, type = type, subtype = subtype };
        Assert.Equal(way, Revival.Now);
    }

    [Theory]
    [InlineData(2, 1, false, "Arena Melee")]
    [InlineData(3, 7, false, "Arena Melee Adventure")]
    [InlineData(5, 10, false, "Arena Melee")]
    [InlineData(5, 10, true, "Arena Melee BraveDuel")]
    [InlineData(5, 15, true, "Arena Melee JobDuel")]
    public void Fights_count_their_fallen(int type, int subtype, bool robots, string told)
    {
        using var field = new Field();
        MapParser.Instance.MapVo = new() { unikey = 9, type = type, subtype = subtype };
        com.game.module.Copy.PlayerRobotMgr.Instance.IsPVPRobot = robots;
        Assert.Equal(told, string.Join(' ', PlayerFall.Listening()));
        // Field.Dispose leaves PlayerRobotMgr alone, so the test clears it for those that follow.
        com.game.module.Copy.PlayerRobotMgr.Instance.Clear();
    }

    [Fact]
    public void The_player_falls_is_offered_a_way_back_and_rises()
    {
        using var field = new Field(needsReports: true);
        var hero = field.EnterHero();
        // Must come after EnterHero, which fills the health of a player whose Hp is 0.
        MeVo.instance.CurHp = 0;
        Field.Step(2);
        Assert.Equal((ActionState.DEATH, true), (hero.ACTControler!.State, com.game.module.Revive.ReviveView.Instance.IsOpened));
        Assert.Contains("4_13", field.Sent);
        MeVo.instance.CurHp = 100;
        AppMap.Instance.me!.Relive();
        Assert.Equal(ActionState.IDLE, hero.ACTControler.State);
        // The window is a singleton that Field does not close, and it would still be open for the
        // next test.
        com.game.module.Revive.ReviveView.Instance.CloseView();
    }

    /// <summary>
    /// The hero stands at z 10 and the blast at z 12, two units apart. The fourth value is the
    /// reach in thousandths, so 3000 hits and 1900 does not. The fifth is the damage: 100 - 40
    /// leaves 60, and 400 stops at 0 instead of going below it.
    /// </summary>
    [Theory]
    [InlineData("10000,20,300,3000,40,1500,200", 60)]
    [InlineData("10000,20,300,3000,400,1500,200", 0)]
    [InlineData("10000,20,300,1900,40,1500,200", 100)] // too far away
    [InlineData("10000,20,300,3000,40", 100)]          // all seven values make a blast
    public void Some_monsters_take_others_along(string boom, ulong left)
    {
        using var field = new Field();
        field.EnterHero();
        MeVo.instance.Hp = 100;
        MeVo.instance.CurHp = 100;
        Blast.Of(boom, new(10, 0, 12))?.Light();
        // The blow is delayed: nothing may be lost after 0.2 s, and all of it must be gone after
        // 0.4 s.
        Field.Step(0.2f);
        Assert.Equal(100u, MeVo.instance.CurHp);
        Field.Step(0.2f);
        Assert.Equal(left, MeVo.instance.CurHp);
    }
}
