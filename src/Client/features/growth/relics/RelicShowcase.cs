namespace com.game.module.Relics;

/// <summary>The first relic, which wakes at a time that the server names.</summary>
internal sealed class RelicShowcase() : Showcase(MainActiveThingView.Type.Halidom)
{
    private const uint Row = HalidomMode.TrailerRow, Relic = HalidomMode.FirstRelic;

    public override void Show(MainActiveThingView view)
    {
        var me = MeVo.instance;
        var row = Trailer(Row);
        var sums = new Dictionary<PropertyConst, int>();
        foreach (var pair in BaseDataMgr.instance.GetDataById<SysHolyVo>(Relic)!.att) GoodsConst.AddProperyDic(sums, (PropertyConst)pair[0], (int)pair[1]);
        view.point.Text = Word("MainActiveThingView_1100") + GoodsConst.CalcFightPoint(sums, VoUtils.getAttType(me.job), me.Level);
        view.name.Text = Word("MainActiveThingView_300");
        view.ShowAction(Word("HalidomView_300"), costsDiamonds: false);
        view.stage.Show(static ready => Exhibits.Holy(Relic, ready), PoseOf(row), Turning(row));
    }

    public override void Tick(MainActiveThingView view)
    {
        var time = HalidomMode.Instance.HolyActiveTime;
        var left = Deadline.At(time).SecondsLeft;
        view.btn_FirstDay.SetActive(time != 0 && left == 0);
        view.wordtips.Text = left == 0 ? "" : Word("GodTreeView_500", TimeUtil.GetTimeHhmmss(left));
    }

    public override void Take() => HalidomControl.Instance.requestHolyActive(Relic);
}
