namespace com.game.module.Role;

/// <summary>The first page of the character window: the player's own sheet beside the paper doll.</summary>
[InTemplate(RoleView.Template, nameof(RolePage.Property))]
public sealed class RolePropView : PropertyPage<RolePropView>
{
    private (Atlas?, string) plainFrame;

    protected override SheetWords Words { get; } = new(
        Level: "RolePropView_2600", Lives: "RolePropView_2300", InThisLife: "RolePropView_2400", EndOfLife: "RolePropView_2500",
        NoCamp: "RolePropView_2700", Sugar: "RolePropView_2800", Salt: "RolePropView_2900",
        NoAchievement: "RolePropView_3000", NoMedal: "RolePropView_3100", NoFame: "RolePropView_3200");

    public void ShowProperty()
    {
        Show(RoleFacts.Of(Me));
        if (BaseDataMgr.instance.Find<SysWardrobeVo>(Me.photoFrameID) is { } frame) photoFrame.SetPhotoFrameIcon(frame.resource_id);
        else (photoFrame.Atlas, photoFrame.SpriteName) = plainFrame;
    }

    /// <summary>There is one doll, which the bag borrows: it comes back here when that closes.</summary>
    public void showRolePropEquipList()
    {
        if (gameObject is not { ActiveInWorld: true }) return;
        EquipList.Instance.setParent(transform!, EquipList.OpenMode.RoleViewMode);
        ViewManager.UnRegister(EquipList.Instance);
        EquipList.Instance.OpenView();
    }

    public string MeVoAttrFormat(int type) => VoUtils.RoleAttrFormat(Me, type, true);

    protected override void Init()
    {
        base.Init();
        plainFrame = (photoFrame.Atlas, photoFrame.SpriteName);
        btn_personalZone.onClick = _ => VisitOwnZone();
        btnGuild.onClick = _ => GuildView.Instance.OpenView();
        btnFriend.onClick = _ => MessageManager.Show(Word("RolePropView_200"));
        btnEvil.onClick = _ => ShowEvil();
        var evilTips = btnEvil.FindInChild<UIWidgetContainer>("hmTips")!;
        evilTips.onClick = _ => evilTips.SetActive(false);
        btnFriend.SetActive(false);
        btnFlower.SetActive(false);
        lab_fml.Object.SetActive(!GameConfig.IS_BANSHU);
    }

    protected override void HandleAfterOpenView() => showRolePropEquipList();

    protected override void Fill() => ShowProperty();

    protected override void HandleBeforeCloseView()
    {
        base.HandleBeforeCloseView();
        if (EquipList.Existing is { } doll && doll.GetOpenMode() == EquipList.OpenMode.RoleViewMode) doll.CloseView();
    }

    private static void VisitOwnZone()
    {
        CommunityView.Instance.OpenView(Me.Id, false);
        RoleView.Existing?.CloseView();
    }

    /// <summary>What a red name costs. Only scripts show the button that leads here.</summary>
    private void ShowEvil()
    {
        var tips = btnEvil.FindChild("hmTips")!;
        tips.SetActive(true);
        tips.Get<Label>("value")!.Text = $"{Me.Evil}";
        (tips.Get<Label>("state")!.Text, tips.Get<Label>("desc")!.Text) = Me.RedCostVo is { } cost
            ? ("[FF0001]" + Word("RolePropView_2100"), Word("RolePropView_2200", cost.attr / 100, cost.exp / 100))
            : (Word("RolePropView_1900"), Word("RolePropView_2000"));
    }
}
