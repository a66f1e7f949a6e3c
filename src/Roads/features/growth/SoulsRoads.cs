namespace Lanternvale.Roads;

public sealed class SoulsRoads : Road
{
    public void A_soul_grows_turns_into_another_and_is_moved()
    {
        AsVeteran();
        Open<AlchemyView>();
        Click("ckb_soul");
        Reads("iconnow/namelabel", "Ember Soul+4");
        Station("souls");
        Rises(() => SoulMode.Instance.GetFightPoint(1), () => Click("btn_SoulUp"));
        Reads("btn_SoulUp/label", "SoulView_1600");
        Reads("iconup/namelabel", "Blaze Soul+1");
        Rises(() => Me.fightPoint, () => Click("btn_SoulUp"));
        Reads("iconnow/namelabel", "Blaze Soul+1");

        Drag("hole0/icon", "hole1/icon");
        Toast("SoulItem_500");
        Drag("hole0/icon", "hole7/icon");
        Reads("hole7/lv", "Lv.1");
        Reads("hole0/lv", "socket");
        Click("hole2/icon");
        Reads("iconnow/namelabel", "Stone Soul");
        Hold("hunjingsprite");
        Opened<GoodsTipsView>();
        Release();
        Closed<GoodsTipsView>();

        Click("SimpleEquipList/3");
        Reads("iconnow/namelabel", "Stone Soul+1");
        Drag("hole0/icon", "hole7/icon");
        Reads("hole7/lv", "Lv.1");
        Click("SimpleEquipList/1");
        Reads("iconnow/namelabel", "Oak Soul");
        Click("SimpleEquipList/3");
        Reads("iconnow/namelabel", "Mist Soul");
    }

    public void A_soul_that_rose_as_the_link_broke_shows_its_level()
    {
        AsVeteran();
        Open<AlchemyView>();
        Click("ckb_soul");
        Reads("iconnow/namelabel", "Ember Soul+4");
        LoseAnswer<SoulInfoMsg_81_1>(() => Click("btn_SoulUp"));
        Reads("iconnow/namelabel", "Ember Soul+5");
    }

    public void A_new_level_opens_holes_on_the_open_page()
    {
        AsBeginner(level: 60);
        Open(() => AlchemyView.Instance.OpenAt(AlchemyView.NAVIGATION_TYPE.NAV_SOUL));
        See("hole4/suo");
        Hero.SetLevel(130);
        Gone("hole4/suo");
        Drag("hole0/icon", "hole7/icon");
        Reads("hole7/lv", "Lv.1");
    }

    public void A_level_without_a_price_cannot_be_left()
    {
        AsVeteran();
        Open(() => AlchemyView.Instance.OpenAt(AlchemyView.NAVIGATION_TYPE.NAV_SOUL));
        Reads("iconnow/namelabel", "Ember Soul+4");
        var row = SoulMode.RowOf(SoulView.Instance.ClickSoulData)!;
        var prices = row.cost;
        try
        {
            row.cost = prices[..3];
            Click("hole0/icon");
            Gone("hunjing");
            Click("btn_SoulUp");
            NotSent("81_16");
        }
        finally { row.cost = prices; }
    }

    /// <summary>Only scripts have slots of the soul bag, so a hole stands in for one.</summary>
    public void A_soul_from_the_bag_is_eaten_or_combined_after_a_question()
    {
        AsVeteran(stage: static hero => SoulRules.At(hero, 1)[0] = new() { id = 900, soulId = SoulRules.Blaze, lvl = 10, pos = 1 });
        Open(() => AlchemyView.Instance.OpenAt(AlchemyView.NAVIGATION_TYPE.NAV_SOUL));
        Offer(level: 9);
        Station("eat");
        Cancel("Lv.9");
        NotSent("81_4");
        Offer(level: 9);
        Confirm("Lv.9");
        Sent("81_4");
        Offer(level: 11);
        Toast("SoulItem_800");
        Offer(level: 10);
        Station("combine");
        Confirm("Lv.10");
        Sent("81_14");

        void Offer(byte level)
        {
            var slot = Find<SoulItem>("hole1");
            slot.Init(slot.Object, new() { id = 901, soulId = SoulRules.Blaze, lvl = level, pos = 1 }, SoulRepos.bag);
            Drag("hole1/icon", "hole0/icon");
        }
    }

    public void Holes_open_with_the_level_and_crystals_are_needed()
    {
        AsBeginner(level: 60, stage: hero =>
        {
            SoulRules.At(hero, 1).Clear();
            SoulRules.At(hero, 1).Add(new() { id = 1, soulId = SoulRules.Blaze, lvl = 10, pos = 1 });
        });
        Open(() => AlchemyView.Instance.OpenAt(AlchemyView.NAVIGATION_TYPE.NAV_SOUL));
        See("upshow/none");
        Gone("hole3/suo");
        See("hole4/suo");
        Station("locked");
        Drag("hole0/icon", "hole4/icon");
        NotSent("81_3");

        Drag("hole0/icon", "hole3/icon");
        Reads("hole3/lv", "Lv.10");
        AlchemyView.Instance.CloseView();
        Open(() => AlchemyView.Instance.OpenAt(AlchemyView.NAVIGATION_TYPE.NAV_SOUL));
        See("unchosen");
        Gone("btn_SoulUp");
        Station("first hole empty");
        Click("hole1/icon");
        Click("btn_SoulUp");
        Toast("SoulView_1400");
        See("Crystal Fields");
        NotSent("81_16");
    }
}
