namespace Lanternvale.Roads;

public sealed class StormDayRoads : Road
{
    public void The_strip_tells_of_the_storm_and_leads_to_its_track()
    {
        AsVeteran();
        Reads("btn_StormDay/caption", "StormDay.Title");
        Reads("btn_StormDay/type", "Wings");
        Click("btn_StormDay");
        Reads("lab_2", "20%");
        Station("storm");
        Click("btn_go");
        Opened<WingView>();
        for (var i = 0; i < 60; i++) Hero.Did(new Advanced(new WingTrack()));
        Advance(TimeSpan.FromDays(1));
        Expect(() => !StormDayMode.Instance.IsStormDayOpen);
        Open(WingView.Instance.CloseView);
        RaiseMenu();
        Click("btn_youjian");
        See("After the storm");
    }
}
