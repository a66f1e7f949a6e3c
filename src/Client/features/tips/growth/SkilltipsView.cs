namespace com.game.module.Tips;

/// <summary>A skill of the wings: what it does, and what its next step costs.</summary>
public sealed partial class SkilltipsView : BaseView<SkilltipsView>
{
    private static readonly Wording Opened = new("SkilltipsView_300", ")[-]", "SkilltipsView_200", "SkilltipsView_600");
    private static readonly Wording Raised = new("SkilltipsView_800", ") [-]", "SkilltipsView_700", "SkilltipsView_900");

    [Child] private UIWidgetContainer mask;
    [Child] private Button close, use;
    [Child("use/label")] private Label action;
    [Child("touxiang")] private Sprite icon;
    [Child("touxiang/activated")] private Label activated;
    [Child("touxiang/skillname")] private Label skillname;
    [Child("touxiang/grade")] private Label grade;
    [Child("attr/Grid/item")] private Label desc;
    [Child] private Label upgrade;
    [Child("upgrade/Grid/item")] private Label cost;

    private byte pos = 1;

    /// <summary>The step that the wings have reached; level 0 before the skill is awake.</summary>
    private SysSkillBaseVo skillIsActive;

    private sealed record Wording(string Cost, string CostEnd, string Free, string Level);

    public override string url => "UI/Tips/WingTips/skilltip.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    private bool isActive => skillIsActive.skill_lvl > 0;

    /// <summary>A sleeping skill shows what it will be.</summary>
    private SysSkillBaseVo skillbase => isActive ? skillIsActive : Row((uint)skillIsActive.next) ?? skillIsActive;

    private (uint Item, int Count)? goodsneeds => skillbase.goods_need is [_, ..] && skillIsActive.goods_need is [var item, var count, ..] ? ((uint)item, count) : null;

    public void OpenView(uint skillid, int pos)
    {
        if (Row(skillid) is not { } skill) return;
        (skillIsActive, this.pos) = (skill, (byte)pos);
        OpenView();
    }

    /// <summary>For the wings' panel to call when their skills have changed; this is no step of the frame.</summary>
    public new void Update()
    {
        if (WingNewMode.Instance.skillupdata?.skillList.FindLast(slot => slot.key == pos) is not { } slot || Row(slot.val) is not { } skill) return;
        skillIsActive = skill;
        if (gameObject != null) Show(Raised);
    }

    public void OnCloseClick(SceneObject go) => CloseView();

    public void OnUseClick(SceneObject go)
    {
        if (goodsneeds is not var (item, count)) MessageManager.Show(Word("SkilltipsView_1100"));
        else if (GoodsMode.Instance.getGoodsCountInBag(item, -1) < count) GoodsGuideToGetView.Instance.OpenTheView(item);
        else WingControl.Instance.request5(pos);
    }

    protected override void Init()
    {
        mask.onClick = close.onClick = OnCloseClick;
        use.onClick = OnUseClick;
    }

    protected override void HandleAfterOpenView() => Show(Opened);

    private void Show(Wording words)
    {
        activated.Text = Word(isActive ? "SkilltipsView_100" : "SkilltipsView_400");
        action.Text = Word(isActive ? "SkilltipsView_1300" : "SkilltipsView_1200");
        upgrade.Text = Word(isActive ? "SkilltipsView_1500" : "SkilltipsView_1400");
        cost.Text = goodsneeds is var (item, count) ? Word(words.Cost) + CostLine(item, count) + words.CostEnd : Word(words.Free);
        (icon.Atlas, icon.SpriteName) = (AtlasManager.Instance.GetAtlas("SkillIcon"), $"{skillbase.icon}");
        skillname.Text = skillbase.name;
        grade.Text = Word(words.Level) + skillbase.skill_lvl;
        desc.Text = skillbase.desc;
    }

    private static string CostLine(uint item, int need)
    {
        var have = GoodsMode.Instance.getGoodsCountInBag(item, -1);
        var name = BaseDataMgr.instance.GetDataById<SysItemVo>(item) is { } row ? row.name.InQuality(row.color) : "";
        return $"{name} [9D7354]x([-][{(have < need ? "f51d00" : "9cff00")}]{have}[-][9D7354]/{need}";
    }

    private static SysSkillBaseVo? Row(uint id) => BaseDataMgr.instance.GetDataById<SysSkillBaseVo>(id);
}
