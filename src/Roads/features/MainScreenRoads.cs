namespace Lanternvale.Roads;

public sealed class MainScreenRoads : FightingRoad
{
    private static MainTopRightView Bar => MainTopRightView.Instance;

    public void A_newcomer_is_welcomed_and_sent_to_the_first_task()
    {
        AsNewcomer();
        Opened<WelcomeView>();
        Station("welcome");
        Click("btn_go");
        Closed<WelcomeView>();
        Station("beginner");
    }

    public void All_buttons_on()
    {
        AsVeteran(level: 33);
        Station("veteran");
        Bar.InitButtonOpen([.. Enum.GetValues<BarButton>().Where(id => id is not (BarButton.btn_welfare or BarButton.btn_cafe or BarButton.btn_chongzhi)).Select(id => new Event(id))]);
        foreach (var button in Bar.Buttons.All) button.Refresh();
        Wait(2);
        Station("all");
        Click("btn_welfare");
        Station("gifts");
        Click("btn_pushgoods");
        Station("scrolled");
    }

    private sealed class Event(BarButton id) : FeatureButton(id)
    {
        protected override void Open() { }
        protected override void Tick() => CountDown(Deadline.In(3725, ClockKind.Real), TimeUtil.GetTimeHhmmss);
    }
}
