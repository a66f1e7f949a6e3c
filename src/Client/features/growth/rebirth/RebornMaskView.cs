namespace com.game.module.Rebirth;

/// <summary>The page of the character window for rebirth and its masks.</summary>
[InTemplate(RoleView.Template, nameof(RolePage.RebornMask))]
public sealed partial class RebornMaskView : BaseView<RebornMaskView>
{
    [Child] private Toggle ckb_reborn, ckb_soul;
    [Child] private SceneObject reborn, soul;

    private TabHost tabs = null!;

    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_REBORN_MASK;

    protected override void Init() => tabs = new(WhileOpen, null,
        new(ckb_reborn, TabPage.Of<RebornMaskRebornView>(reborn)) { Dot = static () => RebornMaskMode.Instance.UpdateRebornTips() },
        new(ckb_soul, TabPage.Of<RebornMaskSoulView>(soul)) { Dot = static () => RebornMaskMode.Instance.UpdateSoulTips() });

    protected override void HandleAfterOpenView() => tabs.Show(tabs.Current);
}

/// <summary>One stage of the masks at a time, with arrows to the others: the piece "mask-stage".</summary>
public abstract partial class MaskPage<T> : BaseView<T> where T : MaskPage<T>, new()
{
    [Child] protected ModelStage stage;
    [Child] protected Label lab_zhanli;

    [Child] private Label lab_name;
    [Child] private Button btn_left, btn_right;

    public byte MaskLvl { get; protected set; } = 1;

    public override bool IsShowMoney => true;

    protected static RebornMaskMode Mode => RebornMaskMode.Instance;
    protected static RebornMaskControl Control => RebornMaskControl.Instance;
    protected static int SysRoleRebirthNum => BaseDataMgr.instance.GetDataListByType<SysRoleRebirthVo>().Count(static row => row.id != 0);

    /// <summary>The player may look one life ahead.</summary>
    protected static int LastInSight => Math.Min(MeVo.instance.RebirthLevel + 1, SysRoleRebirthNum);

    protected PRebirthMask? Mask => Mode.MaskOf(MaskLvl);

    public void UpdateNowLvlInfo()
    {
        if (RebornMaskMode.RowOf(MaskLvl) is not { } row) return;
        lab_name.Text = $"[5b3818]{row.name}[-]";
        btn_left.SetActive(MaskLvl != 1);
        btn_right.SetActive(MaskLvl == 1 ? Mask != null : MaskLvl != LastInSight);
        Show(row);
    }

    protected abstract void Show(SysRoleRebirthVo row);

    protected override void Init()
    {
        btn_left.onClick = _ => TurnTo(MaskLvl - 1);
        btn_right.onClick = _ => TurnTo(Math.Min(MaskLvl + 1, SysRoleRebirthNum));
    }

    protected override void Fill() => UpdateNowLvlInfo();

    protected virtual void TurnTo(int maskLvl)
    {
        MaskLvl = (byte)maskLvl;
        UpdateNowLvlInfo();
    }

    protected void ShowPower(IEnumerable<(uint Type, uint Value)> gains)
    {
        var me = MeVo.instance;
        var sums = gains.AggregateBy(static gain => (PropertyConst)gain.Type, 0, static (sum, gain) => sum + (int)gain.Value);
        lab_zhanli.Text = Word("RebornMaskView_600") + GoodsConst.CalcFightPoint(sums.ToDictionary(), VoUtils.getAttType(me.job), me.Level);
    }

    protected static string NameOf(uint attribute) => PlayerConst.getPropertyNameById((PropertyConst)attribute, false) + "：";
}
