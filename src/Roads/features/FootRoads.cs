using com.game.module.Map;

namespace Lanternvale.Roads;

public sealed class FootRoads : FightingRoad
{
    private const uint Mothwood = 10002, Town = 10000, Ticket = 100024;

    private static MainBottomView Foot => MainBottomView.Instance;

    public void A_walk_can_be_cut_short_by_flying()
    {
        AsVeteran(stage: static hero => hero.Give(Item(MapControl.FlyShoe)));
        SetOutFor(Mothwood);
        Station("walking");
        Open(() => Foot.ShowAutoRoad(60010, 0, 0, needRandom: false, taskVo: null));
        Gone("autoRoad/fly");
        SetOutFor(Mothwood);
        Open(Foot.ShowAutoFly);
        Reads("autoFly", "2");
        Station("countdown");
        Gone("autoFly");
        Click("autoRoad/fly");
        Sent("4_48");
        Arrive(Mothwood);
        Gone("autoRoad");
    }

    public void Who_is_sent_to_where_he_is_ends_his_walk_and_is_told_why()
    {
        AsVeteran();
        SetOutFor(Mothwood);
        Click("container/btn_map");
        Click("MapView.World");
        Click("worldMap/9");
        Toast("MapControl_1200");
        Expect(static () => !MyBody.IsWalking);
    }

    public void Whoever_flies_to_a_person_lands_beside_him_and_talks_to_him()
    {
        const uint posy = 100002, nettie = 100007;
        AsVeteran(stage: static hero => hero.Give(Item(MapControl.FlyShoe, 2)));
        foreach (var (person, isOnTheWay) in new[] { (posy, false), (nettie, true) })
        {
            Click("container/btn_map");
            Click(isOnTheWay ? $"subType/{person}" : $"subType/{person}/fly");
            if (isOnTheWay)
            {
                Click("MapView/btnClose");
                Click("autoRoad/fly");
            }
            Sent("4_48");
            Opened<NpcDialogView>(10).CloseView();
            Expect(() => NpcDialogModel.Instance.CurrentNpcId, person);
            Expect(() => Away(AppMap.Instance.GetNpcDisplay(person)!) > 1); // and not inside him
        }
    }

    public void Whoever_stands_and_fights_is_no_longer_on_the_way()
    {
        AsVeteran(map: Meadow);
        SetOutFor(Mothwood);
        Press(Key.J);
        Gone("autoRoad/fly");
    }

    public void Who_is_sent_away_in_the_middle_of_a_blow_may_fly_as_well()
    {
        AsVeteran(map: Meadow, stage: At(OnMeadow(23, 9)));
        Click("btn_daguai");
        Click("container/btn_map");
        Until(static () => ActionState.IsAttack(MyBody.ACTControler!.State) && !MyBody.isCanMove(), 30);
        Click("subType/100004");
        See("autoRoad/fly");
    }

    public void A_flight_takes_a_shoe_or_its_price_when_the_free_ones_are_used()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Set(MapControl.FlyShoe, 1);
            TravelRules.Flights(hero).Use(TravelRules.FlightsADay - 1);
        });
        Stays(() => InBag(MapControl.FlyShoe), () => Fly(Mothwood));
        Falls(() => InBag(MapControl.FlyShoe), () => Fly(Town));
        Open(static () => MapControl.Instance.FlyToMap(Mothwood, 0, 0, false));
        Falls(() => Me.bindingDiamond, () => Confirm("10"));
        Arrive(Mothwood);

        void Fly(uint map)
        {
            Open(() => MapControl.Instance.FlyToMap(map, 0, 0, false));
            Arrive(map);
        }
    }

    public void Notices_begin_at_level_twenty_and_lead_to_their_features()
    {
        AsVeteran(level: 19);
        Hero.Mail("Soup", "It is getting cold.");
        Wait(3);
        Gone("tips/mailTips");
        Gone("btn_qipao");
        Hero.SetLevel(20);
        Click("tips/mailTips");
        Opened<MailView>();
        Click("MailView/btn_close");

        Click("btn_qipao");
        Station("improve");
        Click("SkillTips");
        Opened<SkillNewView>();
    }

    public void The_row_shows_five_and_the_list_closes_when_it_is_empty()
    {
        AsVeteran();
        var due = Enum.GetValues<Notice>().ToHashSet();
        Open(() => Foot.UseNotices([.. due.Select(id => new Whenever(id, due))]));
        Me.guildId = 1;
        TeamCopyMode.Instance.TeamInfo.teamId = 1;
        See("tips/pkRoomTips");
        Gone("tips/siegeTips");
        Click("btn_qipao");
        Station("all");
        Click("spriteTips");
        due.Remove(Notice.reqLoveTips);
        See("tips/siegeTips");
        due.Clear();
        Gone("container/qipao");
        Expect(() => Foot.length, 1);
    }

    public void Tower_muse_and_siege_ask_first()
    {
        AsVeteran();
        ClimbTowerMode.Instance.LastMapId = 10003;
        ClimbTowerMode.Instance.nextName = "Floor Four";
        Click("tips/towerTips");
        Cancel("Floor Four");
        Gone("tips/towerTips");
        Expect(() => !ClimbTowerMode.Instance.isCheck);

        MuseMode.Instance.havTips = true;
        MuseMode.Instance.inviteMuseName = "Odette";
        Click("tips/museTips");
        Cancel("Odette");
        Gone("tips/museTips");

        SiegeMode.Instance.UpdateTips(new() { type = 1 });
        Me.guildId = 0;
        Click("tips/siegeTips");
        Confirm("SiegeMode_300");
        Toast("MainBottomView_400");
        Click("tips/siegeTips");
        Cancel();
        Gone("tips/siegeTips");
    }

    public void A_team_has_its_voice_button_and_the_lover_is_announced_once()
    {
        AsVeteran();
        Gone("btn_sound2");
        Team.Found(Hero, 0);
        See("btn_sound2");

        AnnounceLover();
        Station("lover");
        Wait(5);
        Click("loveOnline/btn_chat");
        Reads("FriendView/right/name", "Odette");
        Open(() => MarryMode.Instance.DataUpdate(MarryMode.UPDATE_LOVE_ONLINE));
        Expect(() => !IsShown("container/loveOnline"));
    }

    public void News_of_the_lover_does_not_stay_for_ever()
    {
        AsVeteran();
        AnnounceLover();
        Gone("container/loveOnline", seconds: 12);
    }

    private void AnnounceLover()
    {
        Me.loveOnline = true;
        Me.loveName = "Odette";
        Me.loveId = Cast["Odette"].Id;
        Me.loveState = LoveState.Love;
        Open(() => MarryMode.Instance.DataUpdate(MarryMode.UPDATE_LOVE_ONLINE));
        Reads("loveOnline/txt", "Odette");
    }

    public void Bosses_that_are_back_are_told_one_by_one_and_gone_to()
    {
        AsVeteran(stage: static hero => hero.Set(Ticket, 1));
        Reborn(1, 11, 41);
        Reads("WildBossReborn/txt", Boss(1));
        Click("WildBossReborn/btn_close");
        Reads("WildBossReborn/txt", Boss(11));
        Me.vip = 0;
        Click("WildBossReborn/btn_chat");
        Toast("MainBottomView_1000");

        Reborn(41);
        Click("WildBossReborn/btn_chat");
        See("Pay 60");
        Station("tickets");
        Cancel();

        Reborn(1);
        Gone("container/WildBossReborn", seconds: 7);
        Reborn(1);
        Click("WildBossReborn/btn_chat");
        Arrive(Meadow);
    }

    public void What_fades_within_the_hour_is_told_until_the_player_has_looked()
    {
        AsVeteran();
        var (now, closet) = ((uint)ServerTime.Instance.Timestamp, ClosetMode.Instance.closetInfo);
        closet[ClosetDataType.fashion].AddRange([new() { id = 1002, type = 2 }, new() { id = 1001, type = 2, expire = now + 3603 }]);
        Wait(1.5f);
        Expect(() => !IsShown("container/wardrobe"));
        Reads("wardrobe/txt", "Sunday Uniform fades in 60");
        closet[ClosetDataType.wing].Add(new() { id = 3001, type = 3, expire = now + 50 });
        Reborn(1);
        Wait(1);
        Station("two");
        Click("wardrobe/btn_close");
        Reads("wardrobe/txt", "Paper Wings fades in 1");
        Click("wardrobe/btn_go");
        Opened<RoleView>();
        Wait(2);
        Expect(() => ClosetView.Instance.closetTogType == ClosetDataType.wing && Foot.wardTab.Count == 0);
    }

    private static string Boss(uint id) => BaseDataMgr.instance.GetDataById<SysWildBossVo>(id)!.name;

    private void Reborn(params ushort[] bosses) => Open(() => WildBossMode.Instance.DataUpdateWithParam(WildBossMode.UPDATE_FIELD_BOSS_BORN, bosses.ToList()));

    private void SetOutFor(uint map)
    {
        Click("container/btn_map");
        Click("MapView.World");
        Click(BaseDataMgr.instance.GetMapVo(map)!.name);
        if (IsOpen<MapView>()) Click("MapView/btn_close");
        See("autoRoad/fly");
    }

    private sealed class Whenever(Notice id, HashSet<Notice> due) : NoticeButton(id)
    {
        protected override bool IsWanted => due.Contains(Id);

        protected override void Open() { }
    }
}
