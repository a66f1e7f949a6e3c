namespace com.game.module.Mount;

public sealed class MountRebornView : RebornPanel<MountRebornView>
{
    private uint mountId;

    public override string url => "UI/Mount/MountRebornView.assetbundle";

    protected override Collectible? Subject => MountMode.Instance.MountList != null && MountMode.RowOf(mountId) is { } row ? new MountData(row) : null;
    protected override string Complaint => "更新坐骑转生信息出错";

    public void OpenView(uint mountId)
    {
        this.mountId = mountId;
        OpenView();
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(MountMode.Instance, CloseView, MountMode.UPDATE_REBORN);
}

public sealed class MountPreviewView : PreviewPanel<MountPreviewView>
{
    private SysMount mount = null!;
    private byte grade, onGrade;

    public override string url => "UI/Mount/MountPreviewView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;

    /// <param name="grade">The last look reached; 0 for a mount that is not owned.</param>
    /// <param name="onGrade">The look that is being ridden, or 0.</param>
    public void OpenView(SysMount mount, byte grade, byte onGrade)
    {
        this.mount = mount;
        this.grade = grade;
        this.onGrade = onGrade;
        OpenView();
    }

    protected override void Fill()
    {
        if (MountMode.Instance.Owned(mount.id) is { } owned)
        {
            grade = MountMode.GetGradeFromStar(mount.id, owned.star);
            onGrade = owned.grade;
        }
        base.Fill();
    }

    protected override void LoadLook(ModelStage stage, byte look) => MountInfoView.Stage(stage, mount, look);

    protected override void ShowLook(SceneObject column, Button use, byte look)
    {
        var (isReached, isRidden) = (look <= grade, look == onGrade);
        use.isEnabled = isReached;
        use.label!.Text = Word(isRidden ? "MountPreviewView_100" : "MountPreviewView_200");
        use.onClick = _ => MountControl.Instance.MountRide(mount.id, isRidden ? (byte)0 : look);
        column.Find("lab_active")!.SetActive(isReached);
        column.Find("lab_starDesc")!.SetActive(!isReached);
        column.Get<Label>("lab_speed")!.Text = $"+{mount.speed.ElementAtOrDefault(look - 1) / 100}%";
    }
}
