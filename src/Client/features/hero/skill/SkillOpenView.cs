using System.Numerics;

namespace com.game.module.Skill;

/// <summary>Announces a new skill or a new way to grow. Its picture stands for a second, then flies to its button on the main screen.</summary>
public sealed partial class SkillOpenView : BaseView<SkillOpenView>
{
    public enum Skill { HuanLing, ShenBing, ShengWu, Dancer, Book, Skill1, Skill2, Skill3, Skill4 }

    private const string SkillButtons = "skillbtns/container/jineng/", FeatureButtons = "topright/container/content/horizontal/";
    private const string FeatureGlow = "Effect/Main/50108.assetbundle", SkillGlow = "Effect/UI/60002.assetbundle";
    private const float Stands = 1, Flies = 0.5f;

    private static readonly Vector3 BesideName = new(-97, 0, 0);

    /// <summary>By <see cref="Skill"/>: where the button is, and the picture of a feature's name.</summary>
    private static readonly (string Button, string? Title)[] Kinds =
    [
        (SkillButtons + "btn_fa", "image_gnkq_huanling"),
        (FeatureButtons + "btn_ShenBingActive", "image_gnkq_shenbing"),
        (FeatureButtons + "btn_halidomActive", "image_gnkq_shengwu"),
        (FeatureButtons + "btn_dancerActive", "image_gnkq_nvpu"),
        (FeatureButtons + "btn_SpellbookActive", "image_gnkq_mofashu"),
        (SkillButtons + "btn_jineng1", null),
        (SkillButtons + "btn_jineng2", null),
        (SkillButtons + "btn_jineng3", null),
        (SkillButtons + "btn_jineng4", null),
    ];

    [Child] private UIWidgetContainer mask;
    [Child("card/show")] private SceneObject show;
    [Child("card/show/huanling")] private SceneObject huanLing;
    [Child("card/show/feature")] private Sprite featureIcon;
    [Child("card/show/skill")] private Sprite skillIcon;
    [Child("card/featureTitle")] private SceneObject featureTitle;
    [Child("card/featureTitle/title")] private Sprite title;
    [Child("card/skillTitle")] private SceneObject skillTitle;
    [Child("card/skillTitle/name")] private Label skillName;

    private Skill type;
    private bool isSkill, isHavOpenView, isInMove;
    private SceneObject? model;

    public override string url => "UI/Role/SkillOpenView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    /// <summary>None while there is no main screen.</summary>
    private SceneObject? Target => MainView.Existing?.FindChild(Kinds[(int)type].Button);

    public void OpenTheView(Skill type, bool isSkill)
    {
        if (isInMove) // the last one is still on its way
        {
            Finish();
            Instance.OpenTheView(type, isSkill);
            return;
        }
        this.type = type;
        this.isSkill = isSkill;
        isHavOpenView = IsOpened ? isHavOpenView : ViewManager.hasOpen;
        OpenView();
    }

    public bool Shows(Skill kind) => IsOpened && type == kind;

    public MainActiveThingView.Type Conversion(Skill type) => (MainActiveThingView.Type)(type - 1);

    /// <summary>With another panel in the way there is nowhere to fly to.</summary>
    public void onCloseView(SceneObject? go = null)
    {
        if (isInMove || !IsOpened) return;
        isInMove = true;
        if (ComesByItself) Turns.LetGo(gameObject!);
        foreach (var part in (ReadOnlySpan<SceneObject>)[mask.Object, featureTitle, skillTitle]) part.SetActive(false);
        if (isHavOpenView || Target is not { } target)
        {
            Finish();
            return;
        }
        ViewManager.LetAppear(Flies); // the shade is gone, and Escape still means the card
        PositionTween.Begin(show, Flies, show.Parent!.Transform.InversePoint(target.Transform.Position) with { Z = 0 });
        WhileOpen.After(Flies, () =>
        {
            Finish();
            ShenBingMode.Instance.NeedReCheckActive = true;
        });
    }

    protected override void Init() => mask.onClick = onCloseView;

    protected override void HandleAfterOpenView()
    {
        MainBottomRightView.Instance.reset();
        if (!isSkill) MainTopRightView.Instance.SetButtonPosition();
        featureTitle.SetActive(!isSkill);
        skillTitle.SetActive(isSkill);
        skillIcon.Object.SetActive(isSkill);
        featureIcon.Object.SetActive(!isSkill && type != Skill.HuanLing);
        huanLing.SetActive(type == Skill.HuanLing);
        show.Transform.LocalPosition = isSkill ? BesideName : Vector3.Zero;
        SetInfo();
        WhileOpen.Load<SceneObject>(isSkill ? SkillGlow : FeatureGlow, EffectCreateCallBack);
    }

    protected override void HandleBeforeCloseView()
    {
        if (type == Skill.HuanLing) Target?.SetActive(true);
    }

    private void SetInfo()
    {
        title.SpriteName = Kinds[(int)type].Title ?? "";
        title.MakePixelPerfect();
        if (type == Skill.HuanLing)
        {
            foreach (var part in huanLing.Children) Copy(part.Name, part.Get<Sprite>()!);
            Target?.SetActive(false);
        }
        else if (type < Skill.Skill1) Copy("background", featureIcon);
        else if (BaseDataMgr.instance.Find<SysSkillBaseVo>(MeVo.instance.skills.ElementAtOrDefault(type - Skill.Skill1 + 1)) is { } skill)
        {
            skillName.Text = skill.name;
            skillIcon.SpriteName = $"{skill.icon}";
        }
    }

    private void Copy(string partOfButton, Sprite to)
    {
        if (Target?.Get<Sprite>(partOfButton) is { } from)
        {
            to.Atlas = from.Atlas;
            to.SpriteName = from.SpriteName;
        }
    }

    private void EffectCreateCallBack(SceneObject template)
    {
        if (isInMove) return;
        model?.Destroy();
        model = SceneObject.Copy(template, (isSkill ? skillTitle : featureTitle).Find("effect"));
        model.Transform.LocalPosition = Vector3.Zero;
        model.Transform.LocalScale = new(isSkill ? 250 : 300);
        model.SetLayer(Layers.TopUI);
        model.SetActive(true);
        show.SetLayer(Layers.TopUI);
        WhileOpen.After(Stands, Leave);
    }

    private void Leave() => onCloseView();

    private void Finish()
    {
        CloseView();
        if (!isSkill && type != Skill.HuanLing) Turns.Await(OfferToWake, isOffer: true);
        MainTopRightView.Instance.UpdateButtonByOpenState();
    }

    /// <summary>In its turn; it may have been woken meanwhile, and then its button has gone.</summary>
    private void OfferToWake()
    {
        ShenBingMode.Instance.NeedReCheckActive = true;
        MainTopRightView.Instance.UpdateButtonByOpenState();
        if (Target is { ActiveSelf: true }) MainActiveThingView.Instance.OpenView(Conversion(type), isAutoClose: true);
    }
}
