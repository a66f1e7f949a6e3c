namespace Lanternvale.Roads;

[Excused("after every press, LostLink with MysticalFBView: MysticalFBView/", Because = "another entrance may come first by then")]
public sealed class DiggerRoads : Road
{
    private const uint Almanac = 440004;

    private static DiggerModle Mode => DiggerModle.Instance;
    private static BaseDisplay? Door => AppMap.Instance.serverNpcList.Find(static one => one.Vo is NpcVo npc && DiggerModle.list_NpcId.Contains(npc.NpcId));

    public void One_map_leads_to_the_next_through_tree_box_and_dungeon()
    {
        AsVeteran();
        OpenBag();
        ClickInBag(DigRules.Chart);
        Click("Use");
        Toast("Drowsy Meadow");
        Arrive(DigRules.Meadow);
        Until(() => Mode.ShowTips);
        Station("there");
        Click("WabaoTips");
        Opened<DiggerView>();
        Expect(() => Mode.listDiggerResult.Count == DiggerView.Slots && !Mode.listDiggerResult.Exists(static one => one.id == DiggerModle.BOSSMAX_ID));
        Strip("wheel", 2.4f);
        Until(() => IsShown($"grid/item{Mode.pos}/light") && LightRests(), 15);
        Expect(() => Find<ItemContainer>($"grid/item{Mode.pos}").GoodsId, Hero.Record<DigRules.Digs>().Find!.id);
        Closed<DiggerView>();
        Expect(() => Hero.Record<DigRules.Digs>().Find == null && InBag(DigRules.Chart) == 3);

        var gold = Me.gold;
        Dig();
        Station("wheel-running");
        Click("btn_get"); // before it has stopped
        Until(() => AppMap.Instance.monsterList.Exists(static one => one.MonsterVo?.id == DiggerModle.GOLDTREE_NPC_ID), 5);
        Until(() => Me.gold >= gold + 10000, 15);

        Dig();
        Click("toggle/toggle");
        Click("DiggerView/btn_close");
        Until(() => Mode.boxTimes == 1, 15);

        Until(() => IsOpen<MysticalFBView>(), 60); // without the wheel
        Reads("pepoleNum", "0/3");
        Reads("content/item1/name", "River Whetstone"); // after the gold
        Station("door");
        Closed<MysticalFBView>(seconds: 12);
        Station("door-in-the-field");
        Tap(Door!);
        Click("btn_join");
        Arrive(54001);
        MeetBoss(980021);
        Station("lost-property");
        Rises(() => InBag(100003), () =>
        {
            FellBoss(980021);
            Opened<CopyAwardView>(15);
            Station("all-found");
            Click("CopyAwardView/btn_close");
            Arrive(DigRules.Meadow);
        });
        Wait(1);
        Closed<ExplorationView>();
    }

    public void A_map_is_followed_though_something_else_is_used_at_once()
    {
        AsVeteran(map: DigRules.Meadow);
        Hero.Give(Item(DigRules.OldMap), Item(Almanac));
        Opened<GoodsMindUseView>();
        Open(static () =>
        {
            GoodsMindUseView.Instance.OnGoodsClick();
            GoodsMindUseView.Instance.OnGoodsClick();
        });
        Expect(() => AppMap.Hero!.IsWalking);
    }

    public void A_find_waits_for_a_link_that_was_lost_as_the_wheel_turned()
    {
        AsVeteran(map: DigRules.Meadow);
        OpenBag();
        ClickInBag(DigRules.Chart);
        Click("Use");
        Dig();
        Hero.Session!.Drop();
        Until(static () => !AppNet.main.connected);
        Open(static () => DiggerView.Instance.CloseView());
        Until(static () => AppNet.main.connected, 20);
        Arrive(0);
        Expect(() => Hero.Record<DigRules.Digs>().Find == null);
    }

    public void A_boss_ends_the_chain_and_a_strangers_box_costs()
    {
        AsVeteran(map: DigRules.Meadow, stage: static hero => hero.Record<DigRules.Digs>().Foretold = [DiggerType.BossMax]);
        Mode.goodsId = DigRules.Chart;
        Open(Mode.Request67_2);
        Refused(DigRules.NothingHere);

        var stranger = Cast["Odette"];
        Meet(stranger, stays: 60);
        DigRules.Unearth(stranger, Hero.Place!, DiggerType.box);
        Until(() => Thing(DiggerModle.BOX_NPC_ID)?.GoCloth != null, 5);
        stranger.SendBack();
        Wait(1);
        Station("box");
        Tap(Thing(DiggerModle.BOX_NPC_ID)!);
        Falls(() => Me.gold, () => Confirm("5000"));
        PopUpPasses();
        DigRules.Unearth(Hero, Hero.Place!, DiggerType.GoldTree);
        Wait(1);
        Station("tree");

        Hero.Give(Item(DigRules.OldMap));
        Click("GoodsMindUseView/btn_use");
        Dig();
        Until(() => Thing(DigRules.GreatBoss) != null, 15);
        PopUpPasses();
        Wait(3);
        Expect(() => Mode.listDiggerPos is [] && InBag(DigRules.Chart) == 4);

        Push(new DiggerJoinMysteryRewardMsg_67_7 { times = 3, maxTimes = 3, reward = [Gold(1)] });
        Confirm("thanked 3 times");
        Opened<CommonNewItemsAlertView>();
        Closed<CommonNewItemsAlertView>();
        Push(new DiggerJoinMysteryRewardMsg_67_7 { times = 1, maxTimes = 3, reward = [Gold(1)] });
        Toast("2 more");
    }

    public void A_map_that_is_dug_up_is_offered_no_more()
    {
        AsVeteran(map: DigRules.Meadow, stage: static hero => hero.Record<DigRules.Digs>().Foretold = [DiggerType.BossMin]);
        Hero.Give(Item(DigRules.OldMap));
        Opened<GoodsMindUseView>();
        ClickInBag(DigRules.OldMap);
        See("dig on until no map is left");
        Station("tip");
        Click("Use");
        Until(() => InBag(DigRules.OldMap) == 0, 20);
        Expect(() => GoodsMindUseView.Existing is not { IsOpened: true });
    }

    private static MonsterDisplay? Thing(long kind) => AppMap.Instance.monsterList.Find(one => one.MonsterVo?.id == kind);

    /// <summary>An old hand digs by itself once it has stood on the place for a little.</summary>
    private void Dig() => Until(() => IsOpen<DiggerView>(), 60);

    private bool LightRests()
    {
        Wait(0.4f);
        return IsShown($"grid/item{Mode.pos}/light");
    }

    private void Opens(DiggerView view)
    {
        Mode.goodsId = DigRules.Chart;
        Hero.Record<DigRules.Digs>().Find = new() { type = 1, id = 100001, num = 5 };
        Mode.GetListDiggerResult(new() { goods = DigRules.Chart, list = [Hero.Record<DigRules.Digs>().Find!] });
    }

    private void Opens(MysticalFBView view)
    {
        DigRules.Unearth(Hero, Hero.Place!, DiggerType.MysticalFB);
        Until(() => Door != null, 5);
        view.OpenView(Door!);
    }
}
