using System.Numerics;
using com.game.module.Copy;
using com.game.module.Goods;
using com.game.module.Map;
using Lanternvale.PracticeServer.Map;
using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

/// <summary>From map to map.</summary>
public sealed class SceneRoads : DungeonRoad
{
    private const uint Cellars = MapMode.FIRST_MAP_ID;

    public void Into_a_dungeon_and_back_ends_as_it_began()
    {
        AsVeteran(map: Town);
        Open<StandingPanel>();
        Open<PassingPanel>();
        var (place, panels) = (Here, ShownInTown());
        Station("town");

        Push(new MapEnterReqMsg_4_17 { mapid = Cellars });
        Arrive(Cellars);
        Until(() => AppMap.Instance.MonsterNumber > 0, seconds: 20);
        Expect(() => !ShownInTown().Contains("Panel"));
        Station("dungeon");

        Open<GameSettingView>();
        Click("btn_tc");
        Arrive(Town);
        Closed<PassingPanel>();
        Click("CopyView/btn_close"); // a veteran comes back to the chapter's map
        Expect(ShownInTown, panels.Replace(nameof(PassingPanel), "").Trim());
        Expect(() => Vector3.Distance(Here, place) < 1);
        Expect(() => AppMap.Instance.MonsterNumber, 0);
        Hold(Key.D, 1);
        Expect(() => Vector3.Distance(Here, place) > 1);
        Station("back");
    }

    public void A_dungeon_waits_while_the_window_is_put_away()
    {
        AsBeginner(level: 12);
        Enter(TurnipPatch);
        Open(static () => App.Pause(true));
        Sent("8_6");
        Stays(() => Dungeon.SecondsLeft, () => Wait(3));
        Open(static () => App.Pause(false));
        Falls(() => Dungeon.SecondsLeft, () => Wait(3));
    }

    public void Whoever_is_called_away_between_two_maps_sets_out_on_arriving()
    {
        AsVeteran(map: Town);
        MapMode.Instance.changeScene(10001);
        Until(() => Hero.Place?.Map == 10001, 20);
        Hero.SendTo(new PracticeServer.Map.Spot(10002));
        Arrive(10002);
    }

    public void A_held_key_leads_through_a_gate_once()
    {
        const uint mothwood = 10002;
        AsVeteran(map: Town);
        WalkTo(Gate(mothwood) + 3 * Camera.Main!.Transform.Right);
        Hold(Key.A, 12);
        Expect(() => Me.mapId, mothwood);
        Station("other side");
        WalkTo(Gate(Town) + 3 * Camera.Main!.Transform.Right);
        Hold(Key.A, 2);
        Arrive(Town);
        WalkTo(Gate(mothwood) + 3 * Camera.Main!.Transform.Right);
        Hold(Key.A, 6);
        Expect(() => Me.mapId, mothwood);
        Open(static () => AutoRoad.MoveToNpc(100001, isTask: false)); // he stands in the way back already
        Arrive(Town);
    }

    public void Whoever_lets_go_in_a_gate_goes_through_when_he_steps_towards_it_again()
    {
        const uint mothwood = 10002;
        AsVeteran(map: Town);
        WalkTo(Gate(mothwood) + 3 * Camera.Main!.Transform.Right);
        Hold(Key.A, 6);
        Stays(() => Me.mapId, () => Wait(2));
        Stays(() => Me.mapId, () => Hold(Key.W, 0.1f));
        Hold(Key.A, 2);
        Arrive(Town);
    }

    public void Whoever_comes_back_into_a_gate_goes_through_when_he_wants_to()
    {
        const uint tollbridge = 10004;
        AsVeteran(map: Town, stage: static hero => (hero.X, hero.Y) = (107, 117));
        Stays(() => Me.mapId, () => Wait(2));
        EnterEmpty(TurnipPatch);
        Open(Hero.SendBack);
        Arrive(Town);
        Click("CopyView/btn_close");
        Stays(() => Me.mapId, () => Wait(2));
        Tap(Gate(tollbridge));
        Arrive(tollbridge);
    }

    public void Nothing_covers_the_hero_in_a_gate_or_at_the_edge()
    {
        const uint thicket = 11010;
        AsBeginner(map: DigRules.Meadow, level: 7);
        WalkTo(Gate(thicket) + 4 * Camera.Main!.Transform.Right);
        See("guide/Arrow");
        See("At the boss: 0/8");
        Hold(Key.A, 4);
        Gone("At the boss: 0/8");
        Station("in the gate");
        Hold(Key.D, 1.2f);
        See("At the boss: 0/8");
        Hold(Key.W, 1.2f);
        See("guide/Arrow");
        Hold(Key.A, 4);
        Gone("guide/Arrow");
        Station("at the edge");
    }

    private static Vector3 Gate(uint map) =>
        Array.Find(MapParser.Instance.mapDataVo!.transfers, gate => gate.tar_Map == map) is { } found ? new(found.x, 0, found.z) : default;

    public void The_map_is_in_the_way_of_nothing()
    {
        AsBeginner(level: 12);
        Open<MapView>();
        Expect(() => !ViewManager.HasOpenView());
    }

    public void The_far_lands_are_reached_on_foot()
    {
        AsVeteran(map: Town);
        foreach (var (place, land) in (ReadOnlySpan<(int, uint)>)[(5, 10003), (11, 10005), (8, 10007), (0, 10009), (2, 10008), (6, 10010), (7, 10011), (9, Town)])
        {
            Click("container/btn_map");
            Click("toggleWorld");
            Click($"worldMap/{place}");
            Until(() => Me.mapId == land, seconds: 120);
            Arrive(land);
            Station($"{land}");
            Click("container/btn_map");
            Station($"{land}-map");
            Click("MapView/btnClose");
        }
    }

    public void Nobody_sets_out_for_a_land_that_is_closed_to_him()
    {
        AsBeginner(map: Town, level: 12);
        Click("container/btn_map");
        Click("toggleWorld");
        Click("worldMap/8");
        Toast("MapMode_400");
        Stays(() => Here, () => Wait(2));
    }

    public void Loot_bears_its_name_and_is_summed_up()
    {
        const uint whetstone = 100002;
        AsVeteran(map: Town);
        var (x, y) = ((ushort)TileConstant.ToTile(Here.X), (ushort)TileConstant.ToTile(Here.Z));
        var row = BaseDataMgr.instance.getGoodsVo(whetstone)!;
        row.color = 1;

        Push(new MapSelfDropMsg_4_21 { x = x, y = y, goods = [new() { id = whetstone, count = 3 }, new() { id = whetstone, count = 4 }] });
        Opened<CommonNewItemsAlertView>();
        See("7");
        Station("summary");
        Until(() => !IsOpen<CommonNewItemsAlertView>(), seconds: 10);

        Allow("8_59");
        Push(new DungeonPrivateDropMsg_8_58 { list = [new() { id = 3, x = x, y = y, item = new() { id = whetstone, count = 2 } }] });
        Expect(() => AppMap.Instance.ObjectList.Any(drop => drop.Controller?.GoName?.GetBelow<Label>()?.Text == $"[FFFFFF]{row.name} x2[-]"));
    }

    public void An_errand_from_the_days_list_asks_before_it_leaves_a_dungeon()
    {
        AsVeteran();
        EnterEmpty(Cellars);
        Open(static () => ExperienceMode.Instance.OpenExperieItem(10000 + (int)TaskType.Reward));
        Cancel();
        var poster = Hero.Record<TaskBook>().Find(TaskType.Reward)!;
        poster.Done = poster.Needed();
        Hero.Ask(new Request_6_1());
        Until(static () => TaskModel.Instance.GetTaskVoByType(TaskType.Reward) is { IsReady: true });
        Open(static () => ExperienceMode.Instance.OpenExperieItem(10000 + (int)TaskType.Reward));
        Sent("6_4"); // he hands it in where he is
        Expect(() => MapParser.Instance.MapId, Cellars);
    }

    public void Nobody_is_asked_to_leave_for_a_task_that_he_is_too_young_for()
    {
        AsBeginner(level: 12);
        EnterEmpty(Cellars);
        Open(UIGuideConst.UI_TASKVIEW_CAN_TAKE);
        Click($"TaskView/{(int)TaskType.ZhiXian4}");
        Click("btn_go");
        Opened<NeedLevelUpPanel>();
    }

    public void A_treasure_map_asks_before_it_leads_out_of_a_dungeon()
    {
        AsVeteran();
        EnterEmpty(Cellars);
        Open(static () =>
        {
            DiggerModle.Instance.FollowNext(DigRules.Chart);
            GoodsControl.Instance.UseGoods(GoodsMode.Instance.GetPGoodsByGoodsId(DigRules.Chart)!.id);
        });
        Cancel();
        Expect(() => MapParser.Instance.MapId, Cellars);
    }

    public void Who_leaves_and_is_back_at_once_is_still_seen_in_what_he_puts_on()
    {
        const byte inTown = 3;
        AsVeteran();
        var odette = Cast["Odette"];
        Until(() => AppMap.Instance.GetPlayer(odette.Id) != null);
        odette.Fall();
        Wait(1);
        odette.Ask(new Request_3_20 { type = inTown });
        Hero.Place!.Folk.Find(one => one.Hero == odette)!.Stay(10);
        odette.Show(MapTypeConst.RoleWingChange, 0, 0); // before there is a body
        Until(() => AppMap.Instance.GetPlayer(odette.Id) is { Controller: not null, playerVo.CreateCallBack: not null });
        odette.Show(MapTypeConst.RoleWingChange, TailorRules.DuskWings, 0); // while it is dressed
        Expect(() => AppMap.Instance.GetPlayer(odette.Id)?.playerVo is { CreateCallBack: null, WingId: TailorRules.DuskWings });
    }

    public void Whoever_falls_during_his_last_blow_of_a_phase_can_press_what_gets_him_up()
    {
        const uint twoCellars = 29001, rat = 1008;
        AsVeteran();
        Hero.SendTo(new Instance(Server.World, twoCellars) { Waves = [new(new Pack(rat, 1))], EndsAtDeath = false });
        Arrive(twoCellars);
        Until(static () => AppMap.Instance.MonsterNumber == 1);
        BeatWave();
        StrikeUntil(static () => !UIEvents.Enabled);
        Hero.Fall();
        Expect(static () => UIEvents.Enabled);
    }

    public void Whoever_comes_first_stands_on_the_towns_common()
    {
        AsVeteran(map: Town);
        Expect(() => AppMap.Instance._MonumentDisplay?.Vo?.Name, Hero.World.Everybody.MaxBy(static one => one.Power)!.Name);
        WalkTo(AppMap.Instance._MonumentDisplay!.GoBase.Transform.Position + new Vector3(2, 0, -1));
        Station("statues");
    }

    public void A_stage_of_the_main_line_tells_what_it_leaves()
    {
        AsVeteran(map: DigRules.Meadow);
        Open(() => Hero.Did(new TaskHandedIn(Row<SysTask>(Row<SysChapterGatherVo>(1).task_id))));
        See("+60");
        Gone("+60");
        NotSent("8_4");
    }

    public void A_goal_of_a_chapter_shows_what_it_brings()
    {
        const uint whetstone = 100002;
        AsVeteran(map: Town);
        MapMode.InStory = true;
        Push(new DungeonChapterPassMsg_8_61 { goalId = 1, reward = [new() { id = whetstone, count = 2 }] });
        Wait(1);
        Gone("+60"); // a story would sweep it away
        MapMode.InStory = false;
        See("+60");
        See(BaseDataMgr.instance.getGoodsVo(whetstone)!.name);
        Station("goal");
    }

    private static string ShownInTown() => string.Join(' ', ViewTree.city.Children.Where(static part => part.ActiveInWorld).Select(static part => part.Name));

    private abstract class TownPanel<T> : BaseView<T> where T : TownPanel<T>, new()
    {
        public override string url => "UI/NetWork/NetworkView.assetbundle";
        public override ViewType viewType => ViewType.CityView;

        protected override void Init() => gameObject!.Name = typeof(T).Name;
    }

    /// <summary>Stays open when all others close, and only makes room for the fight.</summary>
    private sealed class StandingPanel : TownPanel<StandingPanel>
    {
        public override bool IsCloseCantrol => false;
    }

    private sealed class PassingPanel : TownPanel<PassingPanel>;

    public void Monsters_live_on_open_ground_where_one_sees_them()
    {
        AsBeginner();
        foreach (var row in GameContent.Rows<SysMapVo>().Where(static row => row.type == MapTypeConst.WILD_BOSS_MAP && GameContent.Map(row.unikey) != null))
            foreach (var beast in Server.World.Places[row.unikey].Beasts)
                if (GameContent.Map(row.unikey)!.tiles![beast.Tile.Y, beast.Tile.X] is var tile
                    && (tile & (TileConstant.ROAD_TYPE | TileConstant.alpha)) != TileConstant.ROAD_TYPE)
                    Fail($"{beast.Kind} lives at {beast.Tile} of {row.name}");
    }
}
