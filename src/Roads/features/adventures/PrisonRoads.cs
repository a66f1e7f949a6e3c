using com.game.vo;
using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

public sealed class PrisonRoads : AdventuringRoad
{
    public void A_warrant_has_somebody_fetched()
    {
        AsVeteran(stage: static hero => hero.Give(Item(PrisonControl.Warrant)));
        ClickInBag(PrisonControl.Warrant);
        Click("btn_use");
        Opened<PrisonView>();
        Click("btn_ok");
        Toast("ChangeNameView_100");
        Type("input", "No body");
        Expect(() => Find<TextInput>("input").Text, "Nobody");
        Station("warrant");
        Click("btn_ok");
        Refused(No.SuchPerson);
        Open(UIGuideConst.UI_GUILD_PRISON);
        Type("input", "Odette");
        Falls(() => InBag(PrisonControl.Warrant), () => Click("btn_ok"));
        Expect(() => Cast["Odette"].Place?.Map == PrisonRules.LockUp);
    }

    public void The_gaoler_lets_nobody_go_with_two_hundred()
    {
        AsVeteran();
        Cast["Odette"].Give(Item(PrisonControl.Warrant));
        Cast["Odette"].Ask(new Request_3_12 { name = Hero.Name });
        Arrive(PrisonRules.LockUp);
        Click("container/btn_exit");
        Confirm();
        Refused(PrisonRules.Held);
        Until(static () => Me.Evil == 200, 70);
        AskTheGaoler();
        Reads("lab_txt", "have 200");
        Dead("btn_ok");
        Station("held");
        Click("PrisonMessageView/btn_close");
        Until(static () => Me.Evil < 200, 15);
        AskTheGaoler();
        Click("btn_ok");
        Arrive(Town);
        var left = Me.Evil;
        Until(() => Me.Evil < left, 15); // or his name would stay red
    }

    public void Who_is_in_a_dungeon_is_fetched_when_he_comes_out()
    {
        AsVeteran();
        EnterEmpty(TurnipPatch);
        Cast["Odette"].Give(Item(PrisonControl.Warrant));
        Cast["Odette"].Ask(new Request_3_12 { name = Hero.Name });
        Wait(5);
        Expect(() => Hero.Map, TurnipPatch);
        Hero.SendBack();
        Arrive(PrisonRules.LockUp);
    }

    public void No_duel_fetches_anybody_from_the_lock_up()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_PVPDUEL);
        Click("btn_start");
        Cast["Odette"].Give(Item(PrisonControl.Warrant));
        Cast["Odette"].Ask(new Request_3_12 { name = Hero.Name });
        Arrive(PrisonRules.LockUp);
        for (var second = 0; second < 15; second++)
        {
            Wait(1);
            Expect(() => Hero.Place?.Map, PrisonRules.LockUp);
        }
    }

    public void Who_is_held_pays_for_nothing_that_he_would_not_be_let_into()
    {
        AsVeteran(stage: static hero => hero.Couple(hero.World.Cast["Linnet"], LoveState.Love));
        Cast["Odette"].Give(Item(PrisonControl.Warrant));
        Cast["Odette"].Ask(new Request_3_12 { name = Hero.Name });
        Arrive(PrisonRules.LockUp);
        object[] ways =
        [
            new Request_4_48 { mapid = Town }, new Request_8_35(), new Request_8_52(), new Request_19_10(), new Request_49_29(), new Request_60_10(), new Request_74_1(),
            new Request_77_32(),
        ];
        foreach (var way in ways) Expect(() => AnswerTo(way), PrisonRules.Held);

        var vigour = Hero.Vigour;
        Hero.Ask(new Request_4_1 { mapid = TurnipPatch });
        Expect(() => Hero.Vigour, vigour);
    }

    private Refusal? AnswerTo(object request)
    {
        try { Hero.Ask(request); }
        catch (Refusal refusal) { return refusal; }
        return null;
    }

    private void AskTheGaoler()
    {
        Until(() => AppMap.Instance.GetNpc("100185") != null, 10);
        Open(() => AutoRoad.moveTo(AppMap.Instance.GetNpc("100185")));
        Opened<NpcDialogView>();
        Click("btnList/0");
    }
}
