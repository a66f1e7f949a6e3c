namespace Lanternvale.Roads;

[Spared("OtherEquipList", Because = "it is a part of OtherInfoView, and pressed with that")]
public sealed class RoleInfoRoads : Road
{
    public void A_tap_in_town_leads_to_the_other_players_sheet()
    {
        AsVeteran();
        var odette = Cast["Odette"];
        Until(() => AppMap.Instance.GetPlayer(odette.Id) is { isCreatedModeSucced: true });
        TapAsInACity(AppMap.Instance.GetPlayer(odette.Id)!);
        Reads("window/name", "Odette Quill");
        Station("card");
        Click("btn_xiangxi");
        Closed<SeeOtherInfoAlert>();
        Opened<OtherInfoView>();
        Reads("info/lover", "Corin Vale");
        Reads("info/fml", "Night Readers");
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

    public void The_menu_knows_strangers_from_oneself()
    {
        AsVeteran();
        PlayerMenuView.Instance.OpenView(Me.Id, "Rowan");
        Closed<PlayerMenuView>();
        Open(() => OtherInfoView.Instance.OpenView(Me.Id));
        Opened<RoleView>().CloseView();
        NotSent("3_3");

        Open(() => PlayerMenuView.Instance.OpenView(Cast["Hesper"].Id, "Hesper Lake"));
        Station("menu");
        Click("btn_xiangxi");
        Closed<PlayerMenuView>();
        Reads("name/lvl", "1 × reborn, level 10");
        Click("btn_close");

        Open(() => PlayerMenuView.Instance.OpenView(77, "Nobody"));
        Click("btn_xiangxi");
        Refused(No.SuchPerson);
        Closed<OtherInfoView>();
    }

    /// <summary>The card is for maps without fights, and the town is none.</summary>
    private void TapAsInACity(PlayerDisplay player)
    {
        (player.Controller as ActionControler)!.StopWalk(false);
        player.Pos(Here.X + 2, Here.Z);
        var map = MapParser.Instance.MapVo!;
        var type = map.type;
        map.type = MapTypeConst.CITY_MAP;
        try { Tap(player); }
        finally { map.type = type; }
    }

    private void Opens(OtherInfoView view) => view.OpenView(Cast["Odette"].Id);

    private void Opens(PlayerMenuView view) => view.OpenView(Cast["Odette"].Id, "Odette Quill");

    private static void Opens(SeeOtherInfoAlert view) => view.OpenView(new PlayerVo { Id = Cast.FirstId, Name = "Odette Quill", job = 2, Level = 162, vip = 6 });
}
