namespace com.game.module.Tips;

/// <summary>When a daily activity is held, for whom, and what it can bring.</summary>
public sealed partial class ActivityTipsView : TipView<ActivityTipsView>
{
    private const string Parts = "Scroll View/Table/";

    [Child] private UIWidgetContainer mask;
    [Child("bg")] private Sprite background;
    [Child("Scroll View/Table")] private Table table;
    [Child(Parts + "lab_name")] private Label lab_name;
    [Child(Parts + "lab_time")] private Label lab_time;
    [Child(Parts + "lab_level")] private Label lab_level;
    [Child(Parts + "lab_activeReward")] private Label lab_activeReward;
    [Child(Parts + "lab_Desc")] private Label lab_Desc;
    [Child(Parts + "lab/grid")] private Grid grid;
    [Child(Parts + "lab/grid/item")] private SceneObject item;

    private SysDailyActivityVo actVO;

    public override string url => "UI/Tips/ActivityTips/ActivityTipsView.assetbundle";
    public override bool isDestroy => true;
    protected override Sprite Frame => background;

    public void openViewByVO(SysDailyActivityVo? vo, float clickX, float clickY)
    {
        if (vo == null) return;
        actVO = vo;
        OpenAt(popupRule, clickX, clickY);
    }

    protected override void Init() => CloseOn(mask);

    protected override void HandleAfterOpenView()
    {
        var level = BaseDataMgr.instance.Find<SysGuideLimitVo>((uint)actVO.id)?.lvl ?? 0;
        lab_name.Text = actVO.name;
        lab_time.Text = actVO.info == "0" ? Word("ActivityTipsView_100") : Word("ActivityTipsView_200") + actVO.info.Replace('\n', ' ');
        lab_level.Text = level == 0 ? Word("ActivityTipsView_500") : Word("ActivityTipsView_300", level);
        lab_activeReward.Text = Word("ActivityTipsView_400") + (actVO.max == 0 ? Word("ActivityTipsView_600") : actVO.max);
        lab_Desc.Text = actVO.des;
        foreach (var earlier in grid.Object.Children.Where(child => child != item).ToList()) earlier.Destroy();
        AddRewards(actVO.rewards, bind: 0);
        AddRewards(actVO.rewards_bind, bind: 1);
        grid.Reposition();
        table.Reposition();
    }

    private void AddRewards(string ids, byte bind)
    {
        foreach (var id in StringUtils.GetStringToInt(ids))
        {
            var slot = SceneObject.Copy(item, grid.Object).Get<ItemContainer>()!;
            slot.Transform.LocalScale = item.Transform.LocalScale;
            slot.SetActive(true);
            slot.setGoods((uint)id, 0);
            slot.SetBind(bind);
            slot.updateGoodsSprite();
        }
    }
}
