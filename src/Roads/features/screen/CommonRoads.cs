using static com.game.consts.UIGuideConst;

namespace Lanternvale.Roads;

/// <summary>The ways from one feature into another.</summary>
public sealed class CommonRoads : Road
{
    public void Guides_lead_to_panels_that_have_no_button()
    {
        AsVeteran();
        Open(UI_WING_AWAKEN);
        Opened<WingView>().CloseView();
        Open(UI_GUIDE_FABAO_EXP);
        Opened<TrumpExpView>();
    }

    public void The_young_are_not_led_to_a_caravan()
    {
        AsBeginner(level: 12);
        Open(static () => openByUIGuideID2(UI_SILK_ROAD));
        Toast("UIGuideConst_500");
        NotSent("73_1");
    }

    public void A_source_opens_its_feature_on_the_page_that_it_names()
    {
        AsVeteran();
        ClickInMenu("btn_elf");
        Opened<ElfStoreView>();
        Follow(UI_CHAPTER, 2);
        Closed<ElfView>();
        Station("chapter");
        Opened<ChapterView>().CloseView();
        Follow(UI_GUIDE_VIP, 5);
        Reads("model/vip", "5");
    }

    private void Follow(int guide, int page) => Open(() => CommonMode.Instance.OpenGoodsGuidePanel(guide, null, 0, new((uint)guide, 5) { parm1 = page }));
}
