using System.Numerics;
using com.game.consts;
using com.game.manager;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using Proto;

namespace Lanternvale.Tests.Scene.Entry;

public class SightTests
{
    private const ulong Stranger = 77;
    private const uint Moth = 5, MothKind = 1001;

    [Fact]
    public void A_strangers_level_may_pass_255_and_who_leaves_while_waiting_never_shows()
    {
        using var ada = new Traveller().Enter();
        ada.Hear(new MapRoleEnterMsg_4_4 { roles = [new() { id = Stranger, name = "Bo", job = 2, hp = 9, hpFull = 10 }, new() { id = Stranger + 1, name = "Cy", job = 1 }] });
        ada.Hear(new MapRoleUpdateMsg_4_10 { id = Stranger, changeList = [new() { key = MapTypeConst.ROLE_LV_CHANGE_KEY, value = [300] }] });
        ada.Hear(new MapRoleLeaveMsg_4_5 { roles = [Stranger + 1] });
        ada.Game.StepUntil(() => PlayerMgr.Instance.getPlayer(Stranger) is { Level: 300 } && PlayerMgr.Instance.getPlayer(Stranger + 1) == null, "the news");

        ada.Game.StepUntil(() => AppMap.Instance.GetPlayer(Stranger) != null, "the stranger", frames: 2000);
        Assert.Null(AppMap.Instance.GetPlayer(Stranger + 1));
    }

    [Fact]
    public void A_monster_that_goes_during_its_birth_is_no_target_and_leaves_the_stage_free()
    {
        using var ada = new Traveller().Enter();
        BaseDataMgr.instance.getSysMonsterVo(MothKind)!.born_show = 1;
        ada.Hear(new MapMonEnterMsg_4_7 { mons = [new() { id = Moth, monid = MothKind, hp = 5, hpFull = 5, x = 20, y = 20 }] });
        ada.Game.StepUntil(() => MonsterMgr.Instance.lockKey != null, "the show", frames: 2000);

        ada.Hear(new MapMonLeaveMsg_4_8 { ids = [Moth] });
        ada.Game.StepUntil(() => AppMap.Instance.GetMonster($"{Moth}") == null, "its leaving");
        ada.Step(seconds: 4);

        Assert.Equal((null, 0), (MonsterMgr.Instance.lockKey, AppMap.Instance.MonsterNumber));
    }

    [Fact]
    public void What_falls_lies_on_free_ground_and_comes_to_the_player()
    {
        using var ada = new Traveller().Enter();
        ada.Server.Send(new DungeonPrivateDropMsg_8_58 { list = [new() { id = 3, x = ada.Role.X, y = ada.Role.Y, item = new() { id = 900003, count = 20 } }] });
        ada.Game.StepUntil(() => MapControl.Instance.dropDic.ContainsKey(3), "the drop");
        Assert.All(MapControl.Instance.GetDropHurtPoints(MeVo.instance.X, MeVo.instance.Y, 60), static place => Assert.True(MapParser.Instance.isCanMove(place.X, place.Z)));

        ada.Game.StepUntil(() => ada.Game.Server.Requests.Contains("8_59"), "the picking up", frames: 2000);
    }

    [Fact]
    public void A_hero_without_a_body_still_sees_the_world()
    {
        using var ada = new Traveller();
        BaseDataMgr.instance.GetSysRoleBaseInfo(1)!.Model = "404404";
        ada.Enter();
        Assert.True(AppMap.Instance.me is { GoCloth.IsDestroyed: false, Controller: not null });
    }
}
