using static Lanternvale.PracticeServer.Rules.BottleRules;

namespace Lanternvale.Roads;

public sealed class BottlesRoads : FightingRoad
{
    private static ulong Health => HpMpFlowMode.Instance.GetRecoverInfo(HpMpFlowMode.HpBottle)!.n;

    public void Pouring_fills_a_bottle_and_wastes_nothing()
    {
        AsVeteran(stage: static hero => hero.Record<Bottles>().Health = Capacity - 250);
        Click("hpmp");
        Reads("HP/hpprogress/lnum", "2750% / 3000%");
        Click("HP/numSelect/btn_decrease");
        Reads("HP/numSelect/use_count", "1/20");
        Rises(() => Find<Sprite>("HP/hpprogress").FillAmount, () => Click("HP/numSelect/btn_use"));
        for (var i = 0; i < 4; i++) Click("HP/numSelect/btn_increase");
        Reads("HP/numSelect/use_count", "5/19");
        Click($"MP/items/{HpMpFlowMode.mpgoods2}");
        Reads("MP/numSelect/use_count", "1/5");
        Station("bottles");
        Press(Key.Back);
        Click("hpmp");
        Reads("HP/numSelect/use_count", "5/19");
        Reads("MP/numSelect/use_count", "1/5");
        Click("HP/numSelect/btn_use");
        Reads("HP/numSelect/use_count", "1/17");
        Expect(() => Health, Capacity);
        Click("HP/numSelect/btn_use");
        Toast("HpMpFlowView_200");
        NotSent("5_4");

        Click($"HP/items/{HpMpFlowMode.hpgoods2}");
        Click("HP/numSelect/btn_increase");
        Opened<GoodsGuideToGetView>();
    }

    public void A_stack_that_is_poured_from_the_bag_keeps_what_finds_no_room()
    {
        AsVeteran(stage: static hero => hero.Record<Bottles>().Health = Capacity - 250);
        ClickInBag(HpMpFlowMode.hpgoods1);
        See("btn_use");
        Gone("btn_sell"); // there is nothing to look into
        Click("btn_use");
        Expect(() => (Health, InBag(HpMpFlowMode.hpgoods1)), (Capacity, 17));
    }

    public void Sips_heal_on_both_sides_until_the_bottle_is_dry_and_says_so_once()
    {
        AsBeginner(map: Meadow, level: 20, stage: static hero => hero.Record<Bottles>().Health = 4);
        Gone("hpmp/hhhd");
        Hero.Hurt(Hero.Health / 2);
        var wounded = Hero.HealthLeft;
        Until(() => Hero.Record<Bottles>().Health == 0, seconds: 8);
        Expect(() => Hero.HealthLeft > wounded && Health == 0);
        See("hpmp/hhhd");
        Click("tips/HpMpNull");
        Opened<HpMpFlowView>();
        Station("dry");
        Click("btn_go", beside: "The Pedlar's Cart"); // for gold
        See("Cherry Cordial");
        Opened<ShopView>().CloseView();
        Click("hpmp");
        Click("btn_set");
        Opened<SystemSettingNewView>();
        See("OnhookSettingView.Drink");
        Expect(() => !HpMpFlowMode.Instance.ShowBottomTips);

        SystemSettingMode.Instance.AutoBuyHp = true;
        GoodsMode.Instance.capacity = 0;
        Wait(2);
        NotSent("5_19"); // nobody hears each second that the bag is full
        Hero.Give(Item(HpMpFlowMode.hpgoods1, 2));
        Expect(() => Health > 100); // poured without being asked
    }
}
