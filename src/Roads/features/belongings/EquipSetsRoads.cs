namespace Lanternvale.Roads;

public sealed class EquipSetsRoads : Road
{
    private const uint RopeBelt = 21007, WardensHood = 22002, BluePole = 37101;

    public void A_spare_set_is_filled_and_emptied_beside_the_one_that_is_worn()
    {
        AsVeteran(stage: hero => hero.Give(Item(RopeBelt, 1, true), Item(WardensHood, 1, true)));
        WalkTo(AppMap.Instance.GetNpcDisplay(NpcIdConst.Identify_Npc)!.GoBase.Transform.Position, near: 3);
        Tap(AppMap.Instance.GetNpcDisplay(NpcIdConst.Identify_Npc));
        Click("Equipment Sets");
        Gone("btn_use");
        Station("main");
        Click("equipList/1");
        Gone("EquipSetView_100");
        EquiptTipsView.Instance.CloseView();

        var power = Hero.Power;
        Click("grid/1");
        Reads("equipList/4/pos", "Equip.Pos7");
        ClickCarried(RopeBelt);
        Click("btn_equip");
        Expect(() => Find<ItemContainer>("equipList/4").GoodsId, RopeBelt);
        ClickCarried(WardensHood);
        Opened<EquiptTipsCompareView>();
        Station("compared");
        Click("btn_equip");
        Expect(() => Find<ItemContainer>("equipList/6").GoodsId, WardensHood);
        Expect(() => Hero.Count(SetRules.FeltHat), 1);
        Expect(() => Hero.Power, power);
        Station("spare");

        Click("btn_atts");
        Reads("txt", $"{PlayerConst.getPropertyNameById(PropertyConst.def_p, false)}：6"); // the belt's and the boots'
        Station("sums");
        Click("attsTips/btn_close");
        Click("btn_suit");
        See("RolePropView_100");
        Station("suit");
        Click("suitTips/btn_close");

        Click("equipList/4");
        Click("EquipSetView_100");
        Expect(() => Hero.Count(RopeBelt), 1);
        Reads("equipList/4/pos", "Equip.Pos7");
        Click("btn_close");
        Opened<RoleView>();
    }

    public void A_set_is_bought_for_diamonds_and_worn_once_there_is_a_weapon_in_it()
    {
        AsVeteran();
        Open(UIGuideConst.UI_EQUIPSETVIEW);
        Expect(() => Find("tab/grid").Children.Count(), 3);
        var diamonds = Hero.Count(Currency.Diamonds);
        Click("grid/1");
        Click("grid/2");
        Station("offer");
        Confirm("60 diamonds");
        Gone("grid/2/price");
        Expect(() => Find<Toggle>("grid/1").Value && EquipSetView.Instance.curEquipSet == 2);
        Expect(() => diamonds - Hero.Count(Currency.Diamonds), 60);
        Reads("grid/3/price", "120");
        Click("grid/2");
        Click("btn_use");
        Refused(SetRules.NoWeapon);

        var (power, weapon) = (Me.FightPoint, Hero.Goods.InSet(2).Find(static piece => piece.pos == GoodsConst.POS_WEAPON)!.goodsId);
        Click("grid/1");
        Falls(() => Me.FightPoint, () => Click("btn_use"));
        Gone("btn_use");
        Expect(() => Me.WeaponId, weapon);
        Click("equipList/1");
        See("strengthenAttr");
        EquiptTipsView.Instance.CloseView();
        SignInAgain();
        Open(UIGuideConst.UI_EQUIPSETVIEW);
        Expect(() => (EquipSetView.Instance.curEquipSet, Me.WeaponId), ((byte)2, weapon));
        Click("grid/0");
        Click("btn_use");
        Expect(() => Me.FightPoint, power);

        EquipSetMode.Instance.OnBuyEquipSet([1, 2, 3, 4, 5]);
        Expect(() => Find("tab/grid").Children.Count(), 4);
        Gone("grid/3/price");
    }

    public void What_is_taken_out_of_the_set_that_is_on_stays_off()
    {
        WithAdvice();
        AsVeteran(job: 1, stage: static hero =>
        {
            hero.Goods.ActiveSet = 2;
            hero.Goods.Wear(hero.Goods.Make(BluePole));
        });
        Open(UIGuideConst.UI_EQUIPSETVIEW);
        Click("equipList/1");
        Click("EquipSetView_100");
        Toast("ClosetControl_100");
        Expect(() => Me.WeaponId, 0u);
        Wait(1);
        Click("EquipSetView/btn_close");
        Opened<RoleView>().CloseView();
        Wait(EquipPutOnMode.AutoEquipTime + 2);
        Expect(() => Hero.Count(BluePole), 1);
        SignInAgain();
        Expect(static () => AppMap.Instance.playerList.Exists(static one => one.GoWeapon != null)); // the others keep theirs
    }

    public void The_smith_also_mends_what_is_in_the_set_that_rests()
    {
        AsVeteran(stage: static hero => hero.Goods.InSet(2)[0].durability = 0);
        var piece = Hero.Goods.InSet(2)[0];
        Open(() => GoodsControl.Instance.FixEquipNew(piece.id, GoodsConst.REPOS_EQUIP, type: 2));
        Expect(() => piece.durabilityTime > 0);
        SignInAgain();
        Advance(TimeSpan.FromHours(1));
        Expect(() => piece.durability > 0);
    }

    public void The_sums_join_attack_and_write_chances_as_percent()
    {
        AsVeteran();
        var poker = GoodsConst.BuildEquipPGoodsInfo(20000, 0, 0, 0,
            [new() { type = (byte)PropertyConst.crit, val = 125 }, new() { type = (byte)PropertyConst.hp, val = 300, isPerc = true }]);
        var ring = GoodsConst.GetEquipPGoodsInfoByGoodsId(60004);
        ring.pos = GoodsConst.POS_MARRY_RING;
        Expect(() => string.Join(' ', new SetAttributes([poker, poker, ring]).Text.Split('\n', StringSplitOptions.RemoveEmptyEntries)
            .Select(static line => line.Split('：')[1])), "24-36 2% 6%");
    }

    private void ClickCarried(uint kind) => Click($"bagList/{Find("bagList").Children.First(slot => slot.Get<ItemContainer>()!.GoodsId == kind).Name}");
}
