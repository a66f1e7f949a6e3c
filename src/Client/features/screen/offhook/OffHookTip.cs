using System.Globalization;

namespace com.game.module.OffHook;

/// <summary>Welcomes the player back with what the hero has earned meanwhile.</summary>
public sealed partial class OffHookTip : BaseView<OffHookTip>
{
    [Child("container/isshow")] private Toggle isremind;
    [Child("container/btn_go")] private Button btn_go;
    [Child("container/btn_get")] private Button btn_get;
    [Child("container/btn_close")] private Button btn_close;
    [Child("container/btn_close2")] private Button btn_close2;
    [Child("container/time")] private Label stored;
    [Child("container/time2")] private Label away;
    [Child("container/lvl1")] private Label before;
    [Child("container/lvl2")] private Label after;
    [Child("container/scroll/grid")] private RowList rewards;

    public override string url => "UI/OffHook/OffHookTip.assetbundle";
    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override ViewType viewType => ViewType.CityView;
    public override bool IsCloseCantrol => false;
    public override bool IsShowMoney => true;
    public override bool isDestroy => true;

    protected override void Init()
    {
        btn_close.onClick = btn_close2.onClick = _ => Leave();
        btn_get.onClick = _ => Collect();
        btn_go.onClick = _ =>
        {
            Leave();
            OffHookView.Instance.OpenView();
        };
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(OffHookMode.Instance, CloseView, OffHookMode.UPDATE_GOODS);
        UpdateInfo();
        gameObject!.SetLayer(Layers.TopUI);
    }

    public void UpdateInfo()
    {
        if (OffHookMode.Instance.info is not { } info) return;
        stored.Text = TimeUtil.GetTimeHhmm2(info.remainTime);
        away.Text = TimeUtil.GetTimeHhmm2(info.hookTime);
        before.Text = Progress(info.lvlPre, info.expPre);
        after.Text = Progress(info.lvlNext, info.expNext);
        rewards.Show(info.goods, static (row, reward) => row.Get<ItemContainer>("").Show(reward.key, reward.val));
    }

    private static string Progress(int level, int hundredths) =>
        $"{RoleRebornMode.GetShowLv(level)}  {(hundredths / 100m).ToString(CultureInfo.InvariantCulture)}%";

    private void Leave()
    {
        OffHookControl.Instance.OffTimeIsRemind(!isremind.Value);
        CloseView();
    }

    private void Collect()
    {
        if (OffHookMode.Instance.info is not { goods.Count: > 0 }) CloseView();
        else OffHookControl.Instance.RequestGetGoods();
    }
}
