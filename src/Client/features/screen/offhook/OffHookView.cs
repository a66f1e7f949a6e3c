using System.Globalization;

namespace com.game.module.OffHook;

/// <summary>The stored time, what raises the rate, and what may be found meanwhile.</summary>
[Guide(UIGuideConst.UI_HOOK)]
public sealed partial class OffHookView : WindowView<OffHookView>
{
    public const string Template = "UI/OffHook/OffHookView.assetbundle";

    private readonly OffHookBonus doubled = new(GoodsConst.HOOK_DOUBLE), tripled = new(GoodsConst.HOOK_THREE);

    [Child("left/time")] private Label remainTime;
    [Child("left/expBg/exp")] private Sprite expProgress;
    [Child("left/use_count/Label")] private Label guajiNumLabel;
    [Child("left/use_count/icon")] private Sprite spr_item;
    [Child("left/btn_getReward")] private Button btn_getReward;
    [Child("left/btn_use")] private Button btn_use;
    [Child("left/btn_use/hhhd")] private SceneObject m_useHHHD;
    [Child("left/btn_detail")] private Button btn_detail;
    [Child("left/btn_search")] private Button btn_search;
    [Child("right/1")] private SceneObject vipRow;
    [Child("right/2")] private SceneObject doubledRow;
    [Child("right/3")] private SceneObject tripledRow;
    [Child] private SceneObject EffectDetail;
    [Child("EffectDetail/label")] private Label rates;
    [Child] private SceneObject AwardPreview;
    [Child("AwardPreview/items")] private SceneObject finds;

    public override string url => Template;
    public override ViewType viewType => ViewType.CityView;
    public override bool IsShowMoney => true;

    private static OffHookMode Mode => OffHookMode.Instance;

    protected override void Init()
    {
        doubled.buildView(doubledRow);
        tripled.buildView(tripledRow);
        spr_item.SetItemIcon(BaseDataMgr.instance.getGoodsVo(OffHookMode.TimeItem)!.icon);
        btn_getReward.onClick = GetOnClick;
        btn_use.onClick = OnUseItem;
        btn_detail.onClick = _ => ShowRates();
        btn_search.onClick = _ => ShowFinds();
        foreach (var popUp in new[] { EffectDetail, AwardPreview }) popUp.Get<Button>("btn_close")!.onClick = _ => popUp.SetActive(false);
    }

    protected override void Fill() => UpdateInfo();

    public void UpdateInfo()
    {
        var stored = Mode.info?.remainTime ?? 0;
        remainTime.Text = TimeUtil.GetTimeHhmm2(stored);
        expProgress.FillAmount = (float)stored / OffHookMode.MAX_TIME;
        guajiNumLabel.Text = $"{Mode.GetMaxUseCount()}/{OffHookMode.InBag(OffHookMode.TimeItem)}";
        m_useHHHD.SetActive(Mode.ChectTipsHOOKItme());
        ShowVip("vip1", "cur", MeVo.instance.vip);
        ShowVip("vip2", "next", MeVo.instance.vip + 1u);
        doubled.Refresh();
        tripled.Refresh();
    }

    public void OnUseItem(SceneObject? go)
    {
        if (Mode.GetMaxUseCount() is > 0 and var count) OffHookMode.Use(OffHookMode.TimeItem, count);
        else if (Mode.GetCanMaxUseCount() == 0) MessageManager.Show(Word("OffHookView_200"));
        else GoodsGuideToGetView.Instance.OpenTheView(OffHookMode.TimeItem);
    }

    public void GetOnClick(SceneObject? go)
    {
        if (Mode.info is { goods.Count: > 0 }) OffHookTip.Instance.OpenView();
        else MessageManager.Show(Word("OffHookView_400"));
    }

    private void ShowVip(string badge, string bonus, uint level)
    {
        var isKnown = int.TryParse(BaseDataMgr.instance.GetGrowFreeTime(level, OffHookMode.ExperienceRight)?.value, out var share);
        vipRow.Find(badge)!.SetActive(isKnown);
        vipRow.Find(bonus)!.SetActive(isKnown);
        vipRow.Get<Label>($"{badge}/level")!.Text = $"{level}";
        vipRow.Get<Label>(bonus)!.Text = ((share - 10000) / 100m).ToString(CultureInfo.InvariantCulture) + "%";
    }

    private void ShowRates()
    {
        EffectDetail.SetActive(true);
        rates.Text = Mode.GetHookRateDesc();
    }

    private void ShowFinds()
    {
        AwardPreview.SetActive(true);
        var goods = Mode.GetAwardDisplay() ?? [];
        foreach (var (i, slot) in finds.Children.Select(static child => child.Get<ItemContainer>()!).Index())
            if (i < goods.Length) slot.Show(goods[i]); else slot.Clear();
    }
}
