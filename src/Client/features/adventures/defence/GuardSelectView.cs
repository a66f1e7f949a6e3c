namespace com.game.module.Defence;

/// <summary>Chooses the mate for one slot.</summary>
public sealed partial class GuardSelectView : BaseView<GuardSelectView>
{
    private const float DotSeconds = 0.3f;
    private const int MostDots = 6;

    [Child("all/btn_close")] private Button btnClose;
    [Child("all/scrollView/grid")] private RowList playerListGrid;
    [Child("all/scrollView/grid/zmore/summoned")] private Label moreText;

    private int index, showIndex;

    public override string url => "UI/GuardShengZong/GuardSelectView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override ViewType viewType => ViewType.CityView;
    public override bool isDestroy => GuardMainView.Existing?.gameObject is not { ActiveInWorld: true };

    private static GuardMode Mode => GuardMode.Instance;

    public void OpenView(int i)
    {
        index = i;
        OpenView();
    }

    protected override void Init() => btnClose.onClick = _ => CloseView();

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, UpdatePlayerInfo, GuardMode.UPDATE_GUARD_TEAMMATE_INFO);
        WhileOpen.Every(DotSeconds, AddDot);
        UpdatePlayerInfo();
        playerListGrid.ScrollToStartIfNew();
        GuardMainView.Existing?.ShowModel(false);
    }

    protected override void HandleBeforeCloseView()
    {
        GuardMainView.Existing?.ShowModel(true);
        Mode.curPageShow = Math.Min(Mode.curPage, (byte)1);
        playerListGrid.Clear();
    }

    public void SelectRole(PDefendTeammate playerInfo)
    {
        CloseView();
        if (GuardMainView.Existing is { gameObject: not null } main) main.SelectRole(index, playerInfo);
    }

    public bool CheckFighting(ulong roleId) => Mode.selectTeammates[index]?.roleId == roleId;

    public void UpdatePlayerInfo() => playerListGrid.Show(Mode.GetCanFights(index),
        static (GuardSelectItem row, PDefendTeammate mate) => row.SetItemInfo(mate), more: Mode.curPageShow < Mode.sumPage ? Mode.ApplyTeammateInfo : null);

    private void AddDot()
    {
        moreText.Text = Word("GuardSelectView_100") + new string('.', showIndex);
        showIndex = showIndex % MostDots + 1;
    }
}

/// <summary>One who might come along.</summary>
public sealed class GuardSelectItem : ListRow
{
    private const int Treasures = 4;

    public void SetItemInfo(PDefendTeammate info)
    {
        var isChosen = GuardSelectView.Instance.CheckFighting(info.roleId);
        var isSpent = !isChosen && info.flag == GuardMode.Summoned;
        Show("summoning", isChosen);
        Show("yes2", isChosen);
        Show("summoned", isSpent);
        Show("gray", isSpent);
        Show("btn_fight", !isChosen && !isSpent);
        Show("juese/vip", info.vip > 0);
        if (info.vip > 0) Icon("juese/vip", UIUtils.GetVipSpriteName(info.vip));
        Text("juese/lv", RoleRebornMode.GetRebornAndLv(info.level));
        Text("juese/name", Verbatim(info.name));
        Text("juese/zhanli", info.fightPoint);
        Icon("juese/touxiang", RoleMode.Instance.GetPlayerHeadSpriteName(info.job));
        OnClick("btn_fight", () => GuardSelectView.Instance.SelectRole(info));
        OnClick("juese/touxiang", () => OtherInfoView.Instance.OpenView(info.roleId));
        for (var i = 0; i < Treasures; i++)
        {
            var slot = Get<TrumpContainer>($"frame/item{i + 1}").initContainer(0);
            var snapshot = info.trumpList.ElementAtOrDefault(i);
            slot.setTrumpVO(snapshot == null ? null : TrumpLogic.LikenessOf(snapshot), false);
        }
    }
}
