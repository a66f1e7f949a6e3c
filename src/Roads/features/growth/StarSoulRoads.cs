namespace Lanternvale.Roads;

[Excused("SoulStarMode.equipInfos is lost", Because = "it is a cache, which a refusal drops so that the board is filled again")]
[Excused("SoulStarView/panel1/work/btn_emb is lost: SoulStarView/", Because = "the souls on the board are drawn by whichever buttons are free")]
public sealed class StarSoulRoads : Road
{
    private const byte Weapon = 1;
    private const int Inlay = UIGuideConst.UI_SOUL_STREN, Strengthen = UIGuideConst.UI_SOUL_REFINE;

    private static SoulStarMode Mode => SoulStarMode.Instance;
    private static PEquipPos Board => RoleMode.Instance.GetEquipPos(Weapon)!;
    private static PStarSoul Chosen => SoulStarView.Instance.curSelectItem!.GoodsInfo!.starSoul[0];

    public void Souls_are_set_moved_and_taken_out()
    {
        AsVeteran();
        Open(Inlay);
        Reads("attrsPanel1/line0/text", "Mana：400");
        Station("inlay");

        Click("rightList/item1");
        Station("tip");
        Rises(() => Me.fightPoint, () => Click("used"));
        Reads("attrsPanel1/line2/text", "100");
        Expect(() => Board.equipStarSoul[^1].pos, 2);

        Drag("soul/button0/cell0", 0, -61);
        Expect(() => Board.equipStarSoul[0].pos, 4);
        Drag("soul/button0/cell0", 116, 0);
        NotSent("14_56");
        Closed<SoulStarTipsView>();

        Click("soul/button0/cell0");
        Click("used");
        Expect(() => Board.equipStarSoul.Count, 2);
        Click("btn_emb");
        Until(() => Board.equipStarSoul.Count > 3);
        Wait(1);
        Station("filled");
        Click("rightList/item6");
        Click("used");
        Toast("SoulStarView_300");
        NotSent("14_52");

        Click("funtion/2");
        See("attrsPanel1_none");
        Station("empty");
        Click("btn_get");
        Opened<GoodsGuideToGetView>();
    }

    public void A_locked_soul_is_still_locked_when_it_is_taken_out()
    {
        AsVeteran(stage: static hero => hero.Record<StarSoulRules.Locks>().Souls = [.. hero.Outfit[0].equipStarSoul.Select(static soul => soul.id)]);
        Open(Inlay);
        Click("soul/button0/cell0");
        Click("used");
        Expect(() => Board.equipStarSoul.Count, 1);
        Expect(() => Hero.Goods[GoodsConst.REPOS_SOUL][^1].starSoul[0].isLocked);
    }

    public void A_refused_move_puts_the_soul_back()
    {
        AsVeteran();
        Open(Inlay);
        See("soul/button0");
        Hero.Outfit[0].equipStarSoul[1].pos = 1;
        Drag("soul/button0/cell0", 58, 0);
        Refused(StarSoulRules.NoCells);
        Expect(() => Find<Soul_Button>("soul/button0").pos, 1);
    }

    public void Spare_souls_raise_a_place()
    {
        AsVeteran(stage: hero => hero.Goods[GoodsConst.REPOS_SOUL][^9].starSoul[0].isLocked = true);
        Open(Strengthen);
        Click("btn_tupo");
        Toast("SoulStarStren_100");
        Click("rightList/item1");
        Toast("SoulStarView_200");
        Hold("rightList/item2", 1);
        Gone("item2/selectIcon");
        Click("rightList/item2");
        Reads("work/money", "1000");

        Click("btn_starSelect");
        Click("SoulStarStren_300");
        Station("filter");
        Click("colorView/btn_close");
        Click("btn_oneKey");
        Reads("work/money", "10000");
        Reads("progress/value", "120/40");
        Reads("grade", "Lv.2(+7%)");
        Station("chosen");
        Click("btn_tupo");
        Reads("lvl1", "Lv.2");
        Expect(() => Mode.listCount, 7);
        Until(() => Math.Abs(Find<ProgressBar>("progress").Value - 0.15f) < 0.001f);
    }

    public void A_place_takes_no_more_souls_than_its_last_level_needs()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Outfit[0].starSoulLvl = 18;
            hero.Outfit[0].starSoulExp = 2019;
        });
        Open(Strengthen);
        Click("rightList/item2");
        Click("rightList/item3");
        Toast("SoulStarView_100");
        Click("btn_tupo");
        Reads("lvl1", "Lv.19");
        Expect(() => Text("progress/value"), "");
    }

    public void Refining_shrinks_a_soul_to_one_cell()
    {
        AsVeteran();
        ClickInMenu("btn_soulstar");
        Reads("rightList/page", "1/2");
        See("ckb_2/tips");
        Click("btn_cuiLian");
        Toast("SoulStarRefine_300");
        Click("btnLeft");
        Reads("rightList/page", "2/2");
        Click("btn_filterstar");
        Station("kinds");
        Click("SoulStarMode_600");
        Reads("soulName", "Lv.1 Bright Wick Star");
        Click("btn_lock");
        See("item1/lock");
        Reads("btn_lock/label", "SoulStarRefine_700");
        Station("refine");

        Click("btn_autocuiLian");
        Gone("btn_cuiLian");
        Until(() => Chosen.smeltLvl == 5);
        Toast("SoulStarRefine_300");
        See("btn_cuiLian");
        Expect(() => Find<Soul_Button>("soul/button0").getLevel(), 5);
        Station("refined");
    }

    public void Missing_sand_is_looked_for_or_bought()
    {
        AsVeteran(stage: hero => hero.Pay(Item(StarSoulRules.Sand, 60)));
        Open(UIGuideConst.UI_SOUL_STAR);
        Click("rightList/item7");
        Click("btn_autocuiLian");
        Toast("SoulStarRefine_400");
        Click("autoBuy");
        Click("btn_cuiLian");
        Falls(() => Me.bindingDiamond, () => Confirm("Star Sand"));
        Click("autoBuy");
        Click("btn_cuiLian");
        Opened<GoodsGuideToGetView>();
    }

    public void Enchanting_replaces_attributes_until_the_ink_is_gone()
    {
        AsVeteran();
        Open(UIGuideConst.UI_SOUL_FUMO);
        See("item1/equiped");
        Gone("btn_lock");
        Reads("nextBaseAttr", "SoulStarRefine_100");
        List<PEquipAppraise> before = [.. Chosen.smeltAttr];
        Click("btn_autofumo");
        Until(() => !Chosen.smeltAttr.SequenceEqual(before));
        See("btn_fumo");
        Stays(() => Me.gold, () => Wait(1));

        Click("btn_colorSelect");
        Click("SoulStarFumo_2400");
        Station("colours");
        Click("colorView/btn_close");
        Click("autoReplace");
        Click("btn_autofumo");
        Until(() => Hero.Count(StarSoulRules.Ink) == 0);
        Toast("SoulStarFumo_1200");
        Station("enchant");
    }

    public void Carving_ends_at_the_finest_finish()
    {
        AsVeteran(stage: hero => hero.Give(Item(StarSoulRules.Chisel, 100)));
        Open(UIGuideConst.UI_SOUL_CARVE);
        Reads("curBaseAttr", "400");
        Station("carve");
        Click("btn_autocarve");
        Until(() => Chosen.carveColor == Mode.MaxCarveColor);
        Toast("SoulStarCarve_300");
        Reads("soulName", "Flawless");
        Reads("curBaseAttr", "600");
        Click("btn_carve");
        Toast("SoulStarCarve_600");
        Station("flawless");

        Click("rightList/item2");
        Click("btn_carve");
        Until(() => Chosen.carveColor > 0);
        Click("ckb_1");
        Reads("attrsPanel1/line0/text", "600");
        See("soul/30048");
    }

    public void A_soul_without_a_price_cannot_be_carved()
    {
        AsVeteran();
        var row = SoulStarMode.CarveRow(1)!;
        var prices = row.cost;
        try
        {
            row.cost = [];
            Open(UIGuideConst.UI_SOUL_CARVE);
            Dead("btn_carve");
            Dead("btn_autocarve");
            Gone("infoPanel/bottom");
        }
        finally { row.cost = prices; }
        Click("rightList/item2");
        Click("btn_carve");
        Sent("14_58");
    }

    public void Only_places_in_which_something_is_worn_have_a_board()
    {
        AsBeginner(level: 45, stage: hero => hero.Give(Item(GoodsConst.SOULSTAR)));
        Open(UIGuideConst.UI_SOUL_STAR);
        See("panel2/none");
        Station("no souls");
        Click("panel2/btn_get");
        Opened<GoodsGuideToGetView>();
        Click("GoodsGuideToGetView/btn_close");
        GoodsControl.Instance.UseGoods(Hero.Goods.InBag.First(static goods => goods.goodsId == GoodsConst.SOULSTAR).id);
        Reads("soulName", "Lv.1");
        Click("ckb_1");
        See("funtion/0");
        Gone("funtion/1");
        Hero.Goods.Remove(Hero.Goods.WornAt(Weapon)!);
        Until(() => Mode.getEquipPos().Count == 0);
        Click("ckb_3");
        See("bare");
        Click("rightList/item1");
        Toast("SoulStarView_100");
    }
}
