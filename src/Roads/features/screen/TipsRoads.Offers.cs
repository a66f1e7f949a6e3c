namespace Lanternvale.Roads;

// What the use button of the hint does with each kind of item.
public sealed partial class TipsRoads
{
    private const uint
        Bundle = 410003,
        Casket = 410021,
        ChoiceBox = 410022,
        NightChest = 410006,
        NightKey = 410007,
        Sliver = 420005,
        Pass = 410023,
        Pennant = 610000,
        MoonCard = 901001,
        Sunrise = 100136,
        Potion = 100126,
        Cellars = 20011;

    public void An_offer_that_cannot_be_taken_says_why_and_changes_nothing()
    {
        AsBeginner();
        foreach (var (item, why) in (ReadOnlySpan<(uint, string)>)[(Bundle, "10"), (Pennant, "GoodsDetailView_600")])
        {
            UseOffered(item);
            Toast(why);
            Closed<GoodsMindUseView>();
            Expect(() => Hero.Count(item) == 1);
        }

        Hero.Give(Item(NightChest));
        Dead("GoodsMindUseView/btn_use");
        Hero.Give(Item(NightKey));
        Click("GoodsMindUseView/btn_use");
        Expect(() => Hero.Count(NightChest) == 0);

        Hero.Give(Item(NightKey), Item(NightChest, 2)); // as many as there are keys
        Click("GoodsMindUseView/btn_use");
        Expect(() => Hero.Count(NightChest), 1);
    }

    public void Whoever_wants_no_reminders_gets_none()
    {
        AsBeginner();
        Hero.Give(Item(Casket));
        Click("GoodsMindUseView/check");
        Click("GoodsMindUseView/btn_close");
        Closed<GoodsMindUseView>();
        Hero.Give(Item(ChoiceBox));
        Wait(1);
        Closed<GoodsMindUseView>();
    }

    public void An_offer_stays_out_of_a_dungeon()
    {
        AsVeteran();
        Hero.Give(Item(Casket));
        See("GoodsMindUseView/btn_use");
        Open(static () => MapMode.Instance.changeScene(Cellars));
        Arrive(Cellars);
        Gone("GoodsMindUseView/btn_use");
        Hero.SendTo(new PracticeServer.Map.Spot(Hero.Town));
        Arrive(Hero.Town);
        Opened<CopyView>().CloseView();
        See("GoodsMindUseView/btn_use");
    }

    public void Quick_presses_put_one_offer_away_after_the_other()
    {
        AsBeginner();
        Hero.Give(Item(Casket), Item(ChoiceBox));
        DoubleClick("GoodsMindUseView/btn_close");
        Closed<GoodsMindUseView>();
    }

    public void An_offer_makes_way_for_what_the_player_opens()
    {
        AsBeginner();
        Hero.Give(Item(Casket));
        Opened<GoodsMindUseView>();
        Stays(() => Questions.Current, () => Press(Key.Back)); // he has not seen it come
        See("GoodsMindUseView/btn_use");
        Open<GoodsView>();
        Gone("GoodsMindUseView/btn_use");
        Wait(11);
        Press(Key.Back);
        See("GoodsMindUseView/btn_use");
    }

    public void An_offered_casket_asks_before_it_takes_diamonds()
    {
        AsBeginner(stage: static hero => hero.Give(Diamonds(60)));
        UseOffered(Casket);
        Station("asked");
        Cancel();
        NotSent("5_3");
        Click("GoodsMindUseView/btn_use");
        Wait(11); // the card goes, its question stays
        Falls(() => Me.diamond, () => Confirm("50 diamonds"));
        Closed<GoodsMindUseView>();

        Hero.Give(Diamonds(100));
        UseOffered(Casket, 2);
        Falls(() => Me.diamond, () => Confirm("100 diamonds"));
        Expect(() => Hero.Count(Casket), 0);
    }

    public void Offered_fragments_make_no_more_than_they_can()
    {
        AsVeteran();
        UseOffered(Sliver, 12);
        Sent("5_8");
        Expect(() => Hero.Count(Sliver) == 2);
    }

    public void Offers_lead_to_their_own_panels()
    {
        AsBeginner();
        UseOffered(ChoiceBox);
        Opened<SelectGiftView>().CloseView();
        UseOffered(Pass);
        Opened<SystemSettingView>();
        NotSent("5_3");
        Closed<GoodsMindUseView>();
        ViewManager.CloseAllView(force: false);
        UseOffered(MoonCard);
        Sent("5_31");
    }

    public void An_offered_healing_is_kept_by_the_healthy_and_a_potion_is_drunk()
    {
        AsBeginner(map: 10001, level: 15, stage: static hero => hero.Give(Item(Sunrise), Item(Potion)));
        Use(Sunrise);
        NotSent("5_3");
        Use(Potion);
        Sent("13_31");

        void Use(uint kind)
        {
            Open(() => GoodsMindUseView.Instance.OpenView(GoodsMode.Instance.GetPGoodsByGoodsId(kind)!));
            Click("GoodsMindUseView/btn_use");
            Closed<GoodsMindUseView>();
        }
    }

    private void UseOffered(uint item, int count = 1)
    {
        Hero.Give(Item(item, count));
        Reads("GoodsMindUseView/name", GoodsNames.Plain(item));
        Click("GoodsMindUseView/btn_use");
    }
}
