/*
 * Shows a tower medal with its stars, attributes and fighting power, then the next medal and the
 * floor that gives it. openViewByID stores the id and style before OpenAt, and HandleAfterOpenView
 * reads them to fill the tip from the medal's row. SetMedalAttrByVO serves both attribute blocks,
 * and ShowNext places everything below the first block, so that block must be filled before it.
 * Closing clears the id.
 */
namespace com.game.module.Tips;

/// <summary>A medal of the tower: what it gives, and where the next one is won.</summary>
public sealed partial class MedalTips : TipView<MedalTips>
{
    private const int MedalPlace = 99, UsualStyle = 0;
    private const string AttrGap = "：";

    [Child] private ItemContainer item;
    [Child("stars/{0}", 9)] private Sprite[] StarList;
    [Child("btnGrid/btn_on")] private Button btn_on;
    [Child] private Transform btnGrid;
    [Child] private Button btn_close;
    [Child] private Sprite spr_background;
    [Child] private Label lab_name, lab_lv, lab_job, lab_parts, lab_fightPoint, lab_desc;
    [Child("baseAttr")] private SceneObject baseAttrGO;
    [Child("nextAttr")] private SceneObject nextAttrGO;

    private readonly OutsideClick outside;
    private uint medalID;
    /// <summary>
    /// UsualStyle shows the button to the tower and leaves room for it in the frame; other values
    /// do neither.
    /// </summary>
    private int i_Stype;

    public MedalTips() => outside = new(this);

    public override string url => "UI/Tips/MedalTips/MedalTipsView.assetbundle";
    public override ShowTweenType isShowTween => ShowTweenType.SCALE;
    protected override Sprite Frame => spr_background;
    protected override float GetPanelHeight() => spr_background.Height + 50;
    protected override void AddOpenTween() => showTween = CommonMode.Instance.GetOpenViewAlphaTween(gameObject!);

    public void openViewByID(uint medalID, PopupRule rule, float clickX, float clickY, bool isShowGradeButton, int istyle)
    {
        // An id of 0 means no medal, as ClearData leaves it, and nothing opens.
        if (medalID == 0) return;
        this.medalID = medalID;
        i_Stype = istyle;
        OpenAt(rule, clickX, clickY);
    }

    public void SetStar(int star) => StarList.Light(star);

    public void ClearData() => medalID = 0;

    /// <summary>Lists a medal's attributes in a block, and tells them; without any the block is hidden.</summary>
    public Dictionary<PropertyConst, int> SetMedalAttrByVO(SceneObject go, SysMedal? vo)
    {
        var attributes = new Dictionary<PropertyConst, int>();
        var text = "";
        // Without a medal the loop has no rows, the text stays empty and SetAttrValue hides the
        // block.
        foreach (var row in vo?.attr ?? [])
        {
            // Each row holds type, percent flag and value in this order; a shorter one would
            // throw.
            var type = (PropertyConst)row[0];
            var isPercent = row[1] != 0;
            var value = row[2];
            // The raw number goes into the dictionary, which CalcFightPoint is given; only the
            // text is scaled. A percent value of 250 is kept as 250 and shown as 2.5%.
            GoodsConst.AddProperyDic(attributes, type, (int)value);
            text += $"{PlayerConst.getPropertyNameById(type, false)}{AttrGap}{(isPercent ? $"{value / 100m}%" : $"{value}")}\n";
        }
        SetAttrValue(go, SubStringEndBr(text), "");
        return attributes;
    }

    public void SetAttrValue(SceneObject go, string value, string title)
    {
        go.Get<Label>("value")!.Text = value;
        if (title != "") go.Get<Label>("title")?.Text = title;
        // The value alone decides whether the block is seen; an empty title just leaves the old
        // one standing.
        go.SetActive(value != "");
    }

    /// <summary>
    /// Removes one line break from the end, so the label gets no empty last line that would add to
    /// its height. A text of a single character is returned as it is.
    /// </summary>
    public string SubStringEndBr(string str) => str.Length >= 2 && str.EndsWith('\n') ? str[..^1] : str;

    protected override void Init()
    {
        CloseOn(btn_close);
        btn_on.onClick = static _ => UIGuideConst.LeaveFor(UIGuideConst.UI_GUIDE_CLIMB_TOWER);
    }

    protected override void HandleAfterOpenView()
    {
        outside.Watch();
        // Set before the medal is looked up, so the button is right even when no row is found and
        // the method returns early.
        btn_on.SetActive(i_Stype == UsualStyle);
        if (BaseDataMgr.instance.GetDataById<SysMedal>(medalID) is not { } medal) return;
        ShowSlot(medal);
        lab_name.Text = medal.name.InQuality(medal.color);
        lab_job.Text = Word("MedalTips_100");
        lab_lv.Text = Word("MedalTips_200") + medal.level;
        lab_parts.Text = Word("MedalTips_300") + GoodsConst.GetEquipPosName(MedalPlace);
        SetStar(medal.star);
        // The call in the middle does two things: it fills the first block and returns the
        // attributes from which the power is reckoned.
        lab_fightPoint.Text = Word("MedalTips_400") + GoodsConst.CalcFightPoint(SetMedalAttrByVO(baseAttrGO, medal), true);
        ShowNext(medal);
    }

    protected override void HandleBeforeCloseView() => ClearData();

    private void ShowSlot(SysMedal medal)
    {
        item.SetTipsStyle(1);
        item.ShowKind(medalID);
        item.setItemCount((uint)medal.star, checkEmpty: false, forceShow: true);
        item.SetNumStroke(TextEffect.Outline, new(0.757f, 0.353f, 0.039f));
    }

    private void ShowNext(SysMedal medal)
    {
        // When no row is found for the next id, the second block is hidden and the description
        // moves up into its place.
        var next = BaseDataMgr.instance.Find<SysMedal>((uint)medal.next);
        SetMedalAttrByVO(nextAttrGO, next);
        var floor = next == null ? null : BaseDataMgr.instance.GetDataById<SysThroughVo>((uint)next.through);
        lab_desc.Text = next == null ? Word("MedalTips_700")
            : $"{Word("MedalTips_500")}[09C600]{ClimbTowerMode.Instance.GetFullName(floor)}{Word("MedalTips_600")}";
        // The value label must have its text by now, as its height counts: a block at -100 with a
        // value 60 high puts the next one at -200.
        nextAttrGO.Transform.Y = Below(baseAttrGO);
        lab_desc.Transform.Y = (next == null ? nextAttrGO.Transform.Y : Below(nextAttrGO)) + 10;
        btnGrid.Y = lab_desc.Bottom() - 34;
        // With the description ending at -250 the button grid sits at -284 and the frame ends at
        // -324, or at -270 without the button.
        EndFrameAt(lab_desc.Bottom() - (i_Stype == UsualStyle ? 74 : 20));

        static float Below(SceneObject block) => block.Transform.Y - block.Get<Label>("value")!.Height - 40;
    }
}
