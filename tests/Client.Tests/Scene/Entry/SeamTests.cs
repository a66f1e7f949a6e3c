using com.game;
using com.game.consts;
using com.game.manager;
using com.game.module.GuildRift;
using com.game.module.marry;
using com.game.module.Mount;
using com.game.module.StarMaze;
using com.game.Public.core;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Proto;

namespace Lanternvale.Tests.Scene.Entry;

/// <summary>What a change of scene must take along, and what it must leave behind.</summary>
public class SeamTests
{
    private const ulong Stranger = 77;

    private static ActionControler Hero => (ActionControler)AppMap.Instance.me!.Controller!;

    private static void Go(Traveller ada, uint map, int entry)
    {
        MapMode.Instance.SetOut(map);
        ada.Arrive(entry);
    }

    private static void WaitForTheFight(Traveller ada) =>
        ada.Game.StepUntil(() => !MapMode.DisableInput && !MapMode.WaitRefreshMonster, "the beginning", frames: 6000);

    [Fact]
    public void What_made_room_for_a_dungeon_comes_back_and_what_was_hidden_before_does_not()
    {
        using var ada = new Traveller().Enter();
        var shown = new SceneObject("shown", ViewTree.city);
        var hidden = new SceneObject("hidden", ViewTree.city);
        hidden.SetActive(false);

        Go(ada, MapMode.FIRST_MAP_ID, entry: 2);
        WaitForTheFight(ada);
        Assert.False(shown.ActiveSelf);

        Go(ada, Traveller.Town, entry: 3);
        Assert.Equal((true, false), (shown.ActiveSelf, hidden.ActiveSelf));
    }

    [Fact]
    public void The_next_map_begins_at_the_usual_pace_outside_of_the_maze_and_with_an_interface_that_hears()
    {
        using var ada = new Traveller().Enter();
        Hero.MoveSpeedRadio = 0.5f;
        StarMazeMode.Instance.Pos = 3;
        MapControl.Instance.doUICamera(false);
        BaseDataMgr.instance.GetMapVo(Traveller.Meadow)!.type = MapTypeConst.CITY_MAP;

        Go(ada, Traveller.Meadow, entry: 2);

        Assert.Equal((1, 0, true), (Hero.MoveSpeedRadio, StarMazeMode.Instance.Pos, UIEvents.Enabled));
    }

    [Fact]
    public void The_interface_stays_deaf_until_the_hero_has_walked_into_a_phase()
    {
        using var ada = new Traveller().Enter();
        SetWays(MapMode.FIRST_MAP_ID, comeIn: 2, goOut: 0);
        MapControl.Instance.doUICamera(false);

        MapMode.Instance.changeScene(MapMode.FIRST_MAP_ID);
        ada.Game.StepUntil(() => MapMode.StartAutoMove, "the walk", frames: 6000);
        Assert.False(UIEvents.Enabled);

        WaitForTheFight(ada);
        Assert.True(UIEvents.Enabled);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_way_out_of_a_phase_is_not_carried_over_to_another_map(bool isRising)
    {
        using var ada = new Traveller().Enter();
        var row = BaseDataMgr.instance.GetMapVo(MapMode.FIRST_MAP_ID)!;
        row.resource = $"[{row.resource[1..^1]},{row.resource[1..^1]}]"; // a second phase to set out for
        SetWays(MapMode.FIRST_MAP_ID, comeIn: 1, goOut: 3);
        Go(ada, MapMode.FIRST_MAP_ID, entry: 2);
        WaitForTheFight(ada);
        var (map, body) = (MapParser.Instance, AppMap.Instance.me!.GoBase.Transform);
        var end = map.endPointVo!;
        map.mapDataVo!.transfers = [isRising ? new() { x = body.Position.X, z = body.Position.Z } : new() { x = end.x, z = end.z }];

        ada.Hear(new MapSwitchNextPhaseMsg_4_19 { nextPhase = 2 });
        ada.Game.StepUntil(() => isRising ? body.Position.Y > 0 : MapMode.StartAutoMove, "the way out");
        Go(ada, Traveller.Town, entry: 3);
        var arrival = body.Position;
        ada.Step(seconds: 2);

        Assert.Equal(arrival with { Y = 0 }, body.Position);
        Assert.DoesNotContain("4_19", ada.Game.Server.Requests);
    }

    [Theory]
    [InlineData(MapTypeConst.MARRY_MAP_TYPE, true)]
    [InlineData(MapTypeConst.PARTY_MAP, false)]
    [InlineData(MapTypeConst.LOVE_MAP, false)]
    public void Of_the_maps_without_fights_only_a_wedding_starts_the_clock(int type, bool startsClock)
    {
        using var ada = new Traveller().Enter();
        BaseDataMgr.instance.GetMapVo(Traveller.Meadow)!.type = type;
        ada.Step(seconds: 1);
        var before = ada.Game.Server.Requests.Count(static request => request == "8_7");

        Go(ada, Traveller.Meadow, entry: 2);
        ada.Step(seconds: 1);

        Assert.Equal(startsClock, ada.Game.Server.Requests.Count(static request => request == "8_7") > before);
    }

    [Fact]
    public void The_buffs_of_the_last_fight_end_in_the_fields()
    {
        const uint stun = 100001;
        using var ada = new Traveller().Enter();
        BuffMode.Instance.BuffListChange(AppMap.Instance.me, [stun, 1]);
        Assert.NotEmpty(MeVo.instance.Buffer);

        Go(ada, Traveller.Meadow, entry: 2);

        Assert.Empty(MeVo.instance.Buffer);
    }

    [Fact]
    public void The_challenger_of_the_rift_comes_once_and_a_duel_without_an_enemy_places_nobody()
    {
        using var ada = new Traveller().Enter();
        var rival = GuildRiftMode.Instance.vsPlayerAttr = new() { Id = Stranger, Name = "Bo" };
        MapControl.Instance.CreateGuildRiftChallenger();
        Assert.Equal((rival, true, "Bo"), (PlayerMgr.Instance.getPlayer(Stranger), rival.isMachine, rival.CacheDamageVo?.Name));

        PlayerMgr.Instance.Clear();
        MapControl.Instance.CreateGuildRiftChallenger();
        MapControl.Instance.CreatePVPDuelEnemy();
        Assert.Equal(0, PlayerMgr.Instance.GetPlayerNum());
    }

    [Fact]
    public void The_mount_is_remembered_after_getting_off()
    {
        using var ada = new Traveller().Enter();
        ChangeHero(ada, MapTypeConst.ROLE_UPDATE_MOUNT, 1, 2, 0, 0);
        ChangeHero(ada, MapTypeConst.ROLE_UPDATE_MOUNT, 0, 0, 0, 0);

        Assert.Equal((0u, 1u, 2), (MeVo.instance.MountId, MountMode.Instance.OrgMountID, MountMode.Instance.OrgMountGrade));
    }

    [Fact]
    public void The_shape_of_a_pet_is_not_that_of_a_card()
    {
        using var ada = new Traveller().Enter();
        ChangeHero(ada, MapTypeConst.ROLE_CHANGEPET, 1);
        MapMode.Instance.AddPlayerInMap([new() { id = Stranger, name = "Bo", job = 2, cbPet = 1 }]);

        Assert.All([MeVo.instance, PlayerMgr.Instance.getPlayer(Stranger)!], static vo => Assert.Equal(2, vo.ChangedTriggerType));
    }

    [Theory]
    [InlineData(false, 12)]
    [InlineData(true, 0)]
    public void Nobody_walks_through_the_story_of_a_wedding(bool isTold, float x)
    {
        using var ada = new Traveller().Enter();
        BaseDataMgr.instance.GetMapVo(Traveller.Meadow)!.type = MapTypeConst.MARRY_MAP_TYPE;
        Go(ada, Traveller.Meadow, entry: 2);
        PlayerMgr.Instance.stop();
        var bo = new PlayerVo { Id = Stranger };
        PlayerMgr.Instance.addPlayer(bo);
        MarryMode.Instance.onMarryStory = isTold;

        ada.Hear(new MapSyncPathMsg_4_18 { id = Stranger, paths = [new() { x = 1200, y = 900 }] });
        ada.Step(seconds: 0.5f);

        Assert.Equal(x, bo.X);
    }

    [Fact]
    public void Signing_in_again_hides_the_map_and_keeps_the_hero_until_the_modes_have_gone()
    {
        using var ada = new Traveller().Enter();
        var map = MapParser.Instance.MapObject!;
        var hero = MeVo.instance;
        var witness = new Witness();
        hero.StateFlag = 1;
        ada.Game.Main.RegisterMode(witness);

        ada.Game.Main.ClearData();

        Assert.Equal((ada.Role.Id, true), (witness.Role, hero.StateFlag == 0));
        Assert.Equal((0ul, false), (MeVo.instance.Id, map.ActiveInWorld));
    }

    private sealed class Witness : IClear
    {
        public ulong Role { get; private set; }

        public void Clear() => Role = MeVo.instance.Id;
    }

    private static void ChangeHero(Traveller ada, byte key, params List<ulong> values)
    {
        ada.Hear(new MapRoleUpdateMsg_4_10 { id = MeVo.instance.Id, changeList = [new() { key = key, value = values }] });
        ada.Step(seconds: 0.5f);
    }

    private static void SetWays(uint map, int comeIn, int goOut)
    {
        var row = BaseDataMgr.instance.GetMapVo(map)!;
        row.resource = System.Text.RegularExpressions.Regex.Replace(row.resource, @",\d+,\d+", $",{comeIn},{goOut}");
    }
}
