namespace Lanternvale.Roads;

public sealed class PartyRoads : Road
{
    private static PartyMode Mode => PartyMode.Instance;

    public void An_evening_is_danced()
    {
        AsVeteran();
        Click("btn_party");
        Reads("need", "3/1");
        Station("door");
        Click("btn_go");
        Arrive(PartyMode.Map);
        Expect(() => Hero.Count(PartyMode.Ticket), 2);
        for (var left = DanceRules.Fireworks - 1; left >= 0; left--)
        {
            Click("btn_fireworks");
            Confirm("50");
            Reads("btn_fireworks/times", $"{left}");
        }
        Click("btn_fireworks");
        Toast("MarryMainUI_400");
        Station("floor");
        Until(() => IsShown("changeTime"), 45);
        Station("countdown");
        for (var round = 0; round < 3; round++)
        {
            Until(() => PartyWinView.Existing?.gameObject is { ActiveInWorld: true }, 45);
            Expect(() => UIEvents.PassesAnythingBy); // it may have come up under the pointer
            Wait(1);
            Station($"look{round}");
            Until(() => !IsOpen<PartyWinView>(), 5);
            Advance(TimeSpan.FromSeconds(30));
        }

        Advance(TimeSpan.FromSeconds(Hero.Clock.Until(DanceRules.Hours.In(Server.World).Closes)));
        Wait(6);
        Reads("party/quitTime", "3");
        Station("over");
        Arrive(Hero.Town);
        Gone("btn_party");
        Open(UIGuideConst.UI_GUIDE_PARTY);
        Reads("startTime", "PartyView_400");
        Dead("btn_go");
    }

    public void The_doorman_wants_a_card()
    {
        AsVeteran(stage: hero => hero.Set(PartyMode.Ticket, 0));
        Click("btn_party");
        Click("btn_go");
        Refused(DanceRules.NoTicket);
        Expect(() => Mode.IsStart && Me.mapId != PartyMode.Map);
    }

    private static void Opens(PartyWinView view) => view.OpenView([new() { key = PartyWinView.Fashion, val = 1022 }], true);
}
