namespace Lanternvale.Roads;

public sealed class MeditationRoads : Road
{
    private const uint GullRock = 11111;

    private static MeditationMode Mode => MeditationMode.Instance;

    public void A_minute_of_idling_begins_it_and_walking_ends_it()
    {
        AsVeteran(level: 24, stage: static hero => hero.Record<MeditationRules.Calm>().Seconds = 0);
        TakeFerryTo(GullRock);
        Gone("meditationTips");
        Until(() => Mode.IsOnMeditation, 65);
        Expect(() => AppMap.Instance.me!.HasMeditationLight);
        Wait(1);
        Station("calm");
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
        Expect(() => !Mode.IsOnMeditation && !AppMap.Instance.me!.HasMeditationLight);

        Open<MeditationView>();
        Click("btnStop");
        Expect(() => Mode.IsOnMeditation);
        Click("btnFree");
        Toast("1 spirit");
        Click("btnClose");
        TakeFerryTo(Hero.Town);
        Expect(() => !Mode.IsOnMeditation);

        Open<MeditationView>();
        Open(static () => MapMode.Instance.changeScene(GullRock));
        Arrive(GullRock);
        Closed<MeditationView>(); // the main screen comes back in front of it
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

    public void Others_still_shine_when_they_are_seen_again()
    {
        AsVeteran(map: Hero.Town);
        var nan = Cast["Nan"];
        var other = Meet(nan, 3, stays: 60);
        Push(new BuffUpdateStateMsg_35_5 { type = GameConst.OBJ_TYPE_ROLE, objectId = nan.Id, state = 1u << GameConst.STATE_POS_MEDITATION });
        Expect(() => other.HasMeditationLight);
        AppMap.Instance.HideOtherPlayer();
        Expect(() => !other.HasMeditationLight);
        AppMap.Instance.ShowOtherPlayer(true);
        Expect(() => other.HasMeditationLight);
    }

    private void TakeFerryTo(uint map)
    {
        var landing = AppMap.Instance.GetMapPointByMapid(map)!;
        WalkTo(new(landing.x, 0, landing.z), near: 3);
        Station($"ferry-to-{map}");
        if (MapParser.Instance.MapId != map) WalkTo(new(landing.x, 0, landing.z), near: 0); // who has tapped on the ferry walks on
        Arrive(map);
    }
}
