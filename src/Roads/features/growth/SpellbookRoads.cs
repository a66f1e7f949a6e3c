namespace Lanternvale.Roads;

public sealed class SpellbookRoads : TrackRoad
{
    private const uint Leaf = 500161, Notes = 500164;

    private static SpellbookMode Mode => SpellbookMode.Instance;
    private static SpellbookDisplay? Book => AppMap.Instance.me!.spellbookDisplay;

    public void It_is_claimed_bought_up_taught_and_taken_along()
    {
        AsVeteran(stage: static hero =>
        {
            Forget(hero, "spellbook");
            hero.Set(Leaf, 0);
            hero.Set(Currency.BoundDiamonds, 0);
            hero.Give(Item(Notes));
        });
        See("btn_SpellbookActive/hhhd");
        ClickInMenu("btn_spellbook");
        Gone("btn_FirstDay/diam");
        See("btn_rightthing");
        Station("unclaimed");
        Stays(() => Me.diamond, () => Click("btn_FirstDay"));
        Closed<SpellbookView>();

        ClickInMenu("btn_spellbook");
        Click("ckb_danxuan_gou");
        Click("btn_upauto");
        Cancel();
        Click("btn_upauto");
        Falls(() => Me.diamond, () => ConfirmForGood("Loose Leaf"));
        Until(IsOpen<AdvancetipsView>, 20);
        TakeStageReward(Mode, "stage 2");

        Hero.Set(Currency.Diamonds, 25);
        Click("btn_upauto");
        Refused(No.Diamonds);
        See("btn_up");

        Click("item4");
        Rises(() => Me.Hp, () => Click("use"));
        Reads("use/label", "SkilltipsView_1300");
        Click("close");
        Click("skill/Grid/item");
        Reads("attr/Grid/item", "2%");
        Click("close");

        Click("btn_equip");
        Reads("btn_equip/label", "SpellbookView_200");
        Click("btn_close");
        LowerMenu();
        Hold(Key.D, 2);
        Expect(() => System.Numerics.Vector3.Distance(Book!.Place, AppMap.Instance.me!.Place) < 2);
        Station("following");
    }

    public void A_refused_recall_leaves_the_book_out()
    {
        AsVeteran(stage: static hero => SpellbookTrack.One.Of(hero).Look = 3);
        Expect(() => Book != null);
        Open(UIGuideConst.UI_SPELLBOOK);
        Reads("btn_equip/label", "SpellbookView_200");
        SpellbookTrack.One.Of(Hero).Stage = 0;
        Click("btn_equip");
        Refused(Track.TooEarly);
        Expect(() => Me.spellbookVo?.m_Lvl == 3 && Book != null);
        SpellbookTrack.One.Of(Hero).Stage = 3;
        Click("btn_equip");
        Expect(() => Book == null && Me.spellbookVo == null);
    }

    public void Closing_warns_of_a_wish_that_fades_and_a_no_stops_the_loop()
    {
        AsVeteran(stage: static hero =>
        {
            Place(hero, SpellbookTrack.One, 6);
            hero.Set(Leaf, 900);
        });
        Open(UIGuideConst.UI_SPELLBOOK);
        Click("ckb_danxuan_gou");
        Falls(() => InBag(Leaf), () => Click("btn_upauto"));
        Click("ckb_danxuan_gou");
        See("btn_up");
        Stays(() => InBag(Leaf), () => Wait(1));
        if (Mode.Now is { Wish: 0 }) Falls(() => InBag(Leaf), () => Click("btn_up")); // it stopped just as a star had risen

        Hero.Set(Leaf, 0);
        Click("ckb_danxuan_gou");
        Click("btn_upauto");
        Cancel("Loose Leaf");
        See("btn_up");
        Expect(() => Mode.Now is { Stage: 6, Wish: > 0 });
        Reads("advance/Label", "23:59:");
        Station("fading");
        Click("btn_close");
        Opened<AdvancewishvaluetipsView>();
        Click("use");
        Opened<SpellbookView>();
        for (var stage = 5; stage > 1; stage -= 2)
        {
            Click("btn_leftthing");
            Wait(2);
            Station($"stage-{stage}");
            Click("btn_leftthing");
        }
    }

    private static void Opens(SpellbookSkillTipsView view) => view.OpenView(62611, 1);
}
