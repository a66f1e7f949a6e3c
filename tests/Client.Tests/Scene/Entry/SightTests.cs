/*
 * Plays server messages to a signed-in client and checks what then stands in the scene. A test
 * makes a Traveller, lets it enter a map, sends messages through its session and steps the game
 * until the outcome shows. Player data, displays and views are read from shared instances, so what
 * must differ from the start is set after the Traveller's constructor, which clears several of
 * them.
 */
using System.Numerics;
using com.game.consts;
using com.game.manager;
using com.game.module.SystemSetting;
using com.game.module.Copy;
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
        // A level squeezed into a byte would turn 300 into 44 (300 - 256), and the wait below for
        // exactly 300 would fail.
        ada.Hear(new MapRoleUpdateMsg_4_10 { id = Stranger, changeList = [new() { key = MapTypeConst.ROLE_LV_CHANGE_KEY, value = [300] }] });
        ada.Hear(new MapRoleLeaveMsg_4_5 { roles = [Stranger + 1] });
        // This wait is for the player data only; the display in AppMap is awaited separately
        // below, with more frames.
        ada.Game.StepUntil(() => PlayerMgr.Instance.getPlayer(Stranger) is { Level: 300 } && PlayerMgr.Instance.getPlayer(Stranger + 1) == null, "the news");

        ada.Game.StepUntil(() => AppMap.Instance.GetPlayer(Stranger) != null, "the stranger", frames: 2000);
        // Asked only once the first stranger stands, because before that the absence of the second
        // would prove nothing.
        Assert.Null(AppMap.Instance.GetPlayer(Stranger + 1));
    }

    [Fact]
    public void A_monster_that_goes_during_its_birth_is_no_target_and_leaves_the_stage_free()
    {
        using var ada = new Traveller().Enter();
        // The row is changed before the entry message, so the monster already has a birth show
        // when it is made. A lockKey that is not null tells that the show has begun.
        BaseDataMgr.instance.getSysMonsterVo(MothKind)!.born_show = 1;
        ada.Hear(new MapMonEnterMsg_4_7 { mons = [new() { id = Moth, monid = MothKind, hp = 5, hpFull = 5, x = 20, y = 20 }] });
        ada.Game.StepUntil(() => MonsterMgr.Instance.lockKey != null, "the show", frames: 2000);

        ada.Hear(new MapMonLeaveMsg_4_8 { ids = [Moth] });
        ada.Game.StepUntil(() => AppMap.Instance.GetMonster($"{Moth}") == null, "its leaving");
        // The show was cut off midway, so these seconds let whatever it still had under way run
        // out before the lock and the count are read.
        ada.Step(seconds: 4);

        Assert.Equal((null, 0), (MonsterMgr.Instance.lockKey, AppMap.Instance.MonsterNumber));
    }

    [Fact]
    public void What_falls_lies_on_free_ground_and_comes_to_the_player()
    {
        using var ada = new Traveller().Enter();
        ada.Server.Send(new DungeonPrivateDropMsg_8_58 { list = [new() { id = 3, x = ada.Role.X, y = ada.Role.Y, item = new() { id = 900003, count = 20 } }] });
        ada.Game.StepUntil(() => MapControl.Instance.dropDic.ContainsKey(3), "the drop");
        // The ground is the X-Z plane, so a place is tested by X and Z, although the player's own
        // second coordinate is called Y.
        Assert.All(MapControl.Instance.GetDropHurtPoints(MeVo.instance.X, MeVo.instance.Y, 60), static place => Assert.True(MapParser.Instance.isCanMove(place.X, place.Z)));

        // The test gives no input after the drop, so this request can only come from the client
        // picking up by itself.
        ada.Game.StepUntil(() => ada.Game.Server.Requests.Contains("8_59"), "the picking up", frames: 2000);
    }

    [Fact]
    public void A_hero_without_a_body_still_sees_the_world()
    {
        using var ada = new Traveller();
        // Must stand between the constructor, which loads the tables, and Enter, which brings the
        // hero into the scene.
        BaseDataMgr.instance.GetSysRoleBaseInfo(1)!.Model = "404404";
        ada.Enter();
        Assert.True(AppMap.Instance.me is { GoCloth.IsDestroyed: false, Controller: not null });
    }

    [Fact]
    public void A_stranger_is_renamed_in_sight_and_can_be_left_out_of_it()
    {
        using var ada = new Traveller().Enter();
        ada.Hear(new MapRoleEnterMsg_4_4 { roles = [new() { id = Stranger, name = "Bo", job = 2, hp = 9, hpFull = 10 }] });
        ada.Game.StepUntil(() => AppMap.Instance.GetPlayer(Stranger) is { GoCloth: not null }, "the stranger", frames: 2000);
        // The same display is kept through the renaming, so the wait below shows that its own data
        // changed, not that a new display took its place.
        var bo = AppMap.Instance.GetPlayer(Stranger)!;

        ada.Hear(new RoleChangeNameMsg_3_7 { id = Stranger, newName = "Bea" });
        ada.Game.StepUntil(() => bo.playerVo!.Name == "Bea", "the new name");

        SystemSettingMode.Instance.HidePlayer = true;
        // No frame is stepped after the setting changes, so the setter itself has to hide the
        // stranger, and must spare the player's own body.
        Assert.Equal((false, true), (bo.GoCloth!.ActiveInWorld, AppMap.Instance.me!.GoCloth!.ActiveInWorld));
        SystemSettingMode.Instance.HidePlayer = false;
        Assert.True(bo.GoCloth!.ActiveInWorld);
    }

    [Fact]
    public void A_statue_that_was_told_of_too_early_stands_when_the_scene_does()
    {
        using var ada = new Traveller();
        // Set after the constructor, which clears MapMode, and before Enter. Afterwards the
        // pending monument must be null and its display made, so it is used up once.
        MapMode.Instance.pMonument = new() { type = 1, name = "Bo", job = 2 };
        ada.Enter();
        Assert.Equal((null, true), (MapMode.Instance.pMonument, AppMap.Instance._MonumentDisplay != null));
    }

    /// <summary>Where a feature has a word of its own for a defeat, the one for dungeons stays away.</summary>
    [Fact]
    public void A_lost_dungeon_is_told_as_a_defeat_and_a_lost_boss_is_not()
    {
        using var ada = new Traveller().Enter();
        static (int, int) Told() => (CopyFailView.Instance.reason, CopyFailView.Instance.remaindReliveCount);
        // The view is shared and not reset between rounds, so the case that expects 0 goes first,
        // before any round can leave a reason behind.
        foreach (var (type, reason) in new[] { (MapTypeConst.MMO_COPY_MAP, 0), (MapTypeConst.CROSS, 1), (MapTypeConst.COPY_MAP, 2) })
        {
            MapParser.Instance.MapVo = new() { unikey = 20001, id = 20001, type = type, subtype = 1 };
            ada.Hear(new MapFinishMsg_4_15 { code = 2 });
            // A fixed time instead of StepUntil, since the first case expects nothing to change
            // and so offers no condition to wait for.
            ada.Step(seconds: 0.5f);
            Assert.Equal((reason, 0), Told());
        }

        ada.Hear(new MapRoleDeadMsg_4_13 { id = MeVo.instance.Id, reviveCount = 3 });
        // The reason is still 2 from the last round; what ends this wait is the revive count going
        // from 0 to 3.
        ada.Game.StepUntil(() => Told() == (2, 3), "the fall");
    }
}
