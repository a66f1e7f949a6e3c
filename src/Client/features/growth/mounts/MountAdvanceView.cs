namespace com.game.module.Mount;

/// <summary>The page of the mount window on which the mount is raised, and any stage reached is ridden.</summary>
[InTemplate(MountView.Template, "Advance")]
public sealed class MountAdvanceView : AdvancePanel<MountAdvanceView>
{
    private const byte OnlyGrade = 1;

    public enum MountViewType { Advanced, Awaken, Change }

    public override int panelID => UIGuideConst.UI_GUIDE_MOUNT_ADVANCE;

    protected override IAdvanceTrack Track => MountAdvanceMode.Instance;
    protected override string? LookCaption => IsRidden ? "MountAdvanceView_1300" : IsAhead ? null : "MountAdvanceView_1400";

    private bool IsRidden => MeVo.instance.MountId == Viewed;

    /// <summary>There is only the one kind of page.</summary>
    public void OpenView(MountViewType _subViewType) => OpenView();

    /// <summary>The page is dropped with its window; leaving the tab is no occasion for the warning.</summary>
    public override void Clear()
    {
        WarnOfLapse();
        base.Clear();
    }

    internal static void ShowMount(ModelStage stage, int level)
    {
        if (MountAdvanceMode.Instance.GetSysMountAdVo(level) is not { } row) return;
        stage.Show(ready => new LoneMount((uint)level, OnlyGrade, ready), new(row.model_radio / 100f, row.show_angle), _ => stage.Display!.PlayUIShow(null, true));
    }

    protected override void AskServer() => SendAndWait(Module_68.write_68_1());

    protected override AdvanceBox NewBox(SceneObject root) =>
        new(root, Track, new("MountAdvanceView_900", "MountAdvanceView_1000", "MountAdvanceView_1500"));

    protected override void ShowName(TrackStage stage) => stageName.Text = ColorUtils.GetEquipColor(stage.Color, stage.Name);

    protected override void ShowFigure()
    {
        if (figure.Display?.Vo?.MountId != Viewed) ShowMount(figure, Viewed);
    }

    protected override void OnLookClick()
    {
        var opt = IsRidden ? MountAdvanceControl.GetOff : MountAdvanceControl.GetOn;
        if (!IsRidden) MountMode.Instance.MountDown();
        MountAdvanceControl.Instance.request9((byte)Viewed, opt);
    }
}

internal sealed class MountAdvanceNotice() : NoticeButton(Notice.MountAdvanceTips)
{
    protected override bool IsWanted => MountAdvanceMode.Instance.ShowQiPao;

    protected override void Open() => MountAdvanceMode.Instance.OpenPanel();
}
