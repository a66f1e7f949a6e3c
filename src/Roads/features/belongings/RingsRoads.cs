namespace Lanternvale.Roads;

public sealed class RingsRoads : Road
{
    private const uint Grit = GoodsConst.LOVE_STRENGTH_STONE;

    private static MarryRingMode Mode => MarryRingMode.Instance;

    public void A_ring_is_worn_and_trained()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_RING);
        Click("grid/1");
        Wear(RingRules.OneUmbrella);
        Rises(() => Find<ProgressBar>("basePro/slider").Value, () => Click("btn_train"));
        Reads("itemNum", "38/2");
        Station("trained");

        Click("grid/1");
        Wear(RingRules.TwoDoors);
        Expect(() => Mode.MarryRingList.Count, 2);
        Click("btn_auto");
        Until(() => Mode.CheckRingStrengthFull(Mode.MarryRingList[0], null), 20);
        Click("grid/0");
        See("max");
        Gone("btn_train");
        Station("full");

        Click("grid/2");
        Gone("btn_adorn");
        Station("not owned");
        Click("btn_get");
        Opened<GoodsGuideToGetView>();
    }

    public void Missing_stones_stop_the_training_or_are_bought()
    {
        AsVeteran(stage: static hero => hero.Set(Grit, 3));
        Open(UIGuideConst.UI_LOVERING);
        Click("btn_auto");
        Reads("itemNum", "0/1");
        See("btn_train");

        Click("tog_auto");
        Click("btn_auto");
        Rises(() => Find<ProgressBar>("basePro/slider").Value, () => Confirm("Hearthstone Grit"));
        Cancel();
        See("btn_train");

        Click("tog_auto");
        Click("btn_auto");
        Opened<GoodsGuideToGetView>();
        NotSent("14_43");
    }

    private void Wear(uint kind)
    {
        Click("btn_adorn");
        Expect(() => MarryRingMode.IsWorn(kind) && Mode.MarryRingList[0].goodsId == kind);
        See("grid/0/use");
        Gone("btn_adorn");
    }

    private static void Opens(LoveRingView _) => MarryLifeView.Instance.OpenDetailView(NAVIGATION_TYPE.NAV_Ring);
}
