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
    private const int Foremost = 100000, LastGuidedLevel = 81;
    private const float Seconds = 15, CallBackDelay = 0.5f;

    [Child] private Button mask, btn;

    private readonly Queue<Treasure> queue = [];
    private Treasure shown = new(default, 0);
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

    public OpenType openType => shown.Kind;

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
        mask.onClick = _ => ShowNext();
        btn.onClick = _ => Accept();
    }

    protected override void HandleAfterOpenView()
    {
        gameObject!.Get<Panel>()!.Depth = Foremost;
        (MeVo.instance.Controller as ActionControler)?.StopWalk(true);
        SoundMgr.Instance.PlayUIAudio(Fanfare);
        ViewManager.EnableMainCamera(true);
        Present();
    }

    protected override void HandleBeforeCloseView()
    {
        if (VIPView.Existing is { IsOpened: true } vip) vip.loadWeaponModel();
        GoOn();
        if (RewardBatches.Instance.WaitsForShowcase) CommonNewItemsAlertView.Instance.OpenView();
        if (callBack is { } pending) Timers.After(CallBackDelay, pending);
        callBack = null;
    }

    private void Open(OpenType kind, uint id, Action? afterwards = null) => Open(new Treasure(kind, id), afterwards);

    /// <summary>What comes while another treasure is on show waits for its turn.</summary>
    private void Open(Treasure treasure, Action? afterwards = null)
    {
        callBack += afterwards;
        if (IsOpened)
        {
            queue.Enqueue(treasure);
            return;
        }
        shown = treasure;
        OpenView();
    }

    private void ShowNext()
    {
        if (queue.TryDequeue(out var next))
        {
            shown = next;
            Present();
        }
        else CloseView();
    }

    private void Present()
    {
        ShowKind();
        gameObject!.SetActive(false); // its animations begin again
        gameObject.SetActive(true);
        WhileOpen.After(Seconds, ShowNext);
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
        var kind = openType;
        ShowNext();
        if (kind != OpenType.Holy || LocalVarManager.GetBool(HolySeen)) return;
        LocalVarManager.SetBool(HolySeen, true);
        LoginSevenDayView.Existing?.CloseView();
        RoleView.Instance.OpenHalidom();
    }

    /// <param name="Count">How many, of a prize.</param>
    /// <param name="Star">Of a mount.</param>
    private sealed record Treasure(OpenType Kind, uint Id, uint Count = 0, byte Element = 0, byte Star = 0, bool IsDescribed = false);
}
