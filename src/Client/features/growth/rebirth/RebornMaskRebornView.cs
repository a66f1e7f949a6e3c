namespace com.game.module.Rebirth;

/// <summary>The player in a mask, what this life gives, and what the next one asks for.</summary>
[InTemplate(RoleView.Template, "RebornMask/reborn")]
public sealed partial class RebornMaskRebornView : MaskPage<RebornMaskRebornView>
{
    [Child] private Button btn_equip;
    [Child("attrs")] private RowList attrgridattrs;
    [Child] private SceneObject reborn, none, full;
    [Child("reborn/gold/value")] private Label lab_cost;
    [Child("reborn/level/value")] private Label lab_lvl;
    [Child("reborn/power/value")] private Label lab_power;
    [Child("reborn/btn_reborn")] private Button btn_reborn;

    private static byte OwnStage => (byte)Math.Max(1, MeVo.instance.RebirthLevel);

    public override void RegisterUpdateHandler() => WhileOpen.Listen(RoleRebornMode.Instance, () => TurnTo(OwnStage), RoleRebornMode.UPDATE_REBORN);

    protected override void Init()
    {
        base.Init();
        MaskLvl = OwnStage;
        btn_reborn.onClick = _ =>
        {
            if (RebornMaskMode.RowOf(MeVo.instance.RebirthLevel) is { } life) WhileOpen.Choose(Word("Rebirth.Ask", life.gold), RoleRebornControl.Instance.Reborn);
        };
        btn_equip.onClick = _ =>
        {
            if (Mask is { } mask) Control.RequestRebirthMaskPutOnMsg(mask.isOn == 1 ? (byte)0 : MaskLvl);
        };
    }

    protected override void Show(SysRoleRebirthVo row)
    {
        btn_equip.isEnabled = Mask != null;
        btn_equip.label!.Text = Word(Mask switch { null => "RebornMaskView_300", { isOn: 1 } => "RebornMaskView_200", _ => "RebornMaskView_100" });
        if (RebornMaskMode.RowOf(MeVo.instance.RebirthLevel) is { } life) ShowLife(life);
        loadRoleMode();
    }

    private static string Demand(uint need, ulong have) => ColorUtils.GetColorText(have < need ? "[FF001E]" : "[9d7354]", $"{need}");

    private void ShowLife(SysRoleRebirthVo life)
    {
        var me = MeVo.instance;
        attrgridattrs.Show(life.attr, static (line, pair) => line.Text("", NameOf(pair[0]) + pair[1]));
        ShowPower(life.attr.Select(static pair => (pair[0], pair[1])));
        none.SetActive(life.attr is []);
        full.SetActive(me.RebirthLevel == SysRoleRebirthNum);
        reborn.SetActive(!full.ActiveSelf);
        lab_cost.Text = Demand(life.gold, me.gold);
        lab_lvl.Text = Demand(life.level, (ulong)me.Level);
        lab_power.Text = Demand(life.power, me.FightPoint);
    }

    /// <summary>In the same clothes, only the mask is changed.</summary>
    private void loadRoleMode()
    {
        var me = MeVo.instance;
        if (stage.Display is { Vo: { } look } figure && look.fashionId == me.fashionId)
        {
            if (look.MaskId != MaskLvl) figure.ChangeMask(MaskLvl);
            return;
        }
        stage.Show(ready =>
        {
            var role = new RoleDisplay();
            role.CreateRole(me.job, 0, 0, me.fashionId, me.FashionStar, 0, 0, ready, RoleDisplay.Unarmed, needSetAngles: false, MaskLvl, isshowMask: true);
            return role;
        }, new(Angle: me.job switch { 3 => 150, 2 => 175, _ => 180 }));
    }
}
