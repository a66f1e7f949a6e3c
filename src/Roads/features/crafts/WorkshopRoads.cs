namespace Lanternvale.Roads;

/// <summary>What the roads through the crafts share.</summary>
public abstract class CraftRoad : Road
{
    protected const uint
        Whetstone = 100001,
        Dust = 113758,
        Cloth = 100012,
        SkyCoat = 23103,
        Boots = 22008;

    protected static PEquipPos Weapon => RoleMode.Instance.GetEquipPos(1)!;

    protected void OpenWorkshop(string? tab = null)
    {
        ClickInMenu("btn_lianbaolu");
        if (tab != null) Click(tab);
        Opened<SimpleEquipList>();
    }

    /// <summary>In the picker.</summary>
    protected void Pick(uint goodsId)
    {
        Expect(() => SimpleBagView.Instance.CurList?.Exists(goods => goods.goodsId == goodsId) == true);
        Click($"equipList/grid/{SimpleBagView.Instance.CurList!.FindIndex(goods => goods.goodsId == goodsId)}");
    }
}

public sealed class WorkshopRoads : CraftRoad
{
    public void A_locked_tab_springs_back_and_the_last_one_is_remembered()
    {
        AsVeteran(level: 25);
        OpenWorkshop("chb_menu_Fuwen");
        Click("chb_menu_refine");
        Toast("30");
        Opened<GemView>();
        Click("btn_close");
        Closed<SimpleEquipList>();
        Open<AlchemyView>();
        Opened<GemView>();
    }

    public void The_bubbles_lead_to_what_can_be_improved()
    {
        AsVeteran(stage: static hero => hero.Outfit[0].refine = 0);
        Hero.Give(Gold(600_000), Item(Dust, 20));
        Follow<StrengthenView>("StrengthenTips", "Alchemy");
        Follow<GemView>("GemTips", "Alchemy");
        Follow<RefineView>("RefineTips", "Alchemy");
        Follow<ComposeView>("EquipCompoundTips", "Identify");
        Follow<ForgingView>("ForGingTips", "Identify");

        void Follow<V>(string bubble, string window) where V : BaseView<V>, new()
        {
            if (!IsShown("qipao/ground")) Click("btn_qipao");
            Click(bubble);
            Opened<V>();
            Click($"{window}/btn_close");
            Closed<V>();
        }
    }

    public void With_nothing_worn_no_craft_sends_anything()
    {
        AsVeteran();
        RoleMode.Instance.equipList.Clear();
        OpenWorkshop();
        See("EquipmentIntensify/bare");
        Click("chb_menu_Fuwen");
        Station("no gems without a piece");
        Click("btn_onekey_inset");
        Toast("GemView_400");
        NotSent("14_24");
        Click("chb_menu_xilian");
        See("Polish/bare");
        Click("chb_menu_refine");
        See("Refine/bare");
        Station("nothing to refine");
    }

    public void The_whole_outfit_is_summed_up()
    {
        AsVeteran(stage: static hero => (hero.Outfit[0].grade, hero.Outfit[4].grade) = (1, 2));
        Open(static () => EquipTargetView.Instance.OpenView(EquipTargetView.TargetType.Strength));
        Reads("total", "in all: 3");
        Station("target");
    }

    private static void Opens(SimpleBagView view) => view.OpenView(BareHost(), SimpleBagState.BAG_STAR_BODY, null, static _ => true);

    private static void Opens(EquipTargetView view) => view.OpenView(EquipTargetView.TargetType.Strength);
}
