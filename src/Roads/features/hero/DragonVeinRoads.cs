namespace Lanternvale.Roads;

public sealed class DragonVeinRoads : Road
{
    public void Lights_come_on_until_the_vein_waits_for_a_rebirth()
    {
        AsVeteran();
        Open<RoleView>();
        See("ckb_DragonSpirit/hhhd");
        Click("ckb_DragonSpirit");
        Click("btn_change");
        Reads("title_bg/title", "RoleView_3100");
        Reads("itemCount", "60/3");
        Station("four");

        Rises(() => Me.Mp, () => Kindle(5));
        Reads("Equipt/5/att", "60");
        See("Equipt/6/nextatt");
        for (var light = 6; light <= DragonVienMode.Lights; light++) Kindle(light);
        Gone("nextatt");
        Reads("btn_up/label", "DragonVienView_200");
        Click("btn_up");
        Toast("DragonVienView_500");
        NotSent("5_43");
        Station("ten");

        Click("btn_suosou");
        Reads("attrs/0", "Health : 600");
        Station("summary");
        Click("window/btn_close");
        Click("ckb_shuxing");
        See("rname");
    }

    public void The_third_life_opens_the_last_revolution()
    {
        AsVeteran(stage: static hero =>
        {
            for (var life = 1; life <= 3; life++) RebirthRules.BeginLife(hero);
            var vein = hero.Record<DragonVeinRules.Vein>();
            vein.Step = 30;
            vein.AwaitsRebirth = true;
        });
        Open(UIGuideConst.UI_DragibVien);
        Click("btn_up");
        Expect(static () => DragonVienMode.Instance.Revolutions, 3);
    }

    public void Too_few_embers_lead_to_their_sources()
    {
        AsBeginner(level: 40, stage: hero => hero.Give(Item(DragonVienMode.CostItem)));
        Open(UIGuideConst.UI_DragibVien);
        Station("dark");
        Kindle(1);
        Expect(() => Find<Label>("itemCount").Text, "[FF001E]0/1");
        Click("btn_up");
        Opened<GoodsGuideToGetView>();
        NotSent("5_43");
        Station("sources");
    }

    private void Kindle(int light)
    {
        Click("btn_up");
        See($"Equipt/{light}/hightlight");
        Wait(0.6f);
    }
}
