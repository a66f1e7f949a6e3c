namespace Lanternvale.Roads;

public sealed class GoodsSendRoads : Road
{
    private static GoodsSendMode Mode => GoodsSendMode.Instance;

    public void Materials_are_taken_back_in_time()
    {
        AsVeteran();
        Expect(() => !IsShown("btn_fancailiao"));
        Open(static () => BackMaterialsView.Instance.RequestDataAfterOpenView());
        Opened<BackMaterialsView>();
        Wait(1);
        Station("cards");
        Click("2/btn_get");
        Toast("Parade Uniform");
        Rises(() => Hero.Count(500003), () => Click("1/btn_get"));
        Dead("1/btn_get");
        Click("BackMaterialsView/btn_close");

        Push(new GoodsSendMaterialInfoMsg_78_3 { info = [new() { type = 3, state = GoodsSendMode.Claimable, endTime = 1 }] });
        Open<BackMaterialsView>();
        Reads("3/time", "BackMaterialsView_300");
        Dead("3/btn_get");
    }

    public void Free_goods_are_taken_once()
    {
        AsVeteran();
        Open(static () => GoodsSendControl.Instance.request1(GoodsSendType.mount));
        Expect(() => Mode.GetGoodsSendRed(GoodsSendType.mount));
        Rises(() => Hero.Count(430004), () => Open(static () => GoodsSendControl.Instance.request2(GoodsSendType.mount, 1)));
        Expect(() => Mode.hadGetMountAward() && Mode.getCanGetGoods(GoodsSendType.mount) == -1);
        Open(static () => GoodsSendControl.Instance.request2(GoodsSendType.mount, 1));
        Refused(GiftRules.Claimed);
    }
}
