namespace Lanternvale.Roads;

public sealed class CrossBossRoads : Road
{
    private const uint Strand = 46031, FarShore = 46032, Beacon = 1608;

    public void A_boss_abroad_takes_tickets_and_then_diamonds()
    {
        AsVeteran(stage: static hero => hero.Set(BossWays.CrossTicket, 4));
        OpenBosses("left/crossServer", "ckb_danxuan_gou");
        Confirm("WildBossMode_600");
        Station("abroad");
        Click("ckb_danxuan_gou");
        Gone("ckb_danxuan_gou/checkmark");
        Hero.Give(Item(BossWays.CrossTicket));
        Reads("lab_num", "You have 5.");
        Hero.Set(BossWays.CrossTicket, 4);
        Click("btn_button");
        Confirm("you have 4");
        Arrive(Strand);
        Expect(() => InBag(BossWays.CrossTicket), 1);
        MeetBoss(Beacon);
        Wait(2);
        Station("strand");
        FellBoss(Beacon);
        See("is not at home until 12:00", seconds: 10);

        OpenBosses("left/crossServer");
        Reads("item0/lab_time", "Back at 12:00");
        Click("btn_button");
        Toast("RandEvelView_500");
        Click("Nightscale");
        Click("btn_button");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm("Pay 90"));
        Arrive(FarShore);
        Open(UIGuideConst.UI_CROSSSERVERBOSS);
        Reads("lab_boss", "Nightscale");
    }
}
