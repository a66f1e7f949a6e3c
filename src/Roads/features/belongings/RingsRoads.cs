using Lanternvale.ProtocolMirror;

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
        Click("btn_go", beside: "Book a wedding");
        Opened<NpcDialogView>(30);
        See("Posy Plum");
    }

    public void A_ring_that_is_put_on_as_the_link_breaks_stays_in_the_list()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_RING);
        Expect(() => Mode.MarryRingList.Count, 2);
        Server.Faults.CutsBefore = static message => message is GoodsInfoMsg_5_1 or GoodsDeleteMsg_5_2;
        Click("btn_adorn");
        Until(static () => !AppNet.main.connected, 5);
        Until(static () => AppNet.main.connected, 20);
        Until(static () => MarryRingMode.IsWorn(Mode.MarryRingList[0].goodsId), 10);
        Wait(2);
        Expect(() => Mode.MarryRingList.Count, 2);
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
