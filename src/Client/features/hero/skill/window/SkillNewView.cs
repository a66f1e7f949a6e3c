/*
 * Opens the skill window on a page and skill, and steers which of the three pages is at work.
 * OpenView stores both on the instance; HandleAfterOpenView then subscribes to SkillMode and shows
 * the matching tab, whose action is Turn. Turn and the refreshing events meet in UpdateViewByType,
 * which resets the page and picks a row. skillViewType decides what Page returns, so setting it is
 * what changes the page.
 */
using static com.game.consts.UIGuideConst;

namespace com.game.module.Skill;

/// <summary>
/// The order must match that of the tabs in Init, because a tab's index is worked out from these
/// values.
/// </summary>
public enum SkillViewType { Normal = 1, Pet, Refine }

/// <summary>The window of the player's skills. Its three pages take turns at filling the same widgets.</summary>
public sealed partial class SkillNewView : WindowView<SkillNewView>
{
    public const string Template = "UI/Role/SkillView.assetbundle";

    private readonly SkillViewNormal normal = new();
    private readonly SkillViewPet pet = new();
    private readonly SkillViewRefine refine = new();

    [Child("function")] private Grid grid;
    [Child("function/chb_normalSkill")] private Toggle tab_normalSkill;
    [Child("function/chb_petSkill")] private Toggle tab_petSkill;
    [Child("function/chb_practiceSkill")] private Toggle tab_refineSkill;
    [Child("btnGrid/btn_oneKeyupgrade")] private Button btn_oneKeyUpGrade;
    [Child("btnGrid/btn_upgrade")] private Button btn_upgrade;

    private TabHost tabs = null!;

    /// <summary>The skill to select on a page that has it.</summary>
    private uint OpenSkillId;

    public SkillViewType skillViewType { get; private set; } = SkillViewType.Normal;

    public SkillViewListItem? selectItemView => Page.selectItemView;

    public override string url => Template;
    public override bool IsShowMoney => true;

    public override int panelID =>
        skillViewType switch { SkillViewType.Pet => UI_GUIDE_SKILL_PET, SkillViewType.Refine => UI_GUIDE_SKILL_REFINE, _ => UI_GUIDE_SKILL_NORMAl };

    private SkillBaseView Page => skillViewType switch { SkillViewType.Pet => pet, SkillViewType.Refine => refine, _ => normal };

    private static SkillMode Mode => SkillMode.Instance;

    /// <summary>
    /// Convert.ToUInt32 turns a null into 0, so a guide that names no skill ends at the first row
    /// of the page.
    /// </summary>
    [Guide(UI_GUIDE_SKILL_NORMAl), Guide(UI_GUIDE_SKILL_REFINE), Guide(UI_GUIDE_SKILL_PET)]
    private static void Lead(int id, object? skill) => Instance.OpenView(
        id switch { UI_GUIDE_SKILL_PET => SkillViewType.Pet, UI_GUIDE_SKILL_REFINE => SkillViewType.Refine, _ => SkillViewType.Normal }, Convert.ToUInt32(skill));

    public void OpenView(SkillViewType skillViewType, uint openSkillId)
    {
        // An open window is closed first, so that opening runs anew for the wanted page. Type and
        // id must be set before the last call, which leads to the code that reads them.
        if (IsOpened) CloseView();
        var window = Instance;
        window.skillViewType = skillViewType;
        window.OpenSkillId = openSkillId;
        window.OpenView();
    }

    protected override void Init()
    {
        tab_petSkill.Object.SetActive(!GameConfig.IS_BANSHU);
        grid.Reposition();
        // All pages bind to the same root, and must do so before a tab can turn to one of them.
        foreach (var page in (SkillBaseView[])[normal, pet, refine]) page.buildView(gameObject!);
        WhileOpen.BindTo(gameObject!); // the root stays the window's
        tabs = new(WhileOpen, null,
            new(tab_normalSkill, new(() => Turn(SkillViewType.Normal))) { Dot = Mode.CheckNormalSkillRedPoint },
            new(tab_petSkill, new(() => Turn(SkillViewType.Pet))),
            new(tab_refineSkill, new(() => Turn(SkillViewType.Refine))) { Gate = UI_GUIDE_SKILL_REFINE, Dot = Mode.CheckRefineSkillRedPoint });
        // The shared buttons call the window, which asks for the page at the time of the click;
        // turning a page therefore needs no new wiring.
        btn_upgrade.onClick = OnUpgradeClick;
        btn_oneKeyUpGrade.onClick = OnAllUpClick;
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, IsMoneyLittle, SkillMode.UpdateRoleSkill);
        WhileOpen.Listen(Mode, Fill, SkillMode.UpdateSkillLevel, SkillMode.RefineSkillUpGrade, SkillMode.PetSkillUpGrade);
        // The pet tab is given no Dot above, so its dot is set by hand.
        WhileOpen.Listen(Mode, () => SetRedPointActive(tab_petSkill.Object, Mode.CheckPetSkillRedPoint()), SkillMode.PetSkillUpGrade);
        // Refine is 3 and Normal 1, which gives index 2, the third tab.
        tabs.Show(skillViewType - SkillViewType.Normal);
        transform!.LocalPosition = transform.LocalPosition with { Y = -10 };
    }

    protected override void Fill() => UpdateViewByType(skillViewType);

    /// <summary>A page that is refreshed keeps its choice; one that is turned to begins anew.</summary>
    public void UpdateViewByType(SkillViewType skillType)
    {
        // Must come before the type changes, or Page would already be the new page and the old one
        // would keep its choice.
        if (skillType != skillViewType) Page.Deselect();
        skillViewType = skillType;
        Page.ResetView();
        // The choice can also be gone on a mere refresh, when ResetView found the list too short
        // for it.
        if (Page.selectItemView != null) Page.UpdateSelect();
        else Page.SelectFirstOr(OpenSkillId);
    }

    public void UpdateRedPoint() => tabs.RefreshDots();

    public void SetRedPointActive(SceneObject go, bool val) => go.Find(RedDots.Node)?.SetActive(val);

    private void Turn(SkillViewType type)
    {
        UpdateViewByType(type);
        // Taken and cleared before it is called, so that it runs once even if it turns a page
        // itself.
        var waiting = updateCallback;
        updateCallback = null;
        waiting?.Invoke();
    }
}
