using com.game.vo;
using com.world.bases;
using com.world.bases.consts;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Scene.Display;

public sealed class VisibilityTests : IDisposable
{
    private const uint Hidden = 1u << com.game.consts.GameConst.STATE_POS_HIDE;

    private readonly Scenery _scenery = new(Scenery.Field);

    public void Dispose() => _scenery.Dispose();

    [Fact]
    public void A_hidden_player_is_on_no_cameras_layer_until_it_shows_again()
    {
        var vo = Scenery.Player();
        var player = Scenery.Enter(vo);
        player.GoBase.SetLayer(Layers.Model);
        foreach (var state in new[] { Hidden, Hidden | 1, 0u })
        {
            vo.StateFlag = state;
            var layer = state == 0 ? Layers.Model : Layers.Transparent;
            Assert.Equal((layer, layer), (player.GoBase.Layer, player.GoCloth!.Layer));
        }
    }

    /// <summary>What comes while the player is hidden is hidden too.</summary>
    [Fact]
    public void A_new_suit_of_a_hidden_player_does_not_show()
    {
        var vo = Scenery.Player();
        var player = Scenery.Enter(vo);
        vo.StateFlag = Hidden;
        player.ChangeFashion(1001, 0);
        player.ChangeWing(50009, 0);
        Scenery.Step(80);
        Assert.Equal((Layers.Transparent, Layers.Transparent), (player.GoCloth!.Layer, player.GoWing!.Layer));
    }

    [Fact]
    public void A_monster_that_lies_in_wait_can_be_hidden_for_another_reason_as_well()
    {
        var vo = new MonsterVo { Id = 7, monsterId = 1002, Hp = 10, CurHp = 10 };
        var monster = DisplayCreater.CreateMonster(vo)!;
        Scenery.Until(() => monster.isCreatedModeSucced, "the monster is complete");
        monster.isTransparent = true;
        Assert.Equal((true, Layers.Transparent), (monster.NoBeFind, monster.GoBase.Layer));
        vo.StateFlag = Hidden;
        monster.isTransparent = false;
        Assert.Equal((false, Layers.Transparent), (monster.NoBeFind, monster.GoBase.Layer));
        vo.StateFlag = 0;
        Assert.Equal(Layers.Default, monster.GoBase.Layer);
    }

    /// <summary>Changes of its state leave the mark under the player's target alone; it goes when the target is hidden, rests or leaves.</summary>
    [Fact]
    public void The_mark_of_a_target_goes_with_it()
    {
        Action<MonsterDisplay, MonsterVo>[] ends =
            [static (_, vo) => vo.StateFlag = Hidden, static (monster, _) => monster.AddMonCacheDispose(), static (monster, _) => monster.Dispose()];
        foreach (var end in ends)
        {
            var vo = new MonsterVo { Id = 7, monsterId = 1002, Hp = 10, CurHp = 10 };
            var monster = DisplayCreater.CreateMonster(vo)!;
            Scenery.Until(() => monster.isCreatedModeSucced, "the monster is complete");
            var mark = monster.effect = new SceneObject("mark");
            vo.StateFlag = 1;
            Assert.True(mark.Exists);
            end(monster, vo);
            Assert.False(mark.Exists);
            monster.Dispose();
        }
    }

    [Fact]
    public void Players_turn_by_eighths_unless_they_have_to_look_where_they_do()
    {
        var vo = Scenery.Player();
        var player = Scenery.Enter(vo);
        var turns = new List<string>();
        foreach (var way in new[] { Directions.Right, Directions.Top, Directions.DownLeft, 9 })
        {
            player.ChangeDire(way);
            turns.Add($"{player.CurDire} {player.GoBase.Transform.LocalEuler.Y:0}");
        }
        vo.NeedKeep = true;
        player.ChangeDire(Directions.Down);
        Assert.Equal("2 90, 1 90, 8 225, 9 225, 9", string.Join(", ", turns.Append($"{player.CurDire}")));
    }
}
