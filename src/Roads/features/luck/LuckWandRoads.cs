namespace Lanternvale.Roads;

public sealed class LuckWandRoads : Road
{
    private static LuckWandMode Mode => LuckWandMode.Instance;

    public void Strikes_are_free_then_bought_and_the_button_leaves_with_the_last()
    {
        AsVeteran();
        Click("btn_luckWand");
        Reads("mfvalue", "2");
        Station("ring");
        Click($"yuan/item{Enumerable.Range(1, 12).First(static place => !Mode.WandTypeList.Exists(one => one.index == place))}");
        NotSent("25_4");

        Server.Faults.Together = int.MaxValue; // it answers later
        foreach (var glimmer in Mode.WandTypeList.Take(2).ToList()) Click($"yuan/item{glimmer.index}");
        NotSent("25_4");
        Server.Faults.Together = 0;
        Hero.Give(Gold(1));
        Closed<CommonNewItemsAlertView>();

        while (Mode.Free > 0) Stays(() => Hero.Count(Currency.Diamonds), () => Strike());
        Expect(() => Find<RowList>("huode/grid").Count, Mode.CommonInfoList.Count);
        Falls(() => Hero.Count(Currency.Diamonds), () => Strike());
        Reads("leftvalue", "4/5");
        Station("struck");

        while (Mode.IsOpen) Strike();
        Click("btn_close");
        Gone("btn_luckWand");
        Advance(TimeSpan.FromHours(24));
        See("btn_luckWand");
    }

    private void Strike()
    {
        var (isBought, pot) = (Mode.Free == 0, Mode.TotalGold);
        Click($"yuan/item{Mode.WandTypeList[0].index}");
        if (isBought) Confirm("10 diamonds");
        Expect(() => Mode.TotalGold != pot);
        Closed<CommonNewItemsAlertView>();
    }
}
