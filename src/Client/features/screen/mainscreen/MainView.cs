using static com.game.module.main.MainPart;

namespace com.game.module.main;

/// <summary>The frame of the main screen. Its template holds all the <see cref="MainPart"/>s, which open and close with it.</summary>
public sealed partial class MainView : BaseView<MainView>
{
    public const string Template = "UI/Main/MainView.assetbundle";

    /// <summary>The way out of a guild's hall, a wedding or a party.</summary>
    [Child("quit")] public SceneObject quitObj;
    [Child("quit/btn_exit")] public Button btnQuit;
    [Child("an")] private SceneObject ping;

    public override string url => Template;
    public override ViewLayer layerType => ViewLayer.LowLayer;
    public override ViewType viewType => ViewType.CityView;
    public override ViewTraits traits => ViewTraits.KeepsItsPlace;
    public override bool IsCloseCantrol => false;
    public override bool waiting => false;
    public override bool FirstOpen => false;

    public BattleSkillsView skillView => BattleSkillsView.Instance;

    /// <summary>Maps on which people gather: they have a way out of their own, and no feature bar.</summary>
    internal static bool IsGathering => MapParser.Instance is { IsGuildMap: true } or { IsMarryMap: true } or { IsPartyMap: true };

    internal static bool IsQuizMap => MapParser.Instance.MapVo?.type == MapTypeConst.QUIZ_MAP;

    public override void OpenView() => OpenView(false);

    public void OpenViewBy() => OpenView();

    public void OpenView(bool isNpcDialogClose)
    {
        if (!isNpcDialogClose && NpcDialogView.Existing?.gameObject is { ActiveInWorld: true }) return;
        if (CommonGetTreasureView.Existing?.gameObject is { ActiveInWorld: true }) return;
        if (IsOpened && gameObject is { ActiveSelf: true }) MapControl.Instance.TryCallLoadMapOk();
        else base.OpenView();
    }

    /// <summary>The first scene should not wait for the screen.</summary>
    public void Preload() => AssetManager.Instance.LoadAsset<SceneObject>(url, static _ => { });

    /// <summary>The template comes hidden. A scene that has asked for the screen meanwhile would wait for ever.</summary>
    protected override void LoadViewCallBack(SceneObject? template)
    {
        base.LoadViewCallBack(template);
        if (IsOpened) base.OpenView();
    }

    protected override void Init()
    {
        isClearCached = false;
        btnQuit.onClick = _ => Quit();
        MainParts.Bind();
        Moments.Run<MainBuilt>();
    }

    protected override void HandleAfterOpenView()
    {
        if (!CollectView.Instance.IsOpened) CollectView.Instance.OpenView();
        MainParts.Open(Streak, Drawer, Right);
        MapControl.Instance.TryCallLoadMapOk();
        MainParts.Open(Bottom, BottomLeft, MainPart.Experience, Head, Bar, Digging, Left, Top, Wedding, WeddingState, MainPart.Party, Buffs);
        PingView.Instance.OpenViewByGameObject(ping);
        quitObj.SetActive(IsGathering);
        LoginAwardControl.Instance.checkOpenView();
        MainParts.Open(Skills, SmallMap, BottomRight);
        WhileOpen.Listen(BattleMode.Instance, UpdateBattleMode);
        RoleMode.AllowControlSelf = true;
    }

    /// <summary>The other parts only go out of sight with the template.</summary>
    protected override void HandleBeforeCloseView()
    {
        MainParts.Close(Streak, Drawer, Right, Bottom, BottomLeft, Head, Bar, Digging, Left, Top, Wedding, WeddingState, MainPart.Party, MainPart.Siege, Buffs);
        NpcDialogView.Existing?.CloseView();
    }

    public override void CancelUpdateHandler() => PadJoystick.IsPressed = false;

    public override void Update() => PingView.Instance.Update();

    public void OnEnterBattle()
    {
        MainTopRightView.Instance.OnEnterBattle();
        if (MapParser.Instance is { MapVo.type: MapTypeConst.SPECIAL_MAP } or { IsPVPMap: true } or { isBraveDuel: true } or { IsZiFuFight: true }
            or { IsKingWarRank: true } or { IsJobDuel: true } or { IsCrossTeamDuel: true })
            MainParts.Close(Head); // the fight has a head of its own in that corner
        MainLeftView.Instance.Hide();
    }

    public void OnExitBattle()
    {
        MainTopRightView.Instance.OnExitBattle();
        MainParts.Open(Head);
        if (MapParser.Instance.IsMarryMap) MainLeftView.Instance.Hide(); else MainLeftView.Instance.Show();
    }

    public void SetQuitBtnVisible(bool b) => quitObj?.SetActive(b);

    public void InitTaskInfo()
    {
        if (gameObject != null && IsOpened) MainTopRightView.Instance.UpdateButtonOpenStatus(top: true, flyBtn: null, rePosition: true);
    }

    /// <summary>Gives a button its three pictures, each at its own size.</summary>
    public void SetFuncIcon(Button button, string hightlight, string background, string name)
    {
        foreach (var (child, picture) in new[] { ("hightlight", hightlight), ("background", background), ("name", name) })
        {
            if (button.Object.Get<Sprite>(child) is not { } sprite) continue;
            sprite.SpriteName = picture;
            sprite.MakePixelPerfect();
        }
    }

    public void UpdateBattleMode(object sender, int code)
    {
        if (code == BattleMode.UpdateGoodsPickup) ShowGoodsAnima();
    }

    /// <summary>Lets the drops that were picked up fly to the player.</summary>
    public void ShowGoodsAnima()
    {
        while (BattleMode.Instance.GoodsQueue.TryDequeue(out var key)) AppMap.Instance.GetDisplay(key)?.Controller?.Get<DropGoodsController>()?.FlyToMe();
    }

    // Places for scripts to hang their own behaviour on.
    public void OpenRoleMenu(string roleName, ulong roleId) { }
    public void CloseRoleMenu() { }
    public void CloseViewByCopy() { }

    private void Quit()
    {
        if (MapParser.Instance.IsMarryMap) WhileOpen.Ask(Word("MarryMainUI_100"), Leave);
        else Leave();

        static void Leave() => CopyMode.Instance.ApplyQuitCopy();
    }
}
