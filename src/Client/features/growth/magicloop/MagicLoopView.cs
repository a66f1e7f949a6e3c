namespace com.game.module.MagicLoop;

/// <summary>The page of the practice window for the magic loops. This file has the choice of a loop, and its picture.</summary>
[InTemplate(PracticeMainView.Template, "MagicLoopView")]
public sealed partial class MagicLoopView : BaseView<MagicLoopView>
{
    [Child("left/btn_pick")] private Button btn_pick;
    [Child("left/btn_pick/label")] private Label loopName;
    [Child("left/picker")] private SceneObject picker;
    [Child("left/picker/loops/grid")] private RowList loops;
    [Child("left/btn_help")] private Button btn_help;
    [Child("left/btn_bonus")] private Button btn_bonus;
    [Child("left/btn_prev")] private Button btn_prev;
    [Child("left/btn_next")] private Button btn_next;
    [Child("left/circle")] private SceneObject circle;
    [Child("left/circle/picture")] private Sprite picture;
    [Child("left/circle/points/{0}", MagicLoopMode.MAX_POINT_NUM, From = 1)] private SceneObject[] points;
    [Child("left/circle/points/30084")] private SceneObject marker;
    [Child] private SceneObject right;

    public ushort selectLoopId { get; private set; }
    public byte selectPointId { get; private set; } = MagicLoopMode.FirstPoint;

    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_MAGIC_LOOP;

    private static MagicLoopMode Mode => MagicLoopMode.Instance;
    private static MagicLoopControl Control => MagicLoopControl.Instance;
    private SysMagicLoopListVo? Loop => BaseDataMgr.instance.Find<SysMagicLoopListVo>(selectLoopId);

    protected override void Init()
    {
        btn_pick.onClick = _ => ShowPicker(!picker.ActiveSelf);
        btn_help.onClick = _ => RulesView.instance.ShowWindow(panelID);
        btn_bonus.onClick = _ => MagicLoopRewardView.Instance.OpenView(selectLoopId);
        btn_prev.onClick = _ => Choose(selectLoopId - 1);
        btn_next.onClick = _ => Choose(selectLoopId + 1);
        foreach (var (i, point) in points.Index())
            point.Get<UIWidgetContainer>()!.onClick = _ =>
            {
                selectPointId = (byte)(i + 1);
                ShowPointInfo();
            };
        InitPointInfo();
    }

    protected override void HandleAfterOpenView()
    {
        loops.Show(BaseDataMgr.instance.GetDataListByType<SysMagicLoopListVo>(), (row, loop) =>
        {
            row.Text("name", loop.name);
            row.OnClick(() => Choose(row.Index + 1));
        });
        ShowPicker(false);
        ButtonEffect.Show(marker, EffectId.MAGIC_LOOP_SELECT, unit: 1);
    }

    protected override void AskServer() => Control.requestMagicLoopInfo();

    protected override void Fill()
    {
        circle.SetActive(Mode.IsKnown);
        if (!Mode.IsKnown) return;
        if (selectLoopId == 0) selectLoopId = 1;
        ShowCriclePoint();
        ShowPointInfo();
    }

    private void ShowPicker(bool isShown)
    {
        picker.SetActive(isShown);
        (btn_pick.background!.SpriteName, btn_pick.highLight!.SpriteName) = isShown ? ("shensuo5", "shensuo6") : ("shensuo3_", "shensuo4_");
    }

    private void Choose(int loopId)
    {
        ShowPicker(false);
        if (BaseDataMgr.instance.Find<SysMagicLoopListVo>((uint)loopId) == null) return;
        selectLoopId = (ushort)loopId;
        selectPointId = MagicLoopMode.FirstPoint;
        Fill();
    }

    /// <summary>The picture has a light at every point. One that is not open yet is covered.</summary>
    private void ShowCriclePoint()
    {
        if (Loop is not { } loop) return;
        picture.SpriteName = loop.patern;
        loopName.Text = loop.name;
        loops.Selected = selectLoopId - 1;
        Offers.Adorn(picture.Object, EffectId.MAGIC_LOOP_BG, Mode.CheckAllPointMax(selectLoopId));
        foreach (var (i, point) in points.Index())
        {
            var id = (byte)(i + 1);
            var held = Mode.GetMagicPointInfo(selectLoopId, id);
            point.SetActive(Mode.dicLoopPoints.GetValueOrDefault(selectLoopId)?.Contains(id) == true);
            point.Get<Sprite>("cover")!.SpriteName = held == null ? "mf_dian" : "";
            var effect = held is not { lvl: >= MagicLoopMode.MAX_POINT_LEVEL } ? null : held.isAwake ? EffectId.MAGIC_LOOP_POINT_AWAKEN : EffectId.MAGIC_LOOP_POINT_MAX;
            ButtonEffect.Show(point, effect, unit: 1);
        }
    }
}
