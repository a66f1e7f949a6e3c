/*
 * Presents three top-up gifts as tabs, with texts, models and items of the one on display. StateOf
 * reads each tier's state from MallMode, and m_CurID holds the tier shown. UpdateSelect picks a
 * tier on opening and, through GoOn, once the shown one is claimed; UpdateInfo draws it. UpdateBtn
 * refreshes the button and, through UpdateTips, the tabs, without changing the tier.
 */
namespace com.game.module.Recharge;

/// <summary>The three gifts for the first top-ups.</summary>
public sealed partial class InitalChargeView : FlyingView<InitalChargeView>
{
    private const int Tiers = 3, Slots = 6;
    private const float SecondsBetweenTiers = 1;

    [Child("body/tabs")] private RowList tabs;
    [Child("body/btn_get")] private Button btn_get;
    [Child("body/btn_get/hhhd")] private SceneObject dot;
    [Child("body/lab_txt1")] private Label lab_txt1;
    [Child("body/lab_txt2")] private Label lab_txt2;
    [Child("body/model1")] private ModelStage model1;
    [Child("body/model2")] private ModelStage model2;
    [Child("body/model3")] private Sprite model3;
    [Child("body/sprite")] private Sprite headline;
    [Child("body/items")] private RewardStrip items;

    /// <summary>
    /// 0 until a tier has been drawn, so the first call of UpdateInfo is not taken for a repeat.
    /// </summary>
    private byte m_CurID;
    /// <summary>
    /// When the shown tier last changed; Choose measures its pause from here.
    /// </summary>
    private double m_changeTime;

    public override string url => "UI/Mall/InitalChargeView.assetbundle";
    public override int panelID => UIGuideConst.UI_GUIDE_SHOUCHONG;

    protected override SceneObject? Nest => MainTopRightView.NodeOf(BarButton.btn_shouchong);

    private static IEnumerable<byte> Ids => Enumerable.Range(1, Tiers).Select(static id => (byte)id);

    /// <summary>The first tier that is not over and done with.</summary>
    public void UpdateSelect()
    {
        // When each tier is claimed, the view falls back to tier 1.
        UpdateInfo(Ids.FirstOrDefault(static id => StateOf(id) != ClaimState.Claimed, (byte)1));
        // UpdateInfo returns early if the tier is already shown, so the button needs its own
        // refresh here.
        UpdateBtn();
    }

    public void UpdateInfo(uint id)
    {
        // A repeat or an id without a table row changes nothing, the time of the last change
        // included.
        if (id == m_CurID || BaseDataMgr.instance.GetDataById<SysInitialCharge>(id) is not { } tier) return;
        m_CurID = (byte)id;
        m_changeTime = Clock.Time;
        lab_txt1.Text = tier.words_left;
        lab_txt2.Text = tier.words_right;
        // The sprite numbers run one ahead of the tiers: tier 1 uses shouchong_zi2.
        headline.SpriteName = $"shouchong_zi{id + 1}";
        items.Show(GiftSlots.ContentsOf(tier.goods).Take(Slots));
        // The first model is the same for all players and needs at least one element in model1_id
        // and model1_ratio. The second is picked for the player's job.
        model1.Exhibit(KindOf(tier.model1_type), tier.model1_id[0], Showpieces.Pose(tier.model1_ratio[0], tier.show_angle1, tier.model_height1));
        model2.Exhibit(KindOf(tier.model2_type), Rewards.ForJob(tier.model2_id),
            Showpieces.Pose(Rewards.ForJob(tier.model2_ratio), tier.show_angle2, tier.model_height2));
        model3.SpriteName = tier.model3_id.Length == 0 ? "" : $"{Rewards.ForJob(tier.model3_id)}";
        // The size is taken from the sprite, so this must follow the new SpriteName.
        model3.MakePixelPerfect();
        model3.Transform.LocalPosition = model3.Transform.LocalPosition with { Y = tier.model_height3 };
        model3.Transform.LocalScale = new(1.2f);
        UpdateBtn();
    }

    public void UpdateBtn()
    {
        UpdateTips();
        var state = StateOf(m_CurID);
        dot.SetActive(state == ClaimState.Claimable);
        btn_get.isEnabled = state != ClaimState.Claimed;
        btn_get.label!.Text = Word(state switch
        {
            ClaimState.Claimable => "InitalChargeView_200",
            ClaimState.Claimed => "InitalChargeView_300",
            _ => "InitalChargeView_400",
        });
    }

    public void UpdateTips()
    {
        tabs.Show(Ids, (tab, id) =>
        {
            tab.Text("name", Word("InitalChargeView_100", BaseDataMgr.instance.GetDataById<SysInitialCharge>(id)?.title));
            tab.Show("hhhd", StateOf(id) == ClaimState.Claimable);
            tab.OnClick(() => Choose(id));
        });
        // Rows count from 0 and tiers from 1, so tier 2 selects row 1. Before a tier is drawn this
        // gives -1, no row.
        tabs.Selected = m_CurID - 1;
    }

    protected override void Init()
    {
        btn_get.onClick = _ => ClaimOrPay();
        Offers.Adorn(model1.Object, "40801");
        Offers.Adorn(model2.Object, "40802");
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(MallMode.Instance, GoOn, MallMode.UPDATE_INITAL_INFO);
        UpdateSelect();
        base.HandleAfterOpenView();
    }

    protected override void AskServer() => MallControl.Instance.Send29_76();

    /// <summary>
    /// New data refreshes button and tabs; moving to another tier is left to GoOn.
    /// </summary>
    protected override void Fill() => UpdateBtn();

    /// <summary>A tier that is done makes room for the next.</summary>
    private void GoOn()
    {
        if (StateOf(m_CurID) == ClaimState.Claimed) UpdateSelect();
    }

    /// <summary>
    /// The active list is asked first, so an id found in both lists counts as claimable. An id in
    /// neither list, or missing info, gives Locked.
    /// </summary>
    private static ClaimState StateOf(byte id) => MallMode.Instance.m_InitalInfo switch
    {
        { active: var active } when active.Contains(id) => ClaimState.Claimable,
        { done: var done } when done.Contains(id) => ClaimState.Claimed,
        _ => ClaimState.Locked,
    };

    /// <summary>
    /// Types 6 and 8 are both shown as weapons. A type without an arm, such as 7, gives None.
    /// </summary>
    private static ExhibitKind KindOf(uint type) => type switch
    {
        1 => ExhibitKind.Treasure,
        2 => ExhibitKind.Mount,
        3 => ExhibitKind.Wing,
        4 => ExhibitKind.Guard,
        5 => ExhibitKind.Fashion,
        6 or 8 => ExhibitKind.Weapon,
        9 => ExhibitKind.Effect,
        _ => ExhibitKind.None,
    };

    private void Choose(byte id)
    {
        isOperation = true;
        // Clicks within a second of the last change are dropped: after a change at 10.0, a click
        // at 10.4 does nothing and one at 11.0 works. isOperation is set in both cases.
        if (Clock.Time - m_changeTime >= SecondsBetweenTiers) UpdateInfo(id);
    }

    private void ClaimOrPay()
    {
        isOperation = true;
        // Claiming leaves the view open, so that GoOn can move to the next tier when the new state
        // arrives. A tier that is not claimable closes the view and opens the recharge window
        // instead.
        if (StateOf(m_CurID) == ClaimState.Claimable)
        {
            MallControl.Instance.Send29_77(m_CurID);
            if (GameConst.IsKr) Main.MySDKManager.extFunc("FirstPay", "");
            return;
        }
        CloseView();
        MallMainView.Instance.OpenView(MallMainView.OpenType.onlyPay);
    }
}
