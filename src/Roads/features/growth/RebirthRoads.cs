using static Lanternvale.PracticeServer.Rules.RebirthRules;

namespace Lanternvale.Roads;

public sealed class RebirthRoads : Road
{
    private const uint Yawn = 500711;

    private static RebornMaskMode Mode => RebornMaskMode.Instance;

    public void A_life_ends_and_the_next_is_too_far_off()
    {
        AsVeteran();
        Open<RoleRebornView>();
        Station("both lives");
        Click("btn_reborn");
        See("ckb_reborn/hhhd");
        Dead("btn_equip");
        Station("first life");
        Click("btn_reborn");
        Cancel("1000000 gold");
        Stays(static () => Me.Level, () => Hero.GainExp((long)Hero.ExpFull + 50)); // for the next life
        Rises(() => Me.FightPoint, BeReborn);
        Expect(() => (Me.RebirthLevel, Me.Level, Me.exp), (1, 151, 50ul));
        Reads("attrs/line0", "5000");
        Reads("level/value", "300");
        Station("reborn");
        BeReborn();
        Refused(No.Level);
        Click("btn_right");
        Reads("lab_name", "Mask of Mischief");
        Gone("btn_right");
        Station("next mask");
    }

    private void BeReborn()
    {
        Click("btn_reborn");
        Confirm("Be reborn");
    }

    public void A_mask_that_was_gathered_as_the_link_broke_can_be_fed()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Record<Lives>().Souls = 5;
            BeginLife(hero);
        });
        ClickInMenu("btn_renwu");
        Click("ckb_RebornMask");
        Click("RebornMask/ckb_soul");
        LoseAnswer<RebirthMaskUpdateMsg_128_4>(() => Click("btn_juhun"));
        See("btn_feed");
    }

    public void A_missing_soul_leads_to_its_task()
    {
        AsVeteran();
        Click("btn_roleReborn");
        BeReborn();
        Click("RebornMask/ckb_soul");
        Dead("btn_juhun");
        Click($"{Yawn}");
        Click("RebornMaskView_700");
        Closed<RoleView>();
        Opened<NewTaskView>(90);
        Click("btn_task");
        Expect(() => Mode.MaskOf(1)!.chipList is [Yawn]);
        Wait(2);
        Expect(() => TaskModel.Instance.GetTaskVoByType(TaskType.RebornMask) is { IsOffered: false });
        Expect(() => !Trip.Toasts.Exists(static toast => toast.Contains("not on offer")));
    }

    public void Who_grows_on_without_a_rebirth_is_given_no_soul()
    {
        AsVeteran();
        Hero.SetLevel(151);
        Wait(1);
        Expect(() => TaskModel.Instance.GetTaskVoByType(TaskType.RebornMask) == null);
        Click("btn_roleReborn");
        BeReborn();
        Until(static () => TaskModel.Instance.GetTaskVoByType(TaskType.RebornMask) != null, Soon);
    }

    public void A_mask_is_gathered_fed_and_worn()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Record<Lives>().Souls = 5;
            BeginLife(hero);
        });
        ClickInMenu("btn_renwu");
        See("ckb_RebornMask/hhhd");
        Click("ckb_RebornMask");
        Click("RebornMask/ckb_soul");
        Station("all souls");
        Click("btn_juhun");
        Reads("btn_allfeed/label", "RebornMaskView_400");
        Click("btn_feed");
        Opened<GoodsGuideToGetView>();
        Click("GoodsGuideToGetView/btn_close");
        Hero.Give(Item(Lacquer, 12));
        Reads("lab_num", "12/");
        Rises(() => Me.FightPoint, () => Click("btn_feed"));
        Station("feeding");

        Hero.Record<Lives>().Masks[0].state = 0; // so that the server refuses what the client thinks possible
        Click("btn_allfeed");
        Refused(SoulsMissing);
        Expect(() => !RebornMaskSoulView.Instance.autojj);
        Hero.Record<Lives>().Masks[0].state = 1;
        Server.Faults.CutsBefore = static message => message is RebirthMaskFeedMsg_128_3;
        Click("btn_allfeed");
        Until(static () => !AppNet.main.connected, 5);
        Until(static () => AppNet.main.connected, 20);
        Reads("btn_allfeed/label", "RebornMaskView_400");
        Click("btn_allfeed");
        Reads("line0/bar/label", "1000/1000");
        Reads("btn_allfeed/label", "RebornMaskView_400");
        Expect(() => Hero.Count(Lacquer) == 2);

        Click("btn_list");
        Station("masks");
        Click("Mask of Mischief");
        Dead("btn_juhun");
        Station("second mask");
        Click("ckb_reborn");
        Click("btn_equip");
        Reads("btn_equip/label", "RebornMaskView_200");
        Expect(() => Me.MaskId == 1 && AppMap.Instance.me!.GoMask != null);
    }
}
