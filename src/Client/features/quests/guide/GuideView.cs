using com.game.module.map;

namespace com.game.module.Guide;

/// <summary>
/// Shows one step of a guide: the widget to press above all else, with an arrow and a few words. A forced guide masks the rest of the
/// screen; a free one ends at any other tap. The other parts of the class place the hint, and show off new buttons.
/// </summary>
public sealed partial class GuideView : BaseView<GuideView>
{
    private const int AboveAllPanels = 200000;

    [Child("GuideParent")] private SceneObject guideParent;
    [Child("GuideParent/Mask")] private Button mask;
    [Child("Buttom/FunctionOpenInfoLabel")] private Label functionOpenInfo;

    private Transform? _guideItem;
    private string? _guideTip;
    private LiftedWidget? lifted;

    public override string url => "UI/Guide/GuideView.assetbundle";
    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override bool IsCloseCantrol => false;
    public override ViewTraits traits => ViewTraits.AlwaysInTheWay | ViewTraits.StaysWhenCovered | ViewTraits.NotShownAgain;
    public override bool waiting { get => false; set { } }

    public bool bForce { get; set; }

    internal SceneObject? Target => _guideItem?.Object is { IsDestroyed: false } target ? target : null;

    /// <summary>Nothing happens while another step is on the screen.</summary>
    /// <param name="guideItem">None for words alone.</param>
    public void OpenGuide(Transform? guideItem, string? guideTip)
    {
        if (GuideModel.Instance.IsShowGuide) return;
        _guideItem = guideItem;
        _guideTip = guideTip;
        OpenView();
    }

    public void OpenSayView()
    {
        _guideItem = null;
        OpenView();
    }

    public override void OpenView()
    {
        GuideModel.Instance.IsShowGuide = true; // the target's panel may have to make room for it first
        base.OpenView();
        GuideScriptManager.StopHero();
    }

    public Transform? GetGuideItemTf() => _guideItem;

    protected override void LoadViewCallBack(SceneObject? template)
    {
        base.LoadViewCallBack(template);
        if (template == null) Release();
    }

    protected override void Init()
    {
        InitHint();
        functionOpenInfo.Text = "";
        gameObject!.SetLayer(Layers.TopUI);
        gameObject.Get<Panel>()!.Depth = AboveAllPanels;
        mask.Get<Widget>()!.Depth = int.MinValue / 2; // a lifted widget brings depths of its own
        mask.onClick = MaskOnClick;
    }

    protected override void HandleAfterOpenView()
    {
        ShowCompanion();
        window = UIRoot.ViewSize;
        LiftTarget();
        if (lifted == null) ShowWordsAlone();
        else if (_isFlyButton) ShowButtonFly();
        else ShowGuideArrow();
        mask.SetActive(bForce);
        if (!bForce) UIEvents.Clicks.Add(globalHandler);
    }

    private void LiftTarget()
    {
        lifted?.PutBack();
        lifted = Target is { } target ? new(target, guideParent) : null;
    }

    /// <summary>The mask holds the player only as long as there is something to press.</summary>
    public void MaskOnClick(SceneObject? go)
    {
        if (Target is not { ActiveInWorld: true } target || target.Get<BoxCollider>() is not { Enabled: true }) CloseView();
    }

    public void globalHandler(SceneObject? target)
    {
        if (IsOpened && !bForce && (target == null || target != Target)) CloseView();
    }

    /// <summary>The player walks by the keys: that does what the lesson of the stick asks for, and ends any other as a tap on the ground does.</summary>
    public void PassBy()
    {
        if (!IsOpened || bForce) return;
        if (Target is { } target && target.Get<PadJoystick>() != null) UIEvents.Tap(target);
        else CloseView();
    }

    /// <summary>Also ends a step whose template is still on its way; a closed guide has nothing to end.</summary>
    public override void CloseView()
    {
        if (!IsOpened) return;
        base.CloseView();
        Release();
    }

    /// <summary>Closes the panels that could lie over a guide, unless it is about them.</summary>
    public void CloseOtherView()
    {
        var guide = GuideScriptManager.Instance.curGuideType;
        if (NpcDialogView.Existing is { gameObject.ActiveSelf: true } talk) talk.CloseView();
        if (IntoMapView.Existing is { gameObject.ActiveSelf: true } greeting) greeting.CloseView();
        if (GoodsView.Existing is { gameObject.ActiveSelf: true } bag && guide is not (GuideType.GuideEquipDestroy or GuideType.GuideBlackMarket
            or GuideType.GuideCangBaoTu or GuideType.GuideEquipIdentify or GuideType.GuideUseLevelUp or GuideType.GuideLuckDraw
            or GuideType.GuideBag)) bag.CloseView();
        if (CopyPointView.Existing is { gameObject.ActiveSelf: true }
            && guide is not (GuideType.GuideCopy or GuideType.GuideCopyElite or GuideType.GuideCopyAllStar or GuideType.GuideCopySweep)) CopyView.Existing?.CloseView();
    }

    private void Release()
    {
        GuideModel.Instance.IsShowGuide = false;
        GuideModel.Instance.SetObjectActive(true);
        lifted?.PutBack();
        lifted = null;
        _guideItem = null;
        offsetX = 0;
        var guides = GuideScriptManager.Instance;
        var closed = guides.GuideCloseCallBack;
        guides.GuideCloseCallBack = null;
        closed?.Invoke();
        guides.Clear();
    }
}
