namespace Lanternvale.Roads;

[Spared("OtherEquipList", Because = "it is a part of OtherInfoView, and pressed with that")]
public sealed class RoleInfoRoads : Road
{
    private const uint GullRock = 11111, FlyShoe = 100240;

    public void The_menu_on_a_players_head_leads_to_the_sheet()
    {
        AsVeteran();
        var odette = Cast["Odette"];
        TapOn(odette);
        Closed<SeeOtherInfoAlert>(); // the card is for cities, and one may fight in the town
        Click("btn_Otherhead");
        Click("btn_xiangxi");
        Opened<OtherInfoView>();
        Reads("info/lover", "Corin");
        Reads("info/fml", "Readers");
        Reads("info/medal", "Brass Candle");
        Until(() => Find<Picture>("RoleAvatarImg") is { Enabled: true, Texture: not null });
        Wait(1);
        Station("sheet");
        Click("Background/left/1");
        Opened<EquiptTipsView>();
        Station("weapon");
        EquiptTipsView.Instance.CloseView();
        Click("Background/left/12");
        Opened<MedalTips>().CloseView();
        Click("function/right");
        Reads("baseAttr/1", $"{odette.Health}");
        Station("attributes");

        // Nothing of her stays when the window turns to somebody plainer.
        Click("function/left");
        Open(() => OtherInfoView.Instance.OpenView(Cast["Rusk"].Id));
        Reads("rname", "Rusk");
        See("left/12/place");
        Expect(() => !Find<Picture>("RoleAvatarImg").Enabled);
        Gone("fml/btn");
        Wait(1);
        Station("plainer");
        Click("btn_close");
        Closed<OtherEquipList>();
    }

    public void A_tap_in_a_city_shows_a_card()
    {
        AsVeteran(stage: static hero => hero.Give(Item(FlyShoe)));
        Click("container/btn_map");
        Click("toggleWorld");
        Click("worldMap/3/fly");
        Arrive(GullRock);
        TapOn(Cast["Clem"]);
        Reads("window/name", "Clem");
        Station("card");
        Rises(static () => Here.X, () => Hold(Key.D, 0.5f)); // the hero is in sight beside it
        Click("window/btn_xiangxi");
        Closed<SeeOtherInfoAlert>();
        Reads("rname", "Clem");
        Click("btn_close");

        var landing = MapParser.Instance.mapDataVo!.transfers.Single();
        WalkTo(new(landing.x, 0, landing.z), near: 0.4f);
        Arrive(Hero.Town);
        Expect(() => !IsShown("btn_Otherhead"));
    }

    public void A_friendship_is_asked_for_and_ended_on_the_sheet()
    {
        AsVeteran();
        var tobias = Cast["Tobias"];
        Open(() => PlayerMenuView.Instance.OpenView(tobias.Id, tobias.Name));
        Click("btn_add");
        Toast("PlayerMenuView_100");
        NotSent("7_2");
        Click("btn_xiangxi");
        Reads("btn_ly", "OtherPropertyView.Unfriend");
        Click("btn_ly");
        Confirm("Tobias");
        Closed<OtherInfoView>();
        Expect(() => FriendMode.Instance.findFriend(tobias.Id) == null);

        Open(() => OtherInfoView.Instance.OpenView(tobias.Id));
        Reads("btn_ly", "PlayerActions.Befriend");
        Click("btn_ly");
        Toast("FriendControl.Accept");
        Reads("btn_ly", "OtherPropertyView.Unfriend");
        Click("btn_close");

        Open(() => PlayerMenuView.Instance.OpenView(Cast["Juniper"].Id, "Juniper"));
        Click("btn_add");
        Sent("7_2");
        Closed<PlayerMenuView>();
        Open(() => PlayerMenuView.Instance.OpenView(tobias.Id, tobias.Name));
        Click("btn_siliao");
        Reads("FriendView/right/name", tobias.Name);
    }

    public void Nobody_ends_the_friendship_with_the_own_partner()
    {
        AsVeteran(stage: static hero => hero.Couple(hero.World.Cast["Maeve"], LoveState.Married));
        Open(() => OtherInfoView.Instance.OpenView(Cast["Maeve"].Id));
        Click("btn_ly");
        Confirm("Maeve");
        Refused(FriendRules.Together);
        Expect(() => Hero.Intimacy() > 0);
    }

    public void The_menu_knows_strangers_from_oneself()
    {
        AsVeteran();
        PlayerMenuView.Instance.OpenView(Me.Id, "Rowan");
        Closed<PlayerMenuView>();
        Open(() => OtherInfoView.Instance.OpenView(Me.Id));
        Opened<RoleView>().CloseView();
        NotSent("3_3");

        Open(() => PlayerMenuView.Instance.OpenView(Cast["Hesper"].Id, "Hesper"));
        Station("menu");
        Click("btn_xiangxi");
        Closed<PlayerMenuView>();
        Reads("name/lvl", "1 × reborn, level 10");
        Click("btn_close");

        Open(() => PlayerMenuView.Instance.OpenView(Cast["Odette"].Id, "Odette"));
        Click("btn_add");
        Toast("PlayerMenuView_100");
        NotSent("7_2");
        Open(() => PlayerMenuView.Instance.OpenView(Cast["Rusk"].Id, "Rusk"));
        Click("btn_add");
        Sent("7_2");
        Open(() => PlayerMenuView.Instance.OpenView(Cast["Rusk"].Id, "Rusk"));
        Click("btn_siliao");
        Reads("FriendView/right/name", "Rusk");
        ViewManager.CloseAllView(force: false);

        Open(() => PlayerMenuView.Instance.OpenView(77, "Nobody"));
        Click("btn_xiangxi");
        Refused(No.SuchPerson);
        Closed<OtherInfoView>();
    }

    private void TapOn(Hero other)
    {
        Until(() => AppMap.Instance.GetPlayer(other.Id) is { isCreatedModeSucced: true });
        var player = AppMap.Instance.GetPlayer(other.Id)!;
        (player.Controller as ActionControler)!.StopWalk(false);
        player.Pos(Here.X + 2, Here.Z);
        Tap(player);
    }

    private void Opens(OtherInfoView view) => view.OpenView(Cast["Odette"].Id);

    private void Opens(PlayerMenuView view) => view.OpenView(Cast["Odette"].Id, "Odette");

    private static void Opens(SeeOtherInfoAlert view) => view.OpenView(new PlayerVo { Id = Cast.FirstId, Name = "Odette", job = 2, Level = 162, vip = 6 });
}
