namespace Lanternvale.Roads;

public sealed class EquipRebornRoads : CraftRoad
{
    public void Of_two_like_pieces_one_remains()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_REBORN);
        Click("onbag");
        Pick(SkyCoat);
        var wanted = SimpleBagView.Instance.CurList![0].equip[0].appraiseAttr[0].val;
        Pick(SkyCoat);
        Click("Reborn/btn_up");
        Toast("RebornView_600");

        Click("chb_right");
        Station("reforge");
        Click("Reborn/btn_up");
        Opened<EquiptTipsView>();
        var left = GoodsMode.Instance.GetSameGoodsIdListByGoodsId(SkyCoat).Single().equip[0];
        Expect(() => (left.transLvl, left.appraiseAttr[0].val), ((byte)1, wanted));
    }

    public void What_was_used_up_as_the_link_broke_leaves_its_slot()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_REBORN);
        Click("onbag");
        Pick(SkyCoat);
        Pick(SkyCoat);
        Click("chb_right");
        LoseAnswer<SmeltTransMsg_14_19>(() => Click("Reborn/btn_up"));
        Gone("rm2");
    }
}
