using System.Numerics;

namespace com.game.module.Equipment;

/// <summary>The player's own paper doll. It hangs in the character window or in the bag, whichever has asked for it last.</summary>
public sealed class EquipList : PaperDoll<EquipList>
{
    public enum OpenMode { RoleViewMode, BagMode }

    private static readonly Vector3 InBag = new(-195, 28, 0);

    private static readonly BonusWords FlowerWords = new("EquipList_100", "EquipList_200", "EquipList_500", "EquipList_400") { Standing = "EquipList_300" };
    private static readonly BonusWords LoveWords =
        new("RoleView_800", "RoleView_900", "RoleView_1200", "RoleView_1100") { Standing = "RoleView_1000", Single = "RoleView_600" };

    private OpenMode _openMode;
    private Transform? parent;

    private static RoleMode Role => RoleMode.Instance;

    protected override bool WritesStrengthening => false;

    /// <summary>For the next opening.</summary>
    public void setParent(Transform transform, OpenMode openMode)
    {
        parent = transform;
        _openMode = openMode;
    }

    public OpenMode GetOpenMode() => _openMode;

    public double getEquipmentsTotalPower() => PowerOf(Role.equipList);

    /// <summary>The player looks different now.</summary>
    public void DestroyRole()
    {
        if (isInited) WhileOpen.After(0, ShowFigure);
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Role, UpdateEquipInfo, RoleMode.UPDATE_EQUIP);

    public override void Update()
    {
        buttons[0].SetActive("tips", FameModel.Instance.ShowTips);
        ShowFigure();
    }

    public override void CloseView()
    {
        var wasOpen = IsOpened;
        base.CloseView();
        if (!wasOpen) return;
        if (_openMode == OpenMode.RoleViewMode) GoodsView.Existing?.showRolePropEquipList();
        else if (RolePropView.Existing is { IsOpened: true } sheet) sheet.showRolePropEquipList();
    }

    protected override void Init()
    {
        base.Init();
        zhanLi.Object.SetActive(false);
        buttons[0].onClick = _ => GotoTips_FameView.Instance.OpenView();
        buttons[1].onClick = _ => GotoTips_StrengView.Instance.OpenView();
        buttons[2].onClick = _ => GotoTips_RefineView.Instance.OpenView();
        foreach (var button in buttons) button.SetActive(!GameConfig.IS_BANSHU || button == buttons[2]);
    }

    protected override void HandleAfterOpenView()
    {
        if (parent is { Object.IsDestroyed: false }) HangBelow(parent.Object, _openMode == OpenMode.BagMode ? InBag : OnSheet);
        LoveButton.background!.SpriteName = string.IsNullOrEmpty(Me.loveName) ? "xinxing_1" : "xinxing";
        SetSelectItem(null);
        UpdateEquipInfo();
        ShowFigure();
    }

    protected override void OpenTips(PGoods goods, ItemContainer slot) => EquiptTipsView.Instance.OpenViewByVo(
        goods, EquiptTipsState.EquipListShow, PopupRule.A_AutoRule, slot.Object, Me.Id, equipPos: Role.GetEquipPos(goods.pos));

    protected override BonusTip FlowerBonus() => BonusTip.OfFlowers(FlowerWords, FlowerMode.Instance.MyCharm);

    protected override BonusTip LoveBonus() => BonusTip.OfLove(LoveWords,
        Me.loveName, Word("RoleView_700") + LoveMode.Instance.GetLoveCallName(Me.loveState), FriendMode.Instance.findFriend(Me.loveId)?.intimate ?? 0);

    protected override void Fill()
    {
        ShowText(Me.Name ?? "", LanguageManager.WithUnit(RoleRebornMode.GetRebornAndLv(), "EquipList_1200"), Me.vip, Me.exp, Me.expFull);
        zhanLi.Text = $"{Me.FightPoint}";
    }

    private void UpdateEquipInfo()
    {
        ShowGear(Role.GetCurEquipSetList(0), Role.equipPos, Me.medalID);
        if (_openMode == OpenMode.RoleViewMode || currentSelectedItem is { GoodsId: 0 }) SetSelectItem(null);
    }

    private void ShowFigure() => ShowFigure(new(Me.job, Me.OrgWeaponId, Me.WeaponStar, Me.OrgFashionId, Me.OrgWingId, Me.OrgMaskId));
}
