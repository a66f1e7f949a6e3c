namespace com.game.module.Activities;

/// <summary>The stone that liveness feeds: its level with a look at the next five, and the activities that feed it.</summary>
[InTemplate(ExperienceView.Template, "godstone")]
public sealed partial class GodStoneView : BaseView<GodStoneView>
{
    private const int LevelsAhead = 5;

    [Child] private ModelStage stage;
    [Child("name")] private Label lab_name;
    [Child("fight")] private Label lab_fight;
    [Child("stars/{0}", 5)] private Sprite[] starList;
    [Child("items/grid/{0}", 3)] private ItemContainer[] itemsList;
    [Child("proterty")] private RowList propertyList;
    [Child] private SceneObject forRaising;
    [Child] private Button btn_left;
    [Child] private Button btn_right;
    [Child] private Button btn_up;
    [Child] private ProgressBar progress;
    [Child("progress/label")] private Label lab_num;

    /// <summary>The level that the player has, and the one on display.</summary>
    private SysGodStoneVo? myVo, currentVo;

    public override int panelID => UIGuideConst.UI_GODSTONE;

    private static ExperienceMode Mode => ExperienceMode.Instance;

    protected override void Init()
    {
        btn_up.onClick = static _ => ExperienceControl.Instance.UpgradeStone();
        btn_left.onClick = _ => UpdateInfo(currentVo!.id - 1);
        btn_right.onClick = _ => UpdateInfo(currentVo!.id + 1);
    }

    protected override void AskServer() => ExperienceControl.Instance.GetGodStoneInfo();

    protected override void Fill()
    {
        UpdateActivities();
        if (Mode.Stone is not { } stone || Level(stone.id) is not { } held) return;
        var isTop = stone.id >= ExperienceMode.TopStoneLevel;
        (progress.Value, lab_num.Text) = isTop ? (1, Word("GodStoneView_300")) : ((float)stone.value / Mode.StoneNeed, $"{stone.value}/{Mode.StoneNeed}");
        btn_up.isEnabled = !isTop && stone.value >= Mode.StoneNeed;
        btn_up.SetActive("tips", Mode.IsShowStoneTips);
        if (held != myVo) currentVo = myVo = held;
        UpdateInfo(currentVo!.id);
    }

    private static SysGodStoneVo? Level(uint id) => BaseDataMgr.instance.Find<SysGodStoneVo>(id);

    /// <summary>A lower level shows its looks only; the figures stay those of the level that is held.</summary>
    private void UpdateInfo(uint level)
    {
        var (held, shown) = (myVo!, currentVo = Level(level)!);
        var isAhead = shown.id > held.id;
        var attrDic = (isAhead ? shown : held).attr.Take(4).ToDictionary(static pair => (PropertyConst)pair[0], static pair => (int)pair[1]);
        var power = GoodsConst.CalcFightPoint(attrDic, VoUtils.getAttType(MeVo.instance), MeVo.instance.Level);
        lab_name.Text = shown.name;
        lab_fight.Text = Word(isAhead ? "GodStoneView_100" : "GodStoneView_200") + power;
        btn_left.SetActive(shown.id > 1);
        btn_right.SetActive(shown.id < Math.Min(held.id + LevelsAhead, ExperienceMode.TopStoneLevel));
        starList.Light((int)shown.star);
        forRaising.SetActive(shown.bonus is not []);
        foreach (var (i, slot) in itemsList.Index())
        {
            slot.SetActive(i < shown.bonus.Length);
            if (i < shown.bonus.Length) slot.Show(shown.bonus[i][0], shown.bonus[i][1]);
        }
        propertyList.Show(held.attr.Take(4), (row, pair) =>
        {
            row.Text("name", VoUtils.GetRoleAttr((int)pair[0]) + "：");
            row.Text("num", pair[1]);
            row.Show("jiantou", isAhead);
            row.Text("add", isAhead ? (long)shown.attr[row.Index][1] - pair[1] : null);
        });
        stage.Show(UrlUtils.GetUIEffectUrl($"{shown.model}"));
    }
}
