using com.game;
using com.game.manager;
using com.game.vo;
using com.world.bases;

namespace Lanternvale.Tests.Scene.Entry;

public class EntryTests
{
    [Fact]
    public void The_player_stands_in_the_town_and_people_come()
    {
        using var ada = new Traveller().Enter();

        Assert.True(MapParser.Instance.isCanMove(MeVo.instance.X, MeVo.instance.Y));
        Assert.NotEmpty(AppMap.Instance.NpcDisplayList);
        ada.Game.StepUntil(() => AppMap.Instance.playerList.Count > 4, "a few people", frames: 3000);
        ada.Game.StepUntil(() => AppMap.Instance.playerList.Exists(static one => one != AppMap.Instance.me && one.Controller?.ACTControler?.State == ActionState.RUN), "somebody strolls", frames: 6000);
        Assert.Empty(ada.Game.Server.Complaints);
    }

    [Fact]
    public void A_walk_over_the_transfer_point_leads_to_the_meadow_and_its_monsters()
    {
        using var ada = new Traveller().Enter();

        var point = AppMap.Instance.GetMapPointByMapid(Traveller.Meadow)!;
        MapControl.Instance.changeSceneByTransPoint(point);
        MapMode.Instance.changeScene(Traveller.Town); // not during the change
        ada.Arrive(entry: 2);

        Assert.Equal((Traveller.Meadow, point.tar_tx, point.tar_ty), (MapParser.Instance.MapId, TileConstant.ToTile(MeVo.instance.X), TileConstant.ToTile(MeVo.instance.Y)));
        Assert.True(MyCamera.Instance is { IsRuning: true, Object.ActiveInWorld: true });
        ada.Game.StepUntil(() => AppMap.Instance.MonsterNumber > 3, "monsters", frames: 3000);
        Assert.Equal(1, ada.Game.Server.Requests.Count(static request => request == "4_1"));
    }

    [Fact]
    public void A_dungeon_begins_when_the_player_has_come_in()
    {
        using var ada = new Traveller().Enter();
        MapMode.Instance.changeScene(MapMode.FIRST_MAP_ID);
        ada.Arrive(entry: 2);

        ada.Game.StepUntil(() => !MapMode.DisableInput && !MapMode.WaitRefreshMonster, "the beginning", frames: 6000);
        ada.Game.StepUntil(() => AppMap.Instance.MonsterNumber > 0, "monsters", frames: 6000);
        Assert.Contains("8_7", ada.Game.Server.Requests);
        Assert.Empty(ada.Game.Server.Complaints);
    }

    [Theory]
    [InlineData(55555u, (ushort)1)]
    [InlineData(Traveller.Meadow, (ushort)9)]
    public void A_map_or_phase_that_does_not_exist_here_changes_nothing(uint map, ushort phase)
    {
        using var ada = new Traveller().Enter();
        ada.Step(1); // until all who are in sight have been made
        var (place, people) = (MeVo.instance.X, AppMap.Instance.ObjectList.Count);

        ada.Game.Server.Sessions.First().Send(new Proto.MapSightMsg_4_2 { mapId = map, phase = phase, x = 5, y = 5 });
        ada.Game.StepUntil(() => ada.Game.Errors.Any(error => error.Contains($"{map}")), "the complaint");

        Assert.Equal((Traveller.Town, place, people), (MapParser.Instance.MapId, MeVo.instance.X, AppMap.Instance.ObjectList.Count));
        Assert.False(MapMode.IsChangingScene);
    }

    [Fact]
    public void A_link_lost_in_the_middle_of_the_load_still_ends_in_the_world()
    {
        using var ada = new Traveller();
        MapMode.Instance.ApplySceneInfo();
        ada.Game.StepUntil(() => MapParser.Instance.MapId == Traveller.Town, "the load");
        ada.Game.Server.DropAll();
        ada.Game.StepUntil(() => !ada.Game.Main.connected && !ada.Game.Server.Sessions.Any(), "the loss");
        ada.Game.StepUntil(() => ada.Game.Main.connected && ada.Game.Server.Sessions.Any(), "the new connection", frames: 6000);

        ada.SignIn();
        var before = ada.Confirmations;
        MapMode.Instance.ApplySceneInfo();
        ada.Arrive(before + 1);
        Assert.True(AppMap.Instance.me is { Controller: not null } && AppMap.Instance.playerList.Contains(AppMap.Instance.me));
    }
}
