namespace com.game.module.AutoKill;

/// <summary>Chooses the friends who are to share a night watch.</summary>
[Guide(UIGuideConst.UI_GUIDE_MPAK)]
public sealed partial class MPAutomaticKillView : WindowView<MPAutomaticKillView>
{
    public const string Template = "UI/MPAutomaticKill/MPAutomaticKillView.assetbundle";
    public const uint DUNGEON_ITEM = 100044;

    private readonly List<MPAKSelectItem> memberItemList = [];

    [Child("btn_ok")] private Button btnOk;
    [Child("scrollView/grid")] private RowList playerListGrid;
    [Child] private CostLine ticket;

    public override string url => Template;

    private static bool IsOnWatch => MapParser.Instance.IsMPAKMap;

    private List<ulong> Chosen => [.. memberItemList.Where(static row => row.IsSelect).Select(static row => row.itemInfo!.roleId)];

    protected override void Init() => btnOk.onClick = OnOkClick;

    protected override void HandleAfterOpenView()
    {
        ticket.SetActive(!IsOnWatch);
        ticket.Show(DUNGEON_ITEM, 1);
        UpdatePlayerInfo();
        ChangeOkBtnName();
    }

    public void UpdatePlayerInfo()
    {
        var friends = FriendMode.Instance.friendsList
            .Where(static friend => friend.isOnline == 1 && !(IsOnWatch && AppMap.Instance.GetPlayer(friend.roleId) != null));
        memberItemList.Clear();
        playerListGrid.Show(friends, (MPAKSelectItem row, PRelationInfo friend) =>
        {
            row.SetItemInfo(friend);
            memberItemList.Add(row);
        });
        playerListGrid.ScrollToStartIfNew();
    }

    public void OnItemSelect(bool state)
    {
        if (state && Chosen.Count > MPAutomaticKillMode.MostGuests)
        {
            MessageManager.ShowError(Word("MPAutomaticKillView_100"));
            Toggle.Current?.Value = false;
        }
        ChangeOkBtnName();
    }

    public void OnOkClick(SceneObject? go)
    {
        if (MapControl.isCityMap && GoodsMode.Instance.getGoodsCountInBag(DUNGEON_ITEM) == 0)
        {
            GoodsGuideToGetView.Instance.OpenTheView(DUNGEON_ITEM);
            return;
        }
        if (IsOnWatch) Send();
        else MapMode.LeaveFor(Send);

        void Send() => MPAutomaticKillControl.Instance.SendDungeon(Chosen);
    }

    private void ChangeOkBtnName()
    {
        var hasGuests = Chosen.Count > 0;
        btnOk.isEnabled = hasGuests || !IsOnWatch;
        btnOk.label!.Text = Word(hasGuests || IsOnWatch ? "MPAutomaticKillView_300" : "MPAutomaticKillView_200");
    }
}

/// <summary>A friend who could be asked along.</summary>
[InTemplate(MPAutomaticKillView.Template, "scrollView/grid/item")]
public sealed partial class MPAKSelectItem : ListRow
{
    [Child("juese/name")] private Label labName;
    [Child("juese/zhanli")] private Label labFight;
    [Child("juese/touxiang")] private Sprite headIcon;
    [Child("juese/touxiang")] private Button headButton;
    [Child("juese/vip")] private Sprite vipSprite;
    [Child("juese/reborn")] private SceneObject reborn;
    [Child] private SceneObject juese;

    public PRelationInfo? itemInfo { get; private set; }

    public bool IsSelect => Object.ActiveInWorld && taggle.Value;

    private Toggle taggle => Object.Get<Toggle>()!;

    public void SetItemInfo(PRelationInfo info)
    {
        itemInfo = info;
        Object.Name = $"item{Index:000}";
        labName.Text = Verbatim(info.name);
        labFight.Text = $"{info.fightpoint}";
        headIcon.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(info.job);
        vipSprite.SpriteName = UIUtils.GetVipSpriteName(info.vip) ?? "";
        RoleRebornControl.setLvView(info.lvl, reborn, juese, "[FFFFFF]");
    }

    protected override void Init()
    {
        taggle.OnChange.Add(() => MPAutomaticKillView.Instance.OnItemSelect(taggle.Value));
        headButton.onClick = _ => OtherInfoView.Instance.OpenView(itemInfo!.roleId);
    }
}
