namespace Lanternvale.Roads;

public sealed class LevelingPlaceRoads : AdventuringRoad
{
    private const uint Quarry = 60020;

    public void Time_falls_and_gains_rise_until_the_hour_is_spent()
    {
        AsVeteran();
        Join("The Old Quarry");
        Arrive(Quarry);
        Reads("countdowntime", "00:59:5");
        Reads("get/Exp", "x0");
        foreach (var beast in Hero.Place!.Beasts.Take(10).ToList()) Hero.Place.Fell(beast, Hero);
        Reads("get/BindDiam", "x1");
        Expect(() => Text("get/Exp") != "x0");
        Station("quarry");
        Expect(() => !ExperienceMode.CheckIsOver(UIGuideConst.UI_LEVELINGPLACE));
        Hero.World.KeepUpWith(DateTimeOffset.FromUnixTimeSeconds(Hero.Clock.Now).AddHours(2)); // the device has slept
        Expect(() => QuarryRules.Describe(Hero).time > 0);
        Click("LevelingPlace/btnLeft");
        Click("LevelingPlace/btnLeft");
        WithOffers();
        LocalVarManager.SetInt(LevelingPlaceView.OfferKey, 0);
        Advance(TimeSpan.FromMinutes(1));
        Click("RechangeAddView/btn_close");
        Advance(TimeSpan.FromHours(1));
        Arrive(Town);
        Expect(() => ExperienceMode.CheckIsOver(UIGuideConst.UI_LEVELINGPLACE));
        Join("The Old Quarry");
        Toast("ExperienceMode_800");
    }
}
