namespace Lanternvale.Roads;

public sealed class NpcsRoads : TaskRoad
{
    private const uint Bram = 100006, TollKeeper = 103002;

    public void A_merchant_greets_and_opens_his_shop()
    {
        AsVeteran();
        Tap(AppMap.Instance.GetNpcDisplay(Bram));
        Hear("If I do not have it");
        Station("Bram");
        Click("btnList/0");
        Opened<NPCShopView>();
        Closed<NpcDialogView>();
        Closed<NewTaskView>();
    }

    public void The_fairy_is_not_handed_over_after_the_talk_has_ended()
    {
        AsVeteran();
        NpcDialogModel.Instance.CurrentNpcId = TollKeeper;
        Open<NpcDialogView>();
        Gone("npc/autotips");
        Click("btnList/0");
        Toast("NpcFunctionView_200");

        ConvoyMode.Instance.IsConvoying = true;
        Open<NpcDialogView>();
        Reads("npc/autotips", "4");
        Station("countdown");
        Click("btn_close");
        NpcDialogModel.Instance.CurrentNpcId = Bram;
        Open<NpcDialogView>();
        Wait(6);
        Opened<NpcDialogView>();
    }

    private static void Opens(NpcDialogView view)
    {
        NpcDialogModel.Instance.CurrentNpcId = Bram;
        view.OpenView();
    }
}
