namespace com.game.module.Bottles;

/// <summary>Where the player pours potions into the two bottles.</summary>
public sealed partial class HpMpFlowView : WindowView<HpMpFlowView>
{
    public const string Template = "UI/HpMpFlow/HpMpFlowView.assetbundle";
    public const uint hpgoods1 = HpMpFlowMode.hpgoods1, hpgoods2 = HpMpFlowMode.hpgoods2, mpgoods1 = HpMpFlowMode.mpgoods1, mpgoods2 = HpMpFlowMode.mpgoods2;

    private const byte LimitedShop = 5;

    private readonly BottleCard health = new(HpMpFlowMode.HpBottle), mana = new(HpMpFlowMode.MpBottle);

    [Child] private SceneObject HP;
    [Child] private SceneObject MP;
    [Child] private Button btn_set;

    private bool isQiPao;

    /// <summary>Which large potion <see cref="OpenShowBuyItemView"/> offers.</summary>
    public bool ishp { get; set; } = true;

    public override string url => Template;

    /// <param name="isQiPao">From the notice of an empty bottle: it also tells where potions are to be had.</param>
    public void OpenView(bool isQiPao)
    {
        this.isQiPao = isQiPao;
        OpenView();
    }

    protected override void Init()
    {
        health.buildView(HP);
        mana.buildView(MP);
        btn_set.onClick = _ =>
        {
            CloseView();
            SystemSettingNewView.Instance.OpenForHeroAlone();
        };
    }

    protected override void HandleAfterOpenView()
    {
        Update();
        if (!isQiPao) return;
        if (HpMpFlowMode.Instance.HasRunDry(HpMpFlowMode.HpBottle)) GoodsGuideToGetView.Instance.OpenTheView(hpgoods1);
        else if (HpMpFlowMode.Instance.HasRunDry(HpMpFlowMode.MpBottle)) GoodsGuideToGetView.Instance.OpenTheView(mpgoods1);
    }

    public override void Update()
    {
        health.Refresh();
        mana.Refresh();
    }

    public void OpenShowBuyItemView()
    {
        if (MallMode.Instance.GetPLimitgoods(LimitedShop, ishp ? hpgoods2 : mpgoods2) is { } ware) MallView.Instance.buyView?.OpenView(ware, LimitedShop);
    }
}

internal sealed class BottlesButton() : MenuButton(MenuEntry.hpmp)
{
    protected override void Open() => HpMpFlowView.Instance.OpenView(false);
}

internal sealed class EmptyBottleNotice() : NoticeButton(Notice.HpMpNull)
{
    protected override bool IsWanted => HpMpFlowMode.Instance.ShowBottomTips;

    protected override void Open()
    {
        HpMpFlowMode.Instance.IsShowQiPao = false;
        HpMpFlowView.Instance.OpenView(true);
    }
}
