namespace com.game.module.Souls;

// The chosen soul beside what it would become.
public sealed partial class SoulView
{
    private const ulong LargestInFull = 100_000, TenThousand = 10_000;

    [Child("right/btn_SoulUp")] private Button btn_SoulUp;
    [Child("right/upshow")] private SceneObject upshow;
    [Child("right/unchosen")] private SceneObject unchosen;
    [Child("right/upshow/hunjing")] private Label hunjinglabel;
    [Child("right/upshow/hunjing/hunjingsprite")] private UIWidgetContainer hunjingsprite;
    [Child("right/upshow/hunjing/btn_get")] private Button btn_get;
    [Child("right/upshow/iconnow")] private SceneObject iconnow;
    [Child("right/upshow/iconnow/leveltips")] private Label leveltips;
    [Child("right/upshow/iconup")] private SceneObject iconup;
    [Child("right/upshow/iconup/addlabel")] private Label addlabelup;
    [Child("right/upshow/none")] private SceneObject none;

    public PSoul? ClickSoulData { get; private set; }

    /// <param name="souldata">None empties the pane.</param>
    public void UpdateLeftInfo(PSoul? souldata)
    {
        var row = SoulMode.RowOf(souldata);
        ClickSoulData = row == null ? null : souldata;
        foreach (var hole in m_EquipSoulObjList) hole.gameobject.Find("select")!.SetActive(row != null && hole.m_SoulItem.data == souldata);
        upshow.SetActive(row != null);
        unchosen.SetActive(row == null);
        btn_SoulUp.SetActive(false);
        if (souldata == null || row == null) return;
        var now = Describe(iconnow, row, souldata.lvl);
        leveltips.Text = ColorUtils.GetEquipColor((int)row.color, row.upgrade_desc);
        var (next, level) = NextOf(row, souldata.lvl);
        none.SetActive(next == null);
        foreach (var part in (ReadOnlySpan<SceneObject>)[iconup, hunjinglabel.Object, btn_SoulUp.Object]) part.SetActive(next != null);
        if (next == null) return;
        btn_SoulUp.label!.Text = Word(next == row ? "SoulView_1500" : "SoulView_1600");
        addlabelup.Text = ColorConst.GreenText($"+{Describe(iconup, next, level) - now}");
        ShowCost(SoulMode.CostOf(souldata));
    }

    /// <summary>For scripts: raises the chosen soul without asking the server.</summary>
    public void UpdateSoulUp()
    {
        if (ClickSoulData is not { } soul || NextOf(SoulMode.RowOf(soul)!, soul.lvl) is not ({ } next, var level)) return;
        soul.soulId = next.unikey;
        soul.lvl = (byte)level;
        UpdateSoulInfo(m_curEquipPos!.pos);
        UpdateLeftInfo(soul);
    }

    // For scripts. The place itself knows which effect it shows.
    public void loadEffect(SceneObject parent, string effectId, SceneObject? effectGo) => ButtonEffect.Show(parent, effectId, unit: 1);
    public void destoryEffectGo(SceneObject effectParent, SceneObject? effectGo) => ButtonEffect.Show(effectParent, null, unit: 1);

    /// <summary>At its last level a soul may turn into another.</summary>
    private static (SysSoul? Row, int Level) NextOf(SysSoul row, int level) => level < row.lvl_max ? (row, level + 1) : (BaseDataMgr.instance.Find<SysSoul>(row.next), 1);

    /// <summary>Tells the amount of its first attribute.</summary>
    private static long Describe(SceneObject group, SysSoul row, int level)
    {
        var values = row.grow.FirstOrDefault()?[0];
        var amount = values?.ElementAtOrDefault(level) ?? 0;
        group.Get<Label>("namelabel")!.Text = ColorUtils.GetEquipColor((int)row.color, $"{row.name}+{level}");
        group.Get<Label>("attrlabel")!.Text = values == null ? ""
            : ColorConst.Color4Text(PlayerConst.getPropertyNameById((PropertyConst)values[0], false) + " ：") + ColorConst.Color1Text($"{amount}");
        ButtonEffect.Show(group.Find("effectParent")!, $"{row.effect}", unit: 1);
        return amount;
    }

    private void InitPane()
    {
        btn_SoulUp.onClick = _ => Upgrade();
        hunjingsprite.onPress = OnShowTips;
        btn_get.onClick = static _ => GoodsGuideToGetView.Instance.OpenTheView(GoodsConst.MAGIC_CRYSTAL);
    }

    private void ShowCost(uint? cost)
    {
        hunjinglabel.Object.SetActive(cost != null);
        if (cost is not { } need) return;
        var have = Me.magicCrystal;
        hunjinglabel.Color = have < need ? ColorConst.RED_COLOR : ColorConst.Color1_color;
        hunjinglabel.Text = Math.Max(have, need) > LargestInFull
            ? Word("SoulView_1700", have / TenThousand, need / TenThousand, StringUtils.Short(have), StringUtils.Short(need))
            : $"{have}/{need}";
    }

    private void Upgrade()
    {
        if (SoulMode.CostOf(ClickSoulData) == null) return;
        if (SoulMode.CanPay(ClickSoulData)) SoulControl.Instance.requestSoulUp(m_curEquipPos!.pos, ClickSoulData!.id);
        else
        {
            Say("SoulView_1400");
            GoodsGuideToGetView.Instance.OpenTheView(GoodsConst.MAGIC_CRYSTAL);
        }
    }

    private static void OnShowTips(SceneObject go, bool state)
    {
        if (state) GoodsTipsView.Instance.openViewByGoodsId(GoodsConst.MAGIC_CRYSTAL, PopupRule.A_AutoRule, go.Transform.Position.X, go.Transform.Position.Y);
        else GoodsTipsView.Existing?.CloseView();
    }
}
