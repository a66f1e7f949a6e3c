namespace com.game.module.Mount;

/// <summary>The mounts that carry two lovers, to hire and to ride: the piece "double-mounts".</summary>
[InTemplate(LoveMountView.Template, "double")]
public sealed partial class DoubleMountView : BaseView<DoubleMountView>
{
    [Child("list/grid")] private RowList grid;
    [Child("model")] private ModelStage stage;
    [Child("btn_buy")] private Button btnBuy;
    [Child("btn_buy/value")] private Label labMoney;
    [Child("btn_buy/lab")] private Label labTxt;
    [Child("end")] private Label labEnd;
    [Child("attr")] private Label labelAttr;

    private List<SysMount> mountList = [];
    private uint curMountId;

    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override bool isDestroy => true;

    private static LoveMode Love => LoveMode.Instance;

    public void OnSlectMountChange(SysMount? mountData, bool hav)
    {
        if (mountData is not { } mount) return;
        if (mount.id != curMountId) stage.ShowMount(mount.id, star: 0);
        curMountId = mount.id;
        grid.Selected = mountList.IndexOf(mount);
        labelAttr.Text = string.Concat(mount.fixed_att.Select(static line => VoUtils.GetAttrStr(line) + "\n"));

        var (isRidden, hasLover) = (MeVo.instance.MountId == mount.id, LoveMode.Lover != null);
        btnBuy.label!.Text = Word(!hav ? "DoubleMountView_400" : isRidden ? "DoubleMountView_100" : "DoubleMountView_200");
        btnBuy.onClick = hav ? _ => MountRide(isRidden ? (byte)0 : (byte)1) : _ => Buy();
        labMoney.Text = $"{mount.price}";
        labTxt.Text = Word("DoubleMountView_500");
        labEnd.Text = hav ? Word("DoubleMountView_700") + TimeUtil.GetTimeDdHh(Deadline.At(Love.mountTimeInfo[mount.id]).SecondsLeft) : labTxt.Text;
        labMoney.Object.SetActive(!hav);
        labTxt.Object.SetActive(!hav && !hasLover);
        labEnd.Object.SetActive(hav || hasLover);
    }

    public void Buy() => WhileOpen.Choose(
        Word("DoubleMountView_600", labMoney.Text), () => LoveControl.Instance.BuyMount(curMountId), tick: ConfirmCommands.BUY_DOUBLE_MOUNT);

    public void MountRide(byte grade) => MountControl.Instance.MountRide(curMountId, grade);

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Love, () =>
    {
        MountMode.Instance.DoubleMountDataReps = true;
        if (MountView.Existing is { IsOpened: true } stable) stable.SetVisible();
        else if (LoveMountView.Existing is { IsOpened: true } window) window.SetVisible();
        ShowList();
    }, LoveMode.UPDATE_MOUNT_INFO);

    /// <summary>The wedding float carries two as well, but has no price.</summary>
    private static bool IsOffered(SysMount mount) => mount.isDouble && (mount.price > 0 || Has(mount)) && !GameConfig.IsDisplayClose(mount.id, DisplayCloseType.Mount);

    private static bool Has(SysMount mount) => Love.mountInfo.Contains(mount.id);

    private void ShowList()
    {
        mountList = [.. BaseDataMgr.instance.GetDataListByType<SysMount>().Where(IsOffered)
            .OrderByDescending(static mount => (mount.id == MeVo.instance.MountId, Has(mount), mount.id))];
        grid.Show(mountList, (row, mount) =>
        {
            row.Text("name", mount.name);
            row.Icon("head", $"{mount.head_pic[0]}");
            row.Get<Label>("name").Color = Has(mount) ? ColorConst.Color1_color : ColorConst.Color3_color;
            row.Get<Sprite>("head").Grey = !Has(mount);
            row.OnClick(() => OnSlectMountChange(mount, Has(mount)));
        });
        if ((mountList.Find(mount => mount.id == curMountId) ?? mountList.FirstOrDefault()) is { } chosen) OnSlectMountChange(chosen, Has(chosen));
    }
}
