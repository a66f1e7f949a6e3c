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
        Reads("hole0/lv", "hole");
        Click("hole2/icon");
        Reads("iconnow/namelabel", "Stone Soul");
        Hold("hunjingsprite");
        Opened<GoodsTipsView>();
        Release();
        Closed<GoodsTipsView>();

        Click("SimpleEquipList/3");
        Reads("iconnow/namelabel", "Stone Soul+1");
        Drag("hole0/icon", "hole4/icon");
        Reads("hole4/lv", "Lv.1");
        Click("SimpleEquipList/1");
        Reads("iconnow/namelabel", "Oak Soul");
        Click("SimpleEquipList/3");
        See("unchosen");
        Gone("btn_SoulUp");
        Station("first hole empty");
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
        Click("hole1/icon");
        Click("btn_SoulUp");
        Toast("SoulView_1400");
        NotSent("81_16");
    }
}
