/*
 * Builds the cluster of skill buttons, sets it up at each opening, and then drives it from one
 * frame loop. Init wires presses, auto-fight, side buttons and four hidden items;
 * HandleAfterOpenView fits the display to the map; Step refreshes cool-downs, reads keys, releases
 * waiting presses and runs the automatic play. Step goes by the active state of skillObj and
 * skillObjChange, so a hidden one gets no refresh. Button numbers are turned into buttons by At,
 * where 0 is the attack.
 */
namespace com.game.module.Battle;

/// <summary>The buttons in the lower right corner: the attack, four skills, those of a borrowed shape, and the small ones around them.</summary>
[InMain(MainPart.Skills), InTemplate(BattleView.Template, "skillbtns")]
public sealed partial class BattleSkillsView : BaseView<BattleSkillsView>
{
    private const int Skills = 4, ShapeSkills = 2;
    private const float SlideAway = 150;

    [Child] private SceneObject container;
    [Child("container/jineng")] public SceneObject skillObj;
    [Child("container/jineng/btn_bigjineng")] private SkillButton attack;
    /// <summary>
    /// The numbers in the names start at 1, so skills[0] is btn_jineng1 and skills[3] is
    /// btn_jineng4.
    /// </summary>
    [Child("container/jineng/btn_jineng{0}", Skills, From = 1)] private SkillButton[] skills;
    [Child("container/jineng_change")] public SceneObject skillObjChange;
    [Child("container/jineng_change/btn_bigjineng")] private SkillButton shapeAttack;
    /// <summary>
    /// Here the names start at 2: shapeSkills[0] is btn_jineng2 and shapeSkills[1] is btn_jineng3.
    /// </summary>
    [Child("container/jineng_change/btn_jineng{0}", ShapeSkills, From = 2)] private SkillButton[] shapeSkills;

    private readonly Pulse second = new();

    public override bool IsCloseCantrol => false;
    public override bool waiting => false;

    public PetSkillItem btnSkillTrump { get; } = new();
    public PetSkillItem btnSkillTrump2 { get; } = new();
    public BattleMpBottle mpBottle { get; } = new(BattleMpBottle.HealthPotion);
    public BattleMpBottle nuBottle { get; } = new(BattleMpBottle.AngerPotion);

    private static MapParser Map => MapParser.Instance;

    protected override void Init()
    {
        InitPresses();
        InitAutoFight();
        InitSideButtons();
        foreach (var (item, name) in new[] { (btnSkillTrump, "btn_jinent_trump"), (btnSkillTrump2, "btn_jinent_trump2") })
        {
            BuildHidden(item, name);
            item.OnClick = CallTrumpSkill;
        }
        BuildHidden(mpBottle, "btn_MP");
        BuildHidden(nuBottle, "btn_nu");

        void BuildHidden(SimpleView part, string name)
        {
            part.buildView(skillObj.Find(name)!);
            part.Hide();
        }
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(SkillMode.Instance, SetSkillIcon, SkillMode.SkillList, SkillMode.SkillPos);
        WhileOpen.Listen(RoleMode.Instance, LetGoWithoutControl, RoleMode.UPDATE_CONTROL_STATE);
        WhileOpen.Listen(MapMode.Instance, MapUpdate);
        WhileOpen.Every(0, Step);
    }

    protected override void HandleAfterOpenView()
    {
        // Presses kept from before the last closing could otherwise still be cast within their 3
        // seconds.
        pressedTooSoon.Clear();
        LoadSkillIcon();
        guaJi.SetActive(!Map.IsMarryMap);
        if (Map.IsMarryMap || Map.IsZiFu)
        {
            skillObj.SetActive(false);
            skillObjChange.SetActive(false);
        }
        else MeChangeBody(Me is { ChangedBody: true, ChangedTargetType: GameConst.CHANGE_TARGET_PET }, 0);
        foreach (var side in sideButtons) side.Open(WhileOpen);
        for (var i = 0; i < ChainSkills; i++) HideSkillUsedTag(i);
        BtnOnLineHook();
    }

    /// <summary>Every frame, so that the shades run smoothly.</summary>
    private void Step()
    {
        if (!container.ActiveInWorld) return;
        // This stands before the hero check, so the slow ticks go on while there is no hero; the
        // per-frame steps below do not.
        if (second.IsDue())
        {
            foreach (var side in sideButtons) side.Tick();
            BtnOnLineHook();
        }
        if (AppMap.Hero is not { SkillController: { } casts } hero) return;
        foreach (var side in sideButtons) side.Step();
        if (nuBottle.view is { ActiveSelf: true }) nuBottle.Hide();
        if (skillObjChange.ActiveSelf) ShowShapeCooldowns(casts);
        if (skillObj.ActiveSelf)
        {
            DimOnSafeGround(hero);
            ShowCooldowns(casts);
            HidePetSkills();
        }
        ReadKeys();
        // Waiting presses are thrown away rather than postponed, and before the queue steps, so
        // none of them is cast in a frame in which the hero is held back, in a story or charmed.
        if (IsHeldBack || MapMode.InStory || Me.IsCharm()) pressedTooSoon.Clear();
        pressedTooSoon.Step(casts);
        if (_isAttack && !StepsAside) UseDefAtt();
        UpdateAutoSystem();
        CallSpiritIfAsked();
    }

    private void HidePetSkills()
    {
        if (btnSkillTrump.view is { ActiveSelf: true }) btnSkillTrump.Hide();
        if (btnSkillTrump2.view is { ActiveSelf: true }) btnSkillTrump2.Hide();
    }

    /// <summary>Slides the cluster in, or out to make room for the menu.</summary>
    public void SetActive(bool active)
    {
        if (gameObject != null) Slide.Across(container, active, rest: 0, SlideAway);
    }

    public void ReShow()
    {
        // A missing or hidden root is left alone, so this does not open what was closed.
        if (gameObject is not { ActiveSelf: true } root) return;
        root.SetActive(false);
        root.SetActive(true);
    }

    /// <summary>0 is the attack, 1 to 3 are those skills, all else is the fourth.</summary>
    public Button GetSkillBtnByIndex(int index) => At(index).Button;

    /// <summary>
    /// 1 gives skills[0] and 4 gives skills[3]; 5 or -1 also gives skills[3], so an index out of
    /// range meets a real button instead of an exception.
    /// </summary>
    private SkillButton At(int index) => index == 0 ? attack : skills[index is >= 1 and <= Skills ? index - 1 : Skills - 1];

    public void setAttackBtnEnable(Button button, bool value) => button.Get<SkillButton>()!.ShowEnabled(value);
}
