namespace com.game.module.main;

/// <summary>The foot of the main screen: the last lines of the chat, the buttons for speaking, notices, and what the hero is doing by itself.</summary>
[InMain(MainPart.Bottom), InTemplate(MainView.Template, "bottom")]
public sealed partial class MainBottomView : BaseView<MainBottomView>
{
    private const float AwayY = -150;
    private const uint TenThousand = 10000;

    private readonly Pulse second = new();

    [Child] private SceneObject container;
    [Child("container/ChatSmallView")] private SceneObject chatHost;
    [Child("container/godnessLight/btnInfo")] private Button btnInfo;
    [Child("container/onLineHook")] private SceneObject onLineHook;
    [Child("container/onLineHook/labonLineHook")] private Label lab_onLineHook;

    protected override void Init()
    {
        btnInfo.onClick = static _ => GoddessLightView.Instance.OpenView();
        InitNotices();
        InitAutoRoad();
        ChatSmallView.Instance.OpenView(chatHost, ChatSmallViewType.mainView);
        InitVoice();
    }

    public override void RegisterUpdateHandler()
    {
        foreach (var box in boxes) box.Opened(WhileOpen);
        WhileOpen.Listen(RoleMode.Instance, UpdateOnLine, RoleMode.UPDATE_ONLINE_HOOK);
    }

    protected override void HandleAfterOpenView() => HideNotices();

    public override void Update()
    {
        ChatView.Instance.SoundUpdate(_soundBeginView, _soundBeginLabel);
        if (MeVo.instance.Level >= NoticesFromLevel && poll.IsDue())
        {
            PollNotices();
            resetBtnSound();
        }
        if (autoRoad.ActiveInWorld && !AutoRoad.IsDue && !AutoRoad.IsOnTheWay) HideAutoRole();
        ChatSmallView.Instance.Updatehhhd();
        if (second.IsDue())
        {
            UpdateOnLine();
            foreach (var box in boxes) box.Tick();
        }
        StackBoxes();
    }

    /// <summary>The notices stay where they are: somebody may be waiting for an answer.</summary>
    public void SetActive(bool active)
    {
        HoldNotices(!active);
        Slide.Upwards(container, active, 0, AwayY);
    }

    /// <summary>What resting has earned so far.</summary>
    public void UpdateOnLine()
    {
        onLineHook.SetActive(MeVo.instance.isOnlineHook());
        if (!onLineHook.ActiveSelf) return;
        var exp = RoleMode.Instance.exp;
        lab_onLineHook.Text = Word("OnLineHook_400", exp < TenThousand ? $"{exp}" : StringUtils.InTenThousands(exp, "OnLineHook_500"));
    }

    /// <summary>A shortcut for scripts.</summary>
    public void PaiMaiOnClick(SceneObject? go) => MainTopGongNengView.Instance.PaiMaiOnClick(go);
}
