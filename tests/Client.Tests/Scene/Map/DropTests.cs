/*
 * Checks which drops the player takes, when, and what they give. Each test lays scene objects
 * around a hero at the origin and runs frames; the results are read from MeVo for potions and from
 * BattleMode's GoodsQueue for chests.
 */
using System.Numerics;
using com.game.data;
using com.game.module.Battle;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Scene;

public sealed class DropTests : IDisposable
{
    private readonly SmallWorld _world = new(new SysItemVo { unikey = 5, value = "[2,500]" }, new SysItemVo { unikey = 6, value = "[1,300]" });
    private readonly SceneObject _hero = new("hero");

    public DropTests()
    {
        SmallWorld.Enter(10000);
        AppMap.Instance.me = new() { Controller = _hero.Add<MeControler>() };
        // The queue is shared and the chest test counts its entries, so it must start empty.
        BattleMode.Instance.GoodsQueue.Clear();
        var me = MeVo.instance;
        me.Hp = 10000;
        me.CurHp = 9900;
        me.Mp = 4000;
        me.CurMp = 3700;
    }

    public void Dispose() => _world.Dispose();

    private static DropGoodsController Drop(string name, Vector3 at, bool byHand = false)
    {
        var display = new DropDisplay { cannotAutoPick = byHand };
        // The object's name says what the drop is: in "2-5-1" the middle number is the key of an
        // item row given to _world.
        var drop = new SceneObject(name).Add<DropGoodsController>();
        drop.Transform.Position = at;
        drop.Me = display;
        return drop;
    }

    private static void Wait(float seconds)
    {
        // Time is counted by the clock's own step, so at least the asked seconds go by.
        for (var left = seconds; left > 0; left -= Clock.Delta) App.Step();
    }

    [Fact]
    public void Potions_heal_up_to_what_the_player_can_have()
    {
        Drop("2-5-1", new(1.4f, 0, 1.4f));
        Drop("1-6-1", new(-1.4f, 0, 0));
        Drop("1-6-1", new(1.6f, 0, 0));
        Wait(0.2f);
        // Health lacked only 100 and stops at the full 10000. The other value gains 200, 5 percent
        // of its full 4000.
        Assert.Equal((10000ul, 3900u), (MeVo.instance.CurHp, MeVo.instance.CurMp));
    }

    [Fact]
    public void Chests_come_by_themselves_after_a_while_or_wait_for_the_hand()
    {
        Drop("698-1-1", new(50, 0, 50));
        Drop("698-1-1", new(4.6f, 0, 0), byHand: true);
        // It lies 6.2 away in a straight line but 4.4 on each axis, and is taken at once, while
        // the chest at 4.6 on one axis is not: reach is measured by axis.
        var near = Drop("698-1-1", new(4.4f, 0, 4.4f), byHand: true);
        Wait(0.2f);
        Assert.Single(BattleMode.Instance.GoodsQueue);
        // Picking it twice must not queue it twice. The second entry below is the far chest coming
        // by itself, while the one at 4.6 still waits.
        near.BePicked(); // it has been taken already
        Wait(2);
        Assert.Equal(2, BattleMode.Instance.GoodsQueue.Count);
    }
}
