namespace Lanternvale.Roads;

public sealed class CatalogueRoads : Road
{
    public void The_book_is_paged_and_filtered_and_a_locked_piece_names_its_level()
    {
        AsVeteran(level: 37);
        Open<GoodsView>();
        Station("door");
        Click("btn_catalogue");
        Reads("0/nameLabel", "Lv.30  Chandler's Locket");
        Gone("equipItemContainer/3");
        Click("allBtn");
        Click("btn_left");
        Reads("pageNumber", "1/2");
        Click("equipItemContainer/11");
        Toast("level 50");
        Station("all");
        Click("btn_right");
        Click("btn_right");
        Reads("pageNumber", "2/2");
        Gone("equipItemContainer/11");
        Click("helmetBtn");
        Reads("pageNumber", "1/1");
        Reads("0/nameLabel", "Cooper's Belt");
        Click("weaponBtn");
        Gone("equipItemContainer/2"); // those of the other callings
    }

    public void A_list_without_pieces_shows_none()
    {
        AsVeteran(level: 75);
        Open<EquipIdentificationView>();
        Click("allBtn");
        Click("recommendBtn");
        See("EquipIdentificationView.none");
        Gone("equipItemContainer/0");
        Click("btn_right");
        Reads("pageNumber", "1/1");
        Click("btn_way");
        Toast("EquipIdentificationView.chooseFirst");
    }

    public void A_source_leads_to_its_dungeon_once_that_is_open()
    {
        AsVeteran();
        Open<EquipIdentificationView>();
        Click("equipItemContainer/0");
        Station("recommended");
        Click("btn_way");
        Station("sources");
        Click("content/22023");
        Toast("EquipIdentificationWayTipsView.copynoopen");
        Click("btn_back");

        AskFor("beltBtn", slot: 1);
        See("EquipIdentificationWayTipsView.none");
        Gone("content/22023");
        Click("btn_back");

        AskFor("weaponBtn", slot: 0);
        Click("content/21011");
        Closed<EquipIdentificationView>();
        Opened<CopyView>();
        Station("dungeon");
    }

    private static void Opens(EquipIdentificationWayTipsView view) => view.setCurrentEquipVo(EquipIndentificationUtil.getFilterAllEquipData()[0]);

    private void AskFor(string category, int slot)
    {
        Click(category);
        Click($"equipItemContainer/{slot}");
        Click("btn_way");
    }
}
