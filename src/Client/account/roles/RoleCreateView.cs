using System.Numerics;

namespace com.game.account;

/// <summary>
/// The account's heroes on the chosen server, or the making of a new one. Heroes stand on a stage behind the panel. The list and the
/// creation are in the other parts of the class.
/// </summary>
public sealed partial class RoleCreateView : BaseView<RoleCreateView>
{
    public enum OpenMode { CreateMode, SelectMode }

    public const string Scenery = "30160";
    private const float Chosen = 1, Aside = 0.8f, GrowSeconds = 0.2f, AppearSeconds = 0.3f, TimeToLook = 1;

    [Child("anchor/btn_enter")] private Button btn_start;
    [Child("create/left/back")] private Button btn_back;
    [Child("create")] private SceneObject createArea;
    [Child("select")] private SceneObject selectArea;
    [Child("job/{0}", 3, From = 1)] private SceneObject[] stages;
    [Child] private UIWidgetContainer turn;

    private readonly Backdrop scenery = new();
    private SceneObject? currJobGO;
    private Action? _callback;

    /// <summary>When the panel appeared; none until its pictures are there.</summary>
    private double? shownAt;

    public OpenMode openMode { get; private set; }

    /// <summary>The calling on the stage.</summary>
    public int job { get; private set; } = 1;

    public override string url => "UI/RoleCreate/RoleCreateView.assetbundle";
    public override bool isDestroy => true;
    public override bool waiting => false;

    private static LoginMode Account => LoginMode.Instance;

    public void OpenView(bool hasRole, Action? callback)
    {
        openMode = hasRole ? OpenMode.SelectMode : OpenMode.CreateMode;
        _callback = callback;
        OpenView();
        RoleRandomNameMode.Instance.LoadRandomNameData(LoadRandomNameCallback);
    }

    protected override void Init()
    {
        gameObject!.Get<Panel>()!.Alpha = 0; // until its pictures are there
        shownAt = null;
        btn_start.onClick = _ => StartGame();
        btn_start.onSubmit = input.onSubmit = _ => StartByKey();
        btn_back.onClick = _ => ClickBack();
        turn.onDrag = (_, way) => currJobGO?.Transform.Turn(new(0, -way.X / 2, 0));
        InitRoles();
        InitCreation();
        ShowMode(openMode, openMode == OpenMode.SelectMode ? "RoleCreateView_1000" : "RoleCreateView_900");
        AtlasManager.Instance.LoadAtlas(AtlasUrl.CommonIconURL, AtlasUrl.CommonIcon, LoadAtlas, isCache: false, isfast: false);
    }

    protected override void HandleAfterOpenView()
    {
        scenery.Show(Scenery);
        LoginView.Existing?.CloseView();
        var call = _callback;
        _callback = null;
        call?.Invoke();
    }

    /// <summary>Whatever was pressed last, keys go into the name, and Enter begins.</summary>
    public override void Update()
    {
        if (UIEvents.CurrentTouch != null || Questions.Current != null) return;
        if (openMode == OpenMode.SelectMode) UIEvents.Selected = btn_start.Object;
        else if (!input.IsSelected) TakeKeys();
    }

    protected override void HandleBeforeCloseView() => scenery.Hide();

    /// <summary>Closes as the role enters the game. A new one has yet to ask for its first scene.</summary>
    public override void CloseView()
    {
        if (gameObject != null && openMode == OpenMode.CreateMode) LoginControl.Instance.ChangeToFirstScene();
        OnlyCloseView();
    }

    public void OnlyCloseView()
    {
        if (gameObject != null) CoroutineManager.StopAllCoroutine();
        base.CloseView();
    }

    [At(Reconnecting.CloseRoleCreation)]
    private static void Leave() => Existing?.OnlyCloseView();

    /// <summary>The way into the world has failed: the player chooses again.</summary>
    public void ChooseAgain()
    {
        if (Account.LoginInfos.Length == 0 || !IsOpened) OpenView(Account.LoginInfos.Length > 0, null);
        else if (openMode == OpenMode.CreateMode)
        {
            InitRoles(); // the new one too
            ShowRoles(AtlasManager.Instance.GetAtlas(AtlasUrl.CommonIcon)!);
            ClickBack();
        }
    }

    private void ShowMode(OpenMode mode, string caption)
    {
        openMode = mode;
        createArea.SetActive(mode == OpenMode.CreateMode);
        selectArea.SetActive(mode == OpenMode.SelectMode);
        btn_back.SetActive(Account.LoginInfos.Length > 0);
        btn_start.FindInChild<Label>("label")!.Text = LanguageManager.GetWord(caption);
    }

    private void LoadAtlas(Atlas atlas)
    {
        if (gameObject == null) return;
        ShowJobIcons(atlas);
        ShowRoles(atlas);
        AlphaTween.Begin(gameObject, AppearSeconds, 1);
        ViewManager.LetAppear(AppearSeconds);
        shownAt = Clock.RealTime;
        if (openMode == OpenMode.CreateMode) RandomRole(); else if (Account.LoginInfos.Length > 0) SelectRole(0);
    }

    /// <summary>Brings the hero of the job onto the stage.</summary>
    private void UpdateJob()
    {
        jobInfo.SetJob(job);
        for (var i = 0; i < stages.Length; i++) stages[i].SetActive(i == job - 1);
        var hero = currJobGO = stages[job - 1].Find("role")!;
        hero.GetOrAdd<HeroStage>().Show(job);
        hero.Transform.LocalScale = Vector3.Zero;
        Tweens.Scale(hero, Vector3.One, AppearSeconds).Ease(Easing.QuintEaseOut);
        Tweens.Value(hero, 0, 1, AppearSeconds, alpha => ModelEffectManager.ChangeAlpha(hero, alpha));
    }

    /// <summary>
    /// Keys reach past what keeps the pointer off: a question, and the wait while the server is asked. An Enter that was meant for what came
    /// before begins nothing: of a new hero the player has to choose something first.
    /// </summary>
    private void StartByKey()
    {
        var isMeant = openMode == OpenMode.CreateMode ? hasChosen || input.Text != proposed : Clock.RealTime - shownAt >= TimeToLook;
        if (isMeant && Input.WentDown(Key.Enter) && Questions.Current == null && WaitingView.Existing is not { IsOpened: true }) StartGame();
    }

    private void StartGame()
    {
        Report("RoleCreateView_1900");
        Main.hasSelectRole = ChatSmallView.firstLogin = true;
        StatisLog.SendNewbieStep(StatisLog.S_10030);
        WaitingView.Instance.OpenView(true, null);
        if (openMode == OpenMode.SelectMode) LoginControl.Instance.ChooseRoleLogin(Account.selectIndex);
        else if (!Create()) WaitingView.Instance.CloseView();
    }

    private static void Frame(SceneObject slot, bool isChosen)
    {
        Tweens.Scale(slot, new(new Vector2(isChosen ? Chosen : Aside), 1), GrowSeconds);
        slot.Get<Sprite>("touxiangdi")!.SpriteName = isChosen ? "image_touxiang1" : "image_touxiang2";
    }

    private static void Report(string key, string more = "") =>
        AppStart.Setlog(LanguageManager.GetWord(key) + more, 0, $"{Account.serverId}", GameConst.LOAD_STEP_URL, false);
}
