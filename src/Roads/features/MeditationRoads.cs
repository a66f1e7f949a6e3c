namespace Lanternvale.Roads;

public sealed class MeditationRoads : Road
{
    private const uint MarketNight = 20091;

    private static MeditationMode Mode => MeditationMode.Instance;

    public void A_minute_of_idling_begins_it_and_walking_ends_it()
    {
        AsVeteran(map: MarketNight, level: 24, stage: static hero => hero.Record<MeditationRules.Calm>().Seconds = 0);
        Opened<MailView>().CloseView(); // a city greets with its news
        Gone("meditationTips");
        Until(() => Mode.IsOnMeditation, 65);
        Advance(TimeSpan.FromMinutes(11));
        Open<MeditationView>();
        NotSent("83_1");
        Reads("slider/time", "11min");
        Reads("btnGold/label", "2");
        Reads("btnStop/label", "MeditationView_100");
        Station("sitting");
        Hold(Key.D, 0.3f);
        Closed<MeditationView>();
        NotSent("83_3");
        Wait(5);
        Hold(Key.A, 0.3f);
        Expect(() => !Mode.IsOnMeditation);

        Open<MeditationView>();
        Click("btnStop");
        Expect(() => Mode.IsOnMeditation);
        Click("btnFree");
        Toast("1 spirit");
    }

    public void Twelve_hours_are_claimed_twice_over()
    {
        AsVeteran();
        Click("meditationTips");
        Reads("slider/time", "12h 0min");
        Dead("btnStop");
        Station("full");
        Click("btnGold");
        Falls(() => Me.gold, () => Confirm("72 gold"));
        Toast("240 spirit");
        Click("btnFree");
        Refused(MeditationRules.Nothing);
        Click("btnStop");
        Refused(MeditationRules.TooNoisy);
        Click("btnClose");
        Gone("meditationTips");
    }
}
