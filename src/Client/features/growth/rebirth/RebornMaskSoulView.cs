namespace com.game.module.Rebirth;

/// <summary>A mask by itself: the souls that it still lacks or, once it is whole, its feeding.</summary>
[InTemplate(RoleView.Template, "RebornMask/soul")]
public sealed partial class RebornMaskSoulView : MaskPage<RebornMaskSoulView>
{
    [Child] private Button btn_list;
    [Child] private SceneObject liebiao, soulCollect, maskPeiYang;
    [Child("liebiao/stages/grid")] private RowList liebiaoGrid;
    [Child("soulCollect/souls")] private RowList soulList;
    [Child("soulCollect/btn_juhun")] private Button btn_juhun;
    [Child("maskPeiYang/attrs")] private RowList attrs;
    [Child("maskPeiYang/icon")] private Sprite icon;
    [Child("maskPeiYang/lab_num")] private Label lab_num;
    [Child("maskPeiYang/btn_feed")] private Button btn_feed;
    [Child("maskPeiYang/btn_allfeed")] private Button btn_allfeed;

    /// <summary>The stage whose model is shown or on its way; 0 for none.</summary>
    private byte MaskIdIndex;

    /// <summary>Each reply asks for the next feeding.</summary>
    public bool autojj { get; private set; }

    public void CloseSomeThing() => SetFeedingAll(false);

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, OnFed, RebornMaskMode.UPDATE_CODE_3);
        WhileOpen.StopWithLink(CloseSomeThing);
    }

    protected override void Init()
    {
        base.Init();
        btn_list.onClick = _ => ShowStages(!liebiao.ActiveSelf);
        btn_juhun.onClick = _ => Control.RequestRebirthMaskActiveMsg(MaskLvl);
        btn_feed.onClick = _ => FeedOnce();
        btn_allfeed.onClick = _ => FeedAll();
    }

    protected override void HandleAfterOpenView()
    {
        CloseSomeThing();
        ShowStages(false);
    }

    protected override void Fill()
    {
        base.Fill();
        liebiaoGrid.Show(Enumerable.Range(1, LastInSight), (row, maskLvl) =>
        {
            row.Text("name", RebornMaskMode.RowOf(maskLvl)?.name);
            row.OnClick(() => TurnTo(maskLvl));
        });
    }

    protected override void HandleBeforeCloseView()
    {
        MaskIdIndex = 0;
        CloseSomeThing();
    }

    protected override void TurnTo(int maskLvl)
    {
        CloseSomeThing();
        ShowStages(false);
        base.TurnTo(maskLvl);
    }

    protected override void Show(SysRoleRebirthVo row)
    {
        ShowModel(row);
        var isWhole = Mask is { state: not 0 };
        lab_zhanli.Object.SetActive(isWhole);
        maskPeiYang.SetActive(isWhole);
        soulCollect.SetActive(!isWhole);
        if (isWhole) ShowFeeding(Mask!);
        else ShowSouls(row);
    }

    private void ShowStages(bool isShown)
    {
        liebiao.SetActive(isShown);
        stage.Stand.SetActive(!isShown);
        if (!isShown) return;
        liebiaoGrid.Selected = MaskLvl - 1;
        liebiaoGrid.ScrollToStartIfNew();
    }

    private void ShowModel(SysRoleRebirthVo row)
    {
        if (MaskIdIndex == MaskLvl) return;
        MaskIdIndex = MaskLvl;
        var pose = new StagePose(row.model_ratio, row.show_angle[1], row.model_hight) { Tilt = row.show_angle[0], Lean = row.show_angle[2] };
        stage.Show(DisplayCreater.getMaskModelUrl(MaskLvl), DisplayCreater.getMaskMappingUrl(MaskLvl), pose);
    }

    // ---- gathering ---------------------------------------------------------------------------------------------------

    private bool Holds(uint soul) => Mask?.chipList.Contains(soul) == true;

    private void ShowSouls(SysRoleRebirthVo row)
    {
        soulList.Show(row.need, (slot, soul) =>
        {
            slot.Object.Name = $"{soul}";
            slot.Icon("icon", GoodsConst.GetIcon(soul));
            slot.Get<Sprite>("icon").Grey = !Holds(soul);
            slot.OnClick(() => TellOf(soul));
        });
        btn_juhun.isEnabled = Mask is { } mask && RebornMaskMode.HasAllSouls(mask);
    }

    private void TellOf(uint soul)
    {
        var task = Holds(soul) ? null : TaskModel.Instance.GetDoingTaskList().Find(static task => task.type == TaskType.RebornMask);
        GoodsTipsView.Instance.openViewByGoodsId(soul, PopupRule.B_ManualRule, 0, 0, task == null ? null : Follow, task == null ? "" : Word("RebornMaskView_700"), false);

        void Follow(SceneObject _) => TaskUtil.ChooseTask(task, static () =>
        {
            GoodsTipsView.Instance.CloseView();
            RoleView.Instance.CloseView();
        });
    }

    // ---- feeding -----------------------------------------------------------------------------------------------------

    private void ShowFeeding(PRebirthMask mask)
    {
        attrs.Show(mask.attr, static (row, one) =>
        {
            row.Text("name", NameOf(one.type));
            row.Text("bar/label", $"{one.value}/{one.max}");
            row.Get<ProgressBar>("bar").Value = (float)one.value / Math.Max(1, one.max);
        });
        ShowPower(mask.attr.Select(static one => ((uint)one.type, one.value)));
        ShowFood();
    }

    private void ShowFood()
    {
        if (RebornMaskMode.RowOf(MaskLvl)?.cost is not [var item, var need, ..]) return;
        var have = Holdings.Count(item);
        icon.SpriteName = GoodsConst.GetIcon(item);
        lab_num.Text = $"{(have < need ? "[FF001E]" : "[09C600]")}{have}/[-][5b3818]{need}[-]";
    }

    private bool CheckFood()
    {
        if (RebornMaskMode.HoldsFood(MaskLvl)) return true;
        if (RebornMaskMode.RowOf(MaskLvl)?.cost is [var item, ..]) GoodsGuideToGetView.Instance.OpenTheView(item);
        return false;
    }

    private void FeedOnce()
    {
        CloseSomeThing();
        if (CheckFood()) Feed();
    }

    private void FeedAll()
    {
        if (!CheckFood()) return;
        SetFeedingAll(!autojj);
        if (autojj) Feed();
    }

    private void OnFed()
    {
        if (autojj && !Mode.WasFeedingRefused && Mask is { } mask && RebornMaskMode.CanBeFed(mask)) Feed();
        else CloseSomeThing();
    }

    private void Feed() => Control.RequestRebirthMaskFeedMsg(MaskLvl, 0);

    private void SetFeedingAll(bool isOn)
    {
        autojj = isOn;
        if (gameObject != null) btn_allfeed.label!.Text = Word(isOn ? "RebornMaskView_500" : "RebornMaskView_400");
    }
}
