namespace com.game.module.Advance;

/// <summary>A skill of a track: what it does, and what its next step costs.</summary>
public abstract partial class SkillTip<T> : BaseView<T> where T : SkillTip<T>, new()
{
    private static readonly Wording Opened = new("SkilltipsView_300", ")[-]", "SkilltipsView_200", "SkilltipsView_600");
    private static readonly Wording Raised = new("SkilltipsView_800", ") [-]", "SkilltipsView_700", "SkilltipsView_900");

    [Child] private UIWidgetContainer mask;
    [Child] private Button close, use;
    [Child("use/label")] protected Label action;
    [Child("touxiang")] private Sprite icon;
    [Child("touxiang/activated")] private Label activated;
    [Child("touxiang/skillname")] private Label skillname;
    [Child("touxiang/grade")] protected Label grade;
    [Child("attr/Grid/item")] private Label desc;
    [Child] protected Label upgrade;
    [Child("upgrade/Grid/item")] protected Label cost;

    private byte pos = 1;

    /// <summary>The step that the track has reached; level 0 before the skill is awake.</summary>
    protected SysSkillBaseVo skillIsActive = null!;
    private bool isRaised;

    private sealed record Wording(string Cost, string CostEnd, string Free, string Level);

    public override string url => "UI/Tips/WingTips/skilltip.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    /// <summary>None for a kind that this tip does not serve.</summary>
    protected abstract IAdvanceTrack? Track { get; }

    protected virtual bool isActive => skillIsActive.skill_lvl > 0;

    /// <summary>A sleeping skill shows what it will be.</summary>
    protected virtual SysSkillBaseVo skillbase => isActive ? skillIsActive : Row((uint)skillIsActive.next) ?? skillIsActive;

    protected (uint Item, int Count)? goodsneeds =>
        skillbase.goods_need is [_, ..] && skillIsActive.goods_need is [var item, var count, ..] ? ((uint)item, count) : null;

    /// <summary>The key of the reason why the skill cannot rise, whatever the bag holds.</summary>
    protected virtual string? Obstacle => goodsneeds == null ? "SkilltipsView_1100" : null;

    public void OpenView(uint skillid, int pos)
    {
        if (Row(skillid) is not { } skill) return;
        skillIsActive = skill;
        this.pos = (byte)pos;
        isRaised = false;
        OpenView();
    }

    /// <summary>Shows what the slot holds now; this is no step of the frame.</summary>
    public new void Update()
    {
        if (Track?.Now.Skills.LastOrDefault(slot => slot.key == pos) is not { } slot || Row(slot.val) is not { } skill) return;
        skillIsActive = skill;
        isRaised = true;
        if (gameObject != null) Fill();
    }

    public void OnCloseClick(SceneObject go) => CloseView();

    public void OnUseClick(SceneObject go)
    {
        if (Obstacle is { } reason) MessageManager.Show(Word(reason));
        else if (goodsneeds is var (item, count) && Holdings.Count(item) < count) GoodsGuideToGetView.Instance.OpenTheView(item);
        else Track?.Requests.Skill?.Invoke(pos);
    }

    public override void RegisterUpdateHandler()
    {
        if (Track is { } track) WhileOpen.Listen(track, Update, track.Codes.Skills);
    }

    protected override void Init()
    {
        mask.onClick = close.onClick = OnCloseClick;
        use.onClick = OnUseClick;
    }

    protected virtual void ShowStep(bool isRaised)
    {
        var words = isRaised ? Raised : Opened;
        action.Text = Word(isActive ? "SkilltipsView_1300" : "SkilltipsView_1200");
        upgrade.Text = Word(isActive ? "SkilltipsView_1500" : "SkilltipsView_1400");
        grade.Text = Word(words.Level) + skillbase.skill_lvl;
        cost.Text = goodsneeds is var (item, count)
            ? $"{Word(words.Cost)}{GoodsNames.Coloured(item)} [9D7354]x([-]{Held(item, count)}[9D7354]/{count}{words.CostEnd}"
            : Word(words.Free);
    }

    protected static string Held(uint item, int need) => $"[{(Holdings.Count(item) < need ? "f51d00" : "9cff00")}]{Holdings.Count(item)}[-]";

    protected override void Fill()
    {
        activated.Text = Word(isActive ? "SkilltipsView_100" : "SkilltipsView_400");
        icon.SpriteName = $"{skillbase.icon}";
        skillname.Text = skillbase.name;
        desc.Text = skillbase.desc;
        ShowStep(isRaised);
    }

    private static SysSkillBaseVo? Row(uint id) => BaseDataMgr.instance.GetDataById<SysSkillBaseVo>(id);
}
