/*
 * Shows the gear, figure and bonuses of the player held in RoleMode.Other. OpenView keeps the
 * object to hang below, HandleAfterOpenView places the doll there and calls updatePanel, and later
 * calls of updatePanel refresh it in place. The overrides feed the shared doll with this player's
 * items, flowers and love, and fall back to 0 or null while no player is loaded.
 */
namespace com.game.module.Role;

/// <summary>The paper doll in another player's window, which opens, refreshes and closes it.</summary>
public sealed class OtherEquipList : PaperDoll<OtherEquipList>
{
    private static readonly BonusWords FlowerWords =
        new("OtherEquipList_100", "OtherEquipList_200", "OtherEquipList_500", "OtherEquipList_400") { Standing = "OtherEquipList_300" };
    private static readonly BonusWords LoveWords =
        new("OtherInfoView_300", "OtherInfoView_400", "OtherInfoView_700", "OtherInfoView_600") { Standing = "OtherInfoView_500", Single = "OtherInfoView_100" };

    private const float WithoutLover = 0.2f;
    private const int OrdinaryGear = 1;

    private SceneObject? parent;

    private static RoleMode Role => RoleMode.Instance;

    public void OpenView(SceneObject parent)
    {
        // Stored before opening, because HandleAfterOpenView reads it to place the doll.
        this.parent = parent;
        OpenView();
    }

    public void updatePanel()
    {
        // A refresh may arrive before the panel is built, while it is closed or with no player
        // loaded. It is then dropped, and the next opening runs it again.
        if (!isInited || !IsOpened || Role.Other is not { } other) return;
        SetSelectItem(null);
        ShowText(other.name, "Lv." + RoleRebornMode.GetRebornAndLv((int)other.level), other.vip, other.exp, other.expFull);
        zhanLi.Text = Word("OtherEquipList_800") + other.attr.fightPoint;
        // An empty loveName means no lover: the button only fades, it is not switched off here.
        LoveButton.background!.Alpha = other.loveName == "" ? WithoutLover : 1;
        ShowGear(Role.otherList, Role.otherEquipPos, other.medal);
        ShowFigure(new(other.job, other.weapon, (byte)other.weaponStar, other.fashion, other.wing, other.rebirthMaskLvl));
    }

    public double getEquipmentsTotalPower() => PowerOf(Role.otherList);

    protected override void Init()
    {
        base.Init();
        foreach (var button in buttons) button.SetActive(false);
    }

    protected override void HandleAfterOpenView()
    {
        if (parent.Exists) HangBelow(parent, OnSheet);
        updatePanel();
    }

    /// <summary>
    /// The item and its place in the outfit are separate records, matched by pos. The tips open in
    /// the state without buttons.
    /// </summary>
    protected override void OpenTips(PGoods goods, ItemContainer slot) => EquiptTipsView.Instance.OpenViewByVo(
        goods, EquiptTipsState.NoBtns, PopupRule.A_AutoRule, slot.Object, Role.Other?.id ?? 0,
        equipPos: Role.otherEquipPos.Find(place => place.pos == goods.pos));

    /// <summary>
    /// An empty slot has no EquipVo; null does not equal OrdinaryGear, so it cannot be selected.
    /// </summary>
    protected override bool CanSelect(ItemContainer slot) => slot.EquipVo?.type == OrdinaryGear;

    protected override BonusTip FlowerBonus() => BonusTip.OfFlowers(FlowerWords, Role.Other?.charm ?? 0);

    protected override BonusTip LoveBonus() => BonusTip.OfLove(LoveWords, Role.Other?.loveName, Word("OtherInfoView_200"), Role.Other?.loveIntimate ?? 0);
}
