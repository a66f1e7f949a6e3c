namespace com.game.module.Love;

/// <summary>The screen of the lovers' home, in the place of the main screen.</summary>
public sealed partial class LoveMainView : BaseView<LoveMainView>, IEndsWithMap
{
    [Child("topRight/btnReturn")] private Button btnReturn;
    [Child("left/btnSound")] private Button btnSound;
    [Child("left/btnChat")] private Button btnChat;
    [Child("sound")] private SceneObject goSound;
    [Child("sound/label")] private Label labelSound;
    [Child("bottomRight/btns/btnPersonalZone")] private Button btn_personalZone;
    [Child("bottomRight/btns/btnMount")] private Button btnMount;
    [Child("bottomRight/btns/btnDeclaration")] private Button btnDeclaration;
    [Child("bottomRight/btns/btnFirstTime")] private Button btnFirstTime;
    [Child("bottomRight/btns/btnReward")] private Button btnReward;
    [Child("bottomRight/btns/btnReward/red")] private SceneObject hhhdReward;
    [Child("bottomRight/btns/btnBaby")] private Button btnBaby;
    [Child("bottomRight/btns/btnBaby/red")] private SceneObject hhhdBaby;
    [Child] private SceneObject bottomLeft;
    [Child("bottomLeft/an")] private SceneObject ping;
    [Child("topLeft/head/headLeft")] private Sprite spHeadLeft;
    [Child("topLeft/head/headRight")] private Sprite spHeadRight;
    [Child("topLeft/head/nameLeft")] private Label labelNameLeft;
    [Child("topLeft/head/nameRight")] private Label labelNameRight;
    [Child("topLeft/head/relation")] private Label labelRelation;
    [Child("topLeft/head/value")] private Label labelValue;

    public override string url => "UI/Love/LoveMainView.assetbundle";
    public override ViewLayer layerType => ViewLayer.LowLayer;
    public override ViewType viewType => ViewType.CityView;
    public override bool IsCloseCantrol => false;
    public override bool isDestroy => true;
    public override bool waiting => false;

    protected override void Init()
    {
        goSound.SetActive(false);
        btnDeclaration.SetActive(false);
        btnReward.SetActive(false);
        btnReturn.onClick = static _ => CopyMode.Instance.ApplyQuitCopy();
        btnSound.onPress = (go, isDown) => ChatView.Instance.RecordOnPress(go, isDown, goSound, labelSound, ChatType.World);
        btnSound.onDrag = (go, delta) => ChatView.Instance.RecordOnDrag(go, delta.X, delta.Y, labelSound);
        btnChat.onClick = static _ => ChatView.Instance.OpenView();
        btn_personalZone.onClick = static _ => LoveView.Instance.OpenView();
        btnMount.onClick = static _ => LoveMountView.Instance.OpenView();
        btnBaby.onClick = static _ => MessageManager.Show(Word("LoveMainView.Asleep")); // until a script gives it a panel
        btnDeclaration.onClick = static _ => LoveView.Instance.OpenView(LoveViewType.LoveTask, null);
        btnFirstTime.onClick = static _ => LoveLogView.Instance.OpenView();
        btnReward.onClick = static _ => LoveIntimateRewardView.Instance.OpenView();
        spHeadLeft.Get<UIWidgetContainer>()!.onClick = static _ => RoleView.Instance.OpenProView();
        spHeadRight.Get<UIWidgetContainer>()!.onClick = static _ => OtherInfoView.Instance.OpenView(Me.loveId);
    }

    protected override void HandleAfterOpenView()
    {
        MapControl.Instance.TryCallLoadMapOk();
        JoystickView.Instance.OpenView(bottomLeft.Transform, new(150, 100, 0));
        PingView.Instance.OpenViewByGameObject(ping);
        btnChat.SetActive(MapParser.Instance.IsShowChat(Me.mapId));
        spHeadLeft.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(Me.job);
    }

    protected override void Fill()
    {
        ShowNames();
        ShowLover();
    }

    protected override void HandleBeforeCloseView() => JoystickView.Existing?.CloseView();

    public override void Update()
    {
        PingView.Instance.Update();
        ChatView.Instance.SoundUpdate(goSound, labelSound);
        hhhdReward.SetActive(LoveMode.Instance.ShowRewardTips);
        hhhdBaby.SetActive(BabyMode.Instance.ShowTips);
    }

    private void ShowNames()
    {
        labelNameLeft.Text = Verbatim(Me.Name);
        labelNameRight.Text = Verbatim(Me.loveName);
    }

    private void ShowLover()
    {
        if (LoveMode.Lover is not { } lover) return;
        spHeadRight.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(lover.job);
        labelRelation.Text = LoveMode.Instance.GetIntimateDesc(lover.intimate);
        labelValue.Text = Word("LoveMainView_100", lover.intimate);
    }
}
