namespace com.game.module.Goods;

/// <summary>
/// Something splendid has become the player's: it is shown large for a while. What each kind looks like is in the other part of the class.
/// </summary>
public sealed partial class CommonGetTreasureView : BaseView<CommonGetTreasureView>
{
    public enum OpenType
    {
        TrumpAndPet, GodWeapon, SpecialFromChoujiang, Mount, Sprite, Wing, Fashion, ShenBing, ELFN, Holy, Dancer, Spellbook, Amulet, Title,
        PhotoFrame, ChatBubble,
    }

    private const string Fanfare = "3017", Sparkle = "30034", HolySeen = "OpenType.Holy"; // no key
    private const int Foremost = 100000, LastGuidedLevel = 81, DancerSkillGate = 231;
    private const float Seconds = 15, CallBackDelay = 0.5f;

    [Child] private Button mask, btn;

    private uint shownId;
    private bool isLuckDraw;

    /// <summary>Run a moment after the showcase has closed.</summary>
    private Action? callBack;

    /// <summary>Run when it closes, in place of going on with the tasks.</summary>
    private Action? guideCallBack;

    public override string url => "UI/CommonGetTreasure/CommonGetTreasureView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ShowTweenType isShowTween => ShowTweenType.SCALE;
    public override bool IsFullUI => true;
    public override bool isDestroy => true;
    public override bool IsCloseCantrol => false;

    public OpenType openType { get; private set; }

    public void AddGuideCallBack(Action? callBack) => guideCallBack = callBack;

    public void ColseCommonGetTreasureView() => CloseView();

    public override void OnReConnect() => CloseView();

    /// <summary>Lets the icon sparkle while the showcase is open.</summary>
    public void ShowTrumpEffect() => WhileOpen.Load<SceneObject>(UrlUtils.GetUIEffectUrl(Sparkle), template =>
    {
        var sparkle = SceneObject.Copy(template, icon.Object.Parent);
        sparkle.Transform.LocalPosition = icon.Transform.LocalPosition with { Y = 0, Z = -70 };
        WhileOpen.AtEnd(Sparkle, sparkle.Destroy);
    });

    public static void SetIconSpriteName(ItemContainer item, uint trumpId)
    {
        item.setTipsActive(false);
        item.Show(trumpId);
    }

    protected override void Init()
    {
        mask.onClick = _ => CloseView();
        btn.onClick = _ => Accept();
    }

    protected override void HandleAfterOpenView()
    {
        gameObject!.Get<Panel>()!.Depth = Foremost;
        (MeVo.instance.Controller as ActionControler)?.StopWalk(true);
        SoundMgr.Instance.PlayUIAudio(Fanfare);
        ViewManager.EnableMainCamera(true);
        ShowKind();
        gameObject.SetActive(false); // its animations begin again
        gameObject.SetActive(true);
        WhileOpen.After(Seconds, ColseCommonGetTreasureView);
    }

    protected override void HandleBeforeCloseView()
    {
        if (VIPView.Existing is { IsOpened: true } vip) vip.loadWeaponModel();
        GoOn();
        if (RewardBatches.Instance.WaitsForShowcase) CommonNewItemsAlertView.Instance.OpenView();
        if (openType == OpenType.Dancer && MeVo.instance.Level >= VoUtils.GetGuideLimitLevel(DancerSkillGate))
            SkillOpenView.Instance.OpenTheView(SkillOpenView.Skill.ShenBing, false);
        if (callBack is { } pending) Timers.After(CallBackDelay, pending);
        callBack = null;
    }

    private void Open(OpenType kind, uint id, Action? afterwards = null)
    {
        (openType, shownId) = (kind, id);
        callBack += afterwards;
        OpenView();
    }

    /// <summary>With the tutorial, or with the tasks of a young hero.</summary>
    private void GoOn()
    {
        var guide = guideCallBack;
        guideCallBack = null;
        if (guide != null) guide();
        else if (!isLuckDraw && AfterCloseGuideDelegate == null && MeVo.instance.Level <= LastGuidedLevel)
            Timers.After(0, static () => TaskModel.Instance.AutoFindTask(false));
    }

    /// <summary>The first relic leads to where relics are kept.</summary>
    private void Accept()
    {
        CloseView();
        if (openType != OpenType.Holy || LocalVarManager.GetBool(HolySeen)) return;
        LocalVarManager.SetBool(HolySeen, true);
        LoginSevenDayView.Existing?.CloseView();
        RoleView.Instance.OpenHalidom();
    }
}
