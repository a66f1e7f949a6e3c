using Lanternvale.ProtocolMirror;
using static Lanternvale.PracticeServer.Rules.NightWatchRules;

namespace Lanternvale.Roads;

public sealed class AutoKillRoads : FightingRoad
{
    /// <summary>A city: there the client looks for the ticket itself.</summary>
    private const uint MarketNight = 20091;
    private const uint Captain = 100003;

    public void Four_friends_join_the_watch_and_a_fifth_is_refused()
    {
        AsVeteran(stage: static hero => hero.World.Cast.Near(hero, 6).ToList().ForEach(friend => hero.Befriend(friend)));
        Open(UIGuideConst.UI_GUIDE_MPAK);
        Reads("btn_ok", "MPAutomaticKillView_200");
        for (var i = 0; i < 5; i++) Click($"item00{i}");
        Toast("MPAutomaticKillView_100");
        Gone("item004/yes2");
        Station("friends");
        Click("item003");
        var first = Find<MPAKSelectItem>("item000").itemInfo!;
        Falls(() => Hero.Count(MPAutomaticKillView.DUNGEON_ITEM), () => Click("btn_ok"));
        Toast("MPAutomaticKillControl_100");
        Arrive(LazyAcre);
        Until(() => AppMap.Instance.GetPlayer(first.roleId) != null, seconds: 8);
        Wait(5);
        Station("watch");

        Click("mpak/btn_add");
        Dead("btn_ok");
        Expect(() => Find<MPAKSelectItem>("item000").itemInfo!.roleId != first.roleId);
        Click($"item00{Enumerable.Range(0, 7).First(IsNew)}"); // one who has come may have gone for a walk
        Stays(() => Hero.Count(MPAutomaticKillView.DUNGEON_ITEM), () => Click("btn_ok"));
        Toast("MPAutomaticKillFight_100");
        Click("MPAutomaticKillView/btn_close");
        Open(((Watch)Hero.Place!).Win);
        Gone("mpak/btn_add");
    }

    private bool IsNew(int place) => ((Watch)Hero.Place!).Guests.All(guest => guest.Id != Find<MPAKSelectItem>($"item00{place}").itemInfo!.roleId);

    public void The_captain_sends_a_hero_on_watch_alone()
    {
        AsVeteran();
        Tap(AppMap.Instance.GetNpcDisplay(Captain));
        See("Night Watch");
        Station("captain");
        Click("Night Watch");
        Falls(() => Hero.Count(MPAutomaticKillView.DUNGEON_ITEM), () => Click("btn_ok"));
        Arrive(LazyAcre);
        Closed<MPAutomaticKillView>();
        See("mpak/btn_add");
    }

    public void Without_a_ticket_the_player_learns_where_to_get_one()
    {
        AsBeginner(level: 30);
        Open(UIGuideConst.UI_GUIDE_MPAK);
        See("MPAutomaticKillView.Nobody");
        Station("nobody");
        Click("btn_ok");
        Refused(No.Goods);

        Open(() => Hero.SendTo(Server.World.Places[MarketNight]));
        Arrive(MarketNight);
        Open(UIGuideConst.UI_GUIDE_MPAK);
        Click("btn_ok");
        Opened<GoodsGuideToGetView>();
        NotSent("8_52");
    }

    public void The_last_invitation_counts_and_a_guest_calls_nobody()
    {
        AsVeteran();
        foreach (var host in (string[])["Wilmot", "Odette"]) Cast[host].Ask(new Request_8_52 { friendIds = [Hero.Id] });
        Click("tips/mpakTips");
        Gone("tips/mpakTips");
        Cast["Wilmot"].Ask(new Request_8_52 { friendIds = [Hero.Id] }); // while the player makes up his mind
        Confirm("Odette");
        Arrive(LazyAcre);
        Expect(() => ((Watch)Hero.Place!).Host.Name, "Odette");
        Opened<MPAutomaticKillFight>();
        Gone("mpak/btn_add");
    }
}
